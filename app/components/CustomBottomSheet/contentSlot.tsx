import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** Holds what a sheet shows and hands every change over at once. */
function createSlot() {
  let content: ReactNode = null;
  const listeners = new Set<() => void>();
  return {
    get: () => content,
    set(next: ReactNode) {
      content = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

function Slot({ slot }: { slot: ReturnType<typeof createSlot> }) {
  return useSyncExternalStore(slot.subscribe, slot.get, slot.get);
}

/**
 * An element that draws `content` wherever it is placed. The sheet's own way of carrying its children there takes a
 * moment longer than the drawing of their owner, and a text field whose value comes that late loses letters.
 */
export function useContentSlot(content: ReactNode) {
  const [slot] = useState(createSlot);
  useLayoutEffect(() => slot.set(content), [slot, content]);
  return <Slot slot={slot} />;
}
