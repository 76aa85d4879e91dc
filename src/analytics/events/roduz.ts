/*
 * Reports the steps of choosing a package and toppings for rOduz, each handler sending one event
 * in production builds.
 */
import { inProduction } from '../guards';
import type { Fields, Value } from '../params';
import { event, eventWith, openEvent, send } from './rows';

/**
 * The items may be missing, in which case logEvent falls back to an empty record. The catalogue
 * handler takes a bare value and wraps it under the key 'catalogue'.
 */
export const analyticRoduz = {
  onSubmitItemRODUZ: inProduction((items?: Fields<'pulsa' | 'package' | 'topping' | 'total_price'>) =>
    send('Credit_Topping_click_rOduz', undefined, items),
  ),
  onLoadPackageRODUZ: openEvent('package_view_rOduz'),
  onDidMountPageRODUZ: event('choose_package_rOduz'),
  onSelectPackageRODUZ: eventWith<'package_id'>('package_click_rOduz'),
  onSelectCatalogueRoduz: inProduction((catalogue: Value) =>
    send('catalogue_click_rOduz', 'Choose Package rOduz', { catalogue }),
  ),
  onLoadLostInternetiJoin: event('lostInternet_rOduz'),
  onLoadPaymentFailediJoin: event('payment_failed_rOduz'),
  onLoadSelectToppingRODUZ: event('Credit_Topping_rOduz_screenView'),
};
