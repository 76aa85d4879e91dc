import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { setLoading } from '@/store/slices/modal';
import { setStatusRequestNewSim } from '@/store/slices/simcard';
import type { Thunk } from '@/store/types';
import { transformStatusRequestNewSim, type StatusAnswer } from './records';

/** Resolves with the stored status, or with the server's refusal. A failure rejects only with `shouldReject`. */
export const getStatusReqSimCard =
  (shouldReject = false): Thunk<unknown> =>
  async dispatch => {
    dispatch(setLoading(true));
    try {
      const answer = await API.checkStatusChangeSIM<StatusAnswer>();
      if (!isSuccess(answer)) return answer;
      return dispatch(setStatusRequestNewSim(transformStatusRequestNewSim(answer))).value;
    } catch (failure) {
      if (shouldReject) throw failure;
      return failure;
    } finally {
      dispatch(setLoading(false));
    }
  };
