import { useSyncExternalStore } from 'react';
import { watchRequests, type RequestEvent } from '@/api/requestLog';
import { build } from '@/config/build';

const KEPT_REQUESTS = 200;

const knownSegments = new Set(
  Object.entries(build)
    .filter(([name]) => /URL|POINT_/.test(name))
    .flatMap(([, value]) => value.split('/')),
);

/** A path can end in a token, a code or a number, so only what the configuration itself spells out is shown. */
export const maskAddress = (address: string) =>
  address
    .split('/')
    .map((segment, index) => (index <= 2 || knownSegments.has(segment) ? segment : '•••'))
    .join('/');

let requests: RequestEvent[] = [];

const subscribe = (onChange: () => void) =>
  watchRequests(event => {
    const others = requests.filter(({ id }) => id !== event.id);
    requests = [{ ...event, url: maskAddress(event.url) }, ...others]
      .sort((a, b) => b.id - a.id)
      .slice(0, KEPT_REQUESTS);
    onChange();
  });

/** Newest first. Requests are logged while a component uses this. */
export const useNetworkLog = () => useSyncExternalStore(subscribe, () => requests);
