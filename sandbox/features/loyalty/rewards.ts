import { serverTime, type Call } from '../../kit';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import type { Texts } from './members';

export interface Reward {
  /** Its slug, and its picture after "reward-". */
  name: string;
  id: string;
  title: Texts;
  description: Texts;
  kcoin: number;
  formerKcoin?: number;
  /** Its place among the highlights. */
  highlight?: number;
  ribbon?: Texts;
  isSoldOut?: boolean;
}

interface Category {
  id: number;
  name: Texts;
  isTelco: boolean;
  rewards: Reward[];
}

export const categories: Category[] = [
  {
    id: 1,
    name: ['Kuota & Nelpon', 'Data & Calls'],
    isTelco: true,
    rewards: [
      {
        name: 'data-1',
        id: '7101',
        title: ['Kuota 1 GB, 3 Hari', '1 GB Data, 3 Days'],
        description: ['Kuota 24 jam buat semua aplikasi.', 'Data for every app, day and night.'],
        kcoin: 50,
        highlight: 1,
      },
      {
        name: 'data-5',
        id: '7102',
        title: ['Kuota 5 GB, 7 Hari', '5 GB Data, 7 Days'],
        description: ['Cukup buat seminggu streaming.', 'Enough for a week of streaming.'],
        kcoin: 200,
        formerKcoin: 250,
        highlight: 3,
        ribbon: ['Hemat 20%', 'Save 20%'],
      },
      {
        name: 'calls',
        id: '7103',
        title: ['Nelpon 60 Menit', '60 Call Minutes'],
        description: ['Ke semua operator, berlaku 7 hari.', 'To every network, valid for 7 days.'],
        kcoin: 70,
      },
    ],
  },
  {
    id: 2,
    name: ['Makan & Minum', 'Food & Drink'],
    isTelco: false,
    rewards: [
      {
        name: 'coffee',
        id: '7201',
        title: ['Gratis Es Kopi Susu', 'Free Iced Latte'],
        description: ['Satu gelas ukuran reguler.', 'One regular cup.'],
        kcoin: 180,
        highlight: 2,
        ribbon: ['Favorit', 'Popular'],
      },
      {
        name: 'noodles',
        id: '7202',
        title: ['Diskon Ramen Rp 20.000', 'Rp 20.000 Off Ramen'],
        description: ['Untuk makan di tempat, minimal Rp 50.000.', 'For dining in, from Rp 50.000.'],
        kcoin: 150,
      },
    ],
  },
  {
    id: 3,
    name: ['Hiburan', 'Entertainment'],
    isTelco: false,
    rewards: [
      {
        name: 'cinema',
        id: '7301',
        title: ['Tiket Nonton Beli 1 Gratis 1', 'Two Cinema Tickets for One'],
        description: ['Berlaku Senin sampai Jumat.', 'Valid Monday to Friday.'],
        kcoin: 400,
        highlight: 4,
      },
      {
        name: 'games',
        id: '7302',
        title: ['Voucher Game Rp 50.000', 'Rp 50.000 Game Voucher'],
        description: ['Buat top up game favoritmu.', 'To top up your favourite game.'],
        kcoin: 520,
        highlight: 5,
        isSoldOut: true,
      },
    ],
  },
];

const pair = ([id, en]: Texts) => ({ id, en });

const rewardAnswer = (call: Call, category: Category, reward: Reward) => ({
  package_id: reward.id,
  slug: reward.name,
  category_id: category.id,
  category_name: pair(category.name),
  title: pair(reward.title),
  description: { id: `<p>${reward.description[0]}</p>`, en: `<p>${reward.description[1]}</p>` },
  type: category.isTelco ? 'Kelvo' : 'Voucher',
  image: mediaPicture(call, `reward-${reward.name}`),
  kcoin: reward.kcoin,
  fake_price: reward.formerKcoin ?? 0,
  order: reward.highlight ?? 0,
  expiry_date: serverTime(Date.now() + 45 * DAY),
  is_highlighted: reward.highlight !== undefined,
  is_available: !reward.isSoldOut,
  is_telco: category.isTelco,
  ribbon: reward.ribbon
    ? { text_id: reward.ribbon[0], text_en: reward.ribbon[1], bg_color: '#af183c', text_color: '#ffffff' }
    : null,
});

export const catalogueAnswer = (call: Call) =>
  categories.map((category, at) => ({
    category_id: category.id,
    category_name: pair(category.name),
    category_order: at + 1,
    category_type: 'regular',
    list_rewards: category.rewards.map(reward => rewardAnswer(call, category, reward)),
  }));
