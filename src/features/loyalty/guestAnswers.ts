/*
 * Builds the sample data a guest sees, in the shape of server answers so that the thunks can pass
 * it through the same transforms as real ones. It holds tiers in two languages, a membership
 * profile and a small reward catalogue. The tiers are put together once, when the module loads, so
 * the review date written into their texts stays the same until it loads again.
 */
import { CONST } from '@/config/CONST';
import { badgeAddress, listLevel, memberOf } from '@/features/account/levels';
import type { ServerLoyaltyProfile, ServerTier } from '@/features/account/membership';
import type { ServerReward, ServerRewardGroup } from '@/features/catalogue/rewards';
import type { Language } from '@/languages/types';
import { getEndDateLoyaltyPeriod } from '@/utils/dates';

const answer = <Data>(data: Data) => ({ status: 1, message: 'success', data });

/**
 * The order of the rows is significant: each is paired by its place with benefitPictures, and both
 * languages have to keep to it.
 */
const benefitTexts = {
  id: (level: number, review: string) => [
    [`Tambahan Kuota ${level}%`, 'Setiap beli kuota data (selain kuota Mbps)'],
    ['Kado Kuota Ulang Tahun', 'Setiap tanggal ulang tahun'],
    ['Hadiah Kuota Monthiversary', 'Dapat di bulan ke 3, 6, 9, 12 pake Kelvo'],
    ['Cek Status Level Kamu', `Status kamu akan direview pada ${review}`],
  ],
  en: (level: number, review: string) => [
    [`Additional ${level}% Quota`, 'Every main data purchase (except Mbps quota)'],
    ['Birthday Quota Treat', 'Every your birthday date'],
    ['Monthiversary Quota Gift', 'Get on 3, 6, 9, 12 Monthiversary'],
    ['Check Your Level Status', `The level will be reviewed on ${review}`],
  ],
};
const benefitPictures = ['extra-kuota', 'birthday', 'anniversary', 'loyalty-reset'];
/**
 * Paired by place with the levels left after the first entry of listLevel is cut off. A further
 * level would need a mark here, or its kcoin_next_level would be undefined.
 */
const nextLevelMarks = [100, 300, 661, 1411, 10000001];

/**
 * Level 1 loses its first benefit, the additional quota. The slice comes after the map, so the
 * rest keep their pictures: the birthday row has place 1 and gets 'img-birthday-lv1'. Slicing
 * first would move it to place 0 and give it 'img-extra-kuota-lv1'.
 */
const tiersIn = (language: Language): ServerTier[] =>
  listLevel.slice(1).map(({ level, title }, at) => ({
    level,
    title: title[language],
    kcoin_next_level: nextLevelMarks[at],
    image_fullcolor: badgeAddress(level),
    image_greyscale: badgeAddress(level, '-grey'),
    current_tier: level === 1,
    benefit: benefitTexts[language](level, getEndDateLoyaltyPeriod(language, 'LL'))
      .map(([name, description], place) => ({
        title: `<b>${name}</b>`,
        description: `<p>${description}</p>`,
        image: `img-${benefitPictures[place]}-lv${level}`,
        type: '',
      }))
      .slice(level === 1 ? 1 : 0),
  }));

export const listBenefit_id = answer(tiersIn('id'));
export const listBenefit_en = answer(tiersIn('en'));

/**
 * The pictures are those of level 3 whatever level the profile states, which agrees with the 3%
 * named in the texts.
 */
const benefit = (title: string, picture: string, type = '') => ({ title, image: `img-${picture}-lv3`, type });

/**
 * The level is text here, as an answer may send it, and ends up as the number 0 in the store after
 * memberOf.
 */
export const GuestLoyaltyProfileResponse = answer<ServerLoyaltyProfile>({
  title: { id: 'Lagi Kenalan', en: 'Lagi Kenalan' },
  level: '0',
  max_level: 5,
  kcoin: 0,
  exp_lv: 0,
  level_up_coin: 0,
  kstamp: 0,
  max_poin: 0,
  expired_poin: '31/12/2023',
  image_level: '',
  progress_bar_color: '#fff',
  benefit: [
    benefit('Ekstra Data 3%', 'extra-kuota', 'extra_kuota'),
    benefit('Kado ulang tahun dari Miora', 'birthday'),
    benefit('Bonus kuota tiap 3, 6, 9, 12 Monthversary', 'anniversary'),
    benefit('Tambahan kuota sebesar 3% untuk setiap pembelian kuota utama (kecuali kuota Mbps)', 'extra-kuota'),
    benefit('Status kamu akan direview pada tanggal 30 Juni 2023', 'loyalty-reset'),
  ],
});

/** What the guest's tier page measures against. Below its own band, it leaves the track empty. */
export const profileLoyalty = { ...memberOf({ level: 3, exp_lv: 0, kcoin: 0, kstamp: 0, max_level: 5 }), level: 1 };

const sampleCategory = { id: 'Reward Pilihan', en: 'Featured Rewards' };

/**
 * The name serves both the id and the picture: 'coffee' gives 'sample-coffee' and
 * 'reward-coffee.png', so names must differ within the list and have a picture of that name.
 */
const sample = (order: number, name: string, type: string, kcoin: number, id: string, en: string): ServerReward => ({
  package_id: `sample-${name}`,
  category_id: 1,
  category_name: sampleCategory,
  title: { id, en },
  image: `${CONST.url.perkoraPictures}/reward-${name}.png`,
  is_highlighted: true,
  type,
  kcoin,
  order,
});

/**
 * The group's category_id of 1 and its name are the same ones that sample writes into its rewards,
 * so they have to change together.
 */
export const GuestRewardListResponse = answer<ServerRewardGroup[]>([
  {
    category_id: 1,
    category_name: sampleCategory,
    category_order: 1,
    category_type: 'regular',
    list_rewards: [
      sample(1, 'data-1', 'Kuota', 50, 'Kuota 1 GB, 3 Hari', '1 GB Data, 3 Days'),
      sample(2, 'coffee', 'Voucher', 180, 'Gratis Es Kopi Susu', 'Free Iced Latte'),
      sample(3, 'cinema', 'Voucher', 400, 'Tiket Nonton Beli 1 Gratis 1', 'Two Cinema Tickets for One'),
    ],
  },
]);
