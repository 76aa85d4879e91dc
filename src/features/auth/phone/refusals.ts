import { isRecord } from '@/api/answers';
import { answerOf } from '@/api/failures';
import { ERROR_CODE_PAID_INACTIVE } from '@/utils/constants';

export type OtpAnswer = {
  status?: number | string;
  code?: number | string;
  type?: string;
  message?: unknown;
  /** Seconds until a new code may be requested. */
  next_request?: number | string | null;
  max_retry?: number | string | null;
  error_code?: number | string;
  data?: { authId?: string; content?: { authId?: string } } | null;
};

const limits = ['total', 'attempt', 'validation'] as const;

export type RefusalKind =
  | (typeof limits)[number]
  | 'timeout'
  | 'answer_lost'
  | 'wrong_otp'
  | 'kelvo_number'
  | 'social_linked'
  | 'number_not_exist'
  | 'failed_HE_roduz_legacy'
  | 'paid_inactive'
  | 'default';

export type Refusal = {
  kind: RefusalKind;
  /** Milliseconds. A limit that names no wait lasts a day, and starts no countdown. */
  wait?: number;
  maxRetry?: string;
  /** The server's own words, for under the number field. */
  message?: string;
  /** The attempt that the server has opened for the next try. */
  authId?: string;
  /** The server may have taken the code all the same. */
  isUnanswered?: boolean;
};

const DEFAULT_MAX_RETRY = '3';

const is = (code: unknown, wanted: string) => String(code) === wanted;

const textOf = ({ message }: OtpAnswer) => JSON.stringify(message ?? '');
const says = (answer: OtpAnswer, words: string) => textOf(answer).toLowerCase().includes(words);

export const authIdOf = (holder: unknown) => (isRecord(holder) && holder.authId ? String(holder.authId) : undefined);

export const isAnsweredRefusal = ({ status, code }: OtpAnswer) => is(status, '0') && is(code, '200');

export const limitNamedIn = ({ type }: OtpAnswer) => limits.find(limit => limit === type);

export const limitOf = (answer: OtpAnswer) => (is(answer.status, '0') ? limitNamedIn(answer) : undefined);

/** For an answer that asks the user to wait. */
export const waitingRefusal = (answer: OtpAnswer): Refusal => ({
  kind: limitNamedIn(answer) ?? 'default',
  wait: Number(answer.next_request ?? 1) * 1000 || 0,
  maxRetry: String(answer.max_retry ?? DEFAULT_MAX_RETRY),
});

/** The first rule that answers decides. */
type Rule = (failure: OtpAnswer) => Refusal | false;

const requestRules: Rule[] = [
  failure => failure.type === 'social_linked' && { kind: 'social_linked' },
  failure => says(failure, 'cannot send otp to kelvo number') && { kind: 'kelvo_number' },
  failure =>
    (is(failure.code, '429') || says(failure, 'otp request limit')) && { kind: 'total', maxRetry: DEFAULT_MAX_RETRY },
  failure => says(failure, 'sms not sent') && { kind: 'number_not_exist' },
  failure => is(failure.error_code, 'ERRLG033') && { kind: 'failed_HE_roduz_legacy' },
  ({ error_code: code, message }) =>
    is(code, ERROR_CODE_PAID_INACTIVE) &&
    typeof message === 'string' &&
    !!message && { kind: 'paid_inactive', message },
];

const checkRules: Rule[] = [
  failure => limitOf(failure) === 'validation' && waitingRefusal(failure),
  failure =>
    !isAnsweredRefusal(failure) &&
    isRecord(failure.message) &&
    /timeout|Authentication|Login failure/.test(textOf(failure)) && { kind: 'timeout' },
  failure => isAnsweredRefusal(failure) && { kind: 'wrong_otp', authId: authIdOf(failure.message) },
];

const firstMatch =
  (rules: Rule[]) =>
  (failure: unknown): Refusal => {
    // One without a `status` passes for a gateway's, but may tell why all the same.
    const answer = answerOf(failure);
    return rules.map(rule => rule(isRecord(answer) ? answer : {})).find(Boolean) || { kind: 'default' };
  };

export const refusalOfRequest = firstMatch(requestRules);
export const refusalOfCheck = firstMatch(checkRules);
