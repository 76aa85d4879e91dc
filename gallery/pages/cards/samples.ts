/*
 * Supplies the made-up records that the card pages show: packages, toppings, recommendations,
 * credit, flash sales and goods. Some builders take the language and return texts already chosen,
 * while the toppings and the member keep both languages for the card to choose from. Pictures are
 * addressed by name through one helper. Ids matter to the pages, which use several of them as
 * starting picks, so changing one here means changing it there.
 */
import { Asset } from 'expo-asset';
import { ImageRegistry } from '@/components/theme/pictures';
import { transformItemNonTelco } from '@/features/catalogue/goods/records';
import type { Language } from '@/languages/types';
import type { BundleItem, ToppingItem, ToppingRecommendation } from '@/store/catalogueRecords';
import type { NonTelcoItem } from '@/store/nonTelcoRecords';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import type { LoyaltyProfile } from '@/store/slices/loyalty';

/**
 * Makes an absolute address from the page's own origin, so it needs a browser's location. It is
 * also called while this module loads, for the toppings and suggestions.
 */
export const media = (name: string) => `${location.origin}/media/${name}.png`;

/**
 * Takes the language once and returns a function for the texts, which keeps the long records below
 * short. With 'en', say('Baru', 'New') gives "New".
 */
const inLanguage = (language: Language) => (id: string, en: string) => ({ id, en })[language];

/**
 * Matches level 3 throughout: the pictures all end in lv3, so a change of level has to touch each
 * of them. One picture is given as a resolved address and the others as registry names.
 */
export const member: LoyaltyProfile = {
  title: { id: 'Jagoan', en: 'Champion' },
  level: 3,
  imageLevel: Asset.fromModule(ImageRegistry['img-perkora-lv3']).uri,
  imagePerkora: 'img-perkora-lv3',
  imageExtraKuota: 'img-extra-kuota-lv3',
  bgColorProfile: '#b06d00',
  benefit: { extra_kuota: { type: 'extra_kuota', title: 'Extra 10%', image: '' } },
};

export function samplePackages(language: Language) {
  const say = inLanguage(language);
  // The check against BundleItem leaves the four names and the exact fields visible to callers, so
  // a page can take out payday or own without testing for undefined. The packages differ on
  // purpose in which optional fields they carry. The tag on payday follows from its prices: 79_000
  // instead of 110_000 saves about 28 percent.
  return {
    payday: {
      id: 11,
      title: say('Paket Gajian', 'Payday Pack'),
      data: 35,
      validity: 30,
      price: 79_000,
      fakePrice: 110_000,
      img: media('package-payday'),
      desc: say(
        '<p>Kuota <b>24 jam</b> di semua jaringan, tanpa dibagi-bagi.</p>',
        '<p>Data <b>all day</b> on every network, with no small print.</p>',
      ),
      ribbon: { title: say('Paling laris', 'Best seller'), color: '#c2410c' },
      packageTags: [
        { title: say('Buat kamu', 'For you'), color: '#0673ad' },
        { title: say('Hemat 28%', 'Save 28%'), color: '' },
      ],
      isTiering: true,
    },
    binge: {
      id: 12,
      title: say('Maraton Nonton', 'Binge Weekend'),
      data: 12,
      validity: 3,
      price: 19_000,
      desc: say('Satu musim penuh dalam satu akhir pekan.', 'A whole season in one weekend.'),
      isTiering: false,
      isBTL: true,
      backgroundColor: '#f3edfc',
      quotaColor: '#663ba0',
      descColor: '#4a3b63',
      imgCornerRight: media('package-binge'),
    },
    unlimited: {
      id: 13,
      title: say('Sepuasnya', 'No Limits'),
      data: 100,
      displayData: 'Unlimited',
      validity: 30,
      price: 175_000,
      img: media('package-unlimited'),
      adDesc: say('Internetan terus, gak usah hitung kuota.', 'Stay online and stop counting gigabytes.'),
      isTiering: false,
    },
    own: {
      id: 14,
      title: say('Racik Sendiri', 'Build Your Own'),
      data: 5,
      validity: 7,
      price: 25_000,
      img: media('package-own'),
      desc: say('Atur kuota dan masa aktif sesukamu.', 'Pick the data and the days that suit you.'),
      isBYOP: true,
    },
  } satisfies Record<string, BundleItem>;
}

