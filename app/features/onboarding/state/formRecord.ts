/*
 * Models the questionnaire as the service delivers it: a form has pages, pages have sections, and
 * sections have questions with options and parent questions. `model` and `otherNames` declare the
 * fields and the second names under which the app reads them; the getters derive the rest at each
 * read, apart from one cache for description texts. `FormResponse` gathers the questions page by
 * page and section by section, so their order is that of the response.
 */
import { list, model, one, text, values } from '#/services/model';
import { BaseResponse } from '#/services/responses';
import { otherNames } from './otherNames';
import { QuestionType } from './questionCodes';
import { labelOf, Translation } from './translations';

/** The ids and flags of a question. Flags are "0" or "1". */
class CommonQuestionFields extends otherNames(
  model({
    id: text(),
    section_id: text(),
    type_id: text(),
    rule_set_id: text(),
    custodian_exchange_form_key_id: text(),
    document_type_id: text(),
    has_multiple_answers: text(),
    is_optional: text(),
    is_encrypted: text(),
    is_hidden: text(),
    locked_after_push: text(),
    dont_send_doc_to_custodian: text(),
    locked_for_applicants: text(),
    updatable_only_by_compliance_after_push: text(),
    locked_for_applicants_if_answered_by_non_applicant: text(),
    system_identifier: text(),
    position: text(),
  }),
  {
    queId: 'id',
    fieldId: 'getId',
    sectionId: 'section_id',
    typeId: 'type_id',
    fieldTypeId: 'type_id',
    ruleSetId: 'rule_set_id',
    custodianExchangeFormKeyId: 'custodian_exchange_form_key_id',
    documentTypeId: 'document_type_id',
    hasMultipleAnswers: 'has_multiple_answers',
    isEncrypted: 'is_encrypted',
    lockedAfterPush: 'locked_after_push',
    dontSendDocToCustodian: 'dont_send_doc_to_custodian',
    lockedForApplicants: 'locked_for_applicants',
    updatableOnlyByComplianceAfterPush: 'updatable_only_by_compliance_after_push',
    lockedForApplicantsIfAnsweredByNonApplicant: 'locked_for_applicants_if_answered_by_non_applicant',
    systemIdentifier: 'getSystem_identifier',
    order: 'position',
  },
) {
  get isFileType() {
    return this.type_id === QuestionType.File;
  }
  get isAgreementType() {
    return this.type_id === QuestionType.Agreement;
  }
  get isRequired() {
    // Only "0" makes a question required; a missing flag leaves it optional.
    return this.is_optional === '0';
  }
  get isHidden() {
    // Without the flag a question counts as visible.
    return this.is_hidden === '1';
  }
}

/** One choice of a question. Its id is what the answer holds. */
export class QuestionOption extends otherNames(
  model({
    id: text(),
    questionId: text('question_id'),
    system_identifier: text(),
    position: text(),
    translations: list(() => Translation),
    parentOptions: values<unknown[]>('parent_options'),
  }),
  { optionId: 'getId', systemIdentifier: 'getSystem_identifier' },
) {
  get label() {
    return labelOf(this.translations);
  }
}

/** The question shows only while another one is answered with this option. */
class ParentQuestionInfo extends otherNames(
  model({
    id: text(),
    parent_question_id: text(),
    parent_option_id: text(),
    dependentQuestionId: text('dependent_question_id'),
    parent_question: one(() => CommonQuestionFields),
    parent_option: one(() => QuestionOption),
  }),
  { parentQueId: 'parent_question_id', optionId: 'parent_option_id' },
) {
  get systemIdentifier() {
    return this.parent_question?.systemIdentifier ?? '';
  }
  get optionIdentifier() {
    return this.parent_option?.systemIdentifier ?? '';
  }
}

class DescriptionInfo extends model({ id: text(), translations: list(() => Translation) }) {}

/**
 * The order matters: breaks and paragraph ends become newlines before the last pattern strips
 * whatever tags are left. A paragraph with A, a break and B, followed by one with C, gives A and B
 * on two lines, an empty line, then C. A tag cut off at the end of the text goes too, while
 * character entities stay as they are.
 */
