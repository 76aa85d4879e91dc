import type { Browser, Page } from '@playwright/test';
import { App } from '../../e2e/support/App';
import { EMPTY_PAGE, startAppBackend } from '../../e2e/support/backend';
import { watchForFaults } from '../../e2e/support/faults';
import {
  approach,
  enter,
  proofOf,
  fixturesOf,
  watchRequests,
  type Language,
  type Place,
} from '../../e2e/support/places';

interface Job {
  name: string;
  place: Place;
  width: number;
  language: Language;
  platform: 'android' | 'ios';
}

export interface Shot {
  name: string;
  label: string;
  width: number;
  height: number;
  picture: Buffer;
  faults: string[];
}

const LONGEST = 8000;

const hiddenLength = (page: Page) =>
  page.evaluate<number>(`Math.max(0, ...[...document.querySelectorAll('div')]
    .filter(box => box.scrollHeight > box.clientHeight && /auto|scroll/.test(getComputedStyle(box).overflowY))
    .filter(box => !box.closest('[aria-hidden=true]'))
    .map(box => box.scrollHeight - box.clientHeight))`);

/** Keeps one profile and one port for all its shots, so that the browser compiles the script once. */
export async function openStudio(browser: Browser) {
  const context = await browser.newContext({ locale: 'id-ID', timezoneId: 'Asia/Jakarta' });
  context.setDefaultTimeout(15_000);
  let port: number | undefined;

  async function shoot({ name, place: given, width, language, platform }: Job): Promise<Shot> {
    const place = { ...given, setup: { platform, systemBars: true, ...given.setup } };
    const backend = await startAppBackend(port);
    port = Number(new URL(backend.origin).port);
    const page = await context.newPage();
    try {
      let height = width < 360 ? 568 : 844;
      // Before the load, since the app scales itself by the window it starts in.
      await page.setViewportSize({ width, height });
      const devTools = await context.newCDPSession(page);
      await page.goto(backend.origin + EMPTY_PAGE);
      await devTools.send('Storage.clearDataForOrigin', {
        origin: backend.origin,
        storageTypes: 'cookies,local_storage,indexeddb',
      });

      const faults = await watchForFaults(page);
      const quiet = watchRequests(page);
      const fixtures = fixturesOf(new App(page, backend), backend, language);
      try {
        await approach(place, fixtures);
        await enter(place, fixtures);
        await proofOf(place, fixtures).waitFor();
        await page.mouse.move(0, 0);
        await quiet(500);
        if (place.isLong) {
          height = Math.min(LONGEST, height + (await hiddenLength(page)));
          await page.setViewportSize({ width, height });
          await quiet();
        }
      } catch (error) {
        faults.add((error as Error).message);
      }

      const picture = await page.screenshot();
      const label = `${name} · ${language} ${width}`;
      return { name, label, width, height, picture, faults: [...faults, ...backend.crashes] };
    } finally {
      await page.close();
      await backend.close();
    }
  }

  return { shoot };
}
