import { appSettingsOf } from '../sandbox/features/appSettings';
import { expect, test } from './support';

test('maintenance cannot be dismissed, and ends when the server says so', async ({ app, page, backend }) => {
  const server = appSettingsOf(backend.world);
  const screen = page.getByTestId('maintenance');
  server.maintenanceCode = 10099;
  await app.open();
  await app.call('store.dispatch', { type: 'SET_MAINTENANCE_STATUS', value: true });
  await expect(screen).toBeVisible();

  await app.pressBack();
  await page.keyboard.press('Escape');
  await page.mouse.click(4, 4);
  await app.leaveAndReturn();
  await expect(screen).toContainText('kuota dan pulsamu tetap bisa dipakai');

  server.maintenanceCode = 200;
  await app.leaveAndReturn();
  await expect(screen).toBeHidden();
});

const stores = [
  {
    name: 'Android with a newer build',
    setup: { inAppUpdate: { hasUpdate: true } },
    record: 'inAppUpdate.calls',
    entry: /^immediate$/,
  },
  {
    name: 'Android whose store fails',
    setup: { inAppUpdate: { fails: true } },
    record: 'links.opened',
    entry: /^https:/,
  },
  {
    name: 'iOS',
    setup: { platform: 'ios', inAppUpdate: { hasUpdate: true } },
    record: 'links.opened',
    entry: /^itms-apps:/,
  },
];

for (const { name, setup, record, entry } of stores) {
  test(`a forced update leads to the store and stays: ${name}`, async ({ app, page }) => {
    await page.addInitScript(() => Object.assign(globalThis, { open: () => null }));
    await app.open(setup, '/gallery?page=status');
    await page.getByRole('button', { name: 'forced update' }).click();
    await page.getByRole('button', { name: 'Update Sekarang' }).click();
    await expect.poll(() => app.call(record)).toEqual([expect.stringMatching(entry)]);

    await app.pressBack();
    await expect(page.getByTestId('forceUpdate')).toBeVisible();
  });
}

test('a closed journey is left by its button only, which a long text does not push away', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.open({}, '/gallery?page=status');
  await page.getByRole('button', { name: 'long, no title' }).click();
  const button = page.getByRole('button', { name: 'Oke' });
  await expect(button).toBeInViewport({ ratio: 1 });

  await app.pressBack();
  await button.click();
  await expect(page.getByTestId('partialMaintenance')).toBeHidden();
});
