/*
 * Defines the topping categories, the roaming countries and the toppings sold under both. Each
 * shelf holds a category together with its offers. From the shelves come the categories, numbered
 * by position, and most of the toppings; the countries add the roaming ones. Both kinds pass
 * through offered, which expands a short offer into a full product. Toppings refer to their
 * category by name, so the names have to agree.
 */
import { GB, type Product, type Provision, type Words } from './types';

/**
 * What the app shows as a group of toppings. It carries no offers; those become toppings of their
 * own.
 */
export interface Category {
  /**
   * The shelf's position, counted from 1. It doubles as group_id and as the order number in the
   * answers.
   */
  id: number;
  /**
   * The identifier that toppings refer to and that favourites are derived from. The text people
   * read is the title, so 'YouTube_Premium' can keep its underscore.
   */
  name: string;
  title: Words;
  description: Words;
  /** Ends the names of its pictures, and is its slug. */
  key: string;
  /**
   * Absent means false in the answer.
   */
  isPinned?: boolean;
  /** A subscription: one at a time, bought from its own page. */
  isSinglePurchase?: boolean;
}

export interface Topping extends Product {
  /**
   * Holds the name of a Category, not its key.
   */
  category: string;
  /**
   * Starts the topping's slug. Toppings of one category share it, so the id is needed to tell them
   * apart.
   */
  key: string;
  /**
   * Set for roaming toppings only; for others addon_country is sent empty.
   */
  country?: Words;
}

type Offer = [id: number, price: number, gives: Provision];

/**
 * For offers that consist of data alone: data(4, 7) is 4 GB for 7 days. Calls and SMS spell out
 * their allowance instead.
 */
const data = (gigabytes: number, days: number) => ({ data: gigabytes * GB, days });

/**
 * The order of shelves sets the category ids, so inserting one in the middle renumbers those after
 * it. Offer ids must be unique across shelves and countries, because all become products of type
 * 'addon' and a lookup takes the first match. The Roaming shelf has no offers of its own, yet it
 * must stay: without it toppingList would drop every country's toppings.
 */
const shelves: (Omit<Category, 'id'> & { offers: Offer[] })[] = [
  {
    name: 'Social Media',
    key: 'social',
    title: ['Medsos', 'Social'],
    isPinned: true,
    description: ['Kuota khusus media sosial', 'Data for social media'],
    offers: [
      [201, 3_000, data(1, 1)],
      [202, 10_000, data(4, 7)],
      [203, 25_000, data(12, 30)],
    ],
  },
  {
    name: 'Video',
    key: 'video',
    title: ['Video', 'Video'],
    description: ['Kuota khusus nonton', 'Data for watching'],
    offers: [
      [204, 5_000, data(3, 1)],
      [205, 15_000, data(8, 7)],
      [206, 35_000, data(20, 30)],
    ],
  },
  {
    name: 'Music',
    key: 'music',
    title: ['Musik', 'Music'],
    description: ['Kuota musik dan podcast', 'Data for music and podcasts'],
    offers: [
      [207, 5_000, data(2, 7)],
      [208, 15_000, data(8, 30)],
    ],
  },
  {
    name: 'Games',
    key: 'games',
    title: ['Game', 'Games'],
    description: ['Kuota khusus main game', 'Data for games'],
    offers: [
      [209, 8_000, data(3, 7)],
      [210, 20_000, data(10, 30)],
    ],
  },
  {
    name: 'Calls',
    key: 'calls',
    title: ['Nelpon', 'Calls'],
    description: ['Nelpon ke semua operator', 'Calls to every network'],
    offers: [
      [211, 7_000, { minutes: 30, days: 7 }],
      [212, 20_000, { minutes: 100, days: 30 }],
    ],
  },
  {
    name: 'Roaming',
    key: 'roaming',
    title: ['Roaming', 'Roaming'],
    isPinned: true,
    description: ['Internetan di luar negeri', 'Data abroad'],
    offers: [],
  },
  {
    name: 'Netflix',
    key: 'films',
    title: ['Netflix', 'Netflix'],
    isSinglePurchase: true,
    description: ['Langganan plus kuota nonton', 'A subscription with data to watch'],
    offers: [
      [213, 69_000, data(6, 30)],
      [214, 139_000, data(15, 30)],
    ],
  },
  {
    name: 'Chat',
    key: 'chat',
    title: ['Chat', 'Chat'],
    description: ['Kuota chat dan panggilan video', 'Data for chats and video calls'],
    offers: [
      [215, 4_000, data(1, 7)],
      [216, 10_000, data(4, 30)],
    ],
  },
  {
    name: 'YouTube_Premium',
    key: 'clips',
    title: ['YouTube Premium', 'YouTube Premium'],
    isSinglePurchase: true,
    description: ['Langganan tanpa iklan plus kuota', 'An ad-free subscription with data'],
    offers: [[217, 75_000, data(5, 30)]],
  },
  {
    name: 'Study',
    key: 'study',
    title: ['Belajar', 'Study'],
    description: ['Kuota kelas dan rapat online', 'Data for online classes and meetings'],
    offers: [
      [218, 6_000, data(5, 7)],
      [219, 18_000, data(20, 30)],
    ],
  },
  {
    name: 'Night',
    key: 'night',
    title: ['Malam', 'Night'],
    description: ['Berlaku pukul 00.00 sampai 06.00', 'Valid from 00:00 to 06:00'],
    offers: [
      [220, 3_000, data(5, 1)],
      [221, 20_000, data(30, 30)],
    ],
  },
  {
    name: 'SMS',
    key: 'sms',
    title: ['SMS', 'SMS'],
    description: ['SMS ke semua operator', 'Texts to every network'],
    offers: [[222, 5_000, { sms: 100, days: 30 }]],
  },
];

