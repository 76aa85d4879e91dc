import { Analytic } from '@/analytics/Analytic';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import { ADDON, CREDIT, PACKAGE } from '@/utils/constants/orders';
import { groupTypeOf, type CheckoutItem } from './items';

export function reportAdding(type: string) {
  if (type === PACKAGE) Analytic.onPressAddPackageCheckout();
  if (type === ADDON) Analytic.onPressAddToppingCheckout();
  if (type === CREDIT) Analytic.onPressAddPulsaCheckout();
}

export function reportRemoval(item: CheckoutItem, language: Language) {
  const type = groupTypeOf(item);
  const package_price = String(item.plan_price);
  const plan = {
    package_id: String(item.plan_id),
    package_name: item.plan_name,
    package_variant: `${item.quota ?? ''} ${item.validity ?? ''}`,
    package_price,
  };
  if (type === PACKAGE) Analytic.onPressRemovePackageCheckout(plan);
  if (type === ADDON) Analytic.onPressRemoveToppingCheckout(plan);
  if (type !== CREDIT) return;
  const package_name = transformText('newCheckout.credit', language);
  Analytic.onPressRemovePulsaCheckout({ package_id: package_price, package_name, package_variant: '-', package_price });
}
