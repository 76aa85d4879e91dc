import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { RootState } from '@/store/types';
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

export function packageLine({ data, validity = 0, displayData, displayValidity, isBYOP }: Offer, language: Language) {
  const quota = (!isBYOP && displayData) || `${formatBytes(data, 0, false)} GB`;
  const days = displayValidity || `${validity} ${transformText(validity > 1 ? 'text.days' : 'text.day', language)}`;
  return `${quota} | ${days}`;
}
