import { StringConst } from '#/localization/texts';
import {
  ZID_APPLICATION_APPROVED_STATUSES,
  ZID_APPLICATION_IN_PROGRESS_STATUSES,
} from './applicationStatuses';

/** What the person is told of a status. A rejection reads as a review: support explains it. */
export function getApplicationStatusLabel(status = ''): string {
  const { statusApproved, statusInProgress, statusUnderReview } = StringConst.Onboarding;
  if (ZID_APPLICATION_APPROVED_STATUSES.includes(status)) return statusApproved;
  return ZID_APPLICATION_IN_PROGRESS_STATUSES.includes(status) ? statusInProgress : statusUnderReview;
}
