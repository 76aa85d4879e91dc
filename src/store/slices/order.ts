/*
 * Follows a purchase from the cart through the checkout draft to the server's order record, with
 * the details of a gift beside them. Cart and draft share the Basket shape, and their group
 * creators run through withCart or withDraft into changed, which stores a selection and its price
 * in one step so that the total stays right. Plans and goods are cleared separately: clearCart and
 * clearOrderDraft keep the goods, and their NonTelco counterparts remove just those. clearOrder
 * resets everything except the cart, whereas logout is set to reset the whole slice.
 */
import { SEND_GIFT, type REQUEST_GIFT } from '@/utils/constants/gifting';
import { createSlice } from '../createSlice';
import type { PickupPoint } from './pickup';

/**
 * A key may be present with false, so look at the values, not at the number of keys, to learn what
 * is chosen.
 */
export type SelectionMap = Record<string, boolean>;

export type ChosenAttribute = { attribute_id: string | number; attribute_value: string };

/** The variant of a piece of goods that a line buys. The weight is in grams. */
export type ChosenGoods = {
  sku: string;
  stock: number;
  weight: string | number;
  attribute: ChosenAttribute[];
  merchandise_id: string | number;
  variant_id: string | number;
};

export type NonTelcoCartLine = { id: string | number; selected: ChosenGoods };

/**
 * Selection and price travel together, so a group cannot be changed without its part of the total.
 */
export type OrderGroupValue<Data = SelectionMap | null> = { data: Data; price: number };

/**
 * Each name is a field of OrderDraft and an entry of OrderPrice alike, which lets draftGroup write
 * both with one name. A new group has to be added in all of these places.
 */
export type PricedGroup = 'bundle' | 'addon' | 'credits' | 'bundleFS' | 'addonFS' | 'nontelco';

/** Whole rupiah. The order's total is the sum of every entry present. */
export type OrderPrice = Partial<Record<PricedGroup | 'bonus' | 'logistic', number>>;

export type OrderPayment = { type?: string; url?: string; vaNumber?: string; redirectUrl?: string };

export type DeliveryAddress = {
  name: string;
  phone: string;
  address: string;
  latlong: string;
  zipCode: string;
  district: string;
  subDistrict: string;
  city: string;
  titleLatLong?: string;
  addressLatLong?: string;
};

/** Without a `type` no courier is chosen. The user pays `deliveryCost`; `shippingFee` is the courier's list price. */
export type ChosenCourier = {
  type?: string;
  shippingFee?: number;
  deliveryCost?: number;
  /** The weight of the goods that the price was asked for. */
  weight?: number;
  icon?: string;
  title?: string;
  duration?: string;
};

/**
 * The courier is required even when none is chosen; an empty object then stands for it.
 */
export type OrderDelivery = { address?: DeliveryAddress; logistic: ChosenCourier };

export type UserVoucherData = {
  id?: string | number;
  type?: string;
  promo_name?: string;
  voucher_code?: string;
  image?: string;
  title?: string;
  start_date?: string;
  end_date?: string;
  category?: string;
  /** "2" is a percentage of the items, anything else rupiah. */
  discount_value_type?: string | null;
  discount_value?: string | number | null;
  minimum_payment?: string | number;
  redeem_status?: string | number;
  validate_status?: string | number;
};

/** `code` is the server's verdict on the voucher for this order; one that was only just chosen has none. */
export type UserVoucher = { code?: number; data?: UserVoucherData | null };

/**
 * The part that cart and draft have in common, and all that changed and goodsOf rely on.
 */
type Basket = {
  bundle: SelectionMap | null;
  addon: SelectionMap | null;
  bundleFS: SelectionMap | null;
  addonFS: SelectionMap | null;
  /**
   * Holds whole lines with the chosen variant, not flags as the other groups do.
   */
  nontelco: Record<string, NonTelcoCartLine> | null;
  price: OrderPrice | null;
};

/**
 * The credit selection is called credit here and credits in the draft, while its price entry is
 * credits in both. Code that copies one into the other has to rename the field.
 */
export type OrderCart = Basket & {
  credit: SelectionMap | null;
  /** Its plans and credit have been ordered. What has changed since may not be in that order. */
  isOrdered?: boolean;
};

export type OrderDraft = Basket & {
  credits: SelectionMap | null;
  phone: { msisdn: string; sessionId: string } | null;
  delivery: OrderDelivery | null;
  pickup: PickupPoint | null;
  payment: OrderPayment | null;
  voucher: UserVoucher | null;
  orderId?: string;
  autorenewal?: { itemId: number; price: number };
  /** Chosen in an earlier run of the app, before the login that the user now goes on with. */
  isTakenUp?: boolean;
};

