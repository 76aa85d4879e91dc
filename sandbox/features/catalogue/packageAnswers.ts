/*
 * Turns packages into the records the app shows, and prices the build-your-own package.
 * packageList picks the packages for a list and a shop, and packageRecord builds each record with
 * its terms, popup and detail rows. For a package of one's own, sliderSteps offers the stops and
 * priceOfCombination looks up the chosen pair. The charge id it returns is what findProduct later
 * needs to price the order.
 */
import { ok, refuse, type Call } from '../../kit';
import { mediaPicture } from '../media';
import { buildYourOwn, combinations, packages, sliders, type Package } from './packages';
import type { Shop, Words } from './types';
import { bulleted, pairOf, planFields, ribbonOf } from './wire';

/**
 * Taken by a tag's position, so a third tag would get no colour.
 */
const tagColours = ['#c2410c', '#0673ad'];

const terms: Words[] = [
  [
    'Kuota berlaku 24 jam di seluruh Indonesia, untuk semua aplikasi.',
    'The data works around the clock, all over Indonesia and in every app.',
  ],
  ['Paket aktif begitu pembayaranmu kami terima.', 'The package starts as soon as we receive your payment.'],
  ['Sisa kuota hangus saat masa aktifnya berakhir.', 'Unused data expires with the package.'],
  ['Paket tidak diperpanjang otomatis.', 'The package does not renew by itself.'],
];

/**
 * Minutes and the unlimited flag each add a row after the three fixed ones. Package 106, with 60
 * minutes, gets a fourth row reading '60 menit' or '60 minutes'.
 */
function detailRows(call: Call, { gives, isUnlimited }: Package) {
  const row = (type: string, icon: string, label: Words, value = '') => ({
    type,
    value,
    icon_url: mediaPicture(call, `row-${icon}`),
    ...pairOf('label_', label),
  });
  const rows = [
    row('QUOTA', 'quota', ['Kuota utama', 'Main data']),
    row('VALIDITY', 'validity', ['Masa aktif', 'Validity']),
    row('LOYALTY', 'quota', ['', '']),
  ];
  if (gives.minutes)
    rows.push(
      row('BONUS', 'calls', ['Bonus nelpon', 'Bonus calls'], `${gives.minutes} ${call.inLanguage('menit', 'minutes')}`),
    );
  if (isUnlimited) rows.push(row('BANDWIDTH', 'speed', ['Setelah batas wajar', 'After fair use'], '512 Kbps'));
  // Numbered last, so the order has no gaps whichever optional rows were added.
  return rows.map((entry, index) => ({ ...entry, order: index + 1 }));
}

/**
 * A package without onlyIn sets both is_roduz and is_vodazo. One marked 'join', like 123, sets
 * is_roduz and is_special_package but not is_vodazo. The campaign fields are absent altogether
 * when there is no campaignId.
 */
export function packageRecord(call: Call, item: Package, index: number) {
  const { notice, campaignId, description } = item;
  // The notice's text leads the general terms, so it stays readable in the description as well as
  // in the popup.
  const [termsInIndonesian, termsInEnglish] = bulleted(notice ? [notice.text, ...terms] : terms);
  return {
    ...planFields(call, item, index),
    slug: item.slug,
    ad_desc: '',
    ribbon: ribbonOf(call, item.ribbon),
    is_roduz: item.onlyIn !== 'renew',
    is_vodazo: item.onlyIn !== 'join',
    is_special_package: item.onlyIn === 'join',
    is_popup: Boolean(notice),
    popup: {
      title: notice ? call.inLanguage(...notice.title) : '',
      desc: '',
      html_desc: notice ? call.inLanguage(...notice.text) : '',
      popup_img: '',
    },
    is_btl: Boolean(campaignId),
    ...(campaignId && {
      campaign_id: campaignId,
      img_icon_btl: mediaPicture(call, item.picture),
      carding_bg_color: '#f3edfc',
      font_color_quota: '#663ba0',
      font_color_desc: '#4a3b63',
    }),
    ...pairOf('package_description_', [
      `<p>${description[0]}</p>${termsInIndonesian}`,
      `<p>${description[1]}</p>${termsInEnglish}`,
    ]),
    package_detail_list: { list: detailRows(call, item) },
    package_tags: item.tags?.map((tag, place) => ({
      type: 'highlight',
      title: call.inLanguage(...tag),
      color: tagColours[place],
    })),
  };
}

/**
 * Any path other than 'vodazo' counts as the shop for joining.
 */
const shopOf = ({ path }: Call): Shop => (path === 'vodazo' ? 'renew' : 'join');

/**
 * An absent onlyIn falls back to the shop asked for and so matches. For 'promo', 'join' gives 121
 * and 123, while 'renew' gives 121 and 122. Positions are counted after filtering.
 */
export const packageList = (call: Call, list: Package['list'], shop = shopOf(call)) =>
  ok(
    packages
      .filter(item => item.list === list && (item.onlyIn ?? shop) === shop)
      .map((item, index) => packageRecord(call, item, index)),
  );

/**
 * Its price and allowance are zero here; the real ones depend on the sliders.
 */
export const ownPackage = (call: Call) => ok(packageRecord(call, buildYourOwn, 0));

export const sliderSteps = () =>
  ok([
    { id: 'package_data', default: sliders.data.preset, data: sliders.data.steps },
    { id: 'package_validity', default: sliders.days.preset, data: sliders.days.steps },
  ]);

/**
 * Expects data in the same unit as the slider steps, not as a plain count of gigabytes.
 */
export function priceOfCombination({ query }: Call) {
  // Query values are converted before comparing. A missing one becomes NaN, which equals nothing,
  // so the request is refused.
  const found = combinations.find(
    ({ gives }) => gives.data === Number(query.data) && gives.days === Number(query.validity),
  );
  if (!found) return refuse('no such combination');
  const { chargeId, price, gives } = found;
  return ok({
    plan_id: buildYourOwn.id,
    charge_id: chargeId,
    charge_amount: price,
    data_quota: gives.data,
    validity: gives.days,
  });
}
