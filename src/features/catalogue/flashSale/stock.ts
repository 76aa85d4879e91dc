import type { TextKey } from '@/languages/types';
import type { FlashSaleItem } from '@/store/slices/flashsale';

function statusOf(percentLeft: number): TextKey {
  if (percentLeft <= 25) return 'flashsale.runOutSoon';
  return percentLeft <= 60 ? 'flashsale.onDemand' : 'flashsale.available';
}

/** The user's own pick counts as taken, but does not change the status. */
export function stockOf(item: Pick<FlashSaleItem, 'remainingItem' | 'totalItem'>, isSelected = false) {
  const { remainingItem, totalItem } = item;
  const isSoldOut = remainingItem === 0;
  const percentLeft = totalItem ? (remainingItem * 100) / totalItem : 100;
  const remaining = remainingItem - (isSelected ? 1 : 0);
  const status: TextKey = isSoldOut ? 'flashsale.soldOut' : statusOf(percentLeft);
  return { isSoldOut, status, remaining, taken: totalItem - remaining, isHot: !isSoldOut && percentLeft <= 20 };
}

const placeOf = ({ order }: FlashSaleItem) => parseInt(String(order), 10) || 0;
const isGone = ({ remainingItem }: FlashSaleItem) => Number(remainingItem === 0);

export const inShelfOrder = (items: FlashSaleItem[]) =>
  [...items].sort((a, b) => isGone(a) - isGone(b) || placeOf(a) - placeOf(b));

export const hasNothingLeft = (items: Record<string, FlashSaleItem>) =>
  Object.values(items).every(item => !item.remainingItem);

export const hasNotice = ({ isUnlimited, popup }: FlashSaleItem) =>
  Boolean(isUnlimited && (popup.title || popup.htmlDesc || popup.desc));

export type OrderedItem = { id?: string | number; plan_type?: string; plan_name?: string | null; isSold?: boolean };

/** Whether the rest can be paid. A button that offers another package takes no money. */
export function canPayRest(items: readonly OrderedItem[], isVodazo = true) {
  const packages = items.filter(item => item.plan_type === 'package');
  const addOns = items.filter(item => item.plan_type === 'addon');
  const isSold = (item: OrderedItem) => item.isSold;
  return isVodazo ? ![...packages, ...addOns].every(isSold) : !packages.some(isSold) && addOns.some(isSold);
}

export const soldOutButton = (items: readonly OrderedItem[], isVodazo: boolean): TextKey =>
  canPayRest(items, isVodazo) ? 'flashsale.button.continuePay' : 'flashsale.button.changePackage';
