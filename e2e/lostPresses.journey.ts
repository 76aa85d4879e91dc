import type { Failure } from '../sandbox/core/failures';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { Status } from '../sandbox/features/simRequest/state';
import type { Backend } from '../sandbox/server';
import type { OperationName } from '../src/api/endpoints';
import { texts } from '../src/languages/tables';
import { expect, test, type App } from './support';
import { demoProducts, loadCatalogue, scheduleFlashSale } from './support/catalogue';
import { skipSeconds, WRONG_CODE } from './support/codes';
import { createOrder, fillCart } from './support/orders';
import { button } from './support/presses';
import { confirmRedeem, openReward } from './support/rewards';
import { requestOf } from './support/simRequest';

interface Press {
  /** A lost answer by default. */
  failure?: Failure;
  open: (app: App, backend: Backend) => Promise<unknown>;
  press: (app: App, backend: Backend) => Promise<unknown>;
}

const presses: Partial<Record<OperationName, Press>> = {
  createOrder: {
    failure: { body: { status: 0 } },
    async open(app) {
      await fillCart(app, [demoProducts.weekly]);
      await app.go('VODAZOCART');
    },
    press: ({ page }) => page.getByTestId('CartSubmit').click(),
  },
  reqOtpPulsa: {
    async open(app) {
      await createOrder(app, [demoProducts.weekly]);
      await app.dispatch('getOrderDetail');
      await app.go('OTPPULSA', { paymentUrl: `${app.origin}/api/pay/pulsa` });
    },
    async press({ page }, backend) {
      await skipSeconds(page, backend, 120);
      await page.getByText('Kirim lagi').click();
    },
  },
  setReminderFlashSale: {
    async open(app, backend) {
      scheduleFlashSale(backend.world, { opensIn: 3_600_000 });
      await loadCatalogue(app);
      await app.go('VODAZOFLASHSALE');
    },
    press: ({ page }) => page.getByText('Ingatkan saya').first().click(),
  },
  getAddressDetail: {
    async open(app) {
      await app.go('SEARCHADDRESSGOSEND');
      await app.page.getByTestId('PlaceInput').fill('stasiun');
    },
    press: ({ page }) => page.getByTestId('PlaceSuggestion').first().click(),
  },
};

const LOST: Failure = { cutOff: 'before' };

for (const [name, { failure = LOST, open, press }] of Object.entries(presses)) {
  test(`a press says that ${name} has failed, and works the next time`, async ({ app, page, backend }) => {
    const popup = page.getByTestId('popup');
    const sent = () => backend.requests(name as OperationName).length;
    await app.signIn();
    await open(app, backend);
    const before = sent();

    const repair = backend.fail(name as OperationName, failure);
    await press(app, backend);
    await expect(popup).toContainText('lagi ada kendala');
    repair();
    await popup.getByRole('button').first().click();
    await expect(popup).toBeHidden();
    const tried = sent();
    await press(app, backend);
    await expect.poll(sent).toBe(tried + 1);
    expect(tried).toBe(before + 1);
  });
}

const refused: Partial<Record<OperationName, Press & { next: OperationName }>> = {
  createOrder: { ...presses.createOrder!, next: 'getPromoPackages' },
  redeemReward: {
    next: 'getDetailReward',
    open: app => openReward(app, demoRewards.data),
    press: ({ page }) => confirmRedeem(page),
  },
  requestSIMSubmitOTP: {
    next: 'checkStatusChangeSIM',
    async open(app, backend) {
      requestOf(backend).status = Status.awaitsCode;
      await app.go('OTPREQUESTSIM');
      await expect(app.page.getByRole('timer')).toHaveText(/03:00|02:5/);
    },
    async press({ page }) {
      await page.getByTestId('CodeInput').fill(WRONG_CODE);
      await button(page, texts['button.next'].id).click();
    },
  },
};

for (const [name, { next, open, press }] of Object.entries(refused)) {
  test(`a refusal of ${name} is told while ${next} hangs`, async ({ app, page, backend }) => {
    await app.signIn();
    await open(app, backend);
    backend.failOnce(name as OperationName, { body: { status: 0 } });
    backend.hold(next);
    await press(app, backend);
    await expect(page.getByTestId('popup')).toBeVisible();
    await expect(page.getByTestId('Loading')).toBeHidden();
  });
}
