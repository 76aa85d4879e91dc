import { Analytic } from '@/analytics/Analytic';
import { isRefusal } from '@/features/payment/failures';
import type { PaymentPopup } from '@/features/payment/popups';
import { AppRouteNavigate } from '@/navigation/reference';
import { doNothing } from '@/store/shapes';
import { ALREADY_REQ_TO_THIS_NUM, MAX_REQ_PER_DAY, MAX_REQ_TO_THIS_NUM } from '@/utils/constants/gifting';
import type { ValidateNumberResult } from '../records';

/** Gift operations name it in either field. */
export const giftCode = (failure: unknown) =>
  isRefusal(failure) ? String(failure.error_code || failure.response_code || '') : '';

const topUpCredit = () => AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOCREDIT' });

const plain = (topic: 'giftEmptyPhoneNumber' | 'numberSimilar' | 'numberKelvoWrong'): PaymentPopup => ({
  type: 'unknown',
  title: `popup.title.${topic}`,
  desc: `popup.desc.${topic}`,
  leftButtonTitle: 'button.ok',
});

export const numberTooShortPopup = plain('giftEmptyPhoneNumber');
export const ownNumberPopup = plain('numberSimilar');
export const wrongNumberPopup = plain('numberKelvoWrong');

export const noNumberToAskPopup: PaymentPopup = {
  type: 'unknown',
  title: 'gift.popup.titleRequestGiftEmptyPhone',
  desc: 'gift.popup.descRequestGiftEmptyPhone',
  leftButtonTitle: 'button.ok',
};

export const transferLimitPopup: PaymentPopup = {
  type: 'reject',
  variant: 2,
  title: 'gift.popup.titleMaxTry',
  desc: 'gift.popup.descMaxTry',
  leftButtonTitle: 'gift.popup.ok',
};

const creditNotEnoughPopup: PaymentPopup = {
  type: 'transferNotEnough',
  variant: 2,
  title: 'gift.popup.titleRejectCreditNotEnough',
  desc: 'gift.popup.descRejectCreditNotEnough',
  leftButtonTitle: 'gift.popup.topup',
  onPressLeft: topUpCredit,
  rightButtonTitle: 'gift.popup.later',
  onPressRight: doNothing,
};

/** For the refusal of a recipient. `onOtherNumber` empties the field. */
export function recipientRefusalPopup(code: string, minBalance: number, onOtherNumber: () => void): PaymentPopup {
  switch (code) {
    case 'CREDITNOTENOUGH':
      return creditNotEnoughPopup;
    case 'GFERR001':
      if (!minBalance) return creditNotEnoughPopup;
      return {
        ...creditNotEnoughPopup,
        title: 'gift.popup.titleMinBalance',
        desc: 'gift.popup.descMinBalance',
        descParams: { min_balance: minBalance },
        leftButtonTitle: 'gift.popup.topup2',
      };
    case 'POSTPAIDSOLVARA':
      return {
        type: 'transferWrong',
        variant: 2,
        title: 'gift.popup.titleRejectPostPaidSolvara',
        desc: 'gift.popup.descRejectPostPaidSolvara',
        leftButtonTitle: 'gift.popup.sendToAnother',
        onPressLeft: onOtherNumber,
      };
    case 'GFERR002':
      return {
        type: 'transferWrong',
        variant: 2,
        title: 'gift.popup.titleMaxBalance',
        desc: 'gift.popup.descMaxBalance',
        leftButtonTitle: 'gift.popup.chooseAnother',
        onPressLeft: onOtherNumber,
      };
    case 'GFERR005':
      return { ...transferLimitPopup, onPressLeft: onOtherNumber };
    default:
      return wrongNumberPopup;
  }
}

interface Limit {
  popup: PaymentPopup;
  report?: () => void;
}

const limits: [keyof ValidateNumberResult, Limit][] = [
  [
    ALREADY_REQ_TO_THIS_NUM,
    {
      report: () => Analytic.onLoadAlreadyRequest(),
      popup: {
        type: 'gift-limit',
        variant: 2,
        title: 'gift.popup.titleHaveRequestThisNumber',
        desc: 'gift.popup.descHaveRequestThisNumber',
        leftButtonTitle: 'gift.button.requestOtherNumber',
        onPressLeft: () => Analytic.onClickChangeNumber(),
      },
    },
  ],
  [
    MAX_REQ_PER_DAY,
    {
      report: () => Analytic.onLoadLimitRequest(),
      popup: {
        type: 'gift-max',
        variant: 2,
        title: 'gift.popup.titleMaxRequest',
        desc: 'gift.popup.descMaxRequest',
        leftButtonTitle: 'gift.popup.tryAgainTomorrow',
        onPressLeft: () => Analytic.onClickOkLimitRequest(),
      },
    },
  ],
  [
    MAX_REQ_TO_THIS_NUM,
    {
      popup: {
        type: 'gift-max2',
        variant: 2,
        title: 'gift.popup.titleUserAMaxReceived',
        desc: 'gift.popup.descUserAMaxReceived',
        leftButtonTitle: 'gift.button.requestOtherNumber',
      },
    },
  ],
];

/** The request limit that the checked number has reached, if any. */
export const reachedLimit = (check: ValidateNumberResult) => limits.find(([flag]) => check[flag])?.[1];
