import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { OperationName } from '@/api/endpoints';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showingFailure } from '@/components';
import type { Thunk } from '@/store/types';

export type PaymentGuide = { title?: string; description?: string | null };
export type PickupGuide = { desc_id?: string | null; desc_en?: string | null };

const guidesFrom =
  <Guide>(operation: OperationName) =>
  (payload?: RequestPayload): Thunk<Guide[]> =>
  async dispatch => {
    const ask = () => API[operation]<ApiResponseBody<Guide[] | null>>(payload);
    const answer = await dispatch(showingFailure('payment guide', ask));
    return isSuccess(answer) ? Object.values(answer.data ?? []) : Promise.reject();
  };

export const getPaymentInstruction = guidesFrom<PaymentGuide>('getPaymentInstruction');

export const getPickupInstructionAlfamart = guidesFrom<PickupGuide>('getPickupInstructionAlfamart');

export const getPickupInstructionIndomaret = guidesFrom<PickupGuide>('getPickupInstructionIndomaret');
