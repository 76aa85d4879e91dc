/** The user's, of which the next one finds nothing. */
const personal = {
  bearerToken: 'sealed',
  ciamAccessToken: 'sealed',
  /** Good for 5 minutes where a code was sent, for 30 where the user is on a provider's page. */
  loginAttempts: 'sealed',
  /** For 15 minutes, while another app is in front. */
  typedIdentity: 'sealed',
  /** The user's id. */
  profile: 'text',
  accountStatus: 'text',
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
  perkoraLv: 'text',
  modalPerkora: 'text',
  dateOpenModalPerkora: 'text',
  redeem_non_telco: 'text',
  USER_PABBL_REGISTER_STATUS: 'text',
  reward_promo_vodazo: 'json',
  otpStatus: 'text',
  movieStatus: 'text',
  /** For an hour, but a payment for 60 days and its one-time code for 5 minutes. */
  openDeeds: 'json',
  /** Followed by a podcast's id. */
  Podcast_: 'text',
} as const;

/** The phone's, whoever uses it. */
const shared = {
  language: 'text',
  /** Until somebody logs in. */
  endedSessionOf: 'text',
  isOnboardingDisabled: 'json',
  version: 'text',
  skipVersion: 'text',
  isNotFirstOpen: 'text',
  /** Both hold when the popup may show again, 30 days later. */
  NextLBOPopupShowTime: 'text',
  vodazoLboPopup: 'text',
  coachmark_ktainment_kstamp: 'text',
  coachmark_guest_ktainment: 'text',
  coachmark_guest_zavez: 'text',
  coachmark_guest_updates: 'text',
  /** The claimed bonus, until the account has paid or the user signs out. A guest takes it along into the login. */
  referralCode: 'text',
} as const;

/** Everything the app keeps in the key-value store, and in what form. A sealed value is sealed by its writer. */
export const storageKeys = { ...personal, ...shared };

export type StorageKey = keyof typeof storageKeys;

export const personalKeys = Object.keys(personal) as StorageKey[];

export type KeyHolding<Form> = {
  [Key in StorageKey]: (typeof storageKeys)[Key] extends Form ? Key : never;
}[StorageKey];
