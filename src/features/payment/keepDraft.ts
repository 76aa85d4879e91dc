import { setOrder } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { AppDispatch, RootState } from '@/store/types';
import { isEmpty } from '@/utils/values';
import { currentOrderId } from './paidCheck';
import type { Recreation } from './routeParams';

const choicesIn = ({ order: { draft } }: RootState) => {
  const { bundle, bundleFS, addon, addonFS, credits, nontelco, phone, delivery, pickup } = draft;
  return [bundle, bundleFS, addon, addonFS, credits, nontelco, phone, delivery?.address, pickup];
};

/** Placing an order writes the draft anew, and clears from it what the order doesn't carry. */
function hasChosenSince(sent: RootState, state: RootState) {
  const before = choicesIn(sent).map(choice => JSON.stringify(choice));
  return choicesIn(state).some((choice, place) => !isEmpty(choice) && JSON.stringify(choice) !== before[place]);
}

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
      !hasChosenSince(sent, state);
    if (!isSame || (recreation !== 'failed' && recreation !== 'unchecked')) return false;
    dispatch(setOrder(before.order.draft));
    dispatch(setSelectedVoucherPaymentDraft(before.voucher.selectedVoucherPaymentDraft));
    return true;
  };
