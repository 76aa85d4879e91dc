import { CONST } from '@/config/CONST';
import { sitePicture } from '@/features/settings/sitePicture';
import type { ServerShortcut, ServerUpdateCard } from './records';
import { settingPages } from './settingPages';

const link = (type: string) => `${CONST.url.website}/deeplink?type=${type}`;
const answer = <Entry>(data: Entry[]) => ({ status: 1, message: 'success', data });

const FIRST_PLAN_ID = 990_000_001;
const PROMOTIONS = 65;
const LEADING_PROMOTIONS = 58;

const card = (type: string, order: number, fields: Partial<ServerUpdateCard>): ServerUpdateCard => ({
  type,
  order,
  icon: '',
  desc: false,
  title: '',
  image: '',
  plan_id: '',
  category: '',
  full_image: '',
  font_color: '#FFFFFF',
  destination: false,
  campaign_desc: '',
  analytic_event: '',
  campaign_banner: '',
  campaign_button: '',
  background_color: '#0673AD',
  campaign_end_date: '',
  is_full_image_view: false,
  ...fields,
});

export const guestPages = () => answer(settingPages({ picture: sitePicture, forum: CONST.url.forum }));

export function guestUpdates(language: string) {
  const say = (id: string, en: string) => (language === 'en' ? en : id);
  const banner = (name: string) => ({ is_full_image_view: true, full_image: sitePicture(`home-${name}-${language}`) });
  const titled = (picture: string, title: string) => ({ title, image: sitePicture(`home-${picture}`) });

  return answer([
    ...Array.from({ length: PROMOTIONS }, (_, index) =>
      card('package_promo', index < LEADING_PROMOTIONS ? 1 : 3, {
        ...banner('hello'),
        plan_id: FIRST_PLAN_ID + index,
        category: 'Promo',
      }),
    ),
    ...['mixtape', 'podcast', 'minigame', 'comic'].map((type, index) =>
      card('ktainment_v2', index + 1, { image: sitePicture(`home-${type}`), destination: link(type) }),
    ),
    card('deeplink', 5, { ...banner('gift'), category: say('Kado', 'Gift'), destination: link('gifting') }),
    card('deeplink', 7, { ...banner('invite'), category: 'Bonus', destination: link('shareReferral') }),
    card('webview', 6, { ...banner('roaming'), category: 'Roaming', destination: link('webview') }),
    card('incomplete_niknokk', 1, titled('identity', say('Lengkapi data dirimu', 'Complete your details'))),
    card('new_update', 3, {
      ...titled('comic', say('Lihat yang baru di Kelvo', 'See what is new at Kelvo')),
      category: say('Baru', 'New'),
      destination: link('discover'),
    }),
    card('ktainment', 1, {
      ...titled('mixtape', say('Hiburan', 'Entertainment')),
      desc: say('Musik, podcast, dan game di satu tempat.', 'Music, podcasts and games in one place.'),
      destination: link('mixtape'),
    }),
    card('pending_payment', 2, {
      ...titled('pending', say('Selesaikan pembayaranmu', 'Finish your payment')),
      category: say('Tagihan', 'Payment'),
    }),
  ]);
}

export function guestShortcuts(language: string) {
  const say = (id: string, en: string) => (language === 'en' ? en : id);
  const shortcut = (type: string, order: number, label: string, title: string, desc: string): ServerShortcut => ({
    type,
    order,
    label,
    title,
    desc,
    label_icon: sitePicture(`home-mark-${type}`),
    label_color: '#FFFFFF',
    image: sitePicture(`home-${type}`),
    destination: link(type),
  });

  return answer([
    shortcut(
      'mixtape',
      1,
      'Mixtape',
      say('Teman Macet', 'Rush Hour Mix'),
      say('Lagu buat perjalanan pulang', 'Songs for the ride home'),
    ),
    shortcut(
      'podcast',
      2,
      'Podcast',
      say('Obrolan Tengah Malam', 'Midnight Talks'),
      say('Episode baru tiap Jumat', 'A new episode every Friday'),
    ),
  ]);
}
