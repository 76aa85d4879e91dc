import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import { holdOrder } from '../../sandbox/features/orders/held';
import { selectHeldOrder } from '../support/orders';
import type { Fixtures, Places } from '../support/places';

const { friend } = demoNumbers;
const recipient = { phone: '085100000002', note: 'Buat kamu, semangat ya!' };

const toFriend = async ({ app }: Fixtures) => {
  await app.dispatch('setGiftType', 'Send');
  await app.dispatch('setDetailGift', recipient);
};

const fromFriend = async ({ app }: Fixtures) => {
  await app.dispatch('setGiftType', 'Request');
  await app.dispatch('setDetailGift', recipient);
};

const openRequest =
  (change: Parameters<typeof holdOrder>[1] = {}) =>
  async ({ app, backend }: Fixtures) => {
    const { orderId } = holdOrder(backend.world, { kind: 'giftRequest', ...change });
    await app.dispatch('getOrderRequestGift', { params: { request_id: orderId } });
  };

const toSolvara = async (fixtures: Fixtures) => {
  await fixtures.app.dispatch('setDetailGift', { phone: '081234567801', note: '' });
  await fixtures.app.dispatch('getPlanRemaining');
  await fixtures.app.dispatch('getConfigGiftMinBalance');
};

const PAST_GIFTS = 'the form does without past gifts';

export const places: Places = {
  sendForm: { route: 'FORMGIFT', shows: 'GiftHistory', silence: PAST_GIFTS },
  requestForm: { route: 'FORMREQUESTGIFT', shows: 'InputGiftRecipientNumber', silence: PAST_GIFTS },
  packages: { route: 'LISTPACKAGESGIFT', host: 'PACKAGEGIFT', before: toFriend, shows: 'ChooseDataGift103' },
  toppings: {
    route: 'LISTTOPPINGSGIFT',
    host: 'PACKAGEGIFT',
    before: fromFriend,
    shows: ({ page }) => page.getByTestId('GiftToppings').locator('[data-testid^=Topping]'),
  },
  toppingSheet: {
    route: 'PACKAGEGIFT',
    async before(fixtures) {
      await toFriend(fixtures);
      await fixtures.app.go('PACKAGEGIFT', { screen: 'LISTTOPPINGSGIFT' });
    },
    open: ({ page }) => page.getByTestId('GiftToppings').locator('[data-testid^=Topping]').first().click(),
    shows: 'ToppingSheet',
  },
  credits: {
    route: 'LISTCREDITSGIFT',
    host: 'PACKAGEGIFT',
    before: toFriend,
    shows: 'VodazoCreditBtn10000',
  },
  payment: {
    route: 'PAYMENTGIFT',
    before: async fixtures => {
      await toFriend(fixtures);
      await fixtures.app.dispatch('getPlanRemaining');
      await selectHeldOrder(fixtures.app, fixtures.backend, { kind: 'gift' });
    },
    shows: 'category_payment pulsa',
  },
  transfer: { route: 'CREDITTRANSFER', before: toSolvara, shows: 'VodazoCreditBtn10000' },
  transferConfirmation: {
    route: 'CREDITTRANSFER',
    async before(fixtures) {
      await toSolvara(fixtures);
      await fixtures.app.go('CREDITTRANSFER');
      await fixtures.page.getByTestId('VodazoCreditBtn10000').click();
    },
    open: ({ page }) => page.getByTestId('popup').waitFor(),
    shows: 'TransferTo',
  },
  requestSent: {
    route: 'SUCCESSREQUESTGIFT',
    as: friend,
    async before({ app, backend }) {
      const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
      await app.dispatch('setOrder', { orderId });
    },
    shows: 'GiftDetail',
    isLong: true,
    isOnce: true,
  },
  received: { route: 'DETAILREQUESTGIFT', before: openRequest(), shows: 'GiftDetail', isLong: true },
  expired: { route: 'DETAILREQUESTGIFT', before: openRequest({ state: 'expired' }), shows: 'GiftDetail' },
  sent: {
    prepare: ({ backend }) => (appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false),
    route: 'PAYMENTCONFIRMATION',
    before: ({ app, backend }) => selectHeldOrder(app, backend, { kind: 'gift', state: 'paid' }),
    shows: 'PaymentSuccessGift',
  },
  got: {
    route: 'PAYMENTCONFIRMATION',
    as: friend,
    before: openRequest({ state: 'paid' }),
    shows: 'PaymentReceiveGift',
  },
};
