import type { Locator, Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { subscriptionsOf } from '../sandbox/features/autorenewal/state';
import { lineOf } from '../sandbox/features/line/state';
import { earnCoins, loyaltyOf } from '../sandbox/features/loyalty/members';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { notify } from '../sandbox/features/notifications';
import { holdOrder } from '../sandbox/features/orders/held';
import { ordersOf } from '../sandbox/features/orders/state';
import { demoVouchers, findVoucher } from '../sandbox/features/orders/vouchers';
import { danaOf } from '../sandbox/features/payments/linkedWallet';
import { simRequestOf, Status } from '../sandbox/features/simRequest/state';
import { completeMission, stampsOf } from '../sandbox/features/stamps/ledger';
import { merchandiseOf } from '../sandbox/features/stamps/merchandise';
import { grantVoucher, rewardVouchersOf } from '../sandbox/features/vouchers/rewards';
import type { Account, World } from '../sandbox/kit';
import type { RouteName } from '../src/navigation/routes';
import { expect, test } from './support';
import { demoProducts, scheduleFlashSale } from './support/catalogue';
import { skipSeconds } from './support/codes';
import { selectHeldOrder } from './support/orders';
import { allPlaces, approach, enter, fixturesOf, proofOf, watchRequests } from './support/places';
import { button } from './support/presses';
import { basketTotal, checkOut, packageCard } from './support/shop';

const HOUR = 3600;
const DAY = 24 * HOUR;

test('after a day in the pocket the home page, the shop and the stamps know what is new', async ({
  app,
  page,
  backend,
}) => {
  const account = backend.accounts.get(demoNumbers.active);
  const [credit, stamps] = [page.getByTestId('UpdatesCredit'), page.getByTestId('KstampTotal')];
  await app.signIn(undefined, { permissions: { location: 'granted' } });
  await expect(credit).toContainText('250.000');
  await page.getByTestId('LboSection').waitFor();

  lineOf(account).credit = 7000;
  scheduleFlashSale(backend.world, { opensIn: (DAY - HOUR) * 1000 });
  await skipSeconds(page, backend, DAY);
  const answers = (['getDataUpdate', 'getPlanRemaining', 'getLboCampaignVodazo'] as const).map(operation =>
    backend.hold(operation),
  );
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getPlanRemaining').length).toBe(2);
  await page.waitForTimeout(300);
  await expect(credit).toContainText('250.000');
  await expect(page.getByTestId('UpdatesInsights').or(page.getByTestId('LboSection'))).toHaveCount(2);
  await expect(page.getByTestId(/^(Skeleton|Loading|popup|toast)$/)).toHaveCount(0);
  answers.forEach(answer => answer());
  await expect(credit).toContainText('7.000');
  expect(backend.requests('getStatus')).toHaveLength(2);
  await page.getByTestId('screen-TheLatest').getByTestId('BannerFlash_id').click();
  await app.expectStack('DASHBOARD', 'TOPUPPAGE', 'VODAZOFLASHSALE');
  await app.pressBack();
  await app.pressBack();
  expect(backend.requests('getPlanRemaining')).toHaveLength(2);

  const [sale] = (await app.state()).flashsale.banner;
  await app.go('TOPUPPAGE');
  await packageCard(page, demoProducts.weekly).click();
  scheduleFlashSale(backend.world, { opensIn: (DAY - HOUR) * 1000 });
  await skipSeconds(page, backend, DAY);
  await app.leaveAndReturn();
  await expect.poll(async () => (await app.state()).flashsale.banner[0]?.startFSTime).not.toBe(sale.startFSTime);
  await expect(basketTotal(page)).toHaveText(/25\.000/);

  simRequestOf(account).status = Status.approved;
  await skipSeconds(page, backend, DAY);
  await app.leaveAndReturn();
  await app.expectStack('DASHBOARD');
  await expect(page.getByTestId('ModalSuspendUserReqSim')).toBeVisible();
  await app.dispatch('getNonTelcoListItem');
  await app.dispatch('getAutorenewalPackages');
  for (const [shop, params] of [
    ['NONTELCOSHOP', { planId: 501 }],
    ['AUTORENEWALPACKAGES', { screen: 'AUTOREENEWALSELECTDATA', params: { planId: '105' } }],
  ] as const) {
    await app.call('navigation.AppRouteNavigate', shop, params);
    await app.expectStack('DASHBOARD');
    expect((await app.state()).products.detail.show).toBe(false);
  }

  await app.go('NOTIFICATION');
  await expect(page.getByTestId('UpdateId')).toHaveText('Updates (2)');
  const reward = page.getByText(/^\d+ hari yang lalu$/);
  const days = parseInt(await reward.innerText());
  notify(account, { link: 'comic', title: ['Bab baru', 'New'], content: ['Baca, yuk!', 'Read'] });
  await skipSeconds(page, backend, DAY);
  await app.leaveAndReturn();
  await expect(page.getByTestId('UpdateId')).toHaveText('Updates (3)');
  await expect(reward).toHaveText(`${days + 1} hari yang lalu`);
  await app.pressBack();

  await app.go('KSTAMP');
  await expect(stamps).toHaveText('1.250');
  loyaltyOf(account).kstamp = 1300;
  await skipSeconds(page, backend, DAY);
  for (let article = 1; article <= 12; article += 1) completeMission(backend.world, account, 'A01', article);
  await app.leaveAndReturn();
  await expect(stamps).toHaveText(/^1\.4\d0$/);
  const articlesLeft = async () => (await app.state()).kstamp.mission[0].missionStatus;
  await expect.poll(articlesLeft).toBe(0);
  await app.go('DISCOVERALL');
  stampsOf(account).splice(0);
  await app.leaveAndReturn();
  await expect.poll(articlesLeft, 'what was done yesterday pays again').toBe(1);

  await app.go('KCOINHISTORY');
  await expect(page.getByTestId('KcoinEntry').first()).toContainText('+5');
  earnCoins(account, 7, ['Kado', 'A gift'], 'coins-video');
  await skipSeconds(page, backend, HOUR);
  await app.leaveAndReturn();
  await expect(page.getByTestId('KcoinEntry').first()).toContainText('+7');

  await app.go('REWARD');
  const [ending] = rewardVouchersOf(account);
  const voucher = page.getByTestId(`HeldVoucher${ending.packageId}`);
  await expect(voucher).toBeVisible();
  ending.endsAt = 0;
  await skipSeconds(page, backend, DAY);
  await app.leaveAndReturn();
  await expect(voucher).toHaveCount(0);

  account.account_status = 'unsubscribed';
  await app.call('navigation.AppRouteNavigate', 'DASHBOARD');
  await app.expectStack('DASHBOARDIJOIN');
});

test('a shop that closes overnight says so, and sells again once it is open', async ({ app, page, backend }) => {
  const server = appSettingsOf(backend.world);
  const notice = page.getByTestId('partialMaintenance');
  const closeOvernight = async () => {
    server.maintenanceCode = '10101';
    await skipSeconds(page, backend, DAY);
    await app.leaveAndReturn();
  };
  await app.signIn();
  await app.go('TOPUPPAGE');
  await packageCard(page, demoProducts.weekly).click();
  await closeOvernight();
  await expect.poll(async () => (await app.state()).setting.partialMaintenance).toBe(true);
  await checkOut(page);
  await notice.getByRole('button').click();
  await expect(notice).toBeHidden();
  await expect(page.getByTestId('popup')).toBeHidden();
  expect(backend.requests('createOrder')).toEqual([]);
  server.maintenanceCode = '200';
  await checkOut(page);
  await app.expectStack('DASHBOARD', 'TOPUPPAGE', 'PAYMENTVODAZO');

  for (const screen of ['USAGEPLAN', 'THELATEST']) {
    await app.go('DASHBOARD', { screen });
    await closeOvernight();
    await expect(notice).toBeVisible();
    server.maintenanceCode = '200';
    await app.leaveAndReturn();
    await expect(notice, 'it is open again').toBeHidden();
    await app.dispatch('setProductDetail', { type: 'RECOMMENDATION_PACKAGE', data: { id: demoProducts.weekly } });
    await closeOvernight();
    await expect.poll(async () => (await app.state()).setting.partialMaintenance).toBe(true);
    await expect(notice, 'the user still reads of a package').toBeHidden();
    await app.pressBack();
    await notice.getByRole('button').click();
    await app.expectPage('KTAINMENT');
    server.maintenanceCode = '200';
    await app.leaveAndReturn();
    await expect.poll(async () => (await app.state()).setting.partialMaintenance).toBe(false);
  }
});

test('a newcomer whose order has lapsed reads so once the line is back', async ({ app, page, backend }) => {
  const account = backend.accounts.get(demoNumbers.pendingPayment);
  await app.signIn(demoNumbers.pendingPayment);
  await button(page, 'Lanjut Bayar').waitFor();
  account.account_status = 'expired_order';
  const restore = backend.failAll({ cutOff: 'before' });
  await app.call('connection.set', { type: 'none' });
  await app.leaveAndReturn();
  await page.waitForTimeout(300);
  restore();
  await app.call('connection.set', { type: 'wifi' });
  await expect(button(page, 'Pesan SIM Card')).toBeVisible();
});

test('a link that wakes the app after a day keeps its cover and the order in hand while the home page loads', async ({
  app,
  page,
  backend,
}) => {
  const cover = page.getByTestId('Loading');
  await app.signIn();
  await selectHeldOrder(app, backend, { kind: 'gift', state: 'pending' });
  const { order } = await app.state();
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });

  await skipSeconds(page, backend, DAY);
  const [switches, request] = [backend.hold('getFeatureStatus'), backend.hold('getOrderDetailRequestGift')];
  const loads = backend.requests('getFeatureStatus').length;
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getFeatureStatus').length).toBeGreaterThan(loads);
  expect((await app.state()).order).toEqual(order);
  await app.call('links.receive', `kelvo://deeplink?type=request_gift&request_id=${orderId}`);
  await expect(cover).toBeVisible();
  switches();
  await page.waitForTimeout(500);
  await expect(cover).toBeVisible();
  request();
  await app.expectStack('DASHBOARD', 'DETAILREQUESTGIFT');
  await expect(cover).toBeHidden();
});

