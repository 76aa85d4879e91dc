import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type NetworkState = {
  content: OpenRecord | null;
};

const initial: NetworkState = { content: null };

const slice = createSlice(initial, { onLogout: 'keep' });
export default slice;

export const setNetworkPage = slice.set('SET_NETWORKPAGE', 'content');
