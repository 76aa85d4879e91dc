import { setOrder, type OrderDraft } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { AppDispatch, RootState } from '@/store/types';
import { currentOrderId } from './paidCheck';
import type { Recreation } from './routeParams';

const choices = [
  'bundle',
  'bundleFS',
  'addon',
  'addonFS',
  'credits',
  'nontelco',
  'phone',
  'delivery',
  'pickup',
] satisfies (keyof OrderDraft)[];

/**
 * After a change that has ended like this: while the old order stays, draft and voucher go on describing it. Answers whether it
 * does. Whoever has left, and chosen or ordered something else than what was `sent`, keeps that.
 */
export const keepDraftOf =
  (before: RootState, recreation: Recreation | undefined, sent = before) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const isSame =
      currentOrderId(state) === currentOrderId(before) &&
      state.profile.id === before.profile.id &&
      choices.every(choice => state.order.draft[choice] === sent.order.draft[choice]);
    if (!isSame || (recreation !== 'failed' && recreation !== 'unchecked')) return false;
    dispatch(setOrder(before.order.draft));
    dispatch(setSelectedVoucherPaymentDraft(before.voucher.selectedVoucherPaymentDraft));
    return true;
  };
