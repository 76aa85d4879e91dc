import type { Page } from '@playwright/test';
import { expect, test, withMotion } from './support';
import { demoProducts } from './support/catalogue';
import { watchRedraws } from './support/redraws';

test.use(withMotion);

const GALLERY = '/gallery?page=productSheet&lang=en';

const sheetOf = (page: Page) => page.getByTestId('ProductSheet');
const topShare = async (page: Page) => (await sheetOf(page).boundingBox())!.y / page.viewportSize()!.height;
const expectTopAt = (page: Page, share: number) => expect.poll(() => topShare(page)).toBeCloseTo(share, 2);

/** Takes the sheet by its body and keeps holding it. */
async function pull(page: Page, distance: number) {
  const y = (await sheetOf(page).boundingBox())!.y + 90;
  await page.mouse.move(120, y);
  await page.mouse.down();
  await page.mouse.move(120, y + distance, { steps: 10 });
}

test('the sheet follows the mouse up, scrolls under its summary and leaves by the back key', async ({ app, page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await app.open({}, GALLERY);
  await page.getByTestId('package').click();
  await expectTopAt(page, 0.4);
  await expect(page.getByTestId('ProductSheetHeader')).not.toBeInViewport();

  await pull(page, -160);
  await expect.poll(() => topShare(page)).toBeLessThan(0.22);
  expect(await topShare(page)).toBeGreaterThan(0.1);
  await page.mouse.up();
  await expectTopAt(page, 0);
  await expect(page.getByTestId('ProductSheetHeader')).toBeInViewport({ ratio: 0.99 });
  await expect(page.getByTestId('ProductSheetSummary')).toHaveCSS('opacity', '0');

  await page.getByTestId('DescriptionToggle').click();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByTestId('ProductSheetSummary')).toHaveCSS('opacity', '1');
  const roomUnderText = async () => {
    const toggle = (await page.getByTestId('DescriptionToggle').boundingBox())!;
    return (await page.getByTestId('ProductSheetFooter').boundingBox())!.y - toggle.y - toggle.height;
  };
  await expect.poll(roomUnderText).toBeGreaterThan(0);
  await page.getByTestId('ToTopBtn').click();
  await expect(page.getByTestId('ProductSheetBadge')).toHaveCSS('opacity', '0');

  await page.getByTestId('ProductDetailPrimary').click();
  await expect(page.getByTestId('presses')).toHaveText('primary');
  await page.waitForTimeout(200);
  await expectTopAt(page, 0);
  await app.pressBack();
  await expect(sheetOf(page)).toHaveCount(0);
});

test('a drag redraws nothing in the body', async ({ app, page }) => {
  const redrawsDuring = await watchRedraws(page);
  await app.open({}, GALLERY);
  await page.getByTestId('goods').click();
  await expectTopAt(page, 0.15);
  // The picture under the mouse shows the press until the drag takes over.
  await pull(page, 100);
  await expect.poll(() => topShare(page)).toBeGreaterThan(0.2);
  const redraws = await redrawsDuring(async () => {
    await page.mouse.move(120, page.viewportSize()!.height - 100, { steps: 20 });
    await expect.poll(() => topShare(page)).toBeGreaterThan(0.5);
  });
  expect(redraws.filter(({ within }) => within.includes('ProductSheetBody'))).toEqual([]);
  expect(redraws.some(({ within }) => within.includes('ProductSheet'))).toBe(true);
});

test('at part height a pull down or a button closes it, and the cart opens afterwards', async ({ app, page }) => {
  await app.open({}, GALLERY);
  const ways = [
    () => pull(page, 250).then(() => page.mouse.up()),
    () => page.getByTestId('ProductDetailPrimary').dblclick(),
    () => page.getByTestId('ProductDetailCart').dblclick(),
  ];
  for (const leave of ways) {
    await page.getByTestId('package').click();
    await expectTopAt(page, 0.4);
    await leave();
    await expect(sheetOf(page)).toHaveCount(0);
  }
  await expect(page.getByTestId('presses')).toHaveText('primary, cart');
});

test('a drag by the picture opens no preview, and a suggestion goes into the cart', async ({ app, page }) => {
  await app.open({}, GALLERY);
  await page.getByTestId('goods').click();
  await expectTopAt(page, 0.15);
  await pull(page, -90);
  await page.mouse.up();
  await expectTopAt(page, 0);
  await expect(page.getByTestId('preview-pager')).toHaveCount(0);

  await expect(page.getByRole('checkbox', { name: 'White' })).toBeDisabled();
  const blue = page.getByRole('checkbox', { name: 'Blue' });
  await blue.check();
  await blue.uncheck();
  for (const count of [1, 0]) {
    await page.getByTestId('Buttontearing11').click();
    await expect(page.getByTestId('ProductDetailCart')).toHaveAccessibleName(`Cart (${count})`);
  }
});

test('a finger on the pictures moves the sheet', async ({ app, page }) => {
  await app.open({}, GALLERY);
  await page.getByTestId('goods').click();
  await expectTopAt(page, 0.15);
  const screen = await page.context().newCDPSession(page);
  for (let step = 0; step <= 10; step++) {
    const touchPoints = [{ x: 150, y: 220 + step * 35 }];
    await screen.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints });
  }
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(sheetOf(page)).toHaveCount(0);
});

test('in the app the wheel opens the sheet fully, and its header shares the package', async ({ app, page }) => {
  await app.signIn();
  const data = { id: 103, title: 'Mingguan Seru', price: 25_999, data: 7, validity: 7 };
  await app.dispatch('setProductDetail', { type: 'AUTORENEWAL_PACKAGE', data });
  await expectTopAt(page, 0.4);
  await expect(page.getByTestId('ProductSheetFooter')).toContainText('+ 25');
  await sheetOf(page).getByText('Mingguan Seru').hover();
  await page.mouse.wheel(0, 100);
  await expectTopAt(page, 0);

  await sheetOf(page).getByTestId('Notificationid').click();
  const [{ message }] = await app.call<{ message: string }[]>('share.offered');
  expect(message).toContain('/deeplink?type=autorenewal_package&planId=103 ');
  await sheetOf(page).getByTestId('ArrowBackBtn').click();
  await expect.poll(async () => (await app.state()).products.detail.show).toBe(false);
});

test('a topping goes into the cart from its own page, which then closes', async ({ app, page }) => {
  await app.signIn();
  await app.dispatch('getTopping');
  const [{ id, price }] = Object.values((await app.state()).products.addonData);
  const before = await app.stack();
  await app.go('SUBSCRIPTIONSADDONDETAIL', { addonId: id });
  await expect(page.getByTestId('ToppingName')).toHaveText(/\| Rp\s3\.000$/);
  await page.getByTestId('SubscribeToppingBtn').dblclick();
  await app.expectStack(...before);
  expect((await app.state()).order.cart).toMatchObject({ addon: { [id]: true }, price: { addon: price } });

  await app.dispatch('getCampaignFlashSale');
  await app.go('SUBSCRIPTIONSADDONDETAIL', { addonId: demoProducts.saleTopping });
  await page.getByTestId('SubscribeToppingBtn').click();
  await app.expectStack(...before);
  expect((await app.state()).order.cart.addonFS).toEqual({ [demoProducts.saleTopping]: true });
});
