import { launchBrowser } from '../lib/browser';
import { buildWeb } from '../lib/webBuild';
import { measureMemory } from './memory';
import type { Finding } from './report';
import { measureRest } from './rest';
import { measureRounds } from './rounds';
import { measureScrolling } from './scrolling';
import { measureStart } from './start';
import { measureTaps } from './taps';

// A phone runs the script as it was compiled at the build, so the browser may add no machine code to the app's memory.
const likeAPhone = '--js-flags=--no-opt --no-maglev --no-sparkplug';

export async function main() {
  console.log('Building the pages…');
  await buildWeb('app');
  const browser = await launchBrowser();
  const findings: Finding[] = [
    await measureStart(browser),
    ...(await measureRounds(browser)),
    ...(await measureTaps(browser)),
    await measureScrolling(browser),
    await measureRest(browser),
  ];
  await browser.close();

  const plainBrowser = await launchBrowser(likeAPhone);
  findings.push(await measureMemory(plainBrowser));
  await plainBrowser.close();

  for (const { what, found, aim, isMet } of findings)
    console.log(`${isMet ? '✓' : '✗'} ${what}: ${found}; aim: ${aim}`);
}
