import { subscribe } from '../sandbox/features/autorenewal/state';
import { networkOf } from '../sandbox/features/enrichment';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { holdOrder } from '../sandbox/features/orders/held';
import { allOrders } from '../sandbox/features/orders/state';
import { Status } from '../sandbox/features/simRequest/state';
import { demoCodes } from '../sandbox/features/vouchers/codes';
import { demoOutletCodes } from '../sandbox/features/vouchers/redeeming';
import { demoRewardVouchers as held } from '../sandbox/features/vouchers/rewards';
import { demoNumbers } from '../sandbox/kit';
import type { Backend } from '../sandbox/server';
import type { OperationName } from '../src/api/endpoints';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoIdentity, submitIdentity } from './support/activation';
import type { Setup } from './support/App';
import { demoProducts } from './support/catalogue';
import { lastCode } from './support/codes';
import { selectVoucher } from './support/heldVouchers';
import { fillDelivery } from './support/joining';
import { answerPopup, button } from './support/presses';
import { confirmRedeem, openReward } from './support/rewards';
import { DEMO_SERIAL, photograph, requestOf, withCamera } from './support/simRequest';
import { acceptConditions, submitUnbinding } from './support/unbinding';
import { fillUnregistration, sendUnregistration } from './support/unregistration';
import { searchCode } from './support/vouchers';

interface Deed {
  as?: string;
  setup?: Setup;
  prepare?: (backend: Backend) => unknown;
  /** Leads up to the press. */
  open: (app: App, backend: Backend) => Promise<unknown>;
  /** With all questions that it is asked. */
  press: (app: App, backend: Backend) => Promise<unknown>;
  /** Tells the user of the success: words, a test id, or the route of the page that opens then. */
  success: string | RegExp;
  /** The server cannot be asked about it, so the user decides about a second time. */
  isUnknowable?: true;
  /** The popup's own button asks the server, and makes a second press needless. */
  looksAgain?: true;
  /** A page that finds out by itself, in place of the popup and the second press. */
  waitsOn?: string;
  /** The server would take the price again, also after the app was closed over the first try. */
  outlivesApp?: true;
  /** The page still takes a lost answer for a failure. Mend it, and take this away. */
  isFaulty?: true;
}

const text = (key: keyof typeof texts) => texts[key].id;
const press = ({ page }: App, key: keyof typeof texts) =>
  button(page, text(key)).filter({ visible: true }).last().click();

const withSimRequest = (status: number, open?: Deed['open']) => ({
  async open(app: App, backend: Backend) {
    await app.go('PROFILE');
    requestOf(backend).status = status;
    await app.page.getByTestId('SimcardId').click();
    await open?.(app, backend);
  },
});

