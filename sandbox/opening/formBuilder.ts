/*
 * Turns the short descriptions of a form into the nested pages, sections and questions that the
 * service sends. One counter numbers them in reading order, and one growing list of built
 * questions lets a later question find the earlier one it depends on. Both live for a single
 * buildForm call, so forms don't affect one another. Order is therefore part of the input: moving
 * a description changes numbers and may change or break a link.
 */
import { DocType, InputType, QuestionType } from '../../app/features/onboarding/state/questionCodes';

/** A question as the forms describe it. */
export interface Described {
  /** Where it isn't numbered in turn. */
  id?: number;
  /** Its system identifier. Some stand in a form twice. */
  is: string;
  label: string;
  type: keyof typeof QuestionType;
  rule?: keyof typeof InputType;
  document?: keyof typeof DocType;
  isOptional?: boolean;
  isEncrypted?: boolean;
  /** The custodian's number for the answer. */
  key?: number;
  /** The custodian never sees the file. */
  staysHere?: boolean;
  hint?: string;
  /** Identifier and label of each choice. */
  options?: readonly (readonly [identifier: string, label: string])[];
  /** Shows only with this option of the last question above that is called so. */
  when?: readonly [parent: string, option: string];
}

export type DescribedSection = readonly [label: string, questions: readonly Described[]];
export type DescribedPage = readonly [name: string, sections: readonly DescribedSection[], id?: number];

const inEnglish = (data: string) => [{ data, language: 'en' }];

/** Numbers everything of a form and turns it into what the service sends. */
export function buildForm(id: number, version: number, pages: readonly DescribedPage[]) {
  // Form 210 counts from 210001: page 210001, its first section 210002, that section's first
  // question 210003. Options follow their question, then its hint and its link. A thousand numbers
  // fit before the range of the next form begins.
  let last = id * 1000;
  const next = () => {
    last += 1;
    return last;
  };
  const built: Question[] = [];

  const buildQuestion = (about: Described, sectionId: number, position: number) => {
    // A given id leaves the counter where it was, so it must be a number that the counter doesn't
    // reach in this form.
    const questionId = about.id ?? next();
    const option = ([identifier, label]: readonly [string, string], index: number) => ({
      id: next(),
      question_id: questionId,
      system_identifier: identifier,
      position: index + 1,
      translations: inEnglish(label),
      parent_options: [],
    });
    const options = (about.options ?? []).map(option);
    const question = {
      ...fieldsOf(about, questionId, sectionId, position),
      description: about.hint ? { id: next(), translations: inEnglish(about.hint) } : null,
      translations: inEnglish(about.label),
      parent_questions: about.when ? [linkTo(about.when, questionId)] : [],
      options,
    };
    // Pushed after its own link is made, so a question can't depend on itself. The list and the
    // section hold the same object.
    built.push(question);
    return question;
  };

  const linkTo = ([identifier, chosen]: readonly [string, string], dependent: number) => {
    // Searches backwards because an identifier may occur twice. The nearest one counts even if it
    // lacks the option: an earlier question that has it isn't tried, and the error below stops the
    // build.
    const parent = built.findLast(({ system_identifier }) => system_identifier === identifier);
    const option = parent?.options.find(({ system_identifier }) => system_identifier === chosen);
    if (!parent || !option) throw new Error(`No option ${chosen} of ${identifier} above`);
    // Takes the nested parts off, so that the link carries the parent's plain fields without its
    // options and links.
    const { description, translations, parent_questions, options, ...fields } = parent;
    const { id: optionId, question_id, system_identifier, position } = option;
    return {
      id: next(),
      parent_question_id: parent.id,
      parent_option_id: optionId,
      dependent_question_id: dependent,
      parent_question: fields,
      parent_option: { id: optionId, question_id, system_identifier, position },
    };
  };

  const wirePages = pages.map(([name, sections, pageId], page) => ({
    id: pageId ?? next(),
    is_hidden: 0,
    position: page + 1,
    translations: inEnglish(name),
    sections: sections.map(([label, questions], section) => {
      const sectionId = next();
      return {
        id: sectionId,
        is_hidden: 0,
        position: section + 1,
        translations: inEnglish(label),
        questions: questions.map((question, index) => buildQuestion(question, sectionId, index + 1)),
      };
    }),
  }));
  return { id, version, pages: wirePages, questions: built };
}

/**
 * Looks codes up by name and turns flags into 0 or 1. Without a rule the code of 'String' is used;
 * without a key or document the field is null.
 */
const fieldsOf = (about: Described, id: number, sectionId: number, position: number) => ({
  id,
  section_id: sectionId,
  type_id: Number(QuestionType[about.type]),
  rule_set_id: Number(InputType[about.rule ?? 'String']),
  custodian_exchange_form_key_id: about.key ?? null,
  document_type_id: about.document ? Number(DocType[about.document]) : null,
  has_multiple_answers: 0,
  is_optional: about.isOptional ? 1 : 0,
  is_encrypted: about.isEncrypted ? 1 : 0,
  is_hidden: 0,
  locked_after_push: 0,
  dont_send_doc_to_custodian: about.staysHere ? 1 : 0,
  locked_for_applicants: 0,
  updatable_only_by_compliance_after_push: 0,
  locked_for_applicants_if_answered_by_non_applicant: 0,
  system_identifier: about.is,
  position,
});

interface Option {
  id: number;
  question_id: number;
  system_identifier: string;
  position: number;
  translations: { data: string; language: string }[];
  parent_options: never[];
}

/** A question as the service knows it. */
export type Question = ReturnType<typeof fieldsOf> & {
  description: { id: number; translations: Option['translations'] } | null;
  translations: Option['translations'];
  parent_questions: { parent_question_id: number; parent_option_id: number }[];
  options: Option[];
};

export type BuiltForm = ReturnType<typeof buildForm>;
