import { Theme } from '@/components';
import { CONST } from '@/config/CONST';
import { isBrowserAvailable, openAuthSession } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import { RouteConstant } from '@/navigation/routes';
import type { Thunk } from '@/store/types';
import { isWebAddress } from '@/utils/addresses';
import { acceptCiamCallback } from './callback';

/** Shows the open attempt's page, for a login or a linking. Its outcome arrives as `redirectUrl` of `auth`. */
export const openProviderPage =
  (address: string): Thunk =>
  async dispatch => {
    if (!isWebAddress(address)) throw new Error('The login page has no web address');
    if (!(await isBrowserAvailable())) return AppRouteNavigate(RouteConstant.SOCMEDAUTH);
    const end = await openAuthSession(address, CONST.url.callbackCIAM, Theme.primary());
    if (end) dispatch(acceptCiamCallback(end));
  };
