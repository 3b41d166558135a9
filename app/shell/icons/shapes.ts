import { amber, box, brand, circle, type Drawing, fill, green, line, red, solid, white } from './drawing';

const ring = circle(12, 12, 10);
const square = box(3, 3, 18, 18, 4);
const tick =
  'M6.72 13.18L10.64 17.09L17.31 9.74A1.1 1.1 0 0 0 15.69 8.26L10.56 13.91L8.28 11.62A1.1 1.1 0 0 0 6.72 13.18z';
const triangle = 'M21.73 18l-8-14a2 2 0 0 0-3.48 0l-8 14A2 2 0 0 0 4 21h16a2 2 0 0 0 1.73-3z';
const basket = 'M4.563 5h16.435a1 1 0 0 1 .981 1.204l-1.026 6.226A2 2 0 0 1 18.962 14H6.25z';
const cart = `M2.05 2.05l1.099-.028a1 1 0 0 1 1.008.815l2.69 14.347A1 1 0 0 0 7.83 18H18${circle(18, 20.5, 1.5)}${circle(8, 20.5, 1.5)}`;
const tag =
  'M12.586 2.586A2 2 0 0 0 11.172 2H4a2 2 0 0 0-2 2v7.172a2 2 0 0 0 .586 1.414l8.704 8.704a2.426 2.426 0 0 0 3.42 0l6.58-6.58a2.426 2.426 0 0 0 0-3.42z';
const house =
  'M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2h-3.5v-6.5a1 1 0 0 0-1-1h-5a1 1 0 0 0-1 1V21H5a2 2 0 0 1-2-2z';
const board =
  'M7 4v1a2 2 0 0 0 2 2h6a2 2 0 0 0 2-2V4h1a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2z';
const bookmark =
  'M17 3a2 2 0 0 1 2 2v15a1 1 0 0 1-1.496.868l-4.512-2.578a2 2 0 0 0-1.984 0l-4.512 2.578A1 1 0 0 1 5 20V5a2 2 0 0 1 2-2z';

/** A solid shape with holes, through which the ground shows. */
const pierced = (shape: string, holes: string) => [fill(shape + holes), line(shape)];

const checked: Drawing = { tint: brand, layers: pierced(square, tick) };

/** Filled and many-coloured icons on a grid of 24 by 24. */
export const shapes = {
  ArrowDownWhiteIcon: { tint: white, layers: [line('M6 9l6 6 6-6')] },
  ArrowRightIcon: { covers: true, layers: [line('M9 18l6-6-6-6')] },
  BuyIcon: { tint: green, layers: [fill(basket, 'tint', 0.14), line(basket + cart)] },
  CheckboxCheckedIcon: checked,
  CheckboxNeutralIcon: { tint: brand, layers: pierced(square, box(6.9, 10.9, 10.2, 2.2, 1.1)) },
  CheckboxNormalIcon: { layers: [line(square)] },
  CheckboxSelectedIcon: checked,
  DropdownIcon: { layers: [solid('M7.5 10h9L12 15z')] },
  IcError: { tint: '#D92D20', layers: [fill(ring, 'tint', 0.14), line(`${ring}M12 7.5V13M12 16.5h.01`)] },
  IcWarning: {
    tint: '#DC6803',
    layers: [fill(triangle, 'tint', 0.14), line(`${triangle}M12 9v4M12 17h.01`)],
  },
  RadioSelectedIcon: { tint: brand, layers: [line(ring), fill(circle(12, 12, 5.5))] },
  SearchBold: { layers: [line(`M21 21l-4.5-4.5${circle(11, 11, 7.5)}`, 'tint', 2.75)] },
  SellIcon: { tint: red, layers: [fill(tag, 'tint', 0.14), line(`${tag}M7 7h.01`)] },
  TabAccountSelectedIcon: { layers: [solid(`${circle(12, 7, 4)}M19.5 21a7.5 7 0 0 0-15 0z`)] },
  TabHomeSelectedIcon: { layers: [solid(house)] },
  TabPortfolioSelectedIcon: {
    layers: [
      solid(
        'M21 12c.552 0 1.005-.449.95-.998a10 10 0 0 0-8.953-8.951c-.55-.055-.998.398-.998.95v8a1 1 0 0 0 1 1zM8.5 2.63V13.5a2 2 0 0 0 2 2h10.87A10 10 0 1 1 8.5 2.63z',
      ),
    ],
  },
  TabTradeSelectedIcon: {
    layers: [
      ...pierced(board, box(7.2, 10.6, 9.6, 1.8, 0.9) + box(7.2, 15.1, 6.6, 1.8, 0.9)),
      solid(box(9.7, 2, 4.6, 2, 0.2)),
    ],
  },
  TabWatchlistSelectedIcon: { layers: [solid(bookmark)] },
  TickCircleIcon: { tint: brand, layers: pierced(ring, tick) },
  ToastSuccessIcon: { tint: green, layers: pierced(ring, tick) },
  ToastWarningIcon: {
    tint: amber,
    layers: pierced(triangle, box(10.9, 7.9, 2.2, 6.2, 1.1) + circle(12, 17, 1.2)),
  },
} satisfies Record<string, Drawing>;
