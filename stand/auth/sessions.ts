// Session tokens. They aren't signed, since anyone who can reach the stand can request a session anyway. This way
// the stand doesn't need to store them, and developers stay signed in when it restarts.
import type { Customer } from '../client/customers';
import { times } from '../dates';
import type { World } from '../world';

export const makeSessions = () => ({
  /** How long a new token is valid, in milliseconds. */
  life: times.day,
  /** Tokens issued up to this time count as expired, whatever they say. */
  expiredUntil: 0,
  renewable: true,
  /** Customers, keyed by the login address created for them. */
  logins: new Map<string, string>(),
});

type Claims = { sub: string; roles: { customer: string }; iat: number; exp: number };

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

export function issueToken({ sessions }: World, { id }: Customer): string {
  const issued = Math.max(Date.now(), sessions.expiredUntil + 1);
  const claims: Claims = {
    sub: id,
    roles: { customer: id },
    iat: issued / 1000,
    exp: (issued + sessions.life) / 1000,
  };
  return `${encode({ alg: 'none', typ: 'JWT' })}.${encode(claims)}.unsigned`;
}

function readClaims(token: string): Partial<Claims> {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()) as Partial<Claims>;
  } catch {
    return {};
  }
}

/** The token's customer, and whether the token is still valid. */
export function readToken({ sessions, customers }: World, token: string) {
  const { sub, iat = 0, exp = 0 } = readClaims(token);
  const customer = customers.find(({ id }) => id === sub);
  const isValid = !!customer && exp * 1000 > Date.now() && iat > sessions.expiredUntil / 1000;
  return { customer, isValid };
}

/** Exchanges an expired token for a new one. */
export function renewToken(world: World, token: string): string | undefined {
  const { customer } = readToken(world, token);
  return customer && world.sessions.renewable ? issueToken(world, customer) : undefined;
}

/** The part of a login address that can be exchanged for a session once. */
export function makeLogin({ sessions }: World, { id }: Customer): string {
  const login = crypto.randomUUID();
  sessions.logins.set(login, id);
  return login;
}

export function spendLogin(world: World, login: string): string | undefined {
  const id = world.sessions.logins.get(login);
  world.sessions.logins.delete(login);
  const customer = world.customers.find((each) => each.id === id);
  return customer && issueToken(world, customer);
}
