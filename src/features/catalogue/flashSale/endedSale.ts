import { useEffect } from 'react';
import { showPopup, useHasFocus } from '@/components';
import type { ProductId } from '@/store/catalogueRecords';
import type { ValueAction } from '@/store/createSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearDataFlashSale, type FlashSaleItem } from '@/store/slices/flashsale';
import {
  setOrderAddonFS,
  setOrderAddonFSToCart,
  setOrderBundleFSToCart,
  setOrderPackageFS,
  type OrderGroupValue,
  type SelectionMap,
} from '@/store/slices/order';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { getDiffTimeFromNow } from '@/utils/dates';
import { ownEntry } from '@/utils/values';
import { pricedGroup } from '../detail/steps';

export const isSaleOver = ({ flashsale: { banner } }: RootState) =>
  banner.length === 0 || getDiffTimeFromNow(banner[0].endFSTime) <= 0;

/** A topping's record while the campaign sells it. Before the opening, and once it is gone there, it is an ordinary one. */
export function toppingOnSale(state: RootState, id: ProductId) {
  const { banner, toppingDataFS } = state.flashsale;
  const hasOpened = !isSaleOver(state) && getDiffTimeFromNow(banner[0].startFSTime) <= 0;
  const item = hasOpened ? ownEntry(toppingDataFS, String(id)) : undefined;
  return item?.remainingItem ? item : undefined;
}

function withoutEnded(
  selection: SelectionMap | null,
  records: Record<string, FlashSaleItem>,
  write: (group: OrderGroupValue) => ValueAction<OrderGroupValue>,
) {
  const entries = Object.entries(selection ?? {});
  const kept = entries.filter(([key]) => Object.hasOwn(records, key));
  return kept.length < entries.length ? [write(pricedGroup(Object.fromEntries(kept), records))] : [];
}

/** Without its record a chosen item would count in the total and could not be removed. */
const removals = ({ order: { cart, draft }, flashsale: { packageDataFS, toppingDataFS } }: RootState) => [
  ...withoutEnded(cart.bundleFS, packageDataFS, setOrderBundleFSToCart),
  ...withoutEnded(cart.addonFS, toppingDataFS, setOrderAddonFSToCart),
  ...withoutEnded(draft.bundleFS, packageDataFS, setOrderPackageFS),
  ...withoutEnded(draft.addonFS, toppingDataFS, setOrderAddonFS),
];

export const hasEndedOffer = (state: RootState) => state.flashsale.isKnown && removals(state).length > 0;

/** Takes out what the campaign no longer sells, which is all of it once the campaign has gone. */
export const dropEndedSale = () => (dispatch: AppDispatch, getState: () => RootState) => {
  for (const removal of removals(getState())) dispatch(removal);
};

const notices = {
  over: {
    title: 'flashsale.popupTimeUp.title',
    desc: 'flashsale.popupTimeUp.desc',
    leftButtonTitle: 'flashsale.popupTimeUp.button',
  },
  soldOut: {
    title: 'flashsale.popupSoldOut.title',
    desc: 'flashsale.popupSoldOut.desc',
    leftButtonTitle: 'flashsale.button.okay',
  },
} as const;

/** Says that the sale is over or, while it goes on, that an item is sold out. */
export const showSaleEnd = () => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(showPopup(notices[isSaleOver(getState()) ? 'over' : 'soldOut']));

/** Says so when the basket has lost something. A draft may be that of an earlier order. */
export const clearEndedOffers = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { cart } = getState().order;
  dispatch(dropEndedSale());
  if (getState().order.cart !== cart) dispatch(showSaleEnd());
};

/** For a page with a basket, once the campaign has loaded. */
export function useSaleInBasket(isLoading: boolean, drop: typeof dropEndedSale) {
  const dispatch = useAppDispatch();
  const hasEnded = useAppSelector(hasEndedOffer);
  const isDue = useHasFocus() && hasEnded && !isLoading;
  useEffect(() => {
    if (isDue) dispatch(drop());
  }, [dispatch, drop, isDue]);
}

export const endSale = (): Thunk => async (dispatch, getState) => {
  if (isSaleOver(getState())) dispatch(clearDataFlashSale());
  dispatch(dropEndedSale());
  dispatch(showSaleEnd());
};
