import type { DeliveryAddress, OrderDraft } from '@/store/slices/order';
import type { PickupPoint } from '@/store/slices/pickup';
import { PICKUP_BOOTH } from '@/utils/constants/orders';
import { getStatusPickUpAlfamart, getStatusPickUpIndomaret } from '@/utils/orderStatus';
import { wholeAmount } from '../amounts';
import type { CourierFields, PickupFields, ReceiverFields } from './requests';

/** In grams. */
export const goodsWeight = (lines: OrderDraft['nontelco']) =>
  Object.values(lines ?? {}).reduce((sum, line) => sum + Math.max(0, wholeAmount(line.selected?.weight)), 0);

/** A courier's price holds only for the weight that it was asked for. */
export const isCourierOutdated = ({ nontelco, delivery }: OrderDraft) =>
  goodsWeight(nontelco) !== (delivery?.logistic.weight ?? 0);

const receiverFields = (address?: DeliveryAddress): ReceiverFields => ({
  shipping_receiver_name: address?.name ?? '',
  shipping_receiver_city: address?.city ?? '',
  shipping_receiver_number: address?.phone ?? '',
  shipping_receiver_address: address?.address ?? '',
  shipping_receiver_longlat: address?.latlong ?? '',
  shipping_receiver_zipcode: address?.zipCode ?? '',
  shipping_receiver_district: address?.district ?? '',
  shipping_receiver_subdistrict: address?.subDistrict ?? '',
});

export function goodsShipping(draft: OrderDraft): CourierFields {
  const courier = isCourierOutdated(draft) ? { type: '', shippingFee: 0 } : draft.delivery?.logistic;
  const fee = wholeAmount(courier?.shippingFee);
  return {
    delivery_cost: fee,
    shipping_type: courier?.type ?? 0,
    shipping_fee: fee,
    ...receiverFields(draft.delivery?.address),
  };
}

export function simCourierFields({ delivery }: OrderDraft): CourierFields {
  if (!delivery?.address || !delivery.logistic.type) throw new Error('The draft has no address and courier');
  const { shippingFee, type, deliveryCost } = delivery.logistic;
  return {
    shipping_fee: wholeAmount(shippingFee),
    shipping_type: type,
    delivery_cost: wholeAmount(deliveryCost),
    ...receiverFields(delivery.address),
  };
}

export const isMinimarket = (shipping_type?: string | null) =>
  getStatusPickUpIndomaret({ shipping_type }) || getStatusPickUpAlfamart({ shipping_type });

export const pickupFields = (point: PickupPoint): PickupFields => ({
  store_code: point.id,
  shipping_type: point.type && isMinimarket(point.type) ? point.type : PICKUP_BOOTH,
  pay_on_premise: point.pay_on_premise || 0,
  shipping_from_name: point.name,
  shipping_from_number: point.phone,
  shipping_from_address: point.address,
  shipping_from_longlat: `${point.latitude ?? ''},${point.longitude ?? ''}`,
  booth_type: point.booth_type,
  ...(isMinimarket(point.type) && { store_sla: point.sla, shipping_from_zipcode: point.zip_code }),
  ...(getStatusPickUpAlfamart({ shipping_type: point.type }) && { store_districtid: point.district_id }),
});
