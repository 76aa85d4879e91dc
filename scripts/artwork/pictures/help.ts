/*
 * Draws the pictures for help, feedback, network checks and a few space-themed banners, collected
 * by name in `help`. Still pictures are composed from a hue, a subject and a cast through the
 * layouts, or drawn directly with `shape`. Three entries are taken ready-made from the animations
 * module and stored beside the still ones, so code that reads this object must cope with both
 * kinds.
 */
import { flightModeTip, restartTip, speedDial } from '../animations';
import { miora } from '../brand';
import { disc, faded, pictogram, picture, put, shape, times } from '../canvas';
import { backdrop, banner, cloud, cluster, scattered, scene, spot, wideScene } from '../layouts';
import { forest, lime, orange, sky, sun, violet, white } from '../palette';
import { girlWaving } from '../people';
import { badge, chat, checklist, done, gauge, phone, question, signalBars, signed, sim } from '../props';

/**
 * The star pattern in `ratingBg` varies by index and not at random: size cycles through 18, 27 and
 * 36, and each star turns 20 degrees more than the one before, so index 4 gives size 27 at 80
 * degrees. In 'img-speedtest-bg' the three discs share a centre and have radii 168, 144 and 120.
 * Each is faded on its own, so the white builds up towards the middle; fading them as one group
 * would flatten the rings into a single disc.
 */
export const help = {
  'img-banner-feedback': banner(
    sky.deep,
    345,
    115,
    cluster(284, 60, 82, 'love-letter', { front: 'pencil', left: 'star' }),
  ),
  'img-feedback-success': wideScene(lime, miora(), { front: 'love-letter', right: 'red-heart' }),
  feedback: scene(sun, 'memo', { front: chat, left: 'light-bulb' }),
  ratingBg: backdrop(
    sky,
    375,
    200,
    faded(
      0.2,
      scattered(9, 375, 200, (x, y, at) => put(pictogram('star-fill', white), x, y, 18 + (at % 3) * 9, at * 20)),
    ),
  ),
  faqBg: banner(sky.main, 375, 180, cluster(300, 100, 100, miora('calm'), { right: question })),
  'img-hand-faq': spot(checklist, 'magnifying-glass-tilted-left'),
  'img-girl-faq': spot(girlWaving, question),
  'img-check-network': spot('satellite-antenna', badge(forest, put(signalBars(4, white), 48, 47, 46))),
  'img-change-sim': spot(sim, signed(orange, 'arrows-clockwise-bold')),
  'img-speedtest-bg': picture(
    shape(
      375,
      340,
      times(3, at => faded(0.1, disc(188, 170, 168 - at * 24, white))),
      faded(0.4, cloud(40, 70, 60), cloud(338, 272, 54)),
    ),
    750,
  ),
  'img-speedtest-waiting': speedDial,
  'img-cek-jaringan': scene(sky, phone(signalBars(3)), {
    front: 'magnifying-glass-tilted-left',
    left: 'satellite-antenna',
  }),
  'img-cek-jaringan-1': flightModeTip,
  'img-cek-jaringan-2': restartTip,
  'img-network-monitoring': scene(sky, 'satellite-antenna', { front: gauge(0.75) }),
  'img-defualt-thread': banner(
    violet.main,
    320,
    200,
    cluster(160, 102, 120, chat, { front: 'red-heart', left: 'ringed-planet', right: 'rocket' }),
  ),
  'img-space-leaderboard-bg': banner(
    violet.deep,
    345,
    100,
    cluster(286, 54, 78, 'trophy', { left: 'ringed-planet', right: 'star' }),
  ),
  'img-popup-star': scene(violet, 'glowing-star', { front: 'thumbs-up', left: 'star', right: 'star' }),
  'img-success-survey': scene(lime, checklist, { front: done, left: 'red-heart' }),
};
