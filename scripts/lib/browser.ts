/*
 * Finds a Chromium or Chrome on this machine, installs one if there is none, and launches it with
 * arguments that cut background work. Callers can go straight to launchBrowser, which makes sure
 * of a browser first.
 */
import fs from 'node:fs';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { run } from './commands';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const unwantedFeatures = [
  // Even headless, every window loads its address bar's pages and a spare renderer: two seconds of processor time.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'InitialWebUI',
  'WebUIReloadButton',
  'PreloadTopChromeWebUI',
  'SpareRendererForSitePerProcess',
  // Playwright turns these off, but the browser reads only the last list.
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'LensOverlay',
  'MediaRouter',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
  'OptimizationHints',
  'NetworkTimeServiceQuerying',
  'AimEnabled',
  'PreconnectToSearch',
];

/**
 * Arguments added by a caller follow these. A second --disable-features among them would replace
 * this list, not extend it.
 */
export const launchArguments = [
  '--disable-gpu',
  '--disable-quic',
  '--disable-background-networking',
  `--disable-features=${unwantedFeatures.join(',')}`,
];

export function findBrowser() {
  // PATH is searched folder by folder, and within a folder in the order of the names.
  const onPath = (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder: string) => names.map(name => path.join(folder, name)));
  // The first file that exists wins, so KELVO_BROWSER goes before any installed browser. If it is
  // unset or names no existing file, the search moves on.
  return [
    process.env.KELVO_BROWSER,
    ...onPath,
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    chromium.executablePath(),
  ].find(file => file && fs.existsSync(file));
}

export async function ensureBrowser() {
  // The system's package manager needs root, and getuid does not exist on Windows, where this step
  // is skipped.
  if (!findBrowser() && process.getuid?.() === 0) {
    console.log('Installing Chromium…');
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '--yes', 'chromium'], { env: { DEBIAN_FRONTEND: 'noninteractive' } });
  }
  // A failed command does not throw but resolves with ok set to false, so the search is repeated
  // after each attempt to see whether it helped.
  if (!findBrowser()) await run('playwright', ['install', 'chromium'], { show: true });

  const found = findBrowser();
  if (found) return found;
  throw new Error('No browser found. Install Chromium or Chrome, or set KELVO_BROWSER to its program file.');
}

export const launchBrowser = async (...more: string[]) =>
  chromium.launch({ executablePath: await ensureBrowser(), args: [...launchArguments, ...more] });
