import { demoNumbers } from '../../sandbox/demoAccounts';
import { DAY, lineOf } from '../../sandbox/features/line/state';
import type { Backend } from '../../sandbox/server';

export function holdSubscription(backend: Backend, category: string) {
  const period = { startsAt: Date.now() - DAY, endsAt: Date.now() + 29 * DAY };
  const title = { id: category, en: category };
  const { plans } = lineOf(backend.accounts.get(demoNumbers.active));
  plans.push({ id: '9100', kind: 'addon', category, title, size: 6, used: 1, ...period });
}
