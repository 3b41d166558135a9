export const ZidApplicationStatuses = Object.freeze({
  Created: 'created',
  InProgress: 'in_progress',
  InReview: 'in_review',
  Submitted: 'submitted',
  BackgroundCheckInProgress: 'background_check_in_progress',
  BackgroundCheckSuccess: 'background_check_success',
  BackgroundCheckFail: 'background_check_fail',
  ComplianceInReview: 'compliance_in_review',
  ComplianceApproved: 'compliance_approved',
  ComplianceRejected: 'compliance_rejected',
  CustodianInProgress: 'custodian_in_progress',
  CustodianFailed: 'custodian_fail',
  CustodianComplete: 'custodian_complete',
  CustodianClosed: 'custodian_closed',
  Approved: 'approved',
  Closed: 'closed',
} as const);

// What a status means for the person's way through the app. Some stand in two lists, "closed" in none.

export const ZID_APPLICATION_UNDER_REVIEW_STATUSES: readonly string[] = [
  'submitted',
  'background_check_in_progress',
  'background_check_success',
  'compliance_in_review',
  'in_review',
];
export const ZID_APPLICATION_APPROVED_STATUSES: readonly string[] = [
  'custodian_complete',
  'approved',
  'compliance_approved',
  'custodian_in_progress',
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
