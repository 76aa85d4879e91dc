/*
 * Holds the comics that the backend offers, with the genres and studios that they point to. The
 * rows are written by hand and carry no ids. When the module loads, they are mapped once into
 * `catalogue`, where each comic and chapter gets an id from its position. The order of the rows
 * and of their chapters is therefore part of the data, not just a matter of layout.
 */
import type { Words } from '../catalogue/products';

/**
 * The keys are what a row may name in `genres`. `satisfies` checks the shape but keeps the literal
 * keys, so a misspelt genre in a row fails the type check; a plain `Record<string, …>` annotation
 * would let it through. The list of tags is answered in this key order, with the key as the tag's
 * id.
 */
export const genres = {
  comedy: { title: ['Komedi', 'Comedy'], color: '#C2410C' },
  mystery: { title: ['Misteri', 'Mystery'], color: '#663BA0' },
  adventure: { title: ['Petualangan', 'Adventure'], color: '#1F732E' },
  romance: { title: ['Romansa', 'Romance'], color: '#AF183C' },
  fantasy: { title: ['Fantasi', 'Fantasy'], color: '#0673AD' },
} satisfies Record<string, { title: Words; color: string }>;

/**
 * A key is also the last part of the studio's page address and of its icon's name, such as
 * `comic-studio-senja`, so renaming one means renaming the picture as well. `name` is the same in
 * both languages, while `about` is a pair.
 */
export const studios = {
  senja: {
    name: 'Studio Senja',
    about: ['Tiga sahabat di Bandung yang menggambar tiap sore.', 'Three friends in Bandung who draw every evening.'],
  },
  pojok: {
    name: 'Panel Pojok',
    about: ['Komik buat dibaca sambil nunggu, dari Yogyakarta.', 'Comics to read while you wait, from Yogyakarta.'],
  },
  muda: {
    name: 'Tinta Muda',
    about: ['Rumah bagi komikus baru dari seluruh Indonesia.', 'A home for new comic artists from all over Indonesia.'],
  },
} satisfies Record<string, { name: string; about: Words }>;

/**
 * The part of a comic that is written by hand. Ids and chapter numbers are left out because they
 * are derived from positions further down. A flag that is left out counts as false.
 */
type Row = {
  /** Also names its pictures. */
  slug: string;
  title: Words;
  desc: Words;
  /**
   * Must be a key of `studios`, because the record looks up the company name with it directly and
   * has no fallback.
   */
  studio: keyof typeof studios;
  /**
   * The labels of a comic are shown in this order.
   */
  genres: (keyof typeof genres)[];
  /** Oldest first. */
  chapters: Words[];
  /**
   * Starting values. Reads, likes and stars given while the backend runs are kept elsewhere and
   * added when an answer is built, so these numbers stay as written. `likes` is for the whole
   * comic: with 15,300 likes and three chapters, each chapter starts from 5,100.
   */
  figures: { rating: number; ratings: number; likes: number; views: number };
  /**
   * Ages are counted back from the moment of the call, so the comics don't grow old as time
   * passes. Keep this at least as large as `updatedDaysAgo`, as in all the rows below, or a comic
   * would be updated before it was created.
   */
  createdDaysAgo: number;
  /**
   * Gives the published date, and decides whether the newest chapter is marked as new: 7 days
   * still count, 8 don't.
   */
  updatedDaysAgo: number;
  isForGuests?: boolean;
  isHighlight?: boolean;
};

/**
 * Add a new comic at the end. Ids follow the position, so a row put in between would shift the id
 * of every comic after it, and of their chapters. The rows run from most to least liked, which is
 * also the order that a caller sees when it asks for no known sorting. A slug must match the names
 * of the picture files, for the covers as well as the chapter pages.
 */
