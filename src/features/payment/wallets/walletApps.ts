import { showPopup } from '@/components';
import { canOpenLink, isIos, openLink, UrlScheme } from '@/libraries';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { DANA_APP_URL, SHOPEE_MAIN_URL } from '@/utils/constants';
import { channelOf } from '../channels';
import { appMissingPopup } from '../popups';

const no = () => false;

export const validateDanaApp = (checkoutUrl = '') =>
  (isIos ? UrlScheme.checkUrlScheme(checkoutUrl) : canOpenLink(DANA_APP_URL)).catch(no);

export const validateShopeeApp = () => canOpenLink(SHOPEE_MAIN_URL).catch(no);

/** False after its popup. `onOtherMethod` makes it the checkout's, whose first button leads on. */
export const checkPaymentAppInstalled =
  (type: string, onOtherMethod?: () => unknown): Thunk<boolean> =>
  async dispatch => {
    const app = channelOf(type.toLowerCase())?.app;
    if (!app || (await canOpenLink(app.link).catch(no))) return true;
    dispatch(showPopup(appMissingPopup(() => openLink(app.storePage).catch(doNothing), onOtherMethod)));
    return false;
  };
