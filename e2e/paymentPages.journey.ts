import type { Page } from '@playwright/test';
import { expect, test, type App } from './support';
import type { Setup } from './support/App';
import { scan } from './support/scanner';

const openGallery = (app: App, setup: Setup = {}) => app.open(setup, '/gallery?page=paymentPages&lang=en');
const show = (page: Page, sample: string) => page.getByTestId(`show-${sample}`).click();

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 320, height: 568 }, deviceScaleFactor: 2 });

  test('a scanner reads every code from the screen', async ({ app, page }) => {
    await openGallery(app);
    for (const [sample, kind, text] of [
      ['alfamart', 'Barcode', ']C18888204831701234'],
      ['indomaret', 'Barcode', ']C1KLVQ7H2M9XPD4R6T'],
      ['outlet', 'QrCode', 'KELVO-QR-2048317'],
      ['retailink', 'QrCode', 'RL5520483170'],
      ['payAtBooth', 'QrCode', 'BOOTH/2048317'],
      ['booth', 'QrCode', '7100284553'],
      ['boothNewSim', 'QrCode', 'KV-2048317'],
    ] as const) {
      await show(page, sample);
      await expect.soft(page.getByTestId(kind), sample).toBeInViewport({ ratio: 1, timeout: 1000 });
      expect.soft(await scan(page, kind).catch(String), sample).toBe(text);
      await app.pressBack();
    }
  });
});

test('a virtual account is copied without its dash', async ({ app, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openGallery(app);
  await show(page, 'virtualAccount');
  await page.getByText('39010-85155512345').click();

  await expect(page.getByText('Copied to Clipboard')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('3901085155512345');
});

for (const [installedApps, link] of [
  [['jenius'], /^jenius:\/\/dashboard/],
  [[], /\/stores\/jenius$/],
] as const) {
  test(`the Jenius button opens ${installedApps.length ? 'the app' : 'the store without the app'}`, async ({
    app,
    page,
  }) => {
    await openGallery(app, { links: { installedApps } });
    await show(page, 'jenius');
    await page.getByRole('button', { name: 'Open Jenius' }).click();
    await expect.poll(() => app.call('links.opened')).toEqual([expect.stringMatching(link)]);
  });
}

test('a channel under maintenance offers another method, and the back key leads home', async ({ app, page }) => {
  await app.signIn();
  await app.call('navigation.AppRouteReset', {
    routes: [{ name: 'PAYMENTMAINTENANCE', params: { type: 'PAYMENT_INDOMARET_MAINTENANCE' } }],
  });
  await app.pressBack();
  await app.expectStack('DASHBOARD');

  await app.go('PAYMENTMAINTENANCE', { type: 'PAYMENT_INDOMARET_MAINTENANCE' });
  await page.getByRole('button', { name: 'Ganti Metode Pembayaran' }).click();
  await app.expectStack('DASHBOARD', 'PAYMENTMAINTENANCE', 'PAYMENTVODAZO');
});
