/*
 * Draws the pictures behind the `kv-` icon keys and gathers them in one table. Small helpers each
 * fix one look, such as a flat glyph, an outline over a tint, a glyph on a disc or a name tile,
 * and hand their art to `icon`, which fits it into a square frame. Objects go through `spot`
 * instead, and the chat buttons have a frame of their own. The table is filled while the module
 * loads, so the helpers and constants it uses must be initialised above it.
 */
import { anonymous, markOnDisc, mioraPortrait } from './brand';
import {
  disc,
  framed,
  lifted,
  line,
  pictogram,
  picture,
  put,
  rect,
  shape,
  times,
  words,
  type Shape,
  type Thing,
} from './canvas';
import { spot } from './layouts';
import { nameTile } from './marks';
import {
  forest,
  grey,
  ink,
  lime,
  mist,
  orange,
  rose,
  silver,
  sky,
  slate,
  snow,
  sun,
  violet,
  white,
  type Hue,
} from './palette';
import { girlShowing } from './people';
import {
  bubble,
  chest,
  coin,
  idCard,
  kelvoPin,
  mapWith,
  pin,
  pinIn,
  plus,
  sim,
  stamp,
  stampIn,
  voucher,
} from './props';

/**
 * Art arrives in different units: the outlined icons are built on 256 by 256, the disc icons on
 * 100 by 100. `framed` brings both into the same square, so callers need not scale. 120 pixels
 * suits the small icons; larger ones pass their own figure, such as 240 for `kv-avatar`.
 */
const icon = (source: Shape, pixels = 120) => picture(framed(source, 100, 100), pixels);

/** One flat colour, so that a caller may tint it. */
const plain = (name: string, colour: string) => icon(pictogram(name, colour));

/** A bold outline over a pale fill: the look of menu rows and headings. */
function outlined(name: string, { deep, main }: Hue = sky) {
  // Picks the pale area out of the duotone pictogram, which marks it with an opacity of .2, and
  // leaves its other paths behind, because the bold outline below takes their place. `match` gives
  // null when nothing fits, and the empty list then leaves the outline without a fill. The pattern
  // needs `opacity=".2"` to be the last attribute of the path; with other markup the tint would
  // vanish without an error.
  const fill = pictogram(`${name}-duotone`, main).markup.match(/<path[^>]*opacity="\.2"\/>/g) ?? [];
  // The paths have been cut out of their surroundings, so the group states the colour again. The
  // opacity rises from .2 to .3, and the search includes the quotes so that a .2 among the
  // coordinates of a path stays as it is. The tint goes into the shape before the bold outline,
  // which therefore lies on top.
  const tint = `<g fill="${main}">${fill.join('').replaceAll('".2"', '".3"')}</g>`;
  return icon(shape(256, 256, tint, pictogram(`${name}-bold`, deep).markup));
}

/**
 * The disc has a radius of 50 and so touches all four edges of the 100 unit box, while the glyph
 * at size 56 keeps 22 units free on either side. `pixels` comes last, so an entry that needs a
 * larger picture must also state the colour, as `kv-podcast-play` does with white and 216.
 */
const onDisc = (name: string, ground: string, colour = white, pixels = 120) =>
  icon(shape(100, 100, disc(50, 50, 50, ground), put(pictogram(name, colour), 50, 50, 56)), pixels);

/** These are drawn as small as 12 units, where the strokes of the pictograms fade. */
const stroke = (outline: string, colour: string) => icon(shape(100, 100, line(outline, colour, 14)));
/**
 * Two strokes that cross at 50 50. Their ends stay 16 units from the edges, so the 14 unit line
 * width, 7 to each side of the path, fits inside the box. `kv-minus` repeats the horizontal
 * stroke, which keeps the two signs equally wide.
 */
const plusSign = 'M16 50H84M50 16V84';
/**
 * The short arm falls to the corner at 39 75 and the long one rises to 85 28, in the same 100 unit
 * box as the plus sign.
 */
const checkSign = 'M16 53L39 75L85 28';

