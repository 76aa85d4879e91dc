/*
 * Turns an internal transaction into the object that the app receives. sentTransaction leads:
 * itemsOf pairs each item with its order line and catalogue product, and returns its sent form
 * with two flags, whether it is goods and whether it can still be bought. Those flags then settle
 * the order type and the repurchase mark of the whole transaction. Names and titles are chosen in
 * the caller's language on the way.
 */
import { serverTime, type Call, type SignedInCall } from '../../kit';
import { findProduct } from '../catalogue/products';
import { GB, type Product, type Words } from '../catalogue/types';
import { isOnOfferTo } from '../locationOffers/campaigns';
import { coinsFor } from '../loyalty/members';
import { mediaPicture } from '../media';
import { channelOf, findChannel } from '../payments/channels';
import type { Transaction } from './transactions';

/**
 * Only one quota is reported, in the order data, minutes, SMS: a product with both data and
 * minutes shows its data. With none of them the empty object adds no fields to the item.
 */
function quotaOf({ inLanguage }: Call, { gives: { data, minutes, sms, days } }: Product) {
  if (data) return { unit_type: 'data', quota: data / GB, validity: days };
  if (minutes) return { unit_type: 'voice', quota: `${minutes} ${inLanguage('Menit', 'Minutes')}`, validity: days };
  return sms ? { unit_type: 'sms', quota: `${sms} SMS`, validity: days } : {};
}

function shipmentOf(call: Call, { record, fee, airwayBill }: NonNullable<Transaction['parcel']>) {
  // "jne-reg" splits into company "jne" and service "reg", shown as "JNE REG"; the company part
  // alone also picks the icon.
  const [company, ...service] = (record.shipping_type ?? '').split('-');
  // Only the receiver's fields are passed on, and they lose their first prefix:
  // shipping_receiver_name is sent as receiver_name.
  const receiver = Object.entries(record).filter(([name]) => name.startsWith('shipping_receiver_'));
  return {
    shipping_courier: {
      courier: [
        company === 'gosend' ? 'GoSend' : company.toUpperCase(),
        ...service.map(word => word.toUpperCase()),
      ].join(' '),
      courier_price: fee,
      airway_bill: airwayBill,
      icon: mediaPicture(call, `courier-${company}`),
    },
    shipping: Object.fromEntries(receiver.map(([name, value]) => [name.replace('shipping_', ''), value])),
  };
}

/**
 * The Indonesian words come first in each pair, since the result is spread into inLanguage.
 */
function titleOf(planType: string, { id, en }: { id: string; en: string }): Words {
  if (planType === 'credit') return ['Isi Pulsa', 'Credit Top-up'];
  return planType === 'addon' ? [`Topping ${id}`, `${en} Topping`] : [id, en];
}

function itemsOf(call: SignedInCall, { items, lines, parcel }: Transaction) {
  return items.map(({ id, planType, title, price }, index) => {
    // Lines match items by position, so both arrays must keep the same order. Without lines, the
    // item's own id and type are enough for the lookup.
    const line = lines?.[index];
    const product = findProduct(line ?? { plan_id: id, plan_type: planType });
    const isOwnPackage = planType === 'package-byo';
    const picture = planType === 'credit' ? 'pay-pulsa' : product?.picture;
    const sent = {
      id,
      title: call.inLanguage(...titleOf(planType, title)),
      description: product ? call.inLanguage(...product.description) : '',
      image: picture ? mediaPicture(call, picture) : null,
      price,
      plan_type: isOwnPackage ? 'package' : planType,
      is_byop: isOwnPackage,
      charge_id: line?.charge_id ?? null,
      ...(product && quotaOf(call, product)),
      ...(product?.merchandise && {
        merchandise_id: product.merchandise.id,
        merchandise: { variant_id: line?.variant_id, status: 1, attribute: line?.merchandise?.attribute ?? [] },
        ...(parcel && shipmentOf(call, parcel)),
      }),
    };
    // An item that has left the catalogue, or that belongs to a flash sale, does not count as
    // sold, and one such item makes the whole transaction unrepeatable.
    const isSold = Boolean(product && !product.isFlashSale && isOnOfferTo(call.account, id));
    return { sent, isGoods: Boolean(product?.merchandise), isSold };
  });
}

/**
 * A method that findChannel does not know is sent as it stands, and a channel without an English
 * name uses its only name in both languages.
 */
function methodName({ inLanguage }: Call, method: string) {
  const code = findChannel(method);
  if (!code) return method;
  const { name, englishName = name } = channelOf(code);
  return inLanguage(name, englishName);
}

/** "03-2024" */
export const monthOf = ({ at }: Transaction) => serverTime(at).replace(/^(\d{4})-(\d\d).*/, '$2-$1');

export function sentTransaction(call: SignedInCall, transaction: Transaction) {
  // `total` is what was paid after the voucher. With a total of 90,000 and a voucher of 10,000,
  // total_price is sent as 100,000 and the voucher's payment as 90,000.
  const { orderId, at, status, total, voucher, gift } = transaction;
  const items = itemsOf(call, transaction);
  const hasGoods = items.some(item => item.isGoods);
  // Goods are bought again in their shop, not by an order that is made anew.
  const orderType = hasGoods ? 'purchase' : transaction.orderType;
  const isRepeatable = hasGoods || orderType === 'vodazo' || orderType === 'gifting';
  const time = serverTime(at);
  // KV-68482 leaves 68482, which serves as the numeric id and as the end of the invoice number.
  const number = orderId.replace(/\D/g, '');
  return {
    id: Number(number),
    order_id: orderId,
    invoice: `INV-${time.slice(0, 10).replaceAll('-', '')}-${number}`,
    order_type: orderType.toUpperCase(),
    status,
    date: time.replace(/\D/g, ''),
    date_string: time.replace(/^(\d{4})-(\d\d)-(\d\d)/, '$3-$2-$1'),
    payment_method: methodName(call, transaction.method),
    total_price: total + (voucher?.amount ?? 0),
    voucher: voucher?.amount ? { title: voucher.title, payment: total } : null,
    loyalty_point: (status === 'Success' && coinsFor(transaction)) || null,
    gifting_recipient_number: gift?.recipient ?? null,
    gifting_message: gift?.note ?? null,
    image: items[0]?.sent.image ?? null,
    is_repurchase: isRepeatable && items.every(item => item.isSold),
    is_nontelco: hasGoods,
    items: items.map(item => item.sent),
  };
}
