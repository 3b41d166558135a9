import { useState } from 'react';
import { StringConst } from '#/localization/texts';
import { dispatch, useAppSelector } from '#/services/store';
import { savePdfToDevice } from '#/shell/downloads';
import { ToastHolder, ToastType } from '#/shell/toast';
import type { ApplicationInfo } from './applicationAnswers';
import {
  checkExistingApplication,
  checkWorkingApplication,
  openApplication,
  signW8BEN,
} from './applications';
import { OnboardingSelectors } from './onboardingSelectors';
import { OnboardingActions } from './onboardingSlice';

/** Saves the form of the person's oldest application. */
async function saveApplication(applicationId: number) {
  dispatch(OnboardingActions.setDownloadApplicationLoading(true));
  try {
    const { response } = await dispatch(OnboardingActions.downloadApplication(applicationId)).unwrap();
    await savePdfToDevice(response, `${applicationId}.pdf`);
    const message = StringConst.Onboarding.downloadApplicationSuccess;
    ToastHolder.toastMessage({ type: ToastType.success, message });
  } catch {
    ToastHolder.toastMessage({ type: ToastType.fail, message: StringConst.ApiError.somethingWentWrong });
  } finally {
    dispatch(OnboardingActions.setDownloadApplicationLoading(false));
  }
}

/** The person's applications, and what can be done with them. */
export function useApplicationList() {
  const applicationList = useAppSelector(OnboardingSelectors.getApplicationList);
  const [deleteRecord, setDeleteRecord] = useState<ApplicationInfo>();
  const [isDownloadingApplicationLoader, setDownloading] = useState(false);
  const onClose = () => setDeleteRecord(undefined);

  return {
    applicationList,
    checkWorkingApplication,
    checkExistingApplication,
    onSelect: (application: ApplicationInfo | number) =>
      openApplication(typeof application === 'number' ? application : application.appId),
    signW8BEN,
    isDownloadingApplicationLoader,
    downloadApplication: async () => {
      setDownloading(true);
      const outcome = await dispatch(OnboardingActions.applicationListRequest());
      setDownloading(false);
      if (!OnboardingActions.applicationListRequest.fulfilled.match(outcome)) return;
      const oldest = outcome.payload.response.getData[0]?.appId;
      if (oldest) await saveApplication(Number(oldest));
    },
    /** The application that the person is asked about. None can be deleted yet: the question only closes. */
    deleteRecord,
    onShowDeletePopup: setDeleteRecord,
    onConfirmDelete: onClose,
    onClose,
  };
}
