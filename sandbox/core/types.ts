import type { OperationName } from '../../src/api/endpoints';
import type { Account, Accounts } from '../accounts';

/** One running backend. */
export interface World {
  accounts: Accounts;
  /** Writes to the backend's console, which stands in for text messages and mail. */
  log: (line: string) => void;
}

export interface Upload {
  name: string;
  type: string;
  content: Buffer;
}

export interface Received {
  method: string;
  /** Path and query as they were sent. */
  url: string;
  /** The address under which the caller reaches this backend. */
  origin: string;
  /** What follows the operation's own address: the `path` of the app's payload. */
  path: string;
  query: Record<string, string>;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** The fields of a JSON, form or multipart body. A sealed body has been opened. */
  body: Record<string, unknown>;
  files: Record<string, Upload>;
}

export interface Call extends Received {
  world: World;
  /** The session token that came with the call, live or not. */
  token?: string;
  account?: Account;
  /** Picks the text of the caller's language. */
  inLanguage: <Text>(id: Text, en: Text) => Text;
  /** The address of an operation, for answers that hand one over. */
  addressOf: (operation: OperationName, path?: string) => string;
}

export interface SignedInCall extends Call {
  token: string;
  account: Account;
}

export interface PageCall extends Received {
  world: World;
  /** The values of the ":names" in the page's path. */
  params: Record<string, string>;
}

/** A handler answers a `Reply`, or anything else, which goes out as JSON. It may be asynchronous. */
type Handlers<Given> = { [Name in OperationName]?: (call: Given) => unknown };

export interface Feature {
  /** Operations that need a live session token. */
  signedIn?: Handlers<SignedInCall>;
  /** Operations that also take the guests' access value. */
  guests?: Handlers<Call>;
  /** Operations for anybody. */
  open?: Handlers<Call>;
  /** What a browser or a player fetches without the app's headers, by path: "/pay/:order", or "POST /pay/:order". */
  pages?: Record<string, (call: PageCall) => unknown>;
}
