import { CONST } from '@/config/CONST';
import type { Language } from '@/languages/types';
import { transformListTier, transformLoyaltyProfile, type ServerLoyaltyProfile, type ServerTier } from './membership';

export const badgeAddress = (level: number, look: '' | '-grey' = '') =>
  `${CONST.url.perkoraPictures}/level-${level}${look}.png`;

type Colours = [main: string, bar: string, profile?: string];

const row = (level: number, name: string, [start_coin, end_coin]: number[], [main, bar, profile = main]: Colours) => ({
  level,
  title: { id: name, en: name },
  start_coin,
  end_coin,
  background_color: main,
  progress_bar_color: bar,
  bg_color_profile: profile,
  image_level: level === 0 ? 'img-badge-guest' : badgeAddress(level),
  image_perkora: `img-perkora-lv${level}`,
  bg_image: `img-bg-benefit-lv${level}`,
  bg_img_dashboard: `img-bg-dashboard-lv${level}`,
  bg_img_level_up: `img-popup-lv${level}`,
  img_extra_kuota: level < 2 ? '' : `img-extra-kuota-lv${level}`,
});

/** By level. The app, not the server, decides how a level looks and where its band lies. */
export const listLevel = [
  row(0, 'Lagi Kenalan', [0, 201], ['rgba(0, 188, 241, 1)', 'rgba(19,61,124, 1)']),
  row(1, 'Temen Aja', [0, 201], ['rgba(244, 129, 32, 1)', 'rgba(176,47,12, 1)']),
  row(2, 'Temen tapi Demen', [201, 301], ['rgba(119, 179, 65, 1)', 'rgba(27,94,9, 1)']),
  row(3, 'Temen tapi Mesra', [301, 661], ['rgba(255, 188, 0, 1)', 'rgba(166,84,2, 1)']),
  row(4, 'Temen tapi Sayang', [661, 1411], ['rgba(159, 120, 203, 1)', 'rgba(102,59,160, 1)']),
  row(5, 'Bukan Sekedar Teman', [1411, 1411], ['rgba(3, 151, 201, 1)', 'rgba(19,61,124, 1)', 'rgba(0, 188, 241, 1)']),
];

const rowOf = (level: unknown) => listLevel.find(entry => entry.level === parseInt(String(level), 10));

export const nameOfLevel = (level: number, language: Language) => rowOf(level)?.title[language];

export const memberOf = (answer: ServerLoyaltyProfile) =>
  transformLoyaltyProfile({ ...answer, ...rowOf(answer.level) });

export const tierOf = (answer: ServerTier) => transformListTier({ ...answer, ...rowOf(answer.level) });
