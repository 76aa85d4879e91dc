import type { Page } from '@playwright/test';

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
