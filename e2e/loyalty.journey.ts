import { demoNumbers } from '../sandbox/demoAccounts';
import { loyaltyOf } from '../sandbox/features/loyalty/members';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { tryAgain } from './support/loads';
import { scrollToEnd } from './support/scrolling';

const inEnglish = { device: { language: 'en' } };

test.beforeEach(({ backend }) => {
  backend.accounts.get(demoNumbers.active).language_setting = 'en';
});

test('the status page names the next goal, and leads to the programme and to a reward', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('DETAILLOYALTYREWARD', { slug: 'boba' });
  await app.go('LOYALTYSTATUS');
  await expect(page.getByTestId('LevelGoal')).toContainText(/another 631 kCoins .* get Bukan Sekedar Teman level/);
  await expect(page.getByTestId('KcoinBalance')).toHaveText('480');

  await page.getByTestId('PerkoraMoreInfo').click();
  await expect(page.frameLocator('iframe').getByText('Temen Aja')).toBeVisible();
  await app.call('navigation.AppGoBack');

  await page.getByTestId('Reward7201').last().click();
  await app.expectStack('DASHBOARD', 'DETAILLOYALTYREWARD', 'LOYALTYSTATUS', 'DETAILLOYALTYREWARD');
  expect((await app.state()).loyalty.selectedReward?.slug).toBe('coffee');
});

test('a link goes on to the tiers, which turn by swipe, arrow and tap', async ({ app, page }) => {
  await app.signIn(demoNumbers.active, inEnglish);
  await app.call('navigation.AppRouteNavigate', 'LOYALTYSTATUS', { deeplinkType: 'loyalty' });
  await app.expectStack('DASHBOARD', 'LOYALTYSTATUS', 'MEMBERSHIPSTATUS');
  const status = page.getByTestId('TierStatus');
  await expect(status).toHaveText('This is your current level');
  await expect(page.getByTestId('TierBubble')).toHaveText('631 kCoin again');

  const badge = page.getByTestId('TierBadge4');
  await badge.hover();
  const { x, y, width, height } = (await badge.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + width / 2 - 140, y + height / 2, { steps: 10 });
  await page.mouse.up();
  await expect(status).toHaveText(/Collect\s+631 kCoin to upgrade to Bukan Sekedar Teman/);
  await expect(page.getByTestId('TierBenefits5').getByTestId('LockedBenefit').first()).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('TierNext')).toHaveCount(0);

  await badge.click();
  await expect(status).toHaveText('This is your current level');
  await page.getByTestId('TierPrev').click();
  await expect(status).toHaveText("You've passed this level");
  await expect(page.getByTestId('TierBenefits3').getByTestId('Benefit').first()).toBeInViewport({ ratio: 1 });

  await app.pressBack();
  await expect(page.getByTestId('Reward7201')).toBeVisible();
});

test('a membership that was lost does not read as the lowest level', async ({ app, page, backend }) => {
  backend.fail('getProfile', { without: ['data.loyalty'] });
  const lift = backend.fail('getLoyaltyProfile', { cutOff: 'before' });
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('MEMBERSHIPSTATUS');
  await expect(page.getByTestId('LoadLost').last()).toBeVisible();
  await expect(page.getByTestId('TierStatus')).toHaveCount(0);
  lift();
  await tryAgain(page);
  await expect(page.getByTestId('TierStatus')).toHaveText('This is your current level');
});

test('the pages survive a level that the app does not know', async ({ app, page, backend }) => {
  loyaltyOf(backend.accounts.get(demoNumbers.active)).level = '6';
  await app.signIn();
  await app.go('LOYALTYSTATUS');
  await page.getByTestId('CheckBenefit').click();
  await expect(page.getByTestId('TierTitle')).toHaveText('Bukan Sekedar Teman');
});

test('the coin history pages on, starts anew for a filter, and can be tried again', async ({ app, page, backend }) => {
  await app.signIn(demoNumbers.active, inEnglish);
  await app.go('KCOINHISTORY');
  const entries = page.getByTestId('KcoinEntry');
  await expect(entries.first()).toContainText('+5');

  await scrollToEnd(page.getByTestId('KcoinHistory'));
  await expect(page.getByTestId('KcoinCount')).toHaveText('There is 17 transactions on last 3 months');
  await expect(page.getByTestId('KcoinMonth')).toHaveText(/^[A-Z][a-z]+ \d{4}$/);

  backend.failOnce('getLoyaltyHistory', { body: { status: 0 } });
  await page.getByTestId('KcoinStickyBar').getByTestId('Spend').click();
  await tryAgain(page);
  await expect(entries).toHaveText([/-50/, /-180/, /-70/]);
  expect(backend.requests('getLoyaltyHistory').at(-1)?.query).toEqual({ page: '1', per_page: '10', type: 'spent' });

  await app.pressBack();
  await expect.poll(async () => (await app.state()).loyalty.history).toEqual({});
});

test('a guest sees every benefit unlocked, and is invited to join', async ({ app, page }) => {
  await app.start(inEnglish);
  await page.getByRole('button', { name: texts['guestMode.button.try'].en, exact: true }).click();
  await app.expectPage('THELATESTGUEST');
  await app.go('MEMBERSHIPSTATUSGUEST');
  await expect(page.getByTestId('TierPeriod')).toHaveText('Level Perkora');
  await page.getByTestId('TierNext').click();
  await expect(page.getByTestId('TierBenefits2').getByText('Additional 2% Quota')).toBeInViewport();
  await expect(page.getByTestId(/^(LockedBenefit|TierBubble)$/)).toHaveCount(0);

  await page.getByTestId('TierFooter').click();
  await expect(page.getByText(texts['guestMode.popup.title'].en)).toBeVisible();
});

test('a birthday greeting waits for its button, and without one can be left', async ({ app, page }) => {
  await app.signIn();
  const greeting = page.getByText('Selamat!');
  await app.dispatch('setPopupBirthDay', { visible: true, title: 'Selamat!', button: 'Oke' });
  await expect(greeting).toBeVisible();
  await app.pressBack();
  expect((await app.state()).rating.popupBirthday.visible).toBe(true);

  await app.dispatch('setPopupBirthDay', { button: null });
  await expect(page.getByTestId('BirthdayBtn')).toHaveCount(0);
  await app.pressBack();
  await expect(greeting).toHaveCount(0);

  await app.dispatch('setPopupBirthDay', { visible: true, title: 'Selamat!' });
  await page.getByTestId('PopupBirthdayBackdrop').click({ position: { x: 20, y: 20 } });
  await expect(greeting).toHaveCount(0);
});
