import type { Page } from '@playwright/test';
import {
  BinaryBitmap,
  Code128Reader,
  DecodeHintType,
  HybridBinarizer,
  QRCodeReader,
  RGBLuminanceSource,
} from '@zxing/library';
import sharp from 'sharp';

const MARGIN = 12;

/** What a scanner reads from the screen. A GS1-128 barcode begins with "]C1". */
export async function scan(page: Page, kind: 'QrCode' | 'Barcode') {
  const code = page.getByTestId(kind);
  await code.evaluate(element => element.scrollIntoView({ block: 'center' }));
  const box = await code.boundingBox();
  if (!box) throw new Error('No code is drawn.');
  const clip = {
    x: Math.max(0, box.x - MARGIN),
    y: box.y - MARGIN,
    width: box.width + 2 * MARGIN,
    height: box.height + 2 * MARGIN,
  };

  const { data, info } = await sharp(await page.screenshot({ clip }))
    .greyscale()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const picture = new BinaryBitmap(
    new HybridBinarizer(new RGBLuminanceSource(new Uint8ClampedArray(data), info.width, info.height)),
  );
  const reader = kind === 'QrCode' ? new QRCodeReader() : new Code128Reader();
  // A screenshot is upright. Looking for the corners fails with some dense codes.
  const hints = [DecodeHintType.ASSUME_GS1, DecodeHintType.PURE_BARCODE].map(hint => [hint, true] as const);
  return reader.decode(picture, new Map(hints)).getText();
}
