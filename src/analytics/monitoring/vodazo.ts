/*
 * Describes the vodazo order to the monitoring agent, from browsing to the cart. The page action
 * stays open until its screen leaves it; the others end at once.
 */
import type { Fields } from '../params';
import { instant, instantWithJson, page } from './rows';

/**
 * The two cart actions differ in name only by a capital letter: the one with 'order' carries the
 * items, the one with 'Order' has no values.
 */
export const dynatraceVodazo = {
  userOpenTopupPage: page('Browse Package Vodazo'),
  userSelectTabVodazo: instant((tab: string) => `Browse ${tab} Vodazo`),
  userSelectPackageVodazo: instantWithJson('Create order quota Vodazo', 'package'),
  userSelectToppingVodazo: instantWithJson('Create order topping Vodazo', 'topping'),
  userSelectCreditVodazo: instantWithJson('Create order pulsa Vodazo', 'pulsa'),
  userSubmitOrder: instant('Cart order Vodazo', (order: Fields<never, 'package' | 'topping' | 'credits'>) => [
    ['package', order.package],
    ['topping', order.topping],
    ['credits', order.credits],
  ]),
  userSubmitOrderVodazo: instant('Cart Order Vodazo'),
};
