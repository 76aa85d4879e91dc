import type { Locator } from '@playwright/test';
import { expect, test, withMotion } from './support';

test.use(withMotion);

async function boxOf(locator: Locator) {
  await locator.scrollIntoViewIfNeeded();
  const box = await locator.boundingBox();
  if (!box) throw new Error('It is not drawn.');
  return { ...box, middleX: box.x + box.width / 2, middleY: box.y + box.height / 2 };
}

test('a small glyph takes a tap beside it, and a double tap on a button counts once', async ({ app, page }) => {
  await app.open({}, '/gallery?page=buttons');
  const glyph = await boxOf(page.getByTestId('glyph'));
  expect(glyph.height).toBeLessThan(24);

  await page.mouse.click(glyph.middleX + 20, glyph.middleY - 20);
  await expect(page.getByTestId('presses')).toHaveText('1');

  await page.getByTestId('filled').evaluate((button: HTMLElement) => [button.click(), button.click()]);
  await expect(page.getByTestId('presses')).toHaveText('2');
  await expect(page.getByRole('button', { name: 'disabled' })).toBeDisabled();
});

test('a label rises out of its field on focus and stays up over a text', async ({ app, page }) => {
  await app.open({}, '/gallery?page=fields');
  const field = page.getByTestId('number');
  const label = field.locator('xpath=preceding-sibling::*');
  const isAboveField = async () => (await boxOf(label)).middleY < (await boxOf(field)).y;
  expect(await isAboveField()).toBe(false);

  await field.click();
  await expect.poll(isAboveField).toBe(true);
  await field.fill('0851');
  await field.press('Enter');
  await expect(field).not.toBeFocused();
  await expect(field).toHaveAttribute('placeholder', '08xx');
  expect(await isAboveField()).toBe(true);
});

test('the slider follows the finger and settles on the nearest step', async ({ app, page }) => {
  await app.open({}, '/gallery?page=displays');
  const pointer = page.getByRole('slider').first();
  const start = await boxOf(pointer);
  const track = await boxOf(pointer.locator('..'));

  await page.mouse.move(start.middleX, start.middleY);
  await page.mouse.down();
  await page.mouse.move(track.middleX + 20, start.middleY, { steps: 5 });
  await expect(pointer).toHaveText('5');
  await expect(page.getByTestId('choice')).toHaveText('…');
  expect((await boxOf(pointer)).middleX).toBeGreaterThan(track.middleX + 10);

  await page.mouse.up();
  await expect(page.getByTestId('choice')).toHaveText('5120 MB / 30');
  await expect.poll(async () => Math.abs((await boxOf(pointer)).middleX - track.middleX)).toBeLessThan(1);
});

test('a remote picture is fitted, and one that fails gives way to the fallback', async ({ app, page }) => {
  await app.open({}, '/gallery?page=pictures');
  await expect.poll(() => boxOf(page.getByTestId('fitted'))).toMatchObject({ width: 100, height: 50 });
  await expect(page.getByTestId('failed').locator('img')).toHaveAttribute('src', /img-banner-base/);
});
