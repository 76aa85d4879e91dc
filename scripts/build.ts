/*
 * Exports the app for web, Android and iOS into dist, regenerates the native projects and then
 * opens the web export in a real browser. The steps run one after another, and a failing one
 * throws and ends the build.
 */
import fs from 'node:fs';
import path from 'node:path';
import { startBackend } from '../sandbox/server';
import { launchBrowser } from './lib/browser';
import { expo, root } from './lib/commands';
import { servePages } from './lib/pages';

const dist = path.join(root, 'dist');

async function openOnce(folder: string) {
  const backend = await startBackend({ fallback: servePages({ app: folder }) });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    const errors: Error[] = [];
    // Listens before the page is opened, so errors thrown during loading are caught too.
    page.on('pageerror', error => errors.push(error));
    await page.goto(`${backend.origin}/app`);
    // An empty shell is not enough: the wait ends when the app shows some text that is not blank.
    await page.getByTestId('app').getByText(/\S/).first().waitFor();
    if (errors.length > 0) throw errors[0];
  } finally {
    await browser.close();
    await backend.close();
  }
}

/** Builds everything we ship for the environment that KELVO_ENV names. */
export async function main() {
  fs.rmSync(dist, { recursive: true, force: true });
  for (const platform of ['web', 'android', 'ios']) {
    await expo(['export', '--platform', platform, '--output-dir', path.join(dist, platform)]);
    console.log(`✓ dist/${platform}`);
  }

  await expo(['prebuild', '--clean', '--no-install'], { EXPO_NO_GIT_STATUS: '1' });
  console.log('✓ android/ and ios/');

  await openOnce(path.join(dist, 'web'));
  console.log('✓ the built browser app opens');
}