/**
 * The given fields come last and replace the defaults, so music stays at 5 GB for 7 days at 10_000
 * while calls becomes 100 minutes for 1 day at 7_500. The art name picks the two pictures and the
 * category, and the inactive picture is common to all toppings.
 */
const topping = (
  id: number,
  art: string,
  fields: Pick<ToppingItem, 'title' | 'description'> & Partial<ToppingItem>,
): ToppingItem => ({
  id,
  type: 'package',
  price: 10_000,
  quota: 5,
  unit: { id: 'GB', en: 'GB' },
  validity: 7,
  category: { name: art },
  image: media(`topping-${art}`),
  extraImage: media(`topping-${art}-large`),
  inactiveImage: media('topping-off'),
  ...fields,
});

/**
 * Roaming sets no unit of its own and so keeps GB. The ids 21 to 23 must stay distinct, because
 * the pages select toppings by id.
 */
export const toppings = {
  music: topping(21, 'music', {
    title: { id: 'Musik', en: 'Music' },
    description: { id: 'Putar lagu seharian', en: 'Play songs all day' },
  }),
  calls: topping(22, 'calls', {
    title: { id: 'Telepon', en: 'Calls' },
    description: { id: 'Ke semua operator', en: 'To every operator' },
    quota: 100,
    unit: { id: 'Menit', en: 'Minutes' },
    validity: 1,
    price: 7_500,
  }),
  roaming: topping(23, 'roaming', {
    title: { id: 'Roaming Jepang', en: 'Roaming in Japan' },
    description: { id: 'Langsung aktif begitu mendarat', en: 'Works as soon as you land' },
    quota: 10,
    validity: 14,
    price: 150_000,
  }),
};

/**
 * One art name gives the picture, the icon, the category and the slug, so both files must exist
 * under it. The topping's name is separate because it is shown with a capital and goes into the
 * hashtag.
 */
const suggestion = (
  id: number,
  art: string,
  toppingName: string,
  backgroundColor: string,
  title: ToppingRecommendation['title'],
): ToppingRecommendation => ({
  id,
  title,
  toppingName,
  backgroundColor,
  hastag: `#Kelvo${toppingName}`,
  image: media(`suggestion-${art}`),
  toppingIcon: media(`topping-${art}`),
  textColor: '#ffffff',
  category: art,
  isPinned: false,
  slug: art,
});

export const suggestions = [
  suggestion(1, 'video', 'Video', '#663ba0', { id: 'Nonton tanpa jeda', en: 'Watch without a pause' }),
  suggestion(2, 'games', 'Games', '#133d7c', { id: 'Mabar sampai pagi', en: 'Play till morning' }),
];

/**
 * The one number is id, name and value at once, which lets a page find a chosen credit by its
 * amount. For 25_000 the name is "25000", without separators.
 */
export const credit = (value: number) => ({ id: value, product_name: String(value), value });

const HOUR = 3_600_000;

/**
 * All times are milliseconds and follow from the opening alone. If it opens at 10:00, the lead-in
 * runs from 9:00 and the sale ends at 13:00. A caller picks the phase by placing the opening
 * before or after the present.
 */
