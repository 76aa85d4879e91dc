/*
 * Declares the analytics events of the flash-sale screens, for both the rOduz and vOdazo flows and
 * for the period before a sale starts. Every handler is built once at module load by a row
 * factory, and nothing here holds state or picks a name at run time. The local type aliases are
 * sets of payload keys, joined with | to describe what a handler accepts. Events named preFS_
 * declare start_time, whereas events of a running sale that carry a time declare end_time.
 */
import { event, eventWith, openEvent } from './rows';

/**
 * A union here adds keys rather than offering alternatives: Package | 'end_time' covers three
 * keys, package_id, package_name and end_time.
 */
type Package = 'package_id' | 'package_name';
type Topping = 'topping_id' | 'topping_name';
type Card = 'card_title' | 'card_id';
/**
 * Extends Card to four keys, so Banner | 'start_time' describes five. A key added to Card reaches
 * the banner events as well as the card events.
 */
type Banner = Card | 'card_position' | 'card_total';

/**
 * An event name alone does not identify its source. FS_rOduzPackage_click is sent from 'Choose
 * Package rOduz' with card keys and from 'Flash Sale rOduz Package' with package keys, so the
 * screen name tells the two apart. The cart screens also differ in word order, 'Flash Sale Cart
 * rOduz' against 'Flash Sale vOdazo Cart', so one cannot be derived from the other by swapping a
 * word.
 */
export const analyticFlashSale = {
  onClickCardFSRoduz: eventWith<Card | 'end_time'>('FS_rOduzPackage_click', 'Choose Package rOduz'),
  onLoadFSRoduzPackage: eventWith<'end_time'>('FS_rOduzPackage_screenview', 'Flash Sale rOduz Package'),
  onClickPackageFSRoduz: eventWith<Package | 'end_time'>('FS_rOduzPackage_click', 'Flash Sale rOduz Package'),
  onClickCardFSRoduzTopping: eventWith<Card | 'end_time'>('FS_rOduzTopping_click', 'Choose Credit & Topping rOduz'),
  onLoadFSRoduzTopping: eventWith<'end_time'>('FS_rOduzTopping_screenview', 'Flash Sale rOduz Topping'),
  onClickFSRoduzTopping: eventWith<Topping | 'end_time'>('FS_rOduzTopping_add', 'Flash Sale rOduz Topping'),
  onLoadConfirmationPopUp: eventWith<Package | Topping>('FS_rOduzConfirm_popup', 'Flash Sale Cart rOduz'),
  onLoadFSToppingSoldOut: eventWith<Topping>('OOS_rOduzTopping_load', 'Flash Sale Cart rOduz'),
  onClickContinuePay: eventWith<Package | Topping>('FS_cont_rOduzPayment', 'Flash Sale Cart rOduz'),
  onClickEditPackgeFSSold: eventWith<Package>('edit_OOS_iJoinpackage', 'Flash Sale Cart rOduz'),
  onClickEditToppingFSSold: eventWith<Topping>('edit_OOS_iJoinopping', 'Flash Sale Cart rOduz'),
  onClickBannerPreFSVodazoZavez: eventWith<Banner | 'start_time'>('preFS_zAvez_click', 'k-Plan'),
  onClickBannerPreFSVodazoUpdates: eventWith<Banner | 'start_time'>('preFS_Updates_click', 'updates'),
  onClickCardPackagePreFSVodazo: eventWith<Card | 'start_time'>('preFS_vOdazoPackage_click', 'Choose Package vOdazo'),
  onClickCardToppingPreFSVodazo: eventWith<Card | 'start_time'>(
    'preFS_vOdazoTopping_click',
    'Choose Credit & Topping vOdazo',
  ),
  onLoadPreFSvodazo: eventWith<Package | Topping | 'start_time'>('preFS_vOdazo_load', 'Pre Flash Sale vOdazo'),
  onClickRememberMeFS: eventWith<Package | 'start_time'>('preFS_vOdazoNotif_click', 'Pre Flash Sale vOdazo'),
  onLoadPopUpRememberMe: eventWith<Package | 'start_time'>('preFS_popUp_load', 'Pre Flash Sale Pop Up'),
  onClickOkeyRememberMe: eventWith<Package | 'start_time'>('preFS_popUp_click', 'Pre Flash Sale Pop Up'),
  onLoadAllNotifOn: eventWith<'start_time'>('preFS_AllNotifOn', 'Pre Flash Sale vOdazo'),
  onClickBannerFSZavez: eventWith<Banner | 'end_time'>('FS_vOdazoPackage_zAvez', 'Dashboard'),
  onClickBannerFSUpdate: eventWith<Banner | 'end_time'>('FS_vOdazoPackage_updates', 'Updates'),
  onClickCardPackageFS: eventWith<Card | 'end_time'>('FS_vOdazoPackage_click', 'Choose Package vOdazo'),
  onClickCardToppingFS: eventWith<Card | 'end_time'>('FS_vOdazoTopping_click', 'Choose Topping vOdazo'),
  onLoadVodazoFS: eventWith<'package_count' | 'end_time'>('FS_vOdazo_screenview', 'Flash Sale vOdazo'),
  onClickAddItemFS: eventWith<'package_id' | 'Package_name' | 'end_time'>('FS_vOdazo_addToCart', 'Flash Sale vOdazo'),
  onClickBackFS: eventWith<'end_time'>('FS_vOdazo_back', 'Flash Sale vOdazo'),
  onLoadScreenSoldOutPackageVodazo: openEvent('soldOutFS_vOdazoPackage_load', 'Choose Package vOdazo'),
  onClickSoldOutPackageFSVodazo: openEvent('soldOutFS_vOdazoPackage_click', 'Choose Package vOdazo'),
  onLoadPartialSoldOutFSVodazo: event('paritalSoldOutFS_vOdazo', 'Flash Sale vOdazo'),
  onLoadAllSoldOutFSVodazo: event('fullSoldOutFS_vOdazo', 'Flash Sale vOdazo'),
  onClickNotifFS: eventWith<'notif_title'>('NotifFS_click', 'Notification'),
  onClickNotifOffFS: event('NotifOffFS_click', 'Notification'),
  onLoadPopUpSoldOutVodazo: eventWith<Package | Topping>('FS_vOdazoConfirm_popup', 'Flash Sale vOdazo Cart'),
  onLoadPopUpSoldOutToppingVodazo: eventWith<Topping>('OOS_vOdazoTopping_load', 'Flash Sale vOdazo Cart'),
  onLoadPopUpSoldOutPackageVodazo: eventWith<Package>('OOS_vOdazoPackage_load', 'Flash Sale vOdazo Cart'),
  onClickEditOutOfStockPackageFSVodazo: eventWith<Package>('edit_OOS_vOdazoPackage', 'Flash Sale vOdazo Cart'),
  onClickEditOutOfStockToppingFSVodazo: eventWith<Topping>('edit_OOS_vOdazoTopping', 'Flash Sale vOdazo Cart'),
  onClickContinuePayVodazo: eventWith<Package | Topping>('FS_cont_vOdazoPayment', 'Flash Sale vOdazo Cart'),
};
