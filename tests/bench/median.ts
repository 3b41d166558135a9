/**
 * Sorts the caller's array in place; 1, 2, 3, 4 gives 3, the upper middle.
 */
export const median = (figures: number[]) => figures.sort((a, b) => a - b)[figures.length >> 1] ?? 0;
