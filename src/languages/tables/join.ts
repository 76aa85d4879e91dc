/*
 * Supplies the two-language wording for choosing a package, basket, delivery and SIM activation,
 * with `roduz.` opening every key. The first entries are single labels and delivery messages,
 * while those under `roduz.legacy.` come as `title` and `desc` pairs, one pair for each
 * activation, session or ticket outcome. index.ts spreads the table into the shared `texts` object
 * after history and before loyalty, so the full key is the only link between an entry and the code
 * that shows it. Renaming a key therefore means changing its users as well.
 */
import type { TextTable } from '../entry';

/**
 * `satisfies` checks the entries against `TextTable` yet leaves the constant its own inferred
 * type, so the exact keys carry on into `texts`; a plain annotation would give it the type
 * `TextTable` instead. Four legacy pairs, `failedActivation`, `expiredSim`, `failedSim` and
 * `failedSystem`, share one title, so only `desc` tells the user whether to exchange the card,
 * contact support or try again. Keep each `desc` with its own title key. `{validity}` must bring
 * its unit: "30 hari" gives "Masa berlaku 30 hari". The `\n` breaks in `ktpError.desc` collapse to
 * spaces in HTML unless the styling preserves them.
 */
export const joinTexts = {
  'roduz.choosePackages.validity': { id: 'Masa berlaku {validity}', en: 'Valid for {validity}' },
  'roduz.addon.optional': { id: ' (Opsional)', en: ' (Optional)' },
  'roduz.basket.delivery': { id: 'Pengiriman {type}', en: 'Delivery {type}' },
  'roduz.basket.simCard': { id: 'SIM Card - {msisdn}', en: 'SIM Card - {msisdn}' },
  'roduz.delivery.popupEmptyTitle': { id: 'Isi alamat pengiriman dulu ya!', en: 'Fill your delivery address' },
  'roduz.delivery.popupEmptyDesc': {
    id: 'Pastikan data pengiriman yang kamu isi sudah benar biar gak ada kendala saat pengiriman :)',
    en: 'Make sure you input correct delivery address to avoid problems during delivery :)',
  },
  'roduz.delivery.pickupEmpty': {
    id: 'Mohon maaf, lagi ada kendala nih. Kamu bisa ganti jadi metode dikirim/delivery',
    en: 'Something went wrong. You can change to delivery method',
  },
  'roduz.payment.maintenance': { id: 'Dalam Perbaikan', en: 'Maintenance' },
  'roduz.legacy.failedActivation.title': {
    id: 'Oups, nomor ini gagal diaktivasi.',
    en: 'Oups, your number activation is failed.',
  },
  'roduz.legacy.failedActivation.desc': {
    id: 'Tukerin SIM card Kelvo kamu ke penjual konter/tempat kamu beli Kelvo yah!',
    en: 'Exchange your Kelvo SIM Card at the counter/place where you bought Kelvo!',
  },
  'roduz.legacy.refreshActivation.title': { id: 'Eits, sabar dulu ya..', en: 'Please wait..' },
  'roduz.legacy.refreshActivation.desc': {
    id: 'Kayaknya kita butuh waktu sedikit lagi buat memproses aktivasi SIM card kamu',
    en: 'We need a little more time to process your SIM Card activation :)',
  },
  'roduz.legacy.expiredSim.title': {
    id: 'Oups, nomor ini gagal diaktivasi.',
    en: 'Oups, your number activation is failed.',
  },
  'roduz.legacy.expiredSim.desc': {
    id: 'Nomor atau paket yang kamu miliki sudah expired. Tukerin SIM card Kelvo kamu ke penjual konter/tempat kamu beli Kelvo yah!',
    en: 'The number or package you have has expired. Exchange your Kelvo SIM Card at the counter/place where you bought Kelvo!',
  },
  'roduz.legacy.failedSim.title': {
    id: 'Oups, nomor ini gagal diaktivasi.',
    en: 'Oups, your number activation is failed.',
  },
  'roduz.legacy.failedSim.desc': {
    id: 'Nomor ini sudah tidak dapat diaktivasi. Yuk segera hubungi Miora!',
    en: 'This number can no longer be activated. Please contact Kelvo customer care immediately!',
  },
  'roduz.legacy.failedSystem.title': {
    id: 'Oups, nomor ini gagal diaktivasi.',
    en: 'Oups, your number activation is failed.',
  },
  'roduz.legacy.failedSystem.desc': {
    id: 'Sepertinya terjadi kesalahan pada sistem. Yuk coba lagi aktivasi nomor mu!',
    en: 'It seems like an error occurred in the system. Please try again',
  },
  'roduz.legacy.expiredToken.title': { id: 'Oups, sesi kamu sudah habis.', en: 'Oups, your session is over.' },
  'roduz.legacy.expiredToken.desc': {
    id: 'Sepertinya sesi kamu sudah habis nih. Yuk coba lagi untuk login ya!',
    en: 'It seems like your session is over. Please try to login again',
  },
  'roduz.legacy.ktpError.title': { id: 'Oups, terjadi kesalahan', en: 'Oops, something went wrong' },
  'roduz.legacy.ktpError.desc': {
    id: 'Kesalahan yang mungkin terjadi : \n•  Nomor KTP/Nomor KK yang kamu masukan tidak valid. \n•  Nomor KTP udah dipakai 3 SIM Card Kelvo /Solvara Prabayar. \n Yuk, cek data kamu!',
    en: 'Kesalahan yang mungkin terjadi : Nomor KTP/Nomor KK yang kamu masukan tidak valid. Nomor KTP udah dipakai 3 SIM Card Kelvo /Solvara Prabayar. Yuk, cek data kamu!',
  },
  'roduz.legacy.checkTicketStatus.title': { id: 'Eits, sabar dulu ya', en: 'Oups, you have a ticket' },
  'roduz.legacy.checkTicketStatus.desc': {
    id: 'Saat ini kita sedang memproses laporan permasalahan kamu. Yuk segera cek tiket mu!',
    en: 'Currently we are processing your report. Please check out your ticket',
  },
} satisfies TextTable;
