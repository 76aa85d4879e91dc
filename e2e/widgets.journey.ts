import type { Locator, Page } from '@playwright/test';
import { expect, test, withMotion } from './support';

test.use(withMotion);

/** Drags from the middle, to the left by this share of the width. */
async function drag(page: Page, target: Locator, share: number) {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * (0.5 - share), y + height / 2, { steps: 8 });
  await page.mouse.up();
}

const pagerOf = (slider: Locator) => slider.locator('> div').first();

const pagesScrolled = (slider: Locator) => pagerOf(slider).evaluate(pager => pager.scrollLeft / pager.clientWidth);

test('a looping slider plays on past its last picture', async ({ app, page }) => {
  await app.open({}, '/gallery?page=pagers');
  const slider = page.getByTestId('looping');
  for (const counter of ['2/3', '3/3', '1/3']) await expect(slider).toHaveText(counter);
  await expect.poll(() => pagesScrolled(slider)).toBeGreaterThanOrEqual(3);
});

test('on iOS a looping slider also turns back from its first picture', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open({ platform: 'ios' }, '/gallery?page=pagers');
  const slider = page.getByTestId('looping');
  await expect(slider.getByRole('button', { name: '1/3' })).toBeInViewport({ ratio: 0.9 });

  await drag(page, slider, -0.3);
  await expect(slider).toHaveText('3/3');
  await expect(slider.getByRole('button', { name: '3/3' })).toBeInViewport({ ratio: 0.9 });
});

test('no slider plays for a person who asked for less motion', async ({ app, page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open({}, '/gallery?page=pagers');
  await expect(page.getByTestId('looping')).toHaveText('1/3');
  await page.waitForTimeout(3000);
  expect(await pagesScrolled(page.getByTestId('looping'))).toBe(0);
});

test('a mouse drags a slider without pressing it, and a shorter list pulls it back', async ({ app, page }) => {
  await app.open({}, '/gallery?page=pagers');
  const slider = page.getByTestId('swiped');

  for (const turned of [1, 2]) {
    await drag(page, slider, 0.3);
    await expect.poll(() => pagesScrolled(slider)).toBe(turned);
  }
  await expect(slider).toHaveText('3/3');
  await expect(page.getByText('pressed: none')).toBeVisible();
  await slider.click();
  await expect(page.getByText('pressed: 2')).toBeVisible();

  for (const counter of ['2/2', '1/1', '']) {
    await page.getByTestId('dropSlide').click();
    await expect(slider).toHaveText(counter);
  }
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a slider turns', async ({ app, page }) => {
    await app.open({}, '/gallery?page=pagers');
    const slider = page.getByTestId('swiped');
    const { x, y, width } = (await slider.boundingBox())!;
    const session = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove', share: number) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: x + width * share, y: y + 40 }] });

    await touch('touchStart', 0.9);
    for (const share of [0.8, 0.6, 0.4, 0.2]) await touch('touchMove', share);
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(slider).toHaveText('2/3');
  });
});

test('two tabs follow a press and a drag', async ({ app, page }) => {
  await app.open({}, '/gallery?page=pagers');
  const [first, second] = [0, 1].map(place => page.getByRole('tablist').getByRole('tab').nth(place));

  await second.click();
  await expect(page.getByText('Second page')).toBeInViewport({ ratio: 1 });
  await expect(second).toHaveAttribute('aria-selected', 'true');
  await drag(page, page.getByText('Second page'), -0.3);
  await expect(first).toHaveAttribute('aria-selected', 'true');
});

test('a form field takes a press above its line, and lifts its label', async ({ app, page }) => {
  await app.open({}, '/gallery?page=form');
  const field = page.getByTestId('name');
  const { x, y } = (await field.boundingBox())!;

  await page.mouse.click(x + 40, y - 9);
  await page.keyboard.type('Raka A');
  await expect(field).toHaveValue('Raka A');
  const labelBottom = () => page.getByText('Nama Penerima').evaluate(label => label.getBoundingClientRect().bottom);
  await expect.poll(labelBottom).toBeLessThan(y);
});

test('the back key and the arrow close a modal web view', async ({ app, page }) => {
  await app.open({}, '/gallery?page=bars');
  const modal = page.getByRole('dialog');

  for (const close of [() => modal.getByTestId('ArrowBackBtn').click(), app.pressBack]) {
    await page.getByTestId('openWithBack').click();
    await expect(modal.frameLocator('iframe').getByRole('heading').first()).toHaveText('Syarat dan Ketentuan');
    await close();
    await expect(modal).toBeHidden();
  }
});

test("a server's document cannot reach the app, and where it leads is reported", async ({ app, page }) => {
  await app.open({}, '/gallery?page=bars');
  const send = page.getByTestId('document').contentFrame().getByText('Send');

  await expect(send.evaluate(() => parent.localStorage.length)).rejects.toThrow('SecurityError');
  await send.click();
  await expect.poll(() => app.call('webView.reached')).toContain(`${app.origin}/site/privacy-policy?`);
});
