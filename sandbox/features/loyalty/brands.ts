/*
 * Lists the partner brands whose rewards the loyalty catalogue shows. Each brand is written as a
 * compact row and expanded once, when the module loads, into the record that the catalogue looks
 * up by slug. Position in the list carries meaning: it decides which brands are selected, and the
 * catalogue derives the public brand id from it.
 */
import type { Texts } from './members';

/**
 * The catalogue finds a brand's position and leaves it out of its own related list by object
 * identity, so pass these records around as they are. A copy would not be found by indexOf, and
 * its brand_id would come out as "0".
 */
export interface Brand {
  /** Also names its pictures, after "brand-" and "brand-logo-". */
  slug: string;
  name: string;
  /**
   * Brands that share this number are shown as related to each other.
   */
  categoryId: number;
  /**
   * Plain text, since the catalogue puts the paragraph tags around it for some answers and sends
   * it bare in others.
   */
  about: Texts;
  /**
   * True for brands in the short list, which the app can ask for without paging.
   */
  isSelected: boolean;
}

/**
 * The last two fields are the Indonesian and English descriptions; id here is a language, not an
 * identifier.
 */
type Row = [slug: string, name: string, categoryId: number, id: string, en: string];

/**
 * How many rows from the top count as selected.
 */
const SELECTED = 7;

/**
 * Add new brands at the end. A row put in earlier raises the brand_id of each brand after it, and
 * one among the first seven also pushes the seventh out of the selection. Keep slugs unique,
 * because lookups stop at the first match and rewards name their brand by slug.
 */
const rows: Row[] = [
  [
    'seduh-sore',
    'Seduh Sore',
    2,
    'Kedai kopi dengan biji dari petani Gayo, Kintamani, dan Toraja, disangrai tiap Senin.',
    'A coffee bar with beans from growers in Gayo, Kintamani and Toraja, roasted every Monday.',
  ],
  [
    'layar-lebar',
    'Layar Lebar',
    3,
    'Bioskop dengan kursi empuk dan popcorn hangat di 30 kota.',
    'Cinemas with deep seats and warm popcorn in 30 cities.',
  ],
  [
    'ramen-rame',
    'Ramen Rame',
    2,
    'Ramen halal dengan kaldu yang direbus dua belas jam.',
    'Halal ramen in a broth that simmers for twelve hours.',
  ],
  [
    'naik-level',
    'Naik Level',
    3,
    'Top up ratusan game, langsung masuk ke akunmu.',
    'Top-ups for hundreds of games, straight to your account.',
  ],
  [
    'langkah-kita',
    'Langkah Kita',
    4,
    'Sepatu buatan Bandung buat jalan seharian.',
    'Shoes made in Bandung for a whole day on foot.',
  ],
  [
    'ngacir',
    'Ngacir',
    5,
    'Ojek dan mobil yang datang dalam hitungan menit.',
    'Bikes and cars that arrive within minutes.',
  ],
  [
    'kenyal-boba',
    'Kenyal Boba',
    2,
    'Teh susu dengan boba gula aren yang dimasak tiap jam.',
    'Milk tea with palm sugar pearls, cooked every hour.',
  ],
  ['loyang-bundar', 'Loyang Bundar', 2, 'Pizza tipis dari tungku kayu.', 'Thin pizza from a wood-fired oven.'],
  [
    'bolong-manis',
    'Bolong Manis',
    2,
    'Donat kentang dengan dua belas pilihan topping.',
    'Potato doughnuts with twelve toppings to choose from.',
  ],
  [
    'kriuk-kriuk',
    'Kriuk Kriuk',
    2,
    'Ayam goreng renyah dengan sambal dadakan.',
    'Crispy fried chicken with freshly ground sambal.',
  ],
  [
    'adem-ayem',
    'Adem Ayem',
    2,
    'Es krim dari susu segar dan buah lokal.',
    'Ice cream from fresh milk and local fruit.',
  ],
  [
    'nada-saku',
    'Nada Saku',
    3,
    'Jutaan lagu tanpa iklan, bisa didengar offline.',
    'Millions of songs without ads, also offline.',
  ],
  [
    'nyanyi-yuk',
    'Nyanyi Yuk',
    3,
    'Ruang karaoke buat berdua sampai sekantor.',
    'Karaoke rooms for two, or for the whole office.',
  ],
  [
    'putar-ria',
    'Putar Ria',
    3,
    'Taman bermain dengan bianglala di tepi laut.',
    'A funfair with a big wheel by the sea.',
  ],
  [
    'rak-cerita',
    'Rak Cerita',
    4,
    'Toko buku dan komik dengan pojok baca.',
    'A shop for books and comics, with a reading corner.',
  ],
  [
    'katun-kota',
    'Katun Kota',
    4,
    'Kaus katun dengan gambar karya seniman lokal.',
    'Cotton shirts with prints by local artists.',
  ],
  [
    'cerah-pagi',
    'Cerah Pagi',
    4,
    'Perawatan kulit yang cocok buat cuaca tropis.',
    'Skin care made for tropical weather.',
  ],
  [
    'pasar-pintu',
    'Pasar Pintu',
    4,
    'Sayur dan buah segar, diantar sampai depan pintu.',
    'Fresh fruit and vegetables, brought to your door.',
  ],
  ['rel-santai', 'Rel Santai', 5, 'Tiket kereta antarkota tanpa antre.', 'Intercity train tickets without the queue.'],
  [
    'inap-nyenyak',
    'Inap Nyenyak',
    5,
    'Penginapan bersih di tengah kota.',
    'Clean places to stay in the middle of town.',
  ],
  [
    'gowes-bareng',
    'Gowes Bareng',
    5,
    'Sewa sepeda per jam dari halte terdekat.',
    'Bicycles by the hour from the nearest stop.',
  ],
];

/**
 * Positions start at 0, so kenyal-boba at 6 is the last one selected and loyang-bundar at 7 is
 * not. Their brand ids are 7 and 8.
 */
export const brands: Brand[] = rows.map(([slug, name, categoryId, id, en], at) => ({
  slug,
  name,
  categoryId,
  about: [id, en],
  isSelected: at < SELECTED,
}));
