import { createHmac } from 'node:crypto';
import type { Clock } from './clock';

const SECRET = 'only the sandbox signs with this';

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', SECRET).update(text).digest('base64url');

type Kind = 'access' | 'refresh';
interface Claims {
  sub: string;
  kind: Kind;
  jti: number;
  exp: number;
}

/** Issues and checks three-part web tokens. Refresh tokens are good for one use. */
export class TokenOffice {
  /** How long tokens last, in seconds; a test may change it. */
  lifetimes: Record<Kind, number> = { access: 15 * 60, refresh: 7 * 24 * 60 * 60 };
  private count = 0;
  private readonly revoked = new Set<number>();

  constructor(private readonly clock: Clock) {}

  issue(sub: string, kind: Kind) {
    this.count += 1;
    const exp = this.clock.seconds() + this.lifetimes[kind];
    const body = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ sub, kind, jti: this.count, exp })}`;
    return { token: `${body}.${sign(body)}`, exp };
  }

  /** Whose token it is; nothing for one that is forged, expired, revoked or of the other kind. */
  owner(token: string, kind: Kind): string | undefined {
    const claims = this.read(token);
    const isGood =
      claims && claims.kind === kind && claims.exp > this.clock.seconds() && !this.revoked.has(claims.jti);
    return isGood ? claims.sub : undefined;
  }

  revoke(token: string) {
    const claims = this.read(token);
    if (claims) this.revoked.add(claims.jti);
  }

  private read(token: string): Claims | undefined {
    const [head, body, signature] = token.split('.');
    if (!head || !body || sign(`${head}.${body}`) !== signature) return undefined;
    return JSON.parse(Buffer.from(body, 'base64url').toString());
  }
}
