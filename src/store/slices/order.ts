import { SEND_GIFT, type REQUEST_GIFT } from '@/utils/constants/gifting';
import { createSlice } from '../createSlice';
import type { OpenRecord } from '../shapes';
import type { PickupPoint } from './pickup';

export type SelectionMap = Record<string, boolean>;

export type NonTelcoCartLine = OpenRecord & { id: string | number; selected?: OpenRecord };

export type OrderGroupValue<Data = SelectionMap | null> = { data: Data; price: number };

type PricedGroup = 'bundle' | 'addon' | 'credits' | 'bundleFS' | 'addonFS' | 'nontelco';

/** Whole rupiah. The order's total is the sum of every entry present. */
export type OrderPrice = Partial<Record<PricedGroup | 'bonus' | 'logistic', number>>;

export type OrderPayment = { type?: string; url?: string; vaNumber?: string; redirectUrl?: string };

export type OrderDelivery = { address: OpenRecord; logistic: OpenRecord };

type Basket = {
  bundle: SelectionMap | null;
  addon: SelectionMap | null;
  bundleFS: SelectionMap | null;
  addonFS: SelectionMap | null;
  nontelco: Record<string, NonTelcoCartLine> | null;
  price: OrderPrice | null;
};

export type OrderCart = Basket & { credit: SelectionMap | null };

export type OrderDraft = Basket & {
  credits: SelectionMap | null;
  phone: { msisdn: string; sessionId: string } | null;
  delivery: OrderDelivery | null;
  pickup: PickupPoint | null;
  payment: OrderPayment | null;
  voucher: OpenRecord | null;
  orderId?: string;
  autorenewal?: { itemId: number; price: number };
};

export type OrderDetail = OpenRecord & { change_payment?: boolean };

export type BonusDetail = { referral_code?: string; price?: number | string; desc_id?: string; desc_en?: string };

export type GiftDetail = {
  note: string;
  phone: string;
  creditFee: number;
  profileID: string;
  minBalanceAfterTransfer: number;
};

const emptyGroups: Basket = { bundle: null, addon: null, bundleFS: null, addonFS: null, nontelco: null, price: null };

type OrderState = {
  draft: OrderDraft;
  cart: OrderCart;
  detail: OrderDetail | null;
  giftDetail: GiftDetail;
  giftType: typeof SEND_GIFT | typeof REQUEST_GIFT | '';
  bonusDetail: BonusDetail | null;
  isGiftFromContacts: boolean;
  orderIdSelected: string | null;
};

const initial: OrderState = {
  draft: { ...emptyGroups, credits: null, phone: null, delivery: null, pickup: null, payment: null, voucher: null },
  cart: { ...emptyGroups, credit: null },
  detail: null,
  giftDetail: { note: '', phone: '', creditFee: 0, profileID: '', minBalanceAfterTransfer: 0 },
  giftType: SEND_GIFT,
  bonusDetail: null,
  isGiftFromContacts: false,
  orderIdSelected: null,
};

const changed = <Kind extends Basket>(basket: Kind, fields: Partial<Kind>, prices?: OrderPrice): Kind => ({
  ...basket,
  ...fields,
  price: prices ? { ...basket.price, ...prices } : basket.price,
});

const withDraft = (state: OrderState, fields: Partial<OrderDraft>, prices?: OrderPrice): OrderState => ({
  ...state,
  draft: changed(state.draft, fields, prices),
});

const withCart = (state: OrderState, fields: Partial<OrderCart>, prices?: OrderPrice): OrderState => ({
  ...state,
  cart: changed(state.cart, fields, prices),
});

const withGift = (state: OrderState, fields: Partial<GiftDetail>): OrderState => ({
  ...state,
  giftDetail: { ...state.giftDetail, ...fields },
});

const goodsOf = ({ nontelco, price }: Basket) => ({ nontelco, price: { nontelco: price?.nontelco ?? 0 } });

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

const draftGroup = <Group extends PricedGroup>(type: string, group: Group) =>
  slice.on<OrderGroupValue<OrderDraft[Group]>>(type, (state, { data, price }) =>
    withDraft(state, { [group]: data }, { [group]: price }),
  );

const cartGroup = <Group extends Exclude<keyof OrderCart, 'price'>>(type: string, group: Group) =>
  slice.on<OrderGroupValue<OrderCart[Group]>>(type, (state, { data, price }) =>
    withCart(state, { [group]: data }, { [group === 'credit' ? 'credits' : group]: price }),
  );

