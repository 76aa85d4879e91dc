import type { Page } from '@playwright/test';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { ok } from '../sandbox/kit';
import { expect, test, withMotion } from './support';
import { button } from './support/presses';

test.use(withMotion);

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const link = (query: string) => `https://kelvo.example/deeplink?${query}`;

const FIRST_TITLE = 'Nomor baru, cara kamu';

async function dragLeft(page: Page) {
  await page.mouse.move(320, 300);
  await page.mouse.down();
  await page.mouse.move(160, 300, { steps: 8 });
  await page.mouse.up();
}

test('each way on opens its page above the welcome page', async ({ app, page }) => {
  await app.open();
  for (const [label, route] of [
    ['Beli SIM Kelvo', 'CHOOSEPACKAGE'],
    ['Masuk', 'AUTHMENU'],
    ['Lihat-Lihat Dulu', 'DASHBOARDGUEST'],
  ]) {
    await page.getByTestId('screen-Onboarding').getByText(label, { exact: true }).click();
    await app.expectStack('ONBOARDING', route);
    await app.call('navigation.AppGoBack');
  }
});

test.describe('with a touch screen', () => {
  test.use({ hasTouch: true });

  test('the slides turn by mouse and by finger, and each is reported once', async ({ app, page }) => {
    await app.open({ build: { KEY: 'prod' } });
    await title(page, FIRST_TITLE).waitFor();
    await page.getByTestId('welcome-slides').hover();
    await dragLeft(page);
    await expect(title(page, 'SIM diantar ke rumah')).toBeVisible();

    const screen = await page.context().newCDPSession(page);
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 350, y: 110 }] });
    for (let x = 320; x > 30; x -= 30) {
      await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y: 110 }] });
    }
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(title(page, 'Lebih dari kuota')).toBeVisible();

    const reported = async () =>
      (await app.call<string[]>('reports.eventNames', 'insider')).filter(name =>
        /^welcome_page\d_screenview$/.test(name),
      );
    await expect.poll(reported).toEqual([1, 2, 3].map(slide => `welcome_page${slide}_screenview`));
  });
});

test('the language changes at the press, reaches the legal pages and is kept', async ({ app, page, backend }) => {
  const toggle = page.getByTestId('LanguageBtnOnboarding');
  const release = backend.hold('getOnboardingData');
  await app.open();
  await toggle.click();
  await expect(button(page, 'Sign In')).toBeVisible();
  release();
  await expect(title(page, 'Your number, your way')).toBeVisible();
  await expect(toggle).toBeChecked();

  for (const [name, heading] of [
    [/Privacy\sPolicy/, 'Privacy Policy'],
    [/Terms\sof\sService/, 'Terms and Conditions'],
  ] as const) {
    await page.getByRole('link', { name }).click();
    await expect(page.getByTestId('webView').contentFrame().getByRole('heading')).toHaveText(heading);
    await app.pressBack();
    await expect(page.getByTestId('webView')).toBeHidden();
  }

  await page.reload();
  await expect(title(page, 'Your number, your way')).toBeVisible();
  backend.fail('getOnboardingData', { cutOff: 'before' });
  await toggle.click();
  await expect(title(page, FIRST_TITLE)).toBeVisible();
});

test('the buttons stay where they are while the slides load, fail and arrive', async ({ app, page, backend }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const release = backend.hold('getOnboardingData', { cutOff: 'before' });
  await app.open();
  await expect(page.getByTestId('welcome-loading')).toBeVisible();
  await button(page, 'Masuk').hover();
  const place = async () => (await button(page, 'Masuk').boundingBox())?.y;
  const whileLoading = await place();

  release();
  await page.getByRole('dialog').getByRole('button').last().click();
  expect(await place()).toBe(whileLoading);

  await button(page, 'Coba Lagi').click();
  await expect(title(page, FIRST_TITLE)).toBeVisible();
  expect(await place()).toBe(whileLoading);
});

