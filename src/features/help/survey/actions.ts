import {
  getConfigNetPromotorScore,
  postNetPromotorScore,
  postNetPromotorScoreSubmit,
} from '@/features/settings/actions';
import type { NetPromotorScoreSurvey } from '@/features/settings/records';
import type { Thunk } from '@/store/types';
import { answersToSend, type Answers } from './answers';

export type PaymentSurvey = NetPromotorScoreSurvey & {
  /** The rating from which a review in the store is asked for. */
  minScore: number;
};

export const loadSurvey =
  (orderId?: string | number): Thunk<PaymentSurvey | null> =>
  async dispatch => {
    const survey = await dispatch(postNetPromotorScore({ body: { order_id: orderId } }));
    const minScore = await dispatch(getConfigNetPromotorScore());
    return survey ? { ...survey, minScore: typeof minScore === 'number' ? minScore : 0 } : null;
  };

export const sendSurvey = ({ trxId, questions }: PaymentSurvey, answers: Answers) =>
  postNetPromotorScoreSubmit({ body: { order_id: trxId, answers: answersToSend(questions, answers) } });
