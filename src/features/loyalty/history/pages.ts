/*
 * Turns the server's history answer into the shape the store keeps, and joins a newly fetched page
 * to the pages already stored. Both functions build new objects and leave their arguments
 * unchanged.
 */
import { isRecord } from '@/api/answers';
import type { ApiResponseBody } from '@/api/types';
import type { KcoinHistory } from '@/store/slices/loyalty';
import { transformHistoryKcoin, type ServerHistoryEntry } from '../records';

type ServerMonths = { key?: string[] | null; data?: Record<string, ServerHistoryEntry[] | undefined> | null };

/** An empty history may come as null, as an empty list or without its months. */
export type HistoryAnswer = ApiResponseBody<ServerMonths | never[] | null> & {
  totalTrx?: number;
  lastPage?: number;
};

export function historyOf({ data: answered, totalTrx = 0, lastPage }: HistoryAnswer): KcoinHistory {
  const sent: ServerMonths = isRecord(answered) ? answered : {};
  const key = sent.key ?? [];
  // Months follow the order of key. One that is listed without entries is skipped here but stays
  // in key, so a reader of key must expect gaps in data.
  const months = key.flatMap(month => {
    const entries = sent.data?.[month];
    return entries ? [[month, entries.map(transformHistoryKcoin)] as const] : [];
  });
  return { key, data: Object.fromEntries(months), total: totalTrx, lastPage };
}

export function joinHistories(stored: Partial<KcoinHistory>, page: KcoinHistory): KcoinHistory {
  const data = { ...stored.data };
  // A month cut by a page border keeps both parts, the stored entries first.
  for (const [month, entries] of Object.entries(page.data)) data[month] = [...(data[month] ?? []), ...entries];
  return {
    key: [...new Set([...(stored.key ?? []), ...page.key])],
    data,
    total: (stored.total ?? 0) + page.total,
    lastPage: page.lastPage,
  };
}
