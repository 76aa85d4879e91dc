/*
 * Answers for the flash sale: the campaign with its items and banners, and each account's reminder
 * for it. Times, campaign id and remaining stock come from the sale state kept for the caller's
 * world, while names and prices come from the fixed sale items. Reminders are kept per account and
 * are read and changed only after the number in the request proves to be the account's own.
 */
import {
  internationalNumber,
  keptFor,
  ok,
  refuse,
  serverTime,
  type Account,
  type Call,
  type SignedInCall,
} from '../../kit';
import { mediaPicture } from '../media';
import { flashSaleOf, saleItems, type SaleItem } from './flashSale';
import type { Words } from './types';
import { gigabytesOf } from './wire';

/**
 * In milliseconds, the unit of opensAt and closesAt.
 */
const DAY = 86_400_000;

/**
 * An account starts with no reminders. The list sits inside an object so that setReminder can
 * replace it in place.
 */
const remindersOf = keptFor((_: Account) => ({ campaignIds: [] as number[] }));

/**
 * The label shows the saving as a rounded percentage: 45,000 down from 60,000 gives 100 - 75 =
 * 25%. total_item is the fixed size of the offer, whereas remaining_item is the live stock.
 */
function toItem(call: Call, item: SaleItem, index: number) {
  const name = call.inLanguage(...item.name);
  return {
    product_id: item.id,
    title: name,
    plan_name: name,
    order: index + 1,
    data: gigabytesOf(item.gives),
    display_data: '',
    validity: item.gives.days,
    price: item.price,
    fake_price: item.formerPrice,
    is_unlimited: false,
    img_active: mediaPicture(call, item.picture),
    img_disabled: mediaPicture(call, 'sale-gone'),
    card_color: '#fff4e5',
    label_info: `${call.inLanguage('Hemat', 'Save')} ${Math.round(100 - (100 * item.price) / item.formerPrice)}%`,
    label_info_bg: '#c2303f',
    label_stock: call.inLanguage(`Hanya ${item.total} paket`, `Only ${item.total} on offer`),
    total_item: item.total,
    remaining_item: flashSaleOf(call.world).stock[item.id],
  };
}

/**
 * Builds one flat object holding the texts, colours and pictures of all three phases. The offer
 * appears before and during the sale, and a farewell replaces it afterwards.
 */
function smallBanner(call: Call, offer: Words) {
  // The phase becomes the end of each key, as in title_pre_active, so the three results can be
  // spread together without overwriting one another.
  const look = (phase: string, picture: string, colour: string, title: Words, text: Words) => ({
    [`img_${phase}`]: mediaPicture(call, picture),
    [`background_color_${phase}`]: colour,
    [`title_${phase}`]: call.inLanguage(...title),
    [`desc_${phase}`]: call.inLanguage(...text),
  });
  return {
    ...look('pre_active', 'sale-small-soon', '#663ba0', ['Sebentar lagi', 'Coming up'], offer),
    ...look('active', 'sale-small-open', '#c2303f', ['Flash Sale dimulai!', 'The sale is on!'], offer),
    ...look(
      'inactive',
      'sale-small-gone',
      '#6a7481',
      ['Yah, sudah habis', 'All gone'],
      ['Sampai jumpa di Flash Sale berikutnya.', 'See you at the next flash sale.'],
    ),
  };
}

/**
 * The campaign is sent before it opens too, with start_time set one day ahead of the opening.
 * remaining_time counts whole seconds to the close, not to the opening.
 */
export function campaignList(call: Call) {
  const { campaignId, opensAt, closesAt } = flashSaleOf(call.world);
  // Once closed, the answer is an empty list and not a refusal.
  if (closesAt <= Date.now()) return ok([]);
  // Items are numbered before they are split by type, so order runs over packages and toppings
  // together and need not start at 1 in each.
  const items = saleItems.map((item, index) => ({ type: item.planType, record: toItem(call, item, index) }));
  const itemsOf = (wanted: SaleItem['planType']) =>
    items.filter(({ type }) => type === wanted).map(({ record }) => record);
  return ok([
    {
      id: 1,
      campaign_id: campaignId,
      product_id: 400,
      campaign_name: call.inLanguage('Flash Sale Kelvo', 'Kelvo Flash Sale'),
      start_time: opensAt - DAY,
      pre_fs_time: serverTime(opensAt - DAY),
      start_fs_time: serverTime(opensAt),
      end_fs_time: serverTime(closesAt),
      remaining_time: Math.floor((closesAt - Date.now()) / 1000),
      img_flashsale: mediaPicture(call, 'sale-logo'),
      banner_lg: {
        img_pre_active: mediaPicture(call, `sale-soon-${call.inLanguage('id', 'en')}`),
        img_active: mediaPicture(call, `sale-open-${call.inLanguage('id', 'en')}`),
      },
      banner_sm: {
        package: smallBanner(call, ['Paket data hemat sampai 75%.', 'Up to 75% off data packages.']),
        topping: smallBanner(call, ['Topping hemat sampai 55%.', 'Up to 55% off toppings.']),
      },
      title_countdown: {
        started_in: call.inLanguage('Mulai dalam', 'Starts in'),
        ends_in: call.inLanguage('Berakhir dalam', 'Ends in'),
      },
      items: { packages: itemsOf('package'), toppings: itemsOf('addon') },
    },
  ]);
}

/**
 * The request's number passes through internationalNumber first, so account.phone must be held in
 * that same form.
 */
const isOwnNumber = ({ account, body }: SignedInCall) => internationalNumber(String(body.msisdn)) === account.phone;

/**
 * Reports just the current campaign, with 1 for a reminder that is set and 0 otherwise.
 */
export function reminders(call: SignedInCall) {
  if (!isOwnNumber(call)) return refuse('msisdn is not yours');
  const { campaignId } = flashSaleOf(call.world);
  const isSet = remindersOf(call.account).campaignIds.includes(campaignId);
  return ok({ campaign_ids: [{ campaign_id: campaignId, reminder_status: Number(isSet) }] });
}

export function setReminder(call: SignedInCall) {
  const { campaignId } = flashSaleOf(call.world);
  if (!isOwnNumber(call)) return refuse('msisdn is not yours');
  // The id is converted first, so it may arrive as a number or as numeric text.
  if (Number(call.body.campaign_id) !== campaignId) return refuse('no such campaign');
  // Replaces the whole list, so an id left from another campaign goes as well. A falsy status
  // empties it.
  remindersOf(call.account).campaignIds = call.body.reminder_status ? [campaignId] : [];
  return ok({ campaign_id: campaignId, reminder_status: call.body.reminder_status });
}
