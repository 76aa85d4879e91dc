/*
 * Loads the coin history page by page and prepares it for display. Entries live in an object keyed
 * by month, and counting, filtering and labelling all work on that shape. Loading dispatches the
 * request action, then compares the entry count before and after it to tell whether another page
 * is worth asking for.
 */
import type { Language } from '@/languages/types';
import type { KcoinHistory } from '@/store/slices/loyalty';
import type { Thunk } from '@/store/types';
import { FILTER_BY_EARNED, FILTER_BY_SPENT, VALIDITY_ALL } from '@/utils/constants';
import { formatTime } from '@/utils/time';
import { getListHistoryKcoin } from '../actions';

export const historyFilters = [
  { type: VALIDITY_ALL, name: 'Semua', title: 'historyKcoin.chipLabel.all' },
  { type: FILTER_BY_EARNED, name: 'Earned', title: 'historyKcoin.chipLabel.earning' },
  { type: FILTER_BY_SPENT, name: 'Spend', title: 'historyKcoin.chipLabel.spending' },
] as const;

export type HistoryFilter = (typeof historyFilters)[number]['type'];

type Months = KcoinHistory['data'];

export const countOf = (months: Months = {}) => Object.values(months).flat().length;

/** Answers all that has been loaded so far. */
export const loadHistoryPage =
  (page: number, filter: HistoryFilter): Thunk<{ months: Months; isLast: boolean }> =>
  async (dispatch, getState) => {
    // Must be read before the dispatch, as the comparison below needs the count from before this
    // page. Page 1 starts from 0, so an empty first answer already counts as the last page.
    const countBefore = page > 1 ? countOf(getState().loyalty.history.data) : 0;
    const { data, lastPage } = await dispatch(
      getListHistoryKcoin({
        params: { page, per_page: 10, ...(filter !== VALIDITY_ALL && { type: filter }) },
        headers: { 'Api-Version': 2 },
      }),
    );
    // Without lastPage, Infinity keeps the first test false and only an unchanged count ends the
    // list: 20 entries before page 3 and still 20 after it give true.
    return { months: data, isLast: (lastPage ?? Infinity) <= page || countOf(data) === countBefore };
  };

/**
 * A month that keeps no entry under the filter is dropped whole, so the result holds no empty
 * month.
 */
export const monthsShown = (months: Months = {}, filter: HistoryFilter): Months =>
  Object.fromEntries(
    Object.entries(months)
      .map(
        ([month, entries]) =>
          [month, entries.filter(({ type }) => filter === VALIDITY_ALL || type === filter)] as const,
      )
      .filter(([, entries]) => entries.length > 0),
  );

/** From "MM-YYYY". */
export const monthLabel = (month: string, language: Language) =>
  formatTime(`${month.split('-').reverse().join('-')}-01`, 'MMMM YYYY', language);

export const countLine = (count: number, language: Language) =>
  language === 'id' ? `Ada ${count} transaksi dalam ` : `There is ${count} transaction${count > 1 ? 's' : ''} on last `;
