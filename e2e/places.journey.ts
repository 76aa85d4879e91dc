import fs from 'node:fs';
import { screenNameOf } from '../src/app/navigator/screenNames';
import { isRouteName, RouteConstant } from '../src/navigation/routes';
import { expect, test, type App } from './support';
import { allPlaces, approach, enter, visitOf, watchRequests } from './support/places';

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

/** A popup, a sheet, an inner page and a tab may each take one press before the screen does. */
const MOST_PRESSES = 5;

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

for (const { name, place } of appPlaces) {
  test(`${name} is no dead end when every call fails`, async ({ app, page, backend }) => {
    const visit = visitOf(app, backend, 'id');
    const quiet = watchRequests(page);
    const cover = page.getByTestId('Loading').filter({ visible: true });
    await approach(place, visit);
    await quiet();

    backend.failAll({ httpStatus: 500 });
    await enter(place, visit);
    await quiet(500);
    await expect(cover).toHaveCount(0);

    await (place.leave ? place.leave(visit) : leaveByBackKey(app));
    await quiet();
    await expect(cover).toHaveCount(0);
  });
}
