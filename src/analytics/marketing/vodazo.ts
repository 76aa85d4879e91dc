/*
 * Reports the steps of a vodazo order, from the page view to the purchase. The purchase sends one
 * event per order item and looks up each plan's validity among the products in the store, so these
 * must be loaded by then.
 */
import { store } from '@/store/store';
import { inProduction } from '../guards';
import { currentOrder } from '../reportedOrder';
import { tag, tagged, taggedFrom, taggedPackage, taggedValue } from './rows';

/** undefined when the plan is not known. */
function validityOf(planType: string, planId: string | number) {
  const { packages, toppings } = store.getState().products.known;
  // Other plan types have no entry in the two lists: a 'credit' item gets '0' without a lookup.
  if (planType !== 'package' && planType !== 'addon') return '0';
  const entry = planType === 'package' ? packages[planId] : toppings[planId];
  if (!entry) return undefined;
  // A known plan without a validity gives an empty text, which differs from undefined, so its
  // purchase is still reported.
  const validity = String(entry.validity ?? '');
  // Only for a package does '0' mean unlimited; an addon with '0' keeps it.
  return planType === 'package' && validity === '0' ? 'unlimited' : validity;
}

function onPurchaseVodazo() {
  const detail = currentOrder();
  for (const { plan_id, plan_name, plan_price, plan_type } of detail?.items ?? []) {
    const validity = validityOf(plan_type, plan_id);
    if (validity === undefined) return;
    const params = {
      revenue: plan_price,
      package_id: plan_id,
      package_name: plan_name,
      package_price: plan_price,
      package_validity: validity,
      plan_type,
      payment_method: detail?.payment_type,
    };
    // Both amounts stay numbers; package_id is sent as text.
    tag('purchase_vodazo', params, ['revenue', 'package_price']);
  }
}

export const insiderVodazo = {
  onLoadVodazoPage: tagged('vodazo_page_view'),
  onLoadDashboardVodazo: taggedFrom('dashboard_screenview', { remaining_quota: 'quota', remaining_credit: 'credit' }, [
    'remaining_credit',
  ]),
  onItemAddedToCartVodazo: taggedPackage('vodazo_item_added_to_cart'),
  onLoadPaymentPageVodazo: inProduction(() =>
    tag('vodazo_payment_page_view', { user_id: store.getState().profile.id }),
  ),
  onSelectPaymentMethodVodazo: taggedValue('vodazo_select_payment_method', 'payment_method'),
  onPurchaseVodazo: inProduction(onPurchaseVodazo),
};
