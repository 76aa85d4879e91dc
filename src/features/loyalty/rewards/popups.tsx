import { showPopup, type TitledPopup } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RewardItem } from '@/store/rewardRecords';
import { unescaped } from '@/utils/links';
import { setRewardPromoAfterVodazo } from '@/utils/storage';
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