test('a gift request that loads again leaves the order in hand that was opened meanwhile', async ({ app, backend }) => {
  await app.signIn();
  const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
  await app.dispatch('getOrderRequestGift', { params: { request_id: orderId } });
  await app.go('DETAILREQUESTGIFT');
  const answer = backend.hold('getOrderDetailRequestGift');
  const loads = backend.requests('getOrderDetailRequestGift').length;
  await skipSeconds(app.page, backend, DAY);
  await app.leaveAndReturn();
  await expect.poll(() => backend.requests('getOrderDetailRequestGift').length).toBeGreaterThan(loads);
  const other = await selectHeldOrder(app, backend);
  await app.go('PAYMENTVODAZO');
  const inHand = async () => (await app.state()).order.detail?.order_id;
  await expect.poll(inHand).toBe(other.orderId);
  answer();
  await app.page.waitForTimeout(300);
  expect(await inHand()).toBe(other.orderId);
});

const detailsIn = (list: string) => (page: Page) => page.getByTestId(list).getByText('Lihat Detail').first();

const overLists: [name: string, host: RouteName, screen: string, opener: (page: Page) => Locator, next: string][] = [
  ['a recommendation', 'DASHBOARD', 'USAGEPLAN', detailsIn('Recommendations'), 'PAYMENTVODAZO'],
  ['a package in the shop', 'TOPUPPAGE', 'VODAZOPACKAGE', detailsIn('screen-VodazoPackage'), 'PAYMENTVODAZO'],
  ['a gift', 'PACKAGEGIFT', 'LISTPACKAGESGIFT', detailsIn('screen-ListPackagesGift'), 'PAYMENTGIFT'],
  [
    'a subscription',
    'AUTORENEWALPACKAGES',
    'AUTOREENEWALSELECTDATA',
    detailsIn('AutorenewalPackages'),
    'PAYMENTAUTORENEWAL',
  ],
  ['goods', 'NONTELCOSHOP', '', page => page.getByTestId(`NonTelcoCard${demoProducts.tote}`), 'VODAZOCHECKOUT'],
];

