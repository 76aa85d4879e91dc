/*
 * Answers the app's questions about rewards and brands, and serves the page on which an outlet
 * voucher is shown. The handlers choose entries from the fixed lists, and rewardAnswer turns each
 * into the wire format, adding what the caller has bought or holds as a voucher. Rewards tied to a
 * location campaign stay out of the general lists and go out through rewardsOfCampaign. Redeeming
 * itself is handed to another module, whose state shows up here through isBought and voucherFor.
 */
import { html, ok, page, pathOf, refuse, serverTime, type Call, type Feature } from '../../kit';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import { pageOf } from '../vouchers/paging';
import { brands, type Brand } from './brands';
import type { Texts } from './members';
import { isBought, isTelco, redeem, voucherFor } from './redeeming';
import { categories, demoRewards, rewards, type Reward } from './rewards';

/**
 * Used both for the page's route and for the link in heldPart, so the two stay in step.
 */
const outletVouchers = `${pathOf('URL_WEBSITE')}/outlet-vouchers`;

const pair = ([id, en]: Texts) => ({ id, en });

/**
 * The brand must be the very object from brands, since its id is its position there plus 1.
 */
const brandAnswer = (brand: Brand) => ({
  brand_id: String(brands.indexOf(brand) + 1),
  slug: brand.slug,
  name: brand.name,
  description: { id: `<p>${brand.about[0]}</p>`, en: `<p>${brand.about[1]}</p>` },
  logo: `/media/brand-logo-${brand.slug}.png`,
  image: `/media/brand-${brand.slug}.png`,
});

/**
 * The key type takes in each string that Reward's gives may hold, so a new kind won't compile
 * until it has its instructions here.
 */
const steps: Record<'quota' | Extract<Reward['gives'], string>, Texts> = {
  quota: [
    'Begitu ditukar, reward langsung aktif di nomor kamu.',
    'It is active on your number as soon as you redeem it.',
  ],
  merchant: [
    'Tunjukkan atau masukkan kode voucher saat membayar. Kodenya berlaku 30 hari dan tersimpan di Reward Saya.',
    'Show or enter the voucher code when you pay. It is valid for 30 days and kept in My Rewards.',
  ],
  outlet: [
    'Buka vouchernya di Reward Saya dan tunjukkan di kasir outlet. Berlaku 30 hari.',
    "Open the voucher in My Rewards and show it at the outlet's till. It is valid for 30 days.",
  ],
  message: ['Kode vouchernya kami kirim lewat SMS.', 'We send you the voucher code by text message.'],
};

const offerTypes = { quota: '1', message: '10', merchant: '11', outlet: '11' };

/**
 * The voucher fields of a reward, or nothing at all for a caller without an account or without a
 * voucher. Only an outlet voucher gets a link: spreading the false of the other kinds adds no
 * field. The link ends in the code plus ".html", which the voucher page takes off again.
 */
function heldPart(call: Call, reward: Reward) {
  const voucher = call.account && voucherFor(call.account, reward);
  if (!voucher) return {};
  return {
    voucher_code: voucher.code,
    usage_end_date: serverTime(voucher.endsAt),
    is_voucher_usage_ended: voucher.endsAt <= Date.now(),
    ...(voucher.kind === 'outlet' && { adsora_url: `${call.origin}${outletVouchers}/${voucher.code}.html` }),
  };
}

function rewardAnswer(call: Call, reward: Reward) {
  // A reward that gives an object is quota; otherwise the string itself names the kind. The
  // instructions, the offer type and two of the flags below follow from it.
  const kind = typeof reward.gives === 'object' ? 'quota' : reward.gives;
  const brand = brands.find(({ slug }) => slug === reward.brand);
  // Joins the reward's own text with the instructions for its kind; 0 is Indonesian and 1 is
  // English, as in Texts.
  const howTo = (at: 0 | 1) => `<p>${reward.description[at]}</p><p>${steps[kind][at]}</p>`;
  // The category must exist, or reading its name throws. Inside a reward the brand's description
  // is one text in the caller's language, replacing the pair that brandAnswer gives. A highlight
  // of 0 would still count as highlighted, because only undefined means none.
  return {
    package_id: reward.id,
    slug: reward.name,
    category_id: reward.categoryId,
    category_name: pair(categories.find(({ id }) => id === reward.categoryId)!.name),
    title: pair(reward.title),
    description: { id: howTo(0), en: howTo(1) },
    type: brand?.name ?? 'Kelvo',
    brand: brand ? { ...brandAnswer(brand), description: call.inLanguage(...brand.about) } : null,
    image: mediaPicture(call, `reward-${reward.name}`),
    kcoin: reward.kcoin,
    fake_price: reward.formerKcoin ?? 0,
    order: reward.highlight ?? 0,
    offer_type: offerTypes[kind],
    expiry_date: serverTime(Date.now() + 45 * DAY),
    is_highlighted: reward.highlight !== undefined,
    is_promo_of_the_day: reward.id === demoRewards.promo,
    is_available: !reward.isSoldOut,
    is_bought: !!call.account && isBought(call.account, reward),
    is_telco: isTelco(reward),
    is_sme: kind === 'merchant',
    is_adsora: kind === 'outlet',
    is_lbo: reward.campaignId !== undefined,
    is_special_event: reward.isSpecialEvent ?? false,
    ribbon: reward.ribbon
      ? { text_id: reward.ribbon[0], text_en: reward.ribbon[1], bg_color: '#af183c', text_color: '#ffffff' }
      : null,
    ...heldPart(call, reward),
  };
}

