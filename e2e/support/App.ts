import { expect, type Page } from '@playwright/test';
import type { RootState } from '../../src/store/types';
import { demoNumbers } from '../../sandbox/demoAccounts';
import type { Backend } from '../../sandbox/server';
import { storeSession } from './session';

/** What the browser's stand-ins start from: `platform`, `build` (values over the environment's) and their own settings. */
export type Setup = Record<string, unknown>;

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

  async open(setup: Setup = {}, path = '/app') {
    await this.page.addInitScript(given => Object.assign(globalThis, { kelvoSetup: given }), setup);
    await this.page.goto(this.origin + path);
  }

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

  pressBack = () =>
    this.page.evaluate(
      () =>
        new Promise<void>(resolve => {
          addEventListener('popstate', () => resolve(), { once: true });
          history.back();
        }),
    );
}
