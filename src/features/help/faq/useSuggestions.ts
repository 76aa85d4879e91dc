import { useBlur, useFocus, useScreenCalls, useTimer } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setFaqKeywordRecommendation } from '@/store/slices/faq';
import { inSilence } from '@/store/visits';
import { isValidAlphaNumeric } from '@/utils/texts';
import { faqGetKeywordRecommendation } from './actions';
import { isLongEnough } from './rules';

const TYPING_PAUSE = 1000;

type Field = {
  text: string;
  /** Gets every edit but those with a character that the search does not know. */
  onChange: (text: string) => unknown;
  /** Counts while the server has named no length; without it nothing is asked until then. */
  fallbackLength?: number;
};

/** A search field of the help centre, which offers questions while the user types. */
export function useSuggestions({ text, onChange, fallbackLength }: Field) {
  const dispatch = useAppDispatch();
  const minLength = useAppSelector(state => state.faq.config.min_length);
  const entries = useAppSelector(state => state.faq.faqKeywordRecommendation);
  const { ask, callOff } = useScreenCalls();
  const pause = useTimer(() => {
    callOff();
    ask(inSilence(faqGetKeywordRecommendation({ params: { q: text } })), { onFail: () => {} });
  });

  // All search fields share the list, and another page's questions would not answer this one's text.
  useFocus(() => void dispatch(setFaqKeywordRecommendation([])));
  useBlur(() => {
    pause.stop();
    callOff();
  });

  function change(next: string) {
    if (isValidAlphaNumeric(next) === undefined) return;
    onChange(next);
    pause.stop();
    const limit = minLength ?? fallbackLength;
    if (limit !== undefined && isLongEnough(next, limit)) pause.start(TYPING_PAUSE);
  }

  return { change, suggestions: isLongEnough(text, minLength) ? entries : [] };
}
