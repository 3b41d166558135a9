import { Account, type Position } from './account';
import { Clock } from './clock';
import { BRANCHES } from './firm';
import { type Bank, Funding } from './funding';
import { Market } from './market/market';
import { applicants } from './opening/applicants';
import type { ApplicationStatus } from './opening/application';
import { OpeningOffice } from './opening/office';
import { Stream } from './services/stream';
import { TokenOffice } from './tokens';

export interface Person {
  id: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  phone: string;
  branch: string;
  isEmailVerified: boolean;
  /** Has an account at the brokerage platform. */
  isLinked: boolean;
  isFirstLogin: boolean;
  wrongPasswords: number;
  /** Where their applications for an account stand, oldest first; what is usual for them, if left out. */
  applications?: ApplicationStatus[];
  /** What the platform lets them do, where it differs from what it lets most people do. */
  permissions: Record<string, boolean>;
  account: Account;
  funding: Funding;
  /** Their Indian tax number, if the funding service knows it. */
  pan: string;
  watchlists: Watchlist[];
}

/** Somebody as a test or a seed describes them; the rest is usual. */
type Description = Partial<Omit<Person, 'account' | 'funding'>> & {
  cash?: number;
  positions?: Position[];
  /** Linked banks: the four letters of each and the number of the account there. */
  banks?: string[];
  pastTransfers?: number;
};

/** A deposit on its way: what was quoted for it, and then where the payment provider sends the person. */
export interface Quote {
  person: string;
  bank: Bank;
  key: string;
  rupees: number;
  dollars: number;
  madeAt: number;
}
export type Payment = Quote & { successUrl: string; failureUrl: string };

export interface Watchlist {
  id: number;
  name: string;
  description: string;
  color: string;
  isDefault: boolean;
  order: number;
  entries: { symbol: string; type: string }[];
}

export interface Mail {
  to: string;
  about: 'verify' | 'reset';
  code: string;
  isUsed?: boolean;
}

export const SEEDED_PASSWORD = 'Lumeno@2026';
/** People who register under this domain get a brokerage account as soon as their address is verified. */
export const TRADER_DOMAIN = '@trader.test';
export const WRONG_PASSWORDS_ALLOWED = 5;

const lists = (): Watchlist[] =>
  [
    ['AAPL', 'MSFT', 'NVDA', 'AMZN', 'GOOGL', 'META', 'TSLA', 'BRK.B', 'JPM', 'V', 'WMT', 'NFLX'],
    ['SPY', 'QQQ', 'DIA', 'INDA', 'GLD'],
    ['HDB', 'IBN', 'RDY'],
    [],
    [],
  ].map((symbols, order) => ({
    id: 11 + order,
    name: `WatchList ${order + 1}`,
    description: '',
    color: '#004aad',
    isDefault: false,
    order,
    entries: symbols.map((symbol) => ({ symbol, type: 'equity' })),
  }));

export type Seed = [email: string, firstName: string, lastName: string, about: string, person: Description];

const seeds: Seed[] = [
  [
    'asha@trader.test',
    'Asha',
    'Rao',
    'trades and keeps watchlists',
    {
      cash: 10_250.75,
      banks: ['HDFC50100212341234', 'KKBK4411218890'],
      pastTransfers: 600,
      pan: 'ABCPR1234F',
      permissions: { allowPrePost: true },
      positions: [
        { symbol: 'AAPL', quantity: 12, cost: 2_604.36 },
        { symbol: 'MSFT', quantity: 2.5, cost: 1_012.5 },
        { symbol: 'INDA', quantity: 40, cost: 2_190 },
        { symbol: 'NKE', quantity: 15, cost: 1_431.3 },
      ],
      watchlists: lists(),
    },
  ],
  [
    'ravi@trader.test',
    'Ravi',
    'Menon',
    'trades, signs in for the first time',
    { isFirstLogin: true, cash: 8.2, banks: ['UTIB911010014321'] },
  ],
  ['meera@trader.test', 'Meera', 'Shah', 'trades', { branch: BRANCHES.nonResident, cash: 0 }],
  ['nila@example.test', 'Nila', 'Iyer', 'has no brokerage account yet', { isLinked: false }],
  [
    'kiran@example.test',
    'Kiran',
    'Das',
    'has not verified the address',
    { isLinked: false, isEmailVerified: false },
  ],
  ['lata@example.test', 'Lata', 'Nair', 'is locked out', { wrongPasswords: WRONG_PASSWORDS_ALLOWED }],
  [
    'omar@example.test',
    'Omar',
    'Khan',
    'has closed the account',
    { isLinked: false, applications: ['custodian_closed'] },
  ],
  [
    'priya@example.test',
    'Priya',
    'Sen',
    'is opening an account',
    { isLinked: false, applications: ['in_progress'] },
  ],
  [
    'dev@trader.test',
    'Dev',
    'Patel',
    'trades, but never opened an account here',
    { cash: 1200, applications: [] },
  ],
  ...applicants,
];

