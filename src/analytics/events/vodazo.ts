/*
 * Reports the vOdazo purchase path: update and maintenance popups, then choosing, removing and
 * confirming packages, toppings and credit. Most handlers pass the caller's record on unchanged,
 * so the field names in their types are the parameter names that are reported. Choosing a package
 * is the exception in that its event name depends on the record.
 */
import { inProduction } from '../guards';
import type { Fields, Value } from '../params';
import { event, eventWith, openEvent, send } from './rows';

/**
 * These fields serve both adding and removing a package, so the two events can be compared field
 * by field.
 */
type Package =
  'package_id' | 'package_price' | 'package_validity' | 'package_campaignId' | 'package_variant' | 'package_promo';
type Topping = 'topping_name' | 'topping_ID' | 'topping_variant' | 'topping_promo';

/**
 * The text '0' is truthy, so it has to be ruled out by name; the number 0, an empty text and a
 * missing value already fail the first test. A campaign of 'A1' gives add_to_cart_PBTL_vOdazo,
 * while '0' gives add_to_cart_package_vOdazo.
 */
const isOfCampaign = (campaignId: Value) => Boolean(campaignId) && campaignId !== '0';

/**
 * The whole item is sent under either event name, including its package_campaignId. Rows without a
 * screen name leave the current screen untouched.
 */
export const analyticVodazo = {
  onSelectTabVODAZO: eventWith<'tab_name'>('choose_package_tab_click'),
  onLoadForceUpdate: event('force_update_load'),
  onLoadUpdatePopup: event('update_popup'),
  onLoadUpdatePopupNow: event('update_popup_now'),
  onLoadMaintenanceLoad: event('maintenance_load'),
  onLoadUpdatePopupLater: event('update_popup_later'),
  onLoadPaymentFailedvOdazo: event('payment_failed_vOdazo'),
  onRemovePackageVODAZO: eventWith<Package>('remove_from_cart_package_vOdazo'),
  onSelectPackageVODAZO: inProduction((item: Fields<Package>) =>
    send(
      isOfCampaign(item.package_campaignId) ? 'add_to_cart_PBTL_vOdazo' : 'add_to_cart_package_vOdazo',
      undefined,
      item,
    ),
  ),
  onDidMountPackageVODAZO: event('choose_package_vOdazo_screenView'),
  onSelectBYOPVODAZO: event('configure_byop_click'),
  onConfigureBYOPVODAZO: event('configure_byop_screenView'),
  onCancelConfigureBYOPVODAZO: event('cancel_configure_byop'),
  onSelectCatalogueVodazo: inProduction((catalogue: Value) =>
    send('catalogue_click_vOdazo', 'Choose Package vOdazo', { catalogue }),
  ),
  onPhysicalVoucherClickVODAZO: eventWith<'user_id'>('package_exchangeVoucher', 'Choose Package vOdazo'),
  onSelectToppingVODAZO: eventWith<Topping>('add_to_cart_topping_vOdazo'),
  onRemoveToppingVODAZO: eventWith<Topping>('remove_from_cart_topping_vOdazo'),
  onDidMountToppingVODAZO: event('choose_topping_vOdazo_screenView'),
  onRemovePersonalTopping: eventWith<'topping_type'>('remove_favorite_topping_vOdazo'),
  onSelectPersonalTopping: eventWith<'topping_type'>('add_favorite_topping_vOdazo'),
  onSubmitPersonalTopping: openEvent('confirm_favorite_topping_vOdazo'),
  onSelectToppingRecVODAZO: eventWith<'recommendation_type'>('select_recommend_topping_vOdazo'),
  onSubmitDataToppingVODAZO: eventWith<'package' | 'topping'>('confirm_data_topping_vOdazo'),
  onPressEditPersonalTopping: event('edit_seeAll_topping_vOdazo'),
  onSelectToppingGroupVODAZO: eventWith<'topping_type'>('select_topping_vOdazo'),
  onDidMountPersonalizeTopping: event('seeAll_topping_vOdazo_screenView'),
  onNavigateToPersonalizeTopping: event('see_all_topping_vOdazo'),
  onSelectToppingGroupPersonalVODAZO: eventWith<'topping_type'>('select_seeAll_topping_vOdazo'),
  onSelectCreditVODAZO: eventWith<'credit_name'>('add_to_cart_credit_vOdazo'),
  onRemoveCreditVODAZO: eventWith<'credit_name'>('remove_from_cart_credit_vOdazo'),
  onSubmitCreditVODAZO: eventWith<'credits'>('confirm_choose_credit_vOdazo'),
  onDidMountCreditVODAZO: event('choose_credit_screenView'),
};
