import { expect, test, type App } from './support';
import { watchRequests } from './support/places';

// Text cannot be made of a record whose `toString` is no function.
const undrawable = { name: 'HTMLVIEWPAGE', params: { content: { toString: 0, valueOf: 0 } } };

const failureReports = async (app: App) =>
  (await app.call<{ name: string }[]>('reports.events')).filter(({ name }) => name.startsWith('errorScreen'));

async function takeFault(faults: Set<string>) {
  await expect.poll(() => [...faults]).toEqual([expect.stringMatching(/^Uncaught/)]);
  faults.clear();
}

test.beforeEach(async ({ app, page }) => {
  const whenQuiet = watchRequests(page);
  await app.storeSession();
  await app.open();
  await app.expectStack('DASHBOARD');
  // The home page lifts the cover once it has loaded.
  await whenQuiet();
});

test('a screen that cannot be drawn falls alone, is reported and lifts the cover', async ({ app, page, faults }) => {
  await app.call('store.dispatch', { type: 'SET_LOADING', value: { isShow: true, content: 'Loading' } });
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.call('navigation.AppRoutePush', undrawable.name, undrawable.params);

  await expect(page.getByTestId('draw-failure')).toContainText('Oups, lagi ada kendala');
  await expect(page.getByTestId('Loading')).toBeHidden();
  expect(await failureReports(app)).toMatchObject([{ params: { url: 'HTMLVIEWPAGE' } }]);
  await takeFault(faults);

  await page.getByTestId('leave-failure').click();
  await app.expectStack('DASHBOARD');
});

test('the only screen that fails leads home', async ({ app, page, faults }) => {
  await app.call('navigation.AppRouteReset', { routes: [undrawable] });
  await page.getByText('Kembali ke Beranda').click();
  await app.expectStack('DASHBOARD');
  await takeFault(faults);
});

test('a popup that cannot be drawn gives way to the generic one', async ({ app, page, faults }) => {
  await page.evaluate(`kelvo.store.dispatch({
    type: 'SET_POPUP',
    value: { isShow: true, title: 'popup.title.rating', variant: 2, footerView: () => ({ not: 'a view' }) },
  })`);
  await expect(page.getByText('Oups, lagi ada kendala')).toBeVisible();
  expect(await failureReports(app)).toMatchObject([{ params: { url: 'Popup' } }]);
  await app.expectStack('DASHBOARD');
  await takeFault(faults);
});

test('a maintenance notice that cannot be drawn still bars the app, until the maintenance ends', async ({
  app,
  page,
  faults,
}) => {
  const words = { id: undrawable.params.content, en: undrawable.params.content };
  await app.call('store.dispatch', { type: 'SET_MAINTENANCE_MESSAGE', value: { title: words, desc: words } });
  await app.call('store.dispatch', { type: 'SET_MAINTENANCE_STATUS', value: true });
  await expect(page.getByTestId('draw-failure')).toBeVisible();
  expect(await failureReports(app)).toMatchObject([{ params: { url: 'ModalMaintenance' } }]);
  await takeFault(faults);

  await app.call('appState.set', 'background');
  await app.call('appState.set', 'active');
  await expect(page.getByTestId('draw-failure')).toBeHidden();
  await app.expectStack('DASHBOARD');
});
