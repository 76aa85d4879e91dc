import {
  clearPackagesByTypes,
  markGone,
  transformSetByopData,
  transformSetLboAddon,
  transformSetLboData,
  type ByopData,
} from '../catalogueMaps';
import type {
  BundleItem,
  BundleMap,
  CatalogItem,
  CreditItem,
  CustomPackageData,
  PackageListType,
  ProductKind,
  ToppingCategory,
  ToppingCountry,
  ToppingGroup,
  ToppingMap,
  ToppingRecommendation,
} from '../catalogueRecords';
import { createSlice, type PlainAction } from '../createSlice';
import type { NonTelcoItem } from '../nonTelcoRecords';
import { doNothing } from '../shapes';

export type PackageKind =
  | 'PREDEFINED_PACKAGE'
  | 'AUTORENEWAL_PACKAGE'
  | 'SEND_GIFT_PACKAGE'
  | 'REQUEST_GIFT_PACKAGE'
  | 'RECOMMENDATION_PACKAGE';

export type ShownProduct =
  { type?: PackageKind | ''; data?: Partial<BundleItem> } | { type: 'nontelco'; data?: Partial<NonTelcoItem> };

export type ProductDetailRequest = ShownProduct & {
  show?: boolean;
  forceClose?: boolean;
  closeOnPress?: boolean;
  forceFullscreen?: boolean;
  onPressCart?: () => unknown;
  onPressPrimary?: () => unknown;
  onPressSecondary?: () => unknown;
};

type KnownProducts = { packages: BundleMap; toppings: ToppingMap; credits: Record<string, CreditItem> };

type ProductsState = {
  bundleData: BundleMap;
  addonData: ToppingMap;
  creditData: Record<string, CreditItem>;
  /** Each product as it was last loaded, on a list or no longer: baskets are named and priced from these. */
  known: KnownProducts;
  catalogPackage: Record<string, CatalogItem>;
  customPackage: CustomPackageData;
  productType: Record<string, ProductKind>;
  toppingCategory: Record<string, ToppingCategory>;
  toppingCountry: ToppingCountry[];
  toppingRecommendation: ToppingRecommendation[];
  toppingPreferences: ToppingCategory[] | null;
  toppingNonPreferences: ToppingCategory[] | null;
  stashBYOP: BundleItem | null;
  packagesRecommendation: BundleMap;
  detail: ProductDetailRequest;
  /** How often the lists have been given up. A page that is still open beneath has to load its own anew. */
  clearings: number;
};

const initial: ProductsState = {
  bundleData: {},
  addonData: {},
  creditData: {},
  known: { packages: {}, toppings: {}, credits: {} },
  catalogPackage: {},
  customPackage: {},
  productType: {},
  toppingCategory: {},
  toppingCountry: [],
  toppingRecommendation: [],
  toppingPreferences: null,
  toppingNonPreferences: null,
  stashBYOP: null,
  packagesRecommendation: {},
  detail: {
    show: false,
    type: '',
    data: {},
    forceClose: false,
    closeOnPress: true,
    forceFullscreen: false,
    onPressCart: doNothing,
    onPressPrimary: doNothing,
    onPressSecondary: doNothing,
  },
  clearings: 0,
};

const slice = createSlice(initial, { onLogout: 'reset' });

const withKnown = (state: ProductsState, { packages, toppings, credits }: Partial<KnownProducts>): ProductsState => ({
  ...state,
  known: {
    packages: { ...state.known.packages, ...packages },
    toppings: { ...state.known.toppings, ...toppings },
    credits: { ...state.known.credits, ...credits },
  },
});

const newIn = <Item>(list: Record<string, Item>, before: Record<string, Item>) =>
  Object.fromEntries(Object.entries(list).filter(([id, item]) => item !== before[id]));

/** A package of one's own costs what its sliders say, which its list does not know. */
function withMaking(item: BundleItem, known?: BundleItem): BundleItem {
  if (!item.isBYOP || item.chargeId || !known?.chargeId) return item;
  const { data, validity, price, chargeId, isGone } = known;
  return { ...item, data, validity, price, chargeId, isGone };
}

