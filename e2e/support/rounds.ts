import type { Locator, Page, Request, Route } from '@playwright/test';

const QUIET = 300;

const isCall = (request: Request) => ['fetch', 'xhr'].includes(request.resourceType());

/** Runs in the page: resolves once it has nothing to compute or to draw. */
const untilIdle = () => new Promise<void>(resolve => requestIdleCallback(() => resolve()));

/**
 * Tells which answers the app waits for one after the other. Its calls are held back until it sends no more, and then
 * answered together: whatever it sends after that has waited for one of them. Answers a function that goes on so until
 * an element is there, and lists the calls of each round.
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

  return async function untilShown(element: Locator) {
    const rounds: string[][] = [];
    while (!(await element.isVisible())) {
      await page.waitForTimeout(50);
      if (held.length > 0 && (await isQuiet())) rounds.push(await answer());
    }
    return rounds;
  };
}
