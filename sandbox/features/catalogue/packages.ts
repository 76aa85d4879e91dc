/*
 * Holds the packages on sale and the parts of the build-your-own package. Rows are written without
 * their list and plan type, which listed adds, and the three lists are then joined into one array.
 * That array feeds both packageList, which filters it by list and shop, and findProduct, which
 * searches it by plan type and id. The build-your-own package stays outside it, because its price
 * comes from the slider combination chosen.
 */
import { GB, type Product, type Shop, type Words } from './types';

/**
 * Extends the common product with what the shop's lists and detail pages need. The optional fields
 * switch parts of packageRecord on, so leaving one out is meaningful.
 */
export interface Package extends Product {
  /**
   * Selects the answer a package appears in. 'byo' belongs to buildYourOwn, which is served on its
   * own and not through packageList.
   */
  list: 'predefined' | 'promo' | 'recommended' | 'byo';
  /**
   * Sent to the app unchanged, apart from the id that orders use.
   */
  slug: string;
  /** The one shop that lists it; both when absent. */
  onlyIn?: Shop;
  /**
   * An Indonesian and English pair, in that order, like the other Words here.
   */
  ribbon?: Words;
  /**
   * Order matters, since each tag takes its colour from its position; there are two colours.
   */
  tags?: Words[];
  /**
   * Its presence turns the popup on. The text may hold markup, as it is sent as html_desc and also
   * becomes the first of the terms.
   */
  notice?: { title: Words; text: Words };
  /** A campaign package, which brings its own colours. */
  campaignId?: number;
}

/**
 * Leaves out the two fields that listed fills in, so a row can't contradict the list it stands in.
 */
type Row = Omit<Package, 'planType' | 'list'>;

/**
 * The row is spread first and the shared fields follow. The result is new objects, in the order of
 * the rows.
 */
const listed = (list: Package['list'], rows: Row[]): Package[] =>
  rows.map(row => ({ ...row, list, planType: 'package' }));

/**
 * The order of rows is the order of the answer, and the index of a record depends on it. Ids have
 * to stay unique across all three lists, because findProduct returns the first product with a
 * matching plan type and id. demoProducts also names 101, 103, 105 and 107, so renumbering them
 * means changing it too.
 */
const predefined = listed('predefined', [
  {
    id: '101',
    slug: 'harian-hemat',
    name: ['Harian Hemat', 'Daily Saver'],
    description: ['Cukup buat chat dan pesan ojek seharian.', 'Enough for a day of chats and rides.'],
    price: 5_000,
    gives: { data: 1 * GB, days: 1 },
    picture: 'package-day',
    onlyIn: 'renew',
  },
  {
    id: '102',
    slug: 'tiga-hari',
    name: ['Tiga Hari Santai', 'Easy Three Days'],
    description: [
      'Pas buat liburan singkat atau tanggal tua.',
      'Just right for a short trip or the days before payday.',
    ],
    price: 12_000,
    gives: { data: 3 * GB, days: 3 },
    picture: 'package-trip',
  },
  {
    id: '103',
    slug: 'mingguan-seru',
    name: ['Mingguan Seru', 'Weekly Fun'],
    description: ['Kuota utama 24 jam untuk semua aplikasi.', 'Main data for every app, around the clock.'],
    price: 25_000,
    gives: { data: 7 * GB, days: 7 },
    picture: 'package-week',
    isTiering: true,
  },
  {
    id: '104',
    slug: 'dua-minggu',
    name: ['Dua Minggu Aman', 'Fortnight Sorted'],
    description: ['Dua minggu tanpa mikirin kuota.', 'Two weeks without a thought about data.'],
    price: 40_000,
    gives: { data: 12 * GB, days: 14 },
    picture: 'package-fortnight',
    isTiering: true,
  },
  {
    id: '105',
    slug: 'bulanan-pas',
    name: ['Bulanan Pas', 'Monthly Fit'],
    description: ['Buat kamu yang lebih sering pakai Wi-Fi.', 'For when you are on Wi-Fi most of the day.'],
    price: 55_000,
    gives: { data: 15 * GB, days: 30 },
    picture: 'package-month',
    isTiering: true,
  },
  {
    id: '106',
    slug: 'bulanan-puas',
    name: ['Bulanan Puas', 'Monthly Plenty'],
    description: [
      'Streaming dan main sebulan, plus 60 menit nelpon.',
      'A month of streams and games, plus 60 minutes of calls.',
    ],
    price: 90_000,
    formerPrice: 110_000,
    gives: { data: 35 * GB, minutes: 60, days: 30 },
    picture: 'package-plenty',
    isTiering: true,
    ribbon: ['Terlaris', 'Best seller'],
  },
  {
    id: '107',
    slug: 'tanpa-batas',
    name: ['Tanpa Batas', 'No Limits'],
    description: ['Internetan terus sebulan penuh.', 'Stay online for the whole month.'],
    price: 150_000,
    gives: { data: 100 * GB, days: 30 },
    picture: 'package-unlimited',
    isUnlimited: true,
    ribbon: ['Baru', 'New'],
    notice: {
      title: ['Batas pemakaian wajar', 'Fair use applies'],
      text: [
        'Setelah <b>100 GB</b>, kecepatanmu turun ke 512 Kbps sampai paketnya berakhir.',
        'After <b>100 GB</b> your speed drops to 512 Kbps until the package ends.',
      ],
    },
  },
  {
    id: '108',
    slug: 'tiga-bulan',
    name: ['Tiga Bulan Tenang', 'Calm Quarter'],
    description: ['Sekali beli, tenang sampai tiga bulan.', 'Buy once and relax for three months.'],
    price: 240_000,
    gives: { data: 100 * GB, days: 90 },
    picture: 'package-quarter',
    isTiering: true,
  },
]);

