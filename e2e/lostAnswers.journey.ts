import type { Backend } from '../sandbox/server';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { demoNumbers } from '../sandbox/kit';
import type { OperationName } from '../src/api/endpoints';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { confirmRedeem, openReward } from './support/rewards';
import type { Setup } from './support/App';

interface Deed {
  as?: string;
  setup?: Setup;
  prepare?: (backend: Backend) => unknown;
  /** Up to the press. */
  open: (app: App, backend: Backend) => Promise<unknown>;
  press: (app: App, backend: Backend) => Promise<unknown>;
  /** What the server holds once it was done, and holds twice when it was done twice. */
  trace: (backend: Backend) => unknown;
  /** What tells the user of the success. */
  success: string;
}

const sari = (backend: Backend) => backend.accounts.get(demoNumbers.active);

const deeds: Partial<Record<OperationName, Deed>> = {
  redeemReward: {
    open: app => openReward(app, demoRewards.data),
    press: ({ page }) => confirmRedeem(page),
    trace: backend => loyaltyOf(sari(backend)).kcoin,
    success: 'RedeemSuccess',
  },
};

for (const [name, deed] of Object.entries(deeds) as [OperationName, Deed][]) {
  test(`${name} is done once`, async ({ app, page, backend }) => {
    await deed.prepare?.(backend);
    await app.signIn(deed.as, deed.setup);
    await deed.open(app, backend);
    const release = backend.hold(name, { cutOff: 'after' });
    await deed.press(app, backend);
    await expect.poll(() => backend.requests(name)).toHaveLength(1);
    const restoreLine = backend.failAll({ cutOff: 'before' });
    release();
    await expect(page.getByTestId('popup')).toContainText(texts['popup.title.stillChecking'].id);
    restoreLine();
    const trace = deed.trace(backend);
    await page.getByTestId('popup').getByRole('button').first().click();
    await deed.press(app, backend);
    await expect(page.getByTestId(deed.success)).toBeVisible();
    expect(deed.trace(backend)).toEqual(trace);
  });
}
