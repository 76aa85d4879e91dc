import { expect, type Page } from '@playwright/test';
import { texts } from '../../src/languages/tables';
import type { Language } from './places';

export const demoIdentity = { nik: '3174055708990003', nokk: '3174050101190007' };

const buttonOf = (page: Page, key: keyof typeof texts, language: Language) =>
  page.getByRole('button', { name: texts[key][language], exact: true });

/** Fills in the open identity form, and goes on to its confirmation page. */
export async function enterIdentity(page: Page, numbers: Record<string, string> = {}, language: Language = 'id') {
  for (const [field, value] of Object.entries({ ...demoIdentity, ...numbers }))
    await page.getByTestId(`Identity-${field}`).fill(value);
  const consent = page.getByTestId('IdentityConsent');
  if ((await consent.locator('[aria-checked=true]').count()) === 0) await consent.click();
  await buttonOf(page, 'button.identityRegistration.register', language)
    .or(buttonOf(page, 'button.identityRegistration.update', language))
    .click();
  await expect(page.getByTestId('PopupConfirmation')).toBeVisible();
}

export const confirmIdentity = (page: Page, language: Language = 'id') =>
  buttonOf(page, 'button.identityRegistration.popupConfirm', language).click();

export async function submitIdentity(page: Page, numbers?: Record<string, string>) {
  await enterIdentity(page, numbers);
  await confirmIdentity(page);
}
