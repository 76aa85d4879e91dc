import { isRecord } from '@/api/answers';
import type { ApiResponseBody } from '@/api/types';
import type { KcoinHistory } from '@/store/slices/loyalty';
import { transformHistoryKcoin, type ServerHistoryEntry } from '../records';

type ServerMonths = { key: string[]; data: Record<string, ServerHistoryEntry[] | undefined> };

/** An empty history may come as null or as an empty list. */
export type HistoryAnswer = ApiResponseBody<ServerMonths | never[] | null> & {
  totalTrx?: number;
  lastPage?: number;
};

const noMonths: ServerMonths = { key: [], data: {} };

export function historyOf({ data: answered, totalTrx = 0, lastPage }: HistoryAnswer): KcoinHistory {
  const { key, data } = isRecord(answered) ? answered : noMonths;
  const months = key.flatMap(month => (data[month] ? [[month, data[month].map(transformHistoryKcoin)] as const] : []));
  return { key, data: Object.fromEntries(months), total: totalTrx, lastPage };
}

export function joinHistories(stored: Partial<KcoinHistory>, page: KcoinHistory): KcoinHistory {
  const data = { ...stored.data };
  for (const [month, entries] of Object.entries(page.data)) data[month] = [...(data[month] ?? []), ...entries];
  return {
    key: [...new Set([...(stored.key ?? []), ...page.key])],
    data,
    total: (stored.total ?? 0) + page.total,
    lastPage: page.lastPage,
  };
}
