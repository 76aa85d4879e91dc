import { isRecord } from '@/api/answers';
import { mayHaveArrived } from '@/api/failures';
import type { Thunk } from '@/store/types';
import { CODE_EXPIRED } from './codePopups';

/** A code that the server has taken without an answer reads "expired" when it is sent again. */
export const checkCode =
  <Answer>(
    code: string,
    check: Thunk<Answer>,
    unanswered: { current: string },
  ): Thunk<{ answer: Answer; wasTaken: boolean }> =>
  async dispatch => {
    const answer = await dispatch(check).catch((failure: unknown) => {
      if (mayHaveArrived(failure)) unanswered.current = code;
      throw failure;
    });
    const isExpired = isRecord(answer) && String(answer.error_code) === CODE_EXPIRED;
    return { answer, wasTaken: isExpired && unanswered.current === code };
  };
