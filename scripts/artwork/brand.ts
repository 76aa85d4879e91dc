/*
 * Draws the brand's marks, the mascot and the round portraits from the canvas's basic shapes. The
 * letter drawn by `letterK` serves the mark and the word mark alike, the mark goes onto a disc,
 * and that disc becomes the badge on the mascot's chest. The mascot in turn stands in a portrait,
 * so a change to the letter shows in all of them.
 */
import { area, clipped, disc, faded, line, oval, put, rect, ring, shade, shape, stand, type Thing } from './canvas';
import { navy, rose, sky, sun, white, type Hue } from './palette';

const letterK = (colour: string, dot: string) =>
  line('M8 8V72M10 54L27 40M20 48L40 72', colour, 15) + disc(43, 26, 9, dot);

/**
 * The box fits the letter alone; its coordinates are the same as in the word mark.
 */
export const mark = (colour = white, dot = sun.main) => shape(52, 80, letterK(colour, dot));

export const wordMark = (colour = white) =>
  shape(
    244,
    80,
    letterK(colour, sun.main),
    line('M63 50H102A20.5 21 0 1 0 93 70', colour, 12),
    line('M123 8V72M143 33L160 72L177 33', colour, 14),
    ring(215, 52, 20.5, colour, 14),
  );

export const markOnDisc = shape(100, 100, disc(50, 50, 50, shade(sky.light, sky.main)), put(mark(), 53, 49, 56));

/**
 * Features are placed around x 55, the middle of the mascot's 110-wide box, and inside the visor
 * that `head` draws.
 */
const faces = {
  happy: line('M35 52Q40 44 45 52M65 52Q70 44 75 52', sky.light, 4) + area('M48 57H62A7 7 0 0 1 48 57Z', sky.light),
  calm:
    oval(40, 50, 3.8, 5.5, sky.light) + oval(70, 50, 3.8, 5.5, sky.light) + line('M49 59Q55 64 61 59', sky.light, 3),
  sorry: line('M35 51L44 47M66 47L75 51', sky.light, 4) + line('M49 62Q55 57 61 62', sky.light, 3),
  dizzy: line('M36 46L44 54M44 46L36 54M66 46L74 54M74 46L66 54', sky.light, 3.2) + line('M49 62H61', sky.light, 3),
};

/**
 * Later parts cover earlier ones: the side pieces slip behind the head, and the face must follow
 * the dark visor or it would be hidden.
 */
const head = (mood: keyof typeof faces) =>
  [
    line('M55 22V10', navy, 3),
    disc(55, 7, 6.5, shade('#ffdd66', sun.main)),
    rect(9, 39, 14, 26, 7, shade('#ffd54a', '#f5a000')),
    rect(87, 39, 14, 26, 7, shade('#ffd54a', '#f5a000')),
    rect(17, 20, 76, 62, 28, shade(white, '#c5dcf0')),
    rect(25, 33, 60, 39, 18, shade('#1f5aa6', '#102a56')),
    faded(0.14, area('M31 44Q34 36 46 36H66Q44 38 31 44Z', white)),
    faces[mood],
    faded(0.8, oval(34, 60, 4, 2.4, rose.light), oval(76, 60, 4, 2.4, rose.light)),
    line('M94 63Q92 78 73 78', navy, 2.6),
    rect(64, 74.5, 11, 7, 3.5, sun.main),
  ].join('');

/** Miora, the assistant and mascot. She waves unless something has gone wrong. */
export function miora(mood: keyof typeof faces = 'happy') {
  const waves = mood === 'happy' || mood === 'calm';
  // The arms come before the body, which hides their upper ends, and the head comes last to cover
  // the neck.
  return shape(
    110,
    126,
    line(waves ? 'M34 95Q17 93 9 78' : 'M33 93Q22 100 21 112', '#dbe9f6', 11),
    line('M77 93Q88 100 89 112', '#cfe2f3', 11),
    area('M30 98Q30 80 55 80T80 98Q80 126 55 126T30 98Z', shade(white, '#a9c8e6')),
    faded(0.15, oval(55, 84, 20, 4, navy)),
    put(markOnDisc, 55, 104, 23),
    head(mood),
  );
}

/**
 * The default floor of 102 lies just below the disc's edge at 100, so a figure's lower end is cut
 * off by the circle.
 */
export const portrait = (hue: Hue, who: Thing, size = 84, floor = 102) =>
  shape(
    100,
    100,
    clipped(
      'portrait',
      disc(50, 50, 50, white),
      rect(0, 0, 100, 100, 0, shade(hue.pale, hue.light)),
      stand(who, 50, floor, size),
    ),
  );

/**
 * With size 116 and floor 125 the figure runs from y 9 to 125, and the circle cuts it at 100,
 * leaving head and chest.
 */
export const mioraPortrait = portrait(sky, miora('calm'), 116, 125);

/**
 * Uses the same clip id as `portrait`, which works because both clip to the same disc.
 */
export const anonymous = shape(
  100,
  100,
  clipped(
    'portrait',
    disc(50, 50, 50, white),
    rect(0, 0, 100, 100, 0, sky.pale),
    disc(50, 39, 18, sky.main),
    oval(50, 94, 35, 31, sky.main),
  ),
);
