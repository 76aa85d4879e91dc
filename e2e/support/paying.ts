import { expect, type Page } from '@playwright/test';
import { cancel, letExpire, pay, waitingPayments } from '../../sandbox/features/payments/bank';
import type { Backend } from '../../sandbox/server';

const OTHER_APP = 'iframe[title="Other app"]';

export const walletApp = (page: Page) => page.frameLocator(OTHER_APP);

const gateway = (page: Page) => page.getByTestId('webView').contentFrame();

/** Presses a button in the wallet app that lies over ours, and waits until it has come back by its link. */
export async function inWalletApp(page: Page, choice: 'pay' | 'cancel') {
  await walletApp(page).locator(`button[value="${choice}"]`).click();
  await expect(page.locator(OTHER_APP)).toHaveCount(0);
}

/** Comes back from the wallet app without a link. Its payment goes on waiting. */
export const switchToKelvo = (page: Page) => page.getByRole('button', { name: 'Switch to Kelvo' }).click();

/** On the checkout page in the app's web view. */
export const inGateway = (page: Page, choice: 'pay' | 'cancel') =>
  gateway(page).locator(`button[value="${choice}"]`).click();

/** On DANA's page in the app's web view. */
export const linkDana = (page: Page, choice: 'link' | 'cancel' = 'link') =>
  gateway(page).locator(`button[value="${choice}"]`).click();

/** Waits until a payment has been started, and ends it away from the phone. */
export async function payAway({ world }: Backend, deed: 'pay' | 'cancel' | 'expire' = 'pay') {
  await expect.poll(() => waitingPayments(world).length, { message: 'a payment waits' }).toBeGreaterThan(0);
  ({ pay, cancel, expire: letExpire })[deed](world);
}

/** Hurries the page's clock, which must be installed, until the result page's checks have brought this into view. */
export const showsSoon = (page: Page, testId: string) =>
  expect(async () => {
    await page.clock.runFor(3000);
    await expect(page.getByTestId(testId)).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100], timeout: 15_000 });
