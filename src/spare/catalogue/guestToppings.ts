/*
 * Holds the toppings offered to guests, grouped by shelf, and flattens them into one record per
 * offer in the shape the store keeps. Both languages are written into every record, so no language
 * needs to be passed in. Shelf data is repeated on each of its offers, while ids and order run
 * across the whole list.
 */
import { sitePicture } from '@/features/settings/sitePicture';
import type { Bilingual } from '@/store/shapes';

interface Shelf {
  /**
   * Written untranslated into both group and addon_category.
   */
  category: string;
  /**
   * Completed to a picture name with a prefix: "social" becomes "topping-social".
   */
  picture: string;
  title: Bilingual;
  description: Bilingual;
  /**
   * Turns the amount into minutes and moves it from the data quota to the voice quota. Left out,
   * the shelf counts as data.
   */
  isVoice?: boolean;
  /**
   * Left out, the record gets an empty addon_country.
   */
  country?: string;
  /** The amount is in gigabytes, or in minutes for calls. */
  offers: [amount: number, days: number, price: number][];
}

/**
 * The 16 offers take 990000201 to 990000216, clear of the guest promotions, which count up from
 * 990000001.
 */
const FIRST_ID = 990_000_201;

/**
 * Positions matter: a shelf's place becomes its group and category id, and an offer's place in the
 * whole list sets its id and order_by. An entry put in the middle renumbers all that follow, so
 * new ones fit best at the end.
 */
const shelves: Shelf[] = [
  {
    category: 'Social Media',
    picture: 'social',
    title: { id: 'Medsos', en: 'Social' },
    description: { id: 'Kuota khusus media sosial', en: 'Data for social media' },
    offers: [
      [1, 1, 3_000],
      [4, 7, 10_000],
      [12, 30, 25_000],
    ],
  },
  {
    category: 'Video',
    picture: 'video',
    title: { id: 'Video', en: 'Video' },
    description: { id: 'Kuota khusus nonton', en: 'Data for watching' },
    offers: [
      [3, 1, 5_000],
      [8, 7, 15_000],
      [20, 30, 35_000],
    ],
  },
  {
    category: 'Music',
    picture: 'music',
    title: { id: 'Musik', en: 'Music' },
    description: { id: 'Kuota musik dan podcast', en: 'Data for music and podcasts' },
    offers: [
      [2, 7, 5_000],
      [8, 30, 15_000],
    ],
  },
  {
    category: 'Games',
    picture: 'games',
    title: { id: 'Game', en: 'Games' },
    description: { id: 'Kuota khusus main game', en: 'Data for games' },
    offers: [
      [3, 7, 8_000],
      [10, 30, 20_000],
    ],
  },
  {
    category: 'Chat',
    picture: 'chat',
    title: { id: 'Chat', en: 'Chat' },
    description: { id: 'Kuota chat dan panggilan video', en: 'Data for chats and video calls' },
    offers: [
      [1, 7, 4_000],
      [4, 30, 10_000],
    ],
  },
  {
    category: 'Study',
    picture: 'study',
    title: { id: 'Belajar', en: 'Study' },
    description: { id: 'Kuota kelas dan rapat online', en: 'Data for online classes and meetings' },
    offers: [
      [5, 7, 6_000],
      [20, 30, 18_000],
    ],
  },
  {
    category: 'Calls',
    picture: 'calls',
    title: { id: 'Nelpon', en: 'Calls' },
    description: { id: 'Nelpon ke semua operator', en: 'Calls to every network' },
    isVoice: true,
    offers: [[100, 30, 20_000]],
  },
  {
    category: 'Roaming',
    picture: 'roaming',
    title: { id: 'Roaming Malaysia', en: 'Malaysia Roaming' },
    description: { id: 'Internetan di Malaysia', en: 'Data in Malaysia' },
    country: 'Malaysia',
    offers: [[6, 7, 85_000]],
  },
];

/**
 * The shelf number is fixed before flattening, since the second index counts offers and not
 * shelves. The single Calls offer, for example, comes from shelf "7" but is the 15th record: id
 * "990000215", order_by 15, voice_quota 100 and data_quota 0.
 */
export const guestToppings = () =>
  shelves
    .flatMap((shelf, place) => shelf.offers.map(offer => ({ ...shelf, shelfId: String(place + 1), offer })))
    .map(
      (
        { shelfId, category, picture, title, description, isVoice, country = '', offer: [amount, days, price] },
        index,
      ) => {
        // Spread twice below, into benefit and into the record itself, so the two always name the
        // same unit. Only minutes differ by language; GB reads the same in both.
        const units = isVoice ? { unit: 'minutes', unit_id: 'menit' } : { unit: 'GB', unit_id: 'GB' };
        // The plain title and description carry the Indonesian text, next to the fields for each
        // language. Amounts appear as a number in the quotas and benefit but as a string in value,
        // and the flags is_active, roduz, vodazo and is_lbo are strings too, so "false" would pass
        // a truthiness test.
        return {
          id: String(FIRST_ID + index),
          group_id: shelfId,
          group: category,
          data_quota: isVoice ? 0 : amount,
          voice_quota: isVoice ? amount : 0,
          sms_quota: 0,
          benefit: { benefit: amount, ...units },
          title: title.id,
          title_en: title.en,
          title_id: title.id,
          product_id: String(FIRST_ID + index),
          category_id: shelfId,
          description: description.id,
          description_en: description.en,
          description_id: description.id,
          value: String(amount),
          price,
          validity: days,
          image: sitePicture(`topping-${picture}`),
          ...units,
          order_by: index + 1,
          is_active: 'true',
          roduz: 'true',
          vodazo: 'true',
          addon_category: category,
          addon_country: country,
          is_lbo: 'false',
          type: 'addon',
          location_id: null,
          quota_type: isVoice ? 'voice' : 'data',
          topping_detail_banner_img: '',
          inactive_image: sitePicture('topping-off'),
          topping_detail_desc_id: false as const,
          topping_detail_desc_en: false as const,
          topping_detail_tnc_id: false as const,
          topping_detail_tnc_en: false as const,
          image_web: '',
          display_data: '',
          display_validity_id: '',
          display_validity_en: '',
        };
      },
    );
