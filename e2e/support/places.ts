import fs from 'node:fs';
import path from 'node:path';
import type { Locator, Page, Request } from '@playwright/test';
import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Backend } from '../../sandbox/server';
import { texts } from '../../src/languages/tables';
import type { RouteName } from '../../src/navigation/routes';
import type { App, Setup } from './App';

export type Language = 'id' | 'en';

export interface Fixtures {
  app: App;
  page: Page;
  backend: Backend;
  language: Language;
  /** A text of the tables in the app's language. */
  text(key: keyof typeof texts): string;
}

type Step = (fixtures: Fixtures) => unknown;

interface Look {
  /** What proves that the place is there with its data: a test id, or any locator. */
  shows: string | ((fixtures: Fixtures) => Locator);
  /** Draws all that scrolls, not only the first screenful. */
  isLong?: boolean;
  setup?: Setup;
}

export interface AppPlace extends Look {
  route: RouteName;
  /** The stack route that holds `route` as a tab. */
  host?: RouteName;
  params?: object | ((fixtures: Fixtures) => object);
  /** A demo number, the active subscriber's by default. "nobody" starts on the welcome page. */
  as?: string;
  /** Sets the backend up, before the app starts. */
  prepare?: Step;
  /** Runs on the home page while all calls still work. */
  before?: Step;
  /** The last step, in place of going to the route. It also runs while every call fails, so it awaits no answer. */
  open?: Step;
  /** The way out where the back key is none. */
  leave?: Step;
  /** Why it may read "0" or "there is nothing", or offer no other try, while every call fails. */
  excuse?: string;
  /** Why it need not say that its requests have failed. */
  silence?: string;
  /** Why it may say something new when the user comes back to it a day later. */
  overnight?: string;
  /** Leaving it ends what it is about, so nobody can enter it a second time. */
  isOnce?: true;
}

export interface GalleryPlace extends Partial<Look> {
  gallery: string;
  open?: Step;
}

export type Place = AppPlace | GalleryPlace;

export type Places = Record<string, Place>;

const folder = path.join(__dirname, '..', 'places');

/** Every file of `e2e/places` exports `places`. A place is named "<file>/<key>". */
export const allPlaces = () =>
  fs.readdirSync(folder).flatMap(file => {
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    const { places } = require(path.join(folder, file)) as { places: Places };
    return Object.entries(places).map(([key, place]) => ({ name: `${path.parse(file).name}/${key}`, place }));
  });

export const fixturesOf = (app: App, backend: Backend, language: Language): Fixtures => ({
  app,
  page: app.page,
  backend,
  language,
  text: key => texts[key][language],
});

/** Answers a function that waits until no request has been on its way for a moment, or gives up on that. */
export function watchRequests(page: Page) {
  const pending = new Set<Request>();
  let lastChange = 0;
  const end = (request: Request) => {
    pending.delete(request);
    lastChange = Date.now();
  };
  page.on('request', request => pending.add(request));
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  page.on('domcontentloaded', () => pending.clear());

  return async (quietTime = 250) => {
    const start = Date.now();
    const isQuiet = () => pending.size === 0 && Date.now() - Math.max(start, lastChange) >= quietTime;
    while (!isQuiet() && Date.now() - start < 5000) await page.waitForTimeout(50);
  };
}

/** Everything up to the last step. */
export async function approach(place: Place, fixtures: Fixtures) {
  const { app, page, backend, language } = fixtures;
  const setup = { ...place.setup, device: { language, ...(place.setup?.device as object) } };
  await page.emulateMedia({ reducedMotion: 'reduce' });
  if ('gallery' in place) return app.open(setup, `/gallery?page=${place.gallery}&lang=${language}`);

  const { as = demoNumbers.active } = place;
  await place.prepare?.(fixtures);
  if (as === 'nobody' || as === 'guest') {
    await app.start(setup);
  } else {
    backend.accounts.get(as).language_setting = language;
    await app.signIn(as, setup);
  }
  if (as === 'guest') {
    await page.getByRole('button', { name: fixtures.text('guestMode.button.try'), exact: true }).click();
    await app.expectPage('THELATESTGUEST');
  }
  await place.before?.(fixtures);
}

export async function enter(place: Place, fixtures: Fixtures) {
  if (place.open || 'gallery' in place) return void (await place.open?.(fixtures));

  const { app } = fixtures;
  const own = typeof place.params === 'function' ? place.params(fixtures) : place.params;
  const name = place.host ?? place.route;
  const params = place.host ? { screen: place.route, params: own } : own;
  // A home page is open already, and makes its calls only when it is put there anew.
  const isOpen = (await app.stack()).at(-1) === name;
  await app.call(isOpen ? 'navigation.AppRouteReplace' : 'navigation.AppRouteNavigate', name, params);
}

export function proofOf({ shows = 'gallery' }: Place, fixtures: Fixtures) {
  const found = typeof shows === 'string' ? fixtures.page.getByTestId(shows) : shows(fixtures);
  return found.filter({ visible: true }).first();
}
