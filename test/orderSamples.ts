import type { DeliveryAddress, NonTelcoCartLine, OrderDetail, OrderDetailItem } from '@/store/slices/order';

export const sampleItem = (fields: Partial<OrderDetailItem> = {}): OrderDetailItem => ({
  plan_id: 101,
  plan_type: 'package',
  plan_name: 'Bulanan',
  plan_price: 50_000,
  ...fields,
});

/** A renew order that is not shipped. */
export const sampleDetail = (fields: Partial<OrderDetail> = {}): OrderDetail => ({
  order_id: 'KV-1',
  msisdn: null,
  shipping_type: null,
  payment_amount: 50_000,
  items: [sampleItem()],
  ...fields,
});

export const sampleGoodsLine = (id: number, weight = 500): NonTelcoCartLine => ({
  id,
  selected: { sku: `SKU-${id}`, stock: 3, weight, attribute: [], merchandise_id: `m${id}`, variant_id: `v${id}` },
});

export const sampleAddress: DeliveryAddress = {
  name: 'Sari Wulandari',
  phone: '085100000001',
  address: 'Jl. Tebet Raya 12',
  latlong: '-6.2261,106.8532',
  zipCode: '12820',
  district: 'Tebet',
  subDistrict: 'Tebet Timur',
  city: 'Jakarta Selatan',
};
