import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import { markSession } from '@/api/staleRequests';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setFaqCategoryRelated, setFaqDetailCategory, type FaqAnswer, type FaqEntry } from '@/store/slices/faq';
import { setLoading } from '@/store/slices/modal';
import { setDefaultPopup } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { isEmpty } from '@/utils/values';

/** The server says no with the text "0". */
export const offersChat = (answer: FaqAnswer) => !isEmpty(answer.field_faq_use_chat);

export const faqCategoryRelated =
  (payload: RequestPayload): Thunk<FaqEntry[]> =>
  async dispatch => {
    try {
      const listed = dataOf(await API.faqCategoryRelated<ApiResponseBody<FaqEntry[] | null>>(payload));
      const questions = Array.isArray(listed) ? listed : [];
      dispatch(setFaqCategoryRelated(questions));
      return questions;
    } catch (failure) {
      dispatch(setFaqCategoryRelated([]));
      throw failure;
    }
  };

export const faqDetailCategory =
  (payload: RequestPayload): Thunk<FaqAnswer> =>
  async dispatch => {
    const hasSessionEnded = markSession();
    dispatch(setLoading(true));
    try {
      const reply = await API.faqDetail<ApiResponseBody<FaqAnswer[] | null>>(payload);
      const answer = dataOf(reply)?.[0];
      if (!answer) throw reply;
      dispatch(setFaqDetailCategory(answer));
      return answer;
    } catch (failure) {
      if (!hasSessionEnded()) dispatch(setDefaultPopup());
      throw failure;
    } finally {
      dispatch(setLoading(false));
    }
  };
