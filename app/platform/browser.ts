/** Nothing to put right on a phone. */
export {};
