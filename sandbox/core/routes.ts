import { bases, endpoints, type OperationName } from '../../src/api/endpoints';
import { pathOf, settings } from './settings';

// These have no path in the app: it calls whatever address an earlier answer handed over.
const handedOver: { [Name in OperationName]?: string } = {
  getPaymentUrl: `${pathOf('URL_API')}/pay`,
  postPaymentUrl: `${pathOf('URL_API')}/pay`,
  leaPaymentPay: `${pathOf('URL_API')}/wallet-pay`,
  leaPaymentLink: `${pathOf('URL_API')}/wallet-link`,
  getCiamTokenId: pathOf('URL_REDIRECT_CIAM'),
  getCiamAccessToken: `${pathOf('URL_CIAM')}/access-token`,
};

export function pathOfOperation(operation: OperationName) {
  const { base, key } = endpoints[operation];
  return handedOver[operation] ?? pathOf(bases[base]) + (key ? `/${settings[key]}` : '');
}

/** Some operations are two names for one route, which a server cannot tell apart. */
export function routeOf(operation: OperationName) {
  const { method, query = '' } = endpoints[operation];
  return `${method} ${pathOfOperation(operation)}${query}`;
}

const longestFirst = (Object.keys(endpoints) as OperationName[]).sort((a, b) => routeOf(b).length - routeOf(a).length);

export function findOperation(method: string, url: string) {
  const asked = `${method} ${url}`;
  const operation = longestFirst.find(name => {
    const route = routeOf(name);
    return asked.startsWith(route) && /^([/?&]|$)/.test(asked.slice(route.length));
  });
  if (!operation) return undefined;
  return { operation, path: decodeURIComponent(url.split('?')[0].slice(pathOfOperation(operation).length + 1)) };
}

/** The values of a pattern's ":names", when the request is for that page. */
export function matchPage(pattern: string, method: string, url: string) {
  const wanted = (pattern.startsWith('/') ? `GET ${pattern}` : pattern).split('/');
  const given = `${method} ${url.split('?')[0]}`.split('/');
  const isName = (segment: string) => segment.startsWith(':');
  if (wanted.length !== given.length) return undefined;
  if (!wanted.every((segment, index) => isName(segment) || segment === given[index])) return undefined;
  return Object.fromEntries(
    wanted.flatMap((segment, index) => (isName(segment) ? [[segment.slice(1), decodeURIComponent(given[index])]] : [])),
  );
}
