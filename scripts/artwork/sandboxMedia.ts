/*
 * Composes the pictures that the sandbox serves as media: welcome slides, payment and courier
 * logos, a maintenance scene and avatars. The slides share one layout, a hero with smaller things
 * around it, drawn at 720 pixels wide.
 */
import { miora, portrait } from './brand';
import { picture, put, shape, type Thing } from './canvas';
import { largeScene, vignette, type Cast } from './layouts';
import { lime, orange, sun, violet, type Hue } from './palette';
import { courierLogos, paymentLogos } from './paymentLogos';
import { boyWaving, girlWaving } from './people';
import { coins, done, phone, pill, sim } from './props';

// Drawn with "cover" at 200 by 180 or 270 by 235, and the page dots lie over the lowest part.
const slide = (hue: Hue, hero: Thing, cast: Cast) =>
  picture(shape(270, 240, put(vignette(hue, hero, cast), 135, 106, 240)), 720);

/**
 * The keys name the media. Entries after the two spreads would replace a logo of the same key, so
 * new keys must differ from those of the logos.
 */
export const sandboxMedia = {
  'welcome-number': slide(lime, phone(pill('0812', orange)), { front: done, left: sim, right: pill('GB', violet) }),
  'welcome-delivery': slide(sun, 'house-with-garden', { front: 'motor-scooter', left: 'package', right: sim }),
  'welcome-rewards': slide(violet, 'wrapped-gift', { front: coins, left: 'headphone', right: 'video-game' }),
  ...paymentLogos,
  ...courierLogos,
  maintenance: largeScene(orange, miora('calm'), { front: 'construction', left: 'gear', right: 'wrench' }),
  'avatar-1': picture(portrait(violet, girlWaving), 240),
  'avatar-2': picture(portrait(lime, boyWaving), 240),
};