/** Everything that the services know. It is the same at every start. */
export class World {
  readonly clock = new Clock();
  readonly tokens = new TokenOffice(this.clock);
  readonly market = new Market(this.clock);
  readonly stream = new Stream(this.market, this.clock);
  readonly people = new Map<string, Person>();
  readonly mail: Mail[] = [];
  /** What the seeded people are there for, for a developer to read. */
  readonly cast = seeds.map(([email, , , about]) => ({ email, about }));
  /** The app versions that the configuration service names. */
  readonly release = { isForced: false, version: '1.0.0', notes: '' };

  /** Credentials of the platform and the middleware, by what they open. */
  readonly platformTokens = new Map<string, string>();
  readonly platformSessions = new Map<string, string>();
  readonly middlewareTokens = new Map<string, string>();
  readonly opening = new OpeningOffice(this.clock);
  /**
   * An order or a withdrawal that equals one of so many milliseconds ago is taken for the same one, sent again: a browser
   * repeats a call whose connection breaks, and no page can keep it from that. 0 carries out whatever comes.
   */
  sameWithin = 10_000;
  readonly quotes = new Map<string, Quote>();
  readonly payments = new Map<string, Payment>();

  private count = 0;
  onMail: (mail: Mail) => void = () => undefined;

  constructor() {
    for (const [email, firstName, lastName, , person] of seeds)
      this.addPerson({ email, firstName, lastName, password: SEEDED_PASSWORD, ...structuredClone(person) });
  }

  addPerson(description: Description & Pick<Person, 'email' | 'password'>): Person {
    const { cash, positions, banks, pastTransfers, ...person } = description;
    const id = String(1001 + this.people.size);
    const account = new Account(Number(id) * 10, this.market, this.clock, { cash, positions });
    const added: Person = {
      id,
      firstName: '',
      lastName: '',
      phone: `+9198765${String(43210 + this.people.size)}`,
      branch: BRANCHES.resident,
      isEmailVerified: true,
      isLinked: true,
      isFirstLogin: false,
      wrongPasswords: 0,
      permissions: {},
      account,
      funding: new Funding(account, this.clock, { banks, pastTransfers }),
      pan: '',
      watchlists: [],
      ...person,
    };
    this.people.set(id, added);
    return added;
  }

  personBy(email: unknown): Person | undefined {
    return [...this.people.values()].find((person) => person.email === String(email).trim().toLowerCase());
  }

  /** A number that nothing else in this world has. */
  number(): number {
    this.count += 1;
    return 1000 + this.count;
  }

  /** A name that nothing else in this world has. */
  unique = (kind: string) => `${kind}-${this.number()}`;

  sendCode(to: string, about: Mail['about']) {
    const mail = { to, about, code: String(100_000 + (((this.mail.length + 1) * 271_829) % 900_000)) };
    this.mail.push(mail);
    this.onMail(mail);
  }

  /** Whether this is the code of the last letter of its kind. It is good once. */
  acceptCode(to: string, about: Mail['about'], code: unknown): boolean {
    const letter = this.mail.findLast((mail) => mail.to === to && mail.about === about);
    if (!letter || letter.isUsed || letter.code !== String(code)) return false;
    letter.isUsed = true;
    return true;
  }
}
