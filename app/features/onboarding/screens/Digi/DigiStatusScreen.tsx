import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { DigiFailure } from './DigiFailure';
import { DocFetch } from './DocFetch';
import { useDigiStatus } from './useDigiStatus';

const { Onboarding } = StringConst;

/** Waits for the person's documents, and says why when they don't come. */
export function DigiStatusScreen() {
  const { styles } = useTheme(digiStatusStyles);
  const failure = useDigiStatus();
  return (
    <View style={styles.page}>
      <CustomHeader title={Onboarding.onBoarding} />
      {failure ? (
        <DigiFailure answer={failure} />
      ) : (
        <CustomSafeAreaView>
          <View style={styles.body}>
            <DocFetch />
            <CustomText role="heading" variant="h3" style={styles.centred}>
              {Onboarding.fetchingDocs}
            </CustomText>
            <CustomText variant="mediumL" style={styles.centred}>
              {Onboarding.fetchingDocsMessage}
            </CustomText>
            <CustomText variant="mediumL" style={styles.centred}>
              {Onboarding.fetchingDocsTime}
            </CustomText>
          </View>
        </CustomSafeAreaView>
      )}
    </View>
  );
}

const digiStatusStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(16) },
    centred: { textAlign: 'center' },
  });
