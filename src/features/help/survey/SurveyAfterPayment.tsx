/*
 * Shows the survey after a payment and owns its answers and its visibility. Submitting hides the
 * form and sends the answers; success leads to a thank-you popup whose button calls onLeave, while
 * failure brings the form back. Closing only hides the form and records that this order's survey
 * was dismissed.
 */
import { useState } from 'react';
import { showFailure, showPopup, useScreenCalls } from '@/components';
import { isSuccessInAppReview } from '@/features/rating/inAppReview';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { ModalTransactionalNetPromotorScore } from '../views/ModalTransactionalNetPromotorScore';
import { noteClosedSurvey, sendSurvey, type PaymentSurvey } from './actions';
import { defaultAnswers, withAnswer } from './answers';

const thanksPopup = {
  variant: 2,
  withIconClose: true,
  topTransparent: true,
  type: 'img-success-survey',
  title: 'netPromotorScore.feedBackTitle',
  desc: 'netPromotorScore.feedBackDesc',
  leftButtonTitle: 'button.backToDashboard',
};

export function SurveyAfterPayment({ survey, onLeave }: { survey: PaymentSurvey; onLeave: () => void }) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { send } = useScreenCalls();
  // Computed once on mount; a later change of the survey does not reset what was answered.
  const [answers, setAnswers] = useState(() => defaultAnswers(survey.questions));
  const [isOpen, setOpen] = useState(true);

  function onDone(isTaken: boolean) {
    if (!isTaken) {
      // The answers are still in state, so the reopened form shows them and can be submitted
      // again.
      setOpen(true);
      return dispatch(showFailure('survey after a payment'));
    }
    // A missing rating parses to NaN and counts as 0. With a minScore of 9, a rating of 9 asks for
    // a review and 8 does not.
    if (survey.minScore <= (parseInt(String(answers.rating_scale), 10) || 0)) void isSuccessInAppReview();
    dispatch(showPopup({ ...thanksPopup, onPressLeft: onLeave }));
  }

  function close() {
    setOpen(false);
    void noteClosedSurvey(survey);
  }

  function submit() {
    setOpen(false);
    send(sendSurvey(survey, answers), { onDone });
  }

  return (
    <ModalTransactionalNetPromotorScore
      data={survey.questions}
      lang={language}
      visible={isOpen}
      answers={answers}
      onPress={submit}
      onPressClose={close}
      onPressAnswersNPS={(...given) => setAnswers(known => withAnswer(known, ...given))}
    />
  );
}