const rows: Row[] = [
  {
    slug: 'anak-kos',
    title: ['Anak Kos', 'Room 12'],
    desc: [
      'Dito baru pindah ke kos paling murah di kota. Kamarnya sempit, airnya kadang jalan, dan tetangganya ramai. Tapi entah kenapa, tiap malam selalu ada yang mengetuk pintu sambil bawa makanan.',
      'Dito has just moved into the cheapest room in town. It is tiny, the water comes and goes, and the neighbours are loud. But somehow, every night, someone knocks on his door with food.',
    ],
    studio: 'senja',
    genres: ['comedy'],
    chapters: [
      ['Kamar Nomor 12', 'Room Number 12'],
      ['Mi Terakhir', 'The Last Noodles'],
      ['Mati Lampu', 'Lights Out'],
    ],
    figures: { rating: 4.8, ratings: 2310, likes: 15_300, views: 184_000 },
    createdDaysAgo: 60,
    updatedDaysAgo: 0,
    isForGuests: true,
    isHighlight: true,
  },
  {
    slug: 'sinyal-terakhir',
    title: ['Sinyal Terakhir', 'The Last Signal'],
    desc: [
      'Tiap pukul dua pagi, radio tua milik kakek Raka menangkap suara yang sama. Suara itu menyebut namanya, dari menara yang sudah mati sepuluh tahun.',
      "At two every morning, the old radio of Raka's grandfather picks up the same voice. It says his name, from a tower that has been dead for ten years.",
    ],
    studio: 'muda',
    genres: ['mystery', 'adventure'],
    chapters: [
      ['Pukul Dua Pagi', 'Two in the Morning'],
      ['Menara di Bukit', 'The Tower on the Hill'],
    ],
    figures: { rating: 4.7, ratings: 1840, likes: 12_345, views: 143_000 },
    createdDaysAgo: 44,
    updatedDaysAgo: 2,
    isHighlight: true,
  },
  {
    slug: 'kucing-pak-rt',
    title: ['Kucing Pak RT', 'The Cat Who Ran the Block'],
    desc: [
      'Pak RT sibuk, jadi kucingnya yang mengurus kampung. Anehnya, semua jadi lebih beres.',
      'The block warden is busy, so his cat looks after the neighbourhood. Oddly enough, everything runs better.',
    ],
    studio: 'pojok',
    genres: ['comedy', 'fantasy'],
    chapters: [
      ['Rapat Warga', 'The Town Meeting'],
      ['Ikan yang Hilang', 'The Missing Fish'],
    ],
    figures: { rating: 4.9, ratings: 3105, likes: 9870, views: 121_000 },
    createdDaysAgo: 30,
    updatedDaysAgo: 1,
    isForGuests: true,
    isHighlight: true,
  },
  {
    slug: 'kurir-hujan',
    title: ['Kurir Hujan', 'The Rain Courier'],
    desc: [
      'Sinta mengantar paket yang cuma bisa sampai kalau hujan turun. Hari ini langitnya cerah.',
      'Sinta delivers parcels that only arrive when it rains. Today the sky is clear.',
    ],
    studio: 'senja',
    genres: ['fantasy', 'adventure'],
    chapters: [['Paket Tanpa Alamat', 'A Parcel Without an Address']],
    figures: { rating: 4.6, ratings: 960, likes: 8420, views: 77_000 },
    createdDaysAgo: 21,
    updatedDaysAgo: 4,
    isForGuests: true,
    isHighlight: true,
  },
  {
    slug: 'satu-gerbong',
    title: ['Satu Gerbong', 'Carriage Four'],
    desc: [
      'Setiap pagi mereka naik gerbong yang sama. Belum pernah bicara, tapi hafal lagu masing-masing.',
      "They take the same carriage every morning. They have never spoken, but they know each other's songs by heart.",
    ],
    studio: 'pojok',
    genres: ['romance'],
    chapters: [['Kursi Sebelah', 'The Seat Next to Mine']],
    figures: { rating: 4.7, ratings: 1422, likes: 7615, views: 69_400 },
    createdDaysAgo: 18,
    updatedDaysAgo: 6,
  },
  {
    slug: 'pendekar-sapu',
    title: ['Pendekar Sapu', 'The Broom Knight'],
    desc: [
      'Penjaga sekolah ini punya satu aturan: lantai harus kering sebelum naga datang.',
      'This school caretaker has one rule: the floor must be dry before the dragon comes.',
    ],
    studio: 'muda',
    genres: ['fantasy', 'comedy'],
    chapters: [['Naga di Lorong Tiga', 'The Dragon in Corridor Three']],
    figures: { rating: 4.5, ratings: 801, likes: 6120, views: 54_300 },
    createdDaysAgo: 15,
    updatedDaysAgo: 8,
  },
  {
    slug: 'planet-nara',
    title: ['Planet Kecil Nara', "Nara's Little Planet"],
    desc: [
      'Nara menemukan planet seukuran lapangan futsal di halaman belakang. Penghuninya minta Wi-Fi.',
      'Nara finds a planet the size of a futsal pitch in her backyard. Its people would like some Wi-Fi.',
    ],
    studio: 'senja',
    genres: ['adventure', 'comedy'],
    chapters: [['Tamu dari Belakang Rumah', 'Guests from the Backyard']],
    figures: { rating: 4.6, ratings: 655, likes: 5230, views: 41_800 },
    createdDaysAgo: 12,
    updatedDaysAgo: 3,
    isForGuests: true,
  },
  {
    slug: 'warung-malam',
    title: ['Warung Malam', 'The Midnight Stall'],
    desc: [
      'Warung ini buka setelah tengah malam. Pembelinya tidak selalu masih hidup, tapi selalu bayar pas.',
      'This food stall opens after midnight. Its customers are not always alive, but they always pay the exact amount.',
    ],
    studio: 'pojok',
    genres: ['mystery', 'comedy'],
    chapters: [['Pesanan Meja Lima', 'An Order for Table Five']],
    figures: { rating: 4.8, ratings: 1190, likes: 4980, views: 52_100 },
    createdDaysAgo: 10,
    updatedDaysAgo: 5,
  },
  {
    slug: 'gol-terakhir',
    title: ['Gol Menit Terakhir', 'The Last-Minute Goal'],
    desc: [
      'Tim kampung ini kalah 41 kali berturut-turut. Lalu datang penjaga gawang baru: neneknya Bagas.',
      "This village team has lost 41 times in a row. Then comes a new goalkeeper: Bagas's grandmother.",
    ],
    studio: 'muda',
    genres: ['comedy', 'adventure'],
    chapters: [['Kiper Baru', 'The New Keeper']],
    figures: { rating: 4.4, ratings: 512, likes: 3740, views: 30_600 },
    createdDaysAgo: 8,
    updatedDaysAgo: 7,
  },
  {
    slug: 'kebun-lantai-tujuh',
    title: ['Kebun Lantai Tujuh', 'The Seventh-Floor Garden'],
    desc: [
      'Satu pot tomat di balkon, tujuh tetangga yang penasaran, dan satu surat di dalam ember.',
      'One pot of tomatoes on a balcony, seven curious neighbours, and a letter in a bucket.',
    ],
    studio: 'senja',
    genres: ['romance', 'comedy'],
    chapters: [['Surat di Ember', 'A Letter in a Bucket']],
    figures: { rating: 4.7, ratings: 433, likes: 2910, views: 22_900 },
    createdDaysAgo: 5,
    updatedDaysAgo: 5,
    isForGuests: true,
  },
  {
    slug: 'robot-ngantuk',
    title: ['Robot Ngantuk', 'The Sleepy Robot'],
    desc: [
      'Unit 7 dibuat untuk bekerja tanpa henti. Sayangnya, dia baru saja menemukan kasur.',
      'Unit 7 was built to work without a break. Unfortunately, it has just discovered the mattress.',
    ],
    studio: 'pojok',
    genres: ['comedy'],
    chapters: [['Tombol Tunda', 'The Snooze Button']],
    figures: { rating: 4.5, ratings: 287, likes: 1860, views: 14_200 },
    createdDaysAgo: 3,
    updatedDaysAgo: 3,
  },
  {
    slug: 'detektif-lampu-merah',
    title: ['Detektif Lampu Merah', 'The Red-Light Detective'],
    desc: [
      'Dia punya waktu 90 detik untuk memecahkan kasus, sebelum lampunya hijau.',
      'She has 90 seconds to crack the case before the light turns green.',
    ],
    studio: 'muda',
    genres: ['mystery'],
    chapters: [['Helm yang Tertukar', 'The Wrong Helmet']],
    figures: { rating: 4.3, ratings: 98, likes: 640, views: 5300 },
    createdDaysAgo: 1,
    updatedDaysAgo: 1,
  },
];

