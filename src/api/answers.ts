import type { ApiResponseBody } from './types';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

type Answer = { status?: unknown } | null | undefined;

/** What a server has sent, without the nulls in its lists. A single one would cost the whole list. */
export function withoutNulls<Sent>(sent: Sent): Sent;
export function withoutNulls(sent: unknown): unknown {
  if (Array.isArray(sent)) return sent.filter(entry => entry !== null).map(withoutNulls);
  if (!isRecord(sent)) return sent;
  return Object.fromEntries(Object.entries(sent).map(([key, value]) => [key, withoutNulls(value)]));
}

/** Status 1, the number alone. */
export const isSuccess = <Given extends Answer>(answer: Given): answer is Given & { status: 1 } => answer?.status === 1;

/** For the operations that may send their status as a text. */
export const isSuccessAsNumberOrText = (answer: Answer) => isSuccess(answer) || answer?.status === '1';

/** The `data` of an answer whose status is 1. Any other answer is thrown as it is. */
export function dataOf<Data>(answer: ApiResponseBody<Data>): Data {
  if (!isSuccess(answer)) throw answer;
  return answer.data;
}
