/*
 * Recognises orders that go by courier and, once they are paid, gives them an air waybill and the
 * warehouse as sender, keeping any values that they already have.
 */
import type { Order } from './state';

/**
 * "jne-reg" gives "jne"; "pickup_booth" or a missing type gives undefined.
 */
export const courierOf = ({ record }: Order) => /^(jne|gosend)-/.exec(record.shipping_type ?? '')?.[1];

export const warehouse = {
  shipping_from_name: 'Gudang Kelvo Casablanca',
  shipping_from_number: '021-5000-1234',
  shipping_from_address: 'Jl. Casablanca Raya No. 88, Jakarta Selatan',
};

/** A paid order that goes by courier is booked with it at once. */
export function bookCourier(order: Order) {
  // For order 42 with "jne-reg" the waybill is "JNE0000000000042", the id padded to 13 digits.
  const courier = courierOf(order);
  if (!courier) return;
  const air_way_bills = `${courier === 'jne' ? 'JNE' : 'GK'}${String(order.id).padStart(13, '0')}`;
  order.shipping = { air_way_bills, status: null, ...order.shipping };
  order.record = { ...warehouse, ...order.record };
}
