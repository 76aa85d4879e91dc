import type { ServerSwitch } from './types';

const ON = true;
const OFF = false;
const BOTH_JOURNEYS = { roduz: ON, vodazo: ON };

const switchOf = (title: string, android: ServerSwitch['android'], others: Omit<ServerSwitch, 'title'> = {}) => ({
  title,
  android,
  ios: android,
  web: android,
  middleware: android,
  ...others,
});

const ONLY_ANDROID = { ios: OFF, web: OFF, middleware: OFF };

/** Takes the place of the server's switches while `isDisableDebugAllFeature` is cleared. */
export const builtInSwitches: ServerSwitch[] = [
  ...[
    'GUEST_MODE',
    'KSTAMP_REDEEM',
    'KSTAMP_MISSION',
    'USER_CONSENT',
    'FAQ_HISTORY',
    'PRODUCT_RECOMMENDATION',
    'NETFLIX_SUBSCRIPTION',
    'KTAINMENT_SHORTCUT',
    'MINI_GAMES',
    'UNBIND_APPLE',
    'REQUEST_NEW_SIMCARD',
    'REQUEST_NEW_SIMCARD_ACTIVE_USER',
    'LOGIN_GOOGLE',
    'LOGIN_FACEBOOK',
    'LOG_TELEGRAM',
    'LOYALTY_TIERING',
    'FORCE_UPDATE_NIKNOKK',
    'NIK_NOK',
    'LINK_PAYMENT',
    'BANNER_GIFTING',
    'VOUCHER_GIFTING',
    'KELVO_LOYALTY',
    'KELVO_SPACE',
    'REGISTER_MSISDN',
    'POPUP_SOSMED_ACCOUNT_LINKING',
    'CUSTOM_NUMBER',
    'SPEED_TEST',
    'PODCAST',
    'MIXTAPE',
    'DISCOVER',
    'PICKUP_ALFAMART',
    'PICKUP_PARALLEL_LOAD',
    'GIFTING',
    'ESB_OTP_PURCHASE',
    'AUTORENEWAL',
    'YOUTUBE_PREMIUM_SUBSCRIPTION',
    'REWARD_MERCHANT',
  ].map(title => switchOf(title, ON)),
  ...[
    'LBO_REWARD',
    'LBO_CAMPAIGN',
    'FLASHSALE',
    'VOUCHER_PROFILE',
    'VOUCHER',
    'CATALOGUE_PACKAGE',
    'CATALOGUE_TOPPING',
    'CATALOGUE_PULSA',
  ].map(title => switchOf(title, BOTH_JOURNEYS)),
  switchOf('LBO_ACTIVATION_JOURNEY', OFF),
  switchOf('LIVECHAT_SPEEDTEST', ON, { ios: OFF }),
  switchOf('ZOZE_MISSION', ON, ONLY_ANDROID),
  switchOf('ZOZE_REWARDED_VIDEO', ON, ONLY_ANDROID),
  switchOf('RODUZ_LEGACY', OFF),
  switchOf('REWARD_U17', OFF, { middleware: ON }),
  switchOf('NONTELCO_PURCHASE', OFF, { middleware: ON }),
];
