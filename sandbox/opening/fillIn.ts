/*
 * Answers an application without a person at the keyboard. fillIn walks the questions of the
 * wanted pages in form order and stores a chosen option, the one-byte scan or a typed value
 * straight in the application's answers. typedAnswer looks a value up by type number first, then
 * by system identifier, and falls back to 'Text'.
 */
import type { Application } from './application';
import type { Question } from './formBuilder';

const byType: Readonly<Record<number, string | boolean | undefined>> = {
  1: true,
  2: 'nila@example.test',
  4: '100',
  12: '123456789',
  13: 'IND',
  15: '03/07/1990',
  16: '+919876543210',
};
const byIdentifier: Readonly<Record<string, string | undefined>> = {
  'applicant.primary.document.id.number': 'ABCDE1234F',
  'applicant.primary.document.id.national.number': 'ABCDE1234F',
  'applicant.primary.document.id.aadhar.number': '234567890123',
  'applicant.primary.address.home.zip': '560001',
  'applicant.primary.address.mailing.zip': '560001',
};

/** Something that a question without options and files takes. */
export const typedAnswer = ({ type_id, system_identifier }: Question) =>
  byType[type_id] ?? byIdentifier[system_identifier] ?? 'Text';

const FILE = 3;
const scan = { name: 'scan.png', type: 'image/png', content: new Uint8Array(1) };

/** Answers all that an application has to say, on its first pages or on all; whatever can be denied is. */
export function fillIn(application: Application, pages = application.form.pages.length) {
  const filled = application.form.pages
    .slice(0, pages)
    .flatMap(({ sections }) => sections.flatMap(({ questions }) => questions));
  for (const question of filled) {
    const { id, options, type_id, is_optional } = question;
    // Asked within the loop, so that it sees the answers stored by earlier turns; a filter before
    // the loop would judge dependent questions too early.
    if (is_optional || !application.isAsked(question)) continue;
    // Without a 'no' the first option wins: the nomination question gets 'nominate', while 'Add a
    // second nominee?' gets 'no'.
    const option = options.find(({ system_identifier }) => system_identifier === 'no') ?? options[0];
    const data = option || type_id === FILE ? '' : String(typedAnswer(question));
    application.answers.set(id, { id, data, option: option?.id, file: type_id === FILE ? scan : undefined });
  }
}
