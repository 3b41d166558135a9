import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Divider } from '#/components/Divider/Divider';
import { useTheme } from '#/shell/theme';
import { insightStyles } from './insightStyles';

interface SeparatedListProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  children: (item: Item) => ReactNode;
  /** Stands above the first item. */
  heading?: ReactNode;
}

/** A short list with a line between its items. */
export function SeparatedList<Item>({ items, keyOf, children, heading }: SeparatedListProps<Item>) {
  const { styles } = useTheme(insightStyles);
  return (
    <View style={styles.list}>
      {heading}
      {items.map((item, index) => (
        <View key={keyOf(item)}>
          {(index > 0 || heading) && <Divider />}
          {children(item)}
        </View>
      ))}
    </View>
  );
}
