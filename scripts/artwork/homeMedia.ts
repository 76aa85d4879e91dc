/*
 * Composes the pictures of the home page: offer cards and an invitation with text in two
 * languages, covers with their small marks, and a few scenes and single objects. Layout functions
 * take the words as their last input, so `inBothLanguages` can run the same drawing once for each
 * language. All results meet in one table, whose keys get their prefix on export.
 */
import { disc, faded, picture, pictogram, put, rect, shade, shape, sparkle, words, type Thing } from './canvas';
import { backdrop, banner, cloud, cluster, confetti, rays, scene, spot, type Cast } from './layouts';
import { forest, ink, ocean, orange, rose, sky, sun, violet, white, type Hue } from './palette';
import { done, percent, pill, sim, wallet } from './props';

/**
 * The three texts of a card from top to bottom. `offer` is set largest, so it has the least room
 * before it runs into the hero on the right.
 */
type Lines = [lead: string, offer: string, foot: string];

const gigabytes = pill('GB', sky);

/**
 * `words` anchors its text in the middle; swapping the anchor makes x the left edge, so lines of
 * different length start at the same place. Only the first `"middle"` is replaced. If `words`
 * wrote its anchor differently, nothing would be replaced and the text would be centred on x, half
 * of it to the left.
 */
const fromLeft = (...text: Parameters<typeof words>) => words(...text).replace('"middle"', '"start"');

/**
 * `draw` receives nothing but the words, so hero, cast and colour are bound to be the same in both
 * languages. `card` returns a function for this reason, while `invitation` already has the right
 * form. The name `hello` gives `hello-id` and `hello-en`, which the caller spreads into the table.
 */
function inBothLanguages(name: string, draw: (lines: Lines) => ReturnType<typeof picture>, id: Lines, en: Lines) {
  return { [`${name}-id`]: draw(id), [`${name}-en`]: draw(en) };
}

// The card lays its badge over the upper left corner.
const card =
  (colour: string, hero: Thing, cast: Cast) =>
  ([lead, offer, foot]: Lines) =>
    banner(
      colour,
      327,
      120,
      rays(262, 62),
      fromLeft(lead, 16, 47, 15, white),
      fromLeft(offer, 16, 72, 25, sun.light),
      fromLeft(foot, 16, 98, 12, white),
      cluster(262, 62, 94, hero, cast),
    );

/**
 * The confetti comes first so that the text lies over it. The last line sits in a white button and
 * is centred with plain `words`: the button starts at 22 94 and measures 124 by 30, which puts its
 * middle at 84 109.
 */
const invitation = ([lead, offer, foot]: Lines) =>
  banner(
    ocean.deep,
    375,
    145,
    faded(0.3, confetti(14, 375, 145)),
    fromLeft(lead, 22, 36, 18, white),
    fromLeft(offer, 22, 66, 32, sun.light),
    rect(22, 94, 124, 30, 15, white),
    words(foot, 84, 109, 13, ink),
    cluster(292, 74, 114, 'wrapped-gift', { front: gigabytes, left: 'party-popper', right: 'waving-hand' }),
  );

const side = (hero: Thing, front: Thing) => picture(shape(120, 112, cluster(60, 64, 78, hero, { front })), 360);

// A play mark lies over the middle of some, so the hero is large and has company at the edges.
const cover = (hue: Hue, hero: Thing, left: Thing, right: Thing) =>
  picture(
    shape(
      142,
      136,
      rect(0, 0, 142, 136, 0, shade(hue.main, hue.deep)),
      rays(71, 68),
      faded(0.2, disc(71, 68, 52, white)),
      put(hero, 71, 68, 82, -6),
      put(left, 24, 110, 34, -12),
      put(right, 120, 110, 30, 12),
      sparkle(20, 24, 7),
    ),
    480,
  );

/**
 * White with no ground of its own, so it shows only on a coloured surface.
 */
const mark = (sign: string) => picture(pictogram(sign, white), 64);

