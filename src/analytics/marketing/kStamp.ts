/*
 * Reports presses on the two stamp entry points together with the user_id of the caller's record.
 */
import { taggedFields } from './rows';

export const insiderKStamp = {
  onPressKtainmentKstamp: taggedFields('ktainment_kstamp_click', 'user_id'),
  onPressKtainmentHeaderBanner: taggedFields('ktainment_header_banner_click', 'user_id'),
};
