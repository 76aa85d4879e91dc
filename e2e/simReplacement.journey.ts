import type { Page } from '@playwright/test';
import { demoNumbers } from '../sandbox/demoAccounts';
import { appSettingsOf } from '../sandbox/features/appSettings';
import { notify } from '../sandbox/features/notifications';
import { chargesOf } from '../sandbox/features/payments/bank';
import { Status } from '../sandbox/features/simRequest/state';
import type { Backend } from '../sandbox/server';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { demoIdentity } from './support/activation';
import type { App } from './support/App';
import { holdUp, keptPhotos, savePhoto } from './support/camera';
import { lastCode, WRONG_CODE } from './support/codes';
import { fillDelivery } from './support/joining';
import { tryAgain } from './support/loads';
import { chooseMethod, payButton, payWith } from './support/methods';
import { selectHeldOrder } from './support/orders';
import { payAway, switchToKelvo } from './support/paying';
import { answerPopup, button } from './support/presses';
import { DEMO_SERIAL, photograph, requestOf, withCamera } from './support/simRequest';

type Key = keyof typeof texts;

const press = (page: Page, key: Key) => button(page, texts[key].id).filter({ visible: true }).last().click();
const answer = (page: Page, words: Key, key: Key) => answerPopup(page, texts[words].id, texts[key].id);

async function enterCode(page: Page, code: string) {
  await page.getByTestId('CodeInput').fill(code);
  await press(page, 'button.next');
}

async function enterAt(app: App, backend: Backend, status: number) {
  await app.signIn(undefined, withCamera);
  await app.go('PROFILE');
  requestOf(backend).status = status;
  await app.page.getByTestId('SimcardId').click();
}

async function activate(page: Page) {
  await press(page, 'requestSimCard.button.activation');
  await answer(page, 'requestSimCard.popup.invalidSerialNumber.aboveTitle', 'requestSimCard.activeUser.btnContinue');
}

test('papers and a code open a ticket that the desk approves, and no photo stays', async ({ app, page, backend }) => {
  await enterAt(app, backend, Status.none);
  await page.getByTestId('btnContinueChangeSIM').click();
  await page.getByTestId('chooseBrokenChangeSIM').click();
  await page.getByTestId('ChangeSimInputKtp').fill('3174-0557');
  await expect(page.getByTestId('ChangeSimInputKtp')).toHaveValue('31740557');
  await app.go('SCANKTP');
  await holdUp(app, { text: `NIK : ${demoIdentity.nik}` });
  await savePhoto(page);
  await expect(page.getByTestId('ChangeSimInputKtp')).toHaveValue(demoIdentity.nik);
  await photograph(page, 'SelfiBtnId', 'SELFIE');
  await page.getByTestId('ReqSimAgreeBtn').click();
  await expect(page.getByTestId('SendReSimBtn')).toBeDisabled();
  await photograph(page, 'SimBtnId', 'SIM');
  await page.getByTestId('SendReSimBtn').click();

  await expect(page.getByRole('timer')).toHaveText(/03:00|02:5/);
  const [{ files }] = backend.requests('requestSIMCard');
  expect(Object.values(files).map(({ name }) => name.replace(/^\d+/, ''))).toEqual(['_KTP', '_SELFIE', '_SIM']);
  await enterCode(page, WRONG_CODE);
  await answer(page, 'otp.popup.wrongTitle', 'otp.popup.wrongBtn');
  expect(await keptPhotos(app)).toHaveLength(3);
  await enterCode(page, lastCode(backend));
  await app.expectStack('DASHBOARD', 'PROFILE', 'SUCCESSVALIDATIONOTP');
  await expect(page.getByTestId('SimRequestTicket')).toContainText(/41\d{5}/);
  expect(await keptPhotos(app)).toEqual([]);

  const desk = await page.context().newPage();
  await desk.goto(`${app.origin}/desk`);
  await desk.getByRole('button', { name: 'Approve' }).click();
  // A tab that is closed on its way to the next page can stop all others.
  await expect(desk.getByRole('button', { name: 'Approve' })).toHaveCount(0);
  await desk.close();
  await page.getByTestId('SimRequestTicket').click();
  await expect(page.getByTestId('DeliveryId')).toBeVisible();
  await press(page, 'requestSimCard.button.chatMiora');
  await app.expectPage('LIVECHAT');
  expect(JSON.stringify((await app.state()).livechat)).toContain('entrypoint=4');
});

