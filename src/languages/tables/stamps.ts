/*
 * Holds the wording for the kStamp screens and the referral screens, keyed by a dotted name. Every
 * entry carries an Indonesian text under `id` and an English one under `en`, so a lookup needs a
 * key and a language. The object is plain data with no logic: words in braces are slots that stay
 * in the text as written until other code replaces them. The kStamp keys cover stock labels, the
 * exchange pop-ups and the daily missions, and the referral keys cover the statistics and the
 * steps for inviting a friend.
 */
import type { TextTable } from '../entry';

/**
 * A slot must be spelled the same in `id` and `en`, since one set of values has to serve both:
 * with 7 for `stockLeft`, the texts read "Sisa 7 Stok" and "7 Stock Left". Labels such as
 * `kStamp.history.expiredDate` end in a space because a value is meant to follow, so trimming them
 * would glue the two together. The 100 kCoin and the 5 working days are fixed words that no
 * parameter changes. `satisfies` checks the shape yet keeps the exact keys in the inferred type,
 * where an annotation would replace that type with the declared one.
 */
export const stampsTexts = {
  'kStamp.emptyState': {
    id: 'Belum ada history kStamp nih. Yuk selesaiin misi harian kStamp kamu buat kumpulin kStamp-nya!',
    en: "There is no history kStamp yet. Let's complete your Stamp's daily mission to collect the kStamp!",
  },
  'kStamp.endText': { id: 'Ooopss.. Sudah Mentok', en: 'Everything is loaded' },
  'kStamp.stockLimited': { id: 'Sisa {stockLeft} Stok', en: '{stockLeft} Stock Left' },
  'kStamp.stockCollabs': { id: 'Sisa {stockLeftCollabs} Stok', en: '{stockLeftCollabs} Stock Left' },
  'kStamp.maxKstamp': { id: 'Max. {maxStamp} kStamp/Hari', en: 'Max. {maxStamp} kStamp/Day' },
  'kStamp.history.expiredDate': { id: 'Berlaku Sampai: ', en: 'Valid until: ' },
  'kStamp.coming_soon.title': { id: 'Eits, item ini belom bisa ditukar..', en: 'Eits, item ini belom bisa ditukar..' },
  'kStamp.coming_soon.desc': {
    id: 'Tunggu tanggal main nya ya buat tukar kStamp dengan item ini!',
    en: 'Tunggu tanggal main nya ya buat tukar kStamp dengan item ini!',
  },
  'kStamp.coming_soon.button': { id: 'Mengerti', en: 'Mengerti' },
  'kStamp.headerCard.limited.parent': { id: 'Spesial Limited Item 🔥', en: 'Special Limited Item 🔥' },
  'kStamp.PopUpKstamp.title': {
    id: 'Yakin mau tukar dengan barang ini?',
    en: 'Are you sure you want to trade this item?',
  },
  'kStamp.PopUpKstamp.check': {
    id: 'Saya mengerti dan menyetujui syarat & ketentuan',
    en: 'I understand and agree to the terms & conditions',
  },
  'kStamp.PopUpKstamp.balance': { id: 'kStamp Saya: ', en: 'My kStamp: ' },
  'kStamp.PopUpKstamp.terms': { id: 'Kamu belum dapat menukarkan barang ini', en: 'You cannot trade this item yet' },
  'kStamp.PopUpSuccessTrade.title': {
    id: 'Yeay! Kamu berhasil menukarkan kStamp',
    en: 'Yeay! You have successfully redeemed kStamp',
  },
  'kStamp.PopUpSuccessTrade.desc': {
    id: 'Tim Kelvo akan menghubungi kamu via Email/WhatsApp untuk proses pengiriman item yang berhasil kamu tukar dalam waktu max. 5 Hari kerja',
    en: 'The Kelvo team will contact you via Email/WhatsApp for the process delivery of items that you have successfully trade within max. 5 days Work',
  },
  'kStamp.PopUpSuccessTrade.button': { id: 'Lihat History', en: 'See History' },
  'kStamp.PopUpFailedTrade.title': { id: 'Yah kamu keburu kehabisan', en: "Sorry, You're running out" },
  'kStamp.PopUpFailedTrade.desc': {
    id: 'Maaf ya item yang kamu pilih ternyata keburu habis, tapi jangan khawatir masih banyak item menarik lain yang bisa kamu tukar!',
    en: "Sorry, the item you chose turned out to be running out in a hurry, but don't worry, there are still many other interesting items that you can exchange!",
  },
  'kStamp.PopUpFailedTrade.button': { id: 'Lihat Item Lainnya', en: 'See Other Items' },
  'kStamp.PopUpInsufficient.title': {
    id: 'Kamu harus memiliki 100 kCoin untuk menukarkan item',
    en: 'You must have 100 kCoin to redeem the item',
  },
  'kStamp.PopUpInsufficient.balance': { id: 'kStamp Saya: {kStampBalance}', en: 'My kStamp: {kStampBalance}' },
  'kStamp.PopUpInsufficient.terms': { id: 'kCoin kamu sudah mencukupi', en: 'You have enough kCoins' },
  'kStamp.PopUpInsufficient.termsInsufficient': {
    id: 'kCoin kamu masih belum mencukupi',
    en: 'Your kCoin is still not enough',
  },
  'kStamp.popup_mission.discover.title': {
    id: 'Yeay! Kamu berhasil menyelesaikan misi harian baca Discover',
    en: 'Yeay! Kamu berhasil menyelesaikan misi harian baca Discover',
  },
  'kStamp.popup_mission.mixtape.title': {
    id: 'Yeay! Kamu berhasil menyelesaikan misi harian dengerin Audio Play',
    en: 'Yeay! Kamu berhasil menyelesaikan misi harian dengerin Audio Play',
  },
  'kStamp.popup_mission.space.title': {
    id: 'Yeay! Kamu berhasil menyelesaikan misi harian baca Thread',
    en: 'Yeay! Kamu berhasil menyelesaikan misi harian baca Thread',
  },
  'kStamp.popup_mission.games.title': {
    id: 'Yeay! Kamu berhasil menyelesaikan misi harian main Mini Games',
    en: 'Yeay! Kamu berhasil menyelesaikan misi harian main Mini Games',
  },
  'kStamp.popup_mission.complete.title': {
    id: 'Yeay! Kamu berhasil menyelesaikan misi harian kTainment',
    en: 'Yeay! Kamu berhasil menyelesaikan misi harian kTainment',
  },
  'kStamp.popup_mission.complete.desc': {
    id: 'Selamat kamu berhasil penuhi target kStamp hari ini! Yuk coba tuker merchandise-nya',
    en: 'Selamat kamu berhasil penuhi target kStamp hari ini! Yuk coba tuker merchandise-nya',
  },

  'referral.statistic.period': { id: 'Periode {start} - {end}', en: 'Period of {start} - {end}' },
  'referral.statistic.emptyState': {
    id: 'Belum ada histori. Yuk bagikan referal sekarang ke teman kamu!',
    en: 'No history yet. Share your referral to your friends now!',
  },
  'referral.howToWorks.step1.desc': {
    id: 'Klik foto profile di pojok kiri atas aplikasi, klik “Ajak Teman”, lalu bagikan link referal ke temen kamu via social media',
    en: "Click profile picture in the upper left corner of app, click 'Invite Friends', then share the referral link to your friends via social media",
  },
  'referral.howToWorks.step3.desc': {
    id: 'Pastiin temen kamu aktivasi SIM card buat dapetin {bonus} buat kamu dan temen kamu',
    en: 'Make sure your friend activate the SIM card to get the {bonus} for you and your friend',
  },
} satisfies TextTable;
