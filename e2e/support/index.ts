import { test as base, expect } from '@playwright/test';
import type { Backend } from '../../sandbox/server';
import { watchAgreements } from './agreements';
import { App } from './App';
import { startAppBackend } from './backend';
import { watchForFaults } from './faults';

/** The browser keeps what it has compiled for an address, so a worker's journeys share one. */
let port: number | undefined;

/** Every journey has a backend of its own, which also serves it the app. */
export const test = base.extend<{ backend: Backend; faults: Set<string>; app: App }>({
  // `reuseContext` leaves these as a journey has left them.
  context: async ({ context }, provide) => {
    await provide(context);
    await context.setOffline(false);
    await context.clearPermissions();
    await context.pages()[0]?.mouse.up();
  },
  // What the page showed last is gone once there is a `page`. It would go on to ask the new backend.
  backend: async ({ page: _ }, provide) => {
    const backend = await startAppBackend(port).catch(() => startAppBackend());
    port = Number(new URL(backend.origin).port);
    await provide(backend);
    await backend.close();
    expect(backend.crashes).toEqual([]);
  },
  faults: ({ page }, provide) => watchForFaults(page).then(provide),
  app: async ({ page, backend, faults }, provide) => {
    const findUnseenCharges = await watchAgreements(page, backend);
    await provide(new App(page, backend));
    expect([...faults]).toEqual([]);
    expect(await findUnseenCharges(), 'payments of an amount that the user has not seen').toEqual([]);
  },
});

export const withMotion = { contextOptions: { reducedMotion: 'no-preference' } } as const;

export { expect };
export type { App };
