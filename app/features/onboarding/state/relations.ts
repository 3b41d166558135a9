/** What an application list, an application, a new application and a form are to bring along. */
export const LIST_RELATIONS = [
  'current_status',
  'timestamps',
  'documents.current_status.timestamps',
  'form.translations',
];

export const DETAIL_RELATIONS = [
  'answers.option.translations',
  'answers.question.translations',
  'answers.document.current_status.timestamps',
  'current_status',
  'form',
  'statuses.timestamps',
  'documents.current_status.timestamps',
  'documents.answer.question.translations',
  'branch.services.settings',
  'background_checks',
  'timestamps',
  'payment',
  'applicants',
  'current_custodian_request',
  'applicants.details',
];

export const BRANCH_RELATIONS = ['initiators', 'forms.translations'];

export const CREATION_RELATIONS = [
  'current_status',
  'timestamps',
  'form.translations',
  'documents.current_status.timestamps',
  'documents.answer.question.translations',
];

export const FORM_RELATIONS = [
  'pages.translations',
  'pages.sections.translations',
  'pages.sections.questions.translations',
  'pages.sections.questions.parent_questions.parent_question',
  'pages.sections.questions.parent_questions.parent_option',
  'pages.sections.questions.options.parent_options.parent_option',
  'pages.sections.questions.options.translations',
  'pages.sections.questions.description.translations',
];

export const CHECK_RELATIONS = ['applicants.latest_background_check', 'current_status'];
export const CUSTODIAN_RELATIONS = ['current_custodian_request', 'current_status'];
export const PROGRESS_RELATIONS = [...CHECK_RELATIONS, 'current_custodian_request'];
