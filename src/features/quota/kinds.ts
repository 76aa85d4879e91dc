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

export const lookOf = (kind: QuotaKind) => kinds[kind] ?? kinds.data;

export const UNLIMITED = '∞ GB';

export const totalText = ({ type, isUnlimited, remaining, remainingUnit }: QuotaTotal, language: Language) =>
  isUnlimited ? UNLIMITED : `${remaining} ${remainingUnit || transformText(lookOf(type).unit, language)}`;
