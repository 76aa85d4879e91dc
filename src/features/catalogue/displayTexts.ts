import { daysText } from '@/features/orders/ownSize';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { Bilingual } from '@/store/shapes';
import { formatBytes } from '@/utils/numbers';
import { isEmpty } from '@/utils/values';

type Quota = { data?: number; displayData?: string | null; isBYOP?: boolean };
type Validity = { validity?: number; displayValidity?: string | null };
type ToppingQuota = { quota?: number; unit?: Bilingual; displayData?: string | null };
type ToppingValidity = { validity?: number; displayValidity?: Bilingual };

/** A build-your-own package keeps the server's text of its first size, whatever size was built since. */
export const quotaText = ({ data, displayData, isBYOP }: Quota) =>
  isBYOP || isEmpty(displayData) ? `${formatBytes(data, 0, false)} GB` : String(displayData);

export const validityText = ({ validity = 0, displayValidity }: Validity, language: Language) =>
  isEmpty(displayValidity) ? daysText(validity, language) : String(displayValidity);

export const toppingQuotaText = ({ quota, unit, displayData }: ToppingQuota, language: Language) =>
  isEmpty(displayData) ? `${quota ?? 0} ${unit?.[language] ?? ''}`.trim() : String(displayData);

export const toppingValidityText = ({ validity = 0, displayValidity }: ToppingValidity, language: Language) =>
  displayValidity?.[language] ||
  `${validity} ${transformText(validity > 1 ? 'text.toppingDays' : 'text.toppingDay', language)}`;
