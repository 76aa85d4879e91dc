import type { TextTable } from '../entry';

export const pickupTexts = {
  'pickup.text.readyStock': { id: 'Stok Tersedia', en: 'Ready Stock' },
  'pickup.text.open': { id: 'Buka', en: 'Open' },
  'pickup.text.close': { id: 'Tutup', en: 'Close' },
  'pickup.latlong': { id: 'Latitude, Longitude', en: 'Latitude, Longitude' },
  'pickup.location': { id: 'Lokasi: {location}', en: 'Location: {location}' },

  'filterPickup.title': { id: 'Filter Tempat', en: 'Spot Filters' },
  'filterPickup.readyStock': { id: 'Tersedia', en: 'Ready Stock' },
  'filterPickup.preorder': { id: 'Siap Diambil', en: 'Ready to Pickup' },
  'filterPickup.indomaret': { id: 'Indomaret', en: 'Indomaret' },
  'filterPickup.alfamart': { id: 'Alfamart', en: 'Alfamart' },
  'filterPickup.booth': { id: 'Booth', en: 'Booth' },
  'filterPickup.nearest': { id: 'Jarak Terdekat', en: 'Nearest' },
  'filterPickup.button': { id: 'Terapkan', en: 'Apply' },
  'filterPickup.all': { id: 'Semua', en: 'All' },

  'pickupIndomaret.maxPickupReadyStock': {
    id: 'Maksimal diambil 10 hari dari tanggal pemesanan {date}',
    en: 'Maximum 10 days taken from order date {date}',
  },
  'pickupIndomaret.maxPickup': {
    id: 'Maksimal diambil 10 hari dari tanggal yang tertera {date}',
    en: 'Pick up your SIM max 10 days after the listed date {date}',
  },
  'pickupIndomaret.maxPickupPIN': {
    id: 'Maksimal diambil 10 hari dari {date}',
    en: 'Pick up your SIM max 10 days after {date}',
  },
  'pickupIndomaret.awbShipping': { id: 'Nomor AWB ', en: 'No AWB ' },
  'pickupIndomaret.readyStock': { id: 'Stok Tersedia', en: 'Ready Stock' },
  'pickupIndomaret.readyToPickup': { id: 'Siap Diambil dalam {name} hari', en: 'Ready For Pickup in {name} days' },
  'pickupIndomaret.popupAgreement.title': {
    id: 'Kamu bisa ambil SIM Kelvo kamu di Indomaret ini {name} hari setelah kamu sukses melakukan pembayaran.',
    en: 'You can pick up Kelvo SIM Card at this Indomaret {name} day after you make a payment',
  },
  'pickupIndomaret.popupAgreement.titleSoon': {
    id: 'Kamu bisa ambil SIM Kelvo kamu di Indomaret ini beberapa hari setelah kamu sukses melakukan pembayaran.',
    en: 'You can pick up your Kelvo SIM at this Indomaret a few days after you pay.',
  },
  'pickupIndomaret.popupAgreement.desc': { id: 'Saya setuju', en: 'I agree' },
  'pickupIndomaret.indomaretPreorder.successPayment': {
    id: 'Hore, pembayaran berhasil! SIM Card kamu lagi kami siapkan.',
    en: "Hurray, payment received! We're getting your SIM card ready.",
  },
  'pickupIndomaret.indomaretPreorder.successPaymentPreOrder': {
    id: 'Hore, pembayaran berhasil! Ambil SIM kamu di Indomaret setelah kode pengambilan muncul.',
    en: 'Hurray, payment received! Pick up your SIM at Indomaret once your pickup code appears.',
  },
  'pickupIndomaret.indomaretPreorder.successPaymentPIN': {
    id: 'Selamat {name}, SIM kamu sudah siap diambil',
    en: 'Congratulations {name}, your SIM is ready to be taken',
  },
  'pickupIndomaret.indomaretPreorder.successPaymentPINPreOrder': {
    id: 'Hore, pembayaran berhasil! Ambil SIM kamu di Indomaret.',
    en: 'Hurray, payment received! Pick up your SIM at Indomaret.',
  },
  'pickupIndomaret.indomaretPreorder.pickupSim': { id: 'Ambil SIM di Indomaret', en: 'Pick up your SIM at Indomaret' },
  'pickupIndomaret.indomaretPreorder.codeSoon': {
    id: 'Kode pengambilanmu segera muncul di sini',
    en: 'Your pickup code will appear here soon',
  },
  'pickupIndomaret.indomaretPreorder.waitingCode': {
    id: 'Akan tersedia pada {date}',
    en: 'Will be available on {date}',
  },

  'pickupAlfamart.maxPickupReadyStock': {
    id: 'Maksimal diambil 3 hari dari tanggal pemesanan',
    en: 'Maximum 3 days taken from order date',
  },
  'pickupAlfamart.maxPickup': {
    id: 'Maksimal diambil 3 hari dari tanggal yang tertera',
    en: 'Pick up your SIM max 3 days after the listed date.',
  },
  'pickupAlfamart.maxPickupPIN': {
    id: 'Maksimal diambil 3 hari dari {date}',
    en: 'Pick up your SIM max 3 days after {date}',
  },
  'pickupAlfamart.awbShipping': { id: 'Nomor AWB: {awb}', en: 'No AWB: {awb}' },
  'pickupAlfamart.readyStock': { id: 'Stok Tersedia', en: 'Ready Stock' },
  'pickupAlfamart.readyToPickup': { id: 'Siap Diambil dalam {name} hari', en: 'Ready For Pickup in {name} days' },
  'pickupAlfamart.popupAgreement.title': {
    id: 'Kamu bisa ambil SIM Kelvo kamu di Alfamart ini {name} hari setelah kamu sukses melakukan pembayaran.',
    en: 'You can pick up Kelvo SIM Card at this Alfamart {name} day after you make a payment',
  },
  'pickupAlfamart.popupAgreement.titleSoon': {
    id: 'Kamu bisa ambil SIM Kelvo kamu di Alfamart ini beberapa hari setelah kamu sukses melakukan pembayaran.',
    en: 'You can pick up your Kelvo SIM at this Alfamart a few days after you pay.',
  },
  'pickupAlfamart.popupAgreement.desc': { id: 'Saya setuju', en: 'I agree' },
  'pickupAlfamart.alfamartPreorder.successPayment': {
    id: 'Hore, pembayaran berhasil! SIM Card kamu lagi kami siapkan.',
    en: "Hurray, payment received! We're getting your SIM card ready.",
  },
  'pickupAlfamart.alfamartPreorder.successPaymentPreOrder': {
    id: 'Hore, pembayaran berhasil! Ambil SIM kamu di Alfamart setelah kode pengambilan muncul.',
    en: 'Hurray! Your Payment has been successfull. Pick Up at Alfamart when the pick up PIN is available.',
  },
  'pickupAlfamart.alfamartPreorder.successPaymentPIN': {
    id: 'Selamat {name}, SIM kamu sudah siap diambil',
    en: 'Congratulations {name}, your SIM is ready to be taken',
  },
  'pickupAlfamart.alfamartPreorder.successPaymentPINPreOrder': {
    id: 'Hore, pembayaran berhasil! Ambil SIM kamu di Alfamart.',
    en: 'Hurray! Your payment has been successful. Pick Up your SIM at Alfamart',
  },
  'pickupAlfamart.alfamartPreorder.pickupSim': { id: 'Ambil SIM di Alfamart', en: 'Pick up your SIM at Alfamart' },
  'pickupAlfamart.alfamartPreorder.waitingCode': { id: 'Akan tersedia pada {date}', en: 'Will be available on {date}' },
} satisfies TextTable;
