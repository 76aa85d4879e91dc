/*
 * Lays finished pictures out on one labelled page for a look at them all. The grounds and labels
 * are drawn as a single shape, and the thumbnails are then composited on top at the same corners.
 */
import sharp from 'sharp';
import { rect, shape, words } from './canvas';
import { ink, sky, snow } from './palette';
import { rasterise } from './render';

export type Drawn = { key: string; data: Buffer };

/** Shows every picture on a ground that is half light and half blue, the two it may have to lie on. */
export async function writeContactSheet(file: string, drawn: Drawn[], cell: number) {
  // A cell of 200 gives 9 columns and rows of 170 + 22 = 192, so the tenth picture starts at 0
  // 192. A cell wider than 1800 would leave no column.
  const columns = Math.floor(1800 / cell);
  const rowHeight = Math.round(cell * 0.85) + 22;
  const corner = (at: number) => ({ left: (at % columns) * cell, top: Math.floor(at / columns) * rowHeight });
  const cells = drawn.map(({ key }, at) => {
    const { left, top } = corner(at);
    return (
      rect(left + cell * 0.6, top + 2, cell * 0.4 - 2, rowHeight - 22, 0, sky.main) +
      words(key.replace(/^(img|kv)-/, ''), left + cell / 2, top + rowHeight - 11, 12, ink)
    );
  });
  const [width, height] = [columns * cell, Math.ceil(drawn.length / columns) * rowHeight];
  // Drawn at its own width, so that one unit is one pixel and the thumbnails meet their cells.
  const page = await rasterise(shape(width, height, rect(0, 0, width, height, 0, snow), ...cells), width);
  const thumbnails = await Promise.all(
    drawn.map(async ({ data }, at) => ({
      input: await sharp(data)
        .resize(cell - 10, rowHeight - 28, { fit: 'contain', background: '#0000' })
        .png()
        .toBuffer(),
      left: corner(at).left + 5,
      top: corner(at).top + 5,
    })),
  );
  await sharp(page).composite(thumbnails).toFile(file);
}
