import type { Page } from '@playwright/test';
import { expect, test, withMotion } from './support';

test.use(withMotion);

const screen = { width: 320, height: 568 };
test.use({ viewport: screen });

async function expectStep(page: Page, counter: string, element: string, insets = { top: 0, bottom: 0 }) {
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByTestId('tootlipStep')).toHaveText(counter);
  const original = await page.getByTestId(element).first().boundingBox();
  await expect.poll(() => dialog.getByTestId(element).boundingBox()).toEqual(original);

  const tooltip = await dialog.getByTestId('tooltip').boundingBox();
  if (!tooltip) throw new Error('The tooltip is not drawn.');
  expect(tooltip.y).toBeGreaterThanOrEqual(insets.top);
  expect(tooltip.y + tooltip.height).toBeLessThanOrEqual(screen.height - insets.bottom);
}

test('each copy lies on its element and each tooltip clear of the edges, in the language of the user', async ({
  app,
  page,
}) => {
  const insets = { top: 24, bottom: 48 };
  await app.open({ systemBars: true }, '/gallery?page=tour&lang=en');
  await page.getByTestId('updates').click();
  await expectStep(page, '1/3', 'welcome', insets);
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await expectStep(page, '2/3', 'menu', insets);
  await page.getByRole('button', { name: 'Continue' }).click();
  await expectStep(page, '3/3', 'promo', insets);

  // Scrolled so far up that the tooltip has no room above its element.
  await page
    .getByTestId('promo')
    .first()
    .evaluate(element => element.scrollIntoView());
  await expectStep(page, '3/3', 'promo', insets);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Last stop: coachmark_guest_updates')).toBeVisible();
});

test('the copy takes presses, a missing step is passed over, and the back key closes the tour', async ({
  app,
  page,
}) => {
  await app.open({}, '/gallery?page=tour');
  await page.getByTestId('missing step').click();
  await expectStep(page, '1/3', 'stamps');
  await page.mouse.click(10, 10);
  await page.getByRole('dialog').getByTestId('stamps').click();
  await expect(page.getByTestId('stamps')).toHaveText([/121/, /121/]);

  await page.getByRole('button', { name: 'Lanjut' }).click();
  await expectStep(page, '2/2', 'promo');
  await app.pressBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Last stop: coachmark_ktainment_kstamp')).toBeVisible();
});