/** The white rim keeps it apart from a badge of its own colour. */
const rimmedPin = (colour: string) =>
  icon(
    shape(
      256,
      256,
      `<g stroke="${white}" stroke-width="22" paint-order="stroke">${pictogram('map-pin-fill', colour).markup}</g>`,
    ),
  );

/**
 * The undefined second argument tells `spot` that nothing stands in front, so the thing is centred
 * at size 92 instead of moving up and left at 82 to make room. It also lowers the default from the
 * 240 pixels of `spot` to 120.
 */
const object = (thing: Thing, pixels = 120) => spot(thing, undefined, pixels);
/**
 * Each entry of `lines` is one line of the name, so `['Alfa', 'mart']` breaks where the array
 * does. Without a `colour` the choice of text colour is left to `nameTile`; `kv-netflix` is the
 * entry that sets it.
 */
const partner = (lines: string[], ground: string, colour?: string) => icon(nameTile(lines, ground, colour), 144);

/**
 * The number is drawn after the arrow and centred in it, so that one drawing serves both
 * directions and only the name of the arrow differs. The 10 is part of the picture: a player that
 * skips by another number of seconds needs new art.
 */
const skip = (arrow: string) =>
  icon(shape(100, 100, put(pictogram(arrow, ink), 50, 50, 100), words('10', 50, 51, 32, ink)));

/**
 * The art measures 76 by 72, since the bubble, 24 units around 63 13, reaches right to 75, past
 * the white disc that ends at 68. `framed` then fits it into the size asked for, so the portrait
 * is not stretched in the wider 90 by 64 button. The three dots land at 28, 50 and 72, evenly
 * about the middle of the bubble. The output has three pixels to a unit: 64 becomes 192 and 90
 * becomes 270.
 */
const chatButton = (width: number, height: number) =>
  picture(
    framed(
      shape(
        76,
        72,
        lifted(disc(37, 37, 31, white)),
        put(mioraPortrait, 37, 37, 57),
        put(
          bubble(
            orange,
            times(3, at => disc(28 + at * 22, 32, 7, white)),
          ),
          63,
          13,
          24,
        ),
      ),
      width,
      height,
    ),
    width * 3,
  );

/**
 * Held in a constant because two keys use it. `filesOf` in index.ts compares pictures by identity,
 * so both keys resolve to the file of the first, `kv-virtual-acc.png`. Two equal calls to
 * `outlined` would give two objects and therefore two files.
 */
const virtualAccount = outlined('bank');
/**
 * The two keys for this tile differ only in the case of one letter. Sharing one object gives them
 * the single file `kv-q9.png`; separate files would overwrite each other on a file system that
 * ignores case.
 */
const q9 = partner(['Q9'], '#e2231a');

/**
 * A key serves as file name and as entry in the generated registry, so renaming one changes both.
 * Order matters where keys share a picture, because the earliest names the file. In
 * `kv-pin-not-detected` the new `main` must follow the spread of `grey`, or the spread would put
 * the old colour back.
 */
