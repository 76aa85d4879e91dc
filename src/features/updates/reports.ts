import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { quotaReport } from '@/features/quota/quotaReport';
import type { BeyondTelcoShortcut, InsightLatestItem } from '@/store/slices/dashboard';
import type { RootState } from '@/store/types';

const LONGEST_TITLE = 100;

export const shortcutReport = ({ type, title, order }: BeyondTelcoShortcut | InsightLatestItem) => ({
  type,
  title: String(title || '').slice(0, LONGEST_TITLE),
  order: String(order ?? ''),
});

export const cardReport = (card: InsightLatestItem) => ({ ...shortcutReport(card), category: card.category });

export function updateInsight({ planRemaining }: RootState) {
  void insider.onFocusUpdates(quotaReport(planRemaining));
  void Analytic.onFocusUpdates(quotaReport(planRemaining));
}
