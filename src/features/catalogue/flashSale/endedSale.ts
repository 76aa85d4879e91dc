import { showPopup } from '@/components';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { clearOrderFS } from '@/store/slices/order';
import type { AppDispatch, RootState, Thunk } from '@/store/types';

const lacksRecord = (selection: object | null, records: object) =>
  Object.keys(selection ?? {}).some(key => !Object.hasOwn(records, key));

/** Without its record a chosen item would count in the total and could not be removed. */
export const hasEndedOffer = ({ order: { cart, draft }, flashsale }: RootState) =>
  [cart, draft].some(
    ({ bundleFS, addonFS }) =>
      lacksRecord(bundleFS, flashsale.packageDataFS) || lacksRecord(addonFS, flashsale.toppingDataFS),
  );

export const dropEndedSale = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (hasEndedOffer(getState())) dispatch(clearOrderFS());
};

export const showTimeUp = () =>
  showPopup({
    title: 'flashsale.popupTimeUp.title',
    desc: 'flashsale.popupTimeUp.desc',
    leftButtonTitle: 'flashsale.popupTimeUp.button',
  });

export const endSale = (): Thunk => async dispatch => {
  dispatch(clearDataFlashSale());
  dispatch(dropEndedSale());
  dispatch(showTimeUp());
};
