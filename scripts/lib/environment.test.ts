/*
 * Checks from outside how loading an environment ends a process: by its exit status and by what it
 * writes to stderr.
 */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import local from '@environment';

function load(values: object) {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'environment-'));
  fs.writeFileSync(path.join(folder, 'staging.json'), JSON.stringify(values));
  const script = `require('./environment').loadEnvironment('staging', process.argv[1])`;
  // With -e there is no script file, so the folder arrives as process.argv[1]. The working
  // directory lets './environment' resolve.
  const result = spawnSync(process.execPath, ['-e', script, folder], { cwd: __dirname, encoding: 'utf8' });
  fs.rmSync(folder, { recursive: true });
  return result;
}

it('stops a build and names every key that its environment lacks', () => {
  // JSON.stringify leaves out keys that are undefined, so both are truly absent from the file.
  const { status, stderr } = load({ ...local, URL_API: undefined, ENPOINT_CIAM_REFRESH_TOKEN: undefined });
  expect(status).toBe(1);
  expect(stderr).toContain('staging.json lacks URL_API, ENPOINT_CIAM_REFRESH_TOKEN');
});

it('allows an empty value', () => {
  expect(load({ ...local, X_HEADER_SECRET: '' }).status).toBe(0);
});
