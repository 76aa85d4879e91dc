import { expect, type Page } from '@playwright/test';

export const voucherCard = (page: Page, code: string) => page.getByTestId(`Voucher-${code}`);

export async function searchCode(page: Page, code: string) {
  await page.getByTestId('inputVoucher').fill(code);
  await page.getByTestId('SearchVoucher').click();
}

/** By the bar's one button. */
export const closeList = (page: Page) =>
  page
    .getByTestId(/^screen-VoucherPayment(Menu|Roduz)$/)
    .getByRole('button')
    .first()
    .click();

/** On any page that draws `PaymentView`. */
export async function applyVoucher(page: Page, code: string) {
  await page.getByTestId('BtnVoucher').filter({ visible: true }).click();
  await voucherCard(page, code).click();
  await page.getByTestId('UseVoucher').click();
  await expect(page.getByTestId('BtnVoucher').filter({ visible: true })).not.toContainText('Pakai Voucher');
}