/**
 * The general lists all pass through here, which is what keeps campaign rewards out of them.
 */
const listed = (call: Call, isWanted: (reward: Reward) => boolean = () => true) =>
  rewards.filter(reward => !reward.campaignId && isWanted(reward)).map(reward => rewardAnswer(call, reward));

/**
 * The id from a query is a string while rewards hold numbers, hence the conversion. A missing id
 * becomes NaN, which equals nothing, so the list is empty.
 */
const inCategory = (call: Call, id: string | number) => listed(call, ({ categoryId }) => categoryId === Number(id));

export const rewardsOfCampaign = (call: Call, id: number) =>
  rewards.filter(({ campaignId }) => campaignId === id).map(reward => rewardAnswer(call, reward));

/**
 * The promo group comes first with order 0, and the categories follow with their id as order. The
 * promo reward is picked by id and isn't removed from its own category, so it can appear in both.
 */
const groupsAnswer = (call: Call) => [
  {
    category_id: '',
    category_name: { id: 'Promo', en: 'Promo' },
    category_order: 0,
    category_type: 'promo',
    list_rewards: listed(call, ({ id }) => id === demoRewards.promo),
  },
  ...categories.map(({ id, name }) => ({
    category_id: id,
    category_name: pair(name),
    category_order: id,
    category_type: 'regular',
    list_rewards: inCategory(call, id),
  })),
];

const brandAsked = ({ query }: Call) => brands.find(({ slug }) => slug === query.slug);

export const rewardCatalogue: Feature = {
  pages: {
    // The file parameter is the code with its extension, so a request for ABC.html shows ABC.
    [`${outletVouchers}/:file`]: ({ params }) =>
      page(
        'Voucher',
        html`<p>Tunjukkan kode ini di kasir:</p>
          <h2>${params.file.replace('.html', '')}</h2>`,
      ),
  },
  signedIn: {
    getListReward: call => ok(groupsAnswer(call)),
    getListRewardByCategory: call => ok(pageOf(call, inCategory(call, call.query.id))),
    getListVoucher: call => ok(pageOf(call, listed(call))),
    getRelatedReward: call => ok(inCategory(call, call.query.category_id).slice(0, 7)),
    redeemReward: redeem,

    getDetailReward(call) {
      const { slug, package_id } = call.query;
      // A slug takes precedence, and package_id counts only without one. This searches all
      // rewards, so the details of a campaign reward can be opened although the general lists omit
      // it.
      const reward = rewards.find(({ name, id }) => (slug ? name === slug : id === package_id));
      return reward ? ok(rewardAnswer(call, reward)) : refuse('data not found');
    },

    getListBrand(call) {
      // The query value is text, so only the exact word "true" asks for the selection, which comes
      // whole and not in pages.
      if (call.query.is_selected === 'true') return ok(brands.filter(brand => brand.isSelected).map(brandAnswer));
      return ok(pageOf(call, brands.map(brandAnswer)));
    },

    getBrandDetail(call) {
      const brand = brandAsked(call);
      if (!brand) return refuse('data not found');
      return ok({ brand: brandAnswer(brand), list_rewards: listed(call, reward => reward.brand === brand.slug) });
    },

    getRelatedBrand(call) {
      const brand = brandAsked(call);
      // With an unknown slug the category is undefined, which matches no brand, so the answer is
      // an empty list and not a refusal.
      return ok(brands.filter(other => other !== brand && other.categoryId === brand?.categoryId).map(brandAnswer));
    },
  },
};
