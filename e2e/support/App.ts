import { expect, type Page } from '@playwright/test';
import type * as actionIndex from '../../src/indexes/actionIndex';
import type { RouteName } from '../../src/navigation/routes';
import type { RootState } from '../../src/store/types';
import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Backend } from '../../sandbox/server';
import { skipGreetings } from './firstVisit';
import { storeSession } from './session';

/** What the browser's stand-ins start from: `platform`, `build` (values over the environment's) and their own settings. */
export type Setup = Record<string, unknown>;

type Actions = typeof actionIndex;
type ArgumentsOf<Name extends keyof Actions> = Actions[Name] extends (...args: infer Given) => unknown ? Given : never;

/** The app in a page, as a journey holds it. */
export class App {
  constructor(
    readonly page: Page,
    private readonly backend: Backend,
  ) {}

  get origin() {
    return this.backend.origin;
  }

  /** Before `open`: the phone holds a live session of this subscriber from an earlier run. */
  storeSession = (phone = demoNumbers.active) => storeSession(this.page, this.backend, phone);

  /** The home pages show their greetings and tours only with `isFirstVisit` in the setup. */
  async open(setup: Setup = {}, path = '/app') {
    if (!setup.isFirstVisit) await skipGreetings(this.page);
    await this.page.addInitScript(given => Object.assign(globalThis, { kelvoSetup: given }), setup);
    await this.page.goto(this.origin + path);
  }

  /** Starts the app without the splash's wait, and waits for the page that the start lands on. */
  async start(setup: Setup = {}) {
    await this.open({ launchScreen: { splashTime: 0 }, ...setup });
    await this.page.waitForFunction(
      `!['SPLASHSCREEN', undefined].includes(globalThis.kelvo?.navigation?.stack()[0])`,
      undefined,
      { timeout: 30_000 },
    );
  }

  /** The real start of a phone that holds this subscriber's session, up to the last call of the dashboard's start. */
  async signIn(phone = demoNumbers.active, setup: Setup = {}) {
    const session = await this.storeSession(phone);
    const lastCalls = () => this.backend.requests('notifPendingTrx').length;
    const before = lastCalls();
    await this.start(setup);
    const [home] = await this.stack();
    expect(home).toMatch(/^DASHBOARD/);
    if (home === 'DASHBOARD') await expect.poll(lastCalls, { intervals: [25] }).toBeGreaterThan(before);
    await this.page.waitForFunction(`!document.querySelector('[data-testid^=screen-Dashboard][aria-busy=true]')`);
    return session;
  }

  /** Navigates as the app would. A tab is reached through its host: `go('DASHBOARD', { screen: 'USAGEPLAN' })`. */
  async go(route: RouteName, params?: object) {
    await this.call('navigation.AppRouteNavigate', route, params);
    const isShown = async () =>
      (await this.stack()).at(-1) === route || (await this.call('navigation.AppGetCurrentPage')) === route;
    await expect.poll(isShown, { message: `${route} opens` }).toBe(true);
  }

  /** Dispatches an action or an operation of the action index, and waits for its result. */
  dispatch = <Name extends keyof Actions>(name: Name, ...args: ArgumentsOf<Name>) =>
    this.call('actions.dispatch', name, ...args);

  /** Calls a function that the app offers through `offerControls`, such as "navigation.AppGoBack". */
  async call<Result = unknown>(name: string, ...args: unknown[]): Promise<Result> {
    type Offered = { kelvo?: Record<string, Record<string, (...args: unknown[]) => unknown>> };
    const [group, member] = name.split('.');
    await this.page.waitForFunction(wanted => (globalThis as Offered).kelvo?.[wanted], group, { timeout: 15_000 });
    const result = this.page.evaluate(call => (globalThis as Offered).kelvo?.[call.group][call.member](...call.args), {
      group,
      member,
      args,
    });
    return result as Promise<Result>;
  }

  /** The open stack routes, bottom first. */
  stack = () => this.call<string[]>('navigation.stack');

  expectStack = (...routes: string[]) => expect.poll(this.stack).toEqual(routes);

  expectPage = (route: string) => expect.poll(() => this.call('navigation.AppGetCurrentPage')).toBe(route);

  state = () => this.page.evaluate<RootState>('JSON.parse(JSON.stringify(kelvo.store.getState()))');

  async leaveAndReturn() {
    await this.call('appState.set', 'background');
    await this.call('appState.set', 'active');
  }

  /** Once the page has drawn what the last tap changed: nobody presses back sooner. */
  pressBack = () =>
    this.page.evaluate(
      () =>
        new Promise<void>(resolve => {
          addEventListener('popstate', () => resolve(), { once: true });
          requestAnimationFrame(() => requestAnimationFrame(() => history.back()));
        }),
    );
}
