/*
 * Turns products of the catalogue into the flat fields of an answer. Some texts are picked for the
 * caller's language, others go out in both languages under a pair of keys. `planFields` gives the
 * common part of a plan, and the smaller helpers give pieces that can be spread beside it.
 */
import type { Call } from '../../kit';
import { mediaPicture } from '../media';
import { GB, type Product, type Provision, type Words } from './types';

/** `pairOf('title_', words)` gives "title_id" and "title_en". */
export const pairOf = <Prefix extends string>(prefix: Prefix, [id, en]: Words) =>
  ({ [`${prefix}id`]: id, [`${prefix}en`]: en }) as Record<`${Prefix}${'id' | 'en'}`, string>;

/**
 * Both lists come from the same `lines`, so the two languages keep the same order and length.
 */
export const bulleted = (lines: Words[]): Words => {
  const list = (side: 0 | 1) => `<ul>${lines.map(line => `<li>${line[side]}</li>`).join('')}</ul>`;
  return [list(0), list(1)];
};

/**
 * 1536 megabytes give 1.5, and a provision without data gives 0.
 */
export const gigabytesOf = ({ data = 0 }: Provision) => data / GB;

export function quotaFields(gives: Provision) {
  const { minutes = 0, sms = 0 } = gives;
  // Data wins: `{ data: 2048, minutes: 60 }` gives 2 GB and a voice quota of 0.
  if (gives.data) return { data_quota: gigabytesOf(gives), voice_quota: 0, sms_quota: 0, unit: 'GB' };
  // Minutes decide the unit, even when there are SMS too.
  const unit: Words = minutes ? ['menit', 'minutes'] : ['SMS', 'SMS'];
  return { data_quota: 0, voice_quota: minutes, sms_quota: sms, unit: unit[1], ...pairOf('unit_', unit) };
}

export const ribbonOf = (call: Call, title?: Words) => ({
  title: title ? call.inLanguage(...title) : '',
  color: title ? '#c2410c' : '',
});

/** What packages and goods share. */
export function planFields(call: Call, product: Product, index: number) {
  const name = call.inLanguage(...product.name);
  const picture = mediaPicture(call, product.picture);
  return {
    id: product.id,
    product_id: product.id,
    campaign_id: 0,
    title: name,
    plan_name: name,
    desc: call.inLanguage(...product.description),
    img: picture,
    img_md: picture,
    img_lg: picture,
    data: gigabytesOf(product.gives),
    display_data: product.isUnlimited ? 'Unlimited' : '',
    validity: product.gives.days,
    display_validity: '',
    price: product.price,
    fake_price: product.formerPrice ?? 0,
    order: index + 1,
    is_active: true,
    is_rating: false,
    is_highlighted: false,
    is_unlimited: product.isUnlimited ?? false,
    is_tiering: product.isTiering ?? false,
  };
}
