import type { Locator, Page, Request, Route } from '@playwright/test';

const QUIET = 300;

const isCall = (request: Request) => ['fetch', 'xhr'].includes(request.resourceType());

/** Runs in the page: resolves once it has nothing to compute or to draw. */
const untilIdle = () => new Promise<void>(resolve => requestIdleCallback(() => resolve()));

/**
 * Counts the answers that the app waits for one after the other. Its calls are held back until it sends no more, and
 * then answered together: whatever it sends after that has waited for one of them.
 */
export async function holdCalls(page: Page) {
  let held: Route[] = [];
  const loading = new Set<Request>();
  let lastChange = Date.now();
  const end = (request: Request) => {
    loading.delete(request);
    lastChange = Date.now();
  };
  page.on('request', request => {
    if (!isCall(request)) loading.add(request);
    lastChange = Date.now();
  });
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  await page.route('**', route => (isCall(route.request()) ? void held.push(route) : route.continue()));

  async function isQuiet() {
    await page.evaluate(untilIdle);
    return loading.size === 0 && Date.now() - lastChange >= QUIET;
  }

  async function answer() {
    const round = held;
    held = [];
    await Promise.all(
      round.map(async route => {
        await route.continue();
        await (await route.request().response())?.finished();
      }),
    );
    return round.map(route => new URL(route.request().url()).pathname);
  }

  return {
    isIdle: (time: number) => held.length === 0 && Date.now() - lastChange > time,
    /** Answers round after round until the element is there. Tells the calls of each. */
    async until(shown: Locator) {
      const rounds: string[][] = [];
      while (!(await shown.isVisible())) {
        await page.waitForTimeout(50);
        if (held.length > 0 && (await isQuiet())) rounds.push(await answer());
      }
      return rounds;
    },
  };
}
