import { orUnknown, roundedFigure } from '#/shell/money';

/** The number that a value is or begins with; 0 if there is none. */
export const safeValue = (value: unknown) => Number.parseFloat(String(value)) || 0;

export const priceText = (price: number) =>
  orUnknown(price || undefined, (known) => `$${roundedFigure(known)}`);

interface Range {
  low: number;
  high: number;
  current: number;
}

/** Where the middle of a mark lies on a line of this width, which it never leaves. */
export function markerPlace({ low, high, current }: Range, width: number, markWidth: number) {
  const share = high === low ? 0 : (current - low) / (high - low);
  return Math.max(markWidth / 2, Math.min(share * width, width - markWidth / 2));
}
