/*
 * Draws the artwork collected in the `dashboard` object, where a picture name leads to a finished
 * drawing. Each entry starts from a main subject, which may be an emoji name, a prop or a person,
 * and hands it to a layout with an optional cast of smaller things at the front, left and right.
 * The layout settles sizes and positions, so most entries choose only what is shown and on which
 * hue. Entries that fit no layout are drawn by hand with `shape` and passed to `picture`. The
 * calls run while the module loads, so the object holds results and not functions.
 */
import { miora } from '../brand';
import { area, disc, picture, put, shape, stand, type Thing } from '../canvas';
import {
  backdrop,
  centreStage,
  cluster,
  duo,
  largeScene,
  overlay,
  scene,
  sceneOn,
  statusStage,
  type Cast,
} from '../layouts';
import { grey, orange, sky, sun } from '../palette';
import {
  boyCheering,
  boyShowing,
  boyWaving,
  girlAtLaptop,
  girlCheering,
  girlInHeadscarf,
  girlSad,
  girlShowing,
  girlWaving,
} from '../people';
import {
  again,
  chat,
  checklist,
  deadSim,
  done,
  gauge,
  idCard,
  kelvoPhone,
  pill,
  plus,
  rupiah,
  sim,
  wallet,
} from '../props';

/**
 * Places the group at x 298 of 375, well right of the middle, so the left part of the strip stays
 * empty. Unlike `backdrop` or `banner`, `overlay` is given no hue or colour here. The three usage
 * banners share these numbers, so changing one moves the artwork in all of them.
 */
const usageBanner = (hero: Thing, cast: Cast) => overlay(375, 200, cluster(298, 112, 108, hero, cast));

/**
 * The stages take no hue, while `scene` and its relatives want one first, so swapping one layout
 * for another also means adding or removing that argument. In `waveyel` both wave paths run down
 * to y 90 and back to x 0, which closes them along the bottom edge. The light wave starts at y 40
 * and the main one at y 66, and the main one is listed second so that it covers the lower part of
 * the light one. Reversing them would hide much of the darker wave.
 */
export const dashboard = {
  'img-insight-churn': statusStage(girlSad, { front: deadSim, right: 'hourglass-done' }),
  'img-insight-roduz': statusStage(boyShowing, { front: sim, right: checklist }),
  'img-insight-default': statusStage(miora(), { right: 'red-heart' }),
  'img-insight-referral': statusStage(girlShowing, { front: 'wrapped-gift', right: 'loudspeaker' }),
  'img-insight-activation-sim': statusStage(girlWaving, { front: idCard, right: sim }),
  'img-insight-payment-pending': statusStage(wallet, { front: 'hourglass-not-done', right: rupiah }),
  'img-insight-payment-success': statusStage(boyCheering, { front: 'package', right: sim }),
  'img-insight-update-niknokk': centreStage(girlShowing, { front: idCard, right: 'pencil' }),
  'img-insight-activation-pending': centreStage(kelvoPhone, { front: 'hourglass-not-done', left: sim, right: 'gear' }),
  'img-insight-activation-failed-1': scene(sky, idCard, { front: again }),
  'img-insight-activation-failed-2': scene(sun, miora('calm'), { front: chat }),
  'img-insight-roduz-pickup-expired': statusStage('convenience-store', { front: 'alarm-clock', right: deadSim }),
  'img-roduz-legacy-success-activation': statusStage(girlCheering, { front: done, right: sim }),
  'img-banner-base': backdrop(sky, 375, 300),
  'img-banner-data': usageBanner('globe-showing-asia-australia', { front: pill('GB', orange) }),
  'img-banner-phone': usageBanner('telephone', { front: 'speech-balloon' }),
  'img-banner-addon': usageBanner('soft-ice-cream', { front: plus, left: 'musical-notes', right: 'video-game' }),
  'img-sit-girl': picture(
    shape(120, 90, disc(60, 70, 52, sky.pale), stand(girlAtLaptop, 56, 91, 78), put('receipt', 100, 30, 28, 12)),
    360,
  ),
  'img-empty-usage': scene(grey, gauge(0, 'GB'), { front: 'low-battery' }),
  noTransactionBg: largeScene(grey, 'receipt', {
    front: 'magnifying-glass-tilted-left',
    left: 'leaf-fluttering-in-wind',
  }),
  noTransactionIllustration: sceneOn(150, 150, sky, 'receipt', { left: 'magnifying-glass-tilted-right' }),
  people: picture(duo(sky, girlInHeadscarf, 'red-heart', boyWaving, { left: chat, right: 'sparkles' }), 600),
  waveyel: picture(
    shape(
      375,
      90,
      area('M0 40C110-20 240 70 375 10V90H0Z', sun.light),
      area('M0 66C130 20 250 90 375 44V90H0Z', sun.main),
    ),
    750,
  ),
};
