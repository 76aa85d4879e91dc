import fs from 'node:fs';
import path from 'node:path';
import type { Browser } from '@playwright/test';
import { root } from '../lib/commands';
import type { Shot } from './studio';

const folder = path.join(root, '.cache', 'screens');

// Two rows of this size stay readable when a viewer shrinks the sheet to 1,500 pixels.
const ROW_WIDTH = 1700;
const ROW_HEIGHT = 844;
const GAP = 12;

const style = `
  body { margin: 0; font: bold 15px/24px sans-serif; color: white }
  main { width: max-content; padding: ${GAP}px; background: #2b2f36 }
  section { display: flex; gap: ${GAP}px; align-items: flex-start; margin-bottom: ${GAP}px }
  p { margin: 0; overflow: hidden; white-space: nowrap }
  .faulty { background: #c62828 }`;

/** A long shot is cut into columns. */
function tilesOf({ label, width, height, picture, faults }: Shot) {
  const count = Math.ceil(height / ROW_HEIGHT);
  const source = `url(data:image/png;base64,${picture.toString('base64')})`;
  return Array.from({ length: count }, (_, part) => {
    const top = part * ROW_HEIGHT;
    const html = `<div style="width: ${width}px">
      <p class="${faults.length > 0 ? 'faulty' : ''}">${label}${count > 1 ? ` (${part + 1}/${count})` : ''}</p>
      <div style="height: ${Math.min(ROW_HEIGHT, height - top)}px; background: ${source} 0 -${top}px"></div>
    </div>`;
    return { width: width + GAP, html };
  });
}

function rowsOf(shots: Shot[]) {
  const rows: { width: number; html: string }[] = [];
  for (const tile of shots.flatMap(tilesOf)) {
    const row = rows.at(-1);
    if (row && row.width + tile.width <= ROW_WIDTH) {
      row.width += tile.width;
      row.html += tile.html;
    } else rows.push(tile);
  }
  return rows.map(({ html }) => `<section>${html}</section>`);
}

/** Replaces the sheets of the subjects that were shot, and answers their paths. */
export async function drawSheets(shots: Shot[], browser: Browser) {
  fs.mkdirSync(folder, { recursive: true });
  const page = await browser.newPage();
  const subjectOf = ({ name }: Shot) => name.split('/')[0];
  const files: string[] = [];

  for (const subject of new Set(shots.map(subjectOf))) {
    const old = fs.readdirSync(folder).filter(file => file.replace(/-\d+\.png$/, '') === subject);
    for (const file of old) fs.rmSync(path.join(folder, file));

    const rows = rowsOf(shots.filter(shot => subjectOf(shot) === subject));
    for (let sheet = 1; rows.length > 0; sheet++) {
      const file = path.join(folder, `${subject}-${sheet}.png`);
      await page.setContent(`<style>${style}</style><main>${rows.splice(0, 2).join('')}</main>`);
      await page.locator('main').screenshot({ path: file });
      files.push(file);
    }
  }
  return files;
}
