/*
 * Builds the icon font from a table of glyph names, code points and pictograms. `buildFont` writes
 * one SVG outline per table row into a work folder, turns the folder into an SVG font and that
 * into a TrueType font, whose data it returns for the caller to store. The file name of an outline
 * is the link between the steps: the glyph's code point is looked up by it.
 */
import fs from 'node:fs';
import path from 'node:path';
import { pictogramBody } from './sources';

/**
 * Used as the family name inside the font and, in index.ts, as the name of the `.ttf` file, so
 * both change together.
 */
export const fontFamily = 'icomoon';

/** Glyph name → code point and pictogram. */
export const glyphTable: Record<string, [number, string]> = {
  'kv-benefit': [0xe900, 'gift-bold'],
  'kv-account': [0xe901, 'user-circle-bold'],
  'kv-arrow-left': [0xe902, 'caret-left-bold'],
  'kv-arrow-right': [0xe903, 'caret-right-bold'],
  'kv-back': [0xe904, 'arrow-left-bold'],
  'kv-bubble': [0xe905, 'chat-circle-dots-bold'],
  'kv-burger-menu': [0xe906, 'list-bold'],
  'kv-check': [0xe907, 'check-bold'],
  'kv-close': [0xe908, 'x-bold'],
  'kv-copy': [0xe909, 'copy-bold'],
  'kv-delete': [0xe90a, 'trash-bold'],
  'kv-dislike': [0xe93b, 'thumbs-down-bold'],
  'kv-download': [0xe90c, 'download-simple-bold'],
  'kv-edit': [0xe90d, 'pencil-simple-bold'],
  'kv-forward': [0xe90e, 'arrow-right-bold'],
  'kv-info': [0xe90f, 'info-bold'],
  'kv-like': [0xe93e, 'thumbs-up-bold'],
  'kv-3-dots': [0xe910, 'dots-three-outline-vertical-fill'],
  'kv-arrow-down': [0xe911, 'caret-down-bold'],
  'kv-arrow-up': [0xe912, 'caret-up-bold'],
  'kv-face-sad': [0xe913, 'smiley-sad-bold'],
  'kv-favorite': [0xe914, 'star-bold'],
  'kv-favorite-fill': [0xe915, 'star-fill'],
  'kv-grid-view': [0xe916, 'squares-four-bold'],
  'kv-list-view': [0xe917, 'list-bullets-bold'],
  'kv-notification-off': [0xe918, 'bell-bold'],
  'kv-number': [0xe919, 'sim-card-bold'],
  'kv-password-show': [0xe91a, 'eye-bold'],
  'kv-phonebook': [0xe91b, 'address-book-bold'],
  'kv-pin': [0xe91c, 'map-pin-fill'],
  'kv-plus': [0xe91d, 'plus-bold'],
  'kv-reload': [0xe91e, 'arrow-clockwise-bold'],
  'kv-scan': [0xe91f, 'scan-bold'],
  'kv-search': [0xe920, 'magnifying-glass-bold'],
  'kv-share-bold': [0xe921, 'share-fat-fill'],
  'kv-share-socmed': [0xe922, 'share-network-bold'],
  'kv-sort': [0xe923, 'arrows-down-up-bold'],
  'kv-sort-filter': [0xe924, 'sliders-horizontal-bold'],
  'kv-sort-list': [0xe925, 'sort-ascending-bold'],
  'kv-upload': [0xe926, 'upload-simple-bold'],
  'kv-warning': [0xe927, 'warning-circle-bold'],
  'kv-wifi': [0xe928, 'wifi-high-bold'],
  'kv-minus': [0xe929, 'minus-bold'],
  'kv-general': [0xe92a, 'circles-four-bold'],
  'kv-data': [0xe92b, 'globe-simple-bold'],
  'kv-data-calendar': [0xe92c, 'calendar-dots-bold'],
  'kv-topping': [0xe92d, 'stack-plus-bold'],
  'kv-topup': [0xe92e, 'wallet-bold'],
  'kv-shop-bag': [0xe92f, 'shopping-bag-bold'],
  'kv-earn-reward': [0xe930, 'hand-coins-bold'],
  'kv-point': [0xe931, 'coin-vertical-bold'],
  'kv-notif-update': [0xe932, 'megaphone-bold'],
  'kv-notif-transaction': [0xe933, 'receipt-bold'],
  'kv-package': [0xe934, 'package-bold'],
  'kv-chevron-right': [0xe935, 'caret-right-bold'],
};

export async function buildFont(workFolder: string) {
  const src = path.join(workFolder, 'outlines');
  // Outlines left from an earlier run would be picked up too, and a name no longer in the table
  // would make the code point lookup throw. The whole work folder is deleted, so it must hold
  // nothing else worth keeping; `force` lets the first run pass, when there is no folder yet.
  fs.rmSync(workFolder, { recursive: true, force: true });
  fs.mkdirSync(src, { recursive: true });
  for (const [name, [, pictogram]] of Object.entries(glyphTable)) {
    const outline = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256">${pictogramBody(pictogram)}</svg>`;
    fs.writeFileSync(path.join(src, `${name}.svg`), outline);
  }

  const { createSVG, createTTF } = await import('svgtofont/lib/utils');
  const options = {
    src,
    dist: workFolder,
    fontName: fontFamily,
    startUnicode: 0xe900,
    // Takes the code point from the table instead of counting up from `startUnicode`. So `kv-like`
    // keeps 0xe93e although its neighbours have 0xe90f and 0xe910, and a new row can go anywhere
    // without moving the others. Code points must stay unique within the table.
    getIconUnicode: (name: string): [string, number] => [String.fromCodePoint(glyphTable[name][0]), 0],
    svgicons2svgfont: { fontName: fontFamily, fontHeight: 1024, descent: 64, normalize: true },
    // A fixed time stamp keeps the file the same from run to run.
    svg2ttf: { ts: 0 },
  };
  // Must finish first, since the TrueType step reads the SVG font that this one leaves in `dist`.
  // Both get the same options so that they agree on folder and font name.
  await createSVG(options);
  return createTTF(options);
}