const deeds: Partial<Record<OperationName, Deed>> = {
  redeemReward: {
    outlivesApp: true,
    open: app => openReward(app, demoRewards.data),
    press: ({ page }) => confirmRedeem(page),
    success: 'RedeemSuccess',
  },
  redeemMerchandise: {
    outlivesApp: true,
    open: app => app.go('KSTAMP'),
    async press({ page }) {
      await page.getByTestId('Trade-cap').click();
      await page.getByTestId('TradeTermsBox').click();
      await page.getByTestId('TradeConfirmBtn').click();
    },
    success: /berhasil menukarkan/,
  },
  redeemRewardAdsora: {
    async open(app) {
      await selectVoucher(app, held.outlet);
      await app.go('DETAILREWARDADSORA');
    },
    async press({ page }) {
      await page.getByTestId('EnterOutletCode').click();
      await page.getByTestId('OutletCode').fill(demoOutletCodes[0]);
      await page.getByTestId('SubmitOutletCode').click();
    },
    success: /voucher berhasil dipakai/,
  },
  referralRedeem: {
    async open(app) {
      await selectVoucher(app, held.referral);
      await app.go('REDEEMREWARD');
    },
    async press({ page }) {
      await page.getByTestId('RedeemNowBtn').click();
      await answerPopup(page, 'Kuota 7 GB selama 7 hari', 'Oke');
    },
    success: 'PaymentSuccessRedeemReward',
  },
  voucherProfileRedeem: {
    isUnknowable: true,
    async open(app) {
      await app.go('VOUCHERPROFILEMENU');
      await searchCode(app.page, demoCodes.data);
      await app.page.getByTestId('CardVoucherProfile').click();
    },
    press: ({ page }) => page.getByTestId('UseVoucher').click(),
    success: 'SuccessRedeemVoucherCode',
  },
  postOrderRequestGift: {
    async open(app) {
      await app.go('FORMREQUESTGIFT');
      await app.page.getByTestId('InputGiftRecipientNumber').fill(demoNumbers.friend);
      await app.page.getByTestId('ChooseGift').click();
    },
    async press({ page }) {
      await page.getByTestId('ChooseDataGift103').click();
      await page.getByTestId('ProductDetailPrimary').click();
    },
    success: 'SUCCESSREQUESTGIFT',
  },
  postApprovalGift: {
    async open(app, backend) {
      const { orderId } = holdOrder(backend.world, { kind: 'giftRequest' });
      await app.call('links.receive', `kelvo://deeplink?type=request_gift&request_id=${orderId}`);
    },
    async press(app) {
      await press(app, 'gift.button.reject');
      await answerPopup(app.page, text('gift.popup.titleRejectRequest'), text('gift.popup.reject'));
    },
    success: 'NOTIFICATIONUPDATE',
  },
  postAutorenewalUnsubscribe: {
    prepare(backend) {
      const items = [{ plan_type: 'package', plan_id: demoProducts.monthly, plan_name: '', plan_price: 0 }];
      subscribe(backend.accounts.get(demoNumbers.active), { id: 1, bssOrderId: 'BSS1', items }, 'pulsa');
    },
    async open(app) {
      await app.go('AUTORENEWALSUBSCRIPTIONS');
      await app.page.getByTestId('SubscriptionBSS1').click();
    },
    async press(app) {
      await app.page.getByTestId('Unsubscribe').click();
      await answerPopup(
        app.page,
        text('autorenewal.unsubscribeConfirmationTitle'),
        text('autorenewal.unsubscribeConfirmationButtonPositive'),
      );
    },
    success: 'NoSubscription',
  },
  createOrderNewSIMPickUp: {
    as: demoNumbers.paid,
    async open(app) {
      await app.go('PICKUP', { requestNewSIM: true });
      await app.page.getByTestId('Outlet101').click();
    },
    async press({ page }) {
      await page.getByTestId('ContinueBtnPckp').click();
      await answerPopup(
        page,
        text('requestSimCard.popup.mapConfirmation.title'),
        text('requestSimCard.popup.mapConfirmation.buttonConfirm'),
      );
    },
    success: 'PAYMENTCONFIRMATION',
  },
  submitTicketSIMCard: {
    looksAgain: true,
    ...withSimRequest(Status.awaitsCode, async ({ page }) => {
      await expect(page.getByRole('timer')).toHaveText(/0\d:/);
    }),
    async press(app, backend) {
      await app.page.getByTestId('CodeInput').fill(lastCode(backend));
      await press(app, 'button.next');
    },
    success: 'SimRequestTicket',
  },
  requestSIMCard: {
    setup: withCamera,
    ...withSimRequest(Status.none, async ({ page }) => {
      await page.getByTestId('btnContinueChangeSIM').click();
      await page.getByTestId('chooseLostChangeSIM').click();
      await page.getByTestId('ChangeSimInputKtp').fill(demoIdentity.nik);
      await photograph(page, 'KtpBtnId', 'KTP');
      await photograph(page, 'SelfiBtnId', 'SELFIE');
      await page.getByTestId('ReqSimAgreeBtn').click();
    }),
    press: ({ page }) => page.getByTestId('SendReSimBtn').click(),
    success: 'OTPREQUESTSIM',
  },
  postReactivationNewSim: {
    ...withSimRequest(Status.withCourier, async app => {
      await press(app, 'requestSimCard.button.confrimAndActivation');
      await app.page.getByTestId('SerialNumberInput').fill(DEMO_SERIAL);
    }),
    async press(app) {
      await press(app, 'requestSimCard.button.activation');
      await answerPopup(
        app.page,
        text('requestSimCard.popup.invalidSerialNumber.aboveTitle'),
        text('requestSimCard.activeUser.btnContinue'),
      );
    },
    waitsOn: 'ReactivationPending',
    success: 'ReactivationDone',
  },
  registrationSim: {
    as: demoNumbers.paid,
    open: app => app.go('IDENTITYREGISTRATION'),
    press: ({ page }) => submitIdentity(page),
    waitsOn: 'PendingActivation',
    success: 'THELATEST',
  },
  updateNikNokk: {
    as: demoNumbers.incompleteIdentity,
    open: app => app.go('IDENTITYREGISTRATION', { isUpdateData: true }),
    press: ({ page }) => submitIdentity(page),
    success: 'REREGISTERNIKNOKKSUCCESS',
  },
  unRegistrationSim: {
    looksAgain: true,
    prepare: backend => (networkOf(backend.world).phone = demoNumbers.active),
    setup: { connection: { type: 'cellular' } },
    open: app => fillUnregistration(app),
    press: ({ page }) => sendUnregistration(page),
    success: 'REREVECONFIRMATION',
  },
  postUnbindOTPSubmit: {
    async open(app) {
      await app.go('UNBINDLIST');
      await acceptConditions(app.page);
      await app.expectPage('UNBINDOTP');
    },
    press: ({ page }, backend) => submitUnbinding(page, lastCode(backend)),
    success: 'UNBINDSUCCESS',
  },
  feedbackSave: {
    isUnknowable: true,
    async open(app) {
      const { page } = app;
      await app.go('FEEDBACK');
      await page.getByTestId('FeedbackText').fill('Mode gelap dong!');
      await page.getByTestId('FeedbackCategory').click();
      await page.getByTestId('FeedbackCategory0').click();
    },
    press: ({ page }) => page.getByTestId('SendFeedback').click(),
    success: 'FEEDBACKCONFIRMATION',
  },
};

