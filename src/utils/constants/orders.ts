export const TOPUP_PACKAGE = 'topup_package';
export const TOPUP_TOPPING = 'topup_topping';
export const TOPUP_CREDITS = 'topup_credits';

export const EXPIRED_ORDER = 'expired_order';
export const NO_TRANSACTION = 'no_transaction';

export const ORDER_REQUEST_SIM = 'request_sim';
export const AUTORENEWAL = 'AUTORENEWAL';

export const ADDON = 'addon';
export const CREDIT = 'credit';
export const PACKAGE = 'package';
export const TOPPING = 'topping';
export const PACKAGE_BYO = 'package-byo';
export const SIMCARD = 'simcard';
export const NONTELCO = 'nontelco';
export const MONTHVERSARY = 'monthversary';

export const BYO_PACKAGE = 'BYO_PACKAGE';
export const PROMO_PACKAGE = 'PROMO_PACKAGE';
export const PREDEFINED_PACKAGE = 'PREDEFINED_PACKAGE';
export const RECOMMENDATION_PACKAGE = 'RECOMMENDATION_PACKAGE';
export const SEND_GIFT_PACKAGE = 'SEND_GIFT_PACKAGE';
export const REQUEST_GIFT_PACKAGE = 'REQUEST_GIFT_PACKAGE';
export const AUTORENEWAL_PACKAGE = 'AUTORENEWAL_PACKAGE';

export const PACKAGE_VALUE_QUOTA = 'QUOTA';
export const PACKAGE_VALUE_LOYALTY = 'LOYALTY';
export const PACKAGE_VALUE_VALIDITY = 'VALIDITY';

export const VALIDITY_ALL = 'all';
export const VALIDITY_DAILY = 'daily';
export const VALIDITY_WEEKLY = 'weekly';
export const VALIDITY_MONTHLY = 'monthly';

export const SECTION_PACKAGE_RECOMMENDATION = 'package_recommendation';

export const NETFLIX = 'netflix';
export const YOUTUBE_PREMIUM = 'youtube_premium';

export const NONTELCO_ERROR_STOCK = 'NONTELCO_ERROR_STOCK';
export const NONTELCO_OUT_OF_STOCK = 'NONTELCO_OUT_OF_STOCK';

export const JNE_REG = 'jne-reg';
export const JNE_CTC = 'jne-ctc';
export const BOOTH = 'booth';
export const INDOMARET = 'indomaret';
export const PICKUP_BOOTH = 'pickup_booth';
export const ALFATREX = 'alfatrex-hub';
export const INDOMARET_HUB = 'indomaret-hub';
export const INDOMARET_POINT = 'indomaret-point';

export const ERR_GPS_LOC_NOT_FOUND = 'gps_loc_not_found';
export const ERR_PICKUP_LOC_NOT_FOUND = 'pickup_loc_not_found';
export const ERR_INDOMARET_LOC_NOT_FOUND = 'indomaret_loc_not_found';
export const ERR_ALFAMART_LOC_NOT_FOUND = 'alfamart_loc_not_found';
export const ERR_BOOTH_DETAIL_LOC_NOT_FOUND = 'booth_loc_detail_not_found';
