import { isSuccess } from '@/api/answers';
import { API } from '@/api/API';
import { underCover } from '@/api/underCover';
import { briefly, once } from '@/components';
import type { KstampHistoryEntry, KstampMerchandise } from '@/store/slices/kstamp';
import type { Thunk } from '@/store/types';
import { FAILED_REDEEM, SUCCESS_REDEEM } from '@/utils/constants';
import { newRows } from '@/utils/newRows';
import { getKstampMerchandise, postRedeemKstamp } from './actions';
import { transformHistoryKstamp, type ServerKstampHistory } from './records';

/** Stores nothing. */
const fetchNewestEntries = (): Thunk<KstampHistoryEntry[]> => async () => {
  const answer = await API.getKstampHistory<{ status: unknown } & ServerKstampHistory>({
    params: { limit: 10, position: 1 },
    isShowDefaultErrorPopup: false,
  });
  if (!isSuccess(answer)) throw answer;
  return transformHistoryKstamp(answer).data.flatMap(({ dataGroup }) => dataGroup);
};

const hasTraded = (price: number, before: KstampHistoryEntry[], now: KstampHistoryEntry[]) =>
  newRows(before, now).some(({ type, amount }) => type === 'redeem' && Math.abs(Number(amount)) === price);

/** Run it with `commit`. It answers `FAILED_REDEEM` when the item has run out, and rejects for any other refusal. */
export const trade =
  ({ merchandiseId, redeemAmount }: KstampMerchandise): Thunk<typeof SUCCESS_REDEEM | typeof FAILED_REDEEM> =>
  async (dispatch, getState) => {
    const result = await dispatch(
      once({
        deed: `trade:${merchandiseId}`,
        outlivesApp: true,
        act: postRedeemKstamp({ body: { merchandise_id: merchandiseId }, isShowDefaultErrorPopup: false }),
        look: fetchNewestEntries(),
        history: 'kStamp',
        goesUnseen: true,
        resultOf: (before, now) => (hasTraded(redeemAmount, before, now) ? SUCCESS_REDEEM : undefined),
      }),
    );
    if (result === SUCCESS_REDEEM) return result;

    await dispatch(underCover(briefly(getKstampMerchandise())));
    const { special, colabs } = getState().kstamp.merchandise;
    const item = [...special, ...colabs].find(other => other.merchandiseId === merchandiseId);
    if (item && item.availableStock > 0) throw new Error('The trade was refused');
    return result;
  };
