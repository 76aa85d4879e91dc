import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { expect, test } from './support';
import { answerPopup } from './support/presses';
import { storeSession } from './support/session';

const languages = [
  { language: 'id', link: 'Baca ketentuannya', title: 'Syarat & Ketentuan kami diperbarui' },
  { language: 'en', link: 'Read the terms', title: 'Our terms have changed' },
] as const;

for (const { language, link, title } of languages) {
  test(`the terms are read and accepted once, though they failed to load at start (${language})`, async ({
    app,
    page,
    backend,
  }) => {
    const bar = page.getByTestId('user-consent');
    const account = Object.assign(backend.accounts.get(demoNumbers.active), {
      user_consent: false,
      language_setting: language,
    });
    backend.failOnce('getUserConsentData', { body: { status: 0 } });
    await storeSession(page, backend, demoNumbers.active);
    const texts = page.waitForResponse(
      async answer => answer.url().includes('consent') && (await answer.text()).includes('terms_id'),
    );
    await app.open();
    await texts;

    await bar.getByText(link).click();
    await expect(page.getByTestId('screen-HTMLViewPage')).toContainText(title);
    await expect(bar).toBeHidden();
    await app.pressBack();

    const release = backend.hold('submitUserConsent');
    await page.getByTestId('user-consent-agree').click({ clickCount: 2, delay: 400 });
    release();
    await expect(bar).toBeHidden();
    expect(account.user_consent).toBe(true);
    expect(backend.requests('submitUserConsent')).toHaveLength(1);
  });
}

test('a press on the bar loads the terms that never came, or says that they did not', async ({
  app,
  page,
  backend,
}) => {
  const account = Object.assign(backend.accounts.get(demoNumbers.active), { user_consent: false });
  const restore = backend.fail('getUserConsentData', { cutOff: 'before' });
  await app.signIn();
  for (const press of [page.getByTestId('user-consent-agree'), page.getByText('Baca ketentuannya')]) {
    await press.click();
    await answerPopup(page, 'Oups, lagi ada kendala', 'Oke');
  }
  restore();
  await page.getByTestId('user-consent-agree').click();
  await expect(page.getByTestId('user-consent')).toBeHidden();
  expect(account.user_consent).toBe(true);
});

const unasked = [
  { who: 'a subscriber who has agreed', phone: demoNumbers.active, hasAgreed: true, isOn: true },
  { who: 'a user without an active SIM', phone: demoNumbers.registered, hasAgreed: false, isOn: true },
  { who: 'anyone while its switch is off', phone: demoNumbers.active, hasAgreed: false, isOn: false },
];

for (const { who, phone, hasAgreed, isOn } of unasked) {
  test(`the consent bar does not ask ${who}`, async ({ app, page, backend }) => {
    backend.accounts.get(phone).user_consent = hasAgreed;
    appSettingsOf(backend.world).switches.USER_CONSENT = isOn;
    await storeSession(page, backend, phone);
    await app.open();
    await app.expectStack(phone === demoNumbers.active ? 'DASHBOARD' : 'DASHBOARDIJOIN');

    await app.call('navigation.AppRoutePush', 'PROFILE');
    await expect(page.getByTestId('screen-Profile')).toBeInViewport({ ratio: 0.9 });
    await expect(page.getByTestId('user-consent')).toBeHidden();
  });
}
