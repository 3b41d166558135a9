import { SvgBackgroudWallpaper } from './BackgroudWallpaper';
import { type Drawing, line } from './drawing';
import { Icon, type SvgIcon, type SvgIconProps } from './Icon';
import { illustrations } from './illustrations';
import { marks } from './marks';
import { outlines } from './outlines';
import { shapes } from './shapes';

export type { SvgIcon } from './Icon';
export { SvgBackgroudWallpaper };

/** React Compiler breaks components that are made inside a function, so it leaves this one alone. */
function iconOf(drawing: string | Drawing): SvgIcon {
  'use no memo';
  const drawn = typeof drawing === 'string' ? { layers: [line(drawing)] } : drawing;
  return (props: SvgIconProps) => <Icon drawing={drawn} {...props} />;
}

const drawings = { ...outlines, ...shapes, ...marks, ...illustrations };
const icons = Object.fromEntries(
  Object.entries<string | Drawing>(drawings).map(([name, drawing]) => [name, iconOf(drawing)]),
) as Record<keyof typeof drawings, SvgIcon>;

/** Every vector drawing of the app. */
export const Svgs = Object.freeze({ ...icons, BackgroudWallpaper: SvgBackgroudWallpaper });
