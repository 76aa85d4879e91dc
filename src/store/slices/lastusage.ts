import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';

type LastusageState = {
  listLastUsage: OpenRecord[];
  lastPage: number;
};

const initial: LastusageState = { listLastUsage: [], lastPage: 1 };

const slice = createSlice(initial, { onLogout: 'keep', personal: 'all' });
export default slice;

export const setLastUsage = slice.set('SET_LAST_USAGE', 'listLastUsage');
export const setLastUsageLastPage = slice.set('SET_LAST_USAGE_LAST_PAGE', 'lastPage');
