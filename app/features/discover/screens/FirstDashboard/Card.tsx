import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { Divider } from '#/components/Divider/Divider';
import { ShowMore } from '#/components/ShowMore/ShowMore';
import { useTheme } from '#/shell/theme';
import { cardStyles } from './FirstDashboard.styles';

interface CardProps {
  label: string;
  onShowMore: () => void;
  children: ReactNode;
}

/** The start of something, and the way to the rest. */
export function Card({ label, onShowMore, children }: CardProps) {
  const { styles } = useTheme(cardStyles);
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <CustomText role="heading" variant="boldL">
          {label}
        </CustomText>
        <ShowMore onPress={onShowMore} />
      </View>
      <Divider style={styles.line} />
      {children}
    </View>
  );
}
