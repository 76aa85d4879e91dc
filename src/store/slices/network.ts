/*
 * Holds the network information page in both languages, null until setNetworkPage stores one;
 * logout is set to keep it.
 */
import { createSlice } from '../createSlice';

type InBothLanguages = Record<'id' | 'en', string>;

export type NetworkInfoPage = {
  title: InBothLanguages;
  /** Markup. */
  desc: InBothLanguages;
  /** Web addresses. */
  tnc: InBothLanguages;
};

type NetworkState = { content: NetworkInfoPage | null };

const initial: NetworkState = { content: null };

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const setNetworkPage = slice.set('SET_NETWORKPAGE', 'content');
