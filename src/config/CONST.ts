/*
 * Collects the app's configuration in one object: addresses and keys from the build's environment,
 * the version from `release`, and switches fixed in the code. Everything is worked out once, when
 * the module loads.
 */
import { isIos, platformName } from '@/libraries/platform';
import { build } from './build';
import { release } from './release';

const OS = isIos ? 'iOS' : 'Android';
/**
 * `platformName` is the key into the table, so it has to be `android` or `ios`; `OS` is a
 * separate, capitalised label.
 */
const appVersionCode: string = release.versionCode[platformName];
const isDisableLog: boolean = true;

const storePage = isIos
  ? `itms-apps://itunes.apple.com/us/app/id${build.APP_STORE_ID}?mt=8`
  : `https://play.google.com/store/apps/details?id=${build.ANDROID_PACKAGE}&hl=id`;

/**
 * On iOS in an environment named STAGING the first two lines read `1.51.0(8)` and `[STAGING - iOS
 * RMP 10]`. The label becomes `testSubject`, which is undefined only when the environment is
 * PRODUCTION and logs are disabled.
 */
const testLabel = [`${release.version}(${appVersionCode})`, `[${build.ENVIRONMENT} - ${OS} RMP 10]`, release.stamp];

/**
 * Paths are joined to their bases with a `/` here, so a base must not end in one.
 */
const record = {
  url: {
    api: build.URL_API,
    apiZDK: build.URL_API_ZDK,
    cms: build.URL_CMS,
    ciamAPI: build.URL_CIAM,
    callbackCIAM: build.URL_CALLBACK_CIAM,
    redirectUrlCIAM: build.URL_REDIRECT_CIAM,
    chatBot: build.URL_CHATBOT,
    enrichmentAPI: build.URL_ENRICHMENT_API,
    subscribeNotificationUrl: build.URL_SUBS_NOTIFICATION,
    store: storePage,
    ratingQRV: build.URL_QRV_RATING,
    website: build.URL_WEBSITE,
    forum: build.URL_FORUM,
    perkora: `${build.URL_WEBSITE}/v2/perkora`,
    perkoraPictures: `${build.URL_WEBSITE}/images/perkora`,
    termCondition: `${build.URL_CMS}/${build.ENDPOINT_TERM_CONDITION}`,
    privacyPolicy: `${build.URL_CMS}/${build.ENDPOINT_PRIVACY_POLICY}`,
    physicalVoucher: `${build.URL_CMS}/${build.ENDPOINT_PHYSICAL_VOUCHER}`,
  },
  strapiCMS: { url: build.STRAPI_URL, urlZDK: build.STRAPI_ZDK_URL, urlGuestMode: build.STRAPI_GUEST_MODE_URL },
  tunevo: { url: build.TUNEVO_URL },
  dynatrace: { beaconUrl: build.DYNATRACE_BEACON_URL, applicationId: build.DYNATRACE_APPLICATION_ID },
  minigames: { url: build.URL_MINI_GAMES },
  AES: { SECRET_KEY: build.AES_SECRET_KEY, SECRET_IV: build.AES_SECRET_IV },
  NONTELCO: { IS_SINGLE_PURCHASE: true },
  featureVisible: { tunevo: true },

  OS,
  appVersion: release.version as string,
  appVersionCode,
  applicationName: release.name,
  activeConfig: build.KEY,
  testSubject: build.ENVIRONMENT !== 'PRODUCTION' || !isDisableLog ? testLabel.join('\n') : undefined,

  isLiteVersion: false,
  isDisableLog,
  isDisableDebugAllFeature: true,
  isDisableTokenNotificationLog: true,
  isEnableFakeGPSCheck: true,
  isEnableCodepush: true,

  guestModeSecret: build.GUEST_MODE_SECRET,
  xHeaderSecret: build.X_HEADER_SECRET,
  urlNetflix: build.NETFLIX_SUBSCRIPTION,
  aqnPartnerKey: build.AQN_PARTNER_KEY,
  aqnSdkKey: build.AQN_SDK_KEY,
  appsflyerKey: build.APPSFLYER_KEY,
  brandNumberPrefix: build.BRAND_NUMBER_PREFIX,
  placeholderMailDomain: build.PLACEHOLDER_MAIL_DOMAIN,
};

/**
 * `Readonly` covers the top level only: the type still lets nested values such as `url.api` be
 * assigned.
 */
export const CONST: Readonly<typeof record> = record;