export default {
  reducer(state: ProductsState = initial, action: PlainAction): ProductsState {
    const next = slice.reducer(state, action);
    const { bundleData, addonData, creditData, known } = next;
    if (bundleData === state.bundleData && addonData === state.addonData && creditData === state.creditData)
      return next;
    const packages = Object.entries(newIn(bundleData, state.bundleData)).map(
      ([id, item]) => [id, withMaking(item, known.packages[id])] as const,
    );
    return withKnown(next, {
      packages: Object.fromEntries(packages),
      toppings: newIn(addonData, state.addonData),
      credits: newIn(creditData, state.creditData),
    });
  },
};

const changeDetail = (type: string, fields: Pick<ProductDetailRequest, 'show' | 'forceClose' | 'closeOnPress'>) =>
  slice.onSignal(type, state => ({ ...state, detail: { ...state.detail, ...fields } }));

export const setBundleData = slice.merge('SET_BUNDLE_DATA', 'bundleData');
export const setReplaceBundleData = slice.set('SET_REPLACE_BUNDLE_DATA', 'bundleData');
export const setPackagesRecommendation = slice.merge('SET_PACKAGES_RECOMMENDATION', 'bundleData');
export const clearPackageRecommendation = slice.clear('DELETE_PACKAGE_RECOMMENDATION', 'packagesRecommendation');
export const clearPackageList = slice.on<PackageListType>('CLEAR_PACKAGES_BY_TYPES', (state, listType) => ({
  ...state,
  bundleData: clearPackagesByTypes(state.bundleData, listType),
  known: { ...state.known, packages: markGone(state.known.packages, listType) },
}));
export const setBYOPData = slice.on<ByopData>('SET_BYOP_DATA', (state, byop) => ({
  ...state,
  bundleData: transformSetByopData(state.bundleData, byop),
}));
export const setLboDataToBundleData = slice.on<{ packageList?: BundleItem[]; toppingList?: ToppingGroup[] }>(
  'SET_LBO_DATA',
  (state, { packageList, toppingList }) => ({
    ...state,
    bundleData: transformSetLboData(state.bundleData, packageList),
    addonData: transformSetLboAddon(state.addonData, toppingList),
  }),
);
export const setStashBYOP = slice.set('SET_STASH_BYOP', 'stashBYOP');
export const setProductType = slice.merge('SET_PRODUCT_TYPE_DATA', 'productType');
export const setCatalogPackage = slice.merge('SET_CATALOG_PACKAGE', 'catalogPackage');
export const setCustomPackage = slice.set('SET_CUSTOM_PACKAGE', 'customPackage');
export const setTopping = slice.merge('SET_TOPPING', 'addonData');
export const setReplaceTopping = slice.set('SET_REPLACE_TOPPING', 'addonData');
export const setToppingCategory = slice.set('SET_TOPPING_CATEGORY', 'toppingCategory');
export const setToppingRecommendation = slice.set('SET_TOPPING_RECOMMENDATION', 'toppingRecommendation');
export const setToppingCountry = slice.set('SET_TOPPING_COUNTRY', 'toppingCountry');
export const setToppingPreferences = slice.set('SET_TOPPING_PREFERENCES', 'toppingPreferences');
export const setToppingNonPreferences = slice.set('SET_TOPPING_NON_PREFERENCES', 'toppingNonPreferences');
export const setCredits = slice.set('SET_CREDITS', 'creditData');
export const clearProduct = slice.onSignal('CLEAR_PRODUCT', ({ known, clearings }) => ({
  ...initial,
  known,
  clearings: clearings + 1,
}));
/** For products that are bought without a list. */
export const noteProducts = slice.on('NOTE_PRODUCTS', withKnown);

export const setProductDetail = slice.on<ProductDetailRequest>('SET_PRODUCT_DETAIL', (state, request) => ({
  ...state,
  detail: { show: true, ...request },
}));
export const showProductDetail = changeDetail('SHOW_PRODUCT_DETAIL', { show: true });
export const closeProductDetail = changeDetail('CLOSE_PRODUCT_DETAIL', {
  show: false,
  forceClose: false,
  closeOnPress: true,
});
export const forceCloseProductDetail = changeDetail('FORCE_CLOSE_PRODUCT_DETAIL', { forceClose: true });
export const clearProductDetail = slice.clear('DELETE_PRODUCT_DETAIL', 'detail');
