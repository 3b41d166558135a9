import type { Clock } from '../clock';
import type { Person } from '../world';
import { Application } from './application';

/** Holds everybody's applications, and what it refuses. */
export class OpeningOffice {
  /** What is refused whatever the answer, by the question's system identifier. */
  readonly refusals = new Map<string, string>();
  /** In bytes. */
  largestFile = 5_000_000;
  private readonly files = new Map<string, Application[]>();
  private last = 500;

  constructor(private readonly clock: Clock) {}

  /** A person's applications, oldest first. Somebody with a brokerage account came to it by one that is finished. */
  of(person: Person): Application[] {
    const known = this.files.get(person.id);
    if (known && (known.length || !person.isLinked)) return known;
    const statuses = person.applications ?? (person.isLinked ? ['custodian_complete' as const] : []);
    const applications = statuses.map((status) => this.add(person, status));
    this.files.set(person.id, applications);
    return applications;
  }

  open(person: Person): Application {
    const applications = this.of(person);
    const application = this.add(person);
    applications.push(application);
    return application;
  }

  find = (id: string) => [...this.files.values()].flat().find((entry) => String(entry.id) === id);

  private add(person: Person, status?: Application['status']) {
    this.last += 1;
    return new Application(this.last, person, this.clock, status);
  }
}
