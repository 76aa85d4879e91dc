import { test as base, expect } from '@playwright/test';
import type { Backend } from '../../sandbox/server';
import { watchAgreements } from './agreements';
import { App } from './App';
import { startAppBackend } from './backend';
import { watchForFaults } from './faults';

/** Every journey has a backend of its own, which also serves it the app. */
export const test = base.extend<{ backend: Backend; faults: Set<string>; app: App }>({
  // eslint-disable-next-line no-empty-pattern
  backend: async ({}, provide) => {
    const backend = await startAppBackend();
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
