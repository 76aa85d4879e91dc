import type { Locator, Page } from '@playwright/test';
import type { OperationName } from '../src/api/endpoints';
import { demoNumbers } from '../sandbox/demoAccounts';
import { demoRewardVouchers } from '../sandbox/features/vouchers/rewards';
import { expect, test } from './support';
import type { App } from './support/App';
import { demoProducts } from './support/catalogue';
import { createOrder } from './support/orders';
import { watchRequests } from './support/places';

interface Loss {
  lost: OperationName;
  go(app: App): Promise<unknown>;
  /** Brings up what needs the answer. Pressed again where a popup has told of the loss. */
  press?(page: Page): Promise<unknown>;
  shows(page: Page): Locator;
}

const openSpace = (app: App) => app.go('KTAINMENTDETAIL', { screen: 'KELVOSPACE' });

/** Where the page lacks one answer of several, it says so, and another try brings it. */
const losses: Record<string, Loss> = {
  'the switches of the subscriptions': {
    lost: 'getFeatureStatus',
    go: app => app.go('AUTORENEWALPACKAGES'),
    shows: page => page.getByTestId('Buttontearing103'),
  },
  'the switches of the stamps': {
    lost: 'getFeatureStatus',
    go: app => app.go('KSTAMP', { screen: 'DAILYMISSION' }),
    shows: page => page.getByTestId('Mission-games'),
  },
  "the switches of the stamps' history": {
    lost: 'getFeatureStatus',
    go: app => app.go('KSTAMPHISTORY'),
    shows: page => page.getByTestId('KstampEntry').first(),
  },
  'the switches of the shop': {
    lost: 'getFeatureStatus',
    go: app => app.go('NONTELCOSHOP'),
    shows: page => page.getByTestId(/^NonTelcoCategory/).first(),
  },
  'the entries of the subscription menu': {
    lost: 'getGlobalConfigs',
    go: app => app.go('SUBSCRIPTIONS'),
    shows: page => page.getByTestId('AutoRnwlSbc'),
  },
  'the page of YouTube Premium': {
    lost: 'getConfig',
    go: app => app.go('SUBSCRIPTIONS'),
    shows: page => page.getByText('YouTube Premium'),
  },
  'the comics of the Discover tab': {
    lost: 'getComicV3',
    go: app => app.go('KTAINMENTDETAIL', { screen: 'DISCOVER' }),
    shows: page => page.getByTestId('Discovercomic-0-0'),
  },
  'the episodes of a podcast': {
    lost: 'songList',
    go: app => app.go('PODCAST', { podcastId: 12 }),
    shows: page => page.getByTestId('PodcastEpisode').first(),
  },
  'a podcast from a link': {
    lost: 'getPodcasts',
    go: app => app.go('PODCAST', { podcastId: 12 }),
    shows: page => page.getByTestId('PodcastEpisode').first(),
  },
  'a held voucher': {
    lost: 'getDetailReward',
    go: app => app.go('DETAILVOUCHERREWARD', { packageid: demoRewardVouchers.outlet }),
    shows: page => page.getByTestId('VoucherCodeBtn'),
  },
  'the prices of the couriers': {
    lost: 'getLogisticPrice',
    async go(app) {
      await createOrder(app, [demoProducts.shirt]);
      await app.go('VODAZOCHECKOUT');
      await app.page.getByTestId('CourierRow').click();
    },
    shows: page => page.getByTestId('Courierjne-reg'),
  },
  'the terms of the community': {
    lost: 'getTnCKelvoSpace',
    go: app => app.go('KTAINMENT'),
    press: page => page.getByTestId('ktainmentDetail.tab.spaceId').click(),
    shows: page => page.getByTestId('CommunityAgree'),
  },
  'the sections of the community': {
    lost: 'getSettingPage',
    go: openSpace,
    shows: page => page.getByTestId('SpaceBadgesInfo'),
  },
  'the membership of the community': {
    lost: 'getProfileVanilla',
    go: openSpace,
    shows: page => page.getByTestId('Thread-101').first(),
  },
  'the words about badges': {
    lost: 'getBadgesInfo',
    go: openSpace,
    press: page => page.getByTestId('SpaceBadgesInfo').click(),
    shows: page => page.getByTestId('CommunityInfo'),
  },
};

for (const [name, { lost, go, press, shows }] of Object.entries(losses)) {
  test(`without ${name} the page says so, and another try brings them`, async ({ app, page, backend }) => {
    backend.accounts.get(demoNumbers.active).is_join_vanilla = lost !== 'getTnCKelvoSpace';
    const lift = backend.fail(lost, { cutOff: 'before' });
    await app.signIn();
    await go(app);
    await press?.(page);
    const notice = page.getByTestId('LoadLost').last();
    const popup = page.getByTestId('popup');
    await expect(press ? popup : notice).toBeVisible();
    await expect(popup).toBeVisible({ visible: Boolean(press) });
    lift();
    if (press) await app.pressBack().then(() => press(page));
    else await notice.getByText('Coba Lagi', { exact: true }).click();
    await expect(shows(page)).toBeVisible();
  });
}

test('a side service that is down raises no popup over pages that work', async ({ app, page, backend }) => {
  const quiet = watchRequests(page);
  const popup = page.getByTestId('popup');
  const sides = [
    'getUserConsentData',
    'getStatus',
    'notificationSubscribe',
    'getGiftHistory',
    'getTicketList',
  ] as const;
  sides.forEach(side => backend.fail(side, { httpStatus: 503 }));
  await app.signIn();
  for (const route of ['DASHBOARD', 'FORMGIFT', 'PROFILE'] as const) {
    if (route !== 'DASHBOARD') await app.go(route);
    await quiet();
    await expect(popup).toBeHidden();
  }
  expect(sides.filter(side => backend.requests(side).length === 0)).toEqual([]);
});

test('a member who has seen the levels finds the own one by name, also on a dead line', async ({
  app,
  page,
  backend,
}) => {
  await app.signIn();
  await app.go('MEMBERSHIPSTATUS');
  const name = page.getByTestId('TierTitle');
  await expect(name).toBeVisible();
  await app.pressBack();
  await expect(name).toBeHidden();
  backend.fail('getListTier', { cutOff: 'before' });
  await app.go('MEMBERSHIPSTATUS');
  await expect(name).toBeVisible();
});

test('held rewards that are lost do not read as none, and raise no popup', async ({ app, page, backend }) => {
  await app.signIn();
  backend.fail('voucherList', { cutOff: 'before' });
  await app.go('REWARD');
  await expect(page.getByTestId('screen-Reward').getByTestId('LoadLost')).toHaveCount(2);
  await expect(page.getByTestId('NoHeldVouchers')).toHaveCount(0);
  await expect(page.getByTestId('popup')).toBeHidden();
});
