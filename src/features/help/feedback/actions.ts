import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { showingFailure, tellingIfUnanswered } from '@/components';
import { setFeedbackCategory, setFeedbackSaveResult, type FeedbackCategory } from '@/store/slices/feedback';

export const getFeedbackCategory = (payload?: RequestPayload) =>
  showingFailure<void>('feedback categories', async dispatch => {
    const categories = dataOf(await API.feedbackCategory<ApiResponseBody<FeedbackCategory[] | null>>(payload));
    dispatch(setFeedbackCategory(categories ?? []));
  });

export const postFeedback = (payload: RequestPayload) =>
  showingFailure<void>(
    'sending feedback',
    tellingIfUnanswered(
      underCover(async dispatch => {
        const answer = await API.feedbackSave({ isShowDefaultErrorPopup: false, ...payload });
        dataOf(answer);
        dispatch(setFeedbackSaveResult(answer));
      }),
    ),
  );
