import type { Page } from '@playwright/test';
import { bankOf, type Payment } from '../../sandbox/features/payments/bank';
import type { Backend } from '../../sandbox/server';

type Shown = { page: string; popup: string };

const amountsIn = (text: string) =>
  Array.from(text.matchAll(/Rp\s?([\d.]+)/g), ([, amount]) => Number(amount.replaceAll('.', '')));

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Keeps what stood on the page and in its popup whenever the user presses a pay button or answers a popup there. What it
 * resolves with lists the payments that the backend has accepted for another amount.
 */
export async function watchAgreements(page: Page, { world }: Backend) {
  await page.addInitScript(`
    const payButton = '[data-testid=PaymentBtnId], [data-testid=BtnPayment], [data-testid=CheckOutBtn]';
    addEventListener('click', ({ target }) => {
      const popup = target.closest('[role=dialog]')?.innerText ?? '';
      const isOnPage = Array.from(document.querySelectorAll(payButton)).some(button => button.checkVisibility());
      if (popup.includes('Rp') || (isOnPage && (popup || target.closest(payButton)))) {
        globalThis.lastAgreement = { page: document.body.innerText, popup };
      }
    }, true);
  `);

  async function check({ orderId, channel, amount }: Payment) {
    // Its own app names the amount and asks before it takes it.
    if (channel === 'ovo') return [];
    const agreed = await page.evaluate<Shown | undefined>('globalThis.lastAgreement').catch(() => undefined);
    if (!agreed) return [];
    // A popup may name an amount and its fee.
    const shown = [...amountsIn(agreed.page), sum(amountsIn(agreed.popup))];
    return shown.includes(amount) ? [] : [`${orderId} by ${channel}: ${amount}, shown: ${shown.join(', ')}`];
  }

  const checks: Promise<string[]>[] = [];
  bankOf(world).onRequest = payment => void checks.push(check(payment));
  return async () => (await Promise.all(checks)).flat();
}
