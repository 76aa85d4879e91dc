import { Analytic } from '@/analytics/Analytic';
import { ifStillHere } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import type { Thunk } from '@/store/types';
import { getUriPhysicalVoucher } from '@/utils/partnerPages';
import { openInAppBrowser } from '@/utils/webPages';

export const openPhysicalVoucher =
  (event?: 'onPhysicalVoucherClickVODAZO' | 'onPhysicalVoucherClickZAVEZ'): Thunk =>
  async (dispatch, getState) => {
    const { phone, id } = getState().profile;
    const uri = getUriPhysicalVoucher(phone);
    if (event) Analytic[event]({ user_id: id });
    await openInAppBrowser(uri).catch(() => dispatch(ifStillHere(() => AppRouteNavigate('WEBVIEWPAGE', { uri }))));
  };
