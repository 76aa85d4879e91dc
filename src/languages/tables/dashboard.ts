/*
 * Provides the wording for the home tabs, the remaining balance labels, the transaction and usage
 * history, and the inbox. Most of it is fixed labels, while the history and inbox entries carry
 * named slots in braces that stay in the string until other code replaces them. Several usage
 * entries also contain HTML tags, so they need a renderer that understands markup; a plain text
 * view would show the tags themselves.
 */
import type { TextTable } from '../entry';

/**
 * The usage sentences come in four variants, a call or an SMS paid by credit or by topping. Credit
 * variants need cost, topping variants need topping, and only calls need duration. Slots must be
 * filled by name, not position, because word order differs: the Indonesian call text starts with
 * duration, the English one with number. For an SMS at 10:00 with the topping "Chat", the English
 * ends "at 10:00 using the Chat topping". The inbox tab titles keep a space before count, so 3
 * gives "Updates 3" and an empty count leaves a trailing space. The remaining credit label exists
 * under both dashboard and latest; change both to keep them equal.
 */
export const dashboardTexts = {
  'dashboard.checkTrx': { id: 'Cek histori transaksi kamu', en: 'See your transaction history' },
  'dashboard.remainingCredits.title': { id: 'Sisa Pulsa', en: 'Credit Left' },
  'dashboard.tab.entertainment': { id: 'K-Tainment', en: 'K-Tainment' },
  'dashboard.tab.latest': { id: 'Updates', en: 'Updates' },
  'dashboard.tab.quota': { id: 'K-Plan', en: 'K-Plan' },
  'dashboard.empty.data': {
    id: 'Kamu belum punya kuota internet. Beli paket dulu, yuk!',
    en: "You don't have any data. Grab a package!",
  },
  'dashboard.empty.voice': {
    id: 'Kamu belum punya kuota nelpon. Tambah dulu, yuk!',
    en: "You don't have any call minutes. Add some!",
  },
  'dashboard.empty.addon': {
    id: 'Kamu belum punya topping. Pilih buat aplikasi favoritmu, yuk!',
    en: "You don't have any toppings. Pick one for your favorite app!",
  },

  'latest.funFromKelvo': { id: 'Yang Seru dari Kelvo', en: 'Fun from Kelvo' },
  'latest.newFromKelvo': { id: 'Yang Baru dari Kelvo', en: 'New from Kelvo' },
  'latest.remainingCredit': { id: 'Sisa Pulsa', en: 'Credit Left' },
  'latest.remainingQuota': { id: 'Sisa Kuota', en: 'Data Left' },

  'usagePlan.lastThreeTransaction': {
    id: 'Transaksi Terakhir ({totalTransaction})',
    en: 'Recent Transactions ({totalTransaction})',
  },
  'usagePlan.lastTransaction': { id: 'Transaksi Terakhir', en: 'Recent Transactions' },

  'lastUsageActivity.nav.title': { id: 'Aktivitas Terakhir', en: 'Recent Activity' },
  'lastUsageActivity.emptyState.title': {
    id: 'Ups, sepertinya kamu belum pernah melakukan panggilan atau SMS, nih…',
    en: "Oops, it looks like you've never made a call or SMS",
  },
  'lastUsageActivity.emptyState.subtitle': {
    id: 'Histori nelpon dan SMS kamu bakal muncul di sini.',
    en: 'Your calls and texts will show up here.',
  },
  'lastUsageActivity.tab.transaction': { id: 'Transaksi', en: 'Transactions' },
  'lastUsageActivity.tab.usage': { id: 'Pemakaian', en: 'Usage' },
  'lastUsageActivity.text.lastUpdate': { id: 'Terakhir Update: {date}', en: 'Last Updated: {date}' },
  'lastUsageActivity.text.refresh': { id: 'Tarik ke bawah buat memuat ulang', en: 'Pull down to refresh' },
  'lastUsageActivity.content.callWithCredit': {
    id: '<p>Telfon selama <b>{duration}</b> di jam <b>{time}</b> ke nomor <b>{number}</b> pake pulsa sebanyak <b>{cost}</b> </p>',
    en: '<p>You called <b>{number}</b> for <b>{duration}</b> at <b>{time}</b> using <b>{cost}</b> of your phone credits',
  },
  'lastUsageActivity.content.callWithTopping': {
    id: '<p>Telfon selama <b>{duration}</b> di jam <b>{time}</b> ke nomor <b>{number}</b> pake kuota topping <b>{topping}</b></p>',
    en: '<p>You called <b>{number}</b> for <b>{duration}</b> at <b>{time}</b> using the <b>{topping}</b> topping</p>',
  },
  'lastUsageActivity.content.SMSWithPulsa': {
    id: '<p>SMS ke nomor <b>{number}</b> di jam <b>{time}</b> pake pulsa sebanyak <b>{cost}</b></p>',
    en: '<p>You sent a text to <b>{number}</b> at <b>{time}</b> using <b>{cost}</b> of your phone credits</p>',
  },
  'lastUsageActivity.content.SMSWithTopping': {
    id: '<p>SMS ke nomor <b>{number}</b> di jam <b>{time}</b> pake kuota topping <b>{topping}</b></p>',
    en: '<p>You sent a text to <b>{number}</b> at <b>{time}</b> using the <b>{topping}</b> topping</p>',
  },

  'inbox.empty.updates': { id: 'Belum ada kabar baru buat kamu', en: 'No news for you yet' },
  'inbox.empty.transactions': { id: 'Gak ada pembayaran yang lagi ditunggu', en: 'No payment is waiting' },
  'inbox.nav.title': { id: 'Notifikasi', en: 'Notifications' },
  'inbox.tab.first': { id: 'Updates {count}', en: 'Updates {count}' },
  'inbox.tab.second': { id: 'Transaksi {count}', en: 'Transactions {count}' },
} satisfies TextTable;
