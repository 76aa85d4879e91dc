import type { ApiResponseBody } from '@/api/types';
import type { KcoinHistory } from '@/store/slices/loyalty';
import { transformHistoryKcoin, type ServerHistoryEntry } from '../records';

export type HistoryAnswer = ApiResponseBody<{
  key: string[];
  data: Record<string, ServerHistoryEntry[] | undefined>;
}> & {
  totalTrx?: number;
  lastPage?: number;
};

export function historyOf({ data: { key, data }, totalTrx = 0, lastPage }: HistoryAnswer): KcoinHistory {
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
