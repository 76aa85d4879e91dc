import { holdOrder } from '../sandbox/features/orders/held';
import { chargesOf } from '../sandbox/features/payments/bank';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import { expect, test, type App } from './support';
import { inGateway, inWalletApp, linkDana, walletApp } from './support/paying';

const ask = <Answer>(app: App, path: string, orderId: string) =>
  app.call<Answer>('api.getPaymentUrl', { url: `${app.origin}/api/pay/${path}`, headers: { order_id: orderId } });

const appState = async (app: App) => (await app.state()).setting.appState;

test('a wallet app takes the foreground, and gives it back by the back key or by its link', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  const order = holdOrder(backend.world);
  const { data } = await ask<{ data: { partner_app_url: string } }>(app, 'shopeepay/app', order.orderId);

  await app.call('links.open', data.partner_app_url);
  await expect(walletApp(page).getByText('Rp 25.000')).toBeVisible();
  expect(await appState(app)).toBe('background');
  await app.pressBack();
  await expect.poll(() => appState(app)).toBe('active');
  expect(order.state).toBe('pending');

  await app.call('links.open', data.partner_app_url);
  await inWalletApp(page, 'pay');
  expect(await appState(app)).toBe('active');
  expect(chargesOf(backend.world)).toHaveLength(1);
});

test("a gateway's page and DANA's linking end on the addresses that the app watches for", async ({
  app,
  page,
  backend,
}) => {
  const { account } = await app.signIn();
  const reached = async () => (await app.call<string[]>('webView.reached')).at(-1) ?? '';
  const order = holdOrder(backend.world);
  const { data } = await ask<{ data: { checkoutUrl: string } }>(app, 'dana', order.orderId);
  await app.go('WEBVIEWPAGE', { uri: data.checkoutUrl });
  await inGateway(page, 'cancel');
  await expect.poll(reached).toContain('cancel');
  expect(order.state).toBe('failed');

  const link = await app.call<{ data: string }>('api.leaPaymentLink', { url: `${app.origin}/api/wallet-link/dana` });
  await app.go('WEBVIEWPAGE', { uri: link.data });
  await linkDana(page);
  await expect.poll(reached).toContain('dana/oauth-callback?auth_code=');
  await app.call('api.leaPaymentDanaBinding', { headers: { code: (await reached()).split('=')[1] } });
  expect(danaOf(account).isLinked).toBe(true);
});

test('a transfer shows up on the desk and is paid there', async ({ app, backend, context }) => {
  await app.signIn();
  const desk = await context.newPage();
  await desk.goto(`${app.origin}/desk`);
  const order = holdOrder(backend.world);
  await ask(app, 'vabca', order.orderId);

  await desk.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(desk.getByText('Money taken')).toBeVisible();
  expect(chargesOf(backend.world)).toEqual([{ orderId: order.orderId, channel: 'vabca', amount: 25_000 }]);
});
