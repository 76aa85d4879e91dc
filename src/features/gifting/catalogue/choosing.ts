import { placeOrder } from '@/features/orders/placing/placeOrder';
import { isSwitchOn } from '@/features/settings/switches';
import { clearOrderDraft, orderAddOn, orderCredit, orderPackage, setGiftType, setOrder } from '@/store/slices/order';
import type { RootState, Thunk } from '@/store/types';
import { REQUEST_GIFT, SEND_GIFT } from '@/utils/constants/gifting';
import { getGiftOrderFee, postGiftOrder, postOrderRequestGift } from '../actions';
import { placeGift } from '../placing';

export interface GiftChoice {
  group: 'bundle' | 'addon' | 'credits';
  key: string | number;
  price: number;
  report: (isRequest: boolean) => void;
}

const setters = { bundle: orderPackage, addon: orderAddOn, credits: orderCredit };

interface Errand {
  isRequest: boolean;
  isEdit: boolean;
  /** See `placeGift`. */
  earlier?: string | null;
}

/** An empty type means sending. */
export const isRequestGift = ({ order }: RootState) => order.giftType === REQUEST_GIFT;

export const giftPayload = (state: RootState) =>
  isRequestGift(state) ? {} : { headers: { profile_id: state.order.giftDetail.profileID } };

export const hasGifting = ({ setting }: RootState) => isSwitchOn(setting.featureStatus, 'GIFTING');

/** Leaves the chosen item alone in the draft, and orders it as a gift or asks for it. */
export const orderGift =
  (choice: GiftChoice, { isRequest, isEdit, earlier }: Errand): Thunk =>
  async dispatch => {
    const { group, key, price, report } = choice;
    if (isEdit) dispatch(clearOrderDraft());
    dispatch(setOrder({ bundle: null, addon: null, credits: null, price: { bundle: 0, addon: 0, credits: 0 } }));
    dispatch(setters[group]({ data: { [key]: true }, price }));
    if (group === 'credits') await dispatch(getGiftOrderFee());

    report(isRequest);
    dispatch(setGiftType(isRequest ? REQUEST_GIFT : SEND_GIFT));
    const create = placeOrder('gift', { post: isRequest ? postOrderRequestGift : postGiftOrder });
    await dispatch(placeGift({ create }, earlier));
  };
