import { Theme } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { QuotaKind, QuotaTotal } from '@/store/slices/planRemaining';

const kinds = {
  data: { unit: 'unit.net', label: 'label.dashboard.remainingData', icon: 'kv-data', color: Theme.primary() },
  addon: {
    unit: 'unit.net',
    label: 'label.dashboard.remainingAddOn',
    icon: 'kv-topping',
    color: Theme.secondary.forestGreen(),
  },
  voice: {
    unit: 'unit.voice',
    label: 'label.dashboard.remainingVoice',
    icon: 'kv-voice',
    color: Theme.secondary.orange(),
  },
} as const;

export const lookOf = (kind: QuotaKind = 'data') => kinds[kind] ?? kinds.data;

export const UNLIMITED = '∞ GB';

export const totalText = (total: QuotaTotal | undefined, language: Language) =>
  total?.isUnlimited
    ? UNLIMITED
    : `${total?.remaining ?? 0} ${total?.remainingUnit || transformText(lookOf(total?.type).unit, language)}`;
