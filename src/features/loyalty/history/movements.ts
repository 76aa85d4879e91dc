import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import type { KcoinHistoryEntry } from '@/store/slices/loyalty';
import type { Thunk } from '@/store/types';
import { newRows } from '@/utils/newRows';
import { historyOf, type HistoryAnswer } from './pages';

/** Without the picture, whose address may change from one answer to the next. */
type Movement = Omit<KcoinHistoryEntry, 'image'>;

/** Stores and shows nothing. */
export const fetchNewestMovements = (): Thunk<Movement[]> => async () => {
  const answer = await API.getLoyaltyHistory<HistoryAnswer>({
    params: { page: 1, per_page: 10 },
    headers: { 'Api-Version': 2 },
    isShowDefaultErrorPopup: false,
  });
  if (!isSuccess(answer)) throw answer;
  const months = Object.values(historyOf(answer).data);
  return months.flat().map(({ activity, type, points, date }) => ({ activity, type, points, date }));
};

/** Without a number, any movement of this type will do. */
export const hasMoved = (type: Movement['type'], coins: number | undefined, before: Movement[], now: Movement[]) =>
  newRows(before, now).some(row => row.type === type && (coins === undefined || Math.abs(row.points) === coins));
