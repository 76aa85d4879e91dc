import { build } from '@/config/build';

const isLiveWallet = ['PRODUCTION', 'STAGING'].includes(build.ENVIRONMENT);

export const PAYMENT_OVO = 'ovo';
export const PAYMENT_DANA = 'dana';
export const PAYMENT_PULSA = 'pulsa';
export const PAYMENT_GOPAY = 'gopay';
export const PAYMENT_VELPA = 'velpa';
export const PAYMENT_OUTLET = 'outlet';
export const PAYMENT_LINKAJA = 'linkaja';
export const PAYMENT_OFFLINE = 'offline';
export const PAYMENT_RETAILINK = 'retailink';
export const PAYMENT_ALFAMART = 'alfamart';
export const PAYMENT_INDOMARET = 'indomaret';
export const PAYMENT_CREDITCARD = 'cc';
export const PAYMENT_MINIMARKET = 'minimarket';
export const PAYMENT_VABCA = 'vabca';
export const PAYMENT_VABNI = 'vabni';
export const PAYMENT_VABRI = 'briva';
export const PAYMENT_VAMANDIRI = 'vamandiri';
export const PAYMENT_VAPERMATA = 'vapermata';
export const PAYMENT_SHOPEEPAY = 'shopeepay';
export const PAYMENT_JENIUS = 'jenius';

/** What the server says in `payment_status`. Where that is missing it says nothing, not even "pending". */
export const PAYMENT_STATUS = { paid: '00', failed: '01', pending: null } as const;

export const PAYMENT_FAILED = 'failed';
export const PAYMENT_SUCCESS = 'success';
export const PAYMENT_PENDING = 'pending';
/** Ours: a pending payment for which the user has nothing left to do. */
export const PAYMENT_PROCESSING = 'processing';

/** So begins the name of the deed that remembers an open payment. */
export const OPEN_PAYMENT = 'payment:';
export const PAYMENT_CANCELED = 'canceled';
export const PAYMENT_CANCELED_BY_SYSTEM = 'canceled by system';

export const CREDIT_NOT_ENOUGH = 'CREDIT_NOT_ENOUGH';
export const PAYMENT_NOT_FOUND = 'PAYMENT_NOT_FOUND';
export const EWALLET_NOT_ENOUGH = 'EWALLET_NOT_ENOUGH';
export const NOT_PENDING_PAYMENT = 'NOT_PENDING_PAYMENT';
export const CHECKOUT_URL_NOT_FOUND = 'CHECKOUT_URL_NOT_FOUND';
export const ERROR_SHOPEE_PAY = 'ERROR_SHOPEE_PAY';
export const PAYMENT_INDOMARET_MAINTENANCE = 'PAYMENT_INDOMARET_MAINTENANCE';

export const MAINTENANCE_PAYMENT_INDOMARET = 'ERRIND001';
export const ERROR_CODE_CASHTAG_NOT_FOUND = '04';

export const VOUCHER_VALIDATION_ERROR = 'VOUCH001';
export const VOUCHER_EXPIRED = 'VOUCH002';
export const VOUCHER_MAX_COUNT_EXCEDEED = 'VOUCH003';
export const VOUCHER_ALREADY_USED = 'VOUCH004';

export const SHOPEE_APP_URL = build.SHOPEE_APP_URL;
export const SHOPEE_MAIN_URL = `${build.SHOPEE_APP_URL.split(':')[0]}://main`;
export const SHOPEE_PLAY_STORE = build.SHOPEE_PLAY_STORE;
export const SHOPEE_APP_STORE = build.SHOPEE_APP_STORE;
export const LINKAJA_APP_URL = build.LINKAJA_APP_URL;
export const LINKAJA_PLAY_STORE = build.LINKAJA_PLAY_STORE;
export const LINKAJA_APP_STORE = build.LINKAJA_APP_STORE;
export const JENIUS_APP_URL = build.JENIUS_APP_URL;
export const JENIUS_PLAYSTORE = build.JENIUS_PLAYSTORE;
export const JENIUS_APP_STORE = build.JENIUS_APP_STORE;
export const DANA_APP_URL = isLiveWallet ? build.DANA_APP_URL : build.DANA_APP_URL_SANDBOX;
export const DANA_WEB_CHECKOUT = isLiveWallet ? build.DANA_WEB_CHECKOUT : build.DANA_WEB_CHECKOUT_SANDBOX;
