/*
 * Supplies the two-language wording for browsing and buying: the product list, package filters,
 * topping selection, flash sales and the merchandise shop. Each entry pairs an id and an en string
 * under a flat dotted key, and the part before the first dot groups the entries by feature. The
 * dots are just characters in the key, not nesting, so a lookup needs the whole string. Some
 * messages are split over several keys and read properly only when shown together, which makes the
 * spaces at their edges part of the wording.
 */
import type { TextTable } from '../entry';

/**
 * The address alert is cut so its last words can stand apart: alertSubtitle ends in a space, and
 * adding alertCta gives "please click here!". In the cart confirmation, buttonPrimary carries the
 * wording that puts the change off and buttonSecondary the one that agrees to replace the item, so
 * wire handlers by meaning, not by rank. Numbers such as the 10 minute reminder and 1 item per
 * transaction are fixed text; if those rules change, edit both languages. soldOut.linkDesc and
 * gone.desc share their wording but are separate keys, so changing one leaves the other. With
 * remaining 5, the stock label reads "5 stock left".
 */
export const catalogueTexts = {
  'roduzSelectProducts.popupProductError.title': {
    id: 'Tidak dapat memuat katalog produk',
    en: "Cannot load product's catalog",
  },
  'roduzSelectProducts.popupProductError.desc': {
    id: 'Ooops... ada produk yang ngga bisa kita tampilin nih!, coba beberapa saat lagi ya...',
    en: "Cannot load product's catalog, please try again",
  },
  'roduzSelectProducts.button.reload': { id: 'Coba Lagi', en: 'Reload' },

  'catalogue.nothingOnSale': {
    id: 'Lagi gak ada yang dijual di sini. Cek lagi nanti, ya.',
    en: 'Nothing is on sale here right now. Check again later.',
  },
  'catalogue.gone.title': { id: 'Yang ini udah gak dijual', en: 'This is no longer sold' },
  'catalogue.gone.desc': {
    id: 'Masih ada pilihan lain buat kamu, kok.',
    en: 'Have a look at what else there is.',
  },

  'filterPackage.button.all': { id: 'Semua', en: 'All' },
  'filterPackage.button.daily': { id: 'Harian', en: 'Daily' },
  'filterPackage.button.weekly': { id: 'Mingguan', en: 'Weekly' },
  'filterPackage.button.monthly': { id: 'Bulanan', en: 'Monthly' },

  'listTopping.text.title': { id: 'Atur topping favoritmu', en: 'Pick your favorite toppings' },
  'listTopping.text.favoriteTopping': { id: 'Topping Favorit', en: 'Favorite Toppings' },
  'listTopping.text.otherTopping': { id: 'Topping Lainnya', en: 'Other Toppings' },
  'listTopping.button.edit': { id: 'Edit', en: 'Edit' },
  'listTopping.button.save': { id: 'Simpan', en: 'Save' },

  'flashsale.runOutSoon': { id: 'Segera Habis', en: 'Few Stock Left' },
  'flashsale.available': { id: 'Masih Tersedia', en: 'Still Available' },
  'flashsale.onDemand': { id: 'Lagi Diburu!', en: 'In High Demand!' },
  'flashsale.remaining': { id: 'Sisa {remaining} Stok', en: '{remaining} stock left' },
  'flashsale.justForLuckyPeople': { id: 'Hanya untuk {amount} orang beruntung', en: 'Only for {amount} lucky people' },
  'flashsale.rememberMe': { id: 'Ingatkan saya', en: 'Remind me' },
  'flashsale.willReminded': { id: 'Pengingat Aktif', en: 'Reminder On' },
  'flashsale.soldOut': { id: 'Stok Habis', en: 'Out of Stock' },
  'flashsale.addOnNote': {
    id: 'Topping Flash Sale cuma tersedia selama stok masih ada',
    en: 'Flash Sale toppings are only available while stock lasts',
  },
  'flashsale.emptyState': {
    id: 'Maaf produk tidak tersedia, tarik untuk memuat ulang',
    en: 'Sorry the product is not available, please pull to reload',
  },
  'flashsale.counterType.startedIn': { id: 'Dimulai dalam', en: 'Starts in' },
  'flashsale.counterType.endedIn': { id: 'Berakhir dalam', en: 'Ends in' },
  'flashsale.button.see': { id: 'Lihat', en: 'View' },
  'flashsale.button.okay': { id: 'Oke', en: 'OK' },
  'flashsale.button.addToCalendar': { id: 'Tambah ke Kalender', en: 'Add to Calendar' },
  'flashsale.button.changePackage': { id: 'Pilih Kuota Lain', en: 'Choose Another Quota' },
  'flashsale.button.continuePay': { id: 'Lanjut Bayar Paket', en: 'Continue to Pay Packages' },
  'flashsale.popupReminder.title': {
    id: 'Yeay, pengingatpromo Flash Sale udah dibuat!',
    en: 'Flash Sale promo reminder has been made!',
  },
  'flashsale.popupReminder.desc': {
    id: 'Kamu bakal dapet notifikasi pengingat 10 menit sebelum Flash Sale dimulai. Tambahkan pengingat ke kalender device mu juga ya',
    en: 'You will get a reminder notification 10 minutes before the Flash Sale starts. Add the reminder to your device calendar now',
  },
  'flashsale.popupSoldOut.title': {
    id: 'Oups, stok kuota yang kamu pilih habis :(',
    en: 'Oups, the chosen quota is running out :(',
  },
  'flashsale.popupSoldOut.desc': {
    id: 'Pilih kuota lain yang masih tersedia yuk!',
    en: 'You can choose another available quota',
  },
  'flashsale.popupTimeUp.title': { id: 'Wah, Promo Flash Sales udah selesai :(', en: 'OMG, Flash Sale promo is over!' },
  'flashsale.popupTimeUp.desc': {
    id: 'Kamu udah ga bia lanjutin pembayaran pesanan dari promo ini ya',
    en: 'You can not continue the payment for the order made from this promo',
  },
  'flashsale.popupTimeUp.button': { id: 'Beli Kuota Lain', en: 'Choose Other Quota' },

  'nontelco.navbar': { id: 'Merchandise', en: 'Merchandise' },
  'nontelco.emptyStateTitle': {
    id: 'Oups, gak ada produk yang sesuai dari filter ini',
    en: 'Oups, there is no available product for this filter',
  },
  'nontelco.emptyStateDesc': {
    id: 'Coba pilihan filter lain atau reset filter',
    en: 'Try using another filter or reset the filter',
  },
  'nontelco.reset': { id: 'Reset Filter', en: 'Reset Filter' },
  'nontelco.variant': { id: 'Varian', en: 'Variant' },
  'nontelco.chooseVariantProduct': { id: 'Pilih varian produk', en: 'Choose product variant' },
  'nontelco.suggestionPackage': { id: 'Kamu Mungkin Juga Suka', en: 'You Might Also Like' },
  'nontelco.title.trackOrder': { id: 'Lacak Barang Kamu', en: 'Track Your Order' },
  'nontelco.title.orderId': { id: 'ID Pesanan', en: 'Order ID' },
  'nontelco.basket.title': { id: 'Barang', en: 'Merchandise' },
  'nontelco.soldOut.label': { id: 'Stok habis', en: 'Out of stock' },
  'nontelco.soldOut.linkTitle': { id: 'Barang ini lagi habis', en: 'This item is sold out' },
  'nontelco.soldOut.linkDesc': {
    id: 'Masih ada barang lain yang bisa kamu pilih, kok.',
    en: 'Have a look at the other items in the shop.',
  },
  'nontelco.gone.title': { id: 'Barang ini udah gak dijual', en: 'This item is no longer sold' },
  'nontelco.gone.desc': {
    id: 'Masih ada barang lain yang bisa kamu pilih, kok.',
    en: 'Have a look at the other items in the shop.',
  },
  'nontelco.gone.fromCart': {
    id: 'Jadi kami keluarkan dari keranjang kamu.',
    en: "So we've taken it out of your cart.",
  },
  'nontelco.soldOut.title': {
    id: 'Oups, ada item yang gak bisa diproses.',
    en: 'Oops, there is an item that cannot be processed.',
  },
  'nontelco.soldOut.cta': { id: 'Cek Item', en: 'Check Item' },
  'nontelco.deeplink.list': {
    id: 'Ada produk menarik dari Kelvo nih! Klik disini {link} atau langsung cek di aplikasi Kelvo 💙🧡💚',
    en: 'Special offer for you from Kelvo! Click here {link} or check your Kelvo apps now 💙🧡💚',
  },
  'nontelco.deeplink.detail': {
    id: 'Ada Paket Data menarik nih di Kelvo! Coba klik {link} atau langsung cek di aplikasi Kelvo 💙🧡💚',
    en: 'Special quota offer for you from Kelvo! Click here {link} or check your Kelvo apps now 💙🧡💚',
  },
  'nontelco.popup.confirmation.title': {
    id: 'Apakah kamu ingin mengganti item di keranjang kamu?',
    en: 'Do you want to replace an item in your cart?',
  },
  'nontelco.popup.confirmation.desc': {
    id: 'Sudah ada item lain di Keranjang, saat ini hanya dapat membeli 1 merchandise item/transaksi.',
    en: 'There are already other items in the Cart, currently you can only purchase 1 merchandise item/transaction.',
  },
  'nontelco.popup.confirmation.buttonPrimary': { id: 'Nanti Aja', en: 'Nanti Aja' },
  'nontelco.popup.confirmation.buttonSecondary': { id: 'Oke, Ganti', en: 'Oke, Ganti' },
  'nontelco.address.alertTitle': { id: 'Lengkapi alamat kamu', en: 'Add your address' },
  'nontelco.address.alertSubtitle': {
    id: 'Alamat akan digunakan untuk pengiriman produk bundling, Yuk ',
    en: 'The address can be used to send bundling products, please ',
  },
  'nontelco.address.alertCta': { id: 'klik disini!', en: 'click here!' },
  'nontelco.button.trackOrderButton': { id: 'Lacak Paket', en: 'Track Order' },
} satisfies TextTable;
