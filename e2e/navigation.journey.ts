import { stackRoutes } from '../src/navigation/routes';
import { expect, test, withMotion } from './support';

test.use(withMotion);

test('every stack route has a screen that draws', async ({ app }) => {
  test.slow();
  await app.open();
  for (const name of stackRoutes) {
    await app.call('navigation.AppRouteReset', { routes: [{ name }] });
    await app.page.evaluate(() => new Promise(requestAnimationFrame));
    await expect(app.page.getByTestId('app')).not.toBeEmpty();
  }
});

test('a tab is chosen on its bar, and the back key returns to the first-shown tab before it leaves', async ({
  app,
}) => {
  await app.open();
  await app.call('navigation.AppRouteReset', { routes: [{ name: 'FAQ' }, { name: 'KTAINMENTDETAIL' }] });
  await app.page.getByTestId('KtainmentMenu').click();
  await app.page.getByTestId('discover-1').click();
  await app.expectPage('DISCOVER');

  await app.pressBack();
  await app.expectPage('ENTERTAINMENT');
  await app.pressBack();
  await app.expectStack('FAQ');
});

test('on a desk the app shows in a window of a phone’s size', async ({ app }) => {
  await app.page.setViewportSize({ width: 1280, height: 960 });
  await app.open({}, '/');
  const box = await app.page.frameLocator('iframe').getByTestId('app').boundingBox();
  expect(box).toMatchObject({ width: 390, height: 844 });
});
