/*
 * Compares a cold start of the app with that of a blank page. Both are exported as web builds,
 * served by one backend and opened in turn for nine rounds. Each opening yields the drawing times
 * of two screens, the memory in use and the modules that had run by the first screen. The medians
 * and script sizes are printed as a table for reading, while the returned finding judges just the
 * number of the app's own modules that ran early.
 */
import fs from 'node:fs';
import path from 'node:path';
import type { Browser } from '@playwright/test';
import { startBackend } from '../../sandbox/server';
import { expo, root } from '../lib/commands';
import { servePages } from '../lib/pages';
import { median, megabytes, milliseconds, type Finding } from './report';

const ROUNDS = 9;
const SPLASH_WAIT = 1500;
const MOST_MODULES = 280;

/**
 * The screens that mark a start's beginning and end. The blank page has one screen for both, and
 * the app's wait is taken off its last time so that the splash's fixed delay does not count.
 */
const subjects = {
  blank: { first: 'Blank', last: 'Blank', wait: 0 },
  app: { first: 'SplashScreen', last: 'Onboarding', wait: SPLASH_WAIT },
};

type Subject = keyof typeof subjects;
type Drawn = { time: number; modules: number[] };

const folderOf = (subject: Subject) => path.join(root, '.cache', 'bench', subject);

async function build(subject: Subject) {
  const folder = folderOf(subject);
  const list = `${folder}.modules.json`;
  await expo(['export', '--platform', 'web', '--output-dir', folder], {
    KELVO_ENTRY: subject,
    KELVO_MODULE_LIST: list,
  });

  const scripts = path.join(folder, '_expo', 'static', 'js', 'web');
  const sizes = fs.readdirSync(scripts).map(name => [name, fs.statSync(path.join(scripts, name)).size] as const);
  const sum = (some: typeof sizes) => some.reduce((total, [, size]) => total + size, 0);
  const page = fs.readFileSync(path.join(folder, 'index.html'), 'utf8');
  // The export writes this list, which maps module ids to file paths. The ids are compared later
  // with those that the page reports.
  const files: Record<number, string> = JSON.parse(fs.readFileSync(list, 'utf8'));
  // A script counts towards the start when index.html mentions its file name; the others count in
  // the full size alone. Own modules are the .ts and .tsx files under src/.
  return {
    size: sum(sizes),
    sizeAtStart: sum(sizes.filter(([name]) => page.includes(name))),
    ownModules: Object.keys(files)
      .map(Number)
      .filter(id => /^src\/.*\.tsx?$/.test(files[id])),
  };
}

async function startOnce(browser: Browser, origin: string, subject: Subject) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  // The probe has to be in place before the page's scripts run, so it is added before the page is
  // opened.
  await page.addInitScript({ path: path.join(__dirname, 'probe.js') });
  await page.goto(`${origin}/${subject}`);
  // Polling every 200 ms does not blur the result, because the time is read from what the page
  // itself stored.
  const drawn = async (screen: string) =>
    (await (await page.waitForFunction(`bench['screen-${screen}']`, null, { polling: 200 })).jsonValue()) as Drawn;

  const { first, last, wait } = subjects[subject];
  const [firstDrawn, lastDrawn] = [await drawn(first), await drawn(last)];
  const devtools = await page.context().newCDPSession(page);
  // Garbage is collected first, so the heap figure covers what is still in use and not what
  // happened to await collection.
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await page.close();
  // With a wait of 1500, a last screen drawn at 2100 ms counts as 600 ms.
  return { first: firstDrawn.time, last: lastDrawn.time - wait, memory: usedSize, modules: firstDrawn.modules };
}

/** Prints how the app's start compares with a blank page's. */
export async function measureStart(browser: Browser): Promise<Finding> {
  const builds = { blank: await build('blank'), app: await build('app') };

  const backend = await startBackend({ fallback: servePages({ blank: folderOf('blank'), app: folderOf('app') }) });
  const starts: Record<Subject, Awaited<ReturnType<typeof startOnce>>[]> = { blank: [], app: [] };
  for (let round = 0; round < ROUNDS; round++) {
    // The two subjects alternate within a round, so a machine that slows down over time burdens
    // both alike.
    for (const subject of ['blank', 'app'] as const)
      starts[subject].push(await startOnce(browser, backend.origin, subject));
  }
  await backend.close();

  // The ratio is the app's value over the blank page's: 300 against 200 shows as 1.50.
  const row = (value: (subject: Subject) => number, show: (value: number) => string) => ({
    'blank page': show(value('blank')),
    Kelvo: show(value('app')),
    ratio: (value('app') / value('blank')).toFixed(2),
  });
  const typical = (field: 'first' | 'last' | 'memory') => (subject: Subject) =>
    median(starts[subject].map(start => start[field]));

  console.log(`Medians of ${ROUNDS} cold starts:`);
  console.table({
    'first screen drawn': row(typical('first'), milliseconds),
    'welcome page drawn, less the splash’s wait': row(typical('last'), milliseconds),
    'script loaded at start': row(subject => builds[subject].sizeAtStart, megabytes),
    'script in all': row(subject => builds[subject].size, megabytes),
    'memory after start': row(typical('memory'), megabytes),
  });

  const { ownModules } = builds.app;
  // The first round's list is enough for the count. It was taken when the splash screen was drawn,
  // so modules that run later are not in it.
  const ran = ownModules.filter(id => starts.app[0].modules.includes(id)).length;
  return {
    what: 'the app’s own modules that run before the first screen',
    found: `${ran} of ${ownModules.length}`,
    aim: `at most ${MOST_MODULES}`,
    isMet: ran <= MOST_MODULES,
  };
}
