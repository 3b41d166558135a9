import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonVariant, CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { BranchUpdate } from '#/features/onboarding/components/BranchUpdate';
import { Footer } from '#/features/onboarding/components/Footer';
import { SignOut } from '#/features/onboarding/components/SignOut';
import { startDigilockerInit } from '#/features/onboarding/state/documentRouting';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { PopupContent } from './PopupContent';

const { Common, Onboarding } = StringConst;

/** Asks whether the person's documents can fill in a part of the questionnaire. */
export function DigiStartScreen() {
  const { styles } = useTheme(digiStartStyles);
  const [infoModalOpen, toggleInfoModal] = useState(false);
  return (
    <View style={styles.page}>
      <CustomHeader title={Onboarding.onBoarding} rightComponent={<SignOut />} />
      <CustomSafeAreaView>
        <View style={styles.body}>
          <CustomText role="heading" variant="h2">
            {Onboarding.letStart}
          </CustomText>
          <CustomText variant="mediumXL">{Onboarding.proceedChoice}</CustomText>
          <View style={styles.picture}>
            <Svgs.DigilockerStart width={scale(300)} />
          </View>
        </View>
      </CustomSafeAreaView>
      <Footer>
        <CustomButton
          variant={ButtonVariant.secondary}
          style={styles.button}
          onPress={() => navigateWithReset(AppRoute.AUTH, AppRoute.ONBOARDING)}
        >
          {Common.no}
        </CustomButton>
        <CustomButton style={styles.button} onPress={() => toggleInfoModal(true)}>
          {Common.yes}
        </CustomButton>
      </Footer>
      <CustomPopup
        visible={infoModalOpen}
        aria-label={Onboarding.confirmDigilocker}
        showTitleDivider={false}
        message={<PopupContent />}
        positiveLabel={Common.yesConfirm}
        onPositivePress={() => startDigilockerInit().then(() => toggleInfoModal(false))}
        negativeLabel={Common.cancel}
        onClose={() => toggleInfoModal(false)}
        snapPoints={HEIGHT}
      />
      <BranchUpdate />
    </View>
  );
}

const HEIGHT = ['77%'];

const digiStartStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    body: { flex: 1, gap: scale(12) },
    picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    button: ApplicationStyles.viewStyle.buttonInRow,
  });
