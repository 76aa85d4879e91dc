/*
 * Defines the events of the checkout screen, all under one screen label, so only the event name
 * tells the actions apart.
 */
import { event, eventWith } from './rows';

type Item = 'package_id' | 'package_name' | 'package_variant' | 'package_price';

/**
 * Adding a package, topping or pulsa is reported without data, whereas removing one expects the
 * full Item. Confirming expects total_purchase and kCoin instead of single items.
 */
export const analyticCheckout = {
  onLoadCheckoutScreen: event('checkout_screen', 'Checkout Screen'),
  onPressChangeOrder: event('checkout_changeOrder', 'Checkout Screen'),
  onPressSaveOrder: event('checkout_saveOrder', 'Checkout Screen'),
  onPressAddPackageCheckout: event('checkout_addPackage', 'Checkout Screen'),
  onPressAddToppingCheckout: event('checkout_addTopping', 'Checkout Screen'),
  onPressAddPulsaCheckout: event('checkout_addPulsa', 'Checkout Screen'),
  onPressRemovePackageCheckout: eventWith<Item>('checkout_removePackage', 'Checkout Screen'),
  onPressRemoveToppingCheckout: eventWith<Item>('checkout_removeTopping', 'Checkout Screen'),
  onPressRemovePulsaCheckout: eventWith<Item>('checkout_removePulsa', 'Checkout Screen'),
  onPressCheckoutVoucher: event('checkout_voucherClick', 'Checkout Screen'),
  onPressCheckoutChangePayment: event('checkout_changePayment', 'Checkout Screen'),
  onPressCheckoutConfirm: eventWith<'total_purchase' | 'kCoin'>('checkout_confirm', 'Checkout Screen'),
};
