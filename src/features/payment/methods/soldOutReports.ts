import { Analytic } from '@/analytics/Analytic';
import type { SoldOutItem } from '@/features/orders/orderHelper';
import { PACKAGE } from '@/utils/constants';

/** The ids and names of these items, as the sold-out events list them. */
export function soldOutFields(items: SoldOutItem[]) {
  const list = (field: 'plan_id' | 'plan_name', isPackage: boolean) =>
    items
      .filter(item => (item.plan_type === PACKAGE) === isPackage)
      .map(item => item[field])
      .join(', ');
  return {
    packages: { package_id: list('plan_id', true), package_name: list('plan_name', true) },
    toppings: { topping_id: list('plan_id', false), topping_name: list('plan_name', false) },
  };
}

export function allFields(items: SoldOutItem[]) {
  const { packages, toppings } = soldOutFields(items);
  return { ...packages, ...toppings };
}

export function sendDataAnalyticSoldOutFSItem(items: SoldOutItem[], editedGroup?: string) {
  const { packages, toppings } = soldOutFields(items.filter(item => item.isSold));
  if (editedGroup === 'bundleFS') return Analytic.onClickEditOutOfStockPackageFSVodazo(packages);
  if (editedGroup === 'addonFS') return Analytic.onClickEditOutOfStockToppingFSVodazo(toppings);
  if (packages.package_id) Analytic.onLoadPopUpSoldOutPackageVodazo(packages);
  if (toppings.topping_id) Analytic.onLoadPopUpSoldOutToppingVodazo(toppings);
  Analytic.onLoadPopUpSoldOutVodazo(allFields(items));
}

export const sendDataAnalyticContinuePayment = (items: SoldOutItem[]) =>
  Analytic.onClickContinuePayVodazo(allFields(items));
