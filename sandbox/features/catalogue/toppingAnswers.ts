/*
 * Answers for toppings, their categories, roaming countries and suggestions, and stores an
 * account's favourite categories. Toppings find their category by name, and the category supplies
 * the group, the terms and whether the topping may be a gift. Favourites are kept per account as
 * keys made by keyOf; saveFavourites writes them and categoryList reads them to mark the preferred
 * categories.
 */
import { keptFor, ok, refuse, type Account, type Call, type SignedInCall } from '../../kit';
import { mediaPicture } from '../media';
import { categories, countries, suggestions, toppings, type Category, type Topping } from './toppings';
import type { Words } from './types';
import { bulleted, pairOf, quotaFields } from './wire';

/**
 * Turns 'Social Media' into 'social_media'. This is not the category's own key, which is 'social'
 * in that case.
 */
export const keyOf = (name: string) => name.toLowerCase().replaceAll(' ', '_');

/**
 * The starting favourites are in keyOf form, hence 'netflix' although that category's key is
 * 'films'.
 */
export const favouritesOf = keptFor((_: Account) => ({ names: ['video', 'music', 'games', 'calls', 'netflix'] }));

const terms: Words[] = [
  ['Topping aktif begitu pembayaranmu kami terima.', 'The topping starts as soon as we receive your payment.'],
  ['Kuota topping terpakai lebih dulu, baru kuota utama.', "The topping's allowance is used before your main data."],
  ['Topping tidak diperpanjang otomatis.', 'The topping does not renew by itself.'],
];

/**
 * Placed before the general terms for categories marked isSinglePurchase.
 */
const subscriptionTerms: Words[] = [
  ['Tautan aktivasi langganan dikirim lewat SMS.', 'The link that activates the subscription comes by text message.'],
  ['Kamu bisa beli lagi setelah langganan ini berakhir.', 'You can buy it again once this subscription has ended.'],
];

/**
 * The slug joins key and id, so topping 202 becomes 'social-202'. Of the allowances, data decides
 * quota_type first, then minutes, and whatever has neither counts as 'sms'.
 */
export function toppingRecord(call: Call, topping: Topping, index: number) {
  const { name, description, gives } = topping;
  // The cast holds because toppings take their category from a shelf's name or the literal
  // 'Roaming', which is a shelf too. A topping with another name would fail at category.id.
  const category = categories.find(({ name: known }) => known === topping.category) as Category;
  return {
    id: topping.id,
    product_id: topping.id,
    slug: `${topping.key}-${topping.id}`,
    type: 'addon',
    is_active: 'true',
    order_by: index + 1,
    price: topping.price,
    validity: gives.days,
    ...quotaFields(gives),
    quota_type: gives.data ? 'data' : gives.minutes ? 'voice' : 'sms',
    title: call.inLanguage(...name),
    ...pairOf('title_', name),
    ...pairOf('description_', description),
    group_id: category.id,
    group: call.inLanguage(...category.title),
    addon_category: category.name,
    addon_country: topping.country ? call.inLanguage(...topping.country) : '',
    image: mediaPicture(call, topping.picture),
    image_web: mediaPicture(call, `${topping.picture}-large`),
    inactive_image: mediaPicture(call, 'topping-off'),
    topping_detail_banner_img: mediaPicture(call, 'topping-banner'),
    ...pairOf('topping_detail_desc_', [
      `<p>${description[0]}, berlaku ${gives.days} hari.</p>`,
      `<p>${description[1]}, valid for ${gives.days} ${gives.days > 1 ? 'days' : 'day'}.</p>`,
    ]),
    ...pairOf('topping_detail_tnc_', bulleted(category.isSinglePurchase ? [...subscriptionTerms, ...terms] : terms)),
  };
}

/** A subscription is bound to its buyer, so it is no gift. */
const isOffered = (category: Category, asGift: boolean) => !(asGift && category.isSinglePurchase);

/**
 * Positions are counted after filtering. Topping 215 is the 15th in the full list but the 13th
 * among gifts, where 213 and 214 are missing.
 */
export const toppingList = (call: Call, asGift = false) =>
  ok(
    toppings
      .filter(topping => categories.some(category => category.name === topping.category && isOffered(category, asGift)))
      .map((topping, index) => toppingRecord(call, topping, index)),
  );

/**
 * Ids and order numbers belong to the category and aren't recounted, so the gift list skips 7 and
 * 9. Without an account, user_preferences is false throughout.
 */
export const categoryList = (call: Call, asGift = false) =>
  ok(
    categories
      .filter(category => isOffered(category, asGift))
      .map(category => ({
        category_id: category.id,
        category_name: category.name,
        category_title: call.inLanguage(...category.title),
        category_desc: call.inLanguage(...category.description),
        category_order_number: category.id,
        category_url_image: mediaPicture(call, `topping-${category.key}`),
        is_pinned: category.isPinned ?? false,
        is_single_cart_purchase: category.isSinglePurchase ?? false,
        user_preferences: call.account ? favouritesOf(call.account).names.includes(keyOf(category.name)) : false,
        slug: category.key,
      })),
  );

/**
 * The id is merely the country's position, so reordering the countries changes it. The key serves
 * as name and slug and picks the flag.
 */
export const countryList = (call: Call) =>
  ok(
    countries.map(({ key, title }, index) => ({
      id: index + 1,
      order_by: index + 1,
      name: key,
      slug: key,
      title: call.inLanguage(...title),
      subtitle: call.inLanguage(
        `Langsung online begitu tiba di ${title[0]}`,
        `Online as soon as you land in ${title[1]}`,
      ),
      image: mediaPicture(call, `flag-${key}`),
    })),
  );

/**
 * The key selects both pictures: the icon shared with the category and the suggestion's own image.
 */
export const suggestionList = (call: Call) =>
  ok(
    suggestions.map(({ category, key, caption, hashtag, colour }, index) => ({
      order_number: index + 1,
      slug: key,
      topping_name: category,
      topping_icon: mediaPicture(call, `topping-${key}`),
      image: mediaPicture(call, `suggestion-${key}`),
      ...pairOf('caption_', caption),
      hastag: hashtag,
      background_color: colour,
      text_color: '#ffffff',
    })),
  );

/**
 * Replaces the favourites with a comma-separated list of keyOf names. All checks come before the
 * write, so a refused request leaves the old favourites intact.
 */
export function saveFavourites({ account, headers, body }: SignedInCall) {
  if (headers.user_id !== String(account.id)) return refuse('user_id is not yours');
  if (typeof body.preferences !== 'string') return refuse('preferences is required');
  // Empty parts are dropped: 'video,,music' gives two names, and an empty text clears the
  // favourites.
  const names = body.preferences.split(',').filter(Boolean);
  const unknown = names.find(name => !categories.some(category => keyOf(category.name) === name));
  // Testing for truth is enough, as the empty names are already gone.
  if (unknown) return refuse(`no such category: ${unknown}`);
  favouritesOf(account).names = names;
  return ok();
}
