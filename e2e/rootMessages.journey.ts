import { demoNumbers } from '../sandbox/demoAccounts';
import { expect, test, type App } from './support';
import { storeSession } from './support/session';

const joinLink = 'kelvo://open?type=selectpackage&planId=7';
const guestLink = 'kelvo://open?type=guest';
const offer = { title: 'Diskon 50% & gratis?', body: 'Kode #1\nsampai besok', data: { deepLink: joinLink } };

async function expectJoinPage(app: App) {
  await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
  expect(await app.call('navigation.params')).toMatchObject({ planId: '7' });
}

test('a link starts the app, and another arrives later', async ({ app }) => {
  await app.open({ links: { launchLink: joinLink } });
  await expectJoinPage(app);
  expect(await app.call('launchScreen.isUp')).toBe(false);

  await app.pressBack();
  await app.call('links.receive', guestLink);
  await app.expectStack('ONBOARDING', 'DASHBOARDGUEST');
});

test('a push message starts the app', async ({ app }) => {
  await app.open({ push: { launchMessage: offer } });
  await expectJoinPage(app);
});

test('a push message is opened from the background', async ({ app }) => {
  await app.open();
  await app.expectStack('ONBOARDING');
  await app.call('push.open', offer);
  await expectJoinPage(app);
});

test('a push message in the foreground waits for a tap, and a marketing one is handed over', async ({ app }) => {
  await app.open({ localNotifications: { badge: 5 } });
  await app.expectStack('ONBOARDING');
  expect(await app.call('localNotifications.badge')).toBe(0);

  await app.call('push.receive', { ...offer, data: { source: 'Insider' } });
  await app.call('push.receiveInBackground', { data: { source: 'insider' } });
  await app.call('push.receiveInBackground', offer);
  expect(await app.call('localNotifications.shown')).toEqual([]);
  expect(await app.call('reports.all', 'insider')).toMatchObject([
    { params: { source: 'Insider' } },
    { params: { source: 'insider' } },
  ]);

  await app.call('push.receive', offer);
  expect(await app.call('localNotifications.shown')).toMatchObject([{ title: offer.title, message: offer.body }]);
  await app.expectStack('ONBOARDING');
  await app.call('localNotifications.tapNewest');
  await expectJoinPage(app);
});

test('a returning user is subscribed with the token of the phone', async ({ app, page, backend }) => {
  await storeSession(page, backend, demoNumbers.active);
  await app.open({ push: { token: 'token-1' } });
  await expect
    .poll(() => backend.requests('notificationSubscribe'))
    .toMatchObject([{ body: { device_id: 'token-1' } }]);
  expect(await app.call('permissions.asked')).toEqual(['notification']);
});

test('the app starts in production with every service out of order and a dialog left open', async ({ app }) => {
  await app.open({
    build: { KEY: 'prod' },
    audio: { isBroken: true },
    permissions: { notification: 'unanswered' },
    reports: { failing: ['firebase', 'adjust', 'appsFlyer', 'insider', 'dynatrace'] },
    push: { launchMessage: offer },
  });
  await expectJoinPage(app);
});