/** A flag as the server sends it: true, 1 or "1". */
type Flag = boolean | number | string | null;

export type OrderDetailItem = {
  plan_id: string | number;
  plan_type: string;
  plan_name: string;
  plan_price: number;
  plan_description?: string | null;
  is_flash_sale?: Flag;
  is_special_package?: Flag | string;
  is_nontelco?: Flag;
  merchandise?: ChosenGoods | null;
};

/** The line of a package of one's own making. */
export type OwnPackageItem = OrderDetailItem & {
  charge_id?: string | null;
  data?: number | string;
  validity?: number | string;
};

export type PaymentRow = { payment_type: string; payment_code?: string | null };

export type OrderShipping = {
  status?: string | null;
  pickup_date?: string | null;
  air_way_bills?: string | null;
  pin?: string | null;
  store_code?: string;
  store_sla?: string | number;
};

export type ServerGift = {
  gift_type?: string;
  /** Party A pays, party B receives. */
  a_party_msisdn?: string;
  a_party_name?: string | null;
  b_party_msisdn?: string;
  b_party_name?: string | null;
  /** Party A's number, in the record of a request. */
  msisdn?: string;
  phone?: string;
  note?: string | null;
  request_id?: string | number;
  request_status?: string;
  is_credit_transfer?: Flag;
  is_btb?: Flag;
  package_id?: string | number;
  admin_fee?: number;
  denomination?: number;
};

/**
 * requestID stands beside the server's request_id as a field of its own, so setting one does not
 * set the other.
 */
export type OrderGift = ServerGift & { planName?: string; planPrice?: number; requestID?: string | number };

/**
 * Combined with "from" and "receiver" into the field names of ServerOrder, such as
 * shipping_from_city and shipping_receiver_city. A part added here adds a field for both sides.
 */
type AddressPart = 'city' | 'name' | 'number' | 'address' | 'longlat' | 'zipcode' | 'district' | 'subdistrict';

/** Null and absent differ here: see `utils/orderStatus`. */
export type ServerOrder = Partial<Record<`shipping_${'from' | 'receiver'}_${AddressPart}`, string | null>> & {
  id?: string | number;
  order_id: string;
  bss_order_id?: string | null;
  user_id?: string | number;
  user?: { phone?: string | null } | null;
  /** The number that a join order buys; null for an order on the active one. */
  msisdn: string | null;
  session_id?: string | null;
  change_sim?: Flag;
  change_payment?: Flag;
  change_delivery?: Flag;
  referral_code?: string | null;
  benefit_type?: string | null;
  created_at?: string;
  updated_at?: string | null;
  expiration_time?: string | null;
  payment_trxid?: string | null;
  payment_type?: string | null;
  payment_date?: string | null;
  payment_status?: string | null;
  payment_description?: string | null;
  item_amount?: number;
  /** With the voucher taken off. */
  payment_amount: number;
  shipping_fee?: number | null;
  delivery_cost?: number | null;
  user_simcard_price?: number | null;
  shipping_type?: string | null;
  shipping_date?: string | null;
  pay_on_premise?: Flag;
  booth_id?: string | number | null;
  booth_type?: string | null;
  is_outlet?: Flag;
  is_flash_sale?: Flag;
  is_autorenewal?: Flag;
  is_gifting?: Flag;
  is_adjust_event?: Flag;
  /** The package can be activated in one area only. */
  is_lbo?: Flag;
  gift?: ServerGift | null;
};

/**
 * The gift is taken out and declared anew, because here it may also carry the plan's name and
 * price.
 */
export type OrderDetail = Omit<ServerOrder, 'gift'> & {
  items: OrderDetailItem[];
  /** The last row is the current method. */
  payment?: PaymentRow[];
  isExpired?: number;
  display?: { admin_fee?: string | number | null };
  /** Seconds left to pay. */
  countdown?: number;
  serverTime?: string;
  order_shipping?: OrderShipping;
  bonus_detail?: BonusDetail;
  benefitType?: string;
  voucher?: UserVoucher | null;
  gift?: OrderGift | null;
  simcard_price?: number;
  isAvailNonTelco?: boolean;
  dataNonTelco?: OrderDetailItem[];
};

export type BonusDetail = {
  id?: string | number;
  type?: string;
  package_id?: string | number;
  referral_code?: string | null;
  price?: number | string;
  name_id?: string;
  name_en?: string;
  desc_id?: string;
  desc_en?: string;
  created_at?: string;
  updated_at?: string;
};