const toPlainText = (html: string) =>
  html
    .replace(/<br\s*\/?>/gi, '\n')
    .replace(/<\/p>/gi, '\n\n')
    .replace(/<p[^>]*>/gi, '')
    .replace(/<[^>]+(>|$)/g, '')
    .trim();

/** Agreements run to 30,000 characters: their texts are made once, not at every keystroke. */
const plainTexts = new WeakMap<DescriptionInfo, string>();

export class QuestionInfo extends model(
  {
    description: one(() => DescriptionInfo),
    translations: list(() => Translation),
    parent_questions: list(() => ParentQuestionInfo),
    options: list(() => QuestionOption),
  },
  CommonQuestionFields,
) {
  get questionOptions() {
    return this.options ?? [];
  }
  /** Empty for a question that depends on no other. */
  get parentIdentifier() {
    // Only the first parent is looked at, here and in the three getters that follow.
    return this.parent_questions?.[0]?.systemIdentifier ?? '';
  }
  get parentQuestionId() {
    return this.parent_questions?.[0]?.parentQueId;
  }
  get parentOptionId() {
    return this.parent_questions?.[0]?.optionId;
  }
  get parentOptionIdentifier() {
    return this.parent_questions?.[0]?.optionIdentifier ?? '';
  }
  get label() {
    return labelOf(this.translations);
  }
  get apiLabel() {
    return this.label;
  }
  get descriptionText() {
    return labelOf(this.description?.translations);
  }
  get htmlToPlainDescriptionText(): string {
    const { description } = this;
    // Without a description there is no object that could be a key of the WeakMap.
    if (!description) return '';
    // The key is the description object itself, so the entry can go once nothing else holds that
    // object. `??` lets a cached empty text count as found. Once made, the text no longer follows
    // changes to the translations.
    const plain = plainTexts.get(description) ?? toPlainText(this.descriptionText);
    plainTexts.set(description, plain);
    return plain;
  }
}

/** A part of a page. Its label is a title, mostly with a description in brackets behind it. */
export class FormSection extends model({
  id: text(),
  isHidden: text('is_hidden'),
  position: text(),
  translations: list(() => Translation),
  questions: list(() => QuestionInfo),
}) {
  get label() {
    return labelOf(this.translations);
  }
  get sectionTitle(): string {
    // 'Nominees (up to three)' gives 'Nominees'; a label without brackets is the title as a whole.
    return this.label.split(' (')[0] ?? '';
  }
  get sectionDescription(): string {
    // The same label gives 'up to three'. Just the part behind the first bracket is taken, and
    // without one the description is empty.
    return this.label.split(' (')[1]?.replace(')', '') ?? '';
  }
  get questionList() {
    return this.questions ?? [];
  }
  get requiredQuestionList() {
    // Judged by the flag alone, even if the question depends on an option that isn't chosen;
    // `fetchFilterQuestionList` looks at that as well.
    return this.questionList.filter(({ isRequired }) => isRequired);
  }
}

export class FormPage extends model({
  id: text(),
  isHidden: text('is_hidden'),
  position: text(),
  translations: list(() => Translation),
  sections: list(() => FormSection),
}) {
  get pageName() {
    return labelOf(this.translations);
  }
  get formSectionList() {
    return this.sections ?? [];
  }
  get questionList() {
    // Questions of hidden sections are included, as nothing here filters by `isHidden`.
    return this.formSectionList.flatMap(({ questionList }) => questionList);
  }
  get pageRequiredQuestionList() {
    return this.formSectionList.flatMap(({ requiredQuestionList }) => requiredQuestionList);
  }
}

/** The questionnaire of account opening, as the service defines it. */
export class Form extends model({ id: text(), version: text(), pages: list(() => FormPage) }) {
  get formId() {
    return this.getId;
  }
  get formPages() {
    return this.pages ?? [];
  }
  get pageNames() {
    return this.formPages.map(({ pageName }) => pageName);
  }
}

export class FormResponse extends model({ form: one(() => Form) }, BaseResponse) {
  get getData() {
    // A response without a form yields an empty one, made anew at each read, so readers needn't
    // check for undefined.
    return this.form ?? new Form();
  }
  /** The very questions of the pages, not copies. */
  get questionList() {
    // The questions are shared, but the array is new at each read; whoever compares lists by
    // reference has to keep it.
    return this.getData.formPages.flatMap(({ questionList }) => questionList);
  }
}
