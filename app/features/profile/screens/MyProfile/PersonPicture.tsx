import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { getInitials } from '#/shell/text';
import { Colors, scale, useTheme } from '#/shell/theme';

interface PersonPictureProps {
  size: number;
  name?: string;
  /** Its address. */
  picture?: string;
}

/** A person's picture in a circle; their initials until it is drawn, and if it can't be. */
export function PersonPicture({ size, name, picture }: PersonPictureProps) {
  const { theme } = useTheme();
  const [drawn, setDrawn] = useState<string>();
  const { bgPrimary, textPrimary } = Colors[theme].button;
  const isDrawn = Boolean(picture) && drawn === picture;
  const circle = { width: scale(size), height: scale(size), borderRadius: scale(size / 2) };
  return (
    <View style={[styles.circle, circle, { backgroundColor: bgPrimary }]}>
      {!isDrawn && (
        <CustomText variant="h5" color={textPrimary}>
          {getInitials(name)}
        </CustomText>
      )}
      {!!picture && (
        <Image
          source={picture}
          contentFit="cover"
          onLoad={() => setDrawn(picture)}
          style={[StyleSheet.absoluteFill, !isDrawn && styles.unseen]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  unseen: { opacity: 0 },
});
