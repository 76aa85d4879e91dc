import { test as base, expect } from '@playwright/test';
import { startBackend, type Backend } from '../../sandbox/server';
import { servePages } from '../../scripts/lib/pages';
import { buildFolder } from '../../scripts/lib/webBuild';
import { App } from './App';
import { watchForFaults } from './faults';

/** Every journey has a backend of its own, which also serves it the app. */
export const test = base.extend<{ backend: Backend; app: App }>({
  // eslint-disable-next-line no-empty-pattern
  backend: async ({}, provide) => {
    const backend = await startBackend({
      fallback: servePages({ app: buildFolder('app'), gallery: buildFolder('gallery') }),
    });
    await provide(backend);
    await backend.close();
    expect(backend.crashes).toEqual([]);
  },
  app: async ({ page, backend }, provide) => {
    const faults = await watchForFaults(page);
    await provide(new App(page, backend));
    expect([...faults]).toEqual([]);
  },
});

export { expect };
export type { App };
