import { DocType, QuestionType } from '../../app/features/onboarding/state/questionCodes';
import type { Application, Kept } from '../../sandbox/opening/application';
import { countryList } from '../../sandbox/opening/countries';
import type { Question } from '../../sandbox/opening/formBuilder';
import { type App, expect } from './app';

/** By the label of a question: a text as it is typed, a choice as it reads, or the name of a file. */
export type Answers = Readonly<Record<string, string>>;

const labelOf = ({ translations: [first] }: { translations: { data: string }[] }) => first?.data ?? '';
const isSignature = ({ document_type_id }: Question) => String(document_type_id) === DocType.DigitalSignature;

/** A file like no other. */
const contentOf = (name: string) => Buffer.from(`What stands in ${name}`);
const DRAWN = 'drawn from the name';

/** An answer of the service in the words in which a person gave it. */
function wordsOf(question: Question, { data, option, file }: Kept): string {
  if (file?.name.startsWith('digital-signature')) return file.content.length > 2000 ? DRAWN : 'blank';
  if (file) return contentOf(file.name).equals(file.content) ? file.name : `${file.name}, damaged`;
  const chosen = question.options.find(({ id }) => id === option);
  if (chosen) return labelOf(chosen);
  // The field shows the country's code beside it.
  if (String(question.type_id) === QuestionType.Phone) return data.replace(/^\+91/, '');
  const isCountry = String(question.type_id) === QuestionType.Country;
  return (isCountry && countryList.find(({ code }) => code === data)?.name) || data;
}

/** What the service holds, by label. */
function heldIn({ form, answers }: Application): Record<string, string> {
  const held: Record<string, string> = {};
  for (const question of form.questions) {
    const kept = answers.get(question.id);
    if (!kept) continue;
    const [label, words] = [labelOf(question), wordsOf(question, kept)];
    // A question that stands there twice is to be answered alike.
    held[label] = held[label] && held[label] !== words ? `${held[label]}, but also ${words}` : words;
  }
  return held;
}

/** Somebody who answers the questions of their application, and remembers what they said. */
export class Applicant {
  private told: Record<string, string>;

  /** `given` is what the app fills in for them. */
  constructor(
    private readonly app: App,
    readonly email: string,
    given: Answers = {},
  ) {
    this.told = { ...given };
  }

  /** The one that was opened last. */
  get application(): Application {
    const { world } = this.app.sandbox;
    const person = world.personBy(this.email);
    const application = person && world.opening.of(person).at(-1);
    if (!application) throw new Error(`${this.email} has no application`);
    return application;
  }

  /** Knows only what the service does, and what the app fills in. */
  beginsAnew(given: Answers = {}) {
    this.told = { ...heldIn(this.application), ...given };
  }

  /** The service holds every answer as it was given, and nothing else. */
  isUnderstood = () => expect(heldIn(this.application)).toEqual(this.told);

  /** Answers questions of the page that is open. */
  says = async (answers: Answers) => {
    for (const [label, words] of Object.entries(answers)) await this.answer(label, words);
  };

  /** Leaves the page that is open, with a finger that is too quick. */
  goesOn = () => this.app.button(/^(Continue|Next)$/).dblclick();

  /** Agrees to everything, and hands the application in. */
  handsIn = async () => {
    const { page } = this.app;
    await this.unfold('Agreements');
    await page.getByRole('checkbox', { name: 'I Agree and Sign' }).check();
    await page.getByRole('checkbox', { name: 'By signing' }).check();
    for (const question of this.application.form.questions)
      if (String(question.type_id) === QuestionType.Agreement && this.application.isAsked(question))
        this.told[labelOf(question)] = 'I agree';
    await this.app.button('Submit Form').dblclick();
  };

  /** Is told the number of the application. */
  async isThanked() {
    await this.app.sees('Your application form has been submitted successfully.');
    await this.app.sees(`Your Application Number is A${100_000 + this.application.id}`);
  }

  private find(label: string) {
    const found = this.application.form.pages.flatMap(({ sections }) =>
      sections.flatMap((section) => section.questions.map((question) => ({ question, section, sections }))),
    );
    // The first of two is hidden.
    const place = found.findLast(({ question }) => labelOf(question) === label);
    if (!place) throw new Error(`No question ${label}`);
    return place;
  }

  /** Another answer takes away the questions that the one before had brought. */
  private forgetBelow({ id }: Question) {
    const { questions } = this.application.form;
    for (const below of questions.filter((entry) => entry.parent_questions[0]?.parent_question_id === id)) {
      delete this.told[labelOf(below)];
      this.forgetBelow(below);
    }
  }

  private async answer(label: string, words: string) {
    const { page } = this.app;
    const { question, section, sections } = this.find(label);
    if (sections.length > 1) await this.unfold(labelOf(section));

    this.forgetBelow(question);
    this.told[label] = words;
    if (isSignature(question)) {
      for (const other of this.application.form.questions.filter(isSignature))
        this.told[labelOf(other)] = DRAWN;
      return this.app.type('Enter your name for signature', words);
    }
    switch (String(question.type_id)) {
      case QuestionType.Select:
        return this.app.choose(label, words);
      case QuestionType.Country:
        await page.getByRole('combobox', { name: label }).click();
        await this.app.type('Search', words);
        return page.getByRole('radio', { name: words, exact: true }).click();
      case QuestionType.Radio:
        return page
          .getByRole('radiogroup', { name: label })
          .getByRole('radio', { name: words, exact: true })
          .click();
      case QuestionType.CheckBox:
        return page.getByRole('checkbox', { name: label }).click();
      case QuestionType.Date:
        return this.pickDay(label, words);
      case QuestionType.File:
        return this.pickFile(label, words);
      default:
        return this.app.type(label, words);
    }
  }

  /** The app unfolds the next section too, and might do so at the same moment. */
  private async unfold(section: string) {
    const [title = ''] = section.split(' (');
    const header = (expanded: boolean) => this.app.page.getByRole('button', { name: title, expanded });
    await expect(async () => {
      if (await header(false).isVisible()) await header(false).click();
      await expect(header(true)).toBeVisible({ timeout: 500 });
    }).toPass();
  }

  private async pickDay(label: string, words: string) {
    const { page } = this.app;
    await this.field(label).click();
    const [month = 1, day = 1, year = 1] = words.split('/').map(Number);
    const monthName = new Date(2000, month - 1).toLocaleString('en', { month: 'long' });
    for (const [wheel, row] of Object.entries({ Year: year, Month: monthName, Day: day }))
      await page.getByRole('slider', { name: wheel }).getByText(String(row), { exact: true }).click();
    await this.app.press('Confirm');
    // The cursor moves on by itself while the dialog goes: what is typed sooner would end in another field.
    await expect(page.getByRole('slider', { name: 'Year' })).toBeHidden();
  }

  private async pickFile(label: string, name: string) {
    const isPdf = name.endsWith('.pdf');
    await this.field(label).click();
    const [chooser] = await Promise.all([
      this.app.page.waitForEvent('filechooser'),
      this.app.press(isPdf ? 'Files' : 'Gallery'),
    ]);
    const mimeType = isPdf ? 'application/pdf' : 'image/png';
    await chooser.setFiles({ name, mimeType, buffer: contentOf(name) });
  }

  /** Of what is pressed to be answered. */
  private field = (label: string) => this.app.page.getByRole('button', { name: label });
}
