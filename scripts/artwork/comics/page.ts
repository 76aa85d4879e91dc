/*
 * Draws one comic page in one language as SVG. drawPage lays out the rows from the top, drawPanel
 * fills a panel with its stage, sound, narration and bubbles, and drawStage, which the covers use
 * too, stands actors on a set. Text is not measured; widths are estimated from character counts.
 * Order matters throughout, because later markup covers earlier markup, and coordinates inside a
 * panel start at its own top left corner.
 */
import {
  area,
  clipped,
  moved,
  oval,
  put,
  shade,
  faded,
  rect,
  shape,
  stand,
  words,
  type Picture,
  type Thing,
} from '../canvas';
import { ink, mix, white } from '../palette';
import { drawSet, type SetName } from './sets';

export type Words = [id: string, en: string];

/** Who stands where, in percent of the panel's width, and how tall in units; `up` lifts them off the floor. */
export type Actor = [thing: Thing, x: number, size: number, up?: number, tilt?: number];

export interface Panel {
  set: SetName;
  cast?: Actor[];
  /** Top to bottom, each with the place of its speaker. */
  says?: [x: number, line: Words][];
  /** The narrator's box. */
  tells?: Words;
  sound?: [text: string | Words, x: number, y: number, colour?: string];
  height?: number;
}

/** Panels in one row share its width. */
export type Row = Panel | [Panel, Panel];

/** By the comic's slug: chapters, their pages, and the rows of each page. */
export type Stories = Record<string, Row[][][]>;

const WIDTH = 720;
const MARGIN = 16;
const GUTTER = 14;
const HEIGHT = 400;
const TEXT = 28;
const LINE = 34;
/**
 * Estimated average width of a letter, 14.56 units. Line breaks and box widths both rest on it, so
 * another typeface may need another factor.
 */
const LETTER = TEXT * 0.52;

/**
 * The ampersand goes first; otherwise the one in a freshly escaped less-than sign would be escaped
 * again.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function wrapped(text: string, longest: number) {
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    if (longer.length <= longest) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** Long lines are set in rows of equal length, so that no word is left alone. */
function balanced(text: string, longest: number) {
  const rows = wrapped(text, longest).length;
  // Looks for the smallest limit that still gives the same number of rows. A text of 48 characters
  // that needs two rows starts at 24: "Where is the warden? The drain is blocked again!" then
  // breaks into 24 and 23 characters.
  for (let length = Math.ceil(text.length / rows); length < longest; length++)
    if (wrapped(text, length).length === rows) return wrapped(text, length);
  return wrapped(text, longest);
}

const lettering = (lines: string[], x: number, top: number, colour: string) =>
  lines.map((line, at) => words(escaped(line), x, top + LINE * (at + 0.5), TEXT, colour)).join('');

const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

function bubble(text: string, speaker: number, top: number, panelWidth: number) {
  const lines = balanced(text, Math.floor((panelWidth - 90) / LETTER));
  const width = Math.max(...lines.map(({ length }) => length)) * LETTER + 52;
  const height = lines.length * LINE + 26;
  const middle = clamp(speaker, width / 2 + 12, panelWidth - width / 2 - 12);
  // The bubble may have been pushed inwards to stay inside the panel, so the tail gets its own
  // root, at least 40 units from the bubble's ends, while its tip still points at the speaker.
  const root = clamp(speaker, middle - width / 2 + 40, middle + width / 2 - 40);
  const foot = top + height;
  const tail = `M${root - 15} ${foot - 6}L${speaker} ${foot + 26}L${root + 15} ${foot - 6}Z`;
  const outline = `<path d="${tail}" fill="${white}" stroke="${ink}" stroke-width="4" stroke-linejoin="round"/>`;
  const body = `<rect x="${middle - width / 2}" y="${top}" width="${width}" height="${height}" rx="30"
    fill="${white}" stroke="${ink}" stroke-width="4"/>`;
  // Painted after the body, this white patch hides the border where the tail joins, so both read
  // as one outline. The lettering has to come later still.
  const seam = area(`M${root - 12} ${foot - 8}L${(speaker + root) / 2} ${foot + 10}L${root + 12} ${foot - 8}Z`, white);
  return { markup: outline + body + seam + lettering(lines, middle, top + 13, ink), height: height + 14 };
}

