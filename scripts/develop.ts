import { startBackend } from '../sandbox/server';
import { LOCAL_BACKEND_PORT } from '../src/libraries/localBackend/port';
import { run } from './lib/commands';

/** Runs Expo's development server and the local backend, which a phone reaches over the network. A browser needs none. */
export async function main(expoArguments: string[]) {
  const host = expoArguments.includes('--web') ? '127.0.0.1' : '0.0.0.0';
  const backend = await startBackend({ port: LOCAL_BACKEND_PORT, host, log: console.log });
  const { ok } = await run('expo', expoArguments, { show: true });
  await backend.close();
  process.exitCode = ok ? 0 : 1;
}
