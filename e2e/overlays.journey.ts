import type { Locator, Page } from '@playwright/test';
import { setLoading } from '../src/store/slices/modal';
import { setPopUpErrorHTTP } from '../src/store/slices/popup';
import { expect, test, withMotion } from './support';

test.use(withMotion);

async function middleOf(locator: Locator) {
  await locator.hover();
  const box = await locator.boundingBox();
  if (!box) throw new Error('It is not drawn.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2, width: box.width };
}

/** In how many places and shades the next dialog is drawn during its first frames. */
const looksOfNextDialog = (page: Page) =>
  page.evaluate(async () => {
    const looks: string[] = [];
    while (looks.length < 30) {
      await new Promise(requestAnimationFrame);
      const dialog = document.querySelector('[role=dialog]');
      if (dialog) looks.push(getComputedStyle(dialog).transform + getComputedStyle(dialog).opacity);
    }
    return new Set(looks).size;
  });

test('a toast lies over a popup, a popup over a sheet, and the back key closes them from the top', async ({
  app,
  page,
}) => {
  await app.open({}, '/gallery?page=sheets');
  await page.getByTestId('stacked').click();
  await expect(page.getByTestId('Bab 1-0')).toBeAttached();
  await expect(page.getByRole('dialog')).toHaveText(/Oups/);
  await page.getByRole('button', { name: 'Oke' }).hover();
  await page.getByTestId('close-toast-button').click();
  await expect(page.getByTestId('toast')).toBeHidden();

  await app.pressBack();
  await expect(page.getByRole('dialog')).toHaveText(/Pilih kategori/);
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('Bab 1-0')).toBeHidden();
});

test('the focus goes round inside a popup and returns to where it was', async ({ app, page }) => {
  await app.open({}, '/gallery?page=popups');
  const trigger = page.getByTestId('ask twice');
  await trigger.press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await expect(page.getByRole('button')).toHaveCount(2);
  for (const label of ['Kasih Nilai', 'Nanti Aja', 'Kasih Nilai']) {
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name: label })).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(trigger).toBeFocused();
  await expect(page.getByText('Confirmed: nothing')).toBeVisible();
});

test('a double tap does not answer the popup that its first tap calls up', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open({}, '/gallery?page=popups');
  await page.getByTestId('ask twice').click();
  const yes = page.getByRole('button', { name: 'Kasih Nilai' });
  await yes.dblclick({ delay: 40 });
  await yes.hover();
  await expect(page.getByText(/^Confirmed/)).toHaveText('Confirmed: first');
  await yes.click();
  await expect(page.getByText(/^Confirmed/)).toHaveText('Confirmed: first, second');
});

test('on a small phone a long popup keeps its title and its buttons in view', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.open({}, '/gallery?page=popups');
  for (const layout of ['side, long', 'centred, long']) {
    await page.getByTestId(layout).click();
    const later = page.getByRole('button', { name: 'Nanti Aja' });
    await expect(page.getByRole('heading')).toBeInViewport({ ratio: 0.99 });
    await expect(later).toBeInViewport({ ratio: 0.99 });
    await later.click();
  }
});

test('a filter closes after a pick, and at a tap on its title or beside it', async ({ app, page }) => {
  await app.open({}, '/gallery?page=sheets');
  const ways = [
    () => page.getByTestId('Podcast-1').click(),
    () => page.getByText('Pilih kategori').click(),
    () => page.getByTestId('btnCloseModalFilter').click({ position: { x: 20, y: 20 } }),
  ];
  for (const close of ways) {
    await page.getByTestId('filter').click();
    await close();
    await expect(page.getByText('Pilih kategori')).toBeHidden();
  }
});

test('the picture gallery opens at the asked picture, zooms, and pages by its thumbnails', async ({ app, page }) => {
  await app.open({}, '/gallery?page=sheets');
  await page.getByTestId('photos').click();
  const picture = page.getByTestId('preview-pager').locator('img[src*="img-popup-timeout"]');
  await expect(picture).toBeInViewport({ ratio: 0.99 });
  await expect(page.getByTestId('preview-counter')).toHaveText('3/3');

  const { x, y, width } = await middleOf(picture);
  const screen = await page.context().newCDPSession(page);
  const fingers = (apart: number) => [-apart, apart].map((offset, id) => ({ id, x, y: y + offset }));
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(15) });
  for (let apart = 25; apart < 180; apart += 10) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(apart) });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(async () => (await picture.boundingBox())?.width).toBeCloseTo(width * 3);

  await page.getByTestId('preview-thumbnail-0').click();
  await expect(page.getByTestId('preview-counter')).toHaveText('1/3');
  await app.pressBack();
  await expect(page.getByTestId('preview-pager')).toBeHidden();
});

