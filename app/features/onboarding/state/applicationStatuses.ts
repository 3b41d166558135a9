/** What the status of an application means for the person's way through the app. */
export const ZID_APPLICATION_UNDER_REVIEW_STATUSES: readonly string[] = [
  'submitted',
  'background_check_in_progress',
  'background_check_success',
  'compliance_in_review',
  'in_review',
];
export const ZID_APPLICATION_REJECTED_STATUSES: readonly string[] = [
  'custodian_fail',
  'background_check_fail',
  'compliance_rejected',
];
export const ZID_APPLICATION_IN_PROGRESS_STATUSES: readonly string[] = ['created', 'in_progress'];
export const ZID_APPLICATION_CLOSED_STATUSES: readonly string[] = ['custodian_closed'];
export const ZID_APPLICATION_COMPLETED_STATUSES: readonly string[] = ['approved', 'custodian_in_progress'];
export const ZID_APPLICATION_CUSTODIAN_COMPLETE_STATUSES: readonly string[] = ['custodian_complete'];
