import type { RequestPayload } from '@/api/types';
import { underCover } from '@/api/underCover';
import { aside, briefly, once } from '@/components';
import type { CreatedOrder } from '@/features/orders/actions';
import { orderAnew, tellingOfVoucher } from '@/features/orders/placing/orderAnew';
import { placeOrder } from '@/features/orders/placing/placeOrder';
import { mindingPrices, tellPrice } from '@/features/orders/placing/todaysPrices';
import { replaceOrder } from '@/features/payment/recreation';
import { isSwitchOn } from '@/features/settings/switches';
import { clearOrderDraft, orderAddOn, orderCredit, orderPackage, setGiftType } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { REQUEST_GIFT, SEND_GIFT } from '@/utils/constants/gifting';
import { internationalNumber } from '@/utils/phoneNumbers';
import { getGiftOrderFee, getValidateNumber, postGiftOrder, postOrderRequestGift } from '../actions';

export interface GiftChoice {
  group: 'bundle' | 'addon' | 'credits';
  key: string | number;
  price: number;
  report: (isRequest: boolean) => void;
  /** Brings the list anew that it was chosen from. */
  loadPrices: Thunk<unknown>;
}

const setters = { bundle: orderPackage, addon: orderAddOn, credits: orderCredit };

/** An empty type means sending. */
export const isRequestGift = ({ order }: RootState) => order.giftType === REQUEST_GIFT;

export const giftPayload = (state: RootState) =>
  isRequestGift(state) ? {} : { headers: { profile_id: state.order.giftDetail.profileID || undefined } };

export const hasGifting = ({ setting }: RootState) => isSwitchOn(setting.featureStatus, 'GIFTING');

/** A friend can be asked once a day. The form has refused a number that had been asked before. */
const askOnce =
  (payload: RequestPayload): Thunk<CreatedOrder> =>
  (dispatch, getState) => {
    const msisdn = internationalNumber(getState().order.giftDetail.phone);
    return dispatch(
      once<CreatedOrder, boolean>({
        deed: `askForGift:${msisdn}`,
        act: postOrderRequestGift({ ...payload, isShowDefaultErrorPopup: false }),
        look: async dispatch =>
          (await dispatch(getValidateNumber({ params: { msisdn, gift_type: 'request' } }))).alreadyRequestToThisNum,
        resultOf: (wasAsked, isAsked) => (isAsked && !wasAsked ? {} : undefined),
      }),
    );
  };

/** Leaves the chosen item alone in the draft, and orders it as a gift or asks for it. */
export function orderGift(choice: GiftChoice, { isRequest, isEdit }: { isRequest: boolean; isEdit: boolean }) {
  const order: Thunk = underCover(async dispatch => {
    const { group, key, price, report } = choice;
    dispatch(clearOrderDraft());
    dispatch(setters[group]({ data: { [key]: true }, price }));
    // The payment page asks again for one that does not come.
    if (group === 'credits') void dispatch(aside(getGiftOrderFee()));

    report(isRequest);
    dispatch(setGiftType(isRequest ? REQUEST_GIFT : SEND_GIFT));
    const create = placeOrder('gift', { post: isRequest ? askOnce : postGiftOrder });
    if (isEdit) await dispatch(replaceOrder({ create }));
    else await dispatch(create);
  });
  const atListedPrice = mindingPrices(order, { load: briefly(choice.loadPrices), ifChanged: tellPrice });
  return isEdit ? atListedPrice : tellingOfVoucher('gift', orderAnew(atListedPrice));
}
