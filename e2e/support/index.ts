import { test as base, expect } from '@playwright/test';
import type { Backend } from '../../sandbox/server';
import { paysUnseen, watchAgreements } from './agreements';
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
  app: async ({ page, backend, faults }, provide, { annotations }) => {
    const findUnseenCharges = await watchAgreements(page, backend);
    await provide(new App(page, backend));
    expect([...faults]).toEqual([]);
    const isKnown = annotations.some(({ type }) => type === paysUnseen.annotation.type);
    const unseen = await findUnseenCharges();
    if (!isKnown) expect(unseen, 'payments of an amount that the user has not seen').toEqual([]);
  },
});

export const withMotion = { contextOptions: { reducedMotion: 'no-preference' } } as const;

export { expect };
export type { App };