test('trying again after a start without a network brings the way in for guests too', async ({ app, page }) => {
  await page.route(/\/api\//, route => route.abort());
  await app.open();
  await page.getByRole('dialog').getByRole('button').last().click();

  await page.unrouteAll();
  await button(page, 'Coba Lagi').click();
  await expect(page.getByText('Lihat-Lihat Dulu')).toBeVisible();
});

test('when maintenance ends the slides come, and no error from behind its screen', async ({ app, page, backend }) => {
  backend.failOnce('getOnboardingData', { body: { status: 10099 } });
  await app.open();
  await expect(page.getByTestId('maintenance')).toBeVisible();
  await app.leaveAndReturn();

  await expect(title(page, FIRST_TITLE)).toBeVisible();
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('after "too many requests" the popup’s refresh asks for the slides again', async ({ app, page, backend }) => {
  backend.failOnce('getOnboardingData', { httpStatus: 429 });
  await app.open();
  await page.getByRole('dialog').getByText('Muat Ulang').click();
  await expect(title(page, FIRST_TITLE)).toBeVisible();
});

test('the server decides the order of the slides and which buttons there are', async ({ app, page, backend }) => {
  const slide = (order: string, more = {}) => ({ order, field_title: `Slide ${order}`, ...more });
  const exchange = { button_cta_web_id: 'Tukar Kode', link_url_web: `${app.origin}/site` };
  backend.fail('getOnboardingData', { body: ok([slide('10'), slide('9', exchange), slide('11')]) });
  appSettingsOf(backend.world).switches.GUEST_MODE = null;
  await app.open();

  await expect(title(page, 'Slide 9')).toBeVisible();
  await expect(page.getByTestId('BtnPackageCreate')).toBeHidden();
  await expect(page.getByText('Lihat-Lihat Dulu')).toBeHidden();
  await button(page, 'Tukar Kode').click();
  await expect.poll(() => app.call('links.opened')).toEqual([exchange.link_url_web]);
});

for (const [code, stack] of [
  ['10102', ['ONBOARDING']],
  ['10101', ['ONBOARDING', 'CHOOSEPACKAGE']],
] as const) {
  test(`under partial maintenance ${code} the buy button ends on ${stack.at(-1)}`, async ({ app, page, backend }) => {
    appSettingsOf(backend.world).maintenanceCode = code;
    await app.open();
    await page.getByTestId('BtnPackageCreate').click();
    await expect(page.getByText('Pesan SIM lagi dalam perbaikan')).toBeVisible({ visible: stack.length === 1 });
    await app.expectStack(...stack);
  });
}

test('a link to a package leads back while joining is closed', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).maintenanceCode = '10104';
  await app.start({ links: { launchLink: link('type=request_roduz_package&planId=121') } });
  await expect(page.getByText('Pesan SIM lagi dalam perbaikan')).toBeVisible();
  await button(page, 'Oke').click();
  await app.expectStack('ONBOARDING');
});

test('the buy button works once the maintenance is over', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).maintenanceCode = '10102';
  await app.open();
  await page.getByTestId('BtnPackageCreate').click();
  await expect(page.getByText('Pesan SIM lagi dalam perbaikan')).toBeVisible();
  appSettingsOf(backend.world).maintenanceCode = '200';
  await button(page, 'Oke').click();
  await page.getByTestId('BtnPackageCreate').click();
  await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
});

test('the five links for joining open the package choice, at the start and later', async ({ app }) => {
  const types = ['signup', 'selectpackage', 'flashsale', 'request_roduz_package', 'request_roduz_topping'];
  await app.open({ links: { launchLink: link(`type=${types[0]}&planId=12`) } });
  for (const type of types) {
    if (type !== types[0]) await app.call('links.receive', link(`type=${type}&planId=12`));
    await app.expectStack('ONBOARDING', 'CHOOSEPACKAGE');
    expect(await app.call('navigation.params')).toEqual({
      planId: '12',
      autoSelectType: type,
      isSelectBundle: true,
      isNotShowingPopupReferral: true,
    });
    await app.call('navigation.AppGoBack');
  }
});

test('a referral link keeps its code for the landing page', async ({ app }) => {
  await app.open({ links: { launchLink: link('code=SARI851&action=referral&type=referral') } });
  await app.expectStack('ONBOARDING', 'REFERRALLANDINGPAGE');
  expect(await app.call('store.getState')).toMatchObject({
    referral: { code: 'SARI851', cmsContent: { is_expired: '0' } },
    deeplink: { url: '' },
  });
});

test('a guest link waits for the switches, then opens its tab', async ({ app, page, backend }) => {
  backend.failOnce('getFeatureStatus', { cutOff: 'before' });
  const release = backend.hold('getFeatureStatus');
  await app.open({ links: { launchLink: link('type=guest&tab=ktainmentguest') } });
  await title(page, FIRST_TITLE).waitFor();
  await app.expectStack('ONBOARDING');

  release();
  await app.expectStack('ONBOARDING', 'DASHBOARDGUEST');
  await app.expectPage('KTAINMENTGUEST');
});

test('what is new plays its animation, and keeps its button in reach of a long text', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.open({}, '/gallery?page=whatsNew');
  await button(page, 'animation').click();
  await expect(page.getByTestId('vectorAnimation').locator('path')).toBeVisible();
  await app.pressBack();

  await button(page, 'long').click();
  await expect(page.getByTestId('whatsNew').getByText('Kirim kado kuota buat teman')).toHaveCount(8);
  await expect(button(page, 'Oke')).toBeInViewport({ ratio: 1 });
});
