import type { Direction } from './types';

const ROUND_TRIPS = 4;
const ROUND_TRIP_TIMEOUT = 3000;
const FIRST_SIZE = 16 * 1024;
const REQUEST_TIME = 1000;

// What one direction may cost the user, in time and in quota.
const STEP_TIME = 5000;
const STEP_BYTES = 5 * 1024 * 1024;

interface Transfer {
  /** Fewer than asked for when the time was up first. */
  bytes: number;
  time: number;
}

/** Not through `http`, which tells nothing of a transfer that did not finish. */
function transfer(direction: Direction, server: string, bytes: number, timeout: number) {
  return new Promise<Transfer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const isUpload = direction === 'UPLOAD';
    let moved = 0;
    const startedAt = Date.now();
    const end = (count: number) => resolve({ bytes: count, time: Math.max(Date.now() - startedAt, 1) });

    request.open(isUpload ? 'POST' : 'GET', isUpload ? server : `${server}?bytes=${bytes}&at=${startedAt}`);
    request.responseType = 'arraybuffer';
    // An upload tells only what the phone has taken over, so an unfinished one counts for nothing.
    request.onprogress = ({ loaded }) => {
      moved = isUpload ? 0 : loaded;
    };
    const timer = setTimeout(() => {
      end(moved);
      request.abort();
    }, timeout);
    request.onload = () => {
      clearTimeout(timer);
      if (request.status === 200) end(bytes);
      else reject(new Error(`The speed test's server answered ${request.status}`));
    };
    request.onerror = () => {
      clearTimeout(timer);
      reject(new Error('The line was lost'));
    };
    if (isUpload) request.setRequestHeader('Content-Type', 'application/octet-stream');
    request.send(isUpload ? 'k'.repeat(bytes) : undefined);
  });
}

/** The shortest of a few round trips, since the first also opens the connection. */
export async function measureLatency(server: string) {
  let shortest = ROUND_TRIP_TIMEOUT;
  for (let round = 0; round < ROUND_TRIPS; round++) {
    const { time } = await transfer('DOWNLOAD', server, 0, ROUND_TRIP_TIMEOUT);
    if (time >= ROUND_TRIP_TIMEOUT) throw new Error('The line does not answer');
    shortest = Math.min(shortest, time);
  }
  return shortest;
}

interface Watch {
  isWanted: () => boolean;
  onProgress: (percent: number) => void;
}

/** The best throughput in kilobits per second, of requests that grow with the speed of the line. */
export async function measureThroughput(direction: Direction, server: string, { isWanted, onProgress }: Watch) {
  const startedAt = Date.now();
  const elapsed = () => Date.now() - startedAt;
  let moved = 0;
  let best = 0;
  const report = () => onProgress(Math.min(Math.round(100 * Math.max(elapsed() / STEP_TIME, moved / STEP_BYTES)), 100));
  const ticks = setInterval(report, 200);
  try {
    while (isWanted() && elapsed() < STEP_TIME && moved < STEP_BYTES) {
      const size = Math.min(Math.max(best * REQUEST_TIME, FIRST_SIZE), STEP_BYTES - moved);
      const { bytes, time } = await transfer(direction, server, Math.ceil(size), STEP_TIME - elapsed());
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
