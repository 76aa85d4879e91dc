import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { BundleItem, BundleMap, CustomPackageData, PackageListType } from '@/store/catalogueRecords';
import {
  clearPackageList,
  setBundleData,
  setCatalogPackage,
  setCustomPackage,
  setPackagesRecommendation,
  setProductType,
  setReplaceBundleData,
} from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import {
  BYO_PACKAGE,
  PACKAGE,
  PREDEFINED_PACKAGE,
  PROMO_PACKAGE,
  RECOMMENDATION_PACKAGE,
} from '@/utils/constants/orders';
import { handleAsync } from '@/utils/values';
import type { CustomPackagePrice, ServerCatalogItem, ServerPackage, ServerSlider } from './answers';
import { guestPromoAnswer, guestRecommendationAnswer } from './guestPackages';
import { byId, failingAsText, isOnSale, kindsOf, SERVER_ERROR } from './loading';
import { transformCatalogItem, transformDataPackage, transformNewBundleItem } from './records';

type Answer<Data> = { status?: unknown; data: Data };
type Source<Data> = (state: RootState) => Answer<Data> | Promise<Answer<Data>>;

const toPackages = (records: ServerPackage[], listType: PackageListType, { products }: RootState) =>
  records.map(record => transformNewBundleItem(record, listType, products.bundleData));

const loadList =
  (listType: PackageListType, source: Source<ServerPackage[]>): Thunk<BundleMap> =>
  async (dispatch, getState) => {
    dispatch(clearPackageList(listType));
    const answer = await failingAsText(() => source(getState()));
    if (!isSuccess(answer)) throw SERVER_ERROR;
    return failingAsText(() => {
      const packages = byId(toPackages(answer.data.filter(isOnSale), listType, getState()));
      dispatch(setBundleData(packages));
      dispatch(setProductType(kindsOf(packages, PACKAGE)));
      return packages;
    });
  };

export const getPredefinedPackages = (payload?: RequestPayload) =>
  loadList(PREDEFINED_PACKAGE, () => API.getPredefinedpackages(payload));

export const getPromoPackages = (payload?: RequestPayload) =>
  loadList(PROMO_PACKAGE, () => API.getPromoPackages(payload));

export const getPromoPackagesGuest = () =>
  loadList(PROMO_PACKAGE, ({ profile }) => guestPromoAnswer(profile.languagePreference));

/** A shop without such a package is no failure, so a refusal resolves. */
export const getByoPackages =
  (payload?: RequestPayload): Thunk<BundleMap | typeof SERVER_ERROR> =>
  (dispatch, getState) =>
    failingAsText(async () => {
      dispatch(clearPackageList(BYO_PACKAGE));
      const answer = await API.getByoPackages<Answer<ServerPackage | null>>(payload);
      if (!isSuccess(answer) || !answer.data) return SERVER_ERROR;
      const packages = byId(toPackages([answer.data], BYO_PACKAGE, getState()));
      dispatch(setBundleData(packages));
      dispatch(setProductType(kindsOf(packages, PACKAGE)));
      return packages;
    });

/** Never fails: a list that could not be loaded is empty. */
export const getPackages =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    await handleAsync(dispatch(getByoPackages(payload)));
    await handleAsync(dispatch(getPromoPackages(payload)));
    await handleAsync(dispatch(getPredefinedPackages(payload)));
  };

export const getDataCreatePackage = (): Thunk<CustomPackageData> => async dispatch => {
  const sliders = transformDataPackage(dataOf(await API.getDataBuildPackage<ApiResponseBody<ServerSlider[]>>()));
  dispatch(setCustomPackage(sliders));
  return sliders;
};

export const getPriceCustomPackage =
  (payload: RequestPayload & { params: Record<'data' | 'validity', number | string> }): Thunk<CustomPackagePrice> =>
  async () =>
    dataOf(await API.queryCustomPackage<ApiResponseBody<CustomPackagePrice>>(payload));

/** Never fails. */
export const getCatalogProduct =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    const [entries] = await handleAsync(
      API.getCatalogProduct<ApiResponseBody<ServerCatalogItem[]>>(payload).then(answer =>
        dataOf(answer).map(transformCatalogItem),
      ),
    );
    if (entries) dispatch(setCatalogPackage(byId(entries)));
  };

const loadRecommendations =
  (source: Source<ServerPackage[] | null>): Thunk<BundleItem[]> =>
  async (dispatch, getState) => {
    dispatch(clearPackageList(RECOMMENDATION_PACKAGE));
    const answer = await source(getState());
    if (!isSuccess(answer)) throw answer;
    const packages = toPackages(answer.data || [], RECOMMENDATION_PACKAGE, getState());
    dispatch(setPackagesRecommendation(byId(packages)));
    return packages;
  };

export const getProductRecommendation = () => loadRecommendations(() => API.getRecommendationPackages());

export const getProductRecommendationGuest = () =>
  loadRecommendations(({ profile }) => guestRecommendationAnswer(profile.languagePreference));

/** Takes the place of every package that was loaded. A refusal rejects without a value. */
export const getGiftPackages =
  (payload?: RequestPayload): Thunk<BundleMap> =>
  async (dispatch, getState) => {
    const answer = await API.getGiftPackages<Answer<ServerPackage[]>>(payload);
    if (!isSuccess(answer)) throw undefined;
    const packages = byId(toPackages(answer.data.filter(isOnSale), PREDEFINED_PACKAGE, getState()));
    dispatch(setReplaceBundleData(packages));
    dispatch(setProductType(kindsOf(packages, PACKAGE)));
    return packages;
  };
