import { Analytic } from '@/analytics/Analytic';
import { clockUntil } from '@/features/catalogue/flashSale/countdown';
import { openPhysicalVoucher } from '@/features/catalogue/physicalVoucher';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RootState, Thunk } from '@/store/types';
import { getDiffTimeFromNow } from '@/utils/dates';

export const isSaleSoldOut = ({ flashsale }: RootState) =>
  Object.values({ ...flashsale.packageDataFS, ...flashsale.toppingDataFS }).every(item => !item.remainingItem);

export const navigateToFlashSalePage =
  (isEdit: boolean): Thunk =>
  async (_, getState) => {
    const sale = getState().flashsale.banner.at(0);
    if (!sale) return;
    const card = { card_title: sale.bannerSmall.package.titleActive, card_id: sale.campaignId };
    if (isSaleSoldOut(getState())) Analytic.onClickSoldOutPackageFSVodazo();
    else if (getDiffTimeFromNow(sale.startFSTime) <= 0)
      Analytic.onClickCardPackageFS({ ...card, end_time: clockUntil(sale.endFSTime) });
    else Analytic.onClickCardPackagePreFSVodazo({ ...card, start_time: clockUntil(sale.startFSTime) });
    AppRouteNavigate('VODAZOFLASHSALE', { isEdit });
  };

export function navigateToAutorenewalPage() {
  Analytic.onAutoRenewalClick();
  AppRouteNavigate('AUTORENEWALPACKAGES');
}

export const navigateToPhysicalVoucher = () => openPhysicalVoucher('onPhysicalVoucherClickVODAZO');
