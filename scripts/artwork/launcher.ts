/*
 * Draws the app's launcher, notification, favicon and launch pictures from the brand mark, in
 * colour or in plain white.
 */
import { mark, wordMark } from './brand';
import { picture, put, rect, shape, type Shape } from './canvas';
import { sky, white } from './palette';

/**
 * Radius 0 fills the square to its corners for the app icon; the favicon rounds them with 24.
 */
const tile = (radius: number) => shape(100, 100, rect(0, 0, 100, 100, radius, sky.main), put(mark(), 53, 49, 58));

// Android may mask away all but the middle two thirds of an adaptive icon.
const adaptive = (letter: Shape) => picture(shape(100, 100, put(letter, 52, 49.5, 40)), 1024);

export const launcher = {
  icon: { ...picture(tile(0), 1024), opaque: true },
  'adaptive-icon': adaptive(mark()),
  'monochrome-icon': adaptive(mark(white, white)),
  'notification-icon': picture(shape(100, 100, put(mark(white, white), 52, 50, 84)), 96),
  favicon: picture(tile(24), 96),
  launch: picture(shape(100, 100, put(wordMark(), 50, 50, 84)), 800),
};
