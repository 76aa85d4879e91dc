import type { ProductId } from '@/store/catalogueRecords';
import type { TransactionHistory, TransactionItem, TransactionRecord } from '@/store/slices/transaction';
import { formatTime } from '@/utils/time';

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

type ReceiverPart = 'name' | 'number' | 'address' | 'city' | 'district' | 'subdistrict' | 'zipcode' | 'longlat';

type ServerAttribute = Sent<{ id: ProductId; history_id: ProductId; attribute_id: ProductId; attribute_value: string }>;

export type ServerTransactionItem = Sent<{
  id: ProductId;
  title: string;
  description: string;
  price: number;
  unit_type: string;
  quota: number | string;
  validity: number | string;
  charge_id: ProductId;
  is_byop: boolean;
  plan_type: string;
  merchandise_id: ProductId;
  merchandise: Sent<{
    variant_id: ProductId;
    status: number | string;
    delivery_status: number | string;
    attribute: ServerAttribute[];
  }>;
  shipping_courier: Sent<{ courier: string; courier_price: number | string; airway_bill: string; icon: string }>;
  shipping: Sent<Record<`receiver_${ReceiverPart}`, string>>;
}>;

export type ServerTransaction = Sent<{
  id: ProductId;
  invoice: string;
  order_id: string;
  payment_method: string;
  status: string;
  order_type: string;
  date_string: string;
  loyalty_point: number | string;
  gifting_message: string;
  gifting_recipient_number: string;
  total_price: number;
  image: string;
  voucher: Sent<{ title: string; payment: number }>;
  is_repurchase: boolean;
  is_nontelco: boolean;
  items: ServerTransactionItem[];
}>;

export type ServerHistory = {
  totalTrx?: number;
  lastPage?: number;
  data: { key: string[]; data: Record<string, ServerTransaction[]> };
};

/** In Jakarta's time on every phone, as the months of the list and the receipt are. */
function dateAsWritten(text: string, language: string) {
  const [day, clock = ''] = text.split(' ');
  const date = formatTime(day, 'DD MMM YYYY', language, 'DD-MM-YYYY');
  return date && clock ? `${date} - ${clock.slice(0, 5)} WIB` : date;
}

function goodsOf({ merchandise, merchandise_id }: ServerTransactionItem): TransactionItem['merchandise'] {
  if (!merchandise) return {};
  return {
    merchandiseId: merchandise_id ?? '',
    variantId: merchandise.variant_id ?? '',
    status: merchandise.status ?? 0,
    deliveryStatus: merchandise.delivery_status ?? 0,
    attribute: (merchandise.attribute ?? []).map(attribute => ({
      Id: attribute.id ?? 0,
      historyId: attribute.history_id ?? 0,
      attributeId: attribute.attribute_id ?? '',
      attributeValue: attribute.attribute_value ?? '',
    })),
  };
}

function transformItem(item: ServerTransactionItem): TransactionItem {
  const { shipping_courier: courier, shipping } = item;
  return {
    id: item.id ?? '',
    title: item.title ?? '',
    desc: item.description ?? '',
    price: item.price ?? '',
    unitType: item.unit_type ?? '',
    quota: item.quota ?? '',
    validity: item.validity ?? '',
    chargeId: item.charge_id ?? '',
    isBYOP: item.is_byop ?? '',
    planType: item.plan_type ?? '',
    merchandise: goodsOf(item),
    shippingCourier: {
      courier: courier?.courier ?? '',
      courierPrice: courier?.courier_price ?? '',
      airwayBill: courier?.airway_bill ?? '',
      icon: courier?.icon ?? '',
    },
    shipping: {
      receiverName: shipping?.receiver_name ?? '',
      receiverNumber: shipping?.receiver_number ?? '',
      receiverAddress: shipping?.receiver_address ?? '',
      receiverCity: shipping?.receiver_city ?? '',
      receiverDistrict: shipping?.receiver_district ?? '',
      receiverSubdistrict: shipping?.receiver_subdistrict ?? '',
      receiverZipcode: shipping?.receiver_zipcode ?? '',
      receiverLonglat: shipping?.receiver_longlat ?? '',
    },
  };
}

export const transformTransaction = (sent: ServerTransaction, language = 'id'): TransactionRecord => ({
  invoice: sent.invoice ?? '',
  orderId: sent.order_id ?? '',
  paymentMethod: sent.payment_method ?? '',
  status: sent.status?.toLowerCase() ?? '',
  orderType: sent.order_type?.toLowerCase() ?? '',
  date: dateAsWritten(sent.date_string ?? '', language),
  loyaltyPoint: sent.loyalty_point ?? '',
  giftingMessage: sent.gifting_message ?? '',
  giftingRecipientNumber: sent.gifting_recipient_number ?? '',
  totalPrice: sent.total_price ?? '',
  image: sent.image && /.png/i.test(sent.image) ? { uri: sent.image } : '',
  voucher: sent.voucher?.title ? { title: sent.voucher.title, price: sent.voucher.payment ?? '' } : null,
  isRepurchase: sent.is_repurchase ?? false,
  isNonTelco: sent.is_nontelco ?? false,
  items: (sent.items ?? []).map(transformItem),
});

/** Throws for an answer that lacks its months or a month's list. */
export function toHistoryPage({ data, totalTrx, lastPage }: ServerHistory, language: string): TransactionHistory {
  const entriesOf = (month: string) =>
    data.data[month].map(sent => ({ id: sent.id, data: transformTransaction(sent, language) }));
  return {
    key: [...new Set(data.key)],
    data: Object.fromEntries(data.key.map(month => [month, entriesOf(month)])),
    total: Number(totalTrx) || 0,
    lastPage: Number(lastPage),
  };
}

export const withPage = (history: TransactionHistory, page: TransactionHistory): TransactionHistory => ({
  key: [...new Set([...history.key, ...page.key])],
  data: {
    ...history.data,
    ...Object.fromEntries(page.key.map(month => [month, [...(history.data[month] ?? []), ...page.data[month]]])),
  },
  total: history.total + page.total,
  lastPage: page.lastPage,
});

export const recordsOf = ({ key, data }: TransactionHistory) =>
  key.flatMap(month => data[month].map(entry => entry.data));

export const byOrderId = (records: TransactionRecord[]) =>
  Object.fromEntries(records.filter(record => record.orderId).map(record => [record.orderId, record]));
