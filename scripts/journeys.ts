/*
 * Builds the pages that the browser tests need and runs the tests with the arguments given. The
 * gallery is built as well unless the chosen test files show that they do without it.
 */
import fs from 'node:fs';
import { ensureBrowser } from './lib/browser';
import { run } from './lib/commands';
import { buildWeb } from './lib/webBuild';

/** Only a choice of files by path can rule the gallery out. */
function needsGallery(playwrightArguments: string[]) {
  // Drops a line number: "e2e/shop.journey.ts:12" becomes "e2e/shop.journey.ts". A part of a path,
  // such as "e2e/shop", chooses the files whose path contains it.
  const paths = playwrightArguments.filter(given => given.startsWith('e2e/')).map(given => given.split(':')[0]);
  const chosen = fs
    .readdirSync('e2e', { recursive: true, encoding: 'utf8' })
    .map(name => `e2e/${name}`)
    .filter(file => file.endsWith('.journey.ts') && paths.some(given => file.includes(given)));
  // When no file was chosen by path, any test may run, so the gallery is needed.
  return chosen.length === 0 || chosen.some(file => fs.readFileSync(file, 'utf8').includes('/gallery'));
}

export async function buildPages(playwrightArguments: string[] = []) {
  await buildWeb('app');
  if (needsGallery(playwrightArguments)) await buildWeb('gallery');
}

export async function runJourneys(playwrightArguments: string[]) {
  await ensureBrowser();
  await buildPages(playwrightArguments);
  return run('playwright', ['test', ...playwrightArguments], { show: true });
}

export async function main(playwrightArguments: string[]) {
  process.exitCode = (await runJourneys(playwrightArguments)).ok ? 0 : 1;
}
