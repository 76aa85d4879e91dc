/*
 * Times how long pages take to appear after a tap, and judges them against the login menu instead
 * of a fixed number of milliseconds. Each opening says how to reach the starting point, what to
 * tap and which element shows that the new page is drawn. Every timing gets a new phone, and a
 * watcher inside the page measures from the tap to the drawing. The medians of five rounds are
 * then divided by the login menu's median, so a slower machine moves both sides of the comparison.
 */
import type { Browser, Locator, Page } from '@playwright/test';
import { demoProducts } from '../../e2e/support/catalogue';
import { createOrder, fillCart } from '../../e2e/support/orders';
import { button } from '../../e2e/support/presses';
import { onNewPhone, type Phone } from './phone';
import { median, milliseconds, type Finding } from './report';

const ROUNDS = 5;
const MOST = 3;

/** A button waits this long for another tap of the same burst. */
const BURST_WAIT = 150;

interface Opening {
  approach(phone: Phone): Promise<unknown>;
  tap(page: Page): Locator;
  /** The test id of what the new page draws first. */
  shows: string;
  /**
   * Milliseconds that the button holds the tap back on purpose. They are taken off the measured
   * time and count as 0 when left out.
   */
  wait?: number;
}

const cart = [demoProducts.monthly, demoProducts.topping];
const newCheckout = { remoteConfig: { values: { vodazo_checkout: 'new_checkout' } } };

const openings: Record<string, Opening> = {
  'login menu': {
    approach: ({ app }) => app.start(),
    tap: page => button(page, 'Masuk'),
    shows: 'btnloginnon_kelvo_msisdn',
    wait: BURST_WAIT,
  },
  shop: {
    async approach({ app }) {
      await app.signIn();
      await app.go('USAGEPLAN');
    },
    tap: page => page.getByTestId('TopupDataId'),
    shows: 'screen-VodazoPage',
  },
  checkout: {
    async approach({ app }) {
      await app.signIn(undefined, newCheckout);
      await fillCart(app, cart);
      await app.go('VODAZOCART');
    },
    tap: page => page.getByTestId('CartSubmit'),
    shows: 'screen-VodazoCheckOut',
    wait: BURST_WAIT,
  },
  'method list': {
    async approach({ app }) {
      await app.signIn(undefined, newCheckout);
      await createOrder(app, cart);
      await app.go('VODAZOCHECKOUT');
    },
    tap: page => page.getByTestId('BtnChange'),
    shows: 'PaymentMethods',
    wait: BURST_WAIT,
  },
  hub: {
    approach: ({ app }) => app.signIn(),
    tap: page => page.getByTestId('KtainmentId'),
    shows: 'screen-KTainment',
  },
  history: {
    async approach({ app }) {
      await app.signIn();
      await app.go('PROFILE');
    },
    tap: page => page.getByTestId('LastActivityBtn'),
    shows: 'screen-TransactionList',
  },
};

/** Runs in the page: the time from the next tap until the browser has drawn the element. */
const untilDrawn = (testId: string) =>
  new Promise<number>(resolve => {
    // Zero means that no tap has come yet, so changes to the page before it are ignored. The
    // listener captures at the window, ahead of handlers further in that might stop the event.
    let tapped = 0;
    addEventListener('pointerup', event => (tapped = event.timeStamp), { capture: true, once: true });
    const watch = new MutationObserver(() => {
      if (!tapped || !document.querySelector(`[data-testid="${testId}"]`)) return;
      watch.disconnect();
      // An event's timeStamp and performance.now() run on the same clock, so their difference is
      // the time passed.
      const end = () => resolve(performance.now() - tapped);
      // Right behind the frame: a timer would wait for the answers that have come meanwhile, too.
      requestAnimationFrame(() => scheduler.postTask(end, { priority: 'user-blocking' }));
    });
    // Watches added and removed nodes, not attributes: an element that is merely shown by a style
    // change does not end the timing.
    watch.observe(document, { childList: true, subtree: true });
  });

const timeOnce = (browser: Browser, { approach, tap, shows, wait = 0 }: Opening) =>
  onNewPhone(browser, async phone => {
    await approach(phone);
    const { page } = phone;
    const control = tap(page);
    await control.waitFor();
    // Lets the starting page settle, so its late work does not fall into the measured time.
    await page.waitForTimeout(1000);
    // Not awaited here, because the promise resolves only after the tap below. The function is
    // sent to the page as source, so it can use its argument and the page's globals but nothing
    // from this module.
    const drawn = page.evaluate(untilDrawn, shows);
    await control.click();
    // A drawing 210 ms after the tap counts as 60 ms for a button with a wait of 150.
    return (await drawn) - wait;
  });

export async function measureTaps(browser: Browser): Promise<Finding[]> {
  const times = Object.fromEntries(Object.keys(openings).map(name => [name, [] as number[]]));
  // Each round runs through all openings once, which spreads a slow spell of the machine over
  // them.
  for (let round = 0; round < ROUNDS; round++) {
    for (const [name, opening] of Object.entries(openings)) times[name].push(await timeOnce(browser, opening));
  }

  // The login menu is the unit, so it gets no finding of its own.
  const { 'login menu': measure, ...others } = times;
  const unit = median(measure);
  // With a login menu of 40 ms, a page that takes 100 ms is reported as 2.5 login menus and
  // passes, since the limit is then 120 ms.
  return Object.entries(others).map(([name, found]) => ({
    what: `from a tap to the first drawing of the ${name}`,
    found: `${(median(found) / unit).toFixed(1)} login menus (${milliseconds(median(found))})`,
    aim: `at most ${MOST} login menus (of ${milliseconds(unit)})`,
    isMet: median(found) <= MOST * unit,
  }));
}
