/*
 * Holds the catalogue of rewards that kCoin can buy, written as compact rows and expanded once, at
 * load, into full records. A row lists what nearly every reward needs in a fixed order, and its
 * optional last part adds or overrides the rest, such as a sale price, a campaign or a quota in
 * place of a voucher. The category is read out of the id, so ids, rows and the category list have
 * to agree. The flags set here are what the redeeming code checks before it takes any coins.
 */
import type { Allowance } from '../line/state';
import type { Texts } from './members';

/**
 * One expanded record. The optional fields are absent for an ordinary reward, and the redeeming
 * code reads a missing flag as no restriction.
 */
export interface Reward {
  /** Its slug, and its picture after "reward-". */
  name: string;
  /**
   * Must be unique: a redemption takes the first reward whose id matches, and a voucher already
   * held is found again by the same id.
   */
  id: string;
  /**
   * Derived from the id, so 7203 lands in category 2; it matches an id in the category list.
   */
  categoryId: number;
  /**
   * Indonesian first, English second. The reply to a redemption splits the pair by position, so
   * the order matters.
   */
  title: Texts;
  description: Texts;
  /**
   * The price in coins. A balance exactly equal to it is enough.
   */
  kcoin: number;
  /** A quota goes to the line, a "message" to the console, and the other two are vouchers to hold. */
  gives: Allowance | 'merchant' | 'outlet' | 'message';
  /**
   * Undefined for the quota rewards, whose rows carry an empty string here.
   */
  brand?: string;
  /**
   * The price before a reduction, higher than the current one. It plays no part in a redemption,
   * which charges the current price.
   */
  formerKcoin?: number;
  /** Its place among the highlights. */
  highlight?: number;
  /**
   * Plain text that nothing here computes: "Save 20%" stands beside 250 coins cut to 200, so a new
   * price there needs a new ribbon too.
   */
  ribbon?: Texts;
  /**
   * Checked before the place, earlier redemptions and the balance, so this refusal wins over the
   * others.
   */
  isSoldOut?: boolean;
  /** Only for a line with a running package. */
  isSpecialEvent?: boolean;
  /** The location campaign that offers it, in place of the catalogue. */
  campaignId?: number;
}

/**
 * The ids run from 1 to 5 and have to match the second digit of the reward ids; a reward numbered
 * 76xx would belong to no category in this list.
 */
export const categories: { id: number; name: Texts }[] = [
  { id: 1, name: ['Kuota & Nelpon', 'Data & Calls'] },
  { id: 2, name: ['Makan & Minum', 'Food & Drink'] },
  { id: 3, name: ['Hiburan', 'Entertainment'] },
  { id: 4, name: ['Belanja', 'Shopping'] },
  { id: 5, name: ['Jalan-Jalan', 'Travel'] },
];

/**
 * Names one reward for each case worth showing, so a row listed here has to keep the trait it
 * stands for. Reward 7302 must stay sold out, 7503 is the dearest at 900 coins, and 7211 belongs
 * to a campaign. Reward 7203 serves twice, as it has both a former price and the default merchant
 * voucher.
 */
export const demoRewards = {
  /** 1 GB for 50 coins */
  data: '7101',
  specialEvent: '7104',
  promo: '7203',
  /** A voucher with a code, for 90 coins */
  merchant: '7203',
  outlet: '7201',
  message: '7303',
  soldOut: '7302',
  tooDear: '7503',
  inJakarta: '7211',
};

/**
 * The first six places are required and go by position. An empty brand means none, and the last
 * place may set any field of the reward, including one that was already filled.
 */
type Row = [
  id: string,
  name: string,
  brand: string,
  kcoin: number,
  title: Texts,
  description: Texts,
  more?: Partial<Reward>,
];

/**
 * Size is in gigabytes and the life in days: data(5, 7) is the 5 GB, 7-day quota.
 */
const data = (size: number, days: number): Allowance => ({ kind: 'data', size, days });
/**
 * Spread into a reward's record as its last part. The city itself is not stored here: a redemption
 * looks it up through the campaign and refuses an account whose whereabouts name another city.
 */
const inJakarta = { campaignId: 61 };

