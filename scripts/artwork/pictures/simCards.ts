/*
 * Draws the pictures for choosing, delivering, activating, checking and replacing a SIM, collected
 * by name in `simCards`. Most are layout scenes built from shared props such as the SIM, the
 * identity card and the phone. The right and wrong photo examples go through `examplePhoto`, which
 * compares its verdict with `done` to choose the ground and corner colours and never draws the
 * verdict. The card side with the serial number is drawn once and reused large, small, tilted and
 * blurred. These helpers are constants read at load time, so they must stay above the object.
 */
import { miora, mioraPortrait, wordMark } from '../brand';
import {
  area,
  blurred,
  clipped,
  lifted,
  line,
  pictogram,
  picture,
  put,
  rect,
  shade,
  shape,
  stand,
  words,
  type Shape,
} from '../canvas';
import { centreStage, halo, largeScene, paleBackdrop, scene, sceneOn, spot } from '../layouts';
import { nameTile } from '../marks';
import { forest, lime, mist, navy, orange, rose, sky, sun, violet, white } from '../palette';
import { boyShowing, girlAtLaptop, girlCheering, girlShowing, girlShrugging } from '../people';
import {
  again,
  alert,
  asking,
  barred,
  checklist,
  deadSim,
  done,
  failed,
  familyCard,
  idCard,
  kelvoPhone,
  kelvoPin,
  mapWith,
  phone,
  pill,
  pin,
  plus,
  question,
  signalBars,
  signed,
  sim,
} from '../props';

/**
 * A drawing of a number label, not a numeric value. The name does not clash with the TypeScript
 * type `number`, because types and values are looked up separately. Both custom-number pictures
 * show it on a phone screen.
 */
const number = pill('0812', orange);
/**
 * Shapes are strings, so `+` joins two drawings into one. The card is appended last and so lies
 * over the person, as if held in front. The caller places the card itself: the good example puts
 * it to the side at x 109, and the bad one larger and tilted at x 54, across the person.
 */
const selfie = (card: string) => stand(boyShowing, 66, 104, 92) + card;

/** An example photo in a viewfinder, tinted by its verdict. The guide draws the tick or cross itself. */
const examplePhoto = (verdict: Shape, content: string) =>
  picture(
    shape(
      140,
      102,
      clipped(
        'frame',
        rect(0, 0, 140, 102, 12, white),
        rect(0, 0, 140, 102, 0, verdict === done ? lime.pale : mist),
        content,
      ),
      line(
        'M8 22V14Q8 8 14 8H22M118 8H126Q132 8 132 14V22M8 80V88Q8 94 14 94H22M118 94H126Q132 94 132 88V80',
        verdict === done ? forest.light : rose.main,
        2.5,
      ),
    ),
    420,
  );

/**
 * The first rectangle is a darker copy shifted by 2 and 3 units, which reads as a thick edge; 148
 * + 2 and 89 + 3 give the full 150 by 92. Later parts are centred by hand on the front face or on
 * their boxes. The number sits at x 74, half of 148, and at y 70.5, the middle of a strip that
 * starts at 60 and is 21 high. The SIM is at 119, 31.5, the centre of its white window. Moving a
 * box means moving its content by the same amount.
 */
const serialSide = shape(
  150,
  92,
  rect(2, 3, 148, 89, 10, sky.deep),
  rect(0, 0, 148, 89, 10, shade(sky.light, sky.main)),
  put(wordMark(), 38, 19, 52),
  rect(100, 9, 38, 45, 6, white),
  put(sim, 119, 31.5, 36),
  rect(10, 60, 128, 21, 5, white),
  words('8962 1000 1234 5678', 74, 70.5, 11.5, navy),
);

/**
 * Some entries depend on matching coordinates. In `logisticFullBackground` the dashed route ends
 * at x 330, y 480, and the pin is placed at x 330, y 456, so that it stands right above the end.
 * In `imgSimCardScan` the orange frame is a fixed path from 29, 65 to 169, 93 around the serial
 * strip, so it must be redrawn if the strip moves or the card is resized. The false photo examples
 * push large, tilted cards partly out of view, and the clipping in `examplePhoto` cuts off what
 * passes the frame.
 */