test('a ticket that fails leaves the code page ready for another try', async ({ app, page, backend }) => {
  await enterAt(app, backend, Status.awaitsCode);
  await expect(page.getByRole('timer')).toHaveText(/03:00|02:5/);
  backend.failOnce('submitTicketSIMCard', { body: { status: 0, error_code: 'CSERR004' } });
  await enterCode(page, lastCode(backend));
  await expect(page.getByTestId('popup')).toContainText(texts['popup.title.uploadDocument'].id);
  await expect(page.getByText('00:00', { exact: true })).toBeAttached();
  await answer(page, 'popup.title.failedUploadDocument', 'popup.ctaFailed');
  await app.expectStack('DASHBOARD', 'PROFILE', 'SUCCESSVALIDATIONOTP');
});

test('a code is asked for once the status is known, and not again when only its answer was lost', async ({
  app,
  page,
  backend,
}) => {
  const lift = backend.fail('checkStatusChangeSIM', { cutOff: 'before' });
  await app.signIn();
  requestOf(backend).status = Status.awaitsCode;
  await app.go('OTPREQUESTSIM');
  await expect(page.getByTestId('popup')).toContainText(texts['popup.title.default'].id);
  expect(backend.requests('requestOTPSIMCard')).toEqual([]);
  lift();
  backend.failOnce('requestOTPSIMCard', { cutOff: 'after' });
  // The next popup has the same words.
  await button(page, texts['button.tryAgain'].id).click();
  await expect.poll(() => backend.requests('requestOTPSIMCard')).toHaveLength(1);
  await answer(page, 'popup.title.default', 'button.tryAgain');
  await expect(page.getByRole('timer')).toHaveText(/03:00|02:5/);
  expect(backend.requests('requestOTPSIMCard')).toHaveLength(1);
});

test('a home page that fails to start beneath the ticket says nothing over it', async ({ app, page, backend }) => {
  await enterAt(app, backend, Status.awaitsCode);
  await expect(page.getByRole('timer')).toHaveText(/03:00|02:5/);
  const release = backend.hold('submitTicketSIMCard');
  await enterCode(page, lastCode(backend));
  await expect.poll(() => backend.requests('submitTicketSIMCard').length).toBe(1);
  const starts = () => backend.requests('notifPendingTrx').length;
  const before = starts();
  backend.failAll({ httpStatus: 500 });
  release();
  await expect.poll(starts).toBeGreaterThan(before);
  await press(page, 'requestSimCard.button.okay');
  await app.expectPage('STATUSREQUEST');
});

test('a suspended subscriber picks the card up, scans it and has the account back', async ({ app, page, backend }) => {
  requestOf(backend).status = Status.approved;
  appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false;
  await app.signIn(undefined, withCamera);
  const notice = page.getByTestId('ModalSuspendUserReqSim');
  await expect(notice).toBeVisible();
  await app.call('links.receive', 'kelvo://deeplink?type=navigate&page=faq');
  await app.expectStack('DASHBOARD', 'FAQ');
  await expect(notice).toBeHidden();
  await app.pressBack();
  await expect(notice).toBeVisible();
  await app.pressBack();
  await press(page, 'requestSimCard.button.checkStatus');
  await app.expectStack('DASHBOARD', 'PROFILE', 'STATUSREQUEST');
  await page.getByTestId('PickupId').click();
  await page.getByTestId('Outlet101').click();
  await page.getByTestId('ContinueBtnPckp').click();
  await answer(
    page,
    'requestSimCard.popup.mapConfirmation.title',
    'requestSimCard.popup.mapConfirmation.buttonConfirm',
  );
  await expect(page.getByTestId('PaymentSuccessPayAtLocation')).toBeVisible();
  await page.getByTestId('screen-PaymentConfirmation').getByTestId('ArrowBackBtn').click();
  await page.getByTestId('ConfrimOrderId').click();

  await page.getByTestId('SerialNumberInput').fill('1234567890123456');
  await activate(page);
  await answer(page, 'requestSimCard.popup.invalidSerialNumber.title', 'button.tryAgain');
  await expect(page.getByTestId('SerialNumberInput')).toHaveValue('1234 5678 9012 3456');
  await press(page, 'requestSimCard.button.scanQRCode');
  await holdUp(app, { code: '8962-1000-1234-5678' });
  await expect(page.getByTestId('SerialNumberInput')).toHaveValue('8962 1000 1234 5678');
  await activate(page);
  await expect(page.getByTestId('ReactivationAccepted')).toBeVisible();
  await press(page, 'button.backToDashboard');
  await app.expectStack('DASHBOARD');
  await expect(page.getByTestId('UpdatesQuota')).toBeVisible();
  await expect(notice).toBeHidden();
});