const shown = ({ page }: App, sign: string | RegExp) =>
  expect((typeof sign === 'string' ? page.getByTestId(sign) : page.getByText(sign)).first()).toBeVisible();
const isRoute = (sign: unknown) => typeof sign === 'string' && sign === sign.toUpperCase();

for (const [name, deed] of Object.entries(deeds) as [OperationName, Deed][]) {
  test(`${name} is done once, and never called failed`, async ({ app, page, backend }) => {
    test.fixme(!!deed.isFaulty);
    const sent = () => backend.requests(name).length;
    const popup = page.getByTestId('popup');
    await deed.prepare?.(backend);
    await app.signIn(deed.as, deed.setup);
    await deed.open(app, backend);

    const release = backend.hold(name, { acts: true, notJson: true, httpStatus: 502 });
    await deed.press(app, backend);
    await expect.poll(sent).toBe(1);
    const restoreLine = backend.failAll({ cutOff: 'before' });
    release();
    if (deed.waitsOn) {
      await shown(app, deed.waitsOn);
      restoreLine();
    } else {
      await expect(popup).toContainText(text(`popup.title.${deed.isUnknowable ? 'mayHaveArrived' : 'stillChecking'}`));
      restoreLine();
      await popup.getByRole('button').first().click();
      if (!deed.looksAgain) await deed.press(app, backend);
    }

    if (isRoute(deed.success)) await app.expectPage(String(deed.success));
    else await shown(app, deed.success);
    expect(sent()).toBe(deed.isUnknowable ? 2 : 1);
  });
}

for (const [name, deed] of Object.entries(deeds) as [OperationName, Deed][]) {
  if (!deed.outlivesApp) continue;
  test(`${name} is done once, though the app was closed over it`, async ({ app, page, backend }) => {
    const sent = () => backend.requests(name).length;
    await app.signIn();
    await deed.open(app, backend);
    backend.hold(name);
    await deed.press(app, backend);
    await expect.poll(sent).toBe(1);

    await page.reload();
    await app.expectStack('DASHBOARD');
    await deed.open(app, backend);
    await deed.press(app, backend);
    await shown(app, deed.success);
    expect(sent()).toBe(1);
  });
}

test('a SIM card whose order got no answer goes the way that is chosen then', async ({ app, page, backend }) => {
  await app.signIn();
  const { open } = withSimRequest(Status.approved);
  await open(app, backend);
  await page.getByTestId('DeliveryId').click();
  await fillDelivery(app);

  const release = backend.hold('createOrderNewSIMActiveUser', { acts: true, notJson: true, httpStatus: 502 });
  await page.getByTestId('CheckOutBtn').click();
  await expect.poll(() => backend.requests('createOrderNewSIMActiveUser')).toHaveLength(1);
  const restoreLine = backend.failAll({ cutOff: 'before' });
  release();
  await expect(page.getByTestId('popup')).toContainText(text('popup.title.stillChecking'));
  restoreLine();
  await page.getByTestId('popup').getByRole('button').first().click();

  await page.getByTestId('LogisticBtnjne-reg').click();
  await page.getByTestId('CheckOutBtn').click();
  await app.expectPage('PAYMENTREQSIM');
  const { orderIdSelected } = (await app.state()).order;
  const { order } = allOrders(backend.world).at(-1)!;
  expect(order).toMatchObject({ orderId: orderIdSelected, record: { shipping_type: 'jne-reg' } });
});
