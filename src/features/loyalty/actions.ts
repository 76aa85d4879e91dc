/*
 * Fetches loyalty data, reshapes it with the account and catalogue helpers and dispatches it to
 * the loyalty slice. Many thunks go through reading, which separates a refused answer from a
 * broken request and lets the thunk choose what to reject with, so callers meet raw bodies, plain
 * strings and { isSuccess: false, data } records. The membership thunks work under the 'coins' key
 * that knownCoins also checks. History, brand and voucher pages are joined to what the store
 * holds, so they have to be asked in order from page 1.
 */
import { dataOf, isRecord, isSuccess, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import { noStatus } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { memberOf, tierOf } from '@/features/account/levels';
import type { ServerLoyaltyProfile, ServerTier } from '@/features/account/membership';
import {
  transformAllBrand,
  transformAllVoucher,
  transformDetailBrand,
  transformItemReward,
  transformItemValueReward,
  transformListReward,
  transformSelectedBrandList,
  type LoyaltyPage,
  type ServerBrand,
  type ServerBrandDetail,
  type ServerReward,
  type ServerRewardGroup,
} from '@/features/catalogue/rewards';
import type {
  PagedList,
  RewardBrand,
  RewardBrandDetail,
  RewardBrandPage,
  RewardItem,
  RewardVoucherPage,
} from '@/store/rewardRecords';
import type { Bilingual } from '@/store/shapes';
import {
  setAllBrandList,
  setAllVoucherList,
  setDetailBrand,
  setHistoryKcoin,
  setLastPageReward,
  setListTier,
  setListTierDummy,
  setLoyaltyProfile,
  setRelatedBrand,
  setRelatedReward,
  setRewardByCategory,
  setRewardDetail,
  setRewardList,
  setSelectedBrandList,
  setSelectedReward,
  type KcoinHistory,
  type LoyaltyProfile,
} from '@/store/slices/loyalty';
import { setLoading } from '@/store/slices/modal';
import { setPopUpErrorHTTP } from '@/store/slices/popup';
import type { AppDispatch, Thunk } from '@/store/types';
import { keepingUp } from '@/store/upToDate';
import { complainTo } from '@/store/visits';
import { GuestLoyaltyProfileResponse, GuestRewardListResponse, listBenefit_en, listBenefit_id } from './guestAnswers';
import { historyOf, joinHistories, type HistoryAnswer } from './history/pages';

type Id = RewardItem['packageId'];
type Asking<Params> = RequestPayload & { params: Params };
type Paged<Params = object> = Asking<{ page?: number; per_page?: number } & Params>;

export type LoyaltyOutcome<Data> = { isSuccess: true; data: Data };

const failure = (data: unknown) => ({ isSuccess: false, data });

/**
 * Both return the value to reject with: refused gets an answer that arrived without success,
 * broken gets whatever was thrown while requesting or reading.
 */
type Rejections = { refused?: (answer: unknown) => unknown; broken?: (error: unknown) => unknown };

/** Reads a successful answer. A refusal rejects with its body and all else with "failed", unless told otherwise. */
async function reading<Answer extends ApiResponseBody, Result>(
  request: Promise<Answer>,
  read: (answer: Answer) => Result,
  { refused = answer => answer, broken = () => 'failed' }: Rejections = {},
) {
  let answer: Answer;
  try {
    answer = await request;
    // read runs inside the try, so an error in a transform or in a dispatch made there is treated
    // like a failed request.
    if (isSuccess(answer)) return read(answer);
  } catch (error) {
    throw broken(error);
  }
  // Has to stay outside the try: thrown inside, the refusal would be caught above and replaced by
  // the broken value.
  throw refused(answer);
}

/**
 * With 'getBrandDetail', a refusal rejects with { isSuccess: false, data: body } and a failed
 * request with the text 'getBrandDetail Failed'.
 */
const outcomeOf = (name: string): Rejections => ({ refused: failure, broken: () => `${name} Failed` });

/**
 * A missing payload, params or page counts as the first page.
 */
const isLaterPage = (payload?: Paged) => (payload?.params?.page ?? 0) > 1;

type MembershipAnswer = ApiResponseBody<ServerLoyaltyProfile> & { httpCode?: number };

const storeMembership = (dispatch: AppDispatch, answer: MembershipAnswer) => {
  const data = dataOf(answer);
  // Checked before the dispatch, so an answer without a record leaves the stored profile alone.
  if (!isRecord(data)) throw new Error('The answer holds no membership');
  const profile = memberOf(data);
  dispatch(setLoyaltyProfile(profile));
  return profile;
};

export const getProfileLoyalty = (payload?: RequestPayload): Thunk<LoyaltyProfile> =>
  keepingUp('coins', async (dispatch, _, visit) => {
    const answer = await API.getLoyaltyProfile<MembershipAnswer>(payload);
    // Any status but the number 1 registers the error popup, with the answer's httpCode. That does
    // not end the thunk: storeMembership below still decides whether it resolves or rejects.
    if (answer?.status !== 1) complainTo(visit, () => void dispatch(setPopUpErrorHTTP(answer?.httpCode)));
    return storeMembership(dispatch, answer);
  });

/** Shows nothing. */
export const loadBalance = (): Thunk<LoyaltyProfile> =>
  keepingUp('coins', async dispatch =>
    storeMembership(dispatch, await API.getLoyaltyProfile<MembershipAnswer>({ isShowDefaultErrorPopup: false })),
  );

export const getProfileLoyaltyGuest = (): Thunk<LoyaltyProfile> => async (dispatch, getState) => {
  const profile = memberOf(GuestLoyaltyProfileResponse.data);
  // As with the guest's quota: not over that of somebody who has just logged in.
  if (!getState().profile.bearerToken) dispatch(setLoyaltyProfile(profile));
  // Returned even when a token kept it out of the store, so the result does not tell whether it
  // was stored.
  return profile;
};

/**
 * Entries that are not records are dropped before tierOf reads them. Data that is no array throws
 * inside reading and so rejects with 'failed'.
 */
export const getListTier = (): Thunk => dispatch =>
  reading(
    API.getListTier<ApiResponseBody<ServerTier[]>>(),
    ({ data }) => void dispatch(setListTier(data.filter(isRecord).map(tierOf))),
  );

export const getListTierDummy = (): Thunk => async (dispatch, getState) => {
  // Every language other than 'id' gets the English samples.
  const { data } = getState().profile.languagePreference === 'id' ? listBenefit_id : listBenefit_en;
  dispatch(setListTierDummy(data.map(tierOf)));
};

/**
 * Filtering comes first because the transform needs records. The sort works on the new array from
 * map, so the answer, or the guest sample, keeps its order; groups with an equal categoryOrder
 * stay as they came.
 */
const catalogueOf = (groups: ServerRewardGroup[]) =>
  groups
    .filter(isRecord)
    .map(transformListReward)
    .sort((a, b) => a.categoryOrder - b.categoryOrder);

export const getRewardList = (): Thunk => dispatch =>
  reading(API.getListReward<ApiResponseBody<ServerRewardGroup[]>>(), ({ data }) => {
    // The list is built in full before the dispatch, so one group that cannot be transformed
    // rejects the request and leaves the stored catalogue untouched.
    dispatch(setRewardList(catalogueOf(data)));
  });

export const getRewardListGuest = (): Thunk => async dispatch =>
  void dispatch(setRewardList(catalogueOf(GuestRewardListResponse.data)));

export const getRewardDetail =
  (params?: { package_id?: Id; slug?: string }): Thunk<LoyaltyOutcome<RewardItem>> =>
  async dispatch => {
    if (!params) throw failure('payload is undefined');
    // Both kinds of failure reject in one shape, { isSuccess: false, data }, where data is the
    // refusal's body or the error thrown.
    const reward = await reading(
      API.getDetailReward<ApiResponseBody<ServerReward>>({ params }),
      ({ data }) => {
        if (!isRecord(data)) throw new Error('The answer holds no reward');
        return transformItemValueReward(data);
      },
      { refused: failure, broken: failure },
    );
    // How the reward was asked for decides where it goes: with a slug it becomes the selected
    // reward, even if package_id was given too, and otherwise it fills the reward detail.
    dispatch(params.slug ? setSelectedReward(reward) : setRewardDetail(reward));
    return { isSuccess: true, data: reward };
  };

export const getRelatedReward =
  ({ category_id, package_id }: { category_id: Id; package_id: Id }): Thunk<LoyaltyOutcome<RewardItem[]>> =>
  async dispatch => {
    try {
      const answer = await API.getRelatedReward<ApiResponseBody<ServerReward[]>>({ params: { category_id } });
      // Thrown inside the try, so that a refusal is wrapped by the catch in the same way as a
      // failed request.
      if (!isSuccessAsNumberOrText(answer)) throw answer;
      // Removes the reward the relatives were asked for. Ids may be numbers or text, so they are
      // compared as text: '7' and 7 are the same reward.
      const data = transformItemReward(answer.data).filter(({ packageId }) => String(packageId) !== String(package_id));
      dispatch(setRelatedReward(data));
      return { isSuccess: true, data };
    } catch (error) {
      throw failure(error);
    }
  };

export type RedeemAnswer = ApiResponseBody<
  | Partial<{ kcoin: number; title: Bilingual; voucher_code: string; usage_end_date: string; is_first_redeem: boolean }>
  | undefined
> & { status_code?: string };

/** A refusal resolves too. After a success the cover is the caller's to lift. */
export const redeemReward =
  (payload: RequestPayload & { body: { package_id: Id } }): Thunk<RedeemAnswer> =>
  async dispatch => {
    dispatch(setLoading(true));
    // Declared outside the try because the finally block reads it; it is still undefined there if
    // the request threw.
    let answer: RedeemAnswer | undefined;
    try {
      // failsOn follows the spread, so a payload cannot replace it.
      answer = await API.redeemReward<RedeemAnswer>({ ...payload, failsOn: noStatus });
      return answer;
    } finally {
      // Covers a refusal and a thrown error alike. Without it either would leave the loading cover
      // up.
      if (!isSuccess(answer)) dispatch(setLoading(false));
    }
  };

export const getListRewardByCategory =
  (payload: Paged<{ id: Id }>): Thunk =>
  dispatch =>
    reading(API.getListRewardByCategory<ApiResponseBody<LoyaltyPage<ServerReward>>>(payload), ({ data }) => {
      // Dispatches this page's rows alone, without the joining that gathered does for brands and
      // vouchers.
      dispatch(setRewardByCategory(transformItemReward(data.data)));
      // A missing last_page becomes 0 here, whereas gathered makes it 1.
      dispatch(setLastPageReward(data.last_page ?? 0));
    });

export const getListHistoryKcoin =
  (payload: Paged<{ type?: string }>): Thunk<KcoinHistory> =>
  (dispatch, getState) =>
    reading(API.getLoyaltyHistory<HistoryAnswer>(payload), answer => {
      // The first page joins onto an empty history and so starts over. The stored history is read
      // after the answer has come, so a later page extends what is there at that moment.
      const history = joinHistories(isLaterPage(payload) ? getState().loyalty.history : {}, historyOf(answer));
      dispatch(setHistoryKcoin(history));
      return history;
    });

/**
 * Adds a later page to the stored rows: [a] with page 2 holding [b] gives [a, b], while page 1
 * replaces them. Duplicates are not filtered out, so a later page that succeeded must not be asked
 * again. A lastPage of 0 or none becomes 1.
 */
const gathered = <Row>(stored: Partial<PagedList<Row>>, page: PagedList<Row>, payload?: Paged): PagedList<Row> => ({
  lastPage: page.lastPage || 1,
  data: isLaterPage(payload) ? [...(stored.data ?? []), ...page.data] : page.data,
});

export const getAllBrandList =
  (payload?: Paged): Thunk<RewardBrandPage> =>
  (dispatch, getState) =>
    reading(
      API.getListBrand<ApiResponseBody<LoyaltyPage<ServerBrand>>>(payload),
      ({ data }) => {
        const brands = gathered(getState().loyalty.allBrandList, transformAllBrand(data), payload);
        dispatch(setAllBrandList(brands));
        return brands;
      },
      outcomeOf('getAllBrandList'),
    );

/** A refused page resolves with nothing. */
export const getAllVoucherList =
  (payload: Paged): Thunk<RewardVoucherPage | undefined> =>
  async (dispatch, getState) => {
    try {
      const answer = await API.getListVoucher<ApiResponseBody<LoyaltyPage<ServerReward>>>(payload);
      // Leaves before the dispatch, so the pages gathered so far stay and the same page can be
      // asked again.
      if (!isSuccess(answer)) return undefined;
      const vouchers = gathered(getState().loyalty.allVoucherList, transformAllVoucher(answer.data), payload);
      dispatch(setAllVoucherList(vouchers));
      return vouchers;
    } catch {
      throw 'getAllVoucherList Failed';
    }
  };

/**
 * Overrides broken alone, so a refusal rejects with its raw body, not with the record that
 * outcomeOf would give.
 */
export const getSelectedBrandList =
  (payload: Asking<{ is_selected: boolean }>): Thunk<RewardBrand[]> =>
  dispatch =>
    reading(
      API.getListBrand<ApiResponseBody<ServerBrand[] | undefined>>(payload),
      ({ data }) => {
        const brands = transformSelectedBrandList(data);
        dispatch(setSelectedBrandList(brands));
        return brands;
      },
      { broken: () => 'getSelectedBrandList Failed' },
    );

export const getBrandDetail =
  (payload: Asking<{ slug: string }>): Thunk<LoyaltyOutcome<RewardBrandDetail>> =>
  async dispatch => {
    const detail = await reading(
      API.getBrandDetail<ApiResponseBody<ServerBrandDetail>>(payload),
      ({ data }) => transformDetailBrand(data),
      outcomeOf('getBrandDetail'),
    );
    // Reached only after a successful read, so a refusal or a failed transform leaves the stored
    // brand as it was.
    dispatch(setDetailBrand(detail));
    return { isSuccess: true, data: detail };
  };

export const getRelatedBrand =
  (payload: Asking<{ slug: string }>): Thunk<LoyaltyOutcome<RewardBrand[]>> =>
  async dispatch => {
    const brands = await reading(
      API.getRelatedBrand<ApiResponseBody<ServerBrand[]>>(payload),
      ({ data }) => transformSelectedBrandList(data),
      outcomeOf('getRelatedBrand'),
    );
    dispatch(setRelatedBrand(brands));
    return { isSuccess: true, data: brands };
  };
