import { randomBytes } from 'node:crypto';
import { keptFor, type Account, type World } from '../../kit';

/** Who a provider says the user is. The provider "phone" knows a number, the others a name and mostly an e-mail. */
export interface Identity {
  provider: string;
  name?: string;
  email?: string;
  phone?: string;
}

export interface Attempt {
  provider: string;
  /** Travels through the provider's page and back, while the attempt's id stays with the app. */
  state: string;
  /** The choices that the page has offered, by their one-time code. */
  choices: Map<string, Identity>;
  isEnglish: boolean;
  /** Set when the attempt links a social account to this one. */
  linksTo?: Account;
}

export const identityOf = keptFor((_: World) => ({
  attempts: new Map<string, Attempt>(),
  tokenIds: new Map<string, Identity>(),
  codes: new Map<string, Identity>(),
}));

export const newSecret = () => randomBytes(18).toString('base64url');

/** Files the value under a new secret, which it answers. */
export function issue<Value>(issued: Map<string, Value>, value: Value) {
  const secret = newSecret();
  issued.set(secret, value);
  return secret;
}

/** A secret is good for one use. */
export function redeem<Value>(issued: Map<string, Value>, secret: string) {
  const value = issued.get(secret);
  issued.delete(secret);
  return value;
}

/** For a number that has proved itself with a one-time code and has no account: it joins the login at the code step. */
export const issueNumberTokenId = (world: World, phone: string) =>
  issue(identityOf(world).tokenIds, { provider: 'phone', phone });
