/*
 * Runs the artwork build: it picks the wanted groups or single pictures, encodes them to files,
 * and adds a contact sheet for each group drawn. `main` checks the names first, then draws group
 * by group, rewrites the registries and finally makes the font and the mission media if asked.
 * `filesOf` is used for drawing and for the registries alike, which keeps file names and
 * registered names in step.
 */
import fs from 'node:fs';
import path from 'node:path';
import type { Picture } from './canvas';
import { catalogueMedia } from './catalogueMedia';
import { communityMedia } from './communityMedia';
import { contentIcons } from './contentIcons';
import { buildFont, fontFamily } from './font';
import { helpMedia } from './helpMedia';
import { homeMedia } from './homeMedia';
import { launcher } from './launcher';
import { pictureGroups } from './pictures';
import { writeGlyphs, writeRegistry } from './registries';
import { encode } from './render';
import { loyaltyMedia } from './loyaltyMedia';
import { sandboxMedia } from './sandboxMedia';
import { writeContactSheet } from './sheets';
import { writeMissionMedia } from './missionMedia';
import { voucherMedia } from './voucherMedia';

type Table = Record<string, Picture>;

const cache = '.cache/artwork';
const assets = 'src/assets';

/** Key → file. Keys that share a picture share the file of the first. */
function filesOf(table: Table) {
  const entries = Object.entries(table);
  return Object.fromEntries(
    entries.map(([key, source]) => {
      // Compares by identity, so only keys holding the very same object share a file. An entry at
      // least finds itself; the fallback satisfies the type checker.
      const [first] = entries.find(([, other]) => other === source) ?? [key];
      return [key, `${first}.${source.frames ? 'gif' : 'png'}`];
    }),
  );
}

async function draw(name: string, folder: string, table: Table, keys: string[]) {
  // Taken from the whole table, not from `keys`: drawing `kv-Q9` alone must still write
  // `kv-q9.png`, the file the registry points to.
  const files = filesOf(table);
  // All pictures of the group are encoded before the first is written, so a failure here leaves
  // its files untouched.
  const drawn = await Promise.all(keys.map(async key => ({ key, data: await encode(table[key]) })));
  fs.mkdirSync(folder, { recursive: true });
  for (const { key, data } of drawn) fs.writeFileSync(path.join(folder, files[key]), data);
  await writeContactSheet(`${cache}/${name}.png`, drawn, table === contentIcons ? 112 : 225);
  console.log(
    `${name}: ${drawn.length} pictures, ${Math.round(drawn.reduce((sum, { data }) => sum + data.length, 0) / 1024)} KB`,
  );
}

/** `npm run artwork -- popups font avatar-1` draws only the groups and keys named. */
export async function main(wanted: string[]) {
  const groups: [string, string, Table][] = [
    ...Object.entries(pictureGroups).map(([name, table]): [string, string, Table] => [name, `${assets}/images`, table]),
    ['icons', `${assets}/icons/content`, contentIcons],
    ['launcher', `${assets}/launcher`, launcher],
    ['sandbox', 'sandbox/media', sandboxMedia],
    ['catalogue', 'sandbox/media', catalogueMedia],
    ['community', 'sandbox/media', communityMedia],
    ['loyalty', 'sandbox/media', loyaltyMedia],
    ['faq', 'sandbox/media', helpMedia],
    ['home', 'sandbox/media', homeMedia],
    ['vouchers', 'sandbox/media', voucherMedia],
  ];
  const names = [...groups.map(([name]) => name), 'font', 'mission'];
  const known = [...names, ...groups.flatMap(([, , table]) => Object.keys(table))];
  // Checked before anything is written, so a mistyped name stops the run without side effects.
  const unknown = wanted.find(name => !known.includes(name));
  if (unknown) throw new Error(`"${unknown}" is no picture's key and none of the groups: ${names.join(', ')}`);
  const isWanted = (name: string) => wanted.length === 0 || wanted.includes(name);

  fs.mkdirSync(cache, { recursive: true });
  for (const [name, folder, table] of groups) {
    // A wanted group brings all its keys, otherwise only those named: `faq` draws every help
    // picture, `help-sim` just one.
    const keys = Object.keys(table).filter(key => isWanted(name) || isWanted(key));
    if (keys.length > 0) await draw(name, folder, table, keys);
  }

  const allPictures: Table = Object.assign({}, ...Object.values(pictureGroups));
  // Built from the full tables on every run, even when one picture is drawn, so that no entry
  // drops out.
  await writeRegistry('pictures', 'ImageRegistry', 'PictureKey', 'images', filesOf(allPictures));
  await writeRegistry('contentIcons', 'kvon', 'ContentIconKey', 'icons/content', filesOf(contentIcons));
  if (isWanted('font')) {
    await writeGlyphs();
    // `buildFont` empties the folder it is given, hence a subfolder that holds no contact sheets.
    fs.writeFileSync(`${assets}/fonts/${fontFamily}.ttf`, await buildFont(`${cache}/font`));
  }
  if (isWanted('mission')) writeMissionMedia(assets);
  console.log(`Contact sheets are in ${cache}`);
}
