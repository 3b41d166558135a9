import { custom, flag, list, model, one, raw, record, text, trimmed, valueOr } from '#/services/model';
import { BaseResponse } from '#/services/responses';
import { ApplicationAnswer, ApplicationInfo } from './applicationAnswers';

/** What the service has against an answer, a line each. */
class ErrorMessage extends model({
  data: custom((value) => [value ?? []].flat().map(String)).or([]),
}) {}

export class DeleteAnswerResponse extends model({ status: valueOr<unknown>(false) }) {
  get isSuccess() {
    return Boolean(this.status);
  }
}

export class SubmitAnswerResponse extends model(
  { data: one(() => ApplicationAnswer, 'answer'), messages: one(() => ErrorMessage) },
  BaseResponse,
) {
  get getData() {
    return this.data ?? new ApplicationAnswer();
  }
  get errorData() {
    return this.messages?.getData ?? [];
  }
  override get isRefused() {
    return super.isRefused || this.errorData.length > 0;
  }
}

class SuccessData extends model({ question_id: raw(), answer: one(() => ApplicationAnswer) }) {}
class ErrorData extends model({ question_id: raw<string | number>(), errors: one(() => ErrorMessage) }) {}
class AnswerDataType extends model({ error: list(() => ErrorData), success: list(() => SuccessData) }) {
  get successData() {
    return this.success ?? [];
  }
  get errorData() {
    return this.error ?? [];
  }
}

/** Of several answers some may be refused while the others are kept. */
export class SubmitMultipleAnswerResponse extends model(
  { data: one(() => AnswerDataType, 'answers') },
  BaseResponse,
) {
  get answerList() {
    return (this.data?.successData ?? []).map(({ answer }) => answer ?? new ApplicationAnswer());
  }
  get errorData() {
    return this.data?.errorData ?? [];
  }
  /** Whatever is said of them together, each answer counts for itself. */
  override get isRefused() {
    return false;
  }
}

export class SubmitFormResponse extends model({
  status: valueOr<unknown>(false),
  messages: record<Record<string, unknown>>(),
  application: one(() => ApplicationInfo),
}) {
  get isSuccess() {
    return Boolean(this.status);
  }
  get getData() {
    return this.application ?? new ApplicationInfo();
  }
  get submitErrorData() {
    return this.messages ?? {};
  }
}

class BackgroundCheck extends model({ globalIdStatus: raw<string>('global_id_status') }) {}
class Applicant extends model({
  latestBackgroundCheck: one(() => BackgroundCheck, 'latest_background_check'),
}) {}

/** An application on its way to the custodian. */
export class CheckedApplication extends model({
  formId: text('form_id'),
  appStatus: text('status'),
  applicants: list(() => Applicant),
  /** The last request to open the account there. */
  custodian: raw<object | null>('current_custodian_request'),
}) {
  /** What the check of the person came to; nothing before there was one. */
  get checkResult() {
    return this.applicants?.[0]?.latestBackgroundCheck?.globalIdStatus;
  }
}

export class BackgroundCheckApplicationResponse extends model({
  status: valueOr<unknown>(false),
  application: one(() => CheckedApplication),
}) {}

class W8PdfDetails extends model({
  id: raw<number>(),
  w8CertificationId: raw<number>('w8_certification_id'),
  status: trimmed(),
  signLink: trimmed('sign_link'),
  recipientId: trimmed('recipient_id'),
  pdfGenStatus: trimmed('pdf_gen_status'),
  pdfGenId: trimmed('pdf_gen_id'),
}) {}

export class GenerateW8BenResponse extends model({
  status: flag(),
  w8Pdf: one(() => W8PdfDetails, 'w8_pdf'),
}) {}
