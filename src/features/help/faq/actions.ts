import { dataOf, isRecord, isSuccess, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import { underCover } from '@/api/underCover';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { showingFailure } from '@/components';
import {
  setFaqCategory,
  setFaqCategoryMenu,
  setFaqCategoryRelated,
  setFaqConfig,
  setFaqDetail,
  setFaqDetailCategory,
  setFaqDetailGetRating,
  setFaqDetailRating,
  setFaqFrequentlyQuestions,
  setFaqKeywordRecommendation,
  setFaqRatingReason,
  setFaqRelatedTopic,
  setFaqSearchQueryResult,
  setFaqSearchResult,
  setSelectedKeywordSuggestion,
  type FaqAnswer,
  type FaqCategory,
  type FaqEntry,
  type FaqPager,
  type FaqRatingReasons,
  type FaqUserRating,
} from '@/store/slices/faq';
import type { Thunk } from '@/store/types';
import {
  transformFAQconfig,
  transformFAQSearchRecommendation,
  transformerRatingReason,
  type ServerRatingReasons,
  type ServerRecommendation,
} from './records';

type Answer<Data> = ApiResponseBody<Data | null | undefined>;

const MENU_LENGTH = 8;
const RECOMMENDED = 5;
const FOUND = 15;

const listIn = <Entry>(data: Entry[] | null | undefined) => (Array.isArray(data) ? data : []);

export const faqGetConfig = (): Thunk<unknown> => async dispatch => {
  const answer = await API.getConfig<{ value_config?: number | string }[]>({ params: { key: 'quelta' } });
  const config = Array.isArray(answer) ? answer.at(0) : undefined;
  if (config) dispatch(setFaqConfig(transformFAQconfig(config)));
  return answer;
};

export const faqGetCategory = () =>
  showingFailure<void>('question categories', async dispatch => {
    const reply = await API.faqCategory<Answer<FaqCategory[]>>();
    const { data } = reply;
    if (!Array.isArray(data)) return isSuccessAsNumberOrText(reply) ? undefined : Promise.reject(reply);
    dispatch(setFaqCategory(data));
    dispatch(setFaqCategoryMenu(data.slice(0, MENU_LENGTH)));
  });

export const faqGetfrequentlyQuestions = (payload?: RequestPayload): Thunk<FaqEntry[]> =>
  showingFailure('frequent questions', async dispatch => {
    const questions = listIn(dataOf(await API.frequentlyQuestions<Answer<FaqEntry[]>>(payload)));
    dispatch(setFaqFrequentlyQuestions(questions));
    return questions;
  });

async function readAnswer(payload: RequestPayload) {
  const reply = await API.faqDetail<Answer<FaqAnswer[]>>(payload);
  const answer = dataOf(reply)?.[0];
  if (!answer) throw reply;
  return answer;
}

/** Whether a read has failed only because the server has no such article. */
export const isWithoutArticle = (failure: unknown) =>
  isRecord(failure) &&
  isSuccess(failure) &&
  (failure.data === null || (Array.isArray(failure.data) && failure.data.length === 0));

export const faqDetail = (payload: RequestPayload): Thunk<FaqAnswer> =>
  showingFailure('answer', async dispatch => {
    const answer = await readAnswer(payload);
    dispatch(setFaqDetail(answer));
    return answer;
  });

/** For the help about a transaction, beside the answer of an answer page. */
export const faqDetailCategory = (payload: RequestPayload): Thunk<FaqAnswer> =>
  showingFailure(
    'answer for a purchase',
    underCover(async dispatch => {
      const answer = await readAnswer(payload);
      dispatch(setFaqDetailCategory(answer));
      return answer;
    }),
  );

export const faqCategoryRelated =
  (payload: RequestPayload): Thunk<FaqEntry[]> =>
  async dispatch => {
    try {
      const questions = listIn(dataOf(await API.faqCategoryRelated<Answer<FaqEntry[]>>(payload)));
      dispatch(setFaqCategoryRelated(questions));
      return questions;
    } catch (failure) {
      dispatch(setFaqCategoryRelated([]));
      throw failure;
    }
  };

export const faqDetailGetRating =
  (payload: RequestPayload): Thunk<FaqUserRating> =>
  async dispatch => {
    const rating = dataOf(await API.faqDetailGetRating<Answer<FaqUserRating>>(payload)) ?? {};
    dispatch(setFaqDetailGetRating(rating));
    return rating;
  };

/** Shows nothing: whoever rates can find out what has become of it. */
export const faqDetailRating =
  (payload: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    const reply = await API.faqDetailRating<Answer<unknown>>({ isShowDefaultErrorPopup: false, ...payload });
    dataOf(reply);
    dispatch(setFaqDetailRating(reply));
    return reply;
  };

export const getFaqRatingReason = (payload?: RequestPayload): Thunk<FaqRatingReasons> =>
  showingFailure(
    'reasons for a rating',
    underCover(async dispatch => {
      const reply = await API.getFaqRatingReason<ApiResponseBody<ServerRatingReasons>>(payload);
      const data = dataOf(reply);
      if (!isRecord(data) || !Array.isArray(data.select_list)) throw reply;
      const reasons = transformerRatingReason(data);
      dispatch(setFaqRatingReason(reasons));
      return reasons;
    }),
  );

async function recommend(payload: RequestPayload, limit?: number) {
  const reply = await API.faqSearchKeywordRecommendation<Answer<ServerRecommendation[]>>(payload);
  const isAccepted = isSuccessAsNumberOrText(reply);
  if (isAccepted && reply.data && !Array.isArray(reply.data)) throw reply;
  return {
    reply,
    isAccepted,
    entries: isAccepted ? transformFAQSearchRecommendation({ data: reply.data, limit }) : [],
  };
}

/** What is offered under a search field while the user types. */
export const faqGetKeywordRecommendation =
  (payload: RequestPayload): Thunk<unknown> =>
  async dispatch => {
    try {
      const { reply, isAccepted, entries } = await recommend(payload, RECOMMENDED);
      if (!isAccepted) throw reply;
      dispatch(setFaqKeywordRecommendation(entries));
      return reply;
    } catch (failure) {
      dispatch(setFaqKeywordRecommendation([]));
      throw failure;
    }
  };

/** What a submitted keyword finds. */
export const faqSearchQuery = (payload: RequestPayload): Thunk<{ data: FaqEntry[]; isLoading: boolean }> =>
  showingFailure('question search', async dispatch => {
    dispatch(setFaqSearchQueryResult({ isLoading: true }));
    let found = { data: [] as FaqEntry[], isLoading: false };
    try {
      found = { ...found, data: (await recommend(payload, FOUND)).entries };
      return found;
    } finally {
      dispatch(setFaqSearchQueryResult(found));
    }
  });

export const faqGetRelatedTopicList =
  (payload: RequestPayload): Thunk<FaqEntry[]> =>
  async dispatch => {
    let topics: FaqEntry[] = [];
    try {
      topics = (await recommend(payload)).entries;
      return topics;
    } finally {
      dispatch(setFaqRelatedTopic(topics));
    }
  };

type Corrections = Answer<{ suggestion?: string }[]>;

/** The keyword as the server would correct it, or "". */
export const correctionIn = (reply: Corrections | undefined) =>
  (isSuccessAsNumberOrText(reply) && listIn(reply?.data).at(0)?.suggestion) || '';

let lastCorrected: RequestPayload | undefined;

/** A search need not wait for it, so it may come when the next one has begun, and is not stored then. */
export const faqGetSuggestionList =
  (payload: RequestPayload): Thunk<Corrections> =>
  async dispatch => {
    lastCorrected = payload;
    dispatch(setSelectedKeywordSuggestion(''));
    const reply = await API.faqSuggestionList<Corrections>(payload);
    if (payload === lastCorrected) dispatch(setSelectedKeywordSuggestion(correctionIn(reply)));
    return reply;
  };

export type FaqTagPage = { data: FaqEntry[]; pagers?: FaqPager };

/** One page of the questions under a tag. A refusal counts as none. */
export const faqTagging = (payload: RequestPayload): Thunk<FaqTagPage> =>
  showingFailure('questions of a tag', async dispatch => {
    const idle = { isSearch: false, isLoading: false };
    dispatch(setFaqSearchResult({ isLoading: true }));
    try {
      const reply = await API.faqTagging<Answer<FaqEntry[]> & { pagers?: FaqPager }>(payload);
      const page = { ...reply, ...idle, data: listIn(reply.data) };
      dispatch(setFaqSearchResult(page));
      return page;
    } catch (failure) {
      dispatch(setFaqSearchResult(idle));
      throw failure;
    }
  });
