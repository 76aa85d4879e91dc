import type { ProfileAddress, ProfileRecord } from '@/store/slices/profile';
import { ACC_ACTIVATED } from '@/utils/constants';
import { getIsTrue } from '@/utils/values';
import type { UserRecord } from './types';

const NAMELESS = 'Pelanggan Kelvo';

const SIM_REQUEST_DECISIONS = new Map<unknown, boolean>([
  [1, true],
  [2, false],
]);

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

function nameOf(user: UserRecord) {
  const email = textOf(user.email);
  return textOf(user.name) || (email ? email.split('@')[0] : NAMELESS);
}

/** A changed picture keeps its address, so image caches would go on showing the old one. */
const uncached = (address: string) =>
  address && `${address}${address.includes('?') ? '&' : '?'}random=${Math.random().toString(36).slice(7)}`;

export const createAddress = (address: UserRecord['address_information']): ProfileAddress => ({
  receiverName: textOf(address?.receiver_name),
  receiverNumber: textOf(address?.receiver_number),
  receiverAddress: textOf(address?.receiver_address),
  receiverCity: textOf(address?.receiver_city),
  receiverDistrict: textOf(address?.receiver_district),
  receiverSubdistrict: textOf(address?.receiver_subdistrict),
  receiverZipcode: textOf(address?.receiver_zipcode),
  receiverLonglat: textOf(address?.receiver_longlat),
  titleLatLong: textOf(address?.title_latlong),
  addressLatLong: textOf(address?.address_latlong),
});

export function createProfile(user: UserRecord): ProfileRecord {
  const referral = user.referral_detail;
  return {
    sub: textOf(user.sub),
    source: textOf(user.source),
    userGroup: user.user_group,
    createdAt: textOf(user.created_at),
    otpSetting: user.otp_setting ?? false,
    accountStatus: textOf(user.account_status),
    id: String(user.id || user.user_id || 0),
    name: nameOf(user),
    email: textOf(user.email),
    phone: textOf(user.phone),
    picture: uncached(textOf(user.picture)),
    isUnbind: getIsTrue(user.is_unbinding),
    isRatedApp: user.is_rated === 1 || user.is_rated === true,
    referralCode: textOf(user.referral_code),
    referralDetail: { name: referral ? { id: referral.name_id, en: referral.name_en } : {} },
    birthdate: textOf(user.birth_date),
    isActivated: user.account_status === ACC_ACTIVATED,
    isJoinVanilla: Boolean(user.is_join_vanilla),
    isCompleteNikNokk: Boolean(user.is_complete_niknokk),
    isRequestSIM: Boolean(user.is_request_sim),
    languagePreference: user.language_setting === 'en' ? 'en' : 'id',
    isOrderRequestSIM: Boolean(user.is_order_request_sim),
    isRequestSIMSuccess: Boolean(user.is_request_sim_success),
    isRequestSIMApproved: SIM_REQUEST_DECISIONS.get(user.is_request_sim_approved) ?? null,
    addressInformation: createAddress(user.address_information),
    userConsent: user.user_consent,
  };
}
