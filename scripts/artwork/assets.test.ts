/** @jest-environment node */
import fs from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';

/**
 * The folders are relative, so the tests must run from the project's root.
 */
const pictures = ['src/assets/images', 'src/assets/icons/content', 'src/assets/launcher'].flatMap(folder =>
  fs.readdirSync(folder).map(name => path.join(folder, name)),
);
const sizeOf = (file: string) => fs.statSync(file).size;

test('the pictures stay light', () => {
  // Comparing the list with an empty one makes a failure name the files that are too heavy.
  expect(pictures.filter(file => sizeOf(file) > 60_000)).toEqual([]);
  expect(pictures.reduce((sum, file) => sum + sizeOf(file), 0)).toBeLessThan(8_000_000);
});

test('no two files become the same Android resource, whose names keep only small letters and digits', () => {
  const names = pictures.map(file =>
    file
      .replace(/\.\w+$/, '')
      .toLowerCase()
      .replace(/[^a-z0-9/]/g, ''),
  );
  // indexOf finds the first holder of a name, so only later ones are listed. Endings are dropped:
  // a-b.png and ab.gif in one folder would clash.
  expect(pictures.filter((_, at) => names.indexOf(names[at]) !== at)).toEqual([]);
});

test.each(['loading', 'img-cek-jaringan-1', 'img-cek-jaringan-2', 'img-speedtest-waiting'])(
  '%s moves and never stops',
  async key => {
    const file = `src/assets/images/${key}.gif`;
    // A still image may report no pages; it then counts as one frame and fails below.
    const { pages = 1, loop } = await sharp(file).metadata();
    const frames = await Promise.all(
      Array.from({ length: pages }, (_, page) => sharp(file, { page }).raw().toBuffer()),
    );

    expect(new Set(frames.map(frame => frame.toString('base64'))).size).toBeGreaterThan(4);
    // In a GIF, a loop count of 0 means repeat for ever.
    expect(loop).toBe(0);
  },
);
