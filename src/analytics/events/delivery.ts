/*
 * Reports the delivery, pickup and payment-summary steps of an order. Most handlers are plain
 * events, but submitting a delivery and starting checkout also report a conversion through the
 * attribution module. The two differ in order: delivery waits for the conversion before sending
 * its event, checkout sends first.
 */
import { reportConversion } from '../attribution/conversions';
import { inProduction } from '../guards';
import type { Fields } from '../params';
import { event, eventWith, send } from './rows';

type Delivery = 'name' | 'address' | 'district' | 'delivery_price' | 'delivery_method';
type PickupPoint = 'store_ID' | 'distance' | 'store_brand' | 'availbility';

export const analyticDelivery = {
  onDidMountDeliveryOption: event('choose_delivery_screenView'),
  onSelectDelivery: event('choose_delivery_click'),
  onSelectPickup: event('choose_pickUp_click'),
  onDidMountDeliverySim: event('delivery_screenView'),
  onSubmitDelivery: inProduction(async (delivery: Fields<Delivery>) => {
    // Copied before the await, so fields the caller reassigns meanwhile don't change what is sent.
    const params = { ...delivery };
    // A rejection here ends the handler before delivery_click is sent.
    await reportConversion('ConfirmDelivery');
    send('delivery_click', undefined, params);
  }),
  onDidMountPickupSim: event('pickUp_screenView'),
  onSearchPickup: eventWith<'query'>('search_query_pickup_click'),
  onSelectPickupPoint: eventWith<PickupPoint>('choose_pickup_store_click'),
  onSubmitPickupPoint: eventWith<PickupPoint>('confirm_pickup_store_click'),
  onPopupGosendErrorOpen: event('GoSend_error_popUp_load'),
  onPopupGosendErrorClose: event('GoSend_error_popUp_click'),
  onOpenPaymentSummary: inProduction((summary: Fields<'pulsa' | 'topping' | 'package'>, isJoin?: boolean) =>
    send(isJoin ? 'detail_rOduz_payment_click' : 'detail_vOdazo_payment_click', undefined, summary),
  ),
  InitiateCheckout: inProduction((isJoin?: boolean) => {
    // One name serves both the event and the conversion, keeping them in step; an omitted isJoin
    // selects InitiateCheckoutRN.
    const name = isJoin ? 'InitiateCheckout' : 'InitiateCheckoutRN';
    send(name);
    return reportConversion(name);
  }),
};
