import type { RequestListener } from 'node:http';
import { guide } from '../sandbox/demoGuide';
import { startBackend } from '../sandbox/server';
import { LOCAL_BACKEND_PORT } from '../src/libraries/localBackend/port';
import { servePages } from './lib/pages';
import { buildFolder, buildWeb } from './lib/webBuild';

export async function main() {
  await buildWeb('app');

  let gallery: Promise<void> | undefined;
  const messages: string[] = [];
  const pages = servePages({ app: buildFolder('app'), gallery: buildFolder('gallery') }, page =>
    page === 'gallery' ? (gallery ??= buildWeb('gallery')) : undefined,
  );

  const fallback: RequestListener = (request, response) =>
    request.url === '/guide'
      ? response.end(JSON.stringify({ ...guide(backend.world), messages: messages.slice(0, 3) }))
      : pages(request, response);

  function log(line: string) {
    console.log(line);
    if (/\bcode\b/.test(line)) messages.unshift(line);
  }

  const startOn = (port: number) => startBackend({ port, fallback, log });
  const chosenPort = process.env.PORT;
  const backend = chosenPort
    ? await startOn(Number(chosenPort))
    : await startOn(LOCAL_BACKEND_PORT).catch(() => startOn(0));
  console.log(`Open ${backend.origin}`);
}
