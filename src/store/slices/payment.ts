import { createSlice } from '../createSlice';
import type { Bilingual } from '../shapes';
import type { EwalletState } from './ewallet';
import type { OrderState } from './order';
import type { PaymentVoucher } from './voucher';

export type PaymentMethod = {
  type: string;
  name: string;
  /** The method's own payment endpoint. */
  url: string;
  image?: string;
  /** Markup. */
  description?: string;
  short_description?: string;
  order?: number;
  category?: { name: string; caption_id?: string; caption_en?: string };
  category_order?: number;
  group_name?: string;
  is_maintenance?: boolean | 'true' | 'false';
  is_error?: boolean;
  minimum_payment?: number;
  balance?: number | string | null;
  is_balance_sufficient?: boolean;
  is_promo?: boolean;
  promo_banner_color?: string;
  promo_text?: string;
  payment_type?: string;
  /** Ours, not the server's: the linked wallet of this type. */
  ewalletState?: EwalletState;
};

export type PaymentCategory = { title: Bilingual; category: string; payment: PaymentMethod[] };

export type LastPayment = {
  name: string;
  type: string;
  url: string;
  description?: string;
  paymentType?: string;
  image?: string;
  minimumPayment?: number;
  balance?: number | string | null;
  isMaintenance?: boolean;
  isBalanceSufficient?: boolean;
};

export type FlatPaymentList = Record<'va' | 'bank' | 'others', PaymentMethod[]>;

/** What an errand has to itself: its draft, its order, its gift and its voucher. The cart is the shop's, for all. */
export type ErrandRecord = { order: Omit<OrderState, 'cart'>; voucher: PaymentVoucher | null };

export type PaymentState = FlatPaymentList & {
  /** The errand whose record stands in the slices `order` and `voucher`, and the records of the others. */
  errands: { inView: number; others: Record<number, ErrandRecord> };
  categories: PaymentCategory[];
  isLoading: boolean;
  /** Oldest first. The server may keep only the newest of a shelf. Null stands for one whose answer was lost. */
  placed: { shelf: string; orderId: string | null; errand: number }[];
  /** The errand in which a page has last shown an order of what the shop's basket held. */
  basketErrand: number | null;
  /** The errand whose payment request is on its way. */
  requestErrand: number | null;
  /** When a change of method was last sent or answered. It calls off the number that its order waits on. */
  methodChangedAt: number;
};

const initial: PaymentState = {
  errands: { inView: 0, others: {} },
  va: [],
  bank: [],
  others: [],
  categories: [],
  isLoading: false,
  placed: [],
  basketErrand: null,
  requestErrand: null,
  methodChangedAt: 0,
};

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setPaymentList = slice.on<Partial<FlatPaymentList & Pick<PaymentState, 'categories'>>>(
  'SET_PAYMENT_LIST',
  (state, lists) => ({ ...state, ...lists }),
);
export const setPaymentListLoading = slice.set('SET_PAYMENT_LIST_LOADING', 'isLoading');
export const clearPaymentList = slice.clear('CLEAR_PAYMENT_LIST', 'va', 'bank', 'others', 'categories', 'isLoading');
export const notePlacedOrder = slice.on<Omit<PaymentState['placed'][number], 'errand'>>(
  'NOTE_PLACED_ORDER',
  (state, order) => ({ ...state, placed: [...state.placed, { ...order, errand: state.errands.inView }] }),
);
/** Its page shows what the basket held. */
export const noteBasketErrand = slice.onSignal('NOTE_BASKET_ERRAND', state => ({
  ...state,
  basketErrand: state.errands.inView,
}));
export const noteMethodChange = slice.set('NOTE_METHOD_CHANGE', 'methodChangedAt');
export const setRequestErrand = slice.set('SET_REQUEST_ERRAND', 'requestErrand');
