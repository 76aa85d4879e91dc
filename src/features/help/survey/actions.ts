import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { underCover } from '@/api/underCover';
import {
  getConfigNetPromotorScore,
  postNetPromotorScore,
  postNetPromotorScoreSubmit,
} from '@/features/settings/actions';
import type { NetPromotorScoreSurvey } from '@/features/settings/records';
import type { Thunk } from '@/store/types';
import { getClosedSurveys, setClosedSurveys } from '@/utils/storage';
import { handleAsync } from '@/utils/values';
import { answersToSend, type Answers } from './answers';

export type PaymentSurvey = NetPromotorScoreSurvey & {
  orderId?: string | number;
  /** The rating from which a review in the store is asked for. */
  minScore: number;
};

async function closedSurveys() {
  const stored = await getClosedSurveys();
  return Array.isArray(stored) ? stored.map(String) : [];
}

/** Whoever has closed it opens the page again for something else, such as a pickup code. */
export async function noteClosedSurvey({ orderId }: PaymentSurvey) {
  await setClosedSurveys([...(await closedSurveys()), String(orderId)]);
}

export const loadSurvey =
  (orderId?: string | number): Thunk<PaymentSurvey | null> =>
  async dispatch => {
    if ((await closedSurveys()).includes(String(orderId))) return null;
    const survey = await dispatch(postNetPromotorScore({ body: { order_id: orderId } }));
    const minScore = await dispatch(getConfigNetPromotorScore());
    return survey ? { ...survey, orderId, minScore: typeof minScore === 'number' ? minScore : 0 } : null;
  };

/** The server offers the survey of an order until it has been answered. */
const isAnswered =
  (order_id: PaymentSurvey['orderId']): Thunk<boolean> =>
  async () => {
    const request = { body: { order_id }, isShowDefaultErrorPopup: false };
    const [answer] = await handleAsync(API.postNetPromotorScore<ApiResponseBody>(request));
    return answer?.status !== undefined && !isSuccessAsNumberOrText(answer);
  };

/** Resolves with whether the server has the answers, be it from an earlier try. */
export const sendSurvey =
  ({ orderId, trxId, questions }: PaymentSurvey, answers: Answers): Thunk<boolean> =>
  async dispatch => {
    const body = { order_id: trxId, answers: answersToSend(questions, answers) };
    const isTaken = await dispatch(postNetPromotorScoreSubmit({ body, isShowDefaultErrorPopup: false }));
    return isTaken || dispatch(underCover(isAnswered(orderId)));
  };
