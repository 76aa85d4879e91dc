import { dataOf, isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { BundleItem, BundleMap, CustomPackageData, PackageListType } from '@/store/catalogueRecords';
import {
  clearPackageList,
  setBundleData,
  setCatalogPackage,
  setCustomPackage,
  setPackagesRecommendation,
  setReplaceBundleData,
} from '@/store/slices/products';
import type { RootState, Thunk } from '@/store/types';
import { BYO_PACKAGE, PREDEFINED_PACKAGE, PROMO_PACKAGE, RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { handleAsync, isEmpty } from '@/utils/values';
import type { CustomPackagePrice, ServerCatalogItem, ServerPackage, ServerSlider } from './answers';
import { guestRecommendationAnswer } from './guestPackages';
import { byId, failingAsText, isOnSale, SERVER_ERROR } from './loading';
import { transformCatalogItem, transformDataPackage } from './records';
import { noteKinds, replaceList, toPackages } from './storing';

type Answer<Data> = { status?: unknown; data: Data };
type Source<Data> = (state: RootState) => Answer<Data> | Promise<Answer<Data>>;

const loadList =
  (listType: PackageListType, load: () => Promise<Answer<ServerPackage[]>>): Thunk<BundleMap> =>
  async dispatch => {
    const answer = await failingAsText(async () => ownAnswer(await load()));
    if (!isSuccess(answer)) throw SERVER_ERROR;
    return failingAsText(() => dispatch(replaceList(listType, answer.data.filter(isOnSale))));
  };

export const getPredefinedPackages = (payload?: RequestPayload) =>
  loadList(PREDEFINED_PACKAGE, () => API.getPredefinedpackages(payload));

export const getPromoPackages = (payload?: RequestPayload) =>
  loadList(PROMO_PACKAGE, () => API.getPromoPackages(payload));

/** A shop without such a package is no failure, so a refusal resolves. */
export const getByoPackages =
  (payload?: RequestPayload): Thunk<BundleMap | typeof SERVER_ERROR> =>
  dispatch =>
    failingAsText(async () => {
      const request = { ...payload, failsOn: isServerFault };
      const answer = ownAnswer(await API.getByoPackages<Answer<ServerPackage | null>>(request));
      const packages = dispatch(replaceList(BYO_PACKAGE, isSuccess(answer) && answer.data ? [answer.data] : []));
      return isEmpty(packages) ? SERVER_ERROR : packages;
    });

/** Neither list waits for the other, or is lost with it. */
export const getPackageLists =
  (payload?: RequestPayload): Thunk<true> =>
  async dispatch => {
    const lists = [dispatch(getPredefinedPackages(payload)), dispatch(getPromoPackages(payload))];
    await Promise.allSettled(lists);
    const [, promos] = await Promise.all(lists);
    // A package of both lists is a promo, whichever came last.
    dispatch(setBundleData(promos));
    return true;
  };

/** Rejects after a list without an answer. A refusal is one: a shop may have no package of one's own. */
export const loadPackages =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    const own = handleAsync(dispatch(getByoPackages(payload)));
    const promo = handleAsync(dispatch(getPromoPackages({ ...payload, after: own })));
    const predefined = handleAsync(dispatch(getPredefinedPackages({ ...payload, after: promo })));
    for (const [, failure] of await Promise.all([own, promo, predefined])) {
      if (failure !== undefined && failure !== SERVER_ERROR) throw failure;
    }
  };

/** Never fails: a list that could not be loaded stays as it was. */
export const getPackages =
  (payload?: RequestPayload): Thunk =>
  async dispatch => {
    await handleAsync(dispatch(loadPackages(payload)));
  };

export const getDataCreatePackage = (): Thunk<CustomPackageData> => async dispatch => {
  const sliders = transformDataPackage(
    dataOf(await API.getDataBuildPackage<ApiResponseBody<ServerSlider[]>>({ failsOn: isServerFault })),
  );
  dispatch(setCustomPackage(sliders));
  return sliders;
};

export const getPriceCustomPackage =
  (payload: RequestPayload & { params: Record<'data' | 'validity', number | string> }): Thunk<CustomPackagePrice> =>
  async () =>
    dataOf(await API.queryCustomPackage<ApiResponseBody<CustomPackagePrice>>({ ...payload, failsOn: isServerFault }));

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
    const answer = await source(getState());
    if (!isSuccess(answer)) throw answer;
    const packages = toPackages(answer.data || [], RECOMMENDATION_PACKAGE);
    dispatch(clearPackageList(RECOMMENDATION_PACKAGE));
    // A package that the shop lists stays on its list.
    const { bundleData } = getState().products;
    dispatch(setPackagesRecommendation(byId(packages.filter(({ id }) => !bundleData[id]))));
    return packages;
  };

export const getProductRecommendation = () => loadRecommendations(() => API.getRecommendationPackages());

export const getProductRecommendationGuest = () =>
  loadRecommendations(({ profile }) => guestRecommendationAnswer(profile.languagePreference));

/** Takes the place of every package that was loaded. A refusal rejects without a value. */
export const getGiftPackages =
  (payload?: RequestPayload): Thunk<BundleMap> =>
  async dispatch => {
    const answer = await API.getGiftPackages<Answer<ServerPackage[]>>(payload);
    if (!isSuccess(answer)) throw undefined;
    const packages = byId(toPackages(answer.data.filter(isOnSale), PREDEFINED_PACKAGE));
    dispatch(setReplaceBundleData(packages));
    dispatch(noteKinds(packages));
    return packages;
  };
