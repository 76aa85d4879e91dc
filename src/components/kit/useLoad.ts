import type { Thunk } from '@/store/types';
import { useAnswers, type LoadOptions } from './useAnswers';

interface Options<Data> extends LoadOptions {
  /** Without it an answer is empty when it is null or an empty list. */
  isEmpty?: (data: Data) => boolean;
}

const holdsNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/**
 * Runs the thunk on mounting and whenever `key` changes. One that is overtaken or left stands still, so that its answer
 * reaches neither `data` nor the store. It has failed when it rejects.
 */
export function useLoad<Data>(request: Thunk<Data>, options: Options<Data> = {}) {
  const { answers, status } = useAnswers(
    () => request,
    options,
    () => true,
    options.isEmpty ?? holdsNothing,
  );
  return { ...status, data: answers.at(0) };
}
