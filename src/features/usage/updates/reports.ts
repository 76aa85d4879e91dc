/*
 * Shapes dashboard items and balances into the plain strings that the analytics services are sent.
 */
import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import type { BeyondTelcoShortcut, InsightLatestItem } from '@/store/slices/dashboard';
import type { RootState } from '@/store/types';

/**
 * Longer titles are cut, not rejected.
 */
const LONGEST_TITLE = 100;

/**
 * `??` keeps an order of 0 as '0', where `||` would turn it into an empty string. A missing title
 * or order becomes ''.
 */
export const shortcutReport = ({ type, title, order }: BeyondTelcoShortcut | InsightLatestItem) => ({
  type,
  title: String(title || '').slice(0, LONGEST_TITLE),
  order: String(order ?? ''),
});

export const cardReport = (card: InsightLatestItem) => ({ ...shortcutReport(card), category: card.category });

/**
 * Sends one and the same balance to both services without waiting for either. 3 remaining with the
 * unit 'GB' is reported as '3 GB'.
 */
export function updateInsight({ planRemaining: { credits, totalQuota } }: RootState) {
  const data = totalQuota?.data;
  const balance = data?.remaining
    ? { credit: String(credits), quota: `${data.remaining} ${data.remainingUnit}` }
    : { credit: '0', quota: '0 GB' };
  void insider.onFocusUpdates(balance);
  void Analytic.onFocusUpdates(balance);
}
