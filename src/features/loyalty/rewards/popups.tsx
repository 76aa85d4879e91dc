import { mayHaveArrived } from '@/api/failures';
import { showPopup, type TitledPopup } from '@/components';
import type { Language } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RewardItem } from '@/store/rewardRecords';
import { unescaped } from '@/utils/links';
import { setRewardPromoAfterVodazo } from '@/utils/storage';
import { formatTime, parseEnd } from '@/utils/time';
import { handleAsync } from '@/utils/values';
import { WarningBox } from './WarningBox';

type Answer = () => unknown;

const show = (popup: TitledPopup) => showPopup({ variant: 2, ...popup });

export const showPopupBuyPackages = (reward: RewardItem) =>
  show({
    withIconClose: true,
    imageType: 'img-popup-buy-packages',
    title: 'loyalty.modal.redeemBuyPackagesFirst.title',
    desc: 'loyalty.modal.redeemBuyPackagesFirst.desc',
    belowTitle: <WarningBox text="loyalty.modal.redeemBuyPackagesFirst.alert" />,
    leftButtonTitle: 'loyalty.modal.redeemBuyPackagesFirst.button',
    async onPressLeft() {
      await handleAsync(setRewardPromoAfterVodazo(reward));
      AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOPACKAGE' });
    },
  });

/** Why it was refused, if it has expired. Before the refusal this counts for nothing: the phone's clock may be wrong. */
export function expiredPopup(
  expiry: string | null | undefined,
  failure: unknown,
  language: Language,
): TitledPopup | undefined {
  const hasEnded = parseEnd(expiry).valueOf() <= Date.now();
  if (!expiry || !hasEnded || mayHaveArrived(failure)) return undefined;
  const format = expiry.includes(':') ? 'D MMMM YYYY, HH:mm' : 'D MMMM YYYY';
  return {
    title: 'myReward.title.rewardExpired',
    desc: 'reward.voucher.expired',
    descParams: { expiredDate: formatTime(expiry, format, language) },
  };
}

export const showPopupRewardNotFound = (onExit: Answer) =>
  show({
    type: 'notfound2',
    isFullScreen: true,
    title: 'loyalty.modal.rewardNotFound.title',
    desc: 'loyalty.modal.rewardNotFound.desc',
    leftButtonTitle: 'loyalty.modal.rewardNotFound.button',
    onPressLeft: onExit,
  });

export const showPopupLocationNotFound = (lboLocation: string, onExit: Answer) =>
  show({
    type: 'promo-lbo',
    title: 'loyalty.modal.rewardNotFoundLBO.title',
    titleParams: { location: unescaped(lboLocation) },
    desc: 'loyalty.modal.rewardNotFoundLBO.desc',
    leftButtonTitle: 'loyalty.modal.rewardNotFoundLBO.button',
    onPressLeft: onExit,
  });

export const showPopupLocationDenied = (onOpenSettings: Answer, onExit: Answer) =>
  show({
    type: 'promo-lbo',
    title: 'loyalty.modal.rewardActivateLocationBO.title',
    desc: 'loyalty.modal.rewardActivateLocationBO.desc',
    leftButtonTitle: 'loyalty.modal.rewardActivateLocationBO.buttonActive',
    rightButtonTitle: 'loyalty.modal.rewardActivateLocationBO.buttonInactive',
    onPressLeft: onOpenSettings,
    onPressRight: onExit,
  });
