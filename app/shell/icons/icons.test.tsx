import { fireEvent, render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import { Svgs } from '.';
import type { Drawing } from './drawing';
import { illustrations } from './illustrations';
import { marks } from './marks';
import { outlines } from './outlines';
import { shapes } from './shapes';

/** How many numbers each command of a path takes. */
const counts: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, a: 7, z: 0 };

function faultOf(path: string) {
  const commands = path.match(/[a-z][^a-z]*/gi) ?? [];
  if (!/^M/.test(path) || commands.join('') !== path) return 'does not begin with a place';
  return commands.find((command) => {
    const kind = command.charAt(0).toLowerCase();
    // The two flags of an arc may stand without a gap before the next number.
    const number = String.raw`\s*,?\s*-?(?:\d+\.?\d*|\.\d+)`;
    const values =
      kind === 'a'
        ? `(?:(?:${number}){3}(?:\\s*,?\\s*[01]){2}(?:${number}){2})+`
        : `(?:(?:${number}){${counts[kind]}})+`;
    return !(kind in counts) || !new RegExp(`^${kind === 'z' ? '' : values}\\s*$`).test(command.slice(1));
  });
}

// A phone ends the app over a path that a browser draws in part.
test('every path is complete', () => {
  const drawings = Object.entries<string | Drawing>({ ...outlines, ...shapes, ...marks, ...illustrations });
  const faults = drawings.flatMap(([name, drawing]) =>
    (typeof drawing === 'string' ? [drawing] : drawing.layers.map((layer) => layer.path))
      .map(faultOf)
      .filter((fault) => fault !== undefined)
      .map((fault) => `${name}: ${fault}`),
  );
  expect(faults).toEqual([]);
});

test('an icon with a press handler is a button', () => {
  const clear = jest.fn();
  render(<Svgs.CloseIcon aria-label="Clear" onPress={clear} />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(clear).toHaveBeenCalledTimes(1);
});

test('colour and size come from the properties or the style', () => {
  const { UNSAFE_getByType, rerender, root } = render(<Svgs.BackIcon style={{ width: 30, color: 'red' }} />);
  expect(root.props).toMatchObject({ bbWidth: 30, bbHeight: 30 });
  expect(UNSAFE_getByType(Path).props.stroke).toBe('red');
  rerender(<Svgs.BackIcon width={12} color="green" stroke="blue" style={{ width: 30, color: 'red' }} />);
  expect(root.props).toMatchObject({ bbWidth: 12, bbHeight: 12 });
  expect(UNSAFE_getByType(Path).props.stroke).toBe('blue');
});
