import { demoNumbers } from '../sandbox/demoAccounts';
import { switchboardOf } from '../sandbox/features/activation/state';
import { networkOf } from '../sandbox/features/enrichment';
import { demoRewards } from '../sandbox/features/loyalty/rewards';
import { numbersOf } from '../sandbox/features/numbers';
import { texts } from '../src/languages/tables';
import { expect, test } from './support';
import { enterIdentity, confirmIdentity } from './support/activation';
import { demoProducts } from './support/catalogue';
import { lastCode } from './support/codes';
import { fillDelivery } from './support/joining';
import { payWith } from './support/methods';
import { misnamed } from './support/names';
import { inWalletApp } from './support/paying';
import { scrollToEnd } from './support/scrolling';
import { expectNoUser } from './support/session';
import { packageCard } from './support/shop';

// A step that cannot be taken says so long before the whole road has run out of time.
test.use({ actionTimeout: 25_000 });

const NEWCOMER = '81234567890';
/** As `fillDelivery` writes it. */
const RECIPIENT = 'Sari Wulandari';

for (const [language, platform] of [
  ['id', 'android'],
  ['en', 'ios'],
] as const) {
  test(`a newcomer's whole road, up to the phone's next user (${language}, ${platform})`, async ({
    app,
    page,
    backend,
  }) => {
    test.setTimeout(300_000);
    switchboardOf(backend.world).seconds = 0;
    const shown = (id: string) => page.getByTestId(id).filter({ visible: true }).last();
    const screenReader = platform === 'ios';
    async function tap(id: string) {
      await shown(id).waitFor();
      if (screenReader) expect(await misnamed(page), `is spoken around ${id}`).toEqual([]);
      await shown(id).click();
    }
    const press = (key: keyof typeof texts) =>
      page.getByText(texts[key][language], { exact: true }).filter({ visible: true }).last().click();

    async function logIn(number: string) {
      await tap('btnloginnon_kelvo_msisdn');
      await page.getByTestId('PhoneNumberInput').fill(number);
      await press('button.continueNext');
      await page.getByTestId('CodeInput').waitFor();
      await page.getByTestId('CodeInput').fill(lastCode(backend));
      await press('button.next');
    }
    async function payInApp() {
      await payWith(app, 'gopay');
      await inWalletApp(page, 'pay');
    }
    async function goHome(button: keyof typeof texts = 'button.backToDashboard') {
      await tap('CloseSurvey');
      await press(button);
    }

    await app.start({ platform, screenReader, connection: { type: 'cellular' }, storeReview: { isAvailable: true } });
    if (language === 'en') await page.getByText('EN', { exact: true }).click();

    // Joins, and pays.
    await tap('BtnPackageCreate');
    await tap(`RoduzPackageBtn${demoProducts.promo}`);
    await tap('CheckOutBtn');
    await logIn(NEWCOMER);
    await tap('ChoosePreNumber0');
    await tap('CheckOutBtn');
    await tap('DeliveryId');
    await fillDelivery(app);
    await tap('CheckOutBtn');
    await page.getByTestId('PaymentMethods').getByText('GoPay').first().click();
    await tap('CheckOutBtn');
    await inWalletApp(page, 'pay');
    await goHome();

    // The SIM has come, and is put into the phone.
    const [number] = numbersOf(backend.world).reservations[0].numbers;
    networkOf(backend.world).phone = number;
    await press('button.insight.activateSIM');
    await press('button.activation.check');
    await enterIdentity(page, {}, language);
    await confirmIdentity(page, language);

    // Renews.
    const left = () => shown('TotalQuota-data');
    await tap('ZavezId');
    await expect(left()).toContainText('25 GB');
    await tap('TopupDataId');
    if (screenReader) await expect(packageCard(page, demoProducts.promo)).toHaveAccessibleName(/25 GB.* Rp/);
    await packageCard(page, demoProducts.promo).click();
    await tap('CheckOutBtn');
    await payInApp();
    await goHome();
    await expect(left()).toContainText('50 GB');

    // Redeems a reward with the coins of that purchase.
    await tap('UpdatesId');
    await expect(shown('UpdatesKcoin')).toContainText('60');
    await tap('UpdatesKcoin');
    await tap(`Reward${demoRewards.data}`);
    await tap('RedeemBtn');
    await tap('RedeemNowBtn');
    await tap('RedeemSecondBtn');
    await expect(left()).toContainText('51 GB');

    // Earns a stamp.
    await tap('KtainmentId');
    await tap('ktainmentDetail.tab.discoverId');
    await tap('Discovernews-2-0');
    await expect(shown('ArticleStampNote')).toBeVisible();
    await scrollToEnd(page.getByTestId('ArticlePage'));
    await expect(page.getByTestId('MissionAnimation')).toBeVisible();
    await expect(page.getByTestId('MissionAnimation')).toBeHidden();
    await app.pressBack();
    await tap('ArrowBackBtn');

    // Sends a gift.
    await tap('ZavezId');
    await tap('send_gift');
    await page.getByTestId('InputGiftRecipientNumber').fill(demoNumbers.friend);
    await tap('ChooseGift');
    await tap(`ChooseDataGift${demoProducts.weekly}`);
    await tap('ProductDetailPrimary');
    await payInApp();
    await expect(shown('PaymentSuccessGift')).toContainText('0851 0000 0002');
    await goHome('button.backToDashboard2');

    // Asks for help.
    await tap('ChatCsId');
    await tap('ChatCsFaqId');
    const chat = page.getByTestId('Chat').contentFrame();
    await chat.getByRole('textbox').fill('refund');
    await chat.getByRole('button').click();
    await expect(chat.locator('.bubble')).toHaveCount(3);
    await app.pressBack();
    await app.pressBack();

    // Signs out, and leaves the phone to a friend.
    const account = { ...backend.accounts.get(number), name: RECIPIENT };
    const token = String((await app.state()).profile.bearerToken);
    await tap('SignoutId');
    await app.expectStack('ONBOARDING');
    await expectNoUser(app, { account, token });
    await page.getByText({ id: 'Masuk', en: 'Log In' }[language], { exact: true }).click();
    await logIn(demoNumbers.friend);
    await tap('ZavezId');
    await expect(left()).toContainText('7 GB');
    await expect(page.getByTestId('LastTransactions')).toHaveCount(0);
  });
}
