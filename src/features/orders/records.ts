import type { ApiResponseBody } from '@/api/types';
import type {
  BonusDetail,
  OrderDetail,
  OrderDetailItem,
  OrderShipping,
  PaymentRow,
  ServerOrder,
  UserVoucher,
} from '@/store/slices/order';
import { SIMCARD } from '@/utils/constants/orders';
import { getIsTrue, isEmpty } from '@/utils/values';

export type OrderDetailData = {
  order: ServerOrder;
  order_detail?: OrderDetailItem[] | null;
  payment_detail?: PaymentRow[];
  order_display_data?: OrderDetail['display'] | null;
  timer?: number;
  now?: string;
  order_shipping?: OrderShipping[] | null;
  bonus_detail?: BonusDetail | null;
  benefit_type?: string | null;
  voucher?: UserVoucher | null;
  user_voucher?: UserVoucher | null;
};

export type OrderDetailAnswer = Pick<ApiResponseBody<OrderDetailData>, 'status' | 'data'> & { is_expired?: number };

export function transformerOrderDetail({ data, is_expired }: OrderDetailAnswer): OrderDetail {
  const { gift } = data.order;
  const items = data.order_detail ?? [];
  const goods = items.filter(item => getIsTrue(item.is_nontelco));
  const simPrice = items.find(item => item.plan_type === SIMCARD)?.plan_price;
  return {
    ...data.order,
    // A server may write it as a number.
    msisdn: data.order.msisdn && String(data.order.msisdn),
    isExpired: is_expired,
    items,
    payment: data.payment_detail,
    display: data.order_display_data ?? {},
    countdown: data.timer,
    serverTime: data.now,
    // The empty list stands for "nothing shipped yet", which counts as on its way.
    order_shipping: data.order_shipping?.[0] ?? ([] as OrderShipping),
    bonus_detail: data.bonus_detail ?? {},
    voucher: data.voucher ?? null,
    gift:
      gift && !isEmpty(gift)
        ? { ...gift, planName: items[0]?.plan_name, planPrice: items[0]?.plan_price, requestID: gift.request_id }
        : null,
    simcard_price: typeof simPrice === 'number' ? simPrice : 0,
    isAvailNonTelco: goods.length > 0,
    dataNonTelco: goods,
  };
}
