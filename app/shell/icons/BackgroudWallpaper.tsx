import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { ClipPath, Defs, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

interface Props extends SvgProps {
  viewBoxWidth?: number;
  viewBoxHeight?: number;
}

const faces = { top: 0.3, left: 0.1, right: 0.2 };

/** Faces of an isometric cube; all three meet at (x, y). */
function cube(x: number, y: number, edge: number, ...shown: (keyof typeof faces)[]) {
  const [across, up] = [edge * 0.866, edge / 2];
  const paths = {
    top: `M${x} ${y}l${across} ${-up} ${-across} ${-up} ${-across} ${up}z`,
    left: `M${x} ${y}l${-across} ${-up}v${edge}l${across} ${up}z`,
    right: `M${x} ${y}l${across} ${-up}v${edge}l${-across} ${up}z`,
  };
  return shown.map((face) => ({ path: paths[face], opacity: faces[face] }));
}

const cubes = [
  ...cube(430, 62, 112, 'left', 'top'),
  ...cube(0, 118, 112, 'right', 'top'),
  ...cube(206, 20, 47, 'left', 'right', 'top'),
  ...cube(322, 178, 47, 'left', 'right', 'top'),
];

/** The headers' background: one colour under a pattern of translucent cubes. */
export function SvgBackgroudWallpaper({
  viewBoxWidth = 430,
  viewBoxHeight = 253,
  color = '#47A1AD',
  ...props
}: Props) {
  const clip = useId();
  const style = StyleSheet.flatten(props.style) ?? {};
  return (
    <Svg
      viewBox={`0 0 ${viewBoxWidth} ${viewBoxHeight}`}
      preserveAspectRatio="xMidYMid slice"
      fill="none"
      width={(style.width as number) ?? '100%'}
      height={(style.height as number) ?? '100%'}
      {...props}
    >
      <Defs>
        <ClipPath id={clip}>
          <Rect width={viewBoxWidth} height={Math.min(viewBoxHeight, 410)} />
        </ClipPath>
      </Defs>
      <Rect width={viewBoxWidth} height={viewBoxHeight} fill={color} />
      <G clipPath={`url(#${clip})`} opacity={0.45}>
        {cubes.map(({ path, opacity }) => (
          <Path key={path} d={path} fill="#DDF0F2" opacity={opacity} />
        ))}
      </G>
    </Svg>
  );
}
