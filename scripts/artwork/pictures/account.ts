/*
 * Draws the pictures around signing in and starting the app: splash and welcome grounds, login and
 * update scenes, provider marks, flags and the hints of the guided tour. Two local helpers make
 * the large grounds, while the scenes come from shared layouts that are given a hue, a main figure
 * and smaller objects around it. The export maps names to finished pictures, all built when the
 * module loads.
 */
import { anonymous, markOnDisc, miora, wordMark } from '../brand';
import { area, clipped, disc, faded, oval, pictogram, picture, put, rect, shape, sparkle } from '../canvas';
import { backdrop, cloud, duo, largeScene, scene, spot } from '../layouts';
import { appleMark, facebookMark, googleMark, indonesianFlag, unionFlag } from '../marks';
import { lime, mix, navy, orange, rose, silver, sky, sun, violet, white } from '../palette';
import { boyCheering, builder, girlWaving, mechanic } from '../people';
import { chat, coin, done, download, gauge, kelvoPhone, percent, phone, plus, sim, stamp } from '../props';

/**
 * The sides end 56 above the bottom and the lower edge swells down to the full height in the
 * middle. `T` mirrors the control point of the curve before it, 0.86 of the width becoming 0.14,
 * so both halves match. At 375 by 460 the sides stop at 404.
 */
const welcomeGround = (width: number, height: number) => {
  const outline = `M0 0H${width}V${height - 56}Q${width * 0.86} ${height} ${width / 2} ${height}T0 ${height - 56}Z`;
  // Above this height, 193.2 of 460, the sky is one flat colour. The gradient below starts with
  // that same colour, so no seam shows where they meet.
  const fade = height * 0.42;
  return shape(
    width,
    height,
    clipped(
      'welcome',
      area(outline, white),
      rect(0, 0, width, height, 0, sky.main),
      `<linearGradient id="dawn" x2="0" y2="1"><stop stop-color="${sky.main}"/><stop offset=".55" stop-color="${mix(sky.main, sky.light, 0.55)}"/><stop offset="1" stop-color="${mix(sky.light, white, 0.2)}"/></linearGradient>`,
      rect(0, fade, width, height - fade, 0, 'url(#dawn)'),
      faded(0.28, cloud(width * 0.07, height * 0.6, 58), cloud(width * 0.95, height * 0.72, 48)),
    ),
  );
};

/**
 * Parts are painted after the ground and so lie on top of it. Called with none, it gives the bare
 * ground, which keeps the empty splash screen and the one with the figure alike. The two discs at
 * the upper right share a centre, so their faint white adds up in the inner one.
 */
const splash = (...parts: string[]) =>
  picture(
    shape(
      375,
      667,
      rect(0, 0, 375, 667, 0, sky.main),
      faded(0.08, disc(350, 40, 150, white), disc(10, 640, 130, white)),
      faded(0.08, disc(350, 40, 90, white)),
      ...parts,
    ),
    900,
  );

const facebookBlue = '#1877f2';

/**
 * Several names show the same drawing: the Apple and Google marks and the blue Facebook mark
 * appear three times each. Every such entry makes its own call, so one can be changed without
 * touching the others, but a change meant for all belongs in the mark's function. A bare shape,
 * such as `markOnDisc` or the result of `duo`, is wrapped in `picture` with its size here, whereas
 * scenes and marks are entered as they come.
 */
export const account = {
  'img-splash-screen-bg': splash(),
  'img-splash-screen-miora': splash(
    put(wordMark(), 188, 214, 176),
    faded(0.16, disc(188, 392, 106, white)),
    faded(0.16, oval(188, 484, 44, 6, navy)),
    put(miora(), 188, 384, 172),
    sparkle(88, 330, 9),
    sparkle(292, 432, 7, sun.light),
  ),
  'img-onboard': picture(welcomeGround(375, 460), 750),
  'img-onboard-tablet': picture(welcomeGround(768, 620), 1152),
  'img-maintenance': largeScene(orange, builder, { front: 'construction', left: 'gear' }),
  'img-force-update': largeScene(sky, phone(download), { front: 'rocket', left: 'sparkles' }),
  'img-default-update': scene(sky, kelvoPhone, { front: download, left: 'sparkles' }),
  'img-auth-k': picture(markOnDisc, 120),
  'img-hp-kelvo': scene(sky, kelvoPhone, { front: 'locked', right: chat }),
  'img-msisdn': spot(sim, undefined, 120),
  'img-auth-ios': appleMark(),
  'img-auth-kelvo': picture(shape(100, 100, put(markOnDisc, 50, 50, 80)), 300),
  'img-auth-login': largeScene(sky, girlWaving, { front: kelvoPhone, right: 'key' }),
  'img-auth-register': picture(
    duo(sky, girlWaving, kelvoPhone, boyCheering, { left: 'party-popper', right: sim }),
    720,
  ),
  'img-logo-apple': appleMark(),
  'img-logo-google': googleMark(),
  'img-logo-facebook': facebookMark(facebookBlue),
  'img-auth-logo-apple': appleMark(),
  'img-auth-logo-msisdn': picture(
    shape(100, 100, disc(50, 50, 50, lime.main), put(pictogram('device-mobile-bold', white), 50, 50, 60)),
    120,
  ),
  'img-auth-logo-google': googleMark(),
  'img-auth-logo-facebook': facebookMark(facebookBlue),
  'img-auth-logo-google-round': googleMark(),
  'img-auth-logo-facebook-round': facebookMark(facebookBlue),
  'img-auth-logo-facebook-round-grey': facebookMark(silver),
  'img-socmed-binding': largeScene(violet, phone('link'), { front: plus, left: 'red-heart', right: chat }),
  'img-unbind-success': largeScene(lime, phone('broken-chain'), { front: done, left: 'sparkles' }),
  'img-maintanance-ciam': scene(orange, mechanic, { front: 'locked', left: 'gear' }),
  'img-logout': picture(pictogram('sign-out-bold', rose.deep), 96),
  flagEnglish: unionFlag,
  flagIndonesia: indonesianFlag,
  profileCover: picture(anonymous, 240),
  imgWave: backdrop(sky, 375, 200),
  key: spot('key'),

  'img-coachmark-kstamp': scene(violet, stamp, { front: coin, left: 'sparkles' }),
  'img-coachmark-kstamp-mission': scene(sun, 'bullseye', { front: stamp }),
  'img-coachmark-menu-ktainment': scene(sky, 'video-game', { front: 'popcorn', left: 'headphone', right: 'open-book' }),
  'img-coachmark-guest-zavez1': scene(sky, phone('high-voltage'), { front: 'backhand-index-pointing-left' }),
  'img-coachmark-guest-zavez2': scene(lime, gauge(0.7, 'GB'), { front: 'bar-chart' }),
  'img-coachmark-guest-updates1': scene(sky, miora(), { right: chat }),
  'img-coachmark-guest-updates2': scene(violet, phone('compass'), { left: 'wrapped-gift', right: 'video-game' }),
  'img-coachmark-guest-updates3': scene(sun, 'loudspeaker', { front: percent }),
};
