/** What every file in `environments/` must name, besides one path for each key of the endpoint table. */
export const settingKeys = [
  'ENVIRONMENT', // "PRODUCTION", "STAGING" or any other label
  'KEY', // "prod", "staging" or "dev": what the code compares

  // The app in the stores
  'ANDROID_PACKAGE',
  'IOS_BUNDLE_ID',
  'APP_STORE_ID',

  // Bases, without a closing "/"
  'URL_API',
  'URL_API_ZDK',
  'URL_CMS',
  'URL_CIAM',
  'URL_CALLBACK_CIAM',
  'URL_REDIRECT_CIAM',
  'URL_CHATBOT',
  'URL_ENRICHMENT_API',
  'URL_SUBS_NOTIFICATION',
  'URL_QRV_RATING',
  'URL_SPEED_TEST', // the speed test measures against it: GET with `bytes` answers that many, POST takes any
  'URL_MINI_GAMES',
  'URL_FORUM',
  'URL_WEBSITE',
  'STRAPI_URL',
  'STRAPI_ZDK_URL',
  'STRAPI_GUEST_MODE_URL',
  'TUNEVO_URL',
  'NETFLIX_SUBSCRIPTION',
  'DYNAMIC_LINK_HOST', // the host of links that wrap another in their `link` parameter; may be empty
  'PAYMENT_PAGE_HOSTS', // comma-separated hosts that may receive the session token besides those of the bases

  // Other apps: their launch links and store pages
  'GOJEK_APP_URL',
  'GOJEK_PLAY_STORE',
  'GOJEK_APP_STORE',
  'SHOPEE_APP_URL',
  'SHOPEE_PLAY_STORE',
  'SHOPEE_APP_STORE',
  'LINKAJA_APP_URL',
  'LINKAJA_PLAY_STORE',
  'LINKAJA_APP_STORE',
  'JENIUS_APP_URL',
  'JENIUS_PLAYSTORE',
  'JENIUS_APP_STORE',
  'DANA_APP_URL',
  'DANA_APP_URL_SANDBOX',
  'DANA_WEB_CHECKOUT',
  'DANA_WEB_CHECKOUT_SANDBOX',
  'YOUTUBE_EMBED_URL',

  // Paths that belong to no operation
  'ENDPOINT_TERM_CONDITION',
  'ENDPOINT_PRIVACY_POLICY',
  'ENDPOINT_PHYSICAL_VOUCHER',
  'ENDPOINT_ENRICHMENT_LOGIN',

  // Shared with the operator's servers
  'GUEST_MODE_SECRET',
  'X_HEADER_SECRET',
  'HEADER_X_SPECIAL_LOGIN',
  'HEADER_X_API_KEY',
  'LOGIN_SEAL_KEY',
  'SECRET_STRING',
  'AES_SECRET_KEY',
  'AES_SECRET_IV',
  'PARTNER_PASS_PHRASE_SUFFIX', // six characters
  'CHATBOT_CHANNEL',
  'CHATBOT_KEY',
  'RATING_QRV_KEY',

  // The brand
  'BRAND_NUMBER_PREFIX',
  'PLACEHOLDER_MAIL_DOMAIN',

  // Outside services: one whose key is empty is never started
  'AQN_PARTNER_KEY',
  'AQN_SDK_KEY',
  'MAPS_KEY_ANDROID', // without its key the phone's map stays blank
  'MAPS_KEY_IOS',
  'APPSFLYER_KEY',
  'DYNATRACE_BEACON_URL',
  'DYNATRACE_APPLICATION_ID',
  'FIREBASE_ANDROID_FILE', // path of google-services.json
  'FIREBASE_IOS_FILE', // path of GoogleService-Info.plist
  'INSIDER_PARTNER_NAME',
  'INSIDER_APP_GROUP',
  'INSIDER_MAVEN_URL',
  'APPSFLYER_S2S_KEY',
  'URL_APPSFLYER_S2S',
  'ADJUST_APP_TOKEN',
  'URL_ADJUST_S2S',
  'ADJUST_EVENT_OPEN_APP',
  'ADJUST_EVENT_CONFIRM_MSISDN',
  'ADJUST_EVENT_CONFIRM_DELIVERY',
  'ADJUST_EVENT_CHECKOUT_JOIN',
  'ADJUST_EVENT_CHECKOUT_RENEW',
  'ADJUST_EVENT_PURCHASE_JOIN',
  'ADJUST_EVENT_PURCHASE_RENEW',
  'ADJUST_EVENT_INVITE_FRIENDS',
  'ADJUST_EVENT_SHARE_REFERRAL_CODE',
  'ADJUST_EVENT_REDEEM_KCOIN',
  'ADJUST_EVENT_REDEEM_KSTAMP',
  'ADJUST_EVENT_PLAY_STREAMORA',
  'ADJUST_EVENT_ACTIVATE_SIM_CARD',
  'ADJUST_EVENT_COMPLETE_REGISTRATION',
  'URL_SCRIPT_UPDATES',
  'SCRIPT_UPDATES_CERTIFICATE_FILE', // path of the certificate that a downloaded script must be signed for
  'URL_TELEGRAM',
  'TELEGRAM_BOT_TOKEN',
  'TELEGRAM_CHAT_ID',
] as const;
