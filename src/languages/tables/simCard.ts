/*
 * Provides the Indonesian and English wording for replacing a lost or damaged SIM card, from the
 * identity form and photo guides through the request's status and the way of collecting the card
 * to its activation. A few messages on registration, saved identity numbers and mobile network use
 * close the table. It holds data only: which message fits a given state is decided by the reader
 * of the table, so the key suffixes, such as waiting, success and fail, are what tell the states
 * apart. The lines shown together at one step are separate entries, usually a title with a
 * subtitle or description.
 */
import type { TextTable } from '../entry';

/**
 * Messages for the two store chains come in matching pairs, so a wording change to one usually
 * belongs in its twin. Their payment texts split four ways: plain says the card is being prepared,
 * PIN that it is ready, PINPreOrder to collect it, and PreOrder to wait for the pickup code first.
 * The 16-digit rule is written out separately for the serial number and the NIK, and editing it
 * changes no check. 'subtitleUnder12H' shows no time limit; that condition appears only in its
 * key. The guide steps end in .1 to .4, and that number is part of the key.
 */
export const simCardTexts = {
  'requestSimCard.activation.cameraDenied': {
    id: 'Izinkan Kelvo memakai kamera di pengaturan HP buat ambil foto.',
    en: "Allow Kelvo to use the camera in your phone's settings to take the photo.",
  },
  'requestSimCard.activation.labelInput': { id: 'Nomor Seri SIM Card', en: 'SIM Card Serial Number' },
  'requestSimCard.activation.noteInput': {
    id: '16 digit nomor seri di SIM Card baru kamu',
    en: 'The 16-digit serial number on your new SIM card',
  },
  'requestSimCard.activation.scanBarcode': {
    id: 'Arahkan kamera ke barcode di SIM Card kamu',
    en: 'Point the camera at the barcode on your SIM card',
  },
  'requestSimCard.activation.scanBarcodeDenied': {
    id: 'Izinkan Kelvo memakai kamera di pengaturan HP buat scan barcode.',
    en: "Allow Kelvo to use the camera in your phone's settings to scan the barcode.",
  },
  'requestSimCard.activation.scanBarcodeDeniedTitle': { id: 'Kami butuh akses kamera', en: 'We need your camera' },
  'requestSimCard.activation.title': {
    id: 'Scan atau ketik nomor seri SIM Card barumu',
    en: "Scan or type your new SIM card's serial number",
  },
  'requestSimCard.activeUser.agree': { id: 'Saya mengerti dan setuju', en: 'I understand and agree' },
  'requestSimCard.activeUser.btnContinue': { id: 'Lanjut', en: 'Continue' },
  'requestSimCard.activeUser.btnNoKtp': { id: 'Saya Gak Punya KTP', en: "I Don't Have a KTP" },
  'requestSimCard.activeUser.buyingPaused': {
    id: 'Begitu permintaanmu disetujui, kamu gak bisa beli apa pun dulu sampai SIM Card barumu aktif.',
    en: "Once your request is approved, you can't buy anything until your new SIM card is active.",
  },
  'requestSimCard.activeUser.changeSIM': { id: 'SIM Card hilang atau rusak?', en: 'Lost or damaged SIM card?' },
  'requestSimCard.activeUser.dataKTP': { id: 'Data KTP', en: 'ID Card (KTP) Details' },
  'requestSimCard.activeUser.disclaimer': { id: 'Pernyataan', en: 'Declaration' },
  'requestSimCard.activeUser.fotoKTP': { id: 'Foto KTP', en: 'Photo of Your KTP' },
  'requestSimCard.activeUser.fotoSelfie': { id: 'Selfie dengan KTP', en: 'Selfie with Your KTP' },
  'requestSimCard.activeUser.guideTakePictKTP': { id: 'Panduan Foto', en: 'How to Take the Photo' },
  'requestSimCard.activeUser.guideTakeSelfie': { id: 'Panduan Selfie dengan KTP', en: 'How to Take the Selfie' },
  'requestSimCard.activeUser.inputDocument': {
    id: 'Hai {name}, lengkapi data ini dulu, ya',
    en: 'Hi {name}, we need a few details first',
  },
  'requestSimCard.activeUser.noteDislaimer': {
    id: 'Data dan foto yang saya kirim benar milik saya, dan boleh dipakai Kelvo untuk memverifikasi penggantian SIM Card ini.',
    en: "The details and photos I'm sending are my own, and Kelvo may use them to verify this SIM card replacement.",
  },
  'requestSimCard.activeUser.notePhotoSim': {
    id: 'Foto SIM Card kamu yang rusak',
    en: 'Take a photo of your damaged SIM card',
  },
  'requestSimCard.activeUser.noteTakePictKPT': {
    id: 'Pastiin semua tulisan di KTP terbaca jelas',
    en: 'Make sure everything on the card is easy to read',
  },
  'requestSimCard.activeUser.noteTakePictSelfie': {
    id: 'Pastiin wajah dan KTP kamu terlihat jelas',
    en: 'Make sure your face and your KTP are both clear',
  },
  'requestSimCard.activeUser.notesInputKTP': {
    id: 'Pakai NIK yang terdaftar di nomor ini',
    en: 'Use the NIK you registered this number with',
  },
  'requestSimCard.activeUser.photoSim': { id: 'Foto SIM Card', en: 'Photo of Your SIM Card' },
  'requestSimCard.activeUser.radioBroken': { id: 'SIM Card rusak', en: "It's damaged" },
  'requestSimCard.activeUser.radioCaption': {
    id: 'Apa yang terjadi dengan SIM Card kamu?',
    en: 'What happened to your SIM card?',
  },
  'requestSimCard.activeUser.radioLost': { id: 'SIM Card hilang', en: "It's lost" },
  'requestSimCard.activeUser.reason': { id: 'Alasan Penggantian', en: 'Reason for Replacement' },
  'requestSimCard.activeUser.subTitleEntry': {
    id: 'Tenang, kartunya bisa diganti dan nomormu tetap sama. Siapkan KTP yang terdaftar di nomor ini, ya.',
    en: "Don't worry, you can get a new card and keep your number. You'll need the KTP you registered this number with.",
  },
  'requestSimCard.activeUser.subTitleNoKtp': {
    id: 'Kami perlu memastikan nomor ini benar punya kamu. Chat Miora buat cari cara lainnya, ya.',
    en: 'We need to be sure this number is yours. Chat with Miora to find another way.',
  },
  'requestSimCard.activeUser.takePict': { id: 'Ambil Foto', en: 'Take Photo' },
  'requestSimCard.activeUser.titleEntry': { id: 'Gak punya KTP?', en: "Don't have a KTP?" },
  'requestSimCard.activeUser.titleNIK': { id: 'NIK', en: 'ID Number (NIK)' },
  'requestSimCard.button.activateSimCard': { id: 'Aktifkan SIM Card', en: 'Activate SIM Card' },
  'requestSimCard.button.activation': { id: 'Aktifkan', en: 'Activate' },
  'requestSimCard.button.activeSimCard': { id: 'Aktifkan SIM Card', en: 'Activate SIM Card' },
  'requestSimCard.button.callCS': { id: 'Hubungi Kami', en: 'Contact Us' },
  'requestSimCard.button.chatMiora': { id: 'Chat Miora', en: 'Chat with Miora' },
  'requestSimCard.button.checkStatus': { id: 'Cek Status', en: 'Check Status' },
  'requestSimCard.button.confrimAndActivation': { id: 'Udah Sampai, Aktifkan', en: "It's Here, Activate" },
  'requestSimCard.button.detailPickup': { id: 'Detail Pengambilan', en: 'Pickup Details' },
  'requestSimCard.button.enterAddress': { id: 'Isi Alamat', en: 'Enter Address' },
  'requestSimCard.button.okay': { id: 'Oke', en: 'Okay' },
  'requestSimCard.button.requestNewSIMCard': { id: 'Minta SIM Card Baru', en: 'Request a New SIM Card' },
  'requestSimCard.button.scanQRCode': { id: 'Scan Barcode', en: 'Scan Barcode' },
  'requestSimCard.button.send': { id: 'Kirim', en: 'Send' },
  'requestSimCard.button.trackSimCard': { id: 'Lacak SIM Card', en: 'Track SIM Card' },
  'requestSimCard.checkProgressHere': { id: 'Pantau prosesnya di sini', en: 'Follow its progress here' },
  'requestSimCard.descPreActiveAlfamart': {
    id: 'Cek detail pesanan buat lihat lokasi dan kode pengambilannya.',
    en: "See your order for the store's address and your pickup code.",
  },
  'requestSimCard.descPreActiveIndomaret': {
    id: 'Cek detail pesanan buat lihat lokasi dan kode pengambilannya.',
    en: "See your order for the store's address and your pickup code.",
  },
  'requestSimCard.guideTakePhotoSIM': {
    id: 'Taruh SIM Card di permukaan datar yang terang. Pastiin seluruh kartu dan nomor serinya terlihat jelas.',
    en: 'Lay the SIM card on a flat, well-lit surface. Make sure the whole card and its serial number are clear.',
  },
  'requestSimCard.preActive': {
    id: 'Hai {name}, SIM Card kamu belum aktif. Aktifkan sekarang, yuk!',
    en: "Hi {name}, your SIM card isn't active yet. Let's activate it!",
  },
  'requestSimCard.preActiveAlfamart': {
    id: 'Hai {name}, SIM Card kamu belum diambil di Alfamart',
    en: 'Hi {name}, you still need to pick up your SIM card at Alfamart',
  },
  'requestSimCard.preActiveDelivery': {
    id: 'Hai {name}, SIM Card kamu lagi dalam perjalanan',
    en: 'Hi {name}, your SIM card is on its way',
  },
  'requestSimCard.preActiveIndomaret': {
    id: 'Hai {name}, SIM Card kamu belum diambil di Indomaret',
    en: 'Hi {name}, you still need to pick up your SIM card at Indomaret',
  },
  'requestSimCard.preActiveOnProgress': {
    id: 'Hai {name}, permintaan SIM Card barumu lagi kami proses',
    en: "Hi {name}, we're working on your new SIM card",
  },
  'requestSimCard.preActivePickUp': {
    id: 'Hai {name}, udah ambil SIM Card kamu? Aktifkan sekarang, yuk!',
    en: "Hi {name}, picked up your SIM card? Let's activate it!",
  },
  'requestSimCard.validationNIK': { id: 'NIK harus 16 digit angka', en: 'Your NIK must be 16 digits' },
  'requestSimCard.label.inProgress': { id: 'Dalam Proses', en: 'In Progress' },
  'requestSimCard.label.ticketNumber': { id: 'Nomor Tiket', en: 'Ticket Number' },
  'requestSimCard.maxRequestNewSIM.label': {
    id: 'Hai {name}, SIM Card {applicationName} barumu udah kamu minta. Hubungi kami buat lacak atau aktifkan, ya.',
    en: "Hi {name}, you've already requested a new {applicationName} SIM card. Contact us to track or activate it.",
  },
  'requestSimCard.navbar.changeSim': { id: 'Ganti SIM Card', en: 'Replace SIM Card' },
  'requestSimCard.navbar.dontHaveKTP': { id: 'Ganti SIM Card', en: 'Replace SIM Card' },
  'requestSimCard.navbar.pickupSimCard': { id: 'Ambil SIM Card', en: 'Pick Up SIM Card' },
  'requestSimCard.navbar.reactivation': { id: 'Aktivasi SIM Card', en: 'SIM Card Activation' },
  'requestSimCard.navbar.simCard': { id: 'SIM Card', en: 'SIM Card' },
  'requestSimCard.payment.alfamart.successPayment': {
    id: 'Permintaanmu berhasil! SIM Card barumu lagi kami siapkan.',
    en: "Request received! We're getting your new SIM card ready.",
  },
  'requestSimCard.payment.alfamart.successPaymentPIN': {
    id: 'SIM Card barumu udah siap diambil di Alfamart.',
    en: 'Your new SIM card is ready at Alfamart.',
  },
  'requestSimCard.payment.alfamart.successPaymentPINPreOrder': {
    id: 'Permintaanmu berhasil! Ambil SIM Card barumu di Alfamart.',
    en: 'Request received! Pick up your new SIM card at Alfamart.',
  },
  'requestSimCard.payment.alfamart.successPaymentPreOrder': {
    id: 'Permintaanmu berhasil! Ambil SIM Card barumu di Alfamart setelah kode pengambilan muncul.',
    en: 'Request received! Pick up your new SIM card at Alfamart once your pickup code appears.',
  },
  'requestSimCard.payment.delivery': {
    id: 'Sip, {name}! SIM Card barumu segera kami kirim.',
    en: "All set, {name}! We'll send your new SIM card soon.",
  },
  'requestSimCard.payment.indomaret.successPayment': {
    id: 'Permintaanmu berhasil! SIM Card barumu lagi kami siapkan.',
    en: "Request received! We're getting your new SIM card ready.",
  },
  'requestSimCard.payment.indomaret.successPaymentPIN': {
    id: 'SIM Card barumu udah siap diambil di Indomaret.',
    en: 'Your new SIM card is ready at Indomaret.',
  },
  'requestSimCard.payment.indomaret.successPaymentPINPreOrder': {
    id: 'Permintaanmu berhasil! Ambil SIM Card barumu di Indomaret.',
    en: 'Request received! Pick up your new SIM card at Indomaret.',
  },
  'requestSimCard.payment.indomaret.successPaymentPreOrder': {
    id: 'Permintaanmu berhasil! Ambil SIM Card barumu di Indomaret setelah kode pengambilan muncul.',
    en: 'Request received! Pick up your new SIM card at Indomaret once your pickup code appears.',
  },
  'requestSimCard.payment.pickupBooth.desc': {
    id: 'Tunjukin ID pesanan ini ke petugas di booth Kelvo.',
    en: 'Show this order ID to the staff at a Kelvo booth.',
  },
  'requestSimCard.payment.pickupBooth.title': {
    id: 'Sip, {name}! SIM Card barumu siap diambil.',
    en: 'All set, {name}! Your new SIM card is ready for pickup.',
  },
  'requestSimCard.popup.invalidSerialNumber.aboveTitle': {
    id: 'Nomor serinya udah benar?',
    en: 'Is this serial number correct?',
  },
  'requestSimCard.popup.invalidSerialNumber.desc': {
    id: 'Pastiin sama persis dengan 16 digit di SIM Card barumu.',
    en: 'It must match the 16 digits on your new SIM card exactly.',
  },
  'requestSimCard.popup.invalidSerialNumber.title': {
    id: 'Nomor seri gak valid',
    en: "That serial number isn't valid",
  },
  'requestSimCard.popup.mapConfirmation.buttonCancel': { id: 'Pilih Lagi', en: 'Choose Again' },
  'requestSimCard.popup.mapConfirmation.buttonConfirm': { id: 'Ya, di Sini', en: 'Yes, Here' },
  'requestSimCard.popup.mapConfirmation.desc': {
    id: 'SIM Card barumu bakal disiapkan di {place}.',
    en: "We'll have your new SIM card ready at {place}.",
  },
  'requestSimCard.popup.mapConfirmation.title': { id: 'Ambil di tempat ini?', en: 'Pick it up here?' },
  'requestSimCard.popup.reactivationFailed.description': {
    id: 'SIM Card barumu belum aktif. Coba lagi, atau chat Miora biar dibantu.',
    en: "Your new SIM card isn't active yet. Try again, or chat with Miora for help.",
  },
  'requestSimCard.popup.reactivationFailed.title': {
    id: 'Aktivasi belum berhasil',
    en: "Activation didn't go through",
  },
  'requestSimCard.status.code.subtitle': {
    id: 'Tinggal satu langkah: konfirmasi dengan kode yang kami kirim ke email kamu.',
    en: 'One more step: confirm it with the code we send to your email.',
  },
  'requestSimCard.status.fail.messageFrom': { id: 'Pesan dari', en: 'Message from' },
  'requestSimCard.status.fail.miora': { id: 'Miora', en: 'Miora' },
  'requestSimCard.status.fail.subtitle': {
    id: 'Hubungi kami buat tahu langkah selanjutnya, ya.',
    en: 'Contact us to find out what to do next.',
  },
  'requestSimCard.status.fail.title': {
    id: 'Maaf, permintaanmu belum bisa disetujui',
    en: "Sorry, we couldn't approve your request",
  },
  'requestSimCard.status.otw.title': {
    id: 'SIM Card barumu hampir di tangan! Langsung aktifkan begitu kamu terima, ya.',
    en: 'Your new SIM card is almost yours! Activate it as soon as you have it.',
  },
  'requestSimCard.status.success.found': {
    id: 'SIM Card lamamu ketemu lagi? Chat Miora dulu, ya.',
    en: 'Found your old SIM card? Chat with Miora first.',
  },
  'requestSimCard.status.success.subtitle': {
    id: 'Sekarang, pilih cara dapetin SIM Card barumu.',
    en: "Now choose how you'd like to get your new SIM card.",
  },
  'requestSimCard.status.success.title': { id: 'Yeay, permintaanmu disetujui!', en: 'Yay, your request is approved!' },
  'requestSimCard.status.waiting.notes': {
    id: 'Tim kami bakal cek data dan fotomu, lalu kabarin hasilnya.',
    en: 'Our team will check your details and photos, then let you know.',
  },
  'requestSimCard.status.waiting.subtitle': {
    id: 'Permintaanmu masih kami cek. Mau tanya perkembangannya ke Miora?',
    en: "We're still checking your request. Want to ask Miora for an update?",
  },
  'requestSimCard.status.waiting.subtitleUnder12H': {
    id: 'Data dan fotomu lagi kami cek. Mampir lagi ke sini buat lihat hasilnya, ya.',
    en: "We're checking your details and photos. Come back here to see the result.",
  },
  'requestSimCard.status.waiting.title': {
    id: 'Makasih, {name}! Permintaanmu udah kami terima',
    en: "Thanks, {name}! We've received your request",
  },
  'requestSimCard.takePhoto.ktp': { id: 'Posisikan KTP di dalam bingkai', en: 'Fit your KTP inside the frame' },
  'requestSimCard.takePhoto.selfie': {
    id: 'Pegang KTP, lalu posisikan wajah dan KTP di dalam bingkainya',
    en: 'Hold up your KTP and fit your face and the card in their frames',
  },
  'requestSimCard.takePhoto.sim': {
    id: 'Posisikan SIM Card di dalam bingkai',
    en: 'Fit your SIM card inside the frame',
  },
  'requestSimCard.activation.status.waiting.title': { id: 'Tunggu sebentar ya, {name}', en: 'Hang tight, {name}' },
  'requestSimCard.activation.status.waiting.subtitle': {
    id: 'SIM Card barumu lagi kami aktifkan.',
    en: "We're activating your new SIM card.",
  },
  'requestSimCard.activation.status.success.title': {
    id: 'Sip, {name}! SIM Card barumu lagi diaktifkan',
    en: 'All set, {name}! Your new SIM card is being activated',
  },
  'requestSimCard.activation.status.success.subtitle': {
    id: 'Pasang SIM Card barumu. Kalau sinyalnya belum muncul, restart HP kamu, ya.',
    en: "Put in your new SIM card. If you don't see a signal, restart your phone.",
  },
  'requestSimCard.guideTakePhotoKTP.1': {
    id: 'Pakai KTP asli, bukan fotokopi atau foto dari layar.',
    en: 'Use your original KTP, not a copy or a photo of a screen.',
  },
  'requestSimCard.guideTakePhotoKTP.2': {
    id: 'Pastiin seluruh KTP masuk ke dalam bingkai.',
    en: 'Fit the whole card inside the frame.',
  },
  'requestSimCard.guideTakePhotoKTP.3': {
    id: 'Foto di tempat terang tanpa pantulan cahaya.',
    en: 'Find good light and avoid glare.',
  },
  'requestSimCard.guideTakePhotoKTP.4': {
    id: 'Pastiin semua tulisannya terbaca dan gak buram.',
    en: 'Make sure all the text is sharp and readable.',
  },
  'requestSimCard.guideTakePhotoSelfieKTP.1': {
    id: 'Pegang KTP asli di bawah dagu kamu.',
    en: 'Hold your original KTP just below your chin.',
  },
  'requestSimCard.guideTakePhotoSelfieKTP.2': {
    id: 'Posisikan wajah dan KTP di bingkainya masing-masing.',
    en: 'Fit your face and the card into their frames.',
  },
  'requestSimCard.guideTakePhotoSelfieKTP.3': {
    id: 'Lepas masker, topi, dan kacamata.',
    en: 'Take off any mask, hat or glasses.',
  },
  'requestSimCard.guideTakePhotoSelfieKTP.4': {
    id: 'Pastiin fotonya terang dan jari kamu gak menutupi KTP.',
    en: 'Use good light and keep your fingers clear of the text.',
  },

  'activation.text.reloadSubtitle': {
    id: 'Registrasi kamu belum selesai diproses. Coba sekali lagi, ya.',
    en: "We couldn't finish your registration. Please try once more.",
  },
  'activation.text.reloadTitle': { id: 'Oups, lagi ada gangguan', en: 'Oops, we hit a snag' },

  'reregister.text.successSubtitle': {
    id: 'NIK dan nomor KK kamu udah tersimpan. Makasih, ya!',
    en: 'Your NIK and KK number have been saved. Thank you!',
  },
  'reregister.text.successTitle': {
    id: 'Yeay, data kamu berhasil diperbarui!',
    en: 'Yay, your details are up to date!',
  },

  'rereve.popup.connectionError.title': {
    id: 'Oups, kayaknya kamu masi nyambung ke jaringan lain',
    en: 'Oups, seems you are connected to other network',
  },
  'rereve.popup.connectionError.desc': {
    id: 'Matikan wifi kamu dan pastikan kamu tersambung dengan jaringan selular Kelvo',
    en: 'Disconnect your WIFI and make sure you are using Kelvo network',
  },
} satisfies TextTable;
