import { stackRoutes } from '../src/navigation/routes';
import { expect, test } from './support';

test('every stack route has a screen that draws', async ({ app }) => {
  test.slow();
  await app.page.emulateMedia({ reducedMotion: 'no-preference' });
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
  await app.signIn();
  await app.call('navigation.AppRouteReset', { routes: [{ name: 'VIDEO' }, { name: 'KTAINMENTDETAIL' }] });
  await app.page.getByTestId('KtainmentMenu').click();
  await app.page.getByTestId('discover-1').click();
  await app.expectPage('DISCOVER');

  await app.pressBack();
  await app.expectPage('ENTERTAINMENT');
  await app.pressBack();
  await app.expectStack('VIDEO');
});

test('a double tap on the arrow goes back one page, also where pages do not slide', async ({ app, page }) => {
  await app.signIn();
  await app.go('REFERRALENTRY');
  await app.go('REFERRALHISTORY');
  await expect(page.getByTestId('ReferredFriend').first()).toBeVisible();
  // On a busy machine the two taps would drift apart.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 2000);

  const tapArrow = () => page.mouse.click(34, 26);
  await tapArrow();
  await page.clock.runFor(200);
  await tapArrow();
  await page.clock.runFor(1000);
  await app.expectStack('DASHBOARD', 'REFERRALENTRY');

  await tapArrow();
  await page.clock.runFor(200);
  await app.expectStack('DASHBOARD');
  // A clock that is still paused at the end gets into the next journey.
  await page.clock.resume();
});

test('a tab stands in its place at once where pages do not slide', async ({ app, page }) => {
  await app.signIn();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 2000);
  await page.getByTestId('KtainmentId').click();
  await expect(page.getByTestId('HubMenu')).toBeInViewport();
  await page.clock.resume();
});

test('on a desk the app shows in a window of a phone’s size', async ({ app }) => {
  await app.page.setViewportSize({ width: 1280, height: 960 });
  await app.open({}, '/');
  const box = await app.page.frameLocator('iframe').getByTestId('app').boundingBox();
  expect(box).toMatchObject({ width: 390, height: 844 });
});
