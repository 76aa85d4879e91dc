import type { ServerPage, ServerSection } from './records';

type Words = [id: string, en: string];
type Section = {
  title: Words;
  desc?: Words;
  route?: string;
  forumPath?: string;
  /** The names of the pictures that go out when something of it is shared. */
  sharing?: string[];
};
type Page = { prefix: string; title: Words } & Partial<Record<'sections' | 'withoutAction', SectionPrefix[]>>;

const UNUSED: Words = [' ', ' '];
const SEE_ALL: Words = ['Lihat Semua', 'See All'];

const sections = {
  history_transaction: { title: ['Transaksi Terakhir', 'Recent Transactions'], route: 'LASTACTIVITY' },
  package_recommendation: { title: ['Rekomendasi Buat Kamu', 'Picked for You'], route: 'TOPUPPAGE' },
  mixtape: {
    title: ['Mixtape', 'Mixtape'],
    desc: ['Musik buat tiap suasana', 'Music for every mood'],
    route: 'kelvo_mixtape',
    sharing: ['music-side-a', 'music-side-b'],
  },
  podcast: { title: ['Podcast', 'Podcasts'], desc: ['Teman ngobrol di jalan', 'Company on the road'] },
  toppodcast: {
    title: ['Podcast Teratas', 'Top Podcasts'],
    desc: ['Paling banyak didengar', 'Most listened to'],
    sharing: ['music-podcasts'],
  },
  video: { title: ['Video', 'Videos'], desc: ['Tontonan singkat yang seru', 'Short and worth watching'] },
  comic: { title: ['Komik', 'Comics'], desc: ['Bab baru tiap minggu', 'New chapters every week'] },
  kelvoskop: {
    title: ['Kelvoskop', 'Kelvoskop'],
    desc: ['Bioskop di genggamanmu', 'A cinema in your hand'],
    sharing: ['hub-share-film'],
  },
  discover: {
    title: ['Discover', 'Discover'],
    desc: ['Bacaan pilihan hari ini', "Today's best reads"],
    route: 'kelvo_discover',
  },
  reward: {
    title: ['Reward', 'Rewards'],
    desc: ['Hadiah buat anak Kelvo', 'Treats for Kelvo members'],
    route: 'kelvo_rewards',
  },
  'mini-games': {
    title: ['Mini Games', 'Mini Games'],
    desc: ['Main tanpa install', 'Play with nothing to install'],
    route: 'kelvo_games',
  },
  space: {
    title: ['KelvoSpace', 'KelvoSpace'],
    desc: ['Tempat nongkrong anak Kelvo', 'Where Kelvo people meet'],
    route: 'kelvo_space',
  },
  badges: { title: ['Lencana Kamu', 'Your Badges'], route: '-' },
  'highlight-thread': { title: ['Sorotan', 'Highlights'], route: '-' },
  banner: { title: ['Kabar Komunitas', 'Community News'], route: '-' },
  'populer-thread': { title: ['Obrolan Populer', 'Popular Threads'], forumPath: '/discussions' },
  'idea-banner': { title: ['Punya Ide?', 'Got an Idea?'], forumPath: '/categories/ideas' },
  leaderboard: { title: ['K-Leaderboard', 'K-Leaderboard'], route: '-' },
} satisfies Record<string, Section>;

type SectionPrefix = keyof typeof sections;

const pages: Page[] = [
  {
    prefix: 'k-tainment',
    title: ['Hiburan', 'Entertainment'],
    sections: ['podcast', 'mixtape', 'video', 'comic', 'kelvoskop', 'discover', 'reward'],
  },
  { prefix: 'k-plan', title: ['Kuota', 'My Plan'], sections: ['history_transaction', 'package_recommendation'] },
  { prefix: 'updates', title: ['Terbaru', 'Updates'] },
  {
    prefix: 'mixtape',
    title: ['Musik dan Tontonan', 'Listen and Watch'],
    sections: ['mixtape', 'video', 'toppodcast', 'podcast', 'kelvoskop', 'mini-games'],
    withoutAction: ['mini-games'],
  },
  { prefix: 'discover', title: ['Discover', 'Discover'] },
  { prefix: 'reward', title: ['Reward', 'Rewards'] },
  {
    prefix: 'space',
    title: ['KelvoSpace', 'KelvoSpace'],
    sections: ['badges', 'highlight-thread', 'banner', 'populer-thread', 'idea-banner', 'leaderboard'],
    withoutAction: ['badges', 'highlight-thread', 'banner', 'idea-banner', 'leaderboard'],
  },
  {
    prefix: 'k-tainment-v2',
    title: ['Hiburan', 'Entertainment'],
    sections: ['mixtape', 'mini-games', 'discover', 'video', 'space', 'reward'],
  },
];

const recordId = (serial: number) => serial.toString(16).padStart(24, '0');

type Site = { forum: string; picture: (name: string) => string };

function toSection(page: Page, prefix: SectionPrefix, index: number, { forum, picture }: Site): ServerSection {
  const { title, desc = UNUSED, route = prefix, forumPath, sharing = [] }: Section = sections[prefix];
  const hasAction = !page.withoutAction?.includes(prefix);
  const action = hasAction ? SEE_ALL : UNUSED;
  const sharesPlace = page.prefix === 'mixtape' && prefix === 'kelvoskop';
  return {
    id: recordId((pages.indexOf(page) + 1) * 256 + index),
    section_name: title[1],
    section_prefix: prefix,
    section_route: forumPath ? forum + forumPath : route,
    section_order: sharesPlace ? index : index + 1,
    is_show_section: true,
    is_show_action: hasAction,
    section_title_id: title[0],
    section_title_en: title[1],
    section_desc_id: desc[0],
    section_desc_en: desc[1],
    action_title_id: action[0],
    action_title_en: action[1],
    carding_title_id: desc[0],
    carding_title_en: desc[1],
    content_sharing: sharing.map(picture),
  };
}

/** The standard arrangement of the pages, in the content service's form. */
export const settingPages = (site: Site) =>
  pages.map((page, index): ServerPage => ({
    id: recordId(index + 1),
    bg_color: '#F1F4FA',
    banner_color: '#00BCF1',
    banner_img: site.picture('home-page-banner'),
    page_name: page.title[1],
    page_prefix: page.prefix,
    page_title_id: page.title[0],
    page_title_en: page.title[1],
    section_orders: (page.sections ?? []).map((prefix, place) => toSection(page, prefix, place, site)),
  }));
