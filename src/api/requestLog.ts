import { withoutQuery } from '@/utils/addresses';
import type { Method } from './types';

/** Holds no header, body or query. */
export interface RequestEvent {
  /** The same for all events of one request. */
  id: number;
  step: 'REQ' | 'RESPFORMAT' | 'RESPERR';
  method: Method;
  url: string;
  httpStatus?: number;
  elapsed: number;
}

const watchers = new Set<(event: RequestEvent) => void>();
let lastId = 0;

/** For development tools. Lasts until the function that it returns is called. */
export function watchRequests(watcher: (event: RequestEvent) => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export function startTrace(method: Method, address: string) {
  const request = { id: ++lastId, method, url: withoutQuery(address) };
  const startedAt = Date.now();
  return (step: RequestEvent['step'], httpStatus?: number) => {
    if (process.env.NODE_ENV === 'development') console.log(`${step}-${method}-${request.url}`);
    for (const watcher of watchers) watcher({ ...request, step, httpStatus, elapsed: Date.now() - startedAt });
  };
}