function narration(text: string, panelWidth: number) {
  const lines = balanced(text, Math.floor((panelWidth - 60) / LETTER));
  const width = Math.max(...lines.map(({ length }) => length)) * LETTER + 36;
  const height = lines.length * LINE + 16;
  return {
    markup: rect(12, 12, width, height, 6, '#fff3b8') + lettering(lines, 12 + width / 2, 20, ink),
    height: height + 16,
  };
}

type Sound = NonNullable<Panel['sound']>;

function shout([sound, x, y, colour = '#ffd93b']: Sound, language: 0 | 1, width: number, height: number) {
  const text = typeof sound === 'string' ? sound : sound[language];
  // Shrinks long sounds to the panel: SREEENG in a half panel of 337 gets 277 / (7 * 0.66), about
  // 60, while shorter words stop at 62.
  const size = Math.min(62, (width - 60) / (text.length * 0.66));
  return moved(
    `translate(${(x * width) / 100} ${(y * height) / 100}) rotate(-9)`,
    `<g stroke="${ink}" stroke-width="14" stroke-linejoin="round">${words(text, 0, 0, size, ink)}</g>`,
    words(text, 0, 0, size, colour),
  );
}

const clothes: Record<string, string> = {
  man: '#2f93ff',
  woman: '#9a63dd',
  boy: '#f08a24',
  girl: '#ee5d8a',
  'old-woman': '#2f9e74',
  'old-man': '#8a6a4f',
};

/** These emojis are heads alone. */
export function dressed(thing: Thing): Thing {
  // Only plain names found in the table get shoulders; composed shapes and other emojis are
  // returned unchanged.
  const colour = typeof thing === 'string' && clothes[thing];
  if (!colour) return thing;
  return shape(
    100,
    118,
    area('M8 118V108Q8 84 36 82H64Q92 84 92 108V118Z', shade(mix(colour, white, 0.15), colour)),
    put(thing, 50, 44, 88),
  );
}

/** A set with its actors, standing close to its lower edge. */
export function drawStage(set: SetName, cast: Actor[], width: number, height: number) {
  const floor = height * 0.95;
  const actors = cast.map(([thing, at, size, up = 0, tilt = 0]) => {
    const middle = (at * width) / 100;
    // A lifted actor gets no shadow, since it does not touch the floor.
    const shadow = up ? '' : faded(0.22, oval(middle, floor, size * 0.34, 9, ink));
    return shadow + stand(dressed(thing), middle, floor - up, size, tilt);
  });
  return drawSet(set, width, height) + actors.join('');
}

function drawPanel(panel: Panel, language: 0 | 1, id: string, x: number, y: number, width: number, height: number) {
  const { set, cast = [], says = [], tells, sound } = panel;
  let top = 14;
  const told = tells && narration(tells[language], width);
  if (told) top = told.height + 14;
  const spoken = says.map(([at, line]) => {
    const drawn = bubble(line[language], (at * width) / 100, top, width);
    top += drawn.height;
    return drawn.markup;
  });
  // Bubbles are painted from the bottom up. A tail reaches 26 units below its bubble but the next
  // one starts after 14, so the upper bubble must come later to keep its tail visible.
  const inside = [
    drawStage(set, cast, width, height),
    sound ? shout(sound, language, width, height) : '',
    told?.markup ?? '',
    ...spoken.reverse(),
  ];
  return moved(
    `translate(${x} ${y})`,
    clipped(id, rect(0, 0, width, height, 10, white), ...inside),
    `<rect width="${width}" height="${height}" rx="10" fill="none" stroke="${ink}" stroke-width="5"/>`,
  );
}

export function drawPage(rows: Row[], language: 0 | 1): Picture {
  let top = MARGIN;
  const drawn = rows.map((row, at) => {
    const panels = [row].flat();
    const height = Math.max(...panels.map(panel => panel.height ?? HEIGHT));
    const width = (WIDTH - 2 * MARGIN - GUTTER * (panels.length - 1)) / panels.length;
    const markup = panels.map((panel, place) =>
      drawPanel(panel, language, `panel${at}-${place}`, MARGIN + place * (width + GUTTER), top, width, height),
    );
    top += height + GUTTER;
    return markup.join('');
  });
  // The loop leaves one gutter too many after the last row. Rows of 400 and 440 end with top at
  // 884, so the page is 884 - 14 + 16 = 886 high.
  const height = top - GUTTER + MARGIN;
  return { ...shape(WIDTH, height, rect(0, 0, WIDTH, height, 0, white), ...drawn), pixels: WIDTH, webp: 72 };
}
