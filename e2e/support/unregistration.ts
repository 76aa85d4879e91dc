import type { Page } from '@playwright/test';
import { texts } from '../../src/languages/tables';
import type { App } from './App';
import { demoIdentity } from './activation';
import type { Language } from './places';
import { button } from './presses';

export async function fillUnregistration(app: App, nik = demoIdentity.nik) {
  await app.dispatch('getRereveContent');
  await app.go('IDENTITYUNREGISTRATION');
  await app.page.getByTestId('Unreg-nik').fill(nik);
  await app.page.getByTestId('UnregReason').click();
  await app.page.getByTestId('UnregReason-0').click();
}

export async function sendUnregistration(page: Page, language: Language = 'id') {
  await button(page, texts['button.send'][language]).click();
  await page.getByTestId('UnregApproval').click();
  await button(page, texts['button.unreg'][language]).click();
}
