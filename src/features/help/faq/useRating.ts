import { useState } from 'react';
import { useLoad, useScreenCalls } from '@/components';
import { useAppSelector } from '@/store/hooks';
import type { FaqUserRating } from '@/store/slices/faq';
import { getFaqRatingReason } from './actions';
import { ratedValue, rateAnswer, readRating, type ShownAnswer } from './answerSteps';

type ReasonId = string | number;

/** The rating row and the sheet of reasons for whichever answer is on show. */
export function useRating(shown?: ShownAnswer) {
  const { ask, send } = useScreenCalls();
  const reasons = useAppSelector(state => state.faq.reasonRating);
  const [given, setGiven] = useState<{ nid: ReasonId; rating: FaqUserRating }>();
  const [ticked, setTicked] = useState<ReasonId[]>([]);
  const [isAsking, setAsking] = useState(false);
  const [isSending, setSending] = useState(false);

  // An answer whose rating does not load counts as unrated.
  const known = useLoad(readRating(shown?.articleId), {
    key: shown?.articleId,
    enabled: shown !== undefined,
  });
  const rating = given && given.nid === shown?.answer.nid ? given.rating : known.data;
  const value = ratedValue(rating);

  function rate(liked: 0 | 1) {
    if (!shown) return;
    const { answer } = shown;
    // Kept in the step itself, for those who look at another page meanwhile: a second rating would be refused.
    send(dispatch => {
      setSending(true);
      return dispatch(rateAnswer(answer, liked, ticked))
        .then(given => setGiven({ nid: answer.nid, rating: given }))
        .finally(() => setSending(false));
    });
  }

  const close = () => setAsking(false);

  return {
    row: {
      isSelected: value,
      disabled: value !== undefined || known.isLoading || isSending,
      getRating: (liked: 0 | 1) => (liked ? rate(1) : ask(getFaqRatingReason(), { onDone: () => setAsking(true) })),
    },
    sheet: {
      ...reasons,
      visible: isAsking,
      idSelecteds: ticked,
      onPressAdd: (id: ReasonId) =>
        setTicked(ids => (ids.includes(id) ? ids.filter(each => each !== id) : [...ids, id])),
      onPress() {
        close();
        rate(0);
      },
      onPressLater: close,
      onRequestClose: close,
    },
  };
}
