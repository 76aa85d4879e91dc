import type { ApiResponseBody } from './types';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

type Answer = { status?: unknown } | null | undefined;

/** The entries of a server's list that can be read. It may send null for one, or for the whole list. */
export const entriesOf = <Entry extends object>(list: readonly (Entry | null)[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.filter((entry): entry is Entry => isRecord(entry)) : [];

/** Status 1, the number alone. */
export const isSuccess = <Given extends Answer>(answer: Given): answer is Given & { status: 1 } => answer?.status === 1;

/** For the operations that may send their status as a text. */
export const isSuccessAsNumberOrText = (answer: Answer) => isSuccess(answer) || answer?.status === '1';

/** The `data` of an answer whose status is 1. Any other answer is thrown as it is. */
export function dataOf<Data>(answer: ApiResponseBody<Data>): Data {
  if (!isSuccess(answer)) throw answer;
  return answer.data;
}