/**
 * Ribbon texts are written by hand and don't follow the prices. 'Save 25%' on 121 holds because
 * 80,000 drops to 60,000, so a change to either price calls for a new text. 122 and 123 are each
 * bound to one shop, and 121 appears in both.
 */
const promotions = listed('promo', [
  {
    id: '121',
    slug: 'promo-gajian',
    name: ['Promo Gajian', 'Payday Deal'],
    description: ['Kuota sebulan dengan harga spesial gajian.', 'A month of data at a payday price.'],
    price: 60_000,
    formerPrice: 80_000,
    gives: { data: 25 * GB, days: 30 },
    picture: 'package-payday',
    isTiering: true,
    ribbon: ['Hemat 25%', 'Save 25%'],
  },
  {
    id: '122',
    slug: 'maraton-nonton',
    name: ['Maraton Nonton', 'Binge Pass'],
    description: ['Tamatkan serial favoritmu dalam dua hari.', 'Finish your favourite series in two days.'],
    price: 15_000,
    formerPrice: 25_000,
    gives: { data: 10 * GB, days: 2 },
    picture: 'package-binge',
    onlyIn: 'renew',
    campaignId: 31,
    ribbon: ['Khusus kamu', 'Just for you'],
  },
  {
    id: '123',
    slug: 'paket-kenalan',
    name: ['Paket Kenalan', 'Hello Kelvo'],
    description: ['Harga spesial untuk SIM Kelvo pertamamu.', 'A special price with your first Kelvo SIM.'],
    price: 45_000,
    formerPrice: 70_000,
    gives: { data: 20 * GB, days: 30 },
    picture: 'package-hello',
    onlyIn: 'join',
    ribbon: ['Pengguna baru', 'New here'],
  },
]);

// Ids of their own: the app keeps a recommended package out of the shop's lists.
const recommended = listed('recommended', [
  {
    id: '141',
    slug: 'pas-buat-kamu',
    name: ['Pas Buat Kamu', 'Made for You'],
    description: ['Sesuai pemakaianmu bulan lalu.', 'Matches what you used last month.'],
    price: 65_000,
    formerPrice: 75_000,
    gives: { data: 22 * GB, days: 30 },
    picture: 'package-month',
    isTiering: true,
    tags: [
      ['Favorit', 'Favourite'],
      ['Hemat', 'Saver'],
    ],
  },
  {
    id: '142',
    slug: 'tambahan-seminggu',
    name: ['Tambahan Seminggu', 'One More Week'],
    description: ['Penyambung sampai gajian berikutnya.', 'Tides you over until the next payday.'],
    price: 18_000,
    gives: { data: 5 * GB, days: 7 },
    picture: 'package-week',
    tags: [['Praktis', 'Handy']],
  },
  {
    id: '143',
    slug: 'naik-kelas',
    name: ['Naik Kelas', 'Level Up'],
    description: ['Kuota jumbo untuk kerja dan hiburan.', 'Jumbo data for work and play.'],
    price: 115_000,
    formerPrice: 140_000,
    gives: { data: 50 * GB, days: 30 },
    picture: 'package-plenty',
    isTiering: true,
    tags: [['Jumbo', 'Jumbo']],
  },
]);

/**
 * The 12 data steps and 5 day steps make 60 combinations. For the two presets, 10 GB and 30 days,
 * the charge id is 10 * 1000 + 30 = '10030' and the price 2,000 + 25,000 + 15,000 = 42,000. Day
 * steps must stay below 1000, or two combinations could share a charge id. A preset has to be one
 * of its own steps, or its price couldn't be found.
 */
export const sliders = {
  data: { steps: [1, 2, 3, 5, 8, 10, 15, 20, 25, 30, 40, 50].map(amount => amount * GB), preset: 10 * GB },
  days: { steps: [1, 3, 7, 14, 30], preset: 30 },
};

/**
 * A template whose zero price and allowance are placeholders. findProduct copies it with the price
 * and allowance of the combination named by the charge id, and finds nothing when that id is
 * unknown. Its separate plan type is part of how an order is recognised as this package.
 */
export const buildYourOwn: Package = {
  id: '130',
  list: 'byo',
  planType: 'package-byo',
  slug: 'racik-sendiri',
  name: ['Racik Sendiri', 'Build Your Own'],
  description: ['Atur sendiri kuota dan masa aktifnya.', 'Choose your own data and validity.'],
  price: 0,
  gives: { data: 0, days: 0 },
  picture: 'package-own',
};

/** Every stop of the two sliders, each with the charge id that an order names it by. */
export const combinations = sliders.data.steps.flatMap(data =>
  sliders.days.steps.map(days => ({
    chargeId: String((data / GB) * 1000 + days),
    price: 2_000 + (data / GB) * 2_500 + days * 500,
    gives: { data, days },
  })),
);

/**
 * Build Your Own is left out on purpose of lookup: found here, it would be sold at its zero price.
 */
export const packages = [...predefined, ...promotions, ...recommended];
