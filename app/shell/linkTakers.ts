type Taker = (address: string) => boolean;
const takers = new Set<Taker>();

/** Tells a screen of the addresses that come while it is open. One that it takes, by answering true, leads nowhere else. */
export function takeLinks(taker: Taker) {
  takers.add(taker);
  return () => {
    takers.delete(taker);
  };
}

export const isTaken = (address: string) => [...takers].some((takes) => takes(address));