export function sampleSale(language: Language, opensAt: number): FlashSaleBanner {
  const say = inLanguage(language);
  const offer = say('Kuota diskon sampai 70%, stok terbatas.', 'Up to 70% off, while stock lasts.');
  // Holds a picture, a title, a description and a colour for each of the three phases. The topping
  // banner reuses all of it below and replaces just the title for the running sale.
  const look = {
    imgPreActive: media('sale-small-soon'),
    imgActive: media('sale-small-open'),
    imgInactive: media('sale-small-gone'),
    titlePreActive: say('Sebentar lagi', 'Coming up'),
    titleActive: say('Flash Sale dimulai!', 'The sale is on!'),
    titleInactive: say('Udah ludes', 'All gone'),
    descPreActive: offer,
    descActive: offer,
    descInactive: say('Tunggu Flash Sale berikutnya, ya.', 'Look out for the next one.'),
    bgColorPreActive: '#663ba0',
    bgColorActive: '#c2303f',
    bgColorInactive: '#6a7481',
  };
  return {
    id: 1,
    campaignId: 1,
    campaignName: 'Flash Sale',
    startTime: opensAt - HOUR,
    preFSTime: opensAt - HOUR,
    startFSTime: opensAt,
    endFSTime: opensAt + 3 * HOUR,
    remainingTime: 0,
    reminderStatus: false,
    imgFlashSale: media('sale-logo'),
    bannerLarge: { imgPreActive: media(`sale-soon-${language}`), imgActive: media(`sale-open-${language}`) },
    bannerSmall: { package: look, topping: { ...look, titleActive: say('Topping lagi diskon!', 'Toppings on sale!') } },
    titleCountdown: { startedIn: say('Dimulai dalam', 'Starts in'), endsIn: say('Berakhir dalam', 'Ends in') },
  };
}

/**
 * The stock left is the caller's choice and should lie between 0 and the total of 50, where 0 is
 * the sold-out case.
 */
export function sampleSaleItem(
  language: Language,
  art: 'day' | 'week' | 'month',
  remainingItem: number,
): FlashSaleItem {
  const say = inLanguage(language);
  // The label below promises 60% off for every size, so the prices must keep that ratio: 4_000 of
  // 10_000, 14_000 of 35_000 and 60_000 of 150_000 all leave 40 percent to pay. Building all three
  // and then indexing by size leaves one plan.
  const offer = {
    day: { planName: say('Kilat Harian', 'Flash Day'), data: 3, validity: 1, price: 4_000, fakePrice: 10_000 },
    week: { planName: say('Kilat Mingguan', 'Flash Week'), data: 10, validity: 7, price: 14_000, fakePrice: 35_000 },
    month: { planName: say('Kilat Bulanan', 'Flash Month'), data: 50, validity: 30, price: 60_000, fakePrice: 150_000 },
  }[art];
  // The size is also the id, so two items of the same size count as one pick, whatever their
  // stock.
  return {
    ...offer,
    id: art,
    title: offer.planName,
    productType: 'package',
    isFlashSale: true,
    flashSaleId: 1,
    campaignId: 1,
    order: 1,
    popup: { img: '', desc: '', htmlDesc: null, title: '' },
    imgActive: media(`sale-${art}`),
    imgDisabled: media('sale-gone'),
    cardColor: '#fff4e5',
    labelInfo: say('Diskon 60%', '60% off'),
    labelInfoBg: '#c2303f',
    labelStock: say('Hanya untuk 50 orang', 'For 50 people only'),
    remainingItem,
    totalItem: 50,
  };
}

export function sampleGoods(language: Language): NonTelcoItem[] {
  const say = inLanguage(language);
  // Runs the goods through the real transform, then replaces the merchandise part. Transforming an
  // empty record supplies the base for that part, so just the picture, the stock and the variant
  // flag need naming here.
  const goods = (id: number, title: string, art: string, price: number, stock: number) => ({
    ...transformItemNonTelco({ id, title, price, data: 5, validity: 30 }),
    merchandiseData: {
      ...transformItemNonTelco({}).merchandiseData,
      imageUrl: media(`goods-${art}`),
      totalAvailable: stock,
      isNoVariant: false,
    },
  });
  // The order matters to the goods page, which shows the first item as the detail and treats the
  // fourth specially. The stock runs 12, 4, 0 and 20, so the headphones are the sold-out case. The
  // shirt adds its old price and ribbon after the spread so that they replace what the transform
  // returned.
  return [
    {
      ...goods(31, say('Kaos Kelvo Katun Adem', 'Kelvo Soft Cotton T-shirt'), 'shirt', 129_000, 12),
      fakePrice: 159_000,
      isTiering: true,
      ribbon: { title: say('Baru', 'New'), color: '' },
    },
    goods(32, 'Tumbler 500 ml', 'tumbler', 89_000, 4),
    goods(33, say('Headphone Nirkabel', 'Wireless Headphones'), 'headphones', 349_000, 0),
    goods(34, say('Tas Jinjing', 'Tote Bag'), 'tote', 59_000, 20),
  ];
}
