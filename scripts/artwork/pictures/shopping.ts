/*
 * Draws the pictures for products, checkout and payment, collected by name in `shopping`. Payment
 * methods appear either as a plain name mark or as a name tile on a phone screen, and the phone
 * scenes share one cast that says payment is awaited. Results use the common marks for done,
 * failed and waiting, both inside scenes and alone as large pictures. Drawings needed under two
 * names are built once as constants and assigned twice, so both names stay identical. Those
 * constants must come before the object, since it reads them while the module loads.
 */
import { markOnDisc } from '../brand';
import { area, faded, pictogram, picture, rect, shape, type Thing } from '../canvas';
import {
  backdrop,
  banner,
  cluster,
  largeScene,
  paleBackdrop,
  scene,
  sceneOn,
  spot,
  wallpaper,
  wideScene,
  type Cast,
} from '../layouts';
import { nameMark, nameTile } from '../marks';
import { grey, ink, lime, mist, orange, rose, sky, snow, sun, violet, white } from '../palette';
import { boySad, boyShowing, boyWaving } from '../people';
import {
  alert,
  asking,
  done,
  failed,
  kelvoPhone,
  phone,
  pill,
  plus,
  rupiah,
  screenPlaying,
  signed,
  sim,
  voucher,
  waiting,
  wallet,
  walletIn,
} from '../props';

/**
 * Scales the group with the banner: its centre is at half the height and its size is 0.42 of it. A
 * height of 300 gives y 150 and size 126, and 240 gives y 120 and size 100.8. The x position stays
 * at 284 of 375, so the group keeps to the right whatever the height.
 */
const shopBanner = (colour: string, height: number, hero: Thing, cast: Cast) =>
  banner(colour, 375, height, cluster(284, height * 0.5, height * 0.42, hero, cast));

/**
 * Names only, with no colour yet. The product pattern turns them into pictograms in `mist` on a
 * `snow` ground, and each must be an existing icon name.
 */
const goods = ['t-shirt-bold', 'headphones-bold', 'tote-bold', 'baseball-cap-bold', 'coffee-bold'];
/**
 * Has the same four shades as the hues from the palette, so `walletIn` can take the whole object.
 * Where a single colour is wanted, as in `payingWith`, `main` is passed alone. Inside the
 * `shopping` object, `dana.main` still reads this constant and not the entry that has the same
 * name.
 */
const dana = { deep: '#0b68b0', main: '#118eea', light: '#63b9f7', pale: '#d5edff' };
/**
 * `nameTile` takes a list of text lines, so even a single letter is wrapped in an array.
 */
const retailink = nameTile(['R'], orange.deep);
/**
 * Stored under a dashed name and a camel-case name below. Changing it here updates both; replacing
 * one entry alone would make them differ.
 */
const paymentFailed = wideScene(rose, wallet, { front: failed, left: 'receipt' });
// The guest's invitation shows it too, so it speaks of an account and not of a payment.
const unknownAccount = scene(sky, phone(pictogram('user-circle-fill', sky.main)), { front: asking, left: 'key' });

/**
 * Shared by the scenes that wait for a payment. It leaves the right slot open, which lets one
 * entry spread it and add a bell there without altering this object. Adding a right-hand thing
 * here would show it in the other waiting scenes as well.
 */
const waitingForPayment = { front: waiting, left: rupiah };
/**
 * Wraps the name in a one-item list, so it is set on a single line. Names split over two lines
 * therefore call `phone` and `nameTile` directly with both parts.
 */
const payingWith = (name: string, colour: string) => phone(nameTile([name], colour));

/**
 * Where `spot` is called with `undefined`, the gap stands for the companion drawing, so that the
 * number after it is read as the size. `nameMark` gets a third argument in some entries, and the
 * longer names leave it out and use its default. In 'img-new-checkout-bg-save' the white curve is
 * closed along the right and bottom edges and faded to 0.55, so the pale sky rectangle beneath
 * still shows through. The two wallet-linking pictures share a width of 240 and a height of 152,
 * which keeps the step before and after success the same size.
 */
