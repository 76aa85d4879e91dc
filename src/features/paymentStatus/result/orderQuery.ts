import type { OrderDetail } from '@/store/slices/order';
import { ORDER_REQUEST_SIM } from '@/utils/constants';
import { PAYMENT_JENIUS } from '@/utils/constants/payment';
import {
  getOrderPaymentType,
  getStatusAutoRenewal,
  getStatusOrderGift,
  getStatusRequestGift,
  getStatusRequestGiftById,
} from '@/utils/orderStatus';

export interface Known {
  /** The order in the store, which may be an older one. */
  held: OrderDetail | null;
  /** The order that a notification opened the page with. */
  record: OrderDetail | null;
  draftId?: string;
  /** "isGifting" holds an id. It outlives the draft, which is emptied once the gift is paid. */
  hasGiftMark: boolean;
  isSimRequest: boolean;
}

type Headers = { order_type: string; order_id?: string; transaction_id?: string | number };

export type OrderQuery =
  | { source: 'order'; headers: Headers }
  | { source: 'notification'; transactionId: OrderDetail['id'] }
  | { source: 'record'; record: OrderDetail };

export const isJenius = (order?: OrderDetail | null) => getOrderPaymentType(order) === PAYMENT_JENIUS;

export const isGiftOrRequestId = (orderId?: string) =>
  getStatusOrderGift({ orderId }) || getStatusRequestGiftById({ orderId });

const isGift = ({ draftId, hasGiftMark }: Known) => getStatusOrderGift({ orderId: draftId }) || hasGiftMark;

const plainType = ({ held }: Known) => (getStatusAutoRenewal(held) ? 'autorenewal' : '');

function queryOf({ held, record }: Known, headers: Headers, isGiftRecord: boolean, isOpening = false): OrderQuery {
  if (!record) return { source: 'order', headers };
  if (getStatusAutoRenewal(held) || isJenius(held)) {
    return { source: 'order', headers: { ...headers, transaction_id: record.id } };
  }
  if (isGiftRecord) return { source: 'notification', transactionId: record.id };
  return isOpening ? { source: 'record', record } : { source: 'order', headers };
}

/** Not `orderTypeForPaidCheck`: the order in the store may be an older one, and a renewal by itself is a kind of its own. */
function orderTypeForResult(known: Known) {
  if (known.isSimRequest) return ORDER_REQUEST_SIM;
  if (getStatusRequestGift(known.held)) return 'request_gift';
  return isGift(known) ? 'gift' : plainType(known);
}

export type OrderPlan = { queries: OrderQuery[]; marksGift: boolean };

export function planOrderFetch(known: Known, isOpening: boolean): OrderPlan {
  const { held, draftId } = known;
  const headers = { order_type: orderTypeForResult(known), ...(isJenius(held) && draftId && { order_id: draftId }) };
  return {
    queries: [queryOf(known, headers, getStatusRequestGift(held) || isGift(known), isOpening)],
    marksGift: headers.order_type === 'gift',
  };
}

/** A gift is asked for twice; the last answer counts. */
export function planPaymentCheck(known: Known): OrderPlan {
  const { held, record, isSimRequest, hasGiftMark } = known;
  const isRequest = getStatusRequestGiftById(held);
  const isGiftRecord = isGiftOrRequestId(record?.order_id);
  if (isSimRequest || !(isRequest || isGift(known))) {
    const headers = { order_type: isSimRequest ? ORDER_REQUEST_SIM : plainType(known) };
    return { queries: [queryOf(known, headers, isGiftRecord)], marksGift: false };
  }
  const headers = { order_type: isRequest ? 'request_gift' : 'gift', transaction_id: held?.id };
  return {
    queries: [{ source: 'order', headers }, queryOf(known, headers, isGiftRecord)],
    marksGift: !(hasGiftMark && isRequest),
  };
}
