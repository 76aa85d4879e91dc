import type { BonusDetail, OrderDetail } from '@/store/slices/order';
import { dayjs } from '@/utils/time';

export const subscriber = {
  name: 'Sari Wulandari',
  phone: '6285155512345',
  accountStatus: 'activated',
  isActivated: true,
};
export const newcomer = { name: 'Raka Pratama', phone: '', accountStatus: 'pending', isActivated: false };

export const bonusDetail: BonusDetail = { desc_id: 'Bonus ajak teman 5 GB', desc_en: 'Referral bonus 5 GB', price: 0 };

export const renewal: OrderDetail = {
  order_id: 'KV-2048317',
  bss_order_id: '7100284553',
  msisdn: null,
  items: [
    { plan_id: 101, plan_type: 'package', plan_name: 'Kelvo 20 GB', plan_price: 60_000 },
    { plan_id: 0, plan_type: 'credit', plan_name: 'Pulsa 25.000', plan_price: 25_000 },
  ],
  voucher: { data: { title: 'Diskon Gajian 10%', discount_value: '10', discount_value_type: '2' } },
  item_amount: 85_000,
  payment_amount: 76_500,
  expiration_time: dayjs().add(1, 'day').toISOString(),
};

export const firstOrder: OrderDetail = {
  ...renewal,
  msisdn: '6285177788899',
  items: [renewal.items[0], { plan_id: 1, plan_type: 'simcard', plan_name: 'SIM Card', plan_price: 10_000 }],
  voucher: null,
  item_amount: 70_000,
  payment_amount: 79_000,
  shipping_type: 'jne-reg',
  delivery_cost: 9000,
  shipping_receiver_address: 'Jl. Tebet Raya No. 12, Tebet Timur, Tebet, Jakarta Selatan 12820',
};

export const paidBy = (order: OrderDetail, payment_type: string, payment_code: string): OrderDetail => ({
  ...order,
  payment: [{ payment_type, payment_code }],
  display: { admin_fee: 2500 },
});

export const collectedAt = (shipping_type: string, shipping_from_name: string, pin = ''): OrderDetail => ({
  ...firstOrder,
  payment_amount: 70_000,
  delivery_cost: 0,
  shipping_type,
  shipping_from_name,
  shipping_from_longlat: '-6.2261,106.8532',
  order_shipping: { pin, air_way_bills: 'JP4471902236', pickup_date: dayjs().add(3, 'day').format('YYYY-MM-DD') },
});