test('a card comes by courier, is tracked, and is activated by its typed number', async ({ app, page, backend }) => {
  appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false;
  await enterAt(app, backend, Status.approved);
  await page.getByTestId('DeliveryId').click();
  await fillDelivery(app);
  await page.getByTestId('CheckOutBtn').click();
  await app.expectPage('PAYMENTREQSIM');
  await payWith(app, 'pulsa');
  await expect(page.getByTestId('ReqSimActiveSuccessDelivery')).toBeVisible();
  const [{ body }] = backend.requests('createOrderNewSIMActiveUser');
  expect(chargesOf(backend.world)).toMatchObject([{ amount: Number(body.delivery_cost) }]);

  await press(page, 'button.backToDashboard');
  await press(page, 'requestSimCard.button.checkStatus');
  await page.getByTestId('ConfrimOrderId').click();
  await expect(page.getByTestId('screen-TrackSimCard')).toContainText(/CA-/i);
  await app.pressBack();
  await press(page, 'requestSimCard.button.confrimAndActivation');
  await page.getByTestId('SerialNumberInput').fill(DEMO_SERIAL);
  await press(page, 'requestSimCard.button.scanQRCode');
  await app.expectPage('SCANBARCODE');
  await app.pressBack();
  backend.hold('checkStatusChangeSIM');
  await activate(page);
  await expect(page.getByTestId('ReactivationAccepted')).toBeVisible();
  expect(requestOf(backend).status).toBe(Status.none);
});

test('a purchase that was paid before the new card came is told as what it is', async ({ app, page, backend }) => {
  requestOf(backend).status = Status.approved;
  await app.signIn();
  await selectHeldOrder(app, backend, { state: 'paid' });
  await app.go('PAYMENTCONFIRMATION');
  await expect(page.getByTestId('PaymentSuccessRenew')).toBeVisible();
});

test('a card that is ordered anew is not paid once the wallet has paid for the one before', async ({
  app,
  page,
  backend,
}) => {
  appSettingsOf(backend.world).switches.NET_PROMOTOR_SCORE = false;
  async function order() {
    await page.getByTestId('DeliveryId').click();
    await fillDelivery(app);
    await page.getByTestId('CheckOutBtn').click();
    await app.expectPage('PAYMENTREQSIM');
  }
  await enterAt(app, backend, Status.approved);
  await order();
  await payWith(app, 'gopay');
  await switchToKelvo(page);
  while ((await app.stack()).at(-1) !== 'STATUSREQUEST') await app.pressBack();
  await order();
  // A page that is still loading would hear of the payment by itself.
  await chooseMethod(app, 'pulsa');
  await payAway(backend);
  await payButton(app).click();
  await expect(page.getByTestId('ReqSimActiveSuccessDelivery')).toBeVisible();
  expect(chargesOf(backend.world)).toMatchObject([{ channel: 'gopay' }]);
});

test('the wait for a new card leaves the way home free while its status hangs', async ({ app, page, backend }) => {
  await enterAt(app, backend, Status.withCourier);
  await app.expectPage('STATUSREQUEST');
  const checks = () => backend.requests('checkStatusChangeSIM').length;
  const before = checks();
  backend.hold('checkStatusChangeSIM');
  await app.go('REACTIVATIONPROCESS');
  await expect.poll(checks).toBeGreaterThan(before);
  await button(page, texts['button.backToDashboard'].id).filter({ visible: true }).click({ timeout: 5000 });
  await app.expectStack('DASHBOARD');
});

test('the status page brings the news of an approval that came while it was open', async ({ app, page, backend }) => {
  await enterAt(app, backend, Status.inReview);
  await expect(page.getByTestId(`SimRequestStatus${Status.inReview}`)).toBeVisible();
  requestOf(backend).status = Status.approved;
  const lift = backend.fail('checkStatusChangeSIM', { cutOff: 'before' });
  await app.leaveAndReturn();
  await expect(page.getByTestId('LoadLost')).toBeVisible();
  lift();
  await tryAgain(page);
  await expect(page.getByTestId('DeliveryId')).toBeVisible();
  await expect(page.getByTestId('LoadLost')).toBeHidden();
});

