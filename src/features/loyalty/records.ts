/*
 * Completes a server entry in which any field may be missing or null: texts become empty, points
 * 0, and an entry without a type counts as 'spent'.
 */
import type { Bilingual } from '@/store/shapes';
import type { KcoinHistoryEntry } from '@/store/slices/loyalty';

export type ServerHistoryEntry = Partial<
  Record<`${'activity' | 'date'}_${keyof Bilingual}` | 'type' | 'image', string | null> & { points: number | null }
>;

export const transformHistoryKcoin = (entry: ServerHistoryEntry): KcoinHistoryEntry => ({
  activity: { id: entry.activity_id || '', en: entry.activity_en || '' },
  type: entry.type || 'spent',
  points: entry.points || 0,
  date: { id: entry.date_id || '', en: entry.date_en || '' },
  image: entry.image || '',
});