/**
 * Keys must be unique across the spreads and the single entries, because a later one silently
 * replaces an earlier one.
 */
const pictures = {
  ...inBothLanguages(
    'hello',
    card(violet.deep, 'waving-hand', { front: sim, right: gigabytes }),
    ['Paket Kenalan', '20 GB Rp 45.000', 'Untuk SIM Kelvo pertamamu'],
    ['Hello Kelvo', '20 GB Rp 45.000', 'With your first Kelvo SIM'],
  ),
  ...inBothLanguages(
    'binge',
    card('#0f6b66', 'popcorn', { front: 'clapper-board', right: gigabytes }),
    ['Maraton Nonton', '10 GB Rp 15.000', 'Dua hari, satu musim tamat'],
    ['Binge Pass', '10 GB Rp 15.000', 'Two days, one whole season'],
  ),
  ...inBothLanguages(
    'goods',
    card('#c2410c', 't-shirt', { front: 'shopping-bags', right: 'headphone' }),
    ['Merchandise resmi', 'Gaya anak Kelvo', 'Kaus, tumbler, dan tote bag'],
    ['Official merch', 'Wear your Kelvo', 'Shirts, tumblers and tote bags'],
  ),
  ...inBothLanguages(
    'roaming',
    card(forest.deep, 'airplane', { front: 'luggage', right: 'globe-showing-asia-australia' }),
    ['Liburan ke luar negeri', 'Tanpa ganti SIM', 'Siap dalam 3 langkah'],
    ['Going abroad', 'Keep your SIM', 'Ready in 3 steps'],
  ),
  ...inBothLanguages(
    'nearby',
    card('#0b7285', 'round-pushpin', { front: 'guitar', right: percent }),
    ['Lagi ada di kotamu', 'Promo dan event', 'Mampir, yuk!'],
    ['On in your city', 'Deals and events', 'Come and see'],
  ),
  ...inBothLanguages(
    'gift',
    card('#c2303f', 'wrapped-gift', { front: gigabytes, right: 'red-heart' }),
    ['Bikin harinya seru', 'Kirim kado kuota', 'Langsung sampai ke nomornya'],
    ['Make their day', 'Send some data', 'Straight to their number'],
  ),
  ...inBothLanguages(
    'invite',
    invitation,
    ['Ajak teman ke Kelvo', 'Dapat 5 GB', 'Bagikan kodemu'],
    ['Invite a friend', 'Get 5 GB', 'Share your code'],
  ),
  // The page's bar lies over its top, and the title card over its foot.
  'roaming-campaign': banner(
    forest.deep,
    375,
    260,
    rays(188, 178),
    faded(0.25, cloud(52, 190, 70), cloud(326, 146, 56)),
    cluster(188, 178, 116, 'airplane', { front: 'luggage', left: gigabytes, right: 'globe-showing-asia-australia' }),
  ),
  wallet: side(wallet, percent),
  identity: side('identification-card', done),
  pending: spot('hourglass-not-done'),
  community: scene(sky, 'speech-balloon', { front: 'red-heart', left: 'light-bulb' }),
  'page-banner': backdrop(sky, 375, 250),
  mixtape: cover(violet, 'headphone', 'guitar', 'musical-keyboard'),
  podcast: cover(ocean, 'studio-microphone', 'crescent-moon', 'speech-balloon'),
  minigame: cover(rose, 'video-game', 'trophy', 'star'),
  comic: cover(orange, 'open-book', 'collision', 'thought-balloon'),
  'mark-mixtape': mark('music-notes-fill'),
  'mark-podcast': mark('microphone-fill'),
  'mark-minigame': mark('game-controller-fill'),
  'mark-comic': mark('book-open-fill'),
};

/**
 * The prefix comes last, so a language suffix stays at the end: `hello-id` becomes
 * `home-hello-id`.
 */
export const homeMedia = Object.fromEntries(Object.entries(pictures).map(([key, source]) => [`home-${key}`, source]));