export const contentIcons = {
  'kv-add': stroke(plusSign, sky.main),
  'kv-add-blue': plain('plus-circle-fill', sky.main),
  'kv-address': outlined('house-line'),
  'kv-alfamart': partner(['Alfa', 'mart'], '#d9161c'),
  'kv-ambil-sim': spot('convenience-store', sim, 168),
  'kv-ampliro-gimbal': spot('loudspeaker', 'wrapped-gift', 168),
  'kv-anteraja': partner(['anter', 'aja'], '#ed0677'),
  'kv-arrow-board': object('bullseye'),
  'kv-arrow-right': plain('caret-right-bold', ink),
  'kv-audio': object('headphone'),
  'kv-avatar': icon(anonymous, 240),
  'kv-avatar-miora': icon(mioraPortrait, 144),
  'kv-bonus': outlined('gift'),
  'kv-booth': outlined('storefront'),
  'kv-booth-white': plain('storefront-bold', white),
  'kv-box-gift': object('wrapped-gift'),
  'kv-box-gift-white': plain('gift-fill', white),
  'kv-brand-logo-empty': icon(
    shape(100, 100, rect(0, 0, 100, 100, 16, snow), put(pictogram('storefront-fill', silver), 50, 50, 60)),
    168,
  ),
  'kv-bullseye': outlined('target', orange),
  'kv-call': outlined('phone', orange),
  'kv-card': outlined('credit-card'),
  'kv-cart': outlined('shopping-cart'),
  'kv-cart-empty': plain('shopping-cart-bold', ink),
  'kv-check': stroke(checkSign, white),
  'kv-check-green': plain('check-circle-fill', lime.deep),
  'kv-check-light': stroke(checkSign, white),
  'kv-chest': object(chest(false), 144),
  'kv-chest-success': object(chest(true), 144),
  'kv-chevron-right': plain('caret-right-bold', slate),
  'kv-community': object('rocket'),
  'kv-complain': outlined('chat-centered-text'),
  'kv-contact': outlined('address-book'),
  'kv-courier': outlined('truck'),
  'kv-crown': object('crown'),
  'kv-custom-number': outlined('magic-wand'),
  'kv-data': outlined('globe-simple'),
  'kv-data-aniv': onDisc('globe-simple-bold', sky.main),
  'kv-data-calendar': outlined('calendar-check'),
  'kv-delivery': outlined('moped'),
  'kv-delivery-white': plain('moped-bold', white),
  'kv-discover': object('compass'),
  'kv-earn-reward': icon(coin),
  'kv-error-circle': plain('warning-circle-fill', rose.deep),
  'kv-faq-icon': outlined('chats-circle'),
  'kv-filter': plain('sliders-horizontal-bold', ink),
  'kv-fire': object('fire'),
  'kv-floating-chat': chatButton(64, 64),
  'kv-general': outlined('circles-four'),
  'kv-gosend': partner(['Go', 'Send'], '#00a511'),
  'kv-help': outlined('question'),
  'kv-help-chat': chatButton(64, 64),
  'kv-id-card': outlined('identification-card'),
  'kv-indomaret': partner(['Indo', 'maret'], '#0a5eb0'),
  'kv-info': plain('info-bold', slate),
  'kv-info-blue': plain('info-fill', sky.main),
  'kv-jne': partner(['JNE'], '#24347f'),
  'kv-joystick': object('video-game'),
  'kv-language': outlined('translate'),
  'kv-like-blue': plain('thumbs-up-fill', sky.main),
  'kv-limit': outlined('gauge', orange),
  'kv-lock': outlined('lock'),
  'kv-lock-benefit': onDisc('lock-fill', slate),
  'kv-lock-white': plain('lock-fill', white),
  'kv-login': outlined('sign-in'),
  'kv-logo': icon(markOnDisc),
  'kv-love-active': plain('heart-fill', rose.main),
  'kv-love-inactive': plain('heart-bold', slate),
  'kv-map': outlined('map-trifold'),
  'kv-mcash': partner(['M', 'Cash'], '#e8541d'),
  'kv-minimarket': object('convenience-store', 168),
  'kv-minus': stroke('M16 50H84', white),
  'kv-miora-chat': chatButton(90, 64),
  'kv-netflix': partner(['N'], '#141414', '#e50914'),
  'kv-new-card-id': spot(idCard, plus, 168),
  'kv-notif-transaction': onDisc('receipt-bold', orange.pale, orange.deep),
  'kv-notif-update': onDisc('megaphone-bold', sky.pale, sky.deep),
  'kv-notification': outlined('bell'),
  'kv-package': outlined('package'),
  'kv-pause': plain('pause-fill', orange.main),
  'kv-payment-gopay': partner(['go', 'pay'], '#00aed6'),
  'kv-people': outlined('user'),
  'kv-physical-voucher': outlined('barcode'),
  'kv-pin-alt': plain('map-pin-fill', orange.main),
  'kv-pin-alt-2': plain('map-pin-fill', rose.main),
  'kv-pin-alt-3': rimmedPin(forest.main),
  'kv-pin-alt-not': rimmedPin(rose.deep),
  'kv-pin-half': object(mapWith(pin), 192),
  'kv-pin-kelvo': icon(kelvoPin),
  'kv-pin-not-detected': icon(pinIn({ ...grey, main: '#97a3b2' }, words('?', 36, 37, 50, white))),
  'kv-pinpoint': icon(pin, 144),
  'kv-play': plain('play-fill', orange.main),
  'kv-plus': stroke(plusSign, sky.main),
  'kv-podcast-backward': skip('arrow-counter-clockwise'),
  'kv-podcast-forward': skip('arrow-clockwise'),
  'kv-podcast-next': plain('skip-forward-fill', ink),
  'kv-podcast-onplay': onDisc('waveform-bold', orange.main),
  'kv-podcast-pause': onDisc('pause-fill', orange.main, white, 216),
  'kv-podcast-play': onDisc('play-fill', orange.main, white, 216),
  'kv-podcast-prev': plain('skip-back-fill', ink),
  'kv-point': icon(coin, 156),
  'kv-promo-code': outlined('ticket'),
  'kv-promo-voucher': outlined('seal-percent'),
  'kv-pv-women': spot(girlShowing, voucher, 270),
  'kv-q9': q9,
  'kv-Q9': q9,
  'kv-qr-btn': plain('qr-code-bold', ink),
  'kv-rating': plain('star-fill', mist),
  'kv-rating-fill': plain('star-fill', sun.main),
  'kv-referral': outlined('users'),
  'kv-refresh': plain('arrows-clockwise-bold', sky.main),
  'kv-reload': plain('arrow-clockwise-bold', white),
  'kv-reward': outlined('trophy'),
  'kv-rewards': outlined('gift'),
  'kv-rich-gimbal': spot(chest(true), coin, 168),
  'kv-roaming': outlined('airplane-tilt'),
  'kv-scan': plain('corners-out-bold', ink),
  'kv-share': plain('share-network-bold', ink),
  'kv-share-white': plain('share-network-bold', white),
  'kv-shop-bag': outlined('shopping-bag'),
  'kv-sicepat': partner(['Si', 'Cepat'], '#c8102e'),
  'kv-signal': outlined('cell-tower'),
  'kv-sim-card': outlined('sim-card'),
  'kv-smile-happy-active': plain('smiley-fill', lime.main),
  'kv-smile-happy-inactive': plain('smiley-bold', silver),
  'kv-smile-sad-active': plain('smiley-sad-fill', orange.main),
  'kv-smile-sad-inactive': plain('smiley-sad-bold', silver),
  'kv-stamp': icon(stamp),
  'kv-stamp-grey': icon(stampIn(grey)),
  'kv-star': plain('star-bold', silver),
  'kv-star-fill': plain('star-fill', sun.main),
  'kv-success': plain('check-circle-fill', lime.main),
  'kv-text': outlined('chat-text'),
  'kv-tnc': outlined('clipboard-text'),
  'kv-to-top-arrow': plain('arrow-up-bold', sky.main),
  'kv-topping': outlined('stack-plus', forest),
  'kv-topping-aniv': onDisc('stack-plus-bold', lime.main),
  'kv-topup': outlined('coins', orange),
  'kv-topup-aniv': onDisc('coins-bold', orange.main),
  'kv-transaction': outlined('receipt'),
  'kv-tunevo': onDisc('music-notes-fill', violet.deep),
  'kv-unlock': outlined('lock-open'),
  'kv-user': outlined('user-circle'),
  'kv-validity': outlined('clock'),
  'kv-virtual-acc': virtualAccount,
  'kv-virtual-account': virtualAccount,
  'kv-voice': outlined('phone-call', orange),
  'kv-wallet': outlined('wallet'),
  'kv-warning': plain('warning-fill', sun.deep),
  'kv-youtube-premium': icon(
    shape(100, 100, rect(0, 0, 100, 100, 24, '#ff0000'), put(pictogram('youtube-logo-fill', white), 50, 50, 68)),
    144,
  ),
};
