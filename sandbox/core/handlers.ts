import type { OperationName } from '../../src/api/endpoints';
import { checkAccess, type Access } from './access';
import { json, refuse } from './replies';
import { matchPage, routeOf } from './routes';
import type { Call, Feature } from './types';

const accesses: Access[] = ['signedIn', 'guests', 'open'];

export function gatherHandlers(features: Feature[]) {
  const byRoute = new Map<string, { access: Access; handle: (call: Call) => unknown }>();
  for (const feature of features) {
    for (const access of accesses) {
      for (const [operation, handle] of Object.entries(feature[access] ?? {})) {
        const route = routeOf(operation as OperationName);
        if (byRoute.has(route)) throw new Error(`Two handlers for ${operation} (${route})`);
        byRoute.set(route, { access, handle: handle as (call: Call) => unknown });
      }
    }
  }
  const pages = features.flatMap(feature => Object.entries(feature.pages ?? {}));
  const repeated = pages.map(([pattern]) => pattern).find((pattern, index, all) => all.indexOf(pattern) !== index);
  if (repeated) throw new Error(`Two handlers for the page ${repeated}`);

  return {
    handle(operation: OperationName, call: Call) {
      const handler = byRoute.get(routeOf(operation));
      if (!handler) return json(refuse(`The local backend has no handler for ${operation}`), 501);
      checkAccess(handler.access, call);
      return handler.handle(call);
    },

    findPage(method: string, url: string) {
      for (const [pattern, handle] of pages) {
        const params = matchPage(pattern, method, url);
        if (params) return { handle, params };
      }
      return undefined;
    },
  };
}
