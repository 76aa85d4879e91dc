import { itemsOfType } from '@/features/orders/basket/orderLines';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { RootState } from '@/store/types';
import { PACKAGE, PACKAGE_BYO } from '@/utils/constants/orders';
import { formatBytes } from '@/utils/numbers';

interface Offer {
  title: string;
  data?: number;
  validity?: number;
  displayData?: string;
  displayValidity?: string;
  isBYOP?: boolean;
}

const chosenOf = (selection: object | null, offers: Record<string, Offer>) =>
  Object.keys(selection ?? {})
    .filter(key => Object.hasOwn(offers, key))
    .map(key => offers[key])
    .at(0);

/** A draft that was rebuilt from its order holds a sale's package in the regular group. */
export const chosenPackage = ({ order: { draft }, products, flashsale }: RootState) =>
  chosenOf(draft.bundle, products.known.packages) ??
  chosenOf({ ...draft.bundleFS, ...draft.bundle }, flashsale.packageDataFS);

/** As the order has it. Nobody loads the packages for somebody who asks for a new card. */
export const orderedPackage = ({ order }: RootState) =>
  itemsOfType(order.detail, PACKAGE, PACKAGE_BYO).at(0)?.plan_name;

export function packageLine({ data, validity = 0, displayData, displayValidity, isBYOP }: Offer, language: Language) {
  const quota = (!isBYOP && displayData) || `${formatBytes(data, 0, false)} GB`;
  const days = displayValidity || `${validity} ${transformText(validity > 1 ? 'text.days' : 'text.day', language)}`;
  return `${quota} | ${days}`;
}
