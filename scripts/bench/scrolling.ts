/*
 * Measures how heavy it is to scroll a long transaction history. The demo account's past is padded
 * to 1000 rows and fetched into the list, and tracing starts after that, so loading stays out of
 * the figures. While the mouse wheel turns, the trace records the main thread's tasks and a count
 * after each step keeps the highest number of mounted rows. The finding is met when both figures
 * keep their limits.
 */
import type { Browser } from '@playwright/test';
import { demoNumbers } from '../../sandbox/demoAccounts';
import { pastOf } from '../../sandbox/features/history/past';
import { onNewPhone } from './phone';
import type { Finding } from './report';

const ROWS = 1000;
const LONGEST_TASK = 50;
const MOST_MOUNTED = 100;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  tdur?: number;
  args: { name?: string };
}

/** In milliseconds of processor time, so that a busy machine counts for nothing. */
function longestTask(trace: Buffer) {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  // Thread ids may repeat between processes, so a main thread is known by the pair, such as
  // "12/1".
  const pages = new Set(
    traceEvents
      .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
      .map(({ pid, tid }) => `${pid}/${tid}`),
  );
  // Trace times are microseconds: a tdur of 12500 becomes 12.5 ms. An event without one counts as
  // 0.
  const times = traceEvents.filter(({ pid, tid }) => pages.has(`${pid}/${tid}`)).map(({ tdur = 0 }) => tdur / 1000);
  return times.reduce((longest, time) => Math.max(longest, time), 0);
}

export const measureScrolling = (browser: Browser): Promise<Finding> =>
  onNewPhone(browser, async ({ app, page, backend }) => {
    const past = pastOf(backend.accounts.get(demoNumbers.active));
    const oldest = past[past.length - 1];
    // The backend's own array grows here, so it needs at least one row to copy. Each copy gets its
    // own orderId and an earlier time than the one before, which keeps the order.
    for (let row = past.length; row < ROWS; row++) {
      past.push({ ...oldest, orderId: `KV-${row}`, at: oldest.at - row * 3_600_000 });
    }
    await app.signIn();
    await app.go('LASTACTIVITY');
    const list = page.getByTestId('TransactionMonths');
    await list.waitFor();
    await app.dispatch('getTransactionHistory', { params: { per_page: ROWS, page: 1 } });
    await page.waitForTimeout(1000);

    await list.hover();
    await browser.startTracing(page, { categories: ['toplevel', '__metadata'] });
    let mounted = 0;
    // Sixty steps of 600 pixels ask for 36,000 pixels in all, with a pause after each for the list
    // to mount and unmount rows.
    for (let step = 0; step < 60; step++) {
      await page.mouse.wheel(0, 600);
      await page.waitForTimeout(50);
      mounted = Math.max(mounted, await list.getByTestId(/^TransactionKV-/).count());
    }
    const longest = longestTask(await browser.stopTracing());
    return {
      what: `scrolling a history of ${ROWS} rows`,
      found: `longest task ${Math.round(longest)} ms, ${mounted} rows mounted`,
      aim: `no task over ${LONGEST_TASK} ms, under ${MOST_MOUNTED} rows`,
      isMet: longest <= LONGEST_TASK && mounted < MOST_MOUNTED,
    };
  });
