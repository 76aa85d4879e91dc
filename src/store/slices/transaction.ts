import type { ProductId } from '../catalogueRecords';
import { createSlice } from '../createSlice';

/** The empty text stands for what the server left out. */
type Amount = number | '';

export type TransactionGoods = {
  merchandiseId: ProductId;
  variantId: ProductId;
  status: number | string;
  deliveryStatus: number | string;
  attribute: { Id: ProductId; historyId: ProductId; attributeId: ProductId; attributeValue: string }[];
};

type ReceiverPart = 'Name' | 'Number' | 'Address' | 'City' | 'District' | 'Subdistrict' | 'Zipcode' | 'Longlat';

export type TransactionItem = {
  id: ProductId;
  title: string;
  desc: string;
  price: Amount;
  unitType: string;
  quota: number | string;
  /** Days. */
  validity: number | string;
  chargeId: ProductId;
  isBYOP: boolean | '';
  planType: string;
  /** Empty unless the item is goods. */
  merchandise: Partial<TransactionGoods>;
  shippingCourier: { courier: string; courierPrice: number | string; airwayBill: string; icon: string };
  shipping: Record<`receiver${ReceiverPart}`, string>;
};

export type TransactionRecord = {
  invoice: string;
  orderId: string;
  paymentMethod: string;
  /** In lower case, as is `orderType`. */
  status: string;
  orderType: string;
  /** "03 Mar 2024 - 21:45 WIB", in the language of the request. */
  date: string;
  loyaltyPoint: number | string;
  giftingMessage: string;
  giftingRecipientNumber: string;
  totalPrice: Amount;
  image: { uri: string } | '';
  /** Its `price` is what was paid with it, not what it took off. */
  voucher: { title: string; price: Amount } | null;
  isRepurchase: boolean;
  isNonTelco: boolean;
  items: TransactionItem[];
};

/** The `id` need not be unique. */
export type TransactionHistoryEntry = { id?: ProductId | null; data: TransactionRecord };

export type TransactionHistory = {
  /** Months as "MM-YYYY", in the order shown. */
  key: string[];
  data: Record<string, TransactionHistoryEntry[]>;
  total: number;
  lastPage: number;
};

type TransactionState = {
  history: TransactionHistory | null;
  rawHistory: Record<string, TransactionRecord> | null;
  lastThree: TransactionRecord[];
  selected: TransactionRecord | null;
};

const initial: TransactionState = { history: null, rawHistory: null, lastThree: [], selected: null };

const slice = createSlice(initial, { onLogout: 'reset' });
export default slice;

export const setTransactionHistory = slice.set('SET_TRANSACTION_HISTORY', 'history');
export const setRawTransactionHistory = slice.set('SET_RAW_TRANSACTION_HISTORY', 'rawHistory');
/** What is on show of them, a purchase's page or its row of the history, may have another status by now. */
export const setLastThreeTransaction = slice.on<TransactionRecord[]>(
  'SET_LAST_THREE_TRANSACTION',
  ({ history, selected, ...state }, lastThree) => {
    const newestOf = (record: TransactionRecord) =>
      lastThree.find(({ orderId }) => orderId && orderId === record.orderId) ?? record;
    const renewed = (entries: TransactionHistoryEntry[]) =>
      entries.map(entry => ({ ...entry, data: newestOf(entry.data) }));
    const months = Object.entries(history?.data ?? {}).map(([month, entries]) => [month, renewed(entries)]);
    return {
      ...state,
      lastThree,
      selected: selected && newestOf(selected),
      history: history && { ...history, data: Object.fromEntries(months) },
    };
  },
);
export const clearLastThreeTransaction = slice.clear('CLEAR_LAST_THREE_TRANSACTION', 'lastThree');
export const setSelectedTransaction = slice.set('SET_SELECTED_TRANSACTION', 'selected');
export const clearSelectedTransaction = slice.clear('CLEAR_SELECTED_TRANSACTION', 'selected');
