import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomText } from '#/components/CustomText/CustomText';
import { PdfView } from '#/components/PdfView/PdfView';
import { useDocument } from '#/components/PdfView/useDocument';
import { agreementAddress } from '#/features/onboarding/state/agreementDocuments';
import { StringConst } from '#/localization/texts';
import { useRouteParams } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** One agreement, to be read before it is consented to. */
export function ViewAgreementScreen() {
  const { styles } = useTheme(viewAgreementStyles);
  const { title } = useRouteParams(AppRoute.VIEW_AGREEMENT);
  const { isLoading, document } = useDocument(agreementAddress(title));
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={title} />
      {document ? (
        <PdfView data={document} title={title} />
      ) : (
        <View style={styles.center}>
          {isLoading ? (
            <CustomIndicator size="large" />
          ) : (
            <CustomText>{StringConst.ApiError.somethingWentWrong}</CustomText>
          )}
        </View>
      )}
    </View>
  );
}

const viewAgreementStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    center: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: scale(25) },
  });
