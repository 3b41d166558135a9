import { Colors } from '#/shell/theme/colors';

const { common, gradient, text, toast } = Colors.light;
export const white = common.white;
export const brand = text.textBrand;
export const gold = gradient.yellowSecond;
export const green = toast.success.primary;
export const amber = toast.warning.primary;
export const red = common.error;

/** A colour, or "tint": the one that the caller gives. */
type Ink = string;

export interface Layer {
  path: string;
  fill?: Ink;
  line?: Ink;
  weight?: number;
  opacity?: number;
  /** Where on the grid the path's own origin lies, and how much larger it is drawn there. */
  at?: readonly [x: number, y: number, scale: number];
}

export interface Drawing {
  /** Width and height of the grid that the paths are drawn on; 24 by 24 when left out. */
  grid?: readonly [number, number];
  /** The colour when the caller gives none. */
  tint?: string;
  /** Fills its area and lets the margins be cut off: for a slim drawing that is given a slim area. */
  covers?: boolean;
  layers: readonly Layer[];
}

export const fill = (path: string, ink = 'tint', opacity?: number): Layer => ({
  path,
  fill: ink,
  opacity,
});

export const line = (path: string, ink = 'tint', weight?: number, opacity?: number): Layer => ({
  path,
  line: ink,
  weight,
  opacity,
});

/** A filled shape as large as its outline is when drawn as a line. */
export const solid = (path: string, ink = 'tint'): Layer => ({ path, fill: ink, line: ink });

/** Puts a layer somewhere else on the grid; lines keep their weight. */
export const place = (layer: Layer, x: number, y: number, scale = 1): Layer => ({
  ...layer,
  at: [x, y, scale],
});

/** A circle as part of a path. */
export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** A rectangle with round corners as part of a path. */
export const box = (x: number, y: number, width: number, height: number, radius = 0) => {
  const corner = (dx: number, dy: number) => (radius ? `a${radius} ${radius} 0 0 1 ${dx} ${dy}` : '');
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  return (
    `M${x + radius} ${y}h${across}${corner(radius, radius)}v${down}${corner(-radius, radius)}` +
    `h${-across}${corner(-radius, -radius)}v${-down}${corner(radius, -radius)}z`
  );
};
