/*
 * Holds the offers sold only in certain cities and the means to tell which city a caller is in.
 * Coordinates become a city name through cityAt, the request handler stores that name in
 * whereaboutsOf, and isOnOfferTo later compares it with a campaign's city before a product may be
 * sold. City names are therefore the shared key and must be spelled the same in cities and
 * campaigns.
 */
import { keptFor, type Account } from '../../kit';
import { GB, type Product, type Provision, type Shop, type Words } from '../catalogue/types';

/**
 * One offer section in one city. Its products carry their own ids, by which a purchase finds its
 * way back to the campaign.
 */
export interface Campaign {
  id: number;
  city: string;
  name: Words;
  /** The app puts the validity in place of "{days}". */
  description: Words;
  place: string;
  picture: string;
  days: number;
  /** The one shop that lists it; both when absent. */
  onlyIn?: Shop;
  /**
   * May mix packages and add-ons; the answer splits them by planType.
   */
  products: Product[];
}

export const cities = {
  Jakarta: { latitude: -6.1754, longitude: 106.8272 },
  Bandung: { latitude: -6.9175, longitude: 107.6191 },
  Yogyakarta: { latitude: -7.7956, longitude: 110.3695 },
};

// Near the equator that is some 35 km.
const CITY_RADIUS_IN_DEGREES = 0.32;

/**
 * Measures a straight line in degrees. The point -6.2, 106.8 is about 0.04 from Jakarta's centre,
 * so it counts as Jakarta. Jakarta and Bandung lie about 1.08 apart, more than twice the radius,
 * so the circles don't overlap and the order of cities doesn't matter. Outside them all the result
 * is undefined.
 */
export const cityAt = (lat: number, long: number) =>
  Object.entries(cities).find(
    ([, { latitude, longitude }]) => Math.hypot(lat - latitude, long - longitude) <= CITY_RADIUS_IN_DEGREES,
  )?.[0];

/** Where the subscriber last asked for offers. */
export const whereaboutsOf = keptFor((_: Account) => ({ city: '' }));

/**
 * These ids repeat literals from the campaigns list and must change together with them.
 */
export const demoOffers = {
  /** Rp 20.000 for 10 GB, in Jakarta */
  package: '601',
  /** Rp 6.000 for 5 GB of video, in Jakarta, by the campaign below */
  topping: '611',
  toppingCampaign: 63,
};

/**
 * Builds a campaign around a single package, which shares its name and days, so the two can't
 * drift apart.
 */
function packageCampaign(
  campaign: Pick<Campaign, 'id' | 'city' | 'name' | 'place' | 'picture' | 'days' | 'onlyIn'>,
  [id, gigabytes, price, formerPrice]: [id: string, gigabytes: number, price: number, formerPrice: number],
): Campaign {
  const { city, name, days } = campaign;
  const rupiah = `Rp ${price.toLocaleString('id-ID')}`;
  const description: Words = [`Kuota utama 24 jam, khusus ${city}.`, `Main data around the clock, only in ${city}.`];
  const gives = { data: gigabytes * GB, days };
  // "{days}" has no dollar sign, so it stays in the text as it is. Campaign 61 reads "10 GB ·
  // {days} days · Rp 20.000", with the dot coming from the Indonesian number format.
  return {
    ...campaign,
    description: [`${gigabytes} GB · {days} hari · ${rupiah}`, `${gigabytes} GB · {days} days · ${rupiah}`],
    products: [{ id, planType: 'package', name, description, price, formerPrice, gives, picture: 'package-trip' }],
  };
}

const topping = (
  id: string,
  sign: string,
  name: Words,
  description: Words,
  price: number,
  gives: Provision,
): Product => ({
  id,
  planType: 'addon',
  name,
  description,
  price,
  gives,
  picture: `topping-${sign}`,
});

export const campaigns: Campaign[] = [
  packageCampaign(
    {
      id: 61,
      city: 'Jakarta',
      name: ['Jakarta Ngebut', 'Jakarta Express'],
      place: 'DKI Jakarta',
      picture: 'offer-express',
      days: 7,
    },
    ['601', 10, 20_000, 35_000],
  ),
  packageCampaign(
    {
      id: 62,
      city: 'Jakarta',
      name: ['Anak Kota Sebulan', 'A Month in Town'],
      place: 'Jabodetabek',
      picture: 'offer-town',
      days: 30,
      onlyIn: 'renew',
    },
    ['602', 30, 70_000, 95_000],
  ),
  {
    id: 63,
    city: 'Jakarta',
    name: ['Teman Macet', 'Traffic Buddies'],
    description: ['Topping {days} hari buat di perjalanan', '{days}-day toppings for the commute'],
    place: 'DKI Jakarta',
    picture: 'offer-commute',
    days: 7,
    products: [
      topping('611', 'video', ['Video Macet', 'Traffic Video'], ['Nonton di perjalanan', 'Watch on the way'], 6_000, {
        data: 5 * GB,
        days: 7,
      }),
      topping('612', 'music', ['Musik Macet', 'Traffic Music'], ['Musik dan podcast', 'Music and podcasts'], 4_000, {
        data: 3 * GB,
        days: 7,
      }),
      topping('613', 'calls', ['Nelpon Macet', 'Traffic Calls'], ['Kabari orang rumah', 'Call home'], 5_000, {
        minutes: 40,
        days: 7,
      }),
    ],
  },
  packageCampaign(
    {
      id: 64,
      city: 'Bandung',
      name: ['Liburan di Bandung', 'Bandung Getaway'],
      place: 'Bandung Raya',
      picture: 'offer-getaway',
      days: 3,
    },
    ['603', 6, 12_000, 20_000],
  ),
];

export const localProducts = campaigns.flatMap(({ products }) => products);

/**
 * A product outside these campaigns is on offer everywhere. One inside needs the account's last
 * known city to match: 603 is sold only to someone who last asked from Bandung. Ids are compared
 * as strings because callers may pass numbers.
 */
export function isOnOfferTo(account: Account, productId: string | number) {
  const campaign = campaigns.find(({ products }) => products.some(({ id }) => id === String(productId)));
  return !campaign || campaign.city === whereaboutsOf(account).city;
}
