import { startBackend } from '../sandbox/server';
import { LOCAL_BACKEND_PORT } from '../src/libraries/localBackend/port';
import { run } from './lib/commands';

/** Runs Expo's development server, with the local backend where a phone on the same network can reach it. */
export async function main(expoArguments: string[]) {
  const backend = await startBackend({ port: LOCAL_BACKEND_PORT, host: '0.0.0.0', log: console.log });
  const { ok } = await run('expo', expoArguments, { show: true });
  await backend.close();
  process.exitCode = ok ? 0 : 1;
}