/**
 * Strips the offers, so that a category holds only its own fields, and adds the number: Social
 * Media becomes 1 and SMS 12.
 */
export const categories: Category[] = shelves.map(({ offers: _, ...category }, index) => ({
  ...category,
  id: index + 1,
}));

/**
 * Offers of a country become toppings in the Roaming category. The key names its flag picture, and
 * the title is worked into the toppings' names and descriptions.
 */
export const countries: { key: string; title: Words; offers: Offer[] }[] = [
  {
    key: 'singapore',
    title: ['Singapura', 'Singapore'],
    offers: [
      [231, 45_000, data(2, 3)],
      [232, 95_000, data(6, 7)],
    ],
  },
  {
    key: 'malaysia',
    title: ['Malaysia', 'Malaysia'],
    offers: [
      [233, 40_000, data(2, 3)],
      [234, 85_000, data(6, 7)],
    ],
  },
  { key: 'thailand', title: ['Thailand', 'Thailand'], offers: [[235, 99_000, data(6, 7)]] },
  {
    key: 'japan',
    title: ['Jepang', 'Japan'],
    offers: [
      [236, 150_000, data(5, 7)],
      [237, 275_000, data(15, 30)],
    ],
  },
];

/**
 * Makes one topping per offer, all with the same name, description and picture. They differ in id,
 * price and allowance, so anything that should vary within a shelf can't go into shared.
 */
const offered = (offers: Offer[], shared: Pick<Topping, 'key' | 'category' | 'name' | 'description' | 'country'>) =>
  offers.map(([id, price, gives]): Topping => ({
    ...shared,
    id: String(id),
    planType: 'addon',
    price,
    gives,
    picture: `topping-${shared.key}`,
  }));

/**
 * Shelf toppings come first and the countries' follow, each in written order, which sets their
 * positions in toppingList. Offer 231 becomes 'Roaming Singapura' or 'Singapore Roaming', with the
 * key 'roaming' and the picture 'topping-roaming' that all countries share.
 */
export const toppings = [
  ...shelves.flatMap(({ offers, key, name, title, description }) =>
    offered(offers, { key, category: name, name: title, description }),
  ),
  ...countries.flatMap(({ offers, title }) =>
    offered(offers, {
      key: 'roaming',
      category: 'Roaming',
      country: title,
      name: [`Roaming ${title[0]}`, `${title[1]} Roaming`],
      description: [`Internetan di ${title[0]}`, `Data in ${title[1]}`],
    }),
  ),
];

/**
 * Category and key repeat those of a shelf by hand. The key has to match, since the icon is the
 * picture categoryList uses for that category.
 */
export const suggestions: { category: string; key: string; caption: Words; hashtag: string; colour: string }[] = [
  {
    category: 'Music',
    key: 'music',
    caption: ['Putar terus lagumu', 'Keep the songs coming'],
    hashtag: '#TemanJalan',
    colour: '#663ba0',
  },
  {
    category: 'Games',
    key: 'games',
    caption: ['Mabar tanpa putus', 'Play without a pause'],
    hashtag: '#AntiLag',
    colour: '#133d7c',
  },
  {
    category: 'Roaming',
    key: 'roaming',
    caption: ['Tetap online saat liburan', 'Stay online abroad'],
    hashtag: '#JalanJalan',
    colour: '#0673ad',
  },
  {
    category: 'Video',
    key: 'video',
    caption: ['Satu episode lagi', 'One more episode'],
    hashtag: '#Maraton',
    colour: '#c2303f',
  },
];