test('the way back from a message about the new card ends at the profile', async ({ app, page, backend }) => {
  await app.signIn();
  const words: [string, string] = ['Kabar SIM-mu', 'Your SIM'];
  notify(backend.accounts.get(demoNumbers.active), { link: 'request_sim_active_user', title: words, content: words });
  await app.go('NOTIFICATION');
  const release = backend.hold('checkStatusChangeSIM');
  await page.getByText(words[0]).first().click();
  await app.expectPage('STATUSREQUEST');
  await app.pressBack();
  release();
  await page.waitForTimeout(1000);
  await app.expectPage('PROFILE');
});

test('an activation that loses the line waits for it, and offers the chat when its time is over', async ({
  app,
  page,
  backend,
}) => {
  await enterAt(app, backend, Status.withCourier);
  await press(page, 'requestSimCard.button.confrimAndActivation');
  await page.getByTestId('SerialNumberInput').fill(DEMO_SERIAL);
  backend.fail('postReactivationNewSim', { cutOff: 'before' });
  const lift = backend.fail('checkStatusChangeSIM', { cutOff: 'before' });
  const checks = backend.requests('checkStatusChangeSIM').length;
  await activate(page);
  await app.expectStack('REACTIVATIONPROCESS');
  await page.clock.install();
  await expect.poll(() => backend.requests('checkStatusChangeSIM').length).toBeGreaterThan(checks + 1);
  const popup = page.getByTestId('popup');
  await expect(popup).toBeHidden();
  const isOver = () => page.clock.runFor(900).then(() => popup.isVisible());
  await expect.poll(isOver, { intervals: [10], timeout: 60_000 }).toBe(true);
  await expect(popup).toContainText(texts['requestSimCard.popup.reactivationFailed.title'].id);
  lift();
  await press(page, 'requestSimCard.button.chatMiora');
  await app.expectStack('DASHBOARD', 'PROFILE', 'STATUSREQUEST', 'LIVECHAT');
});

test('a status that is not known yet is fetched, and a rejection goes to the chat', async ({ app, page, backend }) => {
  await app.signIn();
  Object.assign(requestOf(backend), { status: Status.rejected, comment: 'Buram' });
  await app.dispatch('setResetChangesimStatus');
  backend.failOnce('checkStatusChangeSIM', { body: { status: 0 } });
  await app.go('STATUSREQUEST');
  await press(page, 'button.tryAgain');
  await expect(page.getByTestId('RejectionNote')).toContainText('Buram');
  await press(page, 'requestSimCard.button.callCS');
  await app.expectPage('LIVECHAT');
  expect(JSON.stringify((await app.state()).livechat)).toContain('kv-change-card-issue=Buram');
  await expect.poll(async () => (await app.state()).simcard.statusRequestSIM.status).toBe(Status.none);
  await app.pressBack();
  await expect(page.getByTestId('btnContinueChangeSIM')).toBeVisible();
});

test('a line that waits for its new SIM is closed, also when the first answers about it were lost', async ({
  app,
  page,
  backend,
}) => {
  requestOf(backend).status = Status.withCourier;
  const lift = backend.fail('checkStatusChangeSIM', { cutOff: 'before' });
  await app.signIn();
  await expect.poll(() => backend.requests('checkStatusChangeSIM').length).toBe(2);
  await app.go('DASHBOARD', { screen: 'USAGEPLAN' });
  await expect(page.getByTestId('UsagePlan')).toContainText('Sisa Internet');
  lift();
  await app.leaveAndReturn();
  await press(page, 'requestSimCard.button.checkStatus');
  await app.expectStack('DASHBOARD', 'PROFILE', 'STATUSREQUEST');
});

for (const where of ['while it is checked', 'beneath another page']) {
  test(`the time of a code runs out in silence ${where}`, async ({ app, page, backend }) => {
    await enterAt(app, backend, Status.awaitsCode);
    await expect(page.getByRole('timer')).toHaveText(/03:00|02:5/);
    const release = backend.hold('requestSIMSubmitOTP');
    if (where === 'beneath another page') await app.go('FAQ');
    else await enterCode(page, WRONG_CODE);
    await page.clock.setSystemTime(Date.now() + 4 * 60_000);
    await expect(page.getByText('00:00', { exact: true })).toBeAttached();
    await expect(page.getByTestId('popup')).toBeHidden();
    release();
    if (where === 'beneath another page') await app.pressBack();
    else await answer(page, 'otp.popup.wrongTitle', 'otp.popup.wrongBtn');
    await app.expectPage('OTPREQUESTSIM');
    await expect(button(page, texts['auth.OTP.sendAgain'].id)).toBeEnabled();
  });
}