export type GiftDetail = {
  note: string;
  phone: string;
  /** Null until the server has named the fee of this gift. */
  creditFee: number | null;
  profileID: string;
  minBalanceAfterTransfer: number;
};

/**
 * Null marks a group as not chosen. Draft and cart both start from a copy of this.
 */
const emptyGroups: Basket = { bundle: null, addon: null, bundleFS: null, addonFS: null, nontelco: null, price: null };

export type OrderState = {
  draft: OrderDraft;
  cart: OrderCart;
  detail: OrderDetail | null;
  giftDetail: GiftDetail;
  /**
   * Starts as SEND_GIFT but is empty after clearDetailGift, so readers must allow for an empty
   * type.
   */
  giftType: typeof SEND_GIFT | typeof REQUEST_GIFT | '';
  bonusDetail: BonusDetail | null;
  isGiftFromContacts: boolean;
  orderIdSelected: string | null;
  /** The package of a redeemed reward. The server does not name the order that it makes of it. */
  rewardPackage: string | number | null;
};

const initial: OrderState = {
  draft: { ...emptyGroups, credits: null, phone: null, delivery: null, pickup: null, payment: null, voucher: null },
  cart: { ...emptyGroups, credit: null },
  detail: null,
  giftDetail: { note: '', phone: '', creditFee: null, profileID: '', minBalanceAfterTransfer: 0 },
  giftType: SEND_GIFT,
  bonusDetail: null,
  isGiftFromContacts: false,
  orderIdSelected: null,
  rewardPackage: null,
};

/**
 * Copies the basket with new fields and lays new prices over the old ones: { bundle: 50000 } with
 * { logistic: 9000 } gives both entries, a total of 59000. A null price spreads to nothing, so the
 * first price needs no special case. Because price is written last, one passed within fields is
 * ignored; it has to come in as prices. Without prices the old price object is kept as it is.
 */
const changed = <Kind extends Basket>(basket: Kind, fields: Partial<Kind>, prices?: OrderPrice): Kind => ({
  ...basket,
  ...fields,
  price: prices ? { ...basket.price, ...prices } : basket.price,
});

/**
 * Replaces the draft alone; the cart stays the same object, so readers of the cart see no change.
 */
const withDraft = (state: OrderState, fields: Partial<OrderDraft>, prices?: OrderPrice): OrderState => ({
  ...state,
  draft: changed(state.draft, fields, prices),
});

const withCart = (state: OrderState, fields: Partial<OrderCart>, prices?: OrderPrice): OrderState => ({
  ...state,
  cart: changed(state.cart, fields, prices),
});

/**
 * Lays the given fields over the gift, so any field that must not survive has to be named with its
 * empty value.
 */
const withGift = (state: OrderState, fields: Partial<GiftDetail>): OrderState => ({
  ...state,
  giftDetail: { ...state.giftDetail, ...fields },
});

/**
 * Picks out the goods and their price, for clears that remove all the rest. Prices of { bundle:
 * 50000, nontelco: 20000 } become { nontelco: 20000 }, and a basket without prices gets {
 * nontelco: 0 } instead of null.
 */
const goodsOf = ({ nontelco, price }: Basket) => ({ nontelco, price: { nontelco: price?.nontelco ?? 0 } });

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

/**
 * Makes a creator for one group of the draft. The group's name serves as the key for both the
 * selection and its price, and the type parameter ties the data to that field. A new price
 * replaces the old entry and is not added to it, so callers pass the price of the whole group.
 */
const draftGroup = <Group extends PricedGroup>(type: string, group: Group) =>
  slice.on<OrderGroupValue<OrderDraft[Group]>>(type, (state, { data, price }) =>
    withDraft(state, { [group]: data }, { [group]: price }),
  );

/**
 * The cart's counterpart of draftGroup. Its credit field is priced under credits, the entry that
 * the draft uses too; a second name would let credit count twice once prices of both are combined.
 * Price and isOrdered are excluded because they are no selections.
 */
const cartGroup = <Group extends Exclude<keyof OrderCart, 'price' | 'isOrdered'>>(type: string, group: Group) =>
  slice.on<OrderGroupValue<OrderCart[Group]>>(type, (state, { data, price }) =>
    withCart(state, { [group]: data }, { [group === 'credit' ? 'credits' : group]: price }),
  );

/**
 * Goes through merge and not through changed, so nothing here pairs a selection with its price;
 * the caller has to see to both.
 */
