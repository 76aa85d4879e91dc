/*
 * Reports the steps of a roduz order, from choosing a package to the purchase. Most of the work is
 * done by the builders in rows; the purchase reads the current order and the profile from shared
 * state when it is called.
 */
import { store } from '@/store/store';
import { inProduction } from '../guards';
import { asText, type Fields } from '../params';
import { currentOrder } from '../reportedOrder';
import { tag, taggedFrom, taggedPackage, taggedValue } from './rows';

/**
 * Takes no arguments, so the order must already be the current one when this runs; without one,
 * nothing is sent.
 */
function purchaseRoduz() {
  const order = currentOrder();
  if (!order) return;
  const { payment_type, payment_amount, shipping_type, shipping_from_name, booth_type } = order;
  const user_id = store.getState().profile.id;
  const revenue = payment_amount;
  // An order with a shipping_type is described by its store and booth, one without it by the
  // delivery parameter.
  const handOver = shipping_type
    ? { store_name: shipping_from_name, user_id, revenue, store_brand: booth_type }
    : { user_id, delivery_method: '', revenue };
  // Naming revenue here keeps it a number, while the other parameters are sent as text.
  tag('purchase_roduz', { payment_method: payment_type, ...handOver }, ['revenue']);
}

/**
 * For a topping, parseInt keeps the leading whole number of pulsa, so '25000.75' gives 25000; a
 * text without a number gives NaN, which tag turns into 0.
 */
export const insiderRoduz = {
  onLoadPaymentPage: taggedValue('payment_roduz_screenview', 'user_id'),
  onpressDelivery: taggedValue('choose_delivery_click', 'delivery_method'),
  onpressMSISDN: taggedValue('choose_number_new_number_click', 'msisdn'),
  onpressPickUpStore: taggedFrom('choose_pickup_store_click', { store_name: 'name', store_brand: 'brand' }),
  activateSimCard: taggedValue('activate_sim_card', 'user_id'),
  successRoduz: taggedValue('signup_success_roduz', 'login_type'),
  choosePackageRoduz: taggedPackage('package_click_roduz'),
  chooseToppingRoduz: inProduction(
    ({ topping, id, pulsa, name, price }: Fields<'topping' | 'id' | 'pulsa' | 'name' | 'price'>) =>
      tag(
        'credit_topping_click_roduz',
        { topping, package_id: id, pulsa: parseInt(asText(pulsa), 10), package_name: name, package_price: price },
        ['pulsa', 'package_price'],
      ),
  ),
  confirmPayment: taggedValue('confirm_roduz_payment_click', 'payment_method'),
  purchaseRoduz: inProduction(purchaseRoduz),
};
