import { expect, test } from './support';
import { allPlaces, approach, enter, fixturesOf, proofOf, watchRequests } from './support/places';

/** Pages whose parts come from several answers. */
const pages = [
  'updates/guest',
  'help/home',
  'community/hub',
  'discover/feed',
  'locationOffers/packages',
  'locationOffers/toppings',
  'paymentMethods/linkedWallet',
  'rewards/catalogue',
];

/** Each operation takes a time of its own, so that the answers come one after the other. */
function delayOf(address: string) {
  const letters = [...new URL(address).pathname];
  return 150 + (letters.reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 750);
}

/** `findGivenWay` tells what could be pressed for a moment, until something else lay at its spot. */
function watchSpots() {
  type Spot = { element: Element; screen: Element | null; x: number; y: number; since: number };
  const pressable = '[role=button], [role=link], [role=tab], [tabindex="0"]';
  const nameOf = (element: Element) => element.getAttribute('data-testid') || element.textContent;
  const screenOf = (element: Element) => element.closest('[data-testid^=screen-]');
  const pressedAt = (x: number, y: number) => document.elementFromPoint(x, y)?.closest(pressable);
  const found = new Set<string>();
  let spots: Spot[] = [];

  function look() {
    const now = performance.now();
    for (const { element, screen, x, y, since } of spots) {
      const other = pressedAt(x, y);
      if (!other || other.contains(element) || element.contains(other)) continue;
      if (now - since > 100 && screenOf(other) === screen) found.add(`${nameOf(element)} > ${nameOf(other)}`);
    }
    spots = [...document.querySelectorAll(pressable)].flatMap(element => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      if (pressedAt(x, y) !== element) return [];
      const before = spots.find(spot => spot.element === element && spot.x === x && spot.y === y);
      return before ?? { element, screen: screenOf(element), x, y, since: now };
    });
  }
  const timer = setInterval(look, 30);
  Object.assign(window, { findGivenWay: () => (clearInterval(timer), [...found]) });
}

for (const { name, place } of allPlaces()) {
  if (!pages.includes(name)) continue;
  test(`nothing gives way under the finger while ${name} loads`, async ({ app, page, backend }) => {
    const fixtures = fixturesOf(app, backend, 'id');
    const quiet = watchRequests(page);
    await approach(place, fixtures);
    await quiet();
    await page.route(/./, async route => {
      const isAnswer = ['xhr', 'fetch'].includes(route.request().resourceType());
      if (isAnswer) await new Promise(resolve => setTimeout(resolve, delayOf(route.request().url())));
      await route.continue();
    });
    await page.evaluate(watchSpots);
    await enter(place, fixtures);
    await expect(proofOf(place, fixtures)).toBeVisible();
    await quiet(1000);
    expect(await page.evaluate(() => (window as unknown as { findGivenWay(): string[] }).findGivenWay())).toEqual([]);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  });
}
