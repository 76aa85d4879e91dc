import type { ApiResponseBody } from './types';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The `data` of an answer whose status is 1. Any other answer is thrown as it is. */
export function dataOf<Data>(answer: ApiResponseBody<Data>): Data {
  if (answer?.status !== 1) throw answer;
  return answer.data;
}
