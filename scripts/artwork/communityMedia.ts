/*
 * Builds the pictures of the community space: banner covers, corner pieces, scenes, framed faces
 * and badge medals. Four small helpers fix the size and layout of a kind, so an entry in the table
 * names only a hue and its subjects. Everything is composed when the module loads, and the
 * exported table then adds a prefix to each key.
 */
import { portrait } from './brand';
import { picture, put, shape, type Thing } from './canvas';
import { banner, cluster, scene, type Cast } from './layouts';
import { forest, lime, ocean, orange, rose, sky, sun, violet, type Hue } from './palette';
import { boyCheering, boyShowing, girlAtLaptop, girlInHeadscarf } from './people';
import { chat, pill, signed, stamp } from './props';

const cover = (hue: Hue, hero: Thing, cast: Cast) => banner(hue.main, 220, 140, cluster(110, 74, 96, hero, cast));
const corner = (hero: Thing, cast: Cast) => picture(shape(112, 100, cluster(60, 52, 74, hero, cast)), 336);
const face = (hue: Hue, who: Thing) => picture(portrait(hue, who), 96);
const medal = (hue: Hue, sign: string) => picture(shape(100, 100, put(signed(hue, sign), 50, 50, 100)), 96);

const pictures = {
  saving: cover(forest, 'mobile-phone', { front: pill('GB', sky), left: 'light-bulb' }),
  meetup: cover(orange, 'hot-beverage', { front: 'red-heart', left: 'party-popper' }),
  playlist: cover(ocean, 'headphone', { front: 'guitar', left: 'star' }),
  explore: corner(chat, { front: 'rocket', right: 'ringed-planet' }),
  ideas: corner('light-bulb', { front: 'thumbs-up' }),
  badges: scene(sun, 'sports-medal', { front: 'glowing-star' }),
  stamps: scene(violet, stamp, { front: 'wrapped-gift' }),
  'member-1': face(rose, girlInHeadscarf),
  'member-2': face(sky, boyShowing),
  'member-3': face(sun, girlAtLaptop),
  'member-4': face(lime, boyCheering),
  'badge-welcome': medal(sky, 'hand-waving-fill'),
  'badge-comment': medal(orange, 'chat-circle-fill'),
  'badge-liked': medal(rose, 'heart-fill'),
};

/**
 * The key becomes the file name, and this table shares its output folder with others, so the
 * prefix keeps names apart: `member-1` is written as `space-member-1.png`.
 */
export const communityMedia = Object.fromEntries(
  Object.entries(pictures).map(([key, source]) => [`space-${key}`, source]),
);
