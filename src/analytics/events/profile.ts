/*
 * Reports clicks and screen views of the profile pages, the language and notification settings,
 * and the expiry events. Rows without a second argument leave the current screen as it was.
 */
import { event, eventWith } from './rows';

/**
 * For the two menu events the caller has to name the menu, while user_id may be left out.
 */
export const analyticProfile = {
  ExpiredRJ: event('ExpiredRJ'),
  onClickLogOut: event('logout_click'),
  onClickProfile: event('dashboard_profile_click', 'Dashboard'),
  onClickSetBahasa: event('language_bahasa_click'),
  onClickEditPhoto: event('edit_photo_click', 'Edit Profile'),
  ExpiredNoNetwork: event('ExpiredNoNetwork'),
  onClickSetNotifOn: event('notification_switchON_click'),
  onLoadProfilePage: event('profile_page_screenView'),
  onClickSetEnglish: event('language_english_click'),
  onClickSetNotifOff: event('notification_switchOff_click'),
  onClickMenuProfile: eventWith<'menu_name', 'user_id'>('profile_menu_click', 'Profile Page'),
  onClickEditProfile: event('profile_page_edit', 'Profile Page'),
  onLoadProfileScreen: event('edit_profile_screenView', 'Edit Profile'),
  ExpiredNotActivated: event('ExpiredNotActivated'),
  onClickMenuHelpCenter: eventWith<'menu_name', 'user_id'>('helpCenter_menu_click'),
  onClickEditPhotoConfirm: event('edit_photo_confirm', 'Edit Profile'),
};
