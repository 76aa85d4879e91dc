import { spawn } from 'node:child_process';
import path from 'node:path';
import { loadEnvironment } from './environment';

export const root = path.join(__dirname, '..', '..');

export interface Outcome {
  ok: boolean;
  output: string;
}

/** Runs a command of an installed package. Its output is collected unless `show` is set. */
export function run(command: string, args: string[], { env = {}, show = false } = {}): Promise<Outcome> {
  const PATH = [path.join(root, 'node_modules', '.bin'), process.env.PATH].join(path.delimiter);
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', PATH, ...env },
    stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    shell: process.platform === 'win32',
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', chunk => (output += chunk));
  return new Promise(resolve => {
    child.on('error', error => resolve({ ok: false, output: error.message }));
    child.on('close', status => resolve({ ok: status === 0, output }));
  });
}

export async function expo(args: string[], env: Record<string, string> = {}) {
  // Expo would stop too, but with the key's name buried in a stack trace.
  loadEnvironment();
  const { ok, output } = await run('expo', args, { env: { CI: '1', EXPO_OFFLINE: '1', ...env } });
  if (!ok) throw new Error(`expo ${args.join(' ')} failed:\n${output}`);
}
