import { sitePicture } from '@/features/settings/sitePicture';

type Words = [id: string, en: string];

export interface Offer {
  name: Words;
  text: Words;
  gigabytes: number;
  days: number;
  price: number;
  picture: string;
  notice?: Words;
  isTiering?: boolean;
  campaignId?: number;
}

// Far above the servers' ids: a recommended package hides a loaded one of the same id.
const FIRST_RECOMMENDED_ID = 990_000_101;

const startsAtOnce: Words = [
  'Masa aktif dihitung sejak pembayaranmu kami terima.',
  'The validity starts when we receive your payment.',
];
const noCarryOver: Words = ['Sisa kuota hangus saat masa aktifnya berakhir.', 'Unused data expires with the package.'];

const recommendations: (Offer & { tag: Words })[] = [
  {
    name: ['Bulanan Pas', 'Monthly Fit'],
    text: ['Buat kamu yang lebih sering pakai Wi-Fi.', 'For when you are on Wi-Fi most of the day.'],
    gigabytes: 15,
    days: 30,
    price: 55_000,
    picture: 'package-month',
    tag: ['Favorit', 'Favourite'],
    isTiering: true,
  },
  {
    name: ['Mingguan Seru', 'Weekly Fun'],
    text: ['Kuota utama 24 jam untuk semua aplikasi.', 'Main data for every app, around the clock.'],
    gigabytes: 7,
    days: 7,
    price: 25_000,
    picture: 'package-week',
    tag: ['Praktis', 'Handy'],
  },
  {
    name: ['Maraton Nonton', 'Binge Pass'],
    text: ['Tamatkan serial favoritmu dalam dua hari.', 'Finish your favourite series in two days.'],
    gigabytes: 10,
    days: 2,
    price: 15_000,
    picture: 'package-binge',
    tag: ['Promo', 'Deal'],
    notice: startsAtOnce,
    campaignId: 990,
  },
  {
    name: ['Harian Hemat', 'Daily Saver'],
    text: ['Cukup buat chat dan pesan ojek seharian.', 'Enough for a day of chats and rides.'],
    gigabytes: 1,
    days: 1,
    price: 5_000,
    picture: 'package-day',
    tag: ['Hemat', 'Saver'],
    notice: startsAtOnce,
  },
  {
    name: ['Tiga Hari Santai', 'Easy Three Days'],
    text: ['Pas buat liburan singkat.', 'Just right for a short trip.'],
    gigabytes: 3,
    days: 3,
    price: 12_000,
    picture: 'package-trip',
    tag: ['Liburan', 'Getaway'],
    notice: noCarryOver,
  },
  {
    name: ['Naik Kelas', 'Level Up'],
    text: ['Kuota jumbo untuk kerja dan hiburan.', 'Jumbo data for work and play.'],
    gigabytes: 50,
    days: 30,
    price: 115_000,
    picture: 'package-plenty',
    tag: ['Jumbo', 'Jumbo'],
    notice: noCarryOver,
  },
];

const say = (language: string, [id, en]: Words) => (language === 'en' ? en : id);

export function toRecord(offer: Offer, id: number, order: number, language: string) {
  const { notice, campaignId = 0 } = offer;
  const isCampaign = campaignId > 0;
  const title = say(language, offer.name);
  const picture = sitePicture(offer.picture);
  return {
    id: String(id),
    campaign_id: campaignId,
    desc: say(language, offer.text),
    plan_name: title,
    title,
    product_id: String(id),
    ad_desc: '',
    img: picture,
    img_md: picture,
    img_lg: picture,
    ribbon: { type: '', title: '', color: '' },
    display_data: '',
    data: offer.gigabytes,
    price: offer.price,
    fake_price: 0,
    order,
    validity: offer.days,
    display_validity: '',
    is_popup: Boolean(notice),
    is_rating: false,
    is_special_package: false,
    is_unlimited: false,
    is_highlighted: false,
    is_roduz: true,
    is_vodazo: true,
    is_active: true,
    is_tiering: offer.isTiering ?? false,
    popup: { desc: notice ? say(language, notice) : '', html_desc: '', title: notice ? title : '', popup_img: '' },
    location_id: null,
    img_icon_btl: isCampaign ? picture : '',
    carding_bg_color: isCampaign ? '#f3edfc' : '',
    font_color_quota: isCampaign ? '#663ba0' : '',
    font_color_desc: isCampaign ? '#4a3b63' : '',
    is_btl: isCampaign,
    promo_category: '',
    img_promo: '',
    is_avail_salvo_code: false,
    created_at: '2024-01-15 09:00:00',
  };
}

export const guestRecommendationAnswer = (language: string) => ({
  status: 1,
  message: 'success',
  data: recommendations.map((offer, index) => ({
    ...toRecord(offer, FIRST_RECOMMENDED_ID + index, index + 1, language),
    package_tags: [
      { type: 'highlight', title: say(language, offer.tag), color: '#c2410c' },
      { type: 'quota', title: say(language, ['24 jam', '24 hours']), color: '#0673ad' },
    ],
  })),
});
