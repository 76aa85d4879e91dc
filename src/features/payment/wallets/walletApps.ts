import { showPopup } from '@/components';
import { canOpenLink, isIos, openLink, UrlScheme } from '@/libraries';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import {
  DANA_APP_URL,
  LINKAJA_APP_STORE,
  LINKAJA_APP_URL,
  LINKAJA_PLAY_STORE,
  PAYMENT_LINKAJA,
  PAYMENT_SHOPEEPAY,
  PAYMENT_VELPA,
  SHOPEE_APP_STORE,
  SHOPEE_APP_URL,
  SHOPEE_MAIN_URL,
  SHOPEE_PLAY_STORE,
} from '@/utils/constants';
import { appMissingPopup } from '../popups';

const linkAja = { link: LINKAJA_APP_URL, storePage: isIos ? LINKAJA_APP_STORE : LINKAJA_PLAY_STORE };

const neededApps = new Map([
  [PAYMENT_SHOPEEPAY, { link: SHOPEE_APP_URL, storePage: isIos ? SHOPEE_APP_STORE : SHOPEE_PLAY_STORE }],
  [PAYMENT_LINKAJA, linkAja],
  [PAYMENT_VELPA, linkAja],
]);

const no = () => false;

export const validateDanaApp = (checkoutUrl = '') =>
  (isIos ? UrlScheme.checkUrlScheme(checkoutUrl) : canOpenLink(DANA_APP_URL)).catch(no);

export const validateShopeeApp = () => canOpenLink(SHOPEE_MAIN_URL).catch(no);

/** False after its popup. `onOtherMethod` makes it the checkout's, whose first button leads on. */
export const checkPaymentAppInstalled =
  (type: string, onOtherMethod?: () => unknown): Thunk<boolean> =>
  async dispatch => {
    const app = neededApps.get(type.toLowerCase());
    if (!app || (await canOpenLink(app.link).catch(no))) return true;
    dispatch(showPopup(appMissingPopup(() => openLink(app.storePage).catch(doNothing), onOtherMethod)));
    return false;
  };
