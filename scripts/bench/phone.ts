import type { Browser, CDPSession, Page } from '@playwright/test';
import { App } from '../../e2e/support/App';
import { startAppBackend } from '../../e2e/support/backend';
import type { Backend } from '../../sandbox/server';

export interface Phone {
  app: App;
  page: Page;
  backend: Backend;
  devTools: CDPSession;
}

/** Each measurement starts on a new phone with a backend of its own, as a journey does. */
export async function onNewPhone<Found>(browser: Browser, measure: (phone: Phone) => Promise<Found>) {
  const backend = await startAppBackend();
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(60_000);
  // The compiler that runs our scripts puts calls of it into functions that are meant for the page.
  await context.addInitScript('globalThis.__name = value => value');
  try {
    const page = await context.newPage();
    return await measure({ app: new App(page, backend), page, backend, devTools: await context.newCDPSession(page) });
  } finally {
    await context.close();
    await backend.close();
  }
}

export async function usedMemory({ devTools }: Pick<Phone, 'devTools'>) {
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize;
}
