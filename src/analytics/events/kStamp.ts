/*
 * Declares the kStamp events plus one conversion. The click and view handlers are fixed at module
 * load by eventWith, whereas a successful redemption goes to the attribution module instead of
 * being sent as an event.
 */
import { reportConversion } from '../attribution/conversions';
import { inProduction } from '../guards';
import { eventWith } from './rows';

/**
 * Shared by every event on the 'kStamp' screen; the two redeem events add item_name and
 * item_value, making four keys. The 'kTainment' events declare user_id alone.
 */
type Stamps = 'user_id' | 'kstamp';

/**
 * onLoadSuccessRedeemKstamp wraps its call in an arrow function without parameters, so anything a
 * caller passes is dropped, and it returns what reportConversion returns.
 */
export const analyticKStamp = {
  onPressKtainmentHeaderBanner: eventWith<'user_id'>('kTainment_header_banner_click', 'kTainment'),
  onPressKtainmentKstamp: eventWith<'user_id'>('kTainment_kStamp_click', 'kTainment'),
  onPressKstampScreenView: eventWith<Stamps>('kStamp_screenview', 'kStamp'),
  onPressKstampHistory: eventWith<Stamps>('kStamp_history_click', 'kStamp'),
  onPressKstampTukarItem: eventWith<Stamps>('kStamp_tukar_item', 'kStamp'),
  onPressKstampDailyMission: eventWith<Stamps>('kStamp_daily_mission', 'kStamp'),
  onPressKstampRedeemLimited: eventWith<Stamps | 'item_name' | 'item_value'>('kStamp_redeem_limited_click', 'kStamp'),
  onPressKstampRedeemCollabs: eventWith<Stamps | 'item_name' | 'item_value'>('kStamp_redeem_collabs_click', 'kStamp'),
  onPressKstampDMDiscover: eventWith<Stamps>('kStamp_DM_Discover_click', 'kStamp'),
  onPressKstampDMMiniGames: eventWith<Stamps>('kStamp_DM_MiniGames_click', 'kStamp'),
  onPressKstampDMAudio: eventWith<Stamps>('kStamp_DM_Audio_click', 'kStamp'),
  onPressKstampDMSpace: eventWith<Stamps>('kStamp_DM_Space_click', 'kStamp'),
  onPressKstampConfirmationPopUp: eventWith<Stamps>('kStamp_confirm_popup', 'kStamp'),
  onPressKstampConfirmationPopUpBuyPackage: eventWith<Stamps>('kStamp_confirm_popup_buy_package', 'kStamp'),
  onPressKstampConfirmationPopUpClose: eventWith<Stamps>('kStamp_confirm_popup_close', 'kStamp'),
  onLoadSuccessRedeemKstamp: inProduction(() => reportConversion('SuccessRedeemKstamp')),
};
