import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import { showingFailure } from '@/api/showingFailure';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setFeedbackCategory, setFeedbackSaveResult, type FeedbackCategory } from '@/store/slices/feedback';
import { setLoading } from '@/store/slices/modal';
import type { Thunk } from '@/store/types';

const underCover = (request: Thunk) =>
  showingFailure<void>(async dispatch => {
    dispatch(setLoading(true));
    try {
      await dispatch(request);
    } finally {
      dispatch(setLoading(false));
    }
  });

export const getFeedbackCategory = (payload?: RequestPayload) =>
  underCover(async dispatch => {
    const categories = dataOf(await API.feedbackCategory<ApiResponseBody<FeedbackCategory[] | null>>(payload));
    dispatch(setFeedbackCategory(categories ?? []));
  });

export const postFeedback = (payload: RequestPayload) =>
  underCover(async dispatch => {
    const answer = await API.feedbackSave(payload);
    dataOf(answer);
    dispatch(setFeedbackSaveResult(answer));
  });