/** The second digit of an id is the category. */
const rows: Row[] = [
  [
    '7101',
    'data-1',
    '',
    50,
    ['Kuota 1 GB, 3 Hari', '1 GB Data, 3 Days'],
    ['Bisa dipakai kapan aja, buat semua aplikasi.', 'Data for every app, day and night.'],
    { gives: data(1, 3), highlight: 1 },
  ],
  [
    '7102',
    'data-5',
    '',
    200,
    ['Kuota 5 GB, 7 Hari', '5 GB Data, 7 Days'],
    ['Cukup buat seminggu streaming.', 'Enough for a week of streaming.'],
    { gives: data(5, 7), formerKcoin: 250, highlight: 3, ribbon: ['Hemat 20%', 'Save 20%'] },
  ],
  [
    '7103',
    'calls',
    '',
    70,
    ['Nelpon 60 Menit', '60 Call Minutes'],
    ['Ke semua operator, berlaku 7 hari.', 'To every network, valid for 7 days.'],
    { gives: { kind: 'voice', size: 60, days: 7 } },
  ],
  [
    '7104',
    'data-party',
    '',
    20,
    ['Pesta Kuota 3 GB, 1 Hari', '3 GB Party Data, 1 Day'],
    ['Khusus buat kamu yang punya paket aktif.', 'Only while you have an active package.'],
    { gives: data(3, 1), isSpecialEvent: true, ribbon: ['Spesial', 'Special'] },
  ],

  [
    '7201',
    'coffee',
    'seduh-sore',
    180,
    ['Gratis Es Kopi Susu', 'Free Iced Latte'],
    ['Satu gelas ukuran reguler.', 'One regular cup.'],
    { gives: 'outlet', highlight: 2, ribbon: ['Favorit', 'Popular'] },
  ],
  [
    '7202',
    'noodles',
    'ramen-rame',
    150,
    ['Diskon Ramen Rp 20.000', 'Rp 20.000 Off Ramen'],
    ['Untuk makan di tempat, minimal Rp 50.000.', 'For dining in, from Rp 50.000.'],
    { gives: 'outlet' },
  ],
  [
    '7203',
    'boba',
    'kenyal-boba',
    90,
    ['Boba Beli 1 Gratis 1', 'Two Bubble Teas for One'],
    ['Semua rasa, ukuran reguler.', 'Any flavour, regular size.'],
    { formerKcoin: 140 },
  ],
  [
    '7204',
    'pizza',
    'loyang-bundar',
    220,
    ['Diskon Pizza 30%', '30% Off Pizza'],
    ['Maksimal potongan Rp 40.000.', 'Up to Rp 40.000 off.'],
  ],
  [
    '7205',
    'doughnuts',
    'bolong-manis',
    120,
    ['Gratis 3 Donat', 'Three Free Doughnuts'],
    ['Tiap pembelian setengah lusin.', 'With every half dozen that you buy.'],
  ],
  [
    '7206',
    'chicken',
    'kriuk-kriuk',
    160,
    ['Paket Ayam Rp 15.000', 'Chicken Meal for Rp 15.000'],
    ['Ayam, nasi, dan es teh.', 'Chicken, rice and iced tea.'],
  ],
  [
    '7207',
    'ice-cream',
    'adem-ayem',
    60,
    ['Gratis 1 Scoop Es Krim', 'A Free Scoop of Ice Cream'],
    ['Pilih rasa apa aja.', 'Pick any flavour.'],
  ],
  [
    '7208',
    'croissant',
    'seduh-sore',
    110,
    ['Gratis Croissant', 'Free Croissant'],
    ['Tiap beli kopi sebelum jam 10 pagi.', 'With any coffee before 10 in the morning.'],
  ],
  [
    '7209',
    'cake',
    'seduh-sore',
    80,
    ['Diskon Kue 25%', '25% Off Cake'],
    ['Buat semua kue potong.', 'On every cake by the slice.'],
  ],
  [
    '7210',
    'gyoza',
    'ramen-rame',
    100,
    ['Gratis 4 Gyoza', 'Four Free Gyoza'],
    ['Tiap pesan semangkuk ramen.', 'With every bowl of ramen.'],
  ],
  [
    '7213',
    'fries',
    'kriuk-kriuk',
    40,
    ['Gratis Kentang Goreng', 'Free Fries'],
    ['Tiap pesan paket ayam.', 'With every chicken meal.'],
  ],
  [
    '7211',
    'satay',
    'kriuk-kriuk',
    75,
    ['Gratis 5 Tusuk Sate', 'Five Free Satay Sticks'],
    ['Di semua outlet Jakarta.', 'At every outlet in Jakarta.'],
    inJakarta,
  ],
  [
    '7212',
    'pancakes',
    'bolong-manis',
    130,
    ['Diskon Martabak Rp 15.000', 'Rp 15.000 Off Martabak'],
    ['Di semua outlet Jakarta.', 'At every outlet in Jakarta.'],
    inJakarta,
  ],

  [
    '7301',
    'cinema',
    'layar-lebar',
    400,
    ['Tiket Nonton Beli 1 Gratis 1', 'Two Cinema Tickets for One'],
    ['Berlaku Senin sampai Jumat.', 'Valid Monday to Friday.'],
    { highlight: 4 },
  ],
  [
    '7302',
    'games',
    'naik-level',
    520,
    ['Voucher Game Rp 50.000', 'Rp 50.000 Game Voucher'],
    ['Buat top up game favoritmu.', 'To top up your favourite game.'],
    { gives: 'message', highlight: 5, isSoldOut: true },
  ],
  [
    '7303',
    'music',
    'nada-saku',
    250,
    ['Musik Premium 1 Bulan', 'A Month of Premium Music'],
    ['Buat akun baru maupun lama.', 'For new and existing accounts.'],
    { gives: 'message' },
  ],
  [
    '7304',
    'karaoke',
    'nyanyi-yuk',
    300,
    ['Gratis 1 Jam Karaoke', 'A Free Hour of Karaoke'],
    ['Tiap sewa ruangan minimal 2 jam.', 'When you book a room for two hours or more.'],
  ],
  [
    '7305',
    'funfair',
    'putar-ria',
    210,
    ['Gratis Naik Bianglala', 'A Free Ride on the Big Wheel'],
    ['Buat dua orang, di taman Jakarta Utara.', 'For two, at the park in North Jakarta.'],
    inJakarta,
  ],

  [
    '7401',
    'shoes',
    'langkah-kita',
    350,
    ['Diskon Sepatu Rp 75.000', 'Rp 75.000 Off Shoes'],
    ['Minimal belanja Rp 300.000.', 'When you spend Rp 300.000 or more.'],
    { ribbon: ['Baru', 'New'] },
  ],
  [
    '7402',
    'books',
    'rak-cerita',
    140,
    ['Diskon Buku 20%', '20% Off Books'],
    ['Termasuk komik dan novel.', 'Comics and novels included.'],
  ],
  [
    '7403',
    'shirt',
    'katun-kota',
    190,
    ['Diskon Kaus Rp 30.000', 'Rp 30.000 Off a T-Shirt'],
    ['Di toko maupun online.', 'In the shop and online.'],
  ],
  [
    '7404',
    'skin-care',
    'cerah-pagi',
    230,
    ['Gratis Sunscreen Mini', 'Free Mini Sunscreen'],
    ['Minimal belanja Rp 75.000.', 'When you spend Rp 75.000 or more.'],
  ],
  [
    '7405',
    'groceries',
    'pasar-pintu',
    45,
    ['Gratis Ongkir Belanja', 'Free Grocery Delivery'],
    ['Buat satu kali pengantaran.', 'For one delivery.'],
  ],

  [
    '7501',
    'ride',
    'ngacir',
    85,
    ['Diskon Ojek Rp 10.000', 'Rp 10.000 Off a Ride'],
    ['Buat satu perjalanan, kapan aja.', 'For one trip, at any time.'],
  ],
  [
    '7502',
    'train',
    'rel-santai',
    320,
    ['Diskon Tiket Kereta 15%', '15% Off Train Tickets'],
    ['Maksimal potongan Rp 60.000.', 'Up to Rp 60.000 off.'],
  ],
  [
    '7503',
    'hotel',
    'inap-nyenyak',
    900,
    ['Diskon Hotel Rp 150.000', 'Rp 150.000 Off a Hotel'],
    ['Minimal menginap dua malam.', 'For stays of two nights or more.'],
  ],
  [
    '7504',
    'bicycle',
    'gowes-bareng',
    30,
    ['Gratis 2 Jam Sepeda', 'Two Free Hours of Cycling'],
    ['Di sepanjang Sudirman dan Thamrin.', 'Along Sudirman and Thamrin.'],
    inJakarta,
  ],
  [
    '7505',
    'tea-garden',
    'ngacir',
    170,
    ['Antar Jemput ke Kebun Teh', 'A Ride to the Tea Gardens'],
    ['Pulang pergi dari pusat kota Bandung.', 'There and back from the centre of Bandung.'],
    { campaignId: 64 },
  ],
];

/**
 * The spread comes last so that a row can replace the default: 7201 turns "merchant" into
 * "outlet", while 7204 has no extras and stays a merchant voucher. Moving the default below the
 * spread would make every reward a merchant voucher. The category is the character at index 1, so
 * 7305 gives 3, and an id with another layout would get a wrong category or NaN.
 */
export const rewards: Reward[] = rows.map(([id, name, brand, kcoin, title, description, more]) => ({
  id,
  name,
  brand: brand || undefined,
  categoryId: Number(id[1]),
  kcoin,
  title,
  description,
  gives: 'merchant',
  ...more,
}));
