import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomText } from '#/components/CustomText/CustomText';
import { Svgs } from '#/shell/icons';
import { Colors, type ThemeMode, useTheme } from '#/shell/theme';

interface CustomImageProps {
  url: string;
  /** Lies over the top left corner. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

const SIZE = { width: 128, height: 132 };

/** A picture from an address, with a placeholder when it can't be had. */
export function CustomImage({ url, label, containerStyle, imageStyle }: CustomImageProps) {
  const { theme, styles } = useTheme(customImageStyles);
  const [status, setStatus] = useState<'idle' | 'loading' | 'success' | 'failure'>('idle');
  const given = [StyleSheet.flatten(imageStyle), StyleSheet.flatten(containerStyle)];
  const sizeOf = (side: 'width' | 'height') =>
    given.map((style) => style?.[side]).find((size) => typeof size === 'number') ?? SIZE[side];
  return (
    <View style={[styles.container, containerStyle]}>
      {status !== 'failure' && (
        <Image
          source={url}
          contentFit="contain"
          onLoadStart={() => setStatus('loading')}
          onLoad={() => setStatus('success')}
          onError={() => setStatus('failure')}
          style={[styles.image, imageStyle]}
        />
      )}
      {status === 'loading' && (
        <View style={styles.spinner}>
          <CustomIndicator size="large" color={Colors[theme].text.textRed} />
        </View>
      )}
      {(status === 'idle' || status === 'failure') && (
        <Svgs.PlaceholderIcon
          width={sizeOf('width')}
          height={sizeOf('height')}
          color={Colors[theme].background.bgPrimary}
        />
      )}
      {!!label && (
        <View style={styles.label}>
          <CustomText variant="boldXL">{label}</CustomText>
        </View>
      )}
    </View>
  );
}

const customImageStyles = (theme: ThemeMode) => {
  const { bgPrimary } = Colors[theme].background;
  return StyleSheet.create({
    container: { ...SIZE, overflow: 'hidden', borderRadius: 8, backgroundColor: bgPrimary },
    image: { position: 'absolute', width: '100%', height: '100%' },
    spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    label: {
      position: 'absolute',
      top: 0,
      left: 0,
      paddingHorizontal: 10,
      paddingVertical: 4,
      borderBottomRightRadius: 8,
      backgroundColor: bgPrimary,
    },
  });
};
