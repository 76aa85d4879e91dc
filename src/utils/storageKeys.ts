/** Everything the app keeps in the key-value store, and in what form. A sealed value is sealed by its writer. */
export const storageKeys = {
  bearerToken: 'sealed',
  ciamAccessToken: 'sealed',
  loginAttempts: 'sealed',
  typedIdentity: 'sealed',
  profile: 'text',
  language: 'text',
  accountStatus: 'text',
  endedSessionOf: 'text',
  isOnboardingDisabled: 'json',
  version: 'text',
  skipVersion: 'text',
  isNotFirstOpen: 'text',
  analytic: 'json',
  productType: 'json',
  isGifting: 'text',
  refreshNumber: 'text',
  playId: 'json',
  playlistId: 'json',
  customNumber: 'text',
  BSSIdRated: 'text',
  isNetworkMonitoring: 'text',
  insiderOrderId: 'text',
  /** The ids of their orders. */
  closedSurveys: 'json',
  NextLBOPopupShowTime: 'text',
  vodazoLboPopup: 'text',
  perkoraLv: 'text',
  modalPerkora: 'text',
  dateOpenModalPerkora: 'text',
  redeem_non_telco: 'text',
  coachmark_ktainment_kstamp: 'text',
  coachmark_guest_ktainment: 'text',
  coachmark_guest_zavez: 'text',
  coachmark_guest_updates: 'text',
  USER_PABBL_REGISTER_STATUS: 'text',
  reward_promo_vodazo: 'json',
  movieStatus: 'text',
  otpStatus: 'text',
  openDeeds: 'json',
  referralCode: 'text',
  /** Followed by a podcast's id. */
  Podcast_: 'text',
} as const;

export type StorageKey = keyof typeof storageKeys;

export type KeyHolding<Form> = {
  [Key in StorageKey]: (typeof storageKeys)[Key] extends Form ? Key : never;
}[StorageKey];
