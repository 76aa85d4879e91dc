/*
 * Defines the analytics events for deleting or unbinding an account, from the settings screen
 * through warning, terms and OTP to the success message. Each entry becomes a function that
 * screens call when the step is shown or pressed.
 */
import { event, eventWith } from './rows';

/**
 * The first text is the event's name and the second the screen label, which the load, cancel and
 * confirm events of one step share. Entries typed with 'account' expect that field from the
 * caller; the others need nothing. Accepting the terms and confirming them are two distinct events
 * under the same label.
 */
export const analyticAccount = {
  onClickTrashUnbind: event('deleteAcc_editProfile', 'Edit Profile'),
  onLoadUnbindWarningLoad: eventWith<'account'>('unbind_warning_load', 'Unbind Warning'),
  onLoadAccountSettingApple: event('account_setting_screenView', 'Account Setting Apple'),
  onClickCancelUnbindWarning: eventWith<'account'>('cancel_unbind_warning', 'Unbind Warning'),
  onLoadSuccessDeleteAccount: eventWith<'account'>('success_delete_account', 'Success Delete Account'),
  onClickConfirmUnbindWarning: eventWith<'account'>('confirm_unbind_warning', 'Unbind Warning'),
  onLoadTnCDeleteAccountPopup: event('tnc_delete_apple_popup', 'TnC Delete Account Apple'),
  onClickCloseTnCDeleteAccount: event('close_tnc_delete_apple', 'TnC Delete Account Apple'),
  onClickAcceptTnCDeleteAccount: event('accept_tnc_delete_apple', 'TnC Delete Account Apple'),
  onClickCancelOTPDeleteAccount: eventWith<'account'>('cancel_OTP_delete_account', 'OTP Delete Account'),
  onClickSuccessDeleteAccountOK: eventWith<'account'>('success_delete_account_OK', 'Success Delete Account'),
  onClickConfirmTnCDeleteAccount: event('confirm_tnc_delete_apple', 'TnC Delete Account Apple'),
  onClickBackAccountSettingApple: event('back_account_setting', 'Account Setting Apple'),
  onClickConfirmOTPDeleteAccount: eventWith<'account'>('confirm_OTP_delete_account', 'OTP Delete Account'),
  onClickDeleteAccountSettingApple: event('delete_acc_setting_apple', 'Account Setting Apple'),
  onLoadOTPDeleteAccountScreenview: eventWith<'account'>('OTP_delete_account_load', 'OTP Delete Account'),
};