export const simCards = {
  'img-choosenumber-custom-failed': largeScene(rose, phone(number), {
    front: barred,
    left: 'magnifying-glass-tilted-right',
  }),
  'img-popup-custom-number': scene(violet, phone(number), { front: 'magic-wand', left: 'sparkles' }),
  'img-delivery-courier': largeScene(lime, 'delivery-truck', { front: 'package', right: pin }),
  location: picture(pictogram('map-pin-fill', sky.main), 96),
  locationAlt: picture(pictogram('map-pin-fill', orange.main), 96),
  logisticFullBackground: paleBackdrop(
    375,
    667,
    line('M-10 600C90 520 150 640 240 570S340 500 330 480', sky.light, 3, '2 9'),
    put(pin, 330, 456, 44),
    put('delivery-truck', 110, 556, 70),
  ),
  pin: spot(pin, undefined, 144),
  'img-girl-agreement': scene(sky, girlShowing, { front: checklist }),
  'img-popup-jne': scene(sky, 'delivery-truck', { front: 'package', left: nameTile(['JNE'], '#24347f') }),
  'img-popup-gosend': scene(lime, 'motor-scooter', { front: 'package', right: nameTile(['Go', 'Send'], '#00a511') }),
  'navigate-to-map': scene(sky, mapWith(pin), { front: signed(sky, 'navigation-arrow-fill') }),
  'img-enrichment-failed': scene(rose, sim, { front: failed, right: 'magnifying-glass-tilted-left' }),
  'img-roduz-failed-sim': scene(rose, sim, { front: failed, left: 'gear' }),
  'img-roduz-expired-sim': scene(sun, deadSim, { front: 'hourglass-done' }),
  'img-roduz-legacy-failed-activation': scene(rose, phone(signalBars(0)), { front: failed, left: sim }),
  'img-activation-reload': largeScene(sun, phone(sim), { front: again, left: 'cloud' }),
  'img-success-activation': halo(girlCheering, { front: done, left: 'party-popper', right: sim }),
  activationSimCard2: scene(sky, kelvoPhone, { front: sim }),
  'img-checklist1-sim': scene(sky, phone(sim), { front: done }),
  'img-cewek-wifi': scene(violet, girlShowing, { front: signed(sky, 'wifi-high-bold') }),
  'img-coverage-area': scene(sun, mapWith(kelvoPin), { right: 'satellite-antenna' }),
  'img-coverage-area-popup': scene(orange, mapWith(pin), { front: alert, left: 'satellite-antenna' }),
  'img-location-setting': scene(sky, phone(pin), { front: 'gear' }),
  'img-ktp-wait': largeScene(sun, idCard, { front: 'hourglass-not-done' }),
  'img-ktp-error': scene(rose, idCard, { front: alert, left: 'camera' }),
  'img-popup-niknokk': scene(sky, idCard, { front: asking, left: familyCard }),
  'img-popup-niknokk2': scene(orange, idCard, { front: alert, left: familyCard }),
  'img-popup-niknokk3': scene(rose, idCard, { front: barred, left: familyCard }),
  'img-popup-update-nik-nokk': sceneOn(231, 210, sky, girlShowing, {
    front: idCard,
    left: familyCard,
    right: 'pencil',
  }),
  imgConfirmationNikNokk: picture(
    shape(
      375,
      300,
      area('M0 150C120 110 250 190 375 130V300H0Z', sky.pale),
      stand(idCard, 236, 160, 104, -6),
      lifted(put(done, 292, 138, 42)),
      put('magnifying-glass-tilted-right', 160, 116, 52),
    ),
    750,
  ),
  'img-hnr-serial-invalid': scene(rose, serialSide, { front: failed }),

  'sim-card': largeScene(sky, sim, { front: signed(orange, 'arrows-clockwise-bold'), left: deadSim }),
  'img-requestsim-intro': largeScene(sky, boyShowing, { front: sim, right: 'sparkles' }),
  'img-requestsim-onprogress': largeScene(sun, miora('calm'), { front: sim, right: 'hourglass-not-done' }),
  'img-popup-reqsimcard-preactive': scene(sky, sim, { front: asking, left: 'package' }),
  'img-popup-suspend-reqsim': scene(orange, deadSim, { front: 'locked' }),
  'img-popup-newcard': scene(lime, sim, { front: plus, left: 'sparkles' }),
  'img-ktp-true': examplePhoto(done, put(idCard, 70, 51, 104)),
  'img-ktp-false': examplePhoto(failed, blurred(put(idCard, 96, 40, 118, 18))),
  'img-selfie-true': examplePhoto(done, selfie(put(idCard, 109, 36, 46))),
  'img-selfie-false': examplePhoto(failed, blurred(selfie(put(idCard, 54, 50, 60, -14)))),
  'img-sim-true': examplePhoto(done, put(serialSide, 70, 49, 104)),
  'img-sim-false': examplePhoto(failed, blurred(put(serialSide, 44, 66, 118, -18))),
  'img-sim-card': spot(sim),
  'img-success-validation': scene(lime, checklist, { front: done, left: idCard }),
  'img-waiting-validation': largeScene(sun, checklist, { front: 'hourglass-not-done', left: idCard }),
  'img-waiting-validation-data': centreStage(girlAtLaptop, {
    front: 'hourglass-not-done',
    left: idCard,
    right: checklist,
  }),
  'img-success-reactivation': halo(miora(), { front: done, left: sim, right: 'confetti-ball' }),
  'img-dont-have-ktp': largeScene(violet, girlShrugging, { front: idCard, right: question }),
  'img-location-pin-changesim': scene(sky, mapWith(pin), { front: sim }),
  'img-unreg-process': centreStage(deadSim, { front: 'hourglass-not-done', left: idCard, right: 'gear' }),
  'img-unreg-success': centreStage(miora('calm'), { front: done, right: deadSim }),
  imgSimCardScan: picture(
    shape(200, 110, put(serialSide, 100, 53, 156), line('M29 65H169V93H29Z', orange.main, 2.5)),
    660,
  ),
  imgPopCorn: sceneOn(280, 210, sky, girlShowing, { front: 'popcorn', right: 'hourglass-not-done' }),
  imgHappyCheck: largeScene(lime, girlCheering, { front: done, left: 'party-popper' }),
  imgErrorSIM: scene(orange, sim, { front: alert }),
  imgSimReactivateSuccess: centreStage(phone(signalBars(4)), { front: done, left: sim, right: 'party-popper' }),
  imgChangeSimRejected: largeScene(rose, 'page-facing-up', { front: failed, left: sim, right: idCard }),
  imgAvatarMiora: picture(mioraPortrait, 180),
};
