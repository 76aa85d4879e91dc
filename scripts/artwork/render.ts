/*
 * Turns vector shapes into image files in memory. encode picks the format from the picture's
 * fields and leaves the drawing of each frame or still to rasterise.
 */
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { svgOf, type Picture, type Shape } from './canvas';

/**
 * Without system fonts the text looks the same on every machine.
 */
const font = {
  loadSystemFonts: false,
  fontFiles: ['node_modules/@expo-google-fonts/urbanist/800ExtraBold/Urbanist_800ExtraBold.ttf'],
};

// The emojis' inner shadows harden their edges, so everything is drawn twice as large and scaled down.
export async function rasterise(source: Shape, pixels: number) {
  // `pixels` is the final width: a shape of 270 by 240 at 720 is drawn 1440 wide and reduced to
  // 720 by 640.
  const image = await renderAsync(svgOf(source), { font, fitTo: { mode: 'width', value: pixels * 2 } });
  return sharp(image.asPng())
    .resize(pixels, Math.round((pixels * source.height) / source.width), { fit: 'fill', kernel: 'mitchell' })
    .png({ compressionLevel: 1 })
    .toBuffer();
}

/**
 * Frames take precedence and give an endless GIF, at 100 ms a frame by default; next comes WebP,
 * and otherwise a PNG with a palette.
 */
export async function encode(source: Picture) {
  const { frames, frameMs, pixels, opaque, webp } = source;
  if (frames) {
    const stills = await Promise.all(frames.map(markup => rasterise({ ...source, markup }, pixels)));
    const delay = frames.map(() => frameMs ?? 100);
    return sharp(stills, { join: { animated: true } })
      .gif({ delay, loop: 0, colours: 32, dither: 0 })
      .toBuffer();
  }
  const still = sharp(await rasterise(source, pixels));
  if (webp) return still.webp({ quality: webp, effort: 6 }).toBuffer();
  return (opaque ? still.removeAlpha() : still)
    .png({ palette: true, effort: 10, dither: 1, compressionLevel: 9 })
    .toBuffer();
}
