import { type ColorValue, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { usePress } from '#/shell/hooks/usePress';
import { Colors } from '#/shell/theme/colors';
import type { Drawing, Layer } from './drawing';

type Size = number | `${number}%`;

interface Look {
  width?: Size;
  height?: Size;
  color?: ColorValue;
  /** The colour of the lines, where it differs from `color`. */
  stroke?: ColorValue;
  /** May hold the size and the colour too. */
  style?: StyleProp<ViewStyle & { color?: ColorValue }>;
}

/** An icon that takes taps is a button and needs a label. */
type Touch = { onPress?: undefined } | { onPress: (() => unknown) | undefined; 'aria-label': string };

export type SvgIconProps = Look & Touch;
export type SvgIcon = (props: SvgIconProps) => React.JSX.Element;

/** Width and height; one that is missing follows the other in the drawing's own proportion. */
function sizeOf([gridWidth, gridHeight]: readonly [number, number], width?: Size, height?: Size) {
  if (typeof width === 'number') return [width, height ?? (width * gridHeight) / gridWidth];
  if (typeof height === 'number') return [width ?? (height * gridWidth) / gridHeight, height];
  return [width ?? gridWidth, height ?? gridHeight];
}

const placed = ({ at }: Layer) => at && `translate(${at[0]} ${at[1]}) scale(${at[2]})`;

export function Icon({ drawing, ...props }: SvgIconProps & { drawing: Drawing }) {
  const { color, width: styleWidth, height: styleHeight, ...style } = StyleSheet.flatten(props.style) ?? {};
  const grid = drawing.grid ?? [24, 24];
  const [width, height] = sizeOf(
    grid,
    props.width ?? (styleWidth as Size | undefined),
    props.height ?? (styleHeight as Size | undefined),
  );
  const tint = props.color ?? color ?? drawing.tint ?? Colors.light.text.textPrimary;
  const stroke = props.stroke ?? tint;

  const picture = (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${grid[0]} ${grid[1]}`}
      preserveAspectRatio={drawing.covers ? 'xMidYMid slice' : 'xMidYMid meet'}
      style={props.onPress ? undefined : { flexShrink: 0, ...style }}
    >
      {drawing.layers.map((layer, index) => (
        <Path
          key={index}
          d={layer.path}
          transform={placed(layer)}
          opacity={layer.opacity}
          fill={layer.fill === 'tint' ? tint : (layer.fill ?? 'none')}
          fillRule="evenodd"
          stroke={layer.line === 'tint' ? stroke : layer.line}
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth={(layer.weight ?? 1.75) / (layer.at?.[2] ?? 1)}
        />
      ))}
    </Svg>
  );
  if (!props.onPress) return picture;
  return (
    <PressedIcon label={props['aria-label']} onPress={props.onPress} style={style}>
      {picture}
    </PressedIcon>
  );
}

interface PressedIconProps {
  label: string;
  onPress: () => unknown;
  style: ViewStyle;
  children: React.JSX.Element;
}

function PressedIcon({ label, onPress, style, children }: PressedIconProps) {
  const { isBusy, press } = usePress(() => onPress(), { removes: true });
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      hitSlop={12}
      onPress={press}
      style={({ pressed }) => [style, (pressed || isBusy) && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
