import { area, clipped, disc, line, moved, pictogram, picture, put, rect, shape, words } from './canvas';
import { ink, white } from './palette';

/** A partner that the icon set has no mark for appears as its name in its colour. */
export function nameMark(name: string, colour: string, width = 120) {
  const size = Math.min(34, (width * 1.55) / name.length);
  return picture(shape(width, 48, words(name, width / 2, 24, size, colour)), width * 2);
}

/** For square and round places; a name of two parts takes two lines. */
export function nameTile(lines: string[], ground: string, colour = white, radius = 24) {
  const size = Math.min(lines.length > 1 ? 34 : 62, 132 / Math.max(...lines.map(text => text.length)));
  const rows = lines.map((text, at) => words(text, 50, 49 + (at - (lines.length - 1) / 2) * size * 0.98, size, colour));
  return shape(100, 100, rect(0, 0, 100, 100, radius, ground), ...rows);
}

const onGround = (ground: string, mark: string) => picture(shape(100, 100, disc(50, 50, 50, ground), mark), 120);

export const appleMark = () => onGround(ink, put(pictogram('apple-logo-fill', white), 50, 48, 60));
export const googleMark = () => onGround('#4285f4', put(pictogram('google-logo-bold', white), 50, 50, 62));

// The pictogram is a disc with the letter cut out, 208 wide on its square of 256.
export const facebookMark = (colour: string) =>
  picture(shape(100, 100, disc(50, 50, 49, white), put(pictogram('facebook-logo-fill', colour), 50, 50, 123)), 120);

const track = rect(0, 0, 56, 32, 16, white);
const flag = (...parts: string[]) =>
  picture(
    shape(
      56,
      32,
      clipped('track', track, ...parts),
      '<rect x=".4" y=".4" width="55.2" height="31.2" rx="15.6" fill="none" stroke="#1f2d3d" stroke-opacity=".18" stroke-width=".8"/>',
    ),
    224,
  );

export const indonesianFlag = flag(rect(0, 0, 56, 32, 0, white), rect(0, 0, 56, 16, 0, '#e70011'));

const saltire = 'M0 0L60 30M60 0L0 30';
const cross = 'M30 0V30M0 15H60';

export const unionFlag = flag(
  moved(
    `scale(${56 / 60} ${32 / 30})`,
    rect(0, 0, 60, 30, 0, '#012169'),
    line(saltire, white, 6),
    // The red saltire is offset: it shows on one side of each arm only.
    clipped(
      'arms',
      area('M30 15L0 0V15ZM30 15L60 0H30ZM30 15L60 30V15ZM30 15L0 30H30Z', white),
      line(saltire, '#c8102e', 4),
    ),
    line(cross, white, 10),
    line(cross, '#c8102e', 6),
  ),
);
