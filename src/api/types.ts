import type { HttpRequest } from '@/libraries/http';

export type Method = NonNullable<HttpRequest['method']>;

export interface RequestPayload {
  /** Takes the place of the operation's route. */
  url?: string;
  path?: string | number;
  params?: string | object;
  /** With `type` "form-data" a record of texts and of files given as `{ uri, name, type }`. */
  body?: unknown;
  type?: string;
  headers?: Record<string, string | number | boolean | null | undefined>;
  timeout?: number;
  /** The answer is kept back until this has resolved: for calls that are sent side by side and stored in turn. */
  after?: Promise<unknown>;
  isShowDefaultErrorPopup?: boolean;
  /** For a list whose length or places matter: it comes with its nulls, which `withoutNulls` drops later. */
  keepsNulls?: boolean;
  /** Sends through the HTTP client, as iOS always does: an HTTP error status then rejects. */
  isBypassValidation?: boolean;
  /**
   * The HTTP statuses that reject, beside any error of a gateway. Left out, all errors do on iOS, and on Android a broken
   * server's if the visit has a `complain`.
   */
  failsOn?: (httpStatus: number) => boolean;
  /** These three are filled in for the operations of `signedOperations`. */
  isCalculateHash?: boolean;
  isCalculate?: boolean;
  exam?: string;
}

export interface ApiResponseBody<Data = unknown> {
  /** 1 is success for most operations. */
  status?: number | string;
  message?: unknown;
  data: Data;
  error_code?: string;
  /** The user's language when the request was built. */
  reqLanguage: 'id' | 'en';
}

/** Resolves with what the server sent, refusals included; a list or a body that is not JSON comes as it is. */
export type Operation = <Answer = ApiResponseBody>(payload?: RequestPayload) => Promise<Answer>;
