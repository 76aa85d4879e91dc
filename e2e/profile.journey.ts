import path from 'node:path';
import { demoNumbers } from '../sandbox/demoAccounts';
import { simRequestOf, Status } from '../sandbox/features/simRequest/state';
import { expect, test, type App } from './support';
import { logInByCode } from './support/codes';
import { pickArea } from './support/joining';
import { answerPopup } from './support/presses';

const PORTRAIT = path.join(__dirname, '../sandbox/media/avatar-2.png');

const save = ({ page }: App) => page.getByTestId('UpdateProfile').click();

async function choosePhoto({ page }: App) {
  await page.getByTestId('EditPhoto').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Pilih dari Galeri').click();
  await (await chooser).setFiles(PORTRAIT);
  await expect(page.locator('[data-testid="EditPhoto"] img[src^="data:image"]')).toHaveCount(1);
}

test('every row leads to its page, and a suspended account keeps a few', async ({ app, page, backend }) => {
  await app.signIn();
  await page.getByTestId('AvatarProfile').click();
  for (const [row, route] of [
    ['VOUCHERPROFILEMENU', 'VOUCHERPROFILEMENU'],
    ['MyRewardsId', 'REWARD'],
    ['InviteFriendsId', 'REFERRALENTRY'],
    ['InstantPaymentId', 'LINKPAYMENT'],
    ['HelpnSupportId', 'FAQ'],
    ['ProblemReportId', 'TICKETLIST'],
    ['NetworkId', 'NETWORKMENU'],
    ['TearingImg4', 'LOYALTYSTATUS'],
  ]) {
    await page.getByTestId(row).click();
    await app.expectStack('DASHBOARD', 'PROFILE', route);
    await app.pressBack();
    await app.expectStack('DASHBOARD', 'PROFILE');
  }
  const rewardCount = page.getByTestId('MyRewardsId').getByTestId('MenuTag');
  await expect(rewardCount).toHaveText('6');
  const lift = backend.fail('voucherList', { cutOff: 'before' });
  await app.go('FAQ');
  await app.pressBack();
  await page.waitForTimeout(300);
  await expect(rewardCount).toHaveText('6');
  lift();

  const release = backend.hold('getConfig');
  await page.getByText('Langganan', { exact: true }).click();
  await page.getByTestId('AutoRnwlSbc').click();
  await app.expectStack('DASHBOARD', 'PROFILE', 'SUBSCRIPTIONS', 'AUTORENEWALSUBSCRIPTIONS');
  release();
  await app.call('navigation.AppRouteNavigate', 'PROFILE');

  simRequestOf(backend.accounts.get(demoNumbers.active)).status = Status.approved;
  await app.dispatch('getStatusReqSimCard');
  await expect(page.getByTestId('MyRewardsId')).toHaveCount(0);
  await expect(page.getByTestId('TearingImg4')).toHaveCount(0);
  await expect(page.getByTestId('InstantPaymentId')).toBeVisible();
});

test('the language and the purchase code are switched, on the server too', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.active);
  await app.signIn();
  await app.go('PROFILE');
  await page.getByRole('switch', { name: 'Bahasa' }).click();
  await answerPopup(page, 'English', 'OK');
  await expect(page.getByText('My Rewards')).toBeVisible();
  expect(account.language_setting).toBe('en');

  await page.getByText('SMS Code (OTP)').click();
  const code = page.getByRole('switch');
  backend.failOnce('changeOtpSetting', { cutOff: 'before' });
  await code.click();
  await page.getByTestId('popup').getByRole('button').first().click();
  await expect(code).not.toBeChecked();
  backend.failOnce('changeOtpSetting', { cutOff: 'after' });
  await code.click();
  await expect(code).toBeChecked();
  expect(account.otp_setting).toBe(1);
  backend.failOnce('changeOtpSetting', { acts: true, httpStatus: 504 });
  await code.click();
  await expect(code).not.toBeChecked();
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('name, birthday and photo are saved together, the birthday once', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.friend);
  await app.signIn(demoNumbers.friend);
  account.name = 'Bima Putra';
  const profile = backend.hold('getProfile');
  await app.go('EDITPROFILE');
  await page.getByTestId('ProfileNameInput').fill('Bima P.');
  await page.getByTestId('Birth-month').fill('02');
  await page.getByTestId('Birth-year').fill('200');
  profile();
  await expect.poll(async () => (await app.state()).profile.name).toBe('Bima Putra');
  await save(app);
  await answerPopup(page, 'Tanggal lahirnya belum lengkap', 'Oke');
  await page.getByTestId('Birth-year').fill('2001');
  await choosePhoto(app);
  await page.getByTestId('Birth-day').fill('5');
  // As on a phone, where a press leaves the focus in the field.
  await page.getByTestId('UpdateProfile').evaluate((button: HTMLElement) => button.click());
  await answerPopup(page, 'Yakin sudah benar?', 'Udah Benar');
  await answerPopup(page, 'Profil berhasil diperbarui!', 'Oke');
  await app.expectStack('DASHBOARD');
  expect(account).toMatchObject({ name: 'Bima P', birth_date: '2001-02-05' });
  expect(account.picture).toContain('/photos/');

  await app.go('EDITPROFILE');
  await expect(page.getByTestId('Birth-year')).not.toBeEditable();
  await choosePhoto(app);
  await save(app);
  backend.failOnce('getProfile', { cutOff: 'before' });
  await answerPopup(page, 'Pakai foto ini?', 'Ya, Pakai');
  await answerPopup(page, 'Foto profil berhasil diganti!', 'Oke');
  await expect(page.getByTestId('EditPhoto').locator('img')).toHaveAttribute('src', /^data:/);
  await app.expectStack('DASHBOARD', 'EDITPROFILE');
});

