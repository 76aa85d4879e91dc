import type { Page } from '@playwright/test';
import { networkOf } from '../sandbox/features/enrichment';
import type { Failure } from '../sandbox/core/failures';
import { demoNumbers } from '../sandbox/kit';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoIdentity } from './support/activation';
import { holdUp, keptPhotos, savePhoto } from './support/camera';
import { button } from './support/presses';
import { fillUnregistration, sendUnregistration } from './support/unregistration';

const buttonOf = (page: Page, key: keyof typeof texts) => button(page, texts[key].id);

const onMobileData = { connection: { type: 'cellular' } };

test('a line is unregistered with a scanned card and a reason of its own, and its user forgotten', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(undefined, onMobileData);
  backend.failOnce('getRereveContent', { cutOff: 'before' });
  await app.go('UNREGGUIDE');
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  await buttonOf(page, 'button.activation.check').click();
  await expect(page.getByText(texts['rereve.popup.connectionError.title'].id)).toBeVisible();
  await buttonOf(page, 'popup.button.ok').click();
  networkOf(backend.world).phone = demoNumbers.active;
  await buttonOf(page, 'button.activation.check').click();

  const field = page.getByTestId('Unreg-nik');
  await field.locator('xpath=../..').getByRole('button').click();
  await holdUp(app, { text: demoIdentity.nik });
  await savePhoto(page);
  await expect(field).toHaveValue(demoIdentity.nik);
  expect(await keptPhotos(app)).toEqual([]);
  await page.getByTestId('UnregReason').click();
  await page.getByTestId('UnregReason-4').click();
  await page.getByTestId('UnregOwnReason').fill('Bosa');
  await expect(buttonOf(page, 'button.send')).toBeDisabled();
  await page.getByTestId('UnregOwnReason').fill('Bosan');
  await sendUnregistration(page);

  await app.expectStack('REREVECONFIRMATION');
  expect(backend.requests('unRegistrationSim').map(({ body }) => body)).toEqual([
    { nik: demoIdentity.nik, reason: 'Bosan' },
  ]);
  await buttonOf(page, 'button.okay').click();
  await app.expectStack('ONBOARDING');
  expect((await app.state()).profile.bearerToken).toBeFalsy();
});

test('Wi-Fi stops the request, the terms are approved anew, and leaving does not hide the result', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn(undefined, { connection: { type: 'wifi' } });
  await fillUnregistration(app);
  await sendUnregistration(page);
  await expect(page.getByText(texts['popup.title.pleaseTurnOffWifi'].id)).toBeVisible();
  await buttonOf(page, 'popup.button.tryAgain').click();
  expect(backend.requests('unRegistrationSim')).toEqual([]);

  await app.call('connection.set', onMobileData.connection);
  const release = backend.hold('unRegistrationSim');
  await sendUnregistration(page);
  await expect(page.getByTestId('REreveProcessing').getByRole('timer')).toHaveText(/^0[45]:\d\d$/);
  await buttonOf(page, 'button.backToDashboard').click();
  await app.expectStack('DASHBOARD');
  release();
  await app.expectStack('REREVECONFIRMATION');
});

/** Ends on the waiting page, whose clock has just run out. */
async function waitInVain(app: App, backend: Backend, failure?: Failure) {
  await app.signIn(undefined, onMobileData);
  await fillUnregistration(app);
  const release = backend.hold('unRegistrationSim', failure);
  await sendUnregistration(app.page);
  await expect.poll(() => backend.requests('unRegistrationSim')).toHaveLength(1);
  await app.page.clock.setSystemTime(Date.now() + 6 * 60_000);
  return release;
}

test('after five minutes without an answer only the chat is offered, over the filled form', async ({
  app,
  page,
  backend,
}) => {
  const release = await waitInVain(app, backend, { cutOff: 'before' });
  await buttonOf(page, 'popup.button.chatMiora').click();
  await app.expectStack('DASHBOARD', 'IDENTITYUNREGISTRATION', 'LIVECHAT');
  await expect(page.getByTestId('Unreg-nik')).toHaveValue(demoIdentity.nik);
  backend.accounts.get(demoNumbers.active).account_status = 'unsubscribed';
  release();
  await app.expectStack('REREVECONFIRMATION');
});

test('after five minutes a line that is gone by then is confirmed', async ({ app, backend }) => {
  await waitInVain(app, backend);
  await app.expectStack('REREVECONFIRMATION');
});
