import { test as base, expect } from '@playwright/test';
import type { Backend } from '../../sandbox/server';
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
    await provide(new App(page, backend));
    expect([...faults]).toEqual([]);
  },
});

export const withMotion = { contextOptions: { reducedMotion: 'no-preference' } } as const;

export { expect };
export type { App };
