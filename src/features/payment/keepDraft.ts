import { setOrder } from '@/store/slices/order';
import { setSelectedVoucherPaymentDraft } from '@/store/slices/voucher';
import type { AppDispatch, RootState } from '@/store/types';
import { currentOrderId } from './paidCheck';
import type { Recreation } from './routeParams';

const choicesIn = ({ order: { draft } }: RootState): (Record<string, unknown> | null | undefined)[] => {
  const { bundle, bundleFS, addon, addonFS, credits, nontelco, phone, delivery, pickup } = draft;
  return [bundle, bundleFS, addon, addonFS, credits, nontelco, phone, delivery?.address, pickup];
};

/** Placing an order, and the end of a sale, only take things out of the draft. */
function hasChosenSince(sent: RootState, state: RootState) {
  const before = choicesIn(sent);
  return choicesIn(state).some((choice, place) =>
    Object.entries(choice ?? {}).some(([key, value]) => JSON.stringify(value) !== JSON.stringify(before[place]?.[key])),
  );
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
