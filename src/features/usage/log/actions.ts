import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody } from '@/api/types';
import { showingFailure } from '@/components';
import { setLastUsage, setLastUsageLastPage, setLastUsageTime, type LastUsageRecord } from '@/store/slices/lastusage';
import type { Thunk } from '@/store/types';
import { transformDataLastUsage, type ServerUsage } from './records';

const PAGE_SIZE = 10;

type UsageRequest = { params: { per_page: number; page: number }; list: LastUsageRecord[] };
type UsagePage = { data?: ServerUsage[] | null; last_page: number };

/** Stores `list` followed by the page's rows. A refusal rejects too, so that its page is asked for again. */
export const getLastUsage = ({ params, list }: UsageRequest): Thunk<LastUsageRecord[]> =>
  showingFailure('usage of the last days', async dispatch => {
    const askedAt = Date.now();
    const page = dataOf(await API.getLastUsage<ApiResponseBody<UsagePage | null>>({ params }));
    if (page?.data?.length) dispatch(setLastUsageLastPage(page.last_page));
    const records = [...list, ...(page?.data ?? []).map(transformDataLastUsage)];
    dispatch(setLastUsage(records));
    if (params.page === 1) dispatch(setLastUsageTime(askedAt));
    return records;
  });

export const loadUsagePage =
  (page: number): Thunk<{ isLast: boolean }> =>
  async (dispatch, getState) => {
    const list = page === 1 ? [] : getState().lastusage.listLastUsage;
    const records = await dispatch(getLastUsage({ params: { per_page: PAGE_SIZE, page }, list }));
    return { isLast: records.length === list.length || page >= getState().lastusage.lastPage };
  };