test('an address is saved from its own form, and what else was typed waits', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.active);
  const name = page.getByTestId('ProfileNameInput');
  await app.signIn();
  account.name = 'Sari Ayu';
  await app.go('EDITPROFILE');
  await expect(name, 'which another phone has changed').toHaveValue('Sari Ayu');
  await name.fill('Sari W');
  await page.getByTestId('AddAddress').click();
  await page.getByTestId('InputReceipientName').fill('Sari Wulandari');
  await page.getByTestId('InputReceipientPhone').fill('08123456789');
  await page.getByTestId('InputAddress').fill('Jl. Medan Merdeka No. 5');
  await pickArea(app, '10110');
  backend.failOnce('updateProfile', { body: { status: 0 } });
  await page.getByTestId('SaveAddress').click();
  await answerPopup(page, 'Profil gagal diperbarui', 'Oke');
  await app.expectPage('DELIVERYSIM');

  backend.failOnce('getProfile', { cutOff: 'before' });
  await page.getByTestId('SaveAddress').click();
  await answerPopup(page, 'Profil berhasil diperbarui!', 'Oke');
  await expect(page.getByTestId('screen-EditProfile')).toContainText('Jl. Medan Merdeka No. 5');
  await expect(name).toHaveValue('Sari W');
  await app.expectStack('DASHBOARD', 'EDITPROFILE');
  expect(account.name).toBe('Sari Ayu');
});

test('who has refused the camera is led to the settings', async ({ app, page }) => {
  await app.signIn(undefined, { permissions: { camera: 'blocked' } });
  await app.go('EDITPROFILE');
  await page.getByTestId('EditPhoto').click();
  await page.getByText('Ambil Foto').click();
  await answerPopup(page, 'Izinkan Kelvo memakai kamera', 'Buka Pengaturan');
  expect(await app.call('systemSettings.opened')).toEqual(['app']);
});

test('a refused name can be typed anew', async ({ app, page }) => {
  await app.signIn();
  await app.go('EDITPROFILE');
  const name = page.getByTestId('ProfileNameInput');
  await name.fill('.B');
  await name.blur();
  await answerPopup(page, 'Format nama', 'Oke');
  await expect(name).toBeFocused();
  await expect(name).toHaveValue('.B');
});

test('a social account is linked, unless somebody else has it', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.active);
  account.email = '';
  const login = page.frameLocator('iframe[title="In-app browser"]');
  await app.signIn();
  await app.go('PROFILE');
  await page.getByTestId('SimcardId').click();
  await page.getByTestId('socialBinding').getByRole('button', { name: 'Google' }).click();
  await app.expectStack('DASHBOARD', 'PROFILE', 'EDITPROFILE');
  await login.getByRole('link', { name: 'Bima' }).click();
  await answerPopup(page, /email/i, 'Oke');
  expect(account.email).toBe('');

  const release = backend.hold('getSocialAccountBinding');
  await page.getByTestId('socialBinding').getByRole('button', { name: 'Google' }).click();
  await expect.poll(() => backend.requests('getSocialAccountBinding')).toHaveLength(2);
  // The page beneath would load with the old session token, which the server has just replaced.
  await app.pressBack();
  release();
  await login.getByRole('link', { name: 'Pakai akun baru' }).click();
  await answerPopup(page, 'Profil berhasil diperbarui!', 'Oke');
  await app.expectStack('DASHBOARD', 'PROFILE');
  expect(account.email).not.toBe('');
});

test('a linking that costs the session leads to the login', async ({ app, page, backend }) => {
  backend.accounts.get(demoNumbers.active).email = '';
  const link = async () => {
    await app.go('EDITPROFILE');
    await page.getByTestId('socialBinding').getByRole('button', { name: 'Google' }).click();
  };
  await app.signIn();
  backend.failOnce('getSocialAccountBinding', { cutOff: 'after' });
  await link();
  await answerPopup(page, 'Masuk lagi dulu', 'Oke');
  await app.expectStack('ONBOARDING', 'AUTHMENU');

  await logInByCode(page, backend, demoNumbers.active);
  await app.expectStack('DASHBOARD');
  backend.failOnce('getSocialAccountBinding', { body: { status: 0, code: '401', message: 'please relog' } });
  await link();
  await answerPopup(page, /email/i, 'Oke');
  await answerPopup(page, 'Masuk lagi dulu', 'Oke');
  await app.expectStack('ONBOARDING', 'AUTHMENU');
});

test('a guest is asked to join at every row, and leaves without a trace', async ({ app, page }) => {
  await app.start({ device: { language: 'id' } });
  await page.getByRole('button', { name: 'Lihat-Lihat Dulu' }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('PROFILEGUEST');
  for (const row of ['MyRewardsId', 'HelpnSupportId', 'GuestRegister']) {
    await page.getByTestId(row).click();
    await expect(page.getByTestId('popup')).toBeVisible();
    await app.pressBack();
    await expect(page.getByTestId('popup')).toBeHidden();
  }
  await page.getByTestId('SignoutId').click();
  await app.expectStack('ONBOARDING');
});