for (const [name, host, screen, opener, next] of overLists) {
  test(`the sheet of ${name} that was open for a day sells at today's price`, async ({ app, page, backend }) => {
    const sheet = page.getByRole('dialog', { name: 'Detail Paket' });
    await app.signIn();
    await app.dispatch('setGiftType', 'Send');
    await app.dispatch('setDetailGift', { phone: '085100000002', note: '' });
    await app.go(host, { screen });
    await opener(page).click();
    await sheet.waitFor();
    const { type, data } = (await app.state()).products.detail;
    const price = `Rp ${Number(data?.price).toLocaleString('id-ID')}`;
    await expect(sheet).toContainText(price);
    await app.dispatch('setProductDetail', { type, data: { ...data, price: 1234 } } as never);
    await expect(sheet).not.toContainText(price);

    await skipSeconds(page, backend, DAY);
    await app.leaveAndReturn();
    await expect(sheet).toContainText(price);
    await page.getByTestId('ProductDetailPrimary').click();
    await app.expectPage(next);
  });
}

const leftOpen: [place: string, change: (account: Account, world: World) => unknown, old: (page: Page) => Locator][] = [
  [
    'usagePlan/data',
    account => lineOf(account).plans.splice(0),
    page => page.getByTestId('QuotaDetail-data').getByTestId('QuotaPlan-106'),
  ],
  [
    'autorenewal/subscriptions',
    account => subscriptionsOf(account).splice(0),
    page => page.getByTestId('SubscriptionBSS2'),
  ],
  ['autorenewal/cancelling', account => subscriptionsOf(account).splice(0), page => page.getByTestId('Unsubscribe')],
  [
    'wallets/detail',
    account => Object.assign(danaOf(account), { balance: 7000 }),
    page => page.getByText('150.000').filter({ visible: true }),
  ],
  [
    'wallets/linked',
    account => Object.assign(danaOf(account), { balance: 7000 }),
    page => page.getByText('150.000').filter({ visible: true }),
  ],
  [
    'vouchers/renew',
    (_, world) => Object.assign(findVoucher(world, demoVouchers.fixed)!, { endsAt: 0 }),
    page => page.getByTestId(`Voucher-${demoVouchers.fixed}`),
  ],
  [
    'gifting/received',
    account => ordersOf(account).forEach(({ gift }) => gift && Object.assign(gift, { request_status: 'expired' })),
    page => page.getByText('Status: Menunggu'),
  ],
  [
    'loyalty/tiers',
    account => Object.assign(loyaltyOf(account), { level: '2', exp_lv: 250 }),
    page => page.getByTestId('TierTitle').getByText('Temen tapi Sayang'),
  ],
  [
    'stamps/tradeSheet',
    (_, world) => merchandiseOf(world).forEach(item => Object.assign(item, { price: item.price + 100 })),
    page => page.getByRole('dialog').getByText('4.500').first(),
  ],
  [
    'rewards/detail',
    account => grantVoucher(account, { ...rewardVouchersOf(account)[0], packageId: demoRewards.merchant }),
    page => page.locator('[data-testid=RedeemBtn]:enabled'),
  ],
  [
    'community/hub',
    account => Object.assign(account, { name: 'Sari' }),
    page => page.getByTestId('screen-KelvoSpace').getByText('Sari Wulandari'),
  ],
];

for (const [name, change, old] of leftOpen) {
  test(`${name} shows a day later what is true by then`, async ({ app, page, backend }) => {
    const { place } = allPlaces().find(one => one.name === name)!;
    const fixtures = fixturesOf(app, backend, 'id');
    const quiet = watchRequests(page);
    await approach(place, fixtures);
    await enter(place, fixtures);
    await proofOf(place, fixtures).waitFor();
    await expect(old(page)).toBeVisible();
    change(backend.accounts.get(demoNumbers.active), backend.world);
    await skipSeconds(page, backend, DAY);
    const restore = backend.failAll({ cutOff: 'before' });
    await app.call('connection.set', { type: 'none' });
    await app.leaveAndReturn();
    await quiet();
    restore();
    await app.call('connection.set', { type: 'wifi' });
    await expect(old(page)).toHaveCount(0);
    await quiet();

    const words = await page.locator('body').innerText();
    backend.failAll({ body: { status: 0 } });
    await skipSeconds(page, backend, HOUR);
    await app.leaveAndReturn();
    await quiet();
    expect(await page.locator('body').innerText(), 'a refusal takes nothing away').toBe(words);
  });
}
