import { demoNumbers } from '../sandbox/demoAccounts';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { notify } from '../sandbox/features/notifications';
import { holdOrder } from '../sandbox/features/orders/held';
import { checkoutAddress } from '../sandbox/features/payments/checkoutPages';
import { waitingPayments } from '../sandbox/features/payments/bank';
import type { Backend } from '../sandbox/server';
import { expect, test } from './support';
import { chooseMethod, openPayment, payButton } from './support/methods';
import { answerPopup } from './support/presses';
import { confirmRedeem, openReward } from './support/rewards';

type Held = Parameters<Backend['hold']>[0];

/** What each link waits for, and where it leads. */
const waiting: Record<string, { phone?: string; call: Held; link(backend: Backend): string; opens: string }> = {
  'a renewal to be paid': {
    call: 'getOrderDetail',
    link(backend) {
      const { orderId } = holdOrder(backend.world, { state: 'pending', method: 'dana' });
      const checkout = checkoutAddress(backend, waitingPayments(backend.world)[0]);
      return `deeplink?type=autorenewal_ewallet&payment_type=dana&order_id=${orderId}&checkout_url=${checkout}`;
    },
    opens: 'PAYMENTDANA',
  },
  'a request for a gift': {
    call: 'getOrderDetailRequestGift',
    link: ({ world }) => `deeplink?type=request_gift&request_id=${holdOrder(world, { kind: 'giftRequest' }).orderId}`,
    opens: 'DETAILREQUESTGIFT',
  },
  'the flash sale': { call: 'getCampaignFlashSale', link: () => 'deeplink?type=flashsale', opens: 'VODAZOFLASHSALE' },
  'the rewards': { call: 'getListBrand', link: () => 'deeplink/rewards', opens: 'REWARDLIST' },
  'an order to go on with': {
    phone: demoNumbers.ordered,
    call: 'getOrderDetail',
    link: () => 'deeplink?type=deliveryoption',
    opens: 'DELIVERYOPTION',
  },
};

for (const [name, { phone, call, link, opens }] of Object.entries(waiting)) {
  test(`a link to ${name} opens it under a cover, unless the user has gone on`, async ({ app, page, backend }) => {
    await app.signIn(phone);
    const [home] = await app.stack();
    const address = `https://kelvo.example/${link(backend)}`;
    const cover = page.getByTestId('Loading');
    const { order, notification } = await app.state();

    const late = backend.hold(call);
    await app.call('links.receive', address);
    await expect(cover).toBeVisible();
    await app.go('PROFILE');
    await expect(cover).toBeHidden();
    late();
    await page.waitForTimeout(500);
    expect(await app.stack()).toEqual([home, 'PROFILE']);
    expect(await app.call('links.opened')).toEqual([]);
    expect(await app.state()).toMatchObject({
      order,
      notification: { selectedNotificationTransaction: notification.selectedNotificationTransaction },
      popup: { isShow: false },
    });

    await app.call('links.receive', address);
    await expect.poll(async () => (await app.stack()).at(-1)).toBe(opens);
    await expect(cover).toBeHidden();
  });
}

test('a link to the rewards opens them though the list of brands hangs', async ({ app, backend }) => {
  await app.signIn();
  backend.hold('getListBrand');
  await app.call('links.receive', 'https://kelvo.example/deeplink/rewards');
  await app.expectStack('DASHBOARD', 'LOYALTYREWARDLIST', 'REWARDLIST');
});

test('a gift of the inbox stays away from whoever has left the inbox', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.friend);
  const gift = holdOrder(backend.world, { kind: 'gift', state: 'paid' });
  notify(account, { link: `gifting&orderId=${gift.bssOrderId}`, title: ['Kado', 'Gift'], content: ['Isi', 'Text'] });
  await app.signIn(demoNumbers.friend);
  await app.go('NOTIFICATION');
  const late = backend.hold('getGiftTransactionByNotif');
  await page.getByText('Kado', { exact: true }).click();
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.pressBack();
  await app.go('TOPUPPAGE');
  late();
  await page.waitForTimeout(500);
  expect(await app.stack()).toEqual(['DASHBOARD', 'TOPUPPAGE']);

  await app.go('NOTIFICATION');
  await page.getByText('Kado', { exact: true }).click();
  await app.expectPage('PAYMENTCONFIRMATION');
});

test('a press does nothing once a link has covered its page', async ({ app, page }) => {
  await app.signIn();
  await openPayment(app);
  await chooseMethod(app, 'gopay');
  // In one go, since the button waits no longer than a double tap takes.
  await payButton(app).evaluate((button: HTMLElement) => {
    const { kelvo } = globalThis as unknown as { kelvo: { links: { receive(link: string): void } } };
    button.click();
    kelvo.links.receive('https://kelvo.example/deeplink?type=navigate&page=profile');
  });
  await app.expectPage('PROFILE');
  await page.waitForTimeout(500);
  expect(await app.stack()).toEqual(['DASHBOARD', 'PAYMENTVODAZO', 'PROFILE']);
  expect(await app.call('links.opened')).toEqual([]);
});

