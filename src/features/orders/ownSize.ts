import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { OwnPackageItem } from '@/store/slices/order';
import { PACKAGE_BYO } from '@/utils/constants/orders';
import { formatBytes } from '@/utils/numbers';
import { wholeAmount } from './amounts';

/** Tells packages that users have built apart, which all have one name. */
export type OwnSize = { data: number; validity: number };

/** As it was ordered: the shop's record goes on with the sliders. */
export const orderedSize = ({ plan_type, data, validity }: OwnPackageItem): OwnSize | undefined =>
  plan_type === PACKAGE_BYO && data ? { data: wholeAmount(data), validity: wholeAmount(validity) } : undefined;

export const daysText = (days: number, language: Language) =>
  `${days} ${transformText(days > 1 ? 'text.days' : 'text.day', language)}`;

export const sizeText = ({ data, validity }: OwnSize, language: Language) =>
  `${formatBytes(data)} | ${daysText(validity, language)}`;
