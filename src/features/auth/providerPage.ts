import { Theme } from '@/components';
import { CONST } from '@/config/CONST';
import { isBrowserAvailable, openAuthSession } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { acceptCiamCallback } from './callback';
import { dropAttempt, keepAttempt } from './keptAttempt';

/** Shows the open attempt's page. Its outcome arrives as `redirectUrl` of `auth`. */
export const openProviderPage =
  (address: string, purpose: { isLinking: boolean; isSelectBundle?: boolean }): Thunk =>
  async dispatch => {
    if (!isWebAddress(address)) throw new Error('The login page has no web address');
    if (!(await isBrowserAvailable())) return AppRouteNavigate(RouteConstant.SOCMEDAUTH);
    await dispatch(keepAttempt(purpose));
    const end = await openAuthSession(address, CONST.url.callbackCIAM, Theme.primary());
    await dropAttempt();
    if (end) dispatch(acceptCiamCallback(end));
  };
