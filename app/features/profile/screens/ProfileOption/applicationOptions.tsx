import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { useApplicationList } from '#/features/onboarding/state/useApplicationList';
import type { MenuRow } from '#/features/profile/state/menus';
import { useAppSelector } from '#/services/store';
import { OptionRow } from './OptionRow';

/** Saves the form with which the account was opened. */
export function DownloadApplicationOption(row: MenuRow) {
  const isDownloading = useAppSelector(OnboardingSelectors.getDownloadApplicationLoading);
  const { downloadApplication, isDownloadingApplicationLoader } = useApplicationList();
  return (
    <OptionRow
      {...row}
      isBusy={isDownloading || isDownloadingApplicationLoader}
      onPress={downloadApplication}
    />
  );
}

/** Leads to the signature of the US tax form. */
export function SignW8Option(row: MenuRow) {
  const isGenerating = useAppSelector(OnboardingSelectors.getGenerateW8BENLoading);
  const { signW8BEN } = useApplicationList();
  return <OptionRow {...row} isBusy={isGenerating} onPress={signW8BEN} />;
}
