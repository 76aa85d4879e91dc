/*
 * Checks whether memory keeps growing while a customer walks through shop and checkout again and
 * again. After signing in and creating an order, it repeats the same round and compares the heap
 * after an early round with that after the last.
 */
import type { Browser } from '@playwright/test';
import { demoProducts } from '../../e2e/support/catalogue';
import { createOrder } from '../../e2e/support/orders';
import { packageCard } from '../../e2e/support/shop';
import { onNewPhone, usedMemory } from './phone';
import { megabytes, type Finding } from './report';

/**
 * The first rounds still load screens and fill caches, so the baseline is taken after the second.
 * It must differ from LAST, or only one reading is taken.
 */
const FIRST = 2;
const LAST = 20;
const MOST_GROWTH = 0.1;

export const measureMemory = (browser: Browser): Promise<Finding> =>
  onNewPhone(browser, async phone => {
    const { app, page } = phone;
    await app.signIn();
    await createOrder(app, [demoProducts.monthly]);
    const used: number[] = [];
    for (let round = 1; round <= LAST; round++) {
      await app.go('TOPUPPAGE');
      await packageCard(page, demoProducts.weekly).waitFor();
      await app.go('VODAZOCHECKOUT');
      await page.getByTestId('CheckoutMethod').waitFor();
      await app.call('navigation.AppRouteNavigate', 'DASHBOARD');
      await app.expectStack('DASHBOARD');
      if (round === FIRST || round === LAST) {
        await page.waitForTimeout(1000);
        used.push(await usedMemory(phone));
      }
    }
    // From 50 MB to 54 MB is 54 / 50 - 1 = 0.08, so 8 % more, which meets the aim.
    const growth = used[1] / used[0] - 1;
    return {
      what: `memory after ${LAST} rounds of home, shop, checkout and back`,
      found: `${Math.round(100 * growth)} % more (${used.map(megabytes).join(' → ')})`,
      aim: `within ${100 * MOST_GROWTH} % of that after ${FIRST} rounds`,
      isMet: growth <= MOST_GROWTH,
    };
  });
