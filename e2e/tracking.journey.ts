import { holdOrder } from '../sandbox/features/orders/held';
import { demoNumbers } from '../sandbox/kit';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { button } from './support/presses';
import { pullToRefresh } from './support/scrolling';

test('a SIM on its way moves on from the desk', async ({ app, page, context, backend }) => {
  await app.signIn(demoNumbers.paid);
  backend.failOnce('getTracking', { body: { status: 1, data: [] } });
  // Nobody has asked for the guide yet, so no popup tells of it.
  backend.failOnce('getTrackingGuide', { httpStatus: 503 });
  await button(page, texts['button.trackSimCard'].id).click();
  await expect(page.getByText(texts['text.track.nothingReported'].id)).toBeVisible();
  await pullToRefresh(page.getByTestId('screen-TrackSimCard'));
  const steps = page.getByTestId('TrackingStep');
  await expect(steps).toHaveText([/disiapkan/]);
  await expect(page.getByTestId('Waybill')).toContainText(/JNE\d{13}/);

  const desk = await context.newPage();
  await desk.goto(`${app.origin}/desk`);
  await desk.getByRole('button', { name: 'Move on' }).click();
  await desk.getByText('Picked up').waitFor();
  await desk.close();
  await app.leaveAndReturn();
  await expect(steps).toHaveText([/dijemput/, /disiapkan/]);
  await button(page, texts['button.liveChat'].id).click();
  await app.expectStack('DASHBOARDIJOIN', 'TRACKSIMCARD', 'LIVECHAT');
  await app.pressBack();

  await page.getByTestId('TrackingGuideLink').click();
  await expect(page.getByTestId('TrackingGuide')).toContainText('Salin nomor resi');
  await app.pressBack();
  await expect(page.getByTestId('TrackingGuide')).toBeHidden();
  await app.expectStack('DASHBOARDIJOIN', 'TRACKSIMCARD');
});

test('a parcel that could not be loaded has no steps, but another try, and a chat about itself', async ({
  app,
  page,
  backend,
}) => {
  const { orderId } = holdOrder(backend.world, { state: 'paid', by: 'courier' });
  await app.signIn();
  backend.failOnce('getOrderDetail', { cutOff: 'before' });
  backend.failOnce('getTracking', { cutOff: 'before' });
  await app.go('TRACKORDER', { orderId });
  for (const facts of [0, 1]) {
    await expect(page.getByText(orderId)).toHaveCount(facts);
    await expect(page.getByTestId('TrackingStep')).toHaveCount(0);
    await page.getByTestId('LoadLost').getByRole('button').click();
  }
  await expect(page.getByTestId('TrackingStep').first()).toBeVisible();
  await button(page, texts['button.liveChat'].id).click();
  await app.expectPage('LIVECHAT');
  expect((await app.state()).livechat.uri).toContain('page=TRACKORDER');
});

test('a later try that is lost says so, and leaves what is known', async ({ app, page, backend }) => {
  const record = { shipping_type: 'gosend-instant' };
  const { orderId } = holdOrder(backend.world, { state: 'paid', by: 'courier', record });
  await app.signIn();
  const track = backend.fail('reqTrackingGosend', { cutOff: 'before' });
  const releaseGuide = backend.hold('getTrackingGuide', { cutOff: 'before' });
  await app.go('TRACKORDER', { orderId });
  const lost = page.getByTestId('LoadLost').filter({ visible: true });
  await lost.waitFor();
  releaseGuide();
  await expect(page.getByTestId('LiveTracking')).toHaveCount(0);

  await page.getByTestId('TrackingGuideLink').click();
  const guidePage = page.getByTestId('TrackingGuide');
  track();
  await guidePage.getByTestId('LoadLost').getByRole('button').click();
  await expect(guidePage).toContainText('Driver');
  await app.pressBack();
  await expect(page.getByTestId('TrackingStep').first()).toBeVisible();

  backend.fail('reqTrackingGosend', { cutOff: 'before' });
  await pullToRefresh(page.getByTestId('screen-TrackOrder'));
  await expect(page.getByText(texts['load.notRefreshed'].id)).toBeVisible();
  await expect(page.getByTestId('TrackingStep').first()).toBeVisible();
  await expect(page.getByTestId('LiveTracking')).toBeVisible();
});

test('the instant courier is called, opens no link but a web page, and can give up', async ({ app, page, backend }) => {
  const { orderId } = holdOrder(backend.world, {
    state: 'paid',
    by: 'courier',
    record: { shipping_type: 'gosend-instant' },
  });
  const tracking = [{ date: '01-03-2024 10:00', status: 'Enroute Drop', driver_phone: '0812 #555' }];
  backend.failOnce('reqTrackingGosend', { body: { status: '1', data: { tracking, link_track: 'tel:*123#' } } });
  await app.signIn();
  await app.go('TRACKORDER', { orderId });
  await page.getByTestId('Driver').click();
  await page.getByTestId('LiveTracking').click();

  await page.request.post(`${app.origin}/desk/shipments/${orderId}`, { form: { deed: 'return' } });
  await pullToRefresh(page.getByTestId('screen-TrackOrder'));
  await button(page, texts['button.callWarehouse'].id).click();
  await expect.poll(() => app.call('links.opened')).toEqual(['tel:0812555', 'tel:02150001234']);
});

test('on an iPhone a shipment and a guide that hang can be left', async ({ app, page, backend }) => {
  const { orderId } = holdOrder(backend.world, { state: 'paid', by: 'courier' });
  await app.signIn(undefined, { platform: 'ios' });
  backend.hold('getTracking');
  backend.hold('getPaymentInstruction');
  const close = (screen: string) => page.getByTestId(`screen-${screen}`).getByRole('button').first().click();

  await app.go('TRACKORDER', { orderId });
  await expect(page.getByText(orderId)).toBeVisible();
  await expect.poll(() => backend.requests('getTracking')).toHaveLength(1);
  await close('TrackOrder');
  await app.expectStack('DASHBOARD');

  await app.go('PAYMENTINSTRUCTION', { bank: 'vabca' });
  await expect.poll(() => backend.requests('getPaymentInstruction')).toHaveLength(1);
  await close('PaymentInstruction');
  await app.expectStack('DASHBOARD');
});