/**
 * A chapter once it has its place in a comic; in the rows it is just a pair of titles.
 */
export interface Chapter {
  /**
   * Unique over all comics, not just within one, because likes are stored by this number alone.
   */
  id: number;
  /** Counts from 1. */
  number: number;
  /**
   * The title alone. The "Eps 1: " in front is added when an answer is built.
   */
  name: Words;
}

/**
 * Runs once, on load. Every caller shares the same objects, so handlers must not change or reorder
 * them in place.
 */
export const catalogue = rows.map((row, at) => {
  // Counts from 1, so `anak-kos` is 1 and `detektif-lampu-merah` is 12.
  const id = at + 1;
  // The second chapter of comic 3 gets 3 * 100 + 2 = 302. This leaves room for 100 chapters in
  // each comic: chapter 101 of comic 1 would get 201, which is the first chapter of comic 2.
  const chapters = row.chapters.map((name, index): Chapter => ({ id: id * 100 + index + 1, number: index + 1, name }));
  // `chapters` has to come after the spread, so that the numbered chapters replace the bare titles
  // of the row.
  return { ...row, id, chapters };
});

/**
 * Taken from the mapped value, so a field added to `Row` shows up here without a second
 * declaration.
 */
export type CatalogueComic = (typeof catalogue)[number];
