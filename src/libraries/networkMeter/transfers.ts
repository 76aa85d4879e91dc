import type { Direction } from './types';

const ROUND_TRIPS = 4;
// Opening a connection takes several round trips, and a poor line is the one worth measuring.
const ROUND_TRIP_TIMEOUT = 6000;
const FIRST_SIZE = 16 * 1024;
const REQUEST_TIME = 1000;

// What one direction may cost the user, in time and in quota.
const STEP_TIME = 5000;
const STEP_BYTES = 5 * 1024 * 1024;

export interface Line {
  server: string;
  /** Ends the transfer that runs, and lets no other begin. */
  signal: AbortSignal;
}

interface Transfer {
  /** Fewer than asked for when the time was up first. */
  bytes: number;
  time: number;
}

/** Not through `http`, which tells nothing of a transfer that did not finish. */
function transfer(direction: Direction, { server, signal }: Line, bytes: number, timeout: number) {
  return new Promise<Transfer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const isUpload = direction === 'UPLOAD';
    let moved = 0;
    const startedAt = Date.now();
    const elapsed = () => Math.max(Date.now() - startedAt, 1);
    const fail = (reason: string) => reject(new Error(reason));
    const giveUp = () => request.abort();
    if (signal.aborted) return fail('The measurement was given up');

    request.open(isUpload ? 'POST' : 'GET', isUpload ? server : `${server}?bytes=${bytes}&at=${startedAt}`);
    request.responseType = 'arraybuffer';
    // An upload tells only what the phone has taken over, so an unfinished one counts for nothing.
    request.onprogress = ({ loaded }) => {
      moved = isUpload ? 0 : loaded;
    };
    const timer = setTimeout(() => {
      resolve({ bytes: moved, time: elapsed() });
      request.abort();
    }, timeout);
    signal.addEventListener('abort', giveUp);
    request.onload = () => {
      // Taken first, since a phone decodes the answer only when it is read.
      const time = elapsed();
      // A line without quota may answer with a page that sells some.
      const isWhole = isUpload || (request.response as ArrayBuffer | null)?.byteLength === bytes;
      if (request.status === 200 && isWhole) resolve({ bytes, time });
      else fail(`The speed test's server answered ${request.status}`);
    };
    request.onerror = () => fail('The line was lost');
    request.onabort = () => fail('The measurement was given up');
    request.onloadend = () => {
      clearTimeout(timer);
      signal.removeEventListener('abort', giveUp);
    };
    if (isUpload) request.setRequestHeader('Content-Type', 'application/octet-stream');
    request.send(isUpload ? 'k'.repeat(bytes) : undefined);
  });
}

/** The shortest of a few round trips, since the first also opens the connection. */
export async function measureLatency(line: Line) {
  let shortest = ROUND_TRIP_TIMEOUT;
  for (let round = 0; round < ROUND_TRIPS; round++) {
    const { time } = await transfer('DOWNLOAD', line, 0, ROUND_TRIP_TIMEOUT);
    if (time >= ROUND_TRIP_TIMEOUT) throw new Error('The line does not answer');
    shortest = Math.min(shortest, time);
  }
  return shortest;
}

/** The best throughput in kilobits per second, of requests that grow with the speed of the line. */
export async function measureThroughput(direction: Direction, line: Line, onProgress: (percent: number) => void) {
  const startedAt = Date.now();
  const elapsed = () => Date.now() - startedAt;
  let moved = 0;
  let best = 0;
  const report = () => onProgress(Math.min(Math.round(100 * Math.max(elapsed() / STEP_TIME, moved / STEP_BYTES)), 100));
  const ticks = setInterval(report, 200);
  try {
    while (elapsed() < STEP_TIME && moved < STEP_BYTES) {
      const size = Math.min(Math.max(best * REQUEST_TIME, FIRST_SIZE), STEP_BYTES - moved);
      const { bytes, time } = await transfer(direction, line, Math.ceil(size), STEP_TIME - elapsed());
      moved += bytes;
      best = Math.max(best, bytes / time);
      report();
    }
  } finally {
    clearInterval(ticks);
  }
  if (best === 0) throw new Error('Nothing came through');
  return best * 8;
}
