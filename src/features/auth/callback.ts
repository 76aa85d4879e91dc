import { CONST } from '@/config/CONST';
import { setCiamRedirectUrl, setCiamSocmedUrl } from '@/store/slices/auth';
import type { AppDispatch, RootState } from '@/store/types';
import { originOf } from '@/utils/addresses';

type Attempt = RootState['auth'];

/** From the moment its page is known until its first callback, unless a login by number has taken its place. */
const isOpen = ({ authId, socmedUrl, redirectUrl, provider }: Attempt) =>
  Boolean(authId && socmedUrl) && !redirectUrl && provider !== 'phone';

export const isCiamCallback = (link: string) => link.startsWith(`${CONST.url.callbackCIAM}?`);

/**
 * The address that goes on with the attempt, when the link is its callback. Any app or page can send us a link, and
 * the attempt's id is sent to whatever comes out of here.
 */
export function redirectUrlFor(link: string, attempt: Attempt) {
  const { callbackCIAM, redirectUrlCIAM } = CONST.url;
  if (!isCiamCallback(link) || !isOpen(attempt)) return undefined;
  const address = redirectUrlCIAM + link.slice(callbackCIAM.length);
  const origin = originOf(address);
  return origin && origin === originOf(redirectUrlCIAM) ? address : undefined;
}

/** How OAuth tells that the user pressed "cancel" on the provider's page, which is no failure. */
export const isDeclined = (redirectUrl: string) => /[?&]error=access_denied(?:[&#]|$)/.test(redirectUrl);

/** Hands a true callback to the screen that waits for it; any other link is dropped. Answers which it was. */
export const acceptCiamCallback = (link: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const address = redirectUrlFor(link, getState().auth);
  if (!address) return false;
  dispatch(setCiamRedirectUrl(address));
  return true;
};

export function dropEarlierAttempt(dispatch: AppDispatch) {
  dispatch(setCiamSocmedUrl(''));
  dispatch(setCiamRedirectUrl(''));
}
