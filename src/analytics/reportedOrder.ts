import type { OrderDetail } from '@/store/slices/order';
import { store } from '@/store/store';
import type { Fields } from './params';

export type ReportedLine = Fields<never, 'plan_name' | 'plan_price' | 'plan_description'> & {
  plan_id: string | number;
  plan_type: string;
};

type Amount = 'payment_amount' | 'shipping_fee' | 'delivery_cost';
type HandOver = 'shipping_type' | 'shipping_from_name' | 'booth_type';

/** The fields of the server's order that reports read. */
export type ReportedOrder = Fields<never, 'id' | 'order_id' | 'user_id' | 'payment_type' | Amount | HandOver> & {
  msisdn?: string | null;
  updated_at?: string | null;
  items?: ReportedLine[] | null;
  voucher?: { code?: string | number; data?: { title?: string } | null } | null;
};

export const reportedOrder = (detail?: OrderDetail | null) => (detail ?? undefined) as ReportedOrder | undefined;

export const currentOrder = () => reportedOrder(store.getState().order.detail);
