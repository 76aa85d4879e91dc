import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import type { OrderDetail, OrderGift } from '@/store/slices/order';
import type {
  EXPIRED_ORDER_REQUEST_GIFT,
  OPEN_ORDER_REQUEST_GIFT,
  REJECTED_ORDER_REQUEST_GIFT,
} from '@/utils/constants/gifting';
import {
  SUCCESS_RECEIVE_GIFT,
  SUCCESS_REQUEST_GIFT,
  SUCCESS_REQUEST_GIFT_PAID,
  SUCCESS_SEND_GIFT,
} from '@/utils/constants/gifting';
import { CREDIT } from '@/utils/constants/orders';
import { numberWithSeparator } from '@/utils/numbers';
import { localNumber, phoneText } from '@/utils/phoneNumbers';

export type GiftCardType =
  | typeof OPEN_ORDER_REQUEST_GIFT
  | typeof REJECTED_ORDER_REQUEST_GIFT
  | typeof EXPIRED_ORDER_REQUEST_GIFT
  | typeof SUCCESS_REQUEST_GIFT
  | typeof SUCCESS_SEND_GIFT
  | typeof SUCCESS_REQUEST_GIFT_PAID
  | typeof SUCCESS_RECEIVE_GIFT;

/** Without the fee and the voucher, which are the payer's business. */
export const itemsAmount = ({ items }: Pick<OrderDetail, 'items'>) =>
  items.reduce((sum, item) => sum + Number(item.plan_price), 0);

/** Credit is named by its bare amount. */
export function giftName({ items }: Pick<OrderDetail, 'items'>, language: Language) {
  const item = items.at(0);
  if (item?.plan_type !== CREDIT) return item?.plan_name ?? '';
  return transformText('title.creditsRp', language, { amount: numberWithSeparator(item.plan_price) });
}

interface Facts {
  type: GiftCardType;
  gift: OrderGift;
  order: OrderDetail;
  isUserB: boolean;
  language: Language;
}

interface Fact {
  label: TextKey;
  value: string;
}

export function giftFacts({ type, gift, order, isUserB, language }: Facts): Fact[] {
  const [name, phone] = isUserB
    ? [gift.a_party_name, gift.msisdn ?? gift.phone]
    : [gift.b_party_name, gift.b_party_msisdn];
  const number = phoneText(localNumber(phone ?? ''));
  const party = isUserB ? 'gift.text.requestTo' : 'gift.text.requestor';

  switch (type) {
    case SUCCESS_SEND_GIFT:
      return [
        { label: 'gift.text.orderID', value: order.order_id },
        { label: 'gift.text.recipientNumber', value: number },
      ];
    case SUCCESS_REQUEST_GIFT_PAID:
    case SUCCESS_RECEIVE_GIFT:
      return [{ label: 'gift.text.item', value: giftName(order, language) }];
    case SUCCESS_REQUEST_GIFT:
      return [
        { label: 'gift.text.requestID', value: order.order_id },
        { label: party, value: number },
      ];
    default:
      return [
        { label: 'gift.text.requestID', value: String(gift.requestID ?? '') },
        { label: party, value: [name, number].filter(Boolean).join(' - ') },
      ];
  }
}
