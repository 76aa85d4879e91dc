/*
 * Checks that the dashboard does nothing while nobody touches it. It visits the tabs, lets each
 * fall quiet, and then records requests and redraws for a fixed time.
 */
import type { Browser } from '@playwright/test';
import { scheduleFlashSale } from '../../e2e/support/catalogue';
import { watchRequests } from '../../e2e/support/places';
import { watchRedraws } from '../../e2e/support/redraws';
import { onNewPhone } from './phone';
import type { Finding } from './report';

const REST = 10_000;
const carousels = ['BannerFlash_id', 'UpdatesPromos', 'HubBanner'];

/** All three tabs have been visited, so that each could still be busy. */
export const measureRest = (browser: Browser): Promise<Finding> =>
  onNewPhone(browser, async ({ app, page, backend }) => {
    // Both offsets are negative, so the sale is already over and no countdown has a reason to
    // redraw.
    scheduleFlashSale(backend.world, { opensIn: -2000, closesIn: -1000 });
    const redrawsDuring = await watchRedraws(page);
    const quiet = watchRequests(page);
    await app.signIn();
    for (const [tab, screen] of [
      ['KtainmentId', 'screen-KTainment'],
      ['ZavezId', 'UsagePlan'],
      ['UpdatesId', 'screen-TheLatest'],
    ]) {
      await page.getByTestId(tab).click();
      await page.getByTestId(screen).waitFor();
      await quiet(2000);
    }

    const requests: string[] = [];
    // Added only after the tabs have settled, so the requests of loading them do not count.
    page.on('request', request => requests.push(new URL(request.url()).pathname));
    const redraws = await redrawsDuring(() => page.waitForTimeout(REST));
    // A redraw is excused if a carousel is anywhere among the names it lies within.
    const others = redraws.filter(({ within }) => !within.some(name => carousels.includes(name)));
    // Names are listed once while the report's counts include repeats: four requests to one path
    // read as 4 requests and a single culprit.
    const culprits = [...new Set([...requests, ...others.map(({ within }) => String(within.at(-1)))])];
    return {
      what: 'a dashboard at rest for 10 s, no sale running',
      found: `${requests.length} requests, ${others.length} redraws${culprits.length ? `: ${culprits.slice(0, 5)}` : ''}`,
      aim: 'no request, and no redraw but its carousels’',
      isMet: culprits.length === 0,
    };
  });
