import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Images } from '#/shell/images';
import { SvgBackgroudWallpaper, Svgs } from '.';
import { illustrations } from './illustrations';
import { marks } from './marks';
import { outlines } from './outlines';
import { shapes } from './shapes';

type Name = keyof typeof Svgs;

function Sheet({
  names,
  size,
  color,
  dark,
}: {
  names: Name[];
  size: number;
  color?: string;
  dark?: boolean;
}) {
  return (
    <ScrollView style={dark && styles.dark} contentContainerStyle={styles.sheet}>
      {names.map((name) => {
        const Drawing = Svgs[name];
        return (
          <View key={name} style={[styles.cell, { minWidth: size + 8 }]}>
            <Drawing width={size} height={size} color={color} />
            {size > 20 && <Text style={styles.name}>{name}</Text>}
          </View>
        );
      })}
    </ScrollView>
  );
}

const names = (table: object) => Object.keys(table) as Name[];
const icons = names({ ...outlines, ...shapes });

const samples = {
  Icons: () => <Sheet names={icons} size={28} />,
  'Small, brand colour': () => <Sheet names={icons} size={16} color="#2D5A8F" />,
  'On dark': () => <Sheet names={[...icons, ...names(marks)]} size={24} color="#ffffff" dark />,
  'Marks and illustrations': () => <Sheet names={names({ ...marks, ...illustrations })} size={120} />,
  'Slim, turned, pressable': () => (
    <View style={styles.sheet}>
      <Svgs.ArrowRightIcon width={6} height={15} color="#2D5A8F" />
      <Svgs.ArrowRightIcon width={14} height={15} />
      <Svgs.DropdownIcon
        style={{ width: 20, height: 20, color: '#009476', transform: [{ rotate: '180deg' }] }}
      />
      <Svgs.CloseIcon aria-label="Clear" onPress={() => {}} />
    </View>
  ),
  'Header background': () => (
    <View style={styles.headers}>
      {[253, 120, 420].map((height) => (
        <View key={height} style={{ height }}>
          <SvgBackgroudWallpaper style={StyleSheet.absoluteFill} color="#2D5A8F" />
        </View>
      ))}
    </View>
  ),
  Images: () => (
    <ScrollView contentContainerStyle={styles.sheet}>
      {Object.entries(Images).map(([name, source]) => (
        <View key={name} style={styles.cell}>
          <Image source={source} style={styles.image} resizeMode="contain" />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 8 },
  dark: { backgroundColor: '#181A20' },
  cell: { alignItems: 'center', gap: 2 },
  name: { fontSize: 7, color: '#9e9e9e' },
  headers: { gap: 12 },
  image: { width: 125, height: 125, backgroundColor: '#eef1f4' },
});

export default samples;
