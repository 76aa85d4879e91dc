import { expect, test } from './support';
import { watchRedraws } from './support/redraws';

// In the gallery each tap toggles a pick, so one that counts twice leaves none.

test('a package card, its button and its link each fire once', async ({ app, page }) => {
  await app.open({}, '/gallery?page=cardsPackages&lang=en');
  await page.getByTestId('VodazoPromoPackageBtn12').getByText('Choose').click();
  await page.getByTestId('VodazoBYOP').click();
  await page.getByText('See Details').last().click();
  await expect(page.getByTestId('picks')).toHaveText('Picked: 13, 12, 14, detail 11');
});

test('adding goods does not open them, and what is off cannot be picked', async ({ app, page }) => {
  await app.open({}, '/gallery?page=cardsGoods&lang=en');
  await page.getByTestId('NonTelcoAdd31').click();
  await page.getByTestId('NonTelcoCard34').click();
  await page.getByText('SOLD OUT').click({ force: true });
  await page.getByTestId('VodazoCreditBtn100000').click();
  await expect(page.getByTestId('picks')).toHaveText('Picked: 25000, cart 32, cart 31, 34, too much');
});

test('a sale item takes a reminder before the opening, and a pick after it', async ({ app, page }) => {
  await page.clock.install();
  await app.open({}, '/gallery?page=cardsSale&lang=en');
  await page.getByText('Flash Week').click({ force: true });
  await page.getByText('Remind me').click();
  await page.getByText('Reminder On').click({ force: true });
  await expect(page.getByTestId('picks')).toHaveText('Picked: reminder');

  await page.clock.fastForward('10:01');
  await expect(page.getByText('The sale is on!')).toBeVisible();
  await expect(page.getByText('Reminder On')).toBeHidden();
  await page.getByText('Flash Week').click();
  await expect(page.getByText('49 stock left')).toBeVisible();

  await page.getByTestId('soldOutNotice').click();
  await page.getByText('Choose Another Quota').click();
  await expect(page.getByTestId('picks')).toHaveText('Picked: reminder, week');
});

test('a tick redraws the clocks alone', async ({ app, page }) => {
  const redrawsDuring = await watchRedraws(page);
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open({}, '/gallery?page=cardsSale&lang=en');
  await page.getByTestId('picks').waitFor();
  const shown = () => page.locator('body').innerText();
  const tick = async () => expect.poll(shown).not.toBe(await shown());
  // The first seconds belong to the pictures, which are still loading.
  await tick();
  await tick();
  const redraws = await redrawsDuring(tick);
  expect(redraws).not.toEqual([]);
  expect(redraws.filter(({ text }) => !/^[\d:\s]+$/.test(text))).toEqual([]);
});
