/*
 * Collects the WebP pictures for films and movies under prefixed keys. A film is shown by its
 * first shot and a movie by its poster, both staged by still, which keeps the cast between 18 and
 * 82 across and scales sizes to the height. Sets and cut-out things are gathered from the shots
 * themselves, so a new film brings its pictures along.
 */
import { posters } from '../../sandbox/features/movies/posters';
import { helpFilms } from '../../sandbox/features/help/articles/films';
import { films } from '../../sandbox/features/videos/films';
import type { Shot } from '../../sandbox/features/videos/shots';
import { put, shape, type Picture, type Thing } from './canvas';
import { dressed, drawStage } from './comics/page';
import { drawSet } from './comics/sets';

/**
 * `pixels` is the width of the output and may differ from that of the drawing: posters are drawn
 * 240 wide and saved at 300.
 */
const webp = (width: number, height: number, markup: string, pixels: number, quality: number): Picture => ({
  ...shape(width, height, markup),
  pixels,
  webp: quality,
});

/** A shot as a still, on a picture of any proportions. */
const still = ({ set, cast }: Pick<Shot, 'set' | 'cast'>, width: number, height: number, pixels = width) =>
  webp(
    width,
    height,
    drawStage(
      set,
      cast.map(([thing, x, size, , up = 0]) => [
        thing,
        Math.min(Math.max(x, 18), 82),
        (size * height) / 100,
        (up * height) / 100,
      ]),
      width,
      height,
    ),
    pixels,
    76,
  );

/**
 * Shots of the videos and the help films in one flat list. Posters add nothing to it, as they are
 * needed only as whole stills.
 */
const shots = [...Object.values(films), ...[...helpFilms.values()].map(film => film.shots)].flat();
/**
 * The set keeps one entry for a thing that plays in several shots, so it is drawn once.
 */
const things = [...new Set(shots.flatMap(({ cast }) => cast.map(([thing]) => thing)))];
const usedSets = [...new Set(shots.map(({ set }) => set))];

const cutOut = (thing: Thing) => webp(100, 100, put(dressed(thing), 50, 50, 98), 240, 74);

/** Stills of the videos and films, and the sets and players of which their pages put them together. */
export const videoMedia: Record<string, Picture> = Object.fromEntries([
  ...Object.entries(films).map(([slug, [first]]) => [`video-${slug}`, still(first, 640, 360)]),
  ...Object.entries(posters).map(([slug, poster]) => [`movie-${slug}`, still(poster, 240, 312, 300)]),
  ...usedSets.map(name => [`film-set-${name}`, webp(800, 450, drawSet(name, 800, 450), 800, 70)]),
  ...things.map(thing => [`film-${thing}`, cutOut(thing)]),
]);
