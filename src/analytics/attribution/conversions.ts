/*
 * Reports one step of the user's journey to AppsFlyer and then to Adjust, looking up both
 * services' identifiers in a single table. The table's keys double as the accepted step names, so
 * adding a row is enough to make a new step reportable.
 */
import { build, type BuildKey } from '@/config/build';
import type { Params } from '../params';
import { setAdjustTracker, trackAdjustEvent } from './adjust';
import { appsFlyerTracker } from './appsFlyerTracker';

/** By Adjust's event name: AppsFlyer's name for the same step, and the setting that holds Adjust's event token. */
const conversions = {
  ConfirmMSISDN: ['confirm_msisdn', 'ADJUST_EVENT_CONFIRM_MSISDN'],
  ConfirmDelivery: ['confirm_delivery', 'ADJUST_EVENT_CONFIRM_DELIVERY'],
  InitiateCheckout: ['initiate_checkout', 'ADJUST_EVENT_CHECKOUT_JOIN'],
  InitiateCheckoutRN: ['initiate_checkout_rn', 'ADJUST_EVENT_CHECKOUT_RENEW'],
  InviteFriends: ['invite_friends', 'ADJUST_EVENT_INVITE_FRIENDS'],
  ShareReferralCode: ['share_referral_code', 'ADJUST_EVENT_SHARE_REFERRAL_CODE'],
  SuccessRedeemKcoin: ['success_redeem_kCoin', 'ADJUST_EVENT_REDEEM_KCOIN'],
  SuccessRedeemKstamp: ['success_redeem_kStamp', 'ADJUST_EVENT_REDEEM_KSTAMP'],
  PlayStreamora: ['play_streamora', 'ADJUST_EVENT_PLAY_STREAMORA'],
  ActivateSimCard: ['activate_sim_card', 'ADJUST_EVENT_ACTIVATE_SIM_CARD'],
  CompleteRegistration: ['complete_registration', 'ADJUST_EVENT_COMPLETE_REGISTRATION'],
} as const satisfies Record<string, readonly [string, BuildKey]>;

export type Conversion = keyof typeof conversions;

/**
 * For 'ConfirmDelivery', AppsFlyer gets confirm_delivery, and Adjust gets the token held in
 * build.ADJUST_EVENT_CONFIRM_DELIVERY. The optional values go to AppsFlyer alone.
 */
export async function reportConversion(name: Conversion, appsFlyerValues?: Params) {
  const [appsFlyerName, tokenKey] = conversions[name];
  appsFlyerTracker.trackEvent(appsFlyerName, appsFlyerValues);
  // Building the Adjust event is asynchronous; should it reject, the AppsFlyer call above has
  // already been made.
  trackAdjustEvent(await setAdjustTracker(name, build[tokenKey]));
}
