import { startBackend } from '../sandbox/server';
import { LOCAL_BACKEND_PORT } from '../src/libraries/localBackend/port';
import { servePages } from './lib/pages';
import { buildFolder, buildWeb } from './lib/webBuild';

export async function main() {
  await buildWeb('app');

  let gallery: Promise<void> | undefined;
  const fallback = servePages({ app: buildFolder('app'), gallery: buildFolder('gallery') }, page =>
    page === 'gallery' ? (gallery ??= buildWeb('gallery')) : undefined,
  );

  const startOn = (port: number) => startBackend({ port, fallback, log: console.log });
  const chosenPort = process.env.PORT;
  const backend = chosenPort
    ? await startOn(Number(chosenPort))
    : await startOn(LOCAL_BACKEND_PORT).catch(() => startOn(0));
  console.log(`Open ${backend.origin}`);
}
