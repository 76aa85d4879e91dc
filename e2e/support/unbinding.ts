import { expect, type Page } from '@playwright/test';
import { answerPopup, button } from './presses';

export const codeField = (page: Page) => page.getByTestId('CodeInput');

export async function acceptConditions(page: Page) {
  const sheet = page.getByTestId('UnbindConditions');
  const remove = sheet.getByRole('button', { name: 'Hapus Email' });
  await button(page, 'Hapus').click();
  await expect(remove).toBeDisabled();
  await sheet.getByText('Saya telah membaca').click();
  await remove.dblclick();
  await expect(sheet).toBeHidden();
}

export async function submitUnbinding(page: Page, code: string) {
  await codeField(page).fill(code);
  await button(page, 'Hapus Email').click();
  await answerPopup(page, 'Udah yakin', 'Yakin');
}
