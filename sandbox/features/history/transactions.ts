/*
 * Extends a purchase with the time and outcome that a history entry needs, plus optional details
 * of its order, gift and delivery.
 */
import type { ServerOrder } from '../../../src/store/slices/order';
import type { Purchase } from '../line/state';
import type { OrderLine } from '../orders/state';

export interface Transaction extends Purchase {
  at: number;
  status: 'Success' | 'Pending' | 'Failed' | 'Canceled' | 'Canceled by System';
  /** As they were ordered, in the order of `items`. */
  lines?: OrderLine[];
  gift?: { recipient: string; note: string };
  parcel?: { record: Partial<ServerOrder>; fee: number; airwayBill: string };
}
