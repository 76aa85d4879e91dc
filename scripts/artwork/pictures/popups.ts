/*
 * Draws the pictures for pop-ups, errors, update notices and a few small icons, collected by name
 * in `popups`. Nearly all are scenes made of a hue, a main subject and up to three supporting
 * things. The hue and the front mark work together: scenes marked `done` are lime and scenes
 * marked `failed` are rose, so a new entry should follow the same pairing to read the same way.
 * The icons skip the layouts and go straight from `pictogram` to `picture`, and the loading entry
 * is a ready-made animation.
 */
import { spinner } from '../animations';
import { miora } from '../brand';
import { pictogram, picture, tilted } from '../canvas';
import { largeScene, scene } from '../layouts';
import { grey, ink, lime, orange, rose, sky, sun, violet, white } from '../palette';
import {
  boyFacepalming,
  boyRefusing,
  boySad,
  boyShowing,
  boyShrugging,
  boyWaving,
  girlCheering,
  girlSearching,
  girlShowing,
  girlShrugging,
  girlWaving,
} from '../people';
import {
  again,
  alert,
  done,
  download,
  failed,
  kelvoPhone,
  phone,
  question,
  server,
  sim,
  voucher,
  wallet,
} from '../props';

/**
 * The cast is optional slot by slot: an entry names just the positions it fills, and some leave
 * out the front one. `miora` takes a mood, and the choice follows the message, 'sorry' for
 * technical trouble and 'dizzy' for the 500 error. Only the main subject is tilted in the timeout
 * picture, by 8, while the two clouds stay level. 'kv-info-white' and `imgInfo` share one icon at
 * one size and differ in colour alone; the white one needs a darker ground behind it to be seen.
 */
export const popups = {
  'img-popup-technic': scene(sky, miora('sorry'), { front: 'wrench', right: 'gear' }),
  'img-popup-technic-v2': largeScene(sky, miora('sorry'), { front: 'toolbox', left: 'gear', right: 'wrench' }),
  'img-popup-timeout': scene(sun, tilted('hourglass-not-done', 8), { left: 'cloud', right: 'cloud' }),
  'img-popup-unknown': scene(violet, girlShrugging, { right: question }),
  'img-popup-unknown2': scene(violet, boyShrugging, { right: question }),
  'img-popup-notfound': scene(grey, 'page-facing-up', { front: 'magnifying-glass-tilted-left', right: question }),
  'img-popup-notfound2': scene(sky, girlSearching, { right: question }),
  'img-popup-failed': scene(rose, boySad, { front: failed }),
  'img-popup-tryagain': scene(sky, boyShowing, { front: again }),
  'img-popup-shock': scene(sky, 'face-with-open-eyes-and-hand-over-mouth', { front: alert }),
  'img-popup-pencil': scene(sun, 'memo', { left: 'sparkles' }),
  'img-popup-hore': scene(violet, girlWaving, { front: voucher, right: 'confetti-ball' }),
  'img-popup-reminder': scene(sun, 'alarm-clock', { front: 'bell' }),
  'img-popup-reject': scene(rose, boyRefusing, { front: failed }),
  'img-popup-update-apps': scene(sky, phone(download), { front: 'rocket', left: 'sparkles' }),
  'img-popup-monthversary': scene(violet, 'birthday-cake', {
    front: 'wrapped-gift',
    left: 'balloon',
    right: 'confetti-ball',
  }),
  'img-girl-yeay': scene(lime, girlCheering, { front: done, left: 'party-popper' }),
  'img-boy-notif': scene(violet, boyWaving, { front: 'bell', right: 'high-voltage' }),
  'img-relink-success': scene(lime, wallet, { front: done, left: 'link' }),
  'img-girl-with-pencil': scene(sky, girlShowing, { front: 'pencil' }),
  'img-girl-with-pencil-full': largeScene(sky, girlShowing, { front: 'memo', right: 'sparkles' }),
  'img-error-429': scene(orange, 'vertical-traffic-light', {
    front: 'hourglass-not-done',
    left: 'automobile',
  }),
  'img-error-500': scene(rose, miora('dizzy'), { front: server, right: 'electric-plug' }),
  'img-update-onprogress': scene(sky, phone(download), { front: 'hourglass-not-done', left: 'gear' }),
  'img-update-download-success': scene(lime, kelvoPhone, { front: done, left: 'party-popper' }),
  error1: scene(orange, boyFacepalming, { front: alert }),
  imgWench: scene(grey, 'hammer-and-wrench', { front: sim }),
  loading: spinner,
  'kv-info-white': picture(pictogram('info-bold', white), 96),
  imgClose: picture(pictogram('x-bold', ink), 96),
  imgInfo: picture(pictogram('info-bold', sky.main), 96),
};