test('in the app the back key leaves the loading cover up, and "too many requests" goes back', async ({
  app,
  page,
}) => {
  const routes = ['VIDEO', 'PROFILE', 'HTMLVIEWPAGE'];
  await app.open();
  await app.call('navigation.AppRouteReset', { index: 2, routes: routes.map(name => ({ name })) });
  await app.call('store.dispatch', setLoading(true));
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.pressBack();
  await app.expectStack(...routes.slice(0, 2));
  await expect(page.getByTestId('Loading')).toBeVisible();

  await app.call('store.dispatch', setPopUpErrorHTTP(429));
  await page.getByRole('button', { name: 'Kembali' }).click();
  await app.expectStack(routes[0]);
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('an iPhone shows a popup half a second late, and nobody leaves its page before', async ({ app, page }) => {
  await app.signIn(undefined, { platform: 'ios' });
  await app.go('FORMGIFT');
  const arrow = await middleOf(page.getByTestId('ArrowBackBtn').filter({ visible: true }));
  await app.call('store.dispatch', setPopUpErrorHTTP(500));
  await page.mouse.click(arrow.x, arrow.y);
  await expect(page.getByTestId('popup')).toBeVisible();
  await app.expectPage('FORMGIFT');
});

test('a sheet is away while a page covers its own, and comes back as it was left', async ({ app, page }) => {
  const rating = page.getByTestId('ComicRating');
  const terms = page.getByTestId('TradeTermsBox');
  await app.signIn();
  await app.go('COMICPREVIEW', { comic_id: 1 });
  await page.getByTestId('ComicRateBtn').click();
  await rating.getByRole('radio').nth(3).click();

  await app.go('KSTAMP');
  await expect(rating).toBeHidden();
  await page.getByTestId('Trade-shirt').click();
  await terms.click();

  await app.go('PROFILE');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await app.pressBack();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(terms).toHaveAttribute('aria-checked', 'true');
  await page.getByTestId('TradeCloseBtn').click();

  await app.pressBack();
  await expect(rating.getByRole('radio').nth(3)).toHaveAttribute('aria-checked', 'true');
  await app.pressBack();
  await expect(rating).toBeHidden();
  await app.expectPage('COMICPREVIEW');
});

test('no key reaches a field or a button under the loading cover, but a popup over it hears them', async ({
  app,
  page,
}) => {
  const cover = async (isUp: boolean) => {
    await app.call('store.dispatch', setLoading(isUp));
    await expect(page.getByTestId('Loading')).toBeVisible({ visible: isUp });
  };
  await app.open();
  await page.getByRole('button', { name: 'Masuk', exact: true }).focus();
  await cover(true);
  for (const key of ['Enter', 'Space', 'Control+Enter']) await page.keyboard.press(key);
  await cover(false);
  await app.expectStack('ONBOARDING');
  await page.keyboard.press('Enter');

  await page.getByTestId('btnloginnon_kelvo_msisdn').click();
  const field = page.getByTestId('PhoneNumberInput');
  await field.pressSequentially('81');
  await cover(true);
  await page.keyboard.type('99');
  await cover(false);
  await page.keyboard.type('2');
  await expect(field).toHaveValue('812');

  await cover(true);
  await app.call('store.dispatch', setPopUpErrorHTTP(429));
  await page.getByRole('button', { name: 'Kembali' }).hover();
  await page.getByRole('button', { name: 'Kembali' }).press('Enter');
  await expect(page.getByTestId('popup')).toBeHidden();
});

test('the connection bar leaves the foot of a screen free', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.open();
  await app.expectStack('ONBOARDING');
  await app.call('connection.set', { type: 'none' });
  await expect(page.getByTestId('connection-bar')).toBeInViewport({ ratio: 0.99 });
  await page.getByText('Kebijakan Privasi').click({ trial: true, timeout: 5000 });
});

for (const [reducedMotion, moves] of [
  ['no-preference', true],
  ['reduce', false],
] as const) {
  test(`a popup and a tour ${moves ? 'move in' : 'are there at once with reduced motion'}`, async ({ app, page }) => {
    await page.emulateMedia({ reducedMotion });
    for (const [name, trigger] of [
      ['popups', 'side'],
      ['tour', 'updates'],
    ]) {
      await app.open({}, `/gallery?page=${name}`);
      await page.getByTestId(trigger).hover();
      const looks = looksOfNextDialog(page);
      await page.getByTestId(trigger).click();
      expect((await looks) > 1).toBe(moves);
    }
  });
}
