import { Analytic } from '@/analytics/Analytic';
import { openChat } from '@/features/chat/liveChatActions';
import type { StatusRequestSIM } from '@/store/slices/simcard';
import type { Thunk } from '@/store/types';
import {
  STATUS_ON_DELIVERY,
  STATUS_TICKET_APPROVED,
  STATUS_TICKET_IN_REVIEW,
  STATUS_TICKET_NOT_CREATED,
  STATUS_TICKET_REJECTED,
} from '@/utils/constants';
import { parseTime } from '@/utils/time';
import { postResetStatusNewSIMFail } from '../actions';

const REVIEW_TIME = 12 * 3_600_000;

export const isReviewOverdue = ({ data }: StatusRequestSIM, now: number) =>
  now - parseTime(data?.createdAt).valueOf() >= REVIEW_TIME;

export function reportStatusView(status: number) {
  if (status === STATUS_TICKET_NOT_CREATED || status === STATUS_TICKET_APPROVED) Analytic.onLoadChangeSimCard();
  if (status === STATUS_TICKET_IN_REVIEW) Analytic.onLoadValidationDataChangeSimCard();
  if (status === STATUS_TICKET_APPROVED) Analytic.onLoadValidationDataSuccess();
  if (status === STATUS_TICKET_REJECTED) Analytic.onLoadValidationDataFailed();
  if (status === STATUS_ON_DELIVERY) Analytic.onLoadWaitingSimCardCSC();
}

const page = 'STATUSREQUEST';

/** A rejected request is closed once its reason has gone to the chat. */
export const askMiora = (): Thunk => async (dispatch, getState) => {
  const { status, data } = getState().simcard.statusRequestSIM;
  if (status === STATUS_TICKET_IN_REVIEW) {
    Analytic.onClickTanyaMioraValidationDataCSC();
    await dispatch(openChat({ code: '12', payload: { page, changeCardStatus: '3' } }));
  } else if (status === STATUS_TICKET_REJECTED) {
    Analytic.onClickValidationDataFailed();
    const payload = { page, changeCardStatus: '5', changeCardIssue: data?.comment || '-' };
    await dispatch(openChat({ code: '13', payload }));
    await dispatch(postResetStatusNewSIMFail({ body: { data: '' } }));
  } else {
    await dispatch(openChat({ code: '4', payload: { page, changeCardStatus: String(status) } }));
  }
};
