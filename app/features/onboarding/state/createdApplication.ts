import { list, model, one, text, values } from '#/services/model';

class Status extends model({ id: text(), status: text(), note: text() }) {}
class Translation extends model({ data: text(), language: text() }) {}
class Form extends model({ id: text(), version: text(), translations: list(() => Translation) }) {}
class Timestamps extends model({ createdAt: text('created_at'), updatedAt: text('updated_at') }) {}

/** A new application on its own, without the envelope in which the service sends it so far. */
export class CreateApplicationResponse extends model({
  id: text(),
  uid: text(),
  formId: text('form_id'),
  firmId: text('firm_id'),
  branchId: text('branch_id'),
  userId: text('user_id'),
  initiatorId: text('initiator_id'),
  complianceId: text('compliance_id'),
  status: text(),
  accountStatus: text('account_status'),
  isEncryptedWithApplicationKey: text('is_encrypted_with_application_key'),
  isEncryptedWithPublicKey: text('is_encrypted_with_public_key'),
  documents: values<readonly unknown[]>(),
  currentStatus: one(() => Status, 'current_status'),
  form: one(() => Form),
  timestamps: one(() => Timestamps),
}) {}
