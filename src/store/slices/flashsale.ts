import type { PackagePopup, ProductId, ProductKind } from '../catalogueRecords';
import { createSlice } from '../createSlice';

export type FlashSaleItem = {
  id: ProductId;
  productType: ProductKind;
  isFlashSale: true;
  flashSaleId: ProductId;
  campaignId: ProductId;
  title: string;
  planName: string;
  price: number;
  fakePrice: number;
  data: number;
  displayData?: string;
  validity: number;
  order: number | string;
  isUnlimited?: boolean;
  popup: PackagePopup;
  imgActive: string;
  imgDisabled: string;
  cardColor: string;
  labelInfo: string;
  labelInfoBg: string;
  labelStock: string;
  remainingItem: number;
  totalItem: number;
};

/** Before the opening, while the sale runs, and sold out. */
export type FlashSalePhase = 'PreActive' | 'Active' | 'Inactive';

export type FlashSaleSmallBanner = Record<`${'img' | 'title' | 'desc' | 'bgColor'}${FlashSalePhase}`, string>;

export type FlashSaleBanner = {
  id: ProductId;
  campaignId: ProductId;
  campaignName: string;
  startTime: string | number;
  preFSTime: string | number;
  startFSTime: string | number;
  endFSTime: string | number;
  remainingTime: string | number;
  imgFlashSale?: string;
  reminderStatus: boolean | number;
  bannerLarge: { imgPreActive: string; imgActive: string };
  bannerSmall: Record<ProductKind, FlashSaleSmallBanner>;
  titleCountdown: { startedIn: string; endsIn: string };
};

export type FlashsaleState = {
  /** Until the server has answered, a sale without a banner may still go on. */
  isKnown: boolean;
  banner: FlashSaleBanner[];
  packageDataFS: Record<string, FlashSaleItem>;
  toppingDataFS: Record<string, FlashSaleItem>;
};

const initial: FlashsaleState = { isKnown: false, banner: [], packageDataFS: {}, toppingDataFS: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setBannerFlashSale = slice.set('SET_BANNER_CAMPAIGN', 'banner');
export const setPackageFlashSale = slice.set('SET_PACKAGE_FS', 'packageDataFS');
/** The last of a campaign's three parts. */
export const setToppingFlashSale = slice.on(
  'SET_TOPPING_FS',
  (state, toppingDataFS: FlashsaleState['toppingDataFS']) => ({ ...state, isKnown: true, toppingDataFS }),
);
export const clearDataFlashSale = slice.onSignal('CLEAR_DATA_FS', () => ({ ...initial, isKnown: true }));