export const setOrder = slice.merge('SET_ORDER_DRAFT', 'draft');
export const orderPackage = draftGroup('ORDER_BUNDLE', 'bundle');
export const orderPackageRenew = draftGroup('ORDER_BUNDLE_RENEW', 'bundle');
export const orderAddOn = draftGroup('ORDER_ADD_ON', 'addon');
export const setOrderPackageFS = draftGroup('SET_ORDER_PACKAGE_FS', 'bundleFS');
export const setOrderAddonFS = draftGroup('SET_ORDER_ADD_ON_FS', 'addonFS');
export const orderCredit = draftGroup('ORDER_CREDITS', 'credits');
export const orderNonTelco = draftGroup('SET_ORDER_NONTELCO_TO_DRAFT', 'nontelco');
export const setBonusPrice = slice.on<number>('SET_BONUS_PRICE', (state, bonus) => withDraft(state, {}, { bonus }));
export const setOrderVoucher = slice.setEntry('SET_ORDER_VOUCHER', 'draft', 'voucher');
export const clearOrderVoucher = slice.onSignal('CLEAR_ORDER_VOUCHER', state => withDraft(state, { voucher: null }));
export const orderNumber = slice.setEntry('ORDER_NUMBER', 'draft', 'phone');
export const clearOrderNumber = slice.onSignal('CLEAR_ORDER_NUMBER', state => withDraft(state, { phone: null }));
export const orderDelivery = slice.on<{ delivery: OrderDelivery; price: number }>(
  'SET_ORDER_DELIVERY',
  (state, { delivery, price }) => withDraft(state, { delivery, pickup: null }, { logistic: price }),
);
export const clearOrderDelivery = slice.onSignal('CLEAR_ORDER_DELIVERY', state =>
  withDraft(state, { delivery: null }, { logistic: 0 }),
);
export const setOrderPickup = slice.on<PickupPoint>('SET_ORDER_PICKUP', (state, pickup) =>
  withDraft(state, { pickup, delivery: null }, { logistic: 0 }),
);
export const clearOrderPickup = slice.onSignal('CLEAR_ORDER_PICKUP', state => withDraft(state, { pickup: null }));
export const setOrderPayment = slice.on<OrderPayment>('SET_ORDER_PAYMENT', (state, payment) =>
  withDraft(state, { payment: { ...state.draft.payment, ...payment } }),
);
export const clearOrderDraft = slice.onSignal('CLEAR_ORDER_DRAFT', state => ({
  ...state,
  draft: { ...initial.draft, ...goodsOf(state.draft) },
}));
export const clearOrderDraftNonTelco = slice.onSignal('CLEAR_ORDER_NONTELCO_DRAFT', state =>
  withDraft(state, { nontelco: null }, { nontelco: 0 }),
);

export const setOrderBundleToCart = cartGroup('SET_ORDER_BUNDLE_TO_CART', 'bundle');
export const setOrderAddonToCart = cartGroup('SET_ORDER_ADDON_TO_CART', 'addon');
export const setOrderBundleFSToCart = cartGroup('SET_ORDER_BUNDLE_FS_TO_CART', 'bundleFS');
export const setOrderAddonFSToCart = cartGroup('SET_ORDER_ADDON_FS_TO_CART', 'addonFS');
export const setOrderCreditToCart = cartGroup('SET_ORDER_CREDIT_TO_CART', 'credit');
export const setOrderNonTelcoToCart = cartGroup('SET_ORDER_NONTELCO_TO_CART', 'nontelco');
export const clearCart = slice.onSignal('CLEAR_CART', state => ({
  ...state,
  cart: { ...initial.cart, ...goodsOf(state.cart) },
}));
export const clearCartNonTelco = slice.onSignal('CLEAR_NONTELCO_CART', state =>
  withCart(state, { nontelco: null }, { nontelco: 0 }),
);

// The draft too: checkout copies it back into the cart, and an ended offer would be charged.
export const clearOrderFS = slice.onSignal('CLEAR_ORDER_FS', state => {
  const groups = { bundleFS: null, addonFS: null };
  const prices = { bundleFS: 0, addonFS: 0 };
  return withDraft(withCart(state, groups, prices), groups, prices);
});

export const setOrderDetail = slice.set('SET_ORDER_DETAIL', 'detail');
export const clearOrderDetail = slice.clear('CLEAR_ORDER_DETAIL', 'detail');
export const setChangePayment = slice.setEntry('SET_CHANGE_PAYMENT', 'detail', 'change_payment');
export const setBonusDetail = slice.set('SET_BONUS_DETAIL', 'bonusDetail');
export const clearBonusDetail = slice.clear('CLEAR_BONUS_DETAIL', 'bonusDetail');
export const setOrderIdSelected = slice.set('SET_ORDER_ID_SELECTED', 'orderIdSelected');
export const clearOrderIdSelected = slice.clear('CLEAR_ORDER_ID_SELECTED', 'orderIdSelected');

export const setDetailGift = slice.on<Pick<GiftDetail, 'phone' | 'note'>>('SET_GIFT', (state, { phone, note }) =>
  withGift(state, { phone, note }),
);
export const setPhoneGift = slice.setEntry('SET_GIFT_PHONE', 'giftDetail', 'phone');
export const setCreditFeeGift = slice.setEntry('SET_GIFT_CREDIT_FEE', 'giftDetail', 'creditFee');
export const setGiftConfig = slice.on<Pick<GiftDetail, 'creditFee' | 'minBalanceAfterTransfer'>>(
  'SET_GIFT_CONFIG',
  (state, { creditFee, minBalanceAfterTransfer }) => withGift(state, { creditFee, minBalanceAfterTransfer }),
);
export const setPartyProfileID = slice.setEntry('SET_PROFILE_ID', 'giftDetail', 'profileID');
export const setGiftType = slice.set('SET_GIFT_TYPE', 'giftType');
export const setIsGiftFromContacts = slice.set('SET_IS_GIFT_FROM_CONTACTS', 'isGiftFromContacts');
export const clearDetailGift = slice.onSignal('CLEAR_GIFT', state => ({
  ...state,
  giftDetail: initial.giftDetail,
  giftType: '',
}));

export const clearOrder = slice.reset('CLEAR_ORDER');
