import type { Page } from '@playwright/test';
import { passTime } from '../../sandbox/oneTimeCodes';
import type { Backend } from '../../sandbox/server';
import { button } from './presses';

/** The one-time code that the backend sent last. */
export const lastCode = (backend: Backend) =>
  backend.consoleLines.flatMap(line => / code (\d{6}) /.exec(line)?.[1] ?? []).at(-1) ?? '';

/** No real code starts with a zero. */
export const WRONG_CODE = '000000';

/** Moves the clocks of the phone and of the backend on, while no timer of the app fires: as in the background. */
export async function skipSeconds(page: Page, backend: Backend, seconds: number) {
  passTime(backend.world, seconds);
  await page.evaluate(skipped => {
    const now = Date.now;
    Date.now = () => now() + skipped;
  }, seconds * 1000);
}

/** From the login menu to the dashboard. */
export async function logInByCode(page: Page, backend: Backend, phone: string) {
  await page.getByTestId('btnloginnon_kelvo_msisdn').click();
  await page.getByTestId('PhoneNumberInput').fill(phone);
  await button(page, 'Lanjut').click();
  await page.getByTestId('CodeInput').waitFor();
  await page.getByTestId('CodeInput').fill(lastCode(backend));
  await button(page, 'Lanjut').click();
}
