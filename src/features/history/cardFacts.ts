import { Color } from '@/components';
import type { TextKey } from '@/languages/types';
import type { TransactionRecord } from '@/store/slices/transaction';
import {
  PAYMENT_CANCELED,
  PAYMENT_CANCELED_BY_SYSTEM,
  PAYMENT_FAILED,
  PAYMENT_PENDING,
  PAYMENT_SUCCESS,
} from '@/utils/constants';
import { CREDIT } from '@/utils/constants/orders';
import { getPluralString } from '@/utils/durations';
import { numberWithSeparator } from '@/utils/numbers';
import { amountPaid } from './rules';

export type Badge = { label: TextKey; color: string };

type Palette = { pending: string; success: string; unknown?: string };

export const badgeIn =
  ({ pending, success, unknown = success }: Palette) =>
  (status: string): Badge => {
    if (status === PAYMENT_PENDING) return { label: 'history.text.pending', color: pending };
    if (status === PAYMENT_FAILED) return { label: 'history.text.failed', color: Color.grey25 };
    if (status === PAYMENT_CANCELED) return { label: 'history.text.canceled', color: Color.red };
    if (status === PAYMENT_CANCELED_BY_SYSTEM) return { label: 'history.text.canceledBySystem', color: Color.red };
    return { label: 'history.text.success', color: status === PAYMENT_SUCCESS ? success : unknown };
  };

export const cardBadge = badgeIn({ pending: Color.freshOrange100, success: Color.forestGreen50 });
export const detailBadge = badgeIn({
  pending: Color.freshOrange50,
  success: Color.forestGreen50,
  unknown: Color.grey25,
});

type Kind = { label: TextKey; button: TextKey };

export function kindOf(orderType: string, buyButton: TextKey = 'history.button.buyAgain'): Kind {
  switch (orderType.toLowerCase()) {
    case 'gifting':
    case 'p2ptransfer':
      return { label: 'history.text.gifting', button: 'history.button.sendAgain' };
    case 'autorenewal':
      return { label: 'history.text.autorenewal', button: 'history.button.setAgain' };
    case 'reward':
      return { label: 'history.text.reward', button: buyButton };
    default:
      return { label: 'history.text.vodazo', button: buyButton };
  }
}

/** The first item: an amount of credit, or a quota and its validity. What it lacks is the empty text. */
export function productOf(record: TransactionRecord, language: 'id' | 'en') {
  const item = record.items.at(0);
  const blank = { credit: '', quota: '', validity: '' };
  if (!item) return blank;
  if (item.planType === CREDIT) return { ...blank, credit: numberWithSeparator(item.price || amountPaid(record)) };

  const { quota, unitType, validity } = item;
  return {
    ...blank,
    quota: quota === '' ? '' : `${quota}${unitType === 'data' ? ' GB' : ''}`,
    validity: validity === '' ? '' : `${validity} ${getPluralString(Number(validity) > 1).day[language]}`,
  };
}
