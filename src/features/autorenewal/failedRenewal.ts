import { Analytic } from '@/analytics/Analytic';
import { showPopup, type TitledPopup } from '@/components';
import type { TextKey } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import type { AppDispatch } from '@/store/types';
import { reportOf } from './records';

/** What a message about a renewal brings. All are texts of a link. */
export type RenewalNotice = {
  notifType?: string;
  quota?: string;
  packageName?: string;
  packageId?: string;
  packagePrice?: string;
};

type NoticePopup = TitledPopup & { title: TextKey } & Partial<Record<`${'left' | 'right'}ButtonTitle`, TextKey>>;

const chooseAnother = () => AppRouteNavigate('AUTORENEWALPACKAGES');

function popupFor({ notifType, quota = '', ...item }: RenewalNotice): NoticePopup | undefined {
  const report = reportOf({ title: item.packageName, id: item.packageId, price: item.packagePrice });

  switch (notifType) {
    case 'package_not_available':
      return {
        title: 'autorenewal.popup.packageNotAvailable.title',
        desc: 'autorenewal.popup.packageNotAvailable.description',
        descParams: { quota: quota.replaceAll('+', ' ') },
        leftButtonTitle: 'autorenewal.popup.packageNotAvailable.leftButtonTitle',
        onPressLeft: chooseAnother,
        rightButtonTitle: 'autorenewal.popup.packageNotAvailable.rightButtonTitle',
        onPressRight: doNothing,
      };
    case 'payment_failed':
      Analytic.onAutoRenewalFailedPopup(report);
      return {
        title: 'autorenewal.popup.paymentFailed.title',
        desc: 'autorenewal.popup.paymentFailed.description',
        leftButtonTitle: 'autorenewal.popup.paymentFailed.leftButtonTitle',
        onPressLeft: chooseAnother,
        rightButtonTitle: 'autorenewal.popup.paymentFailed.rightButtonTitle',
        onPressRight: () => Analytic.onAutoRenewalFailedConfirm(report),
      };
    case 'renewal_failed':
      Analytic.onAutoRenewalErrorPopup(report);
      return {
        title: 'autorenewal.popup.renewalFailed.title',
        desc: 'autorenewal.popup.renewalFailed.description',
        leftButtonTitle: 'autorenewal.popup.renewalFailed.leftButtonTitle',
        onPressLeft: () => Analytic.onAutoRenewalErrorConfirm(report),
      };
  }
}

export const explainFailedRenewal = (notice: RenewalNotice) => (dispatch: AppDispatch) => {
  const popup = popupFor(notice);
  if (popup) dispatch(showPopup({ ...popup, type: 'choose-number-failed' }));
};
