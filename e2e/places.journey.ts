import fs from 'node:fs';
import { screenNameOf } from '../src/app/navigator/screenNames';
import { isRouteName, RouteConstant } from '../src/navigation/routes';
import { expect, test, type App } from './support';
import { skipSeconds } from './support/codes';
import { allPlaces, approach, enter, fixturesOf, watchRequests, type AppPlace, type Fixtures } from './support/places';

const appPlaces = allPlaces().flatMap(({ name, place }) => ('route' in place ? [{ name, place }] : []));

test('every route with a screen has a place', () => {
  const entries = fs.readFileSync('src/indexes/screenIndex.ts', 'utf8').matchAll(/export \{([^}]+)\} from/g);
  const screens = [...entries].flatMap(([, names]) =>
    names.split(',').map(name => name.trim().split(' ').at(-1) ?? ''),
  );
  const routes = Object.values(RouteConstant)
    .filter(isRouteName)
    .filter(route => screens.includes(screenNameOf(route, screens) ?? ''));
  const placed = new Set(appPlaces.flatMap(({ place }) => [place.route, place.host]));

  expect(routes).toContain('ONBOARDING');
  expect(routes.filter(route => !placed.has(route))).toEqual([]);
});

/** A popup, a picker, a sheet, an inner page and a tab may each take one press before the screen does. */
const MOST_PRESSES = 6;

async function leaveByBackKey(app: App) {
  const dialogs = app.page.locator('[role=dialog]').filter({ visible: true });
  const stack = await app.stack();
  const isFree = async () =>
    (stack.length === 1 || String(await app.stack()) !== String(stack)) && (await dialogs.count()) === 0;

  for (let presses = 0; presses < MOST_PRESSES; presses++) {
    // Once is enough: the screen beneath may raise a popup of its own a moment later.
    if (await isFree()) return;
    await app.pressBack();
    await app.page.waitForTimeout(150);
  }
  await expect.poll(isFree, { message: `the back key leads out of ${stack.join(' > ')}` }).toBe(true);
}

/** What the page in front shows as an answer of the server's, though none has come. */
function falseAnswers() {
  const claims =
    /^(Rp\s?)?0(\s?(GB|MB|kCoin|kStamp|SMS|Menit))?$|belum (ada|punya)|gak ada|kosong|gak ketemu|tidak ditemukan/i;
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const found: string[] = [];
  while (texts.nextNode()) {
    const text = texts.currentNode.textContent?.trim() ?? '';
    const parent = texts.currentNode.parentElement;
    // A code's digits are drawn beside the field that they are typed into.
    if (text.length > 100 || !claims.test(text) || parent?.closest('[role=dialog], :has(> input)')) continue;
    // The tabs beside the one in view are drawn too.
    const { left, right, width } = parent!.getBoundingClientRect();
    if (parent!.checkVisibility({ visibilityProperty: true }) && width > 0 && right > 0 && left < innerWidth) {
      found.push(text);
    }
  }
  return found;
}

/** A gateway's page is an answer, which a load may take for a refusal. A cut line gives none. */
const outages = { 'every call fails': { httpStatus: 500 }, 'the line is cut': { cutOff: 'before' } } as const;

type Outage = keyof typeof outages;

/** `findNews` then tells what has covered the page since, or stood in place of its content, be it for a moment. */
function watchForNews() {
  const kinds = ['[data-testid=Loading]', '[role=dialog]', '[data-testid=Skeleton]', '[data-testid=LoadLost]'];
  const isSeen = (element: Element) => {
    const { left, right, width } = element.getBoundingClientRect();
    return width > 0 && right > 0 && left < innerWidth && element.checkVisibility({ visibilityProperty: true });
  };
  const count = () => kinds.map(kind => [...document.querySelectorAll(kind)].filter(isSeen).length);
  const before = count();
  const most = [...before];
  const observer = new MutationObserver(() => count().forEach((now, at) => (most[at] = Math.max(most[at], now))));
  observer.observe(document.body, { subtree: true, childList: true, attributes: true, attributeFilter: ['style'] });
  Object.assign(window, {
    findNews() {
      observer.disconnect();
      return kinds.filter((_, at) => most[at] > before[at]);
    },
  });
}

const DAY = 24 * 3600;

/** Nobody has asked for what an open page loads when the user comes back to it. */
async function comeBackADayLater({ app, page, backend }: Fixtures, quiet: (time?: number) => Promise<void>) {
  for (const failure of [undefined, outages['every call fails']]) {
    await skipSeconds(page, backend, DAY);
    const repair = failure && backend.failAll(failure);
    await page.evaluate(watchForNews);
    await app.leaveAndReturn();
    await quiet(100);
    const news = await page.evaluate(() => (window as unknown as { findNews(): string[] }).findNews());
    expect(news, `nothing gives way a day later${failure ? ', when every call fails' : ''}`).toEqual([]);
    repair?.();
  }
}

const isPressed = ({ open, isOnce }: AppPlace) => open !== undefined || isOnce === true;

async function enterDuring(
  outage: Outage,
  place: AppPlace,
  fixtures: Fixtures,
  quiet: (time?: number) => Promise<void>,
) {
  const { app, page, backend } = fixtures;
  const cover = page.getByTestId('Loading').filter({ visible: true });
  const before = backend.requests().length;
  const repair = backend.failAll(outages[outage]);
  await enter(place, fixtures);
  await quiet(500);
  await expect(cover).toHaveCount(0);

  if (!place.excuse) {
    const word = page
      .getByTestId(/^(LoadLost|CheckoutFailure)$/)
      .or(page.locator('[role=dialog]'))
      .or(page.getByText(fixtures.text('text.codeUnchecked')))
      .filter({ visible: true });
    const hasAsked = backend.requests().length > before;
    // A page may try again by itself before it says so.
    if (hasAsked && !place.silence) await expect(word.first(), `offers another try when ${outage}`).toBeVisible();
    expect(await page.evaluate(falseAnswers), `claims nothing when ${outage}`).toEqual([]);
  }

  if (outage === 'the line is cut' && !place.overnight) {
    repair();
    // What a press opens stands over a page that had loaded. Any other place has its content once it is entered anew.
    if (!isPressed(place)) {
      await enter(place, fixtures);
      await quiet();
    }
    await comeBackADayLater(fixtures, quiet);
  }
  await (place.leave ? place.leave(fixtures) : leaveByBackKey(app));
  await quiet();
  await expect(cover).toHaveCount(0);
  repair();
}

for (const { name, place } of appPlaces) {
  const both = Object.keys(outages) as Outage[];
  // Who leaves a place that a press has opened may also have left the page with the button.
  for (const during of isPressed(place) ? both.map(outage => [outage]) : [both]) {
    test(`${name} is no dead end when ${during.join(', and when ')}`, async ({ app, page, backend }) => {
      const fixtures = fixturesOf(app, backend, 'id');
      const quiet = watchRequests(page);
      await approach(place, fixtures);
      await quiet();
      for (const outage of during) await enterDuring(outage, place, fixtures, quiet);
    });
  }
}
