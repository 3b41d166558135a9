import { StyleSheet, View } from 'react-native';
import { FloatingPopup } from '#/components/FloatingPopup/FloatingPopup';
import { StringConst } from '#/localization/texts';
import { PageView } from '#/platform/PageView';
import { addresses } from '#/shell/config';
import { Svgs } from '#/shell/icons';
import { Colors, height, scale, type ThemeMode, useTheme, width } from '#/shell/theme';

interface ManualInstructionsPreviewProps {
  showPopup: boolean;
  pdfUrl: string;
  onClose: () => void;
}

/** A manual as an online viewer shows it. No screen opens it: the instructions draw the document themselves. */
export function ManualInstructionsPreview({ showPopup, pdfUrl, onClose }: ManualInstructionsPreviewProps) {
  const { theme, styles } = useTheme(manualPreviewStyles);
  return (
    <FloatingPopup visible={showPopup} aria-label={StringConst.DepositFunds.preview} onClose={onClose}>
      <View style={styles.card}>
        <Svgs.BackIcon
          aria-label={StringConst.Label.back}
          width={30}
          height={30}
          color={Colors[theme].common.black}
          onPress={onClose}
        />
        <PageView
          title={StringConst.DepositFunds.preview}
          url={`${addresses.documentViewer}?embedded=true&url=${encodeURIComponent(pdfUrl)}`}
        />
      </View>
    </FloatingPopup>
  );
}

const manualPreviewStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    card: {
      gap: scale(12),
      width: width * 0.9,
      height: height * 0.5 + scale(74),
      padding: scale(16),
      borderRadius: scale(16),
      backgroundColor: Colors[theme].background.bgPrimary,
    },
  });
