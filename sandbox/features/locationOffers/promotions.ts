/*
 * Supplies what the app shows in a city where it has no campaign to sell: local promotions grouped
 * by area, events, and a title, text and picture for the city. The content is a fixed table with
 * dates held as day offsets, which promotionsAt turns into calendar dates and the caller's
 * language at each request. A city without an entry gets the same fields with empty lists and
 * texts, so the shape of the answer doesn't change.
 */
import { serverTime, type Call } from '../../kit';
import type { Words } from '../catalogue/types';
import { pairOf } from '../catalogue/wire';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';

interface Promotion {
  id: string;
  /** A name in `sandbox/media`. */
  picture: string;
  name: Words;
  place: string;
  /**
   * Days from today; below 0 when it has already begun.
   */
  startsIn: number;
  /**
   * Counted from the start, not from today.
   */
  days: number;
  /**
   * Passed on unchanged as the only entry of the packages list, so its title exists in one
   * language only.
   */
  package?: { id: string; title: string };
  /** Without a position there is no way to show. */
  at?: [latitude: number, longitude: number];
}

interface NearbyEvent {
  id: string;
  picture: string;
  name: Words;
  place: string;
  startsIn: number;
  /**
   * Handed to the pageOf function of the caller, which makes the link from it.
   */
  page: string;
}

/**
 * Everything shown for one city. Promotions are grouped under an area name, which may differ from
 * a promotion's own place, as with Sleman and Bulaksumur.
 */
interface Nearby {
  title: Words;
  description: Words;
  picture: string;
  promotions: { place: string; list: Promotion[] }[];
  events: NearbyEvent[];
}

/** Where no offers are sold in the app, by city. */
const nearby: Record<string, Nearby | undefined> = {
  Yogyakarta: {
    title: ['Jogja lagi seru-serunya', 'Yogyakarta is full of life'],
    description: [
      '<p>Datang ke booth Kelvo, tunjukkan aplikasimu, dan pulang bawa <strong>kuota ekstra</strong>.</p>',
      '<p>Visit a Kelvo booth, show your app, and go home with <strong>extra data</strong>.</p>',
    ],
    picture: 'nearby-city',
    promotions: [
      {
        place: 'Malioboro',
        list: [
          {
            id: 'jogja-1',
            picture: 'nearby-market',
            name: ['Belanja di Malioboro, dapat 5 GB', 'Shop on Malioboro, get 5 GB'],
            place: 'Malioboro',
            startsIn: -3,
            days: 14,
            package: { id: '701', title: 'Kuota Malioboro 5 GB' },
            at: [-7.7928, 110.3658],
          },
          {
            id: 'jogja-2',
            picture: 'nearby-coffee',
            name: ['Ngopi bareng, kuota bareng', 'Share a coffee, share the data'],
            place: 'Kotabaru',
            startsIn: 0,
            days: 10,
            at: [-7.7869, 110.3747],
          },
        ],
      },
      {
        place: 'Sleman',
        list: [
          {
            id: 'jogja-3',
            picture: 'nearby-campus',
            name: ['Kuota kampus buat mahasiswa baru', 'Campus data for freshers'],
            place: 'Bulaksumur',
            startsIn: 2,
            days: 21,
          },
        ],
      },
    ],
    events: [
      {
        id: 'jogja-music',
        picture: 'nearby-music',
        name: ['Musik Sore di Alun-Alun', 'Afternoon Music on the Square'],
        place: 'Alun-Alun Kidul',
        startsIn: 5,
        page: 'musik-sore',
      },
    ],
  },
};

/**
 * Reads the clock at each call, so the demo promotions keep their distance from today and don't
 * run out. The first ten characters are the date without the time.
 */
const dayIn = (days: number) => serverTime(Date.now() + days * DAY).slice(0, 10);

/**
 * The caller passes in pageOf, so this module needs no import from the campaign pages.
 */
export function promotionsAt(call: Call, city: string, pageOf: (name: string) => string) {
  // Looks only at the table's own keys, so a name that each object inherits, such as
  // "constructor", doesn't count as a city.
  const here = Object.hasOwn(nearby, city) ? nearby[city] : undefined;
  // Promotion jogja-1 starts at -3 and lasts 14 days, so it runs from three days ago to 11 days
  // ahead. Its position joins with a comma inside the template, giving
  // geo:-7.7928,110.3658?q=-7.7928,110.3658. The position itself is taken out of the record first.
  return {
    campaigns: (here?.promotions ?? []).map(({ place, list }) => ({
      campaign_location: place,
      campaign_list: list.map(({ at, ...promotion }) => ({
        campaign_id: promotion.id,
        campaign_name: call.inLanguage(...promotion.name),
        campaign_location: promotion.place,
        campaign_location_link: at ? `geo:${at}?q=${at}` : '',
        campaign_image: mediaPicture(call, promotion.picture),
        start_date: dayIn(promotion.startsIn),
        end_date: dayIn(promotion.startsIn + promotion.days),
        items: { packages: promotion.package ? [promotion.package] : [] },
      })),
    })),
    events: (here?.events ?? []).map(event => ({
      id: event.id,
      event_name: call.inLanguage(...event.name),
      location: event.place,
      location_link: '',
      event_image: mediaPicture(call, event.picture),
      event_date: dayIn(event.startsIn),
      detail_link: pageOf(event.page),
    })),
    lbp_title: bilingual(here?.title),
    lbp_desc: bilingual(here?.description),
    lbp_image: here ? mediaPicture(call, here.picture) : '',
  };
}

/**
 * The default applies when the city has no entry and the words are undefined, so both languages
 * are still present in the answer.
 */
const bilingual = (words: Words = ['', '']) => pairOf('', words);