test('a link waits for the result of a redeem, and one that is tapped there opens at once', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await openReward(app, demoRewards.data);
  const release = backend.hold('redeemReward');
  await confirmRedeem(page);
  await expect.poll(() => backend.requests('redeemReward')).toHaveLength(1);
  await app.call('links.receive', 'https://kelvo.example/deeplink?type=navigate&page=faq');
  release();
  await app.expectStack('REDEEMSUCCESS');
  await page.getByTestId('RedeemMainBtn').click();
  await app.expectStack('DASHBOARD', 'LOYALTYREWARDLIST', 'FAQ');

  const { orderId } = holdOrder(backend.world, { state: 'paid' });
  await app.dispatch('setOrderIdSelected', orderId);
  await app.call('navigation.AppRouteReset', { routes: [{ name: 'PAYMENTCONFIRMATION' }] });
  await expect(page.getByTestId('screen-PaymentConfirmation')).toBeVisible();
  await app.call('links.receive', 'kelvo://payment/gopay');
  await page.waitForTimeout(300);
  await app.expectStack('PAYMENTCONFIRMATION');
  await app.call('push.open', { title: 'Hai', data: { deepLink: 'kelvo://deeplink?type=navigate&page=faq' } });
  await app.expectStack('DASHBOARD', 'FAQ');
});

test('a link lets the user read first what has come of a trade', async ({ app, page, backend }) => {
  await app.signIn();
  await app.go('KSTAMP');
  await page.getByTestId('Trade-shirt').click();
  await page.getByTestId('TradeTermsBox').click();
  const release = backend.hold('redeemMerchandise');
  await page.getByTestId('TradeConfirmBtn').click();
  await expect.poll(() => backend.requests('redeemMerchandise')).toHaveLength(1);
  await app.call('links.receive', 'https://kelvo.example/deeplink?type=navigate&page=faq');
  release();
  await answerPopup(page, 'berhasil menukarkan', 'Lihat History');
  await app.expectStack('DASHBOARD', 'KSTAMP', 'KSTAMPHISTORY', 'FAQ');
});

test('the same link counts each time, and a return to its page does not', async ({ app, page }) => {
  const tap = (query: string) => app.call('links.receive', `https://kelvo.example/deeplink?type=${query}`);
  await app.signIn();

  const topping = page.getByTestId('RoduzToppingBtn204').filter({ visible: true });
  const promotion = 'toppingCategoryPromo&promoCategory=video';
  await tap(promotion);
  await topping.click();
  await app.pressBack();
  await expect(topping).toBeHidden();
  await app.go('PROFILE');
  await app.pressBack();
  await page.waitForTimeout(300);
  await expect(topping).toBeHidden();
  await tap(promotion);
  await expect(topping).toBeVisible();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');
  expect((await app.state()).order.cart.addon).toMatchObject({ 204: true });
  await app.pressBack();

  const answer = 'navigate&page=faqdetail&alias=internet-lambat';
  const body = page.getByTestId('screen-FaqDetail');
  await tap(answer);
  await expect(body).toContainText('mode pesawat');
  await page.getByTestId('FaqList').getByText('Cara mengatur APN Kelvo').click();
  await expect(body).toContainText('APN: kelvo');
  await tap(answer);
  await expect(body).toContainText('mode pesawat');

  const survey = `${app.origin}/widget-page/survey`;
  const thanks = `${app.origin}/widget-page/thanks`;
  const reached = () => app.call('webView.reached');
  await tap(`survey&link=${survey}`);
  await expect.poll(reached).toEqual([survey]);
  await app.call('webView.navigate', thanks);
  await tap(`survey&link=${survey}`);
  await expect.poll(reached).toEqual([survey, thanks, survey]);
});

test('a link asks for the switches that the start has lost, and is dropped once the user has gone on', async ({
  app,
  page,
  backend,
}) => {
  const comics = 'https://kelvo.example/deeplink?type=comic';
  const lift = backend.fail('getFeatureStatus', { cutOff: 'before' });
  await app.signIn();
  for (const link of [comics, 'https://kelvo.example/deeplink?type=kstamp']) {
    await app.call('links.receive', link);
    await expect(page.getByTestId('popup')).toBeVisible();
    await app.pressBack();
  }
  lift();

  const late = backend.hold('getFeatureStatus');
  await app.call('links.receive', comics);
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.go('TOPUPPAGE');
  late();
  await page.waitForTimeout(500);
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');

  await app.call('links.receive', comics);
  await app.expectStack('DASHBOARD', 'DISCOVERALL');
});

test('a link opens the membership only while the updates are in front, and says when it is lost', async ({
  app,
  page,
  backend,
}) => {
  const membership = 'https://kelvo.example/deeplink?type=loyalty';
  backend.fail('getProfile', { without: ['data.loyalty'] });
  const lifts = (['getLoyaltyProfile', 'getDataUpdate'] as const).map(name => backend.fail(name, { cutOff: 'before' }));
  await app.signIn();
  await app.call('links.receive', membership);
  await expect(page.getByTestId('popup')).toBeVisible();
  await app.pressBack();
  lifts.forEach(lift => lift());

  const late = backend.hold('getLoyaltyProfile');
  await app.call('links.receive', membership);
  await expect(page.getByTestId('Loading')).toBeVisible();
  await app.go('TOPUPPAGE');
  late();
  await page.waitForTimeout(500);
  await app.expectStack('DASHBOARD', 'TOPUPPAGE');

  await app.call('links.receive', membership);
  await app.expectStack('DASHBOARD', 'LOYALTYSTATUS', 'MEMBERSHIPSTATUS');
});
