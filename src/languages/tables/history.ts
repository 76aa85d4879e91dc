/*
 * Holds the Indonesian (`id`) and English (`en`) wording for the transaction history and, under
 * the `historyKcoin.` prefix, the kCoin history. The code has no logic of its own: the table is
 * plain data that `texts` in index.ts spreads into one flat object, where a full key such as
 * `history.text.in` picks the entry. Because the merge is flat, the prefixes are what keeps this
 * table's entries apart from the others. The spread there comes before those of join, loyalty and
 * payment, so a key repeated in one of them would replace the entry here without an error.
 */
import type { TextTable } from '../entry';

/**
 * Words in braces mark where values go, and each entry uses the same names in both languages, so a
 * renamed placeholder has to change in `id`, `en` and the calling code together. The names differ
 * between similar entries: `history.text.lastMonth` takes `{months}`, while
 * `history.text.totalTrxInMonth` and `historyKcoin.totalCoinInMonth` take `{month}`. With total 5
 * and month 3, the former of those two reads "5 transaksi dalam 3 bulan terakhir".
 * `historyKcoin.text.last3Month` has its 3 written into the text, so it doesn't follow a changed
 * period. The spaces around " dalam " separate it from neighbouring text and must survive
 * trimming.
 */
export const historyTexts = {
  'history.label.ETA': { id: 'Estimasi Tiba {ETADate}', en: 'ETA {ETADate}' },
  'history.text.totalTrx': { id: '{total} transaksi', en: '{total} transactions' },
  'history.text.in': { id: ' dalam ', en: ' in ' },
  'history.text.lastMonth': { id: '{months} bulan terakhir', en: '{months} last months' },
  'history.text.notAvailable': {
    id: 'Pilihan kuota ini sudah tidak tersedia atau tidak bisa dibeli lagi',
    en: 'This quota option is no longer available or cannot be repurchased',
  },
  'history.text.noLoadMore': { id: 'Oups, udah mentok!', en: "Oups, you've reached the end of the page" },
  'history.text.totalTrxInMonth': {
    id: '{total} transaksi dalam {month} bulan terakhir',
    en: '{total} transactions in {month} last months',
  },
  'history.text.otherPackage': { id: '+{total} Paket', en: '+{total} Package' },
  'history.text.paymentRefund': { id: 'Danamu akan segera dikembalikan', en: 'Your payment will be refunded shortly' },
  'history.text.alert.success.title': {
    id: 'Yeay, bonus paket data kamu sudah aktif!',
    en: 'Your data package and bonus have been activated!',
  },
  'history.text.alert.success.desc': {
    id: 'Paket data kamu sudah aktif sejak tanggal transaksi berhasil',
    en: 'Your data package has been active since the successful transaction date',
  },
  'history.text.alert.failed.title': {
    id: 'Transaksi dibatalkan oleh sistem',
    en: 'Transaction has been canceled by system',
  },
  'history.text.alert.failed.desc': {
    id: 'Danamu akan segera dikembalikan',
    en: 'Your payment will be refunded shortly',
  },

  'historyKcoin.navbar': { id: 'Histori kCoin', en: 'kCoin History' },
  'historyKcoin.totalCoinInMonth': {
    id: 'Ada {total} dalam {month} bulan terakhir',
    en: 'There is {total} in {month} last months',
  },
  'historyKcoin.text.remainingKcoin': { id: 'Sisa kCoin', en: 'Remaining kCoin' },
  'historyKcoin.text.emptyAll': {
    id: 'Belum ada history kCoin nih. Yuk tingkatin transaksi Kelvo kamu buat kumpulin kCoin-nya!',
    en: 'No kCoin history yet. Make more Kelvo transactions to collect kCoin!',
  },
  'historyKcoin.text.emptySpent': {
    id: 'Kamu belum pernah pakai kCoin. Yuk tukerin kCoin dengan berbagai rewards dari Kelvo!',
    en: 'You have never used kCoin. Exchange kCoin with rewards from Kelvo!',
  },
  'historyKcoin.text.last3Month': { id: '3 bulan terakhir', en: '3 months' },
  'historyKcoin.chipLabel.all': { id: 'Semua', en: 'All' },
  'historyKcoin.chipLabel.earning': { id: 'Didapat', en: 'Earned' },
  'historyKcoin.chipLabel.spending': { id: 'Dipakai', en: 'Spent' },
  'historyKcoin.button.buyMore': { id: 'Beli Paket', en: 'Buy a Package' },
  'historyKcoin.button.checkReward': { id: 'Lihat Reward', en: 'See Rewards' },
} satisfies TextTable;
