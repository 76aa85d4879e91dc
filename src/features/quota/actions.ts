import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { setPlanRemaining, type PlanRemaining } from '@/store/slices/planRemaining';
import type { Thunk } from '@/store/types';
import { keepingUp } from '@/store/upToDate';
import { guestQuota } from './guestQuota';
import { toPlanRemaining, type ServerPlanRemaining } from './records';

export const getPlanRemaining = () =>
  keepingUp('quota', async (dispatch): Promise<PlanRemaining> => {
    const answer = await API.getPlanRemaining<ApiResponseBody<ServerPlanRemaining>>();
    if (!isSuccess(answer)) return Promise.reject();
    const remaining = toPlanRemaining(answer.data, answer.reqLanguage);
    dispatch(setPlanRemaining(remaining));
    return remaining;
  });

export const getPlanRemainingGuest = (): Thunk<PlanRemaining> => async (dispatch, getState) => {
  const { languagePreference, bearerToken } = getState().profile;
  const remaining = toPlanRemaining(guestQuota(), languagePreference);
  // The guest's page still lies beneath a login that has just come, and changes its language with it.
  if (!bearerToken) dispatch(setPlanRemaining(remaining));
  return remaining;
};
