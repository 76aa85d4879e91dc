/*
 * Gathers the articles of the help centre and describes the categories they are shown under. An
 * article and its category are tied together by the category's alias alone, which the article
 * files pass to inCategory.
 */
import type { Words } from '../../catalogue/types';
import { identityArticles } from './identity';
import { lineArticles } from './line';
import { serviceArticles } from './services';
import { transactionHelps } from './transactions';

/** The help centre's own, without the questions about one transaction. */
export const articles = [...lineArticles, ...serviceArticles, ...identityArticles];

/**
 * Adds the helps about a single transaction, for code that must find an article of either sort.
 * Lists for browsing the help centre should use articles instead.
 */
export const allArticles = [...articles, ...transactionHelps];

type Category = { alias: string; picture: string; title: Words; description: Words };

/**
 * Names the fields by position. Alias and picture are both strings, so swapping them would still
 * compile.
 */
const category = (alias: string, picture: string, title: Words, description: Words): Category => ({
  alias,
  picture,
  title,
  description,
});

/**
 * The alias and the picture name differ, as in cek-jaringan and network, and articles refer to the
 * alias. Renaming one here means renaming it in the article files as well, or its articles belong
 * to no category. Titles and descriptions are pairs, Indonesian first.
 */
export const categories = [
  category(
    'cek-jaringan',
    'network',
    ['Jaringan', 'Network'],
    ['Sinyal, kecepatan, dan pengaturan internet.', 'Signal, speed and internet settings.'],
  ),
  category(
    'paket-kuota',
    'packages',
    ['Paket', 'Packages'],
    ['Beli, pakai, dan perpanjang kuotamu.', 'Buy, use and renew your data.'],
  ),
  category('pulsa', 'credit', ['Pulsa', 'Credit'], ['Isi, cek, dan kirim pulsa.', 'Top up, check and send credit.']),
  category(
    'pembayaran',
    'payment',
    ['Bayar', 'Payment'],
    ['Cara bayar, voucher, dan pengembalian dana.', 'Ways to pay, vouchers and refunds.'],
  ),
  category(
    'sim-card',
    'sim',
    ['SIM Card', 'SIM Card'],
    ['Aktivasi, ganti, dan unreg SIM Card.', 'Activate, replace or unregister your SIM card.'],
  ),
  category('akun', 'account', ['Akun', 'Account'], ['Masuk, profil, dan bahasa.', 'Logging in, profile and language.']),
  category(
    'reward',
    'rewards',
    ['Reward', 'Rewards'],
    ['kCoin, level, dan undangan.', 'kCoin, levels and invitations.'],
  ),
  category('roaming', 'roaming', ['Roaming', 'Roaming'], ['Kelvo di luar negeri.', 'Kelvo abroad.']),
  category(
    'pengiriman',
    'delivery',
    ['Kiriman', 'Delivery'],
    ['Lacak kiriman, atau ambil sendiri.', 'Track a parcel, or pick it up.'],
  ),
  category(
    'keamanan',
    'safety',
    ['Keamanan', 'Safety'],
    ['Jaga akun dan nomormu.', 'Keep your account and number safe.'],
  ),
  category('hiburan', 'fun', ['Hiburan', 'Fun'], ['Komik, musik, dan kStamp.', 'Comics, music and kStamps.']),
];
