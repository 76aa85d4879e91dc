import { ensureBrowser } from './lib/browser';
import { run } from './lib/commands';
import { buildWeb } from './lib/webBuild';

export async function runJourneys(playwrightArguments: string[]) {
  await ensureBrowser();
  await buildWeb('app');
  await buildWeb('gallery');
  return run('playwright', ['test', ...playwrightArguments], { show: true });
}

export async function main(playwrightArguments: string[]) {
  process.exitCode = (await runJourneys(playwrightArguments)).ok ? 0 : 1;
}
