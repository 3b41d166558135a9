import { Image, type ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { useSymbolLogo } from '#/features/market/state/useSymbolLogo';
import { getSymbolChar } from '#/shell/text';
import { ApplicationStyles, Colors, scale } from '#/shell/theme';

interface AppFastImageProps {
  symbol?: string;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageContentFit;
}

/** The logo of a symbol's company; as long as there is none to see, the symbol's first letter. */
export function AppFastImage({ symbol = '', style, resizeMode = 'contain' }: AppFastImageProps) {
  const logo = useSymbolLogo(symbol);
  const [failed, setFailed] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  const isShown = logo !== undefined && logo !== failed;
  const isLoaded = isShown && logo === loaded;
  return (
    // The symbol stands beside its picture wherever one is shown.
    <View aria-hidden style={[styles.box, !isLoaded && styles.letterBox, style]}>
      {!isLoaded && (
        <CustomText variant="h6" color={Colors.light.text.textPrimary}>
          {getSymbolChar(symbol)}
        </CustomText>
      )}
      {isShown && (
        <Image
          source={logo}
          // A list may hand this row to another company: the last one's logo would stay until the new one is here.
          recyclingKey={logo}
          contentFit={resizeMode}
          cachePolicy="memory-disk"
          onLoad={() => setLoaded(logo)}
          onError={() => setFailed(logo)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...ApplicationStyles.viewStyle.centerAlign, width: scale(40), height: scale(40) },
  // The same grey in every theme, and so is the letter on it.
  letterBox: { borderRadius: scale(2), backgroundColor: Colors.light.common.gray300 },
});