export const setOrder = slice.merge('SET_ORDER_DRAFT', 'draft');
export const orderPackage = draftGroup('ORDER_BUNDLE', 'bundle');
/**
 * Writes the same bundle and price as orderPackage under another action type, so whichever comes
 * last wins.
 */
export const orderPackageRenew = draftGroup('ORDER_BUNDLE_RENEW', 'bundle');
export const orderAddOn = draftGroup('ORDER_ADD_ON', 'addon');
export const setOrderPackageFS = draftGroup('SET_ORDER_PACKAGE_FS', 'bundleFS');
export const setOrderAddonFS = draftGroup('SET_ORDER_ADD_ON_FS', 'addonFS');
export const orderCredit = draftGroup('ORDER_CREDITS', 'credits');
export const orderNonTelco = draftGroup('SET_ORDER_NONTELCO_TO_DRAFT', 'nontelco');
/**
 * The bonus has a price entry but no selection in the basket, hence the empty fields.
 */
export const setBonusPrice = slice.on<number>('SET_BONUS_PRICE', (state, bonus) => withDraft(state, {}, { bonus }));
export const setOrderVoucher = slice.setEntry('SET_ORDER_VOUCHER', 'draft', 'voucher');
/**
 * No price changes along with it, since OrderPrice has no entry for a voucher.
 */
export const clearOrderVoucher = slice.onSignal('CLEAR_ORDER_VOUCHER', state => withDraft(state, { voucher: null }));
export const orderNumber = slice.setEntry('ORDER_NUMBER', 'draft', 'phone');
export const clearOrderNumber = slice.onSignal('CLEAR_ORDER_NUMBER', state => withDraft(state, { phone: null }));
/**
 * Delivery and pickup exclude each other, so choosing one sets the other to null. The price given
 * here is what counts in the total; it is not read from the courier's deliveryCost, so the caller
 * has to keep them equal.
 */
export const orderDelivery = slice.on<{ delivery: OrderDelivery; price: number }>(
  'SET_ORDER_DELIVERY',
  (state, { delivery, price }) => withDraft(state, { delivery, pickup: null }, { logistic: price }),
);
/**
 * The price goes to 0 together with the address, or the total would still charge for a courier.
 */
export const clearOrderDelivery = slice.onSignal('CLEAR_ORDER_DELIVERY', state =>
  withDraft(state, { delivery: null }, { logistic: 0 }),
);
/**
 * Drops the courier and its price: a bundle of 50000 with delivery of 9000 goes from 59000 back to
 * 50000.
 */
export const setOrderPickup = slice.on<PickupPoint>('SET_ORDER_PICKUP', (state, pickup) =>
  withDraft(state, { pickup, delivery: null }, { logistic: 0 }),
);
/**
 * Leaves the prices alone, because setOrderPickup has already put logistic at 0.
 */
export const clearOrderPickup = slice.onSignal('CLEAR_ORDER_PICKUP', state => withDraft(state, { pickup: null }));
/**
 * Laid over the earlier payment, so type and url may come one after the other. A vaNumber from the
 * former method stays unless the new payment names it.
 */
export const setOrderPayment = slice.on<OrderPayment>('SET_ORDER_PAYMENT', (state, payment) =>
  withDraft(state, { payment: { ...state.draft.payment, ...payment } }),
);
/**
 * Starting from initial also removes the optional orderId, autorenewal and isTakenUp, which a list
 * of nulls could miss. The goods and their price stay; the bonus and logistic prices go.
 */
export const clearOrderDraft = slice.onSignal('CLEAR_ORDER_DRAFT', state => ({
  ...state,
  draft: { ...initial.draft, ...goodsOf(state.draft) },
}));
/**
 * The reverse of clearOrderDraft: goods and their price go, while plans, delivery and the
 * remaining prices stay.
 */
export const clearOrderDraftNonTelco = slice.onSignal('CLEAR_ORDER_NONTELCO_DRAFT', state =>
  withDraft(state, { nontelco: null }, { nontelco: 0 }),
);

