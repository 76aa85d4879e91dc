/*
 * Answers the app's requests about auto-renewal: what can be renewed, what an account has renewing
 * now, and the cancelling of one subscription. The two offer lists filter the catalogue by fixed
 * ids and extend the catalogue's own records with renewal terms. Subscriptions come from the
 * per-account list in ./state, which unsubscribe changes in place, so a later listing no longer
 * holds the cancelled one.
 */
import { ok, refuse, serverTime, type Call, type Feature } from '../../kit';
import { packageRecord } from '../catalogue/packageAnswers';
import { packages } from '../catalogue/packages';
import { keyOf, toppingRecord } from '../catalogue/toppingAnswers';
import { toppings } from '../catalogue/toppings';
import { gigabytesOf } from '../catalogue/wire';
import { channelOf, findChannel } from '../payments/channels';
import { mediaPicture } from '../media';
import { subscriptionsOf, unsubscribe, type Subscription } from './state';

/**
 * Catalogue ids that may renew. They serve as a filter, so an id the catalogue lacks is skipped
 * silently, and the order here has no effect: the answer follows the catalogue's order.
 */
const offered = {
  packages: ['103', '104', '105', '106', '108'],
  toppings: ['202', '203', '205', '206', '208', '210', '216', '219'],
};

/**
 * The days come from the product's own validity, so a 30-day package says it renews every 30 days.
 * The result is markup in the language of the call.
 */
const terms = (call: Call, days: number) =>
  call.inLanguage(
    `<p><b>Begini cara kerjanya</b></p><ul><li>Kuotamu diperpanjang tiap ${days} hari, sebelum hangus.</li><li>Tagihannya dibayar dengan metode yang kamu pakai sekarang.</li><li>Bisa berhenti kapan aja, kuota yang sudah dibayar tetap bisa dipakai.</li></ul>`,
    `<p><b>How it works</b></p><ul><li>Your data renews every ${days} days, before it runs out.</li><li>Each bill is paid the way you pay today.</li><li>Stop whenever you like; what you have paid for stays yours.</li></ul>`,
  );

/**
 * The index passed to packageRecord is the position after filtering, so it runs from 0 without
 * gaps. The fields below the spread must stay below it, since they replace any of the same name in
 * the catalogue record.
 */
const packageList = (call: Call) =>
  ok(
    packages
      .filter(({ id }) => offered.packages.includes(id))
      .map((item, index) => ({
        ...packageRecord(call, item, index),
        package_description_id: '',
        package_description_en: '',
        desc_auto_renewal: terms(call, item.gives.days),
      })),
  );

/**
 * Same scheme as packageList, but the title is rebuilt to carry the size: a name followed by the
 * gigabytes that gigabytesOf works out from what the topping gives.
 */
const toppingList = (call: Call) =>
  ok(
    toppings
      .filter(({ id }) => offered.toppings.includes(id))
      .map((topping, index) => ({
        ...toppingRecord(call, topping, index),
        title: `${call.inLanguage(...topping.name)} ${gigabytesOf(topping.gives)} GB`,
        group: keyOf(topping.category),
        desc_auto_renewal: terms(call, topping.gives.days),
      })),
  );

/**
 * Flattens a held subscription into the record that the app receives. Price, texts and size are
 * read from the product kept in the subscription, and an 'addon' plan is reported as 'topping',
 * anything else as 'package'.
 */
function toRecord(call: Call, { id, bssOrderId, product, method, nextBillAt }: Subscription) {
  // The stored method is a plain string, so it may match no channel. Falling back to 'pulsa' keeps
  // the title and the picture name below defined.
  const channel = findChannel(method) ?? 'pulsa';
  // A channel without an English name uses its one name in both languages.
  const { name, englishName = name } = channelOf(channel);
  const { days } = product.gives;
  return {
    id,
    bss_order_id: bssOrderId,
    title: call.inLanguage(...product.name),
    desc: call.inLanguage(...product.description),
    price: product.price,
    payment_method: channel,
    payment_title: call.inLanguage(name, englishName),
    payment_image: mediaPicture(call, `pay-${channel}`),
    expiry_date: serverTime(nextBillAt),
    expiry_date_custom: null,
    size: gigabytesOf(product.gives),
    unit: 'GB',
    display_data: '',
    display_validity: call.inLanguage(`${days} hari`, `${days} ${days > 1 ? 'days' : 'day'}`),
    type: product.planType === 'addon' ? 'topping' : 'package',
  };
}

export const autorenewal: Feature = {
  signedIn: {
    getAutorenewalPackages: packageList,
    getAutorenewalToppings: toppingList,
    getAutorenewalSubscriptions: call => ok(subscriptionsOf(call.account).map(held => toRecord(call, held))),
    // The id comes straight from the request body and unsubscribe accepts any value, so a missing
    // or wrongly typed id ends in the same refusal as an unknown one.
    postAutorenewalUnsubscribe: ({ account, body }) =>
      unsubscribe(account, body.bss_order_id) ? ok() : refuse('no such subscription'),
  },
};
