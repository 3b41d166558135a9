import type { ZidApplicationStatuses } from '../../app/features/onboarding/state/applicationStatuses';
import type { Clock } from '../clock';
import { BRANCHES } from '../firm';
import type { Person } from '../world';
import type { BuiltForm, Question } from './formBuilder';
import { nonResidentForm, residentForm } from './forms';

export type ApplicationStatus = (typeof ZidApplicationStatuses)[keyof typeof ZidApplicationStatuses];

export interface Upload {
  name: string;
  type: string;
  content: Uint8Array;
}

/** An answer as it is kept: a text, the chosen option, or a file. */
export interface Kept {
  id: number;
  data: string;
  option?: number;
  file?: Upload;
}

/** How the service of identity documents sees an application. */
export interface Identity {
  status: '' | 'PENDING' | 'VERIFIED' | 'UNVERIFIED' | 'INPROCESS' | 'RETRY';
  message: string;
  /** Attempts that brought no documents. */
  unverified: number;
  isDown: boolean;
}

/** Where a branch sends its applications: each kind of resident has one of its own, with one form. */
export const branchOf = ({ branch }: Person) => {
  const isResident = branch === BRANCHES.resident;
  return { id: isResident ? 5 : 6, form: isResident ? residentForm : nonResidentForm };
};

const beforeCustodian: readonly ApplicationStatus[] = [
  'created',
  'in_progress',
  'submitted',
  'background_check_in_progress',
  'background_check_success',
];

/** Somebody's attempt at opening an account. */
export class Application {
  readonly answers = new Map<number, Kept>();
  readonly identity: Identity = { status: '', message: '', unverified: 0, isDown: false };
  readonly createdAt: string;
  updatedAt: string;
  submittedAt: string | null = null;
  /** How often it reached each step after its submission. */
  readonly steps: string[] = [];
  /** What the check of the person came to. */
  checkResult?: 'PASSED' | 'DOCUMENTATION_REQUIRED';
  /** The custodian has been asked to open the account. */
  custodianRequest: { id: number; type: string; status: string } | null = null;
  readonly form: BuiltForm;

  constructor(
    readonly id: number,
    readonly person: Person,
    private readonly clock: Clock,
    public status: ApplicationStatus = 'created',
  ) {
    this.form = branchOf(person).form;
    this.createdAt = this.updatedAt = this.now();
    if (!beforeCustodian.includes(status)) this.custodianRequest = { id, type: 'open', status: 'pending' };
  }

  private now = () => new Date(this.clock.now()).toISOString();

  get isOpen() {
    return this.status === 'created' || this.status === 'in_progress';
  }
  get isVerified() {
    return this.identity.status === 'VERIFIED';
  }

  touch(status: ApplicationStatus) {
    this.status = status;
    this.updatedAt = this.now();
    if (status === 'submitted') this.submittedAt = this.updatedAt;
  }

  /** What a question is answered with, by the identifier of an option where one is chosen. */
  answerTo(question: Question): string | undefined {
    const kept = this.answers.get(question.id);
    const option = question.options.find((entry) => entry.id === kept?.option);
    return kept && (option?.system_identifier ?? (kept.file?.name || kept.data));
  }

  /** Everything that the person has answered, by system identifier; several answers under one identifier in a list. */
  get told(): Record<string, string | string[]> {
    const told: Record<string, string | string[]> = {};
    for (const question of this.form.questions) {
      const answer = this.answerTo(question);
      const { system_identifier: name } = question;
      if (answer !== undefined) told[name] = name in told ? [told[name] ?? [], answer].flat() : answer;
    }
    return told;
  }

  /** Whether the answers above a question let it show. */
  isAsked(question: Question): boolean {
    const [link] = question.parent_questions;
    if (!link) return true;
    const parent = this.form.questions.find(({ id }) => id === link.parent_question_id);
    return (
      parent !== undefined &&
      this.isAsked(parent) &&
      this.answers.get(parent.id)?.option === link.parent_option_id
    );
  }
}