export const setOrderBundleToCart = cartGroup('SET_ORDER_BUNDLE_TO_CART', 'bundle');
export const setOrderAddonToCart = cartGroup('SET_ORDER_ADDON_TO_CART', 'addon');
export const setOrderBundleFSToCart = cartGroup('SET_ORDER_BUNDLE_FS_TO_CART', 'bundleFS');
export const setOrderAddonFSToCart = cartGroup('SET_ORDER_ADDON_FS_TO_CART', 'addonFS');
export const setOrderCreditToCart = cartGroup('SET_ORDER_CREDIT_TO_CART', 'credit');
export const setOrderNonTelcoToCart = cartGroup('SET_ORDER_NONTELCO_TO_CART', 'nontelco');
// Who compares carts has to find one that was ordered before unchanged.
export const noteCartOrdered = slice.onSignal('NOTE_CART_ORDERED', state =>
  state.cart.isOrdered ? state : withCart(state, { isOrdered: true }),
);
/**
 * Plans and credit go and goods stay. isOrdered goes as well, as the initial cart lacks it; the
 * cart's group setters leave that flag as it is.
 */
export const clearCart = slice.onSignal('CLEAR_CART', state => ({
  ...state,
  cart: { ...initial.cart, ...goodsOf(state.cart) },
}));
export const clearCartNonTelco = slice.onSignal('CLEAR_NONTELCO_CART', state =>
  withCart(state, { nontelco: null }, { nontelco: 0 }),
);

// The draft too: checkout copies it back into the cart, and an ended offer would be charged.
export const clearOrderFS = slice.onSignal('CLEAR_ORDER_FS', state => {
  // The same two groups serve cart and draft, so both lose the same offers.
  const groups = { bundleFS: null, addonFS: null };
  // The zeros are needed because changed lays prices over the old ones: an entry left out here
  // would keep its amount in the total.
  const prices = { bundleFS: 0, addonFS: 0 };
  // The draft is changed on the result of withCart. Starting again from state would lose the
  // change to the cart.
  return withDraft(withCart(state, groups, prices), groups, prices);
});

export const setOrderDetail = slice.set('SET_ORDER_DETAIL', 'detail');
export const clearOrderDetail = slice.clear('CLEAR_ORDER_DETAIL', 'detail');
export const setChangePayment = slice.setEntry('SET_CHANGE_PAYMENT', 'detail', 'change_payment');
export const setBonusDetail = slice.set('SET_BONUS_DETAIL', 'bonusDetail');
export const clearBonusDetail = slice.clear('CLEAR_BONUS_DETAIL', 'bonusDetail');
export const setOrderIdSelected = slice.set('SET_ORDER_ID_SELECTED', 'orderIdSelected');
/**
 * The reward package goes too, so that it cannot be taken for part of the order selected next.
 */
export const clearOrderIdSelected = slice.clear('CLEAR_ORDER_ID_SELECTED', 'orderIdSelected', 'rewardPackage');
export const setRewardPackage = slice.set('SET_REWARD_PACKAGE', 'rewardPackage');

/**
 * The fee returns to null because it was named for the gift before. profileID is not touched and
 * has to be set anew for another receiver.
 */
export const setDetailGift = slice.on<Pick<GiftDetail, 'phone' | 'note'>>('SET_GIFT', (state, { phone, note }) =>
  withGift(state, { phone, note, creditFee: null }),
);
/**
 * Changes the number alone. Unlike setDetailGift it leaves creditFee as it was, so a fee already
 * held may belong to the former number.
 */
export const setPhoneGift = slice.setEntry('SET_GIFT_PHONE', 'giftDetail', 'phone');
export const setCreditFeeGift = slice.setEntry('SET_GIFT_CREDIT_FEE', 'giftDetail', 'creditFee');
/**
 * Picks out the two fields by name, so anything else in the payload does not end up in the gift.
 */
export const setGiftConfig = slice.on<Pick<GiftDetail, 'creditFee' | 'minBalanceAfterTransfer'>>(
  'SET_GIFT_CONFIG',
  (state, { creditFee, minBalanceAfterTransfer }) => withGift(state, { creditFee, minBalanceAfterTransfer }),
);
export const setPartyProfileID = slice.setEntry('SET_PROFILE_ID', 'giftDetail', 'profileID');
export const setGiftType = slice.set('SET_GIFT_TYPE', 'giftType');
export const setIsGiftFromContacts = slice.set('SET_IS_GIFT_FROM_CONTACTS', 'isGiftFromContacts');
/**
 * The type becomes empty rather than going back to SEND_GIFT, and isGiftFromContacts keeps its
 * value.
 */
export const clearDetailGift = slice.onSignal('CLEAR_GIFT', state => ({
  ...state,
  giftDetail: initial.giftDetail,
  giftType: '',
}));

// The cart belongs to the shop.
export const clearOrder = slice.onSignal('CLEAR_ORDER', ({ cart }) => ({ ...initial, cart }));
