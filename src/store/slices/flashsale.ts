import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type FlashsaleState = {
  banner: OpenRecord[];
  packageDataFS: Record<string, OpenRecord>;
  toppingDataFS: Record<string, OpenRecord>;
};

const initial: FlashsaleState = { banner: [], packageDataFS: {}, toppingDataFS: {} };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setBannerFlashSale = slice.set('SET_BANNER_CAMPAIGN', 'banner');
export const setPackageFlashSale = slice.set('SET_PACKAGE_FS', 'packageDataFS');
export const setToppingFlashSale = slice.set('SET_TOPPING_FS', 'toppingDataFS');
export const clearDataFlashSale = slice.reset('CLEAR_DATA_FS');
