import { flag, model, numberOrZero, one, text, values } from '#/services/model';
import { otherNames } from './otherNames';

/** How far the check of a person's documents has come. */
export const DIGILOCKER_STATUS = Object.freeze({
  PENDING: 'PENDING',
  VERIFIED: 'VERIFIED',
  UNVERIFIED: 'UNVERIFIED',
  INPROCESS: 'INPROCESS',
  RETRY: 'RETRY',
} as const);

export const totalDigilockerAttempts = 4;

class DigilockerResponseData extends otherNames(
  model({
    verificationStatus: text('verification_status'),
    userId: text('user_id'),
    applicationId: text('application_id'),
    url: text(),
    webhookReceived: flag('webhook_received'),
  }),
  {
    verificationStatusValue: 'getVerificationStatus',
    userIdValue: 'getUserId',
    applicationIdValue: 'getApplicationId',
    /** The page on which the person gives consent. */
    urlValue: 'getUrl',
    webhookReceivedValue: 'getWebhookReceived',
  },
) {}

/** What the service says when a person wants to use their documents. */
export class DigilockerResponseModel extends otherNames(
  model({ code: text(), message: text(), data: one(() => DigilockerResponseData) }),
  { codeValue: 'getCode', messageValue: 'getMessage', dataValue: 'data' },
) {}

export class PanDetails extends model({
  firstName: text('first_name'),
  middleName: text('middle_name'),
  lastName: text('last_name'),
  fatherName: text('father_name'),
  /** "DD/MM/YYYY". */
  dateOfBirth: text('date_of_birth'),
  gender: text(),
  number: text(),
}) {}

class SplitAddress extends model({
  addressLine: text('address_line'),
  pincode: text(),
  /** Its first entry is a list itself. */
  state: values<string[][]>(),
  city: values<string[]>(),
  /** The two-letter and the three-letter code. */
  country: values<string[]>(),
}) {}

export class AadharDetail extends model({
  uid: text(),
  splitAddress: one(() => SplitAddress, 'split_address'),
}) {}

class DigiLockerDocuments extends model({
  /** "UP" or "DOWN": the state of the service that holds the documents. */
  digilocker_status: text(),
  unverified_count: numberOrZero(),
  panDetails: one(() => PanDetails, 'pan_details'),
  aadharDetail: one(() => AadharDetail, 'aadhar_detail'),
}) {}

/** How the check of a person's documents went, and what stands in them. */
export class FetchDigiLockerDocumentsResponse extends model({
  verificationStatus: text('verification_status'),
  message: text(),
  data: one(() => DigiLockerDocuments).or(new DigiLockerDocuments()),
}) {}
