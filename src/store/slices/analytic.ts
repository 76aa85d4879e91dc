import { createSlice } from '../createSlice';

export type AnalyticState = {
  /** The last order whose purchase was reported. */
  purchase: string | null;
  /** The last order whose checkout start was reported. */
  initiateCheckout: string | boolean;
  chooseMsisdn: boolean;
  addToCart: boolean;
  welcomeScreen: boolean;
  selectBundleAddOn: boolean;
};

const initial: AnalyticState = {
  purchase: null,
  initiateCheckout: false,
  chooseMsisdn: false,
  addToCart: false,
  welcomeScreen: false,
  selectBundleAddOn: false,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setAnalytic = slice.mergeAll('SET_ANALYTIC');
