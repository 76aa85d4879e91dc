import { Analytic } from '@/analytics/Analytic';
import { AppRouteNavigate } from '@/navigation/reference';
import type { Thunk } from '@/store/types';
import { getUriPhysicalVoucher } from '@/utils/partnerPages';
import { openInAppBrowser } from '@/utils/webPages';

export const openPhysicalVoucher =
  (event?: 'onPhysicalVoucherClickVODAZO' | 'onPhysicalVoucherClickZAVEZ'): Thunk =>
  async (_, getState, visit) => {
    const { phone, id } = getState().profile;
    const uri = getUriPhysicalVoucher(phone);
    if (event) Analytic[event]({ user_id: id });
    await openInAppBrowser(uri).catch(() => visit.isHere() && AppRouteNavigate('WEBVIEWPAGE', { uri }));
  };
