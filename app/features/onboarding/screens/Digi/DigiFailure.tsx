import { StyleSheet, View } from 'react-native';
import { ButtonVariant, CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomSafeAreaView } from '#/components/CustomSafeAreaView/CustomSafeAreaView';
import { CustomText } from '#/components/CustomText/CustomText';
import { Footer } from '#/features/onboarding/components/Footer';
import {
  DIGILOCKER_STATUS,
  type FetchDigiLockerDocumentsResponse,
  totalDigilockerAttempts,
} from '#/features/onboarding/state/digilocker';
import { openQuestionnaire, startDigilockerInit } from '#/features/onboarding/state/documentRouting';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles, scale, useTheme } from '#/shell/theme';
import { failureMessage, isRetryable } from './failureMessage';

const { Common, Onboarding } = StringConst;

/** Why the documents could not be fetched, and the ways on. */
export function DigiFailure({ answer }: { answer: FetchDigiLockerDocumentsResponse }) {
  const { styles } = useTheme(digiFailureStyles);
  const { getDigilocker_status: server, getUnverified_count: count } = answer.getData;
  const message = failureMessage(answer);
  const isUnverified = answer.getVerificationStatus === DIGILOCKER_STATUS.UNVERIFIED;
  // The documents are there, but couldn't take the place of answers.
  const isVerified = answer.getVerificationStatus === DIGILOCKER_STATUS.VERIFIED;
  const attemptsLeft = totalDigilockerAttempts - count;
  return (
    <>
      <CustomSafeAreaView scrollEnabled>
        <View style={styles.body}>
          <Svgs.DigiFetchErrIcon height={scale(230)} />
          <CustomText role="heading" variant="h3" style={styles.centred}>
            {Onboarding.unableToFetch}
          </CustomText>
          {!!message && (
            <CustomText variant="mediumL" style={styles.centred}>
              {message}
            </CustomText>
          )}
          {attemptsLeft > 0 && !isVerified && !answer.getMessage && server === 'UP' && (
            <CustomText variant="mediumL" style={styles.centred}>
              {`${Onboarding.selectDoc} `}
              <CustomText variant="boldL">{Common.pan}</CustomText>
              {` ${Common.and} `}
              <CustomText variant="boldL">{Common.aadhar}</CustomText>
            </CustomText>
          )}
          {attemptsLeft > 0 && <Attempts left={attemptsLeft} />}
        </View>
      </CustomSafeAreaView>
      <Footer>
        <CustomButton
          variant={attemptsLeft === 0 ? ButtonVariant.primary : ButtonVariant.outline}
          style={styles.button}
          onPress={() => openQuestionnaire(false)}
        >
          {isUnverified ? Onboarding.manualBtn : Onboarding.manualFlow}
        </CustomButton>
        {(isVerified || isRetryable(answer)) && (
          <CustomButton style={styles.button} onPress={startDigilockerInit}>
            {Onboarding.retryLabel}
          </CustomButton>
        )}
      </Footer>
    </>
  );
}

/** How often the documents may still be asked for. */
function Attempts({ left }: { left: number }) {
  const { styles } = useTheme(digiFailureStyles);
  const isLast = left === 1;
  const Sign = isLast ? Svgs.IcError : Svgs.IcWarning;
  const isFirst = left === totalDigilockerAttempts - 1;
  return (
    <View style={[styles.attempts, isLast && styles.lastAttempt]}>
      <Sign width={scale(30)} height={scale(30)} />
      <CustomText variant="mediumM" style={styles.attemptsText}>
        {Onboarding.attempts}
        <CustomText variant="boldM" style={styles.attemptsText}>
          {` ${left} ${Onboarding.attemptLabel} `}
        </CustomText>
        {Onboarding.attemptsNo}
        {!isFirst && ` ${Onboarding.manualFlowMsg}`}
      </CustomText>
    </View>
  );
}

const digiFailureStyles = () =>
  StyleSheet.create({
    body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scale(16) },
    centred: { textAlign: 'center' },
    attempts: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'stretch',
      gap: scale(12),
      padding: scale(12),
      borderRadius: scale(12),
      backgroundColor: '#FFFAEB',
    },
    lastAttempt: { backgroundColor: '#FEF3F2' },
    attemptsText: { flexShrink: 1, color: '#B54708' },
    button: ApplicationStyles.viewStyle.buttonInRow,
  });
