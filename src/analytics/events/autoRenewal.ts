/*
 * Defines the events for automatic package renewal: choosing a package and toppings, confirming
 * the details, and later viewing, cancelling or stopping the renewal. Each entry ties one screen
 * action to a fixed event name and a screen label.
 */
import { event, eventWith, openEvent } from './rows';

/**
 * The fields that identify a package, shared so that events about the same package can be compared
 * field by field.
 */
type Package = 'package_name' | 'package_id' | 'package_price';

/**
 * Entries typed with Package expect its id, name and price, from the first click through to the
 * failure popups. The topping screen reports topping_name alone, while a click there adds
 * topping_variant. Opening the stop popup and cancelling it are declared without package fields;
 * confirming the stop requires them.
 */
export const analyticAutoRenewal = {
  onAutoRenewaDashboardClick: event('autoRenew_dashboard_click', 'Dashboard'),
  onAutoRenewalClick: event('autoRenewal_click', 'Choose Package'),
  onAutoRenewalDataScreen: event('autoRenewal_data_screen', 'Auto Renewal Data'),
  onAutoRenewalPackageClick: eventWith<Package>('autoRenewal_package_click', 'Auto Renewal Data'),
  onAutoRenewalToppingScreen: event('autoRenewal_topping_screen', 'Auto Renewal Data'),
  onAutoRenewalTopping: eventWith<'topping_name'>('autoRenewal_topping', 'Auto Renewal Topping'),
  onAutoRenewalToppingClick: eventWith<'topping_name' | 'topping_variant'>(
    'autoRenewal_topping_click',
    'Auto Renewal Topping',
  ),
  onAutoRenewalDetailScreen: eventWith<Package>('autoRenewal_detail_screen', 'Auto Renewal Detail'),
  onAutoRenewalDetailConfirm: eventWith<Package>('autoRenewal_detail_confirm', 'Auto Renewal Detail'),
  onAutoRenewalEmptyScreen: event('autoRenewal_empty_screen', 'Auto Renewal'),
  onAutoRenewalEmptyClick: event('autoRenewal_empty_click', 'Auto Renewal'),
  onAutoRenewalScreen: event('autoRenewal_screen', 'Auto Renewal'),
  onAutoRenewalNew: event('autoRenewal_new', 'Auto Renewal'),
  onAutoRenewalDetailClick: eventWith<Package>('autoRenewal_detailClick', 'Auto Renewal'),
  onAutoRenewalCancel: eventWith<Package>('autoRenewal_cancel', 'Auto Renewal'),
  onAutoRenewalStop: openEvent('autoRenewal_stop_popup', 'Auto Renewal Popup'),
  onAutoRenewalStopCancel: openEvent('autoRenewal_stop_cancel', 'Auto Renewal Popup'),
  onAutoRenewalStopConfirm: eventWith<Package>('autoRenewal_stop_confirm', 'Auto Renewal Popup'),
  onAutoRenewalFailedPopup: eventWith<Package>('autoRenewal_failed_popup', 'Auto Renewal Popup'),
  onAutoRenewalFailedConfirm: eventWith<Package>('autoRenewal_failed_confirm', 'Auto Renewal Popup'),
  onAutoRenewalErrorPopup: eventWith<Package>('autoRenewal_Error_popup', 'Auto Renewal Error Popup'),
  onAutoRenewalErrorConfirm: eventWith<Package>('autoRenewal_Error_confirm', 'Auto Renewal Error Popup'),
};
