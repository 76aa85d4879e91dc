import { defineConfig } from '@playwright/test';
import { findBrowser, launchArguments } from './scripts/lib/browser';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.journey.ts',
  outputDir: '.cache/journeys',
  fullyParallel: true,
  // A journey also waits, so half of the cores, as is usual, would leave some with nothing to do.
  workers: '75%',
  forbidOnly: Boolean(process.env.CI),
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: [['list'], ['json', { outputFile: '.cache/journeys.json' }]],
  use: {
    // A new context compiles the app anew. The cookies, storage and cache of the last journey are gone in this one too.
    reuseContext: true,
    viewport: { width: 390, height: 844 },
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    // A tap on something that still slides can miss it. Journeys about motion say `test.use(withMotion)`.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser(), args: launchArguments },
  },
});