export const shopping = {
  'img-product-package-bg-large': paleBackdrop(320, 220),
  'img-product-package-bg-small': paleBackdrop(340, 130),
  'img-other-quota': sceneOn(112, 112, sky, 'globe-showing-asia-australia', { front: pill('GB', orange) }),
  imgBannerBundle: shopBanner(sky.main, 300, kelvoPhone, { front: sim, left: pill('GB', orange) }),
  imgBannerBundleVodazo: shopBanner(sky.main, 300, 'rocket', { front: pill('GB', orange), left: 'star' }),
  toppingBg: shopBanner(sky.main, 210, 'soft-ice-cream', { front: plus, left: 'musical-notes', right: 'video-game' }),
  topUpMainBg: shopBanner(sky.main, 240, wallet, { front: rupiah }),
  'img-new-checkout-bg-save': picture(
    shape(375, 60, rect(0, 0, 375, 60, 0, sky.pale), faded(0.55, area('M150 60C210 50 230 4 300 0H375V60Z', white))),
    750,
  ),
  'img-new-checkout-add': picture(pictogram('plus-circle-fill', sky.main), 96),
  'img-new-checkout-trash': picture(pictogram('trash-bold', rose.main), 96),
  'img-new-checkout-thumb': spot('thumbs-up', undefined, 96),
  'img-help': picture(pictogram('question-bold', sky.deep), 96),
  'img-pattern-nontelco': picture(
    shape(
      200,
      200,
      rect(0, 0, 200, 200, 0, snow),
      wallpaper(
        200,
        200,
        goods.map(name => pictogram(name, mist)),
        50,
      ),
    ),
    480,
  ),
  'img-empty-product': largeScene(grey, 'shopping-bags', { front: 'magnifying-glass-tilted-left' }),
  'img-popup-netflix': scene(rose, screenPlaying({ ...rose, main: '#b20710', light: '#e50914' }), { front: 'popcorn' }),
  'img-popup-youtube-premium': scene(sun, screenPlaying(rose), { front: 'crown', left: 'musical-notes' }),

  'img-va-bni': nameMark('BNI', '#f15a23', 84),
  'img-va-bri': nameMark('BRI', '#00529c', 84),
  'img-va-bca': nameMark('BCA', '#0060af', 84),
  'img-va-mandiri': nameMark('mandiri', '#003d79'),
  'img-va-permata': nameMark('Permata', '#0a8a5f'),
  'img-payment-retailink': picture(retailink, 120),
  'img-payment-linkaja': nameMark('LinkAja', '#e82529'),
  'img-payment-qris': nameMark('QRIS', ink, 96),
  'img-payment-ovo': nameMark('OVO', '#4c3494', 96),
  'img-loading-ovo': wideScene(violet, payingWith('OVO', '#4c3494'), { ...waitingForPayment, right: 'bell' }),
  'img-payment-failed': paymentFailed,
  imgPaymentFailed: paymentFailed,
  'img-payment-failed-small': scene(grey, boySad, { front: failed }),
  'img-payment-success': picture(done, 330),
  'img-payment-change-method': wideScene(sky, wallet, {
    front: signed(sky, 'arrows-left-right-bold'),
    left: 'credit-card',
    right: 'bank',
  }),
  'img-circle-fail-payment': picture(failed, 330),
  'img-circle-pending-payment': picture(waiting, 330),
  'img-jenius-cashtag-invalid': unknownAccount,
  imgJeniusCashtagInvalid: unknownAccount,
  'img-one-finger': spot('index-pointing-up', undefined, 144),
  'img-otp-request': sceneOn(150, 189, sky, phone('locked'), { front: 'shield', right: pill('OTP', orange) }),
  'img-boy-with-bell': scene(violet, boyShowing, { front: 'bell' }),
  'img-tall-boy-with-sim': scene(sky, boyWaving, { front: sim }),
  'img-tall-boy-with-bell': scene(violet, boyWaving, { front: 'bell' }),
  'payment-link-aja': scene(rose, payingWith('Link', '#e82529'), waitingForPayment),
  ovo: nameMark('OVO', '#4c3494', 96),
  gopay: largeScene(sky, payingWith('gopay', '#00aed6'), waitingForPayment),
  linkaja: largeScene(rose, phone(nameTile(['Link', 'Aja'], '#e82529')), waitingForPayment),
  dana: largeScene(sky, payingWith('DANA', dana.main), waitingForPayment),
  jenius: nameMark('Jenius', '#00a4de'),
  jeniusCardBackground: backdrop({ ...orange, deep: '#d4560c' }, 340, 200),
  imgShopeePay: largeScene(orange, phone(nameTile(['Shopee', 'Pay'], '#ee4d2d')), waitingForPayment),
  'img-binding-dana': sceneOn(240, 152, sky, walletIn(dana, 'DANA'), {
    front: signed(orange, 'link-bold'),
    left: markOnDisc,
  }),
  'img-success-binding-dana': sceneOn(240, 152, lime, walletIn(dana, 'DANA'), { front: done, left: markOnDisc }),
  'img-popup-get-voucher-promo': sceneOn(152, 152, sun, voucher, { front: done, left: 'party-popper' }),
  'img-popup-checkout-balance': scene(sky, wallet, { front: asking, left: rupiah }),
  'img-popup-balance-not-enough': scene(sun, walletIn(grey), { front: alert, left: rupiah }),
};
