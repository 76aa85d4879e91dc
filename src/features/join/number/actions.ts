import { isRecord, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showingFailure } from '@/components';
import { setPhoneNumber, type PhoneNumberOffer } from '@/store/slices/phone';
import type { AppDispatch, Thunk } from '@/store/types';

export type NumberListAnswer = ApiResponseBody<PhoneNumberOffer[] | undefined> & {
  session_id?: string;
  remaining_attempt?: number;
  /** Seconds for which the numbers are held. */
  timer?: number;
  next_request?: number;
};

const says = (words: string) => (answer: NumberListAnswer) => String(answer.message).toLowerCase() === words;

export const isCombinationUnknown = says('combination not found');
const isSearchLimit = says('max request reached');

/** What cannot be read as a number is left out. */
const readable = (answer: NumberListAnswer): NumberListAnswer => ({
  ...answer,
  data: (Array.isArray(answer.data) ? answer.data : [])
    .filter(offer => isRecord(offer) && offer.msisdn)
    .map(offer => ({ ...offer, msisdn: String(offer.msisdn), display_msisdn: String(offer.display_msisdn ?? '') })),
});

/** A refusal rejects without a value and shows nothing. */
export const getPhoneNumber =
  (payload?: RequestPayload): Thunk<NumberListAnswer> =>
  async dispatch => {
    const ask = () => API.getPhoneNumberData<NumberListAnswer>(payload);
    const answer = readable(await dispatch(showingFailure('numbers to choose from', ask)));
    if (!isSuccess(answer)) throw undefined;
    const { session_id: sessionId = '', data, remaining_attempt: attempCustomNumber } = answer;
    dispatch(setPhoneNumber({ sessionId, numberList: data ?? [], attempCustomNumber }));
    return answer;
  };

function acceptKnownRefusal(dispatch: AppDispatch, answer: NumberListAnswer) {
  if (isSearchLimit(answer)) dispatch(setPhoneNumber({ nextRequest: answer.next_request, attempCustomNumber: 0 }));
  else if (!isCombinationUnknown(answer)) throw answer;
}

/** `path` is the four digits. Resolves also when no search is left or no number holds them. */
export const getCustomMsisdn =
  (payload: RequestPayload & { path: string }): Thunk<NumberListAnswer> =>
  async dispatch => {
    const answer = readable(await API.customNumber<NumberListAnswer>({ ...payload, failsOn: noStatus }));
    if (isSuccess(answer)) {
      dispatch(
        setPhoneNumber({
          customSessionId: answer.session_id ?? '',
          nextRequest: answer.next_request,
          numberListCustom: answer.data ?? [],
          attempCustomNumber: answer.remaining_attempt,
        }),
      );
    } else acceptKnownRefusal(dispatch, answer);
    return answer;
  };

export const fetchChanceCustomNum =
  (payload?: RequestPayload): Thunk<number | undefined | NumberListAnswer> =>
  async dispatch => {
    const answer = await API.getChanceCustomNum<NumberListAnswer>(payload);
    if (isSuccess(answer)) return answer.remaining_attempt;
    acceptKnownRefusal(dispatch, answer);
    return isSearchLimit(answer) ? 0 : answer;
  };
