import { startBackend } from '../../sandbox/server';
import { servePages } from '../../scripts/lib/pages';
import { buildFolder } from '../../scripts/lib/webBuild';

/** A page of the app's origin, from which its storage can be written while no app runs. */
export const EMPTY_PAGE = '/empty';

/** A backend that also serves the built pages. */
export function startAppBackend(port?: number) {
  const pages = servePages({ app: buildFolder('app'), gallery: buildFolder('gallery') });
  return startBackend({
    port,
    fallback: (request, response) =>
      request.url === EMPTY_PAGE
        ? response.writeHead(200, { 'Content-Type': 'text/html' }).end('<link rel="icon" href="data:,">')
        : pages(request, response),
  });
}
