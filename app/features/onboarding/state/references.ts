import { list, model, one, record, text, valueOr } from '#/services/model';
import { BaseResponse } from '#/services/responses';
import { FormInfo, Meta } from './applicationAnswers';

class Initiator extends model({
  id: text(),
  qevId: text('qev_id'),
  firstName: text('first_name'),
  lastName: text('last_name'),
  email: text(),
  phone: text(),
  phoneVerified: text('phone_verified'),
  emailVerified: text('email_verified'),
  tfaEnabled: text('tfa_enabled'),
  disabled: text(),
  rep_code: text(),
}) {}

/** Where an application can be opened. */
export class Branch extends model({
  id: text(),
  qev_id: text(),
  name: text(),
  slug: text(),
  code: text(),
  encryption_trigger: text(),
  applications_limit: text(),
  retail_login_enabled: valueOr<unknown>(false),
  require_phone_verification: valueOr<unknown>(false),
  require_email_verification: valueOr<unknown>(false),
  is_enabled: valueOr<unknown>(false),
  initiators: list(() => Initiator),
  forms: list(() => FormInfo),
}) {
  get branchId() {
    return this.id;
  }
  get qevBranchId() {
    return this.qev_id;
  }
  get getInitiatorFirstId() {
    return this.initiators?.[0]?.id;
  }
  get getFormFirstId() {
    return this.forms?.[0]?.id;
  }
}

export class BranchResponse extends model({
  data: list(() => Branch, 'branches').or([]),
  status: valueOr<unknown>(false),
  meta: one(() => Meta),
}) {
  get isSuccess() {
    return Boolean(this.status);
  }
}

export class IdName extends model({ id: text(), name: text() }) {}

export class DocTypeResponse extends model(
  { documentTypes: list(() => IdName, 'document_types') },
  BaseResponse,
) {
  get getData() {
    return this.documentTypes ?? [];
  }
}

export class RuleSetResponse extends model({ ruleSets: list(() => IdName, 'rule_sets') }, BaseResponse) {
  get getData() {
    return this.ruleSets ?? [];
  }
}

export class QuestionTypeInfo extends model({
  id: text(),
  name: text(),
  isGeneric: text('is_generic'),
  hasOptions: text('has_options'),
  hasDocumentTypes: text('has_document_types'),
}) {}

export class QuestionTypeResponse extends model(
  { questionTypes: list(() => QuestionTypeInfo, 'question_types') },
  BaseResponse,
) {
  get getData() {
    return this.questionTypes ?? [];
  }
}

export class SettingResponse extends model({ setting: record<Record<string, unknown>>() }, BaseResponse) {
  get getData() {
    return this.setting ?? {};
  }
}
