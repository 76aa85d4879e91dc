/*
 * Reports the screens and clicks of the SMS one-time code: its settings, its activation popup, and
 * the wrong, expired, resent and blocked codes during a purchase. The handlers take no arguments
 * and send no parameters, so the event name alone tells the cases apart.
 */
import { event } from './rows';

/**
 * A load and its click share a screen name, so both set the same current screen before they log
 * their own event.
 */
export const analyticSmsOtp = {
  onLoadSMSOTPScreen: event('SMS_OTP_screenView', 'SMS OTP Page'),
  onLoadWrongCodeOTP: event('wrong_OTP_purchase', 'Wrong OTP Purchase'),
  onPressConfigSMSOTP: event('SMS_OTP_Config_Click', 'Profile Page'),
  onLoadFailedSentOTP: event('failed_sent_OTP_purchase', 'Failed Sent OTP Purchase'),
  onLoadResendCodeOTP: event('resend_OTP_purchase', 'Resend OTP Purchase'),
  onPressResendCodeOTP: event('resend_OTP_purchase_click', 'Resend OTP Purchase'),
  onLoadExpiredCodeOTP: event('expired_OTP_purchase', 'Expired OTP Purchase'),
  onLoadBlockPeriodOTP: event('blockPeriod_OTP_purchase', 'Block Period OTP Purchase'),
  onPressToggleOnSMSOTP: event('SMS_OTP_toggleOn_click', 'SMS OTP Page'),
  onPressExpiredCodeOTP: event('expired_OTP_purchase_click', 'Expired OTP Purchase'),
  onPressBlockPeriodOTP: event('blockPeriod_OTP_purchase_click', 'Block Period OTP Purchase'),
  onPressToggleOffSMSOTP: event('SMS_OTP_toggleOff_click', 'SMS OTP Page'),
  onLoadPopUpActivationSMSOTP: event('popUp_activation_OTP_load', 'Pop up Activation SMS OTP'),
  onPressPopUpActivationSMSOTP: event('popUp_activation_OTP_click', 'Pop up Activation SMS OTP'),
  onPressCancelPopUpActivationSMSOTP: event('popUp_activation_OTP_cancel', 'Pop up Activation SMS OTP'),
};
