/*
 * Supplies the Indonesian and English wording for promo lists, campaigns and location-based
 * offers. It is one flat constant: a dotted key such as 'promo.title' is a single property name,
 * not a path into nested objects, and its value pairs an id text with an en text. The satisfies
 * check compares the table with TextTable at compile time yet keeps the exact key names in the
 * inferred type, which a plain type annotation would widen to those of TextTable. No code here
 * picks a language or fills in a value, so both are left to whatever reads the table.
 */
import type { TextTable } from '../entry';

/**
 * Tokens in braces are ordinary characters here, so {day} and {date} must be spelled alike in id
 * and en for one substitution to serve both. The validity text starts with a space and a bar
 * because it continues other text: with day 3 the Indonesian reads " | 3 Hari", and trimming it
 * would lose the gap. Phrases such as 'campaign.endDate' and 'lbo.section.locationDetected' stop
 * before their value and have no token, so the value has to be placed after them.
 * 'lbo.section.title' and 'lbo.section.titleRoduz' hold equal wording under separate keys; editing
 * one leaves the other unchanged.
 */
export const promotionsTexts = {
  'promo.title': { id: 'Promo Buat Kamu', en: 'Deals for You' },

  'promoForYou.tab.allPromo': { id: 'Semua Promo', en: 'All Promos' },
  'promoForYou.tab.used': { id: 'Udah Dipakai', en: 'Used' },
  'promoForYou.text.validity': { id: ' | {day} Hari', en: ' | {day} Day' },
  'promoForYou.text.expired': { id: 'Berlaku sampai {date}', en: 'Valid until {date}' },

  'campaign.endDate': { id: 'Berlangsung sampai', en: 'Available until' },
  'campaign.empty': {
    id: 'Lagi gak ada campaign. Cek lagi nanti, ya.',
    en: 'No campaigns right now. Check back soon.',
  },

  'btl.forYou': { id: 'Khusus untuk kamu', en: 'Especially for you' },

  'lbo.section.title': { id: 'Penawaran Di Sekitarmu', en: 'Promo Around You' },
  'lbo.section.titleReward': { id: 'Reward di Sekitarmu', en: 'Rewards Around You' },
  'lbo.section.titleRoduz': { id: 'Penawaran Di Sekitarmu', en: 'Promo Around You' },
  'lbo.section.locationPlaceholder': { id: 'Lokasimu', en: 'Your location' },
  'lbo.section.GpsInactive': { id: 'Lokasi tidak aktif.', en: 'Location is inactive.' },
  'lbo.section.locationDetected': { id: 'Kamu berada di', en: 'You are in' },
  'lbo.card.requestGpsPermission.title': { id: 'Aktifkan GPS mu yuk!', en: 'First, turn on your GPS :)' },
  'lbo.card.requestGpsPermission.desc': {
    id: 'Nyalakan GPS-mu buat temuin berbagai promo seru di sekitarmu',
    en: 'You have to turn on the GPS to find delightful promo around you',
  },
  'lbo.card.requestGpsPermission.cta': { id: 'Aktifkan GPS', en: 'Activate GPS' },
  'lbo.card.requestLocationPermission.title': { id: 'Aktifkan lokasimu yuk!', en: 'Turn on your location' },
  'lbo.card.requestLocationPermission.desc': {
    id: 'Aktifkan lokasimu buat temuin berbagai promo seru di sekitarmu',
    en: 'Turn on your location to find delightful promo around you!',
  },
  'lbo.card.requestLocationPermission.cta': { id: 'Aktifkan', en: 'Activate' },
  'lbo.card.emptyPromo.title': {
    id: 'Nantikan berbagai promo seru di lokasi sekitar kamu',
    en: 'Delightful Kelvo promo around you is coming really soon!',
  },
  'lbo.card.text.startFrom': { id: 'Mulai dari', en: 'From' },
  'lbo.popup.title': {
    id: 'Bakal ada promo seru dari Kelvo nih. Jangan ketinggalan!',
    en: 'A delightful promo from Kelvo for you is coming really soon!',
  },
  'lbo.popup.desc': {
    id: 'Aktivasi fitur lokasi di HP kamu buat temuin promo Kelvo di sekitar mu',
    en: 'Activate location feature to find Kelvo promo around you',
  },
  'lbo.popup.confirmButton': { id: 'Aktifkan', en: 'Activate' },
  'lbo.popup.cancelButton': { id: 'Nanti Deh', en: 'Later' },
  'lbo.popup.coverageAreaBoundary.title': {
    id: 'SIM Card ini cuma bisa diaktifkan di',
    en: 'This SIM Card can only be activated in',
  },
  'lbo.popup.coverageAreaBoundary.desc': {
    id: 'Pastikan kamu berada di area yang ditentukan ya buat aktivasi SIM Card nya.',
    en: 'Make sure you are in the designated area, to activate the SIM Card.',
  },
  'lbo.popup.pleaseActivateLocation.title': {
    id: 'Yuk aktifkan dulu pengaturan lokasi di HP kamu!',
    en: 'Enable location setting on your phone',
  },
  'lbo.popup.pleaseActivateLocation.desc': {
    id: 'Berikan akses deteksi lokasi di pengaturan HP kamu buat aktivasi SIM Card Kelvo',
    en: 'Enable location detection setting on your phone to activate Kelvo SIM Card',
  },
  'lbo.popup.openLocationSetting.title': {
    id: 'Oups, aktifkan dulu pengaturan lokasi di HP kamu ya',
    en: 'Oups, you need to enable location setting on your phone',
  },
  'lbo.popup.openLocationSetting.desc': {
    id: 'Berikan akses deteksi lokasi pada aplikasi Kelvo',
    en: 'Enable detection setting to access Kelvo',
  },
  'lbo.mockedPopup.title': {
    id: 'Oups, kamu terdeteksi menggunakan Fake GPS',
    en: 'Oups, you were detected using Fake GPS',
  },
  'lbo.mockedPopup.desc': {
    id: 'Yuk matiin dulu aplikasi/fitur Fake GPS kamu buat dapetin promo nya :)',
    en: 'Turn off your Fake GPS apps/feature to get the promo :)',
  },
  'lbo.mockedPopup.confirmButton': { id: 'Oke', en: 'Ok' },
  'lbo.button.activation.check': { id: 'Yuk, cek', en: "Let's check" },

  'lbp.navbar': { id: 'Promo Disekitar Kamu', en: 'Nearby Promotion' },
  'lbp.text.promoInYourCity': { id: 'Promo Khusus Di Kota Kamu', en: 'Special Promo In Your City' },
  'lbp.text.canBuyInCity': {
    id: 'Promo cuma bisa dibeli di lokasi yang ditentukan',
    en: 'Promo can only be purchased at the selected location',
  },
  'lbp.text.event': { id: 'Event Seru Kelvo Di Kota Kamu', en: 'Kelvo Event In Your City' },
  'lbp.popup.title': {
    id: 'Datang ke lokasi buat dapetin promo nya!',
    en: 'Go to the selected location to get the promo!',
  },
  'lbp.popup.desc': {
    id: 'Kamu harus berada di lokasi yang ditentukan buat dapetin promo nya',
    en: 'You must be on the selected location to get the promo',
  },
  'lbp.popup.confirmButton': { id: 'Arahkan Ke Lokasi', en: 'Navigate To Location' },
  'lbp.popup.backButton': { id: 'Kembali', en: 'Back' },
} satisfies TextTable;
