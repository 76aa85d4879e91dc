import { Analytic } from '@/analytics/Analytic';
import { openPhysicalVoucher } from '@/features/catalogue/physicalVoucher';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RootState, Thunk } from '@/store/types';
import { getDiffTimeFromNow } from '@/utils/dates';
import { formatTimes } from '@/utils/durations';

export const isSaleSoldOut = ({ flashsale }: RootState) =>
  Object.values({ ...flashsale.packageDataFS, ...flashsale.toppingDataFS }).every(item => !item.remainingItem);

function timeTo(moment: string | number) {
  const { hour, min, sec } = formatTimes(getDiffTimeFromNow(moment));
  return `${hour}:${min}:${sec}`;
}

export const navigateToFlashSalePage = (): Thunk => async (_, getState) => {
  const sale = getState().flashsale.banner.at(0);
  if (!sale) return;
  const card = { card_title: sale.bannerSmall.package.titleActive, card_id: sale.campaignId };
  if (isSaleSoldOut(getState())) Analytic.onClickSoldOutPackageFSVodazo();
  else if (getDiffTimeFromNow(sale.startFSTime) <= 0)
    Analytic.onClickCardPackageFS({ ...card, end_time: timeTo(sale.endFSTime) });
  else Analytic.onClickCardPackagePreFSVodazo({ ...card, start_time: timeTo(sale.startFSTime) });
  AppRouteNavigate('VODAZOFLASHSALE');
};

export function navigateToAutorenewalPage() {
  Analytic.onAutoRenewalClick();
  AppRouteNavigate('AUTORENEWALPACKAGES');
}

export const navigateToPhysicalVoucher = () => openPhysicalVoucher('onPhysicalVoucherClickVODAZO');
