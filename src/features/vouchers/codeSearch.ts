import { mayHaveArrived } from '@/api/failures';

export type CodeVerdict = 'wrong' | 'unchecked';

/** Only an answer of the server's own can call a code wrong. What has never gone out fails with a text. */
export const verdictOf = (failure: unknown): CodeVerdict =>
  typeof failure === 'string' || mayHaveArrived(failure) ? 'unchecked' : 'wrong';
