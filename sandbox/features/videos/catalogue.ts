/*
 * Describes the demo videos and the shelves they are shown on. Slugs tie it all together: a shelf
 * lists its videos by slug, and the films are stored under the same slugs. Channels and tags are
 * referred to by key, which the compiler checks; slugs are plain strings, so a typing error there
 * goes unnoticed.
 */
import type { Words } from '../catalogue/products';

/**
 * `satisfies` checks the shape but keeps the exact keys, which `Video` needs for its `channel`
 * type. A plain Record annotation would accept any string there.
 */
export const channels = {
  jalan: { name: 'Jalan Pelan', picture: 'rel-santai' },
  dapur: { name: 'Dapur Kos', picture: 'ramen-rame' },
  kelas: { name: 'Kelas Kilat', picture: 'rak-cerita' },
} satisfies Record<string, { name: string; picture: string }>;

export const tags = {
  short: { title: ['Singkat', 'Short'], fontColor: '#FFFFFF', bgColor: '#0673AD' },
  fresh: { title: ['Baru', 'New'], fontColor: '#FFFFFF', bgColor: '#C2410C' },
  calm: { title: ['Santai', 'Calm'], fontColor: '#FFFFFF', bgColor: '#1F732E' },
} satisfies Record<string, { title: Words; fontColor: string; bgColor: string }>;

/**
 * A new video also needs an entry under its slug in `films`.
 */
interface Video {
  /** Also names its picture and its page. */
  slug: string;
  title: Words;
  description: Words;
  channel: keyof typeof channels;
  tags: (keyof typeof tags)[];
  /**
   * Left out rather than set to false, so test whether it is truthy.
   */
  isForGuests?: boolean;
}

/**
 * The order matters, because ids are given by position.
 */
const list: Video[] = [
  {
    slug: 'kereta-pagi',
    title: ['Kereta Pagi ke Timur', 'The Morning Train East'],
    description: [
      'Duduk di dekat jendela, dan lihat sawah bangun pelan-pelan.',
      'Take a window seat and watch the rice fields wake up.',
    ],
    channel: 'jalan',
    tags: ['calm'],
    isForGuests: true,
  },
  {
    slug: 'nasi-goreng-kos',
    title: ['Nasi Goreng Modal Sepuluh Ribu', 'Fried Rice for Ten Thousand Rupiah'],
    description: [
      'Satu wajan, satu telur, dan nasi sisa semalam. Cuma itu.',
      "One pan, one egg and last night's rice. That is all.",
    ],
    channel: 'dapur',
    tags: ['fresh', 'short'],
    isForGuests: true,
  },
  {
    slug: 'bintang-di-atap',
    title: ['Cari Bintang dari Atap Rumah', 'Stargazing from Your Roof'],
    description: [
      'Tiga rasi yang bisa kamu temukan tanpa alat, juga dari kota.',
      'Three constellations you can find without any gear, even in town.',
    ],
    channel: 'kelas',
    tags: ['short'],
  },
  {
    slug: 'perahu-sore',
    title: ['Perahu Terakhir Sore Ini', 'The Last Boat of the Day'],
    description: [
      'Nelayan pulang, langit jingga, dan tidak ada sinyal. Sempurna.',
      'The fishermen come home, the sky turns orange, and there is no signal. Perfect.',
    ],
    channel: 'jalan',
    tags: ['calm', 'fresh'],
    isForGuests: true,
  },
  {
    slug: 'kopi-tubruk',
    title: ['Kopi Tubruk yang Benar', 'How to Make Kopi Tubruk'],
    description: [
      'Rahasianya bukan di kopinya, tapi di empat menit yang kamu tunggu.',
      'The secret is not the coffee but the four minutes you wait.',
    ],
    channel: 'dapur',
    tags: ['short'],
  },
  {
    slug: 'hemat-baterai',
    title: ['Baterai Awet Seharian', 'A Battery That Lasts All Day'],
    description: [
      'Lima pengaturan yang paling berpengaruh, dari yang paling gampang.',
      'The five settings that matter most, easiest first.',
    ],
    channel: 'kelas',
    tags: ['short', 'fresh'],
    isForGuests: true,
  },
];

/**
 * Ids start at 1: 'kereta-pagi' is 1 and 'hemat-baterai' is 6. Add new videos at the end, since
 * one put in the middle shifts the ids of those after it.
 */
export const videos = list.map((video, at) => ({ ...video, id: at + 1 }));
/**
 * Taken from the finished list, so it includes the `id` that `Video` lacks.
 */
export type DemoVideo = (typeof videos)[number];

export interface VideoShelf {
  name: string;
  title: Words;
  /**
   * In the order of the shelf, and each must match a video in the list above. A video may be on
   * several shelves: 'nasi-goreng-kos' is in the banner, in 'trending' and in 'food'.
   */
  slugs: string[];
  /**
   * Set on one shelf here, as is `isHighlight`; the plain shelves have neither.
   */
  isBanner?: boolean;
  isHighlight?: boolean;
}

/** In the order of the page; the server sends them in another one. */
export const shelves: VideoShelf[] = [
  {
    name: 'banner',
    title: ['Pilihan Minggu Ini', "This Week's Picks"],
    slugs: ['perahu-sore', 'nasi-goreng-kos', 'bintang-di-atap'],
    isBanner: true,
  },
  {
    name: 'trending',
    title: ['Lagi Ramai', 'Trending'],
    slugs: ['kereta-pagi', 'nasi-goreng-kos', 'hemat-baterai', 'perahu-sore', 'kopi-tubruk'],
    isHighlight: true,
  },
  { name: 'food', title: ['Masak di Kos', 'Cooking in a Small Kitchen'], slugs: ['nasi-goreng-kos', 'kopi-tubruk'] },
  { name: 'travel', title: ['Jalan Pelan-Pelan', 'Slow Travel'], slugs: ['kereta-pagi', 'perahu-sore'] },
  { name: 'class', title: ['Pintar Sebentar', 'Learn It Fast'], slugs: ['bintang-di-atap', 'hemat-baterai'] },
];
