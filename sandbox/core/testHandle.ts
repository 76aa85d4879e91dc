import type { OperationName } from '../../src/api/endpoints';
import type { Failure } from './failures';
import { routeOf } from './routes';
import type { Received } from './types';

export type Recorded = Received & { operation: OperationName };

const KEPT_REQUESTS = 2000;

/** What was asked of a backend, and what a test wants it to get wrong. */
export function createTestHandle() {
  const received: Recorded[] = [];
  const planned = new Set<{ operation?: OperationName; failure: Failure; times: number }>();
  const isSame = (a: OperationName, b: OperationName) => routeOf(a) === routeOf(b);

  function fail(operation: OperationName | undefined, failure: Failure, times = Infinity) {
    const plan = { operation, failure, times };
    planned.add(plan);
    return () => void planned.delete(plan);
  }

  return {
    /** Notes a request and answers the failure that is planned for it, the oldest first. */
    admit(request: Recorded): Failure {
      if (received.push(request) > KEPT_REQUESTS) received.shift();
      const plan = [...planned].find(({ operation }) => !operation || isSame(operation, request.operation));
      if (plan && --plan.times === 0) planned.delete(plan);
      return plan?.failure ?? {};
    },

    /** Lasts until the function that it returns is called. */
    fail: (operation: OperationName, failure: Failure) => fail(operation, failure),

    failAll: (failure: Failure) => fail(undefined, failure),

    failOnce: (operation: OperationName, failure: Failure) => fail(operation, failure, 1),

    /** Holds the next answer back until the function that it returns is called. */
    hold(operation: OperationName, failure: Failure = {}) {
      let release = () => {};
      fail(operation, { ...failure, delay: new Promise<void>(resolve => (release = resolve)) }, 1);
      return release;
    },

    /** Oldest first. */
    requests: (operation?: OperationName) =>
      received.filter(request => !operation || isSame(operation, request.operation)),
  };
}
