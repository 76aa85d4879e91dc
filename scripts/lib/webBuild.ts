import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { expo, root } from './commands';

export type Entry = 'app' | 'gallery';

const shared = [
  'src',
  'public',
  'environments',
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
];
const sources: Record<Entry, string[]> = {
  app: shared,
  gallery: [...shared, 'gallery'],
};

const filesOf = (place: string): string[] =>
  fs.statSync(place).isDirectory() ? fs.readdirSync(place).flatMap(name => filesOf(path.join(place, name))) : [place];

function fingerprint(entry: Entry) {
  const hash = createHash('sha256').update(process.env.KELVO_ENV ?? '');
  for (const file of sources[entry].flatMap(place => filesOf(path.join(root, place)))) {
    if (!/\.(test\.tsx?|md)$/.test(file)) hash.update(file).update(fs.readFileSync(file));
  }
  return hash.digest('hex');
}

export const buildFolder = (entry: Entry) => path.join(root, '.cache', 'web', entry);

/** Builds for the browser, unless nothing has changed since the last time. */
export async function buildWeb(entry: Entry) {
  const folder = buildFolder(entry);
  const receipt = `${folder}.built-from`;
  const wanted = fingerprint(entry);
  if (fs.existsSync(receipt) && fs.readFileSync(receipt, 'utf8') === wanted) return;

  console.log(`Building the ${entry} page…`);
  fs.rmSync(receipt, { force: true });
  await expo(['export', '--platform', 'web', '--output-dir', folder], { KELVO_ENTRY: entry });
  fs.writeFileSync(receipt, wanted);
}
