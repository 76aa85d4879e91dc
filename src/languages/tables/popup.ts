import type { TextTable } from '../entry';

export const popupTexts = {
  'popup.ctaFailed': { id: 'Coba Lagi', en: 'Try Again' },
  'popup.descChangeProfileSuccess': {
    id: 'Perubahan di profil kamu udah tersimpan.',
    en: 'The changes to your profile have been saved.',
  },
  'popup.descChangeProfileSuccessDOB': {
    id: 'Sekarang kami tahu kapan harus ngucapin selamat.',
    en: 'Now we know when to celebrate with you.',
  },
  'popup.descConfirmationChangeProfile': {
    id: 'Profil kamu bakal diperbarui sesuai data yang baru kamu isi.',
    en: "We'll update your profile with the details you just entered.",
  },
  'popup.descConfirmationChangeProfileDOB': {
    id: 'Kamu cuma bisa memasukkan tanggal ulang tahun kamu sekali loh.',
    en: 'You can only enter your birthday once.',
  },
  'popup.descConfirmationChangeProfilePhoto': {
    id: 'Foto ini bakal jadi foto profil kamu yang baru.',
    en: 'This will be your new profile photo.',
  },
  'popup.descChangeLanguageSuccess': {
    id: 'Kamu berhasil mengganti bahasa menjadi Bahasa Indonesia',
    en: 'You have successfully changed the language into English',
  },
  'popup.titleChangeProfileSuccess': { id: 'Profil berhasil diperbarui!', en: 'Profile updated!' },
  'popup.titleChangeProfileSuccessDOB': {
    id: 'Tanggal ulang tahun kamu udah tersimpan!',
    en: 'Your birthday has been saved!',
  },
  'popup.titleConfirmationChangeProfile': { id: 'Simpan perubahan profil?', en: 'Save your changes?' },
  'popup.titleConfirmationChangeProfileDOB': { id: 'Yakin sudah benar?', en: "Are you sure it's correct?" },
  'popup.titleConfirmationChangeProfilePhoto': { id: 'Pakai foto ini?', en: 'Use this photo?' },
  'popup.titleChangeLanguageSuccess': { id: 'Yay! Bahasa Berhasil Diubah!', en: 'Yay! Language Has Been Changed!' },
  'popup.button.connectWithGoogle': { id: 'Hubungkan Google', en: 'Connect Google' },
  'popup.button.connectWithFacebook': { id: 'Hubungkan Facebook', en: 'Connect Facebook' },
  'popup.button.changeDeliveryServices': { id: 'Ganti Kurir', en: 'Change Courier' },
  'popup.button.leaveGateway': { id: 'Tinggalkan', en: 'Leave' },
  'popup.button.stay': { id: 'Tetap di Sini', en: 'Stay Here' },
  'popup.button.sure': { id: 'Yakin', en: 'Sure' },
  'popup.button.enterCode': { id: 'Ketik Kode', en: 'Enter Code' },
  'popup.button.find': { id: 'Cari', en: 'Search' },
  'popup.button.otherMethod': { id: 'Metode Lain', en: 'Change Method' },
  'popup.button.tryAgain': { id: 'Coba Lagi', en: 'Try Again' },
  'popup.button.tryAgain2': { id: 'Coba Angka Lain', en: 'Try Other Digits' },
  'popup.button.tryAgain3': { id: 'Coba Lagi Nanti', en: 'Try Again Later' },
  'popup.button.liveChat': { id: 'Live Chat', en: 'Live Chat' },
  'popup.button.chatMiora': { id: 'Chat Miora', en: 'Chat Miora' },
  'popup.button.ok': { id: 'Oke', en: 'Oke' },
  'popup.button.backToHome': { id: 'Ke Beranda', en: 'Back to Home' },
  'popup.button.okay': { id: 'Okay', en: 'Ok' },
  'popup.button.updateNow': { id: 'Update Sekarang', en: 'Update Now' },
  'popup.button.updateLater': { id: 'Nanti Aja', en: 'Later' },
  'popup.button.createPackage': { id: 'Racik Paket', en: 'Build a Package' },
  'popup.button.cancel': { id: 'Tidak', en: 'Cancel' },
  'popup.button.later': { id: 'Nanti Aja', en: 'Later' },
  'popup.button.rating': { id: 'Kasih Nilai', en: 'Rate Us' },
  'popup.button.continue': { id: 'Lanjut', en: 'Continue' },
  'popup.button.notYet': { id: 'Ga Dulu Deh', en: 'Not Yet' },
  'popup.desc.addressData': { id: 'Alamat Pengiriman', en: 'Delivery Address' },
  'popup.desc.addressDataDesc': {
    id: 'Tambahin alamat biar pesananmu bisa dikirim',
    en: 'Add an address so we can ship your order',
  },
  'popup.desc.alreadyRedeem': { id: 'Coba pakai voucher yang lain, yuk.', en: 'Please try a different voucher.' },
  'popup.desc.appNotInstalled': {
    id: 'Unduh dulu aplikasi e-wallet-nya, atau pilih metode pembayaran lain.',
    en: 'Install the e-wallet app first, or choose another way to pay.',
  },
  'popup.desc.changePaymentIndomaret': {
    id: 'Kamu bakal dapet kode bayar baru buat ditunjukin ke kasir Indomaret.',
    en: "You'll get a new payment code to show the Indomaret cashier.",
  },
  'popup.desc.chooseVoucher': {
    id: 'Buka voucher yang mau kamu pakai di Reward Saya, lalu coba lagi.',
    en: 'Open the voucher you want to use in My Rewards, then try again.',
  },
  'popup.desc.createPackage': {
    id: 'Geser buat atur kuota dan masa aktif sesuai kebutuhanmu.',
    en: 'Slide to set the data and validity you need.',
  },
  'popup.desc.cutOff': {
    id: 'Sesimu berakhir di tengah jalan. Cek dulu apakah yang tadi kamu lakukan udah berhasil, ya.',
    en: 'Your session ended midway. Check whether what you were doing has gone through.',
  },
  'popup.desc.default': {
    id: 'Permintaan kamu belum bisa diproses. Coba sebentar lagi, ya.',
    en: "We couldn't complete your request. Please try again in a moment.",
  },
  'popup.desc.deliveryOption': { id: 'Pilihan Pengiriman', en: 'Delivery Options' },
  'popup.desc.deniedLocation': {
    id: 'Nyalain GPS dan izinkan Kelvo mengakses lokasi di pengaturan HP kamu.',
    en: "Turn on GPS and allow Kelvo to use your location in your phone's settings.",
  },
  'popup.desc.descJustKelvoNumber': {
    id: 'Pastiin nomor yang kamu masukkan adalah nomor Kelvo yang aktif.',
    en: 'Make sure you enter an active Kelvo number.',
  },
  'popup.desc.earlierPayment': {
    id: 'Rp {amount} sudah kami terima untuk pembelianmu sebelumnya. Yang ini belum dibayar. Kalau masih mau beli, tekan bayar lagi, ya.',
    en: 'We have received Rp {amount} for what you bought before. This one is not paid yet. If you still want it, press pay again.',
  },
  'popup.desc.eligibilityGift': {
    id: 'Nomor kamu belum memenuhi syarat atau udah mencapai batas kirim hadiah. Coba lagi nanti, ya.',
    en: "Your number isn't eligible yet or has reached its gifting limit. Please try again later.",
  },
  'popup.desc.errorVoucher': {
    id: 'Voucher kamu belum berhasil ditukar. Coba sebentar lagi, ya.',
    en: "Your voucher wasn't redeemed. Please try again in a moment.",
  },
  'popup.desc.expiredOrder': {
    id: 'Batas waktunya udah lewat. Yuk, buat pesanan baru.',
    en: 'The time to complete it has run out. Please start a new order.',
  },
  'popup.desc.failedEnrichment': {
    id: 'Pastiin data seluler kamu pakai SIM Card Kelvo, lalu coba lagi. Bisa juga isi datanya manual.',
    en: 'Make sure your mobile data is using the Kelvo SIM card and try again, or enter your details yourself.',
  },
  'popup.desc.failedUploadDocument': {
    id: 'Cek koneksi internet kamu, lalu kirim ulang dokumennya.',
    en: 'Check your connection, then send them again.',
  },
  'popup.desc.failedUploadDocumentMaxAttempt': {
    id: 'Kamu udah mencapai batas percobaan kirim dokumen. Coba lagi nanti, ya.',
    en: "You've reached the limit for sending documents. Please try again later.",
  },
  'popup.desc.feeCreditGift': {
    id: 'Nominal dan biaya layanannya bakal dipotong dari pulsa kamu.',
    en: 'Both the amount and the fee will be taken from your credit.',
  },
  'popup.desc.generalErrorRereve': {
    id: 'Permintaan kamu belum bisa diproses. Kalau masih gagal, Miora siap bantu.',
    en: "Your request didn't go through. If it keeps failing, Miora can help.",
  },
  'popup.desc.giftEmptyPhoneNumber': {
    id: 'Isi nomor HP temanmu dengan lengkap dulu, ya.',
    en: "Enter your friend's full phone number first.",
  },
  'popup.desc.gosendExpiredTime': {
    id: 'Sekarang di luar jam layanan GoSend. Pilih kurir lain, yuk.',
    en: "It's outside GoSend's service hours. Please choose another courier.",
  },
  'popup.desc.gosendInvalidZipCode': {
    id: 'Titik yang kamu pilih ada di luar area kode pos kamu. Geser pinnya atau ubah kode posnya.',
    en: 'The spot you picked is outside your postal code area. Move the pin or change the postal code.',
  },
  'popup.desc.gosendNotAvailable': {
    id: 'Lokasi ini di luar jangkauan GoSend. Coba titik lain atau pilih kurir lain.',
    en: "This spot is outside GoSend's area. Try another spot or another courier.",
  },
  'popup.desc.hasNetflixSubscription': {
    id: 'Paket Netflix kamu masih aktif. Kamu bisa beli lagi setelah masa aktifnya habis.',
    en: 'Your Netflix package is still active. You can buy another once it ends.',
  },
  'popup.desc.identityComplete': {
    id: 'Gak ada yang perlu diperbarui.',
    en: "There's nothing to update.",
  },
  'popup.desc.invalidVoucher': {
    id: 'Cek lagi kode dan syarat vouchernya, atau pakai voucher lain.',
    en: 'Check the code and its terms, or use another voucher.',
  },
  'popup.desc.referralFirstOrder': {
    id: 'Bonusnya khusus buat pesanan SIM Card pertama, dan punyamu udah dibayar.',
    en: 'The bonus is for a first SIM order, and yours has been paid already.',
  },
  'popup.desc.referralKept': {
    id: 'Pesanan yang lagi nunggu pembayaran gak dapet bonus ini. Kodenya kami simpan buat pesanan baru.',
    en: "The order that's waiting for payment doesn't get this bonus. We've kept the code for a new order.",
  },
  'popup.desc.referralVoid': {
    id: 'Kodenya salah atau programnya udah berakhir. Kamu tetap bisa pesan SIM Card, tapi tanpa bonus.',
    en: 'The code is wrong, or the programme has ended. You can still order a SIM card, just without the bonus.',
  },
  'popup.desc.tunevoError': {
    id: 'Pemutarnya lagi bermasalah. Coba sebentar lagi, ya.',
    en: 'The player ran into a problem. Please try again in a moment.',
  },
  'popup.desc.latlongNotFound': {
    id: 'Kode pos di titik ini gak ketemu. Geser pinnya ke jalan terdekat, ya.',
    en: "We couldn't find a postal code here. Move the pin to the nearest street.",
  },
  'popup.desc.locationNotFound': {
    id: 'Coba lagi di dekat jendela atau di luar ruangan, ya.',
    en: 'Please try again near a window or outdoors.',
  },
  'popup.desc.loginNotKept': {
    id: 'Memori HP kamu kayaknya penuh, jadi nanti kamu perlu masuk lagi. Kosongkan sedikit, ya.',
    en: "Your phone seems to be full, so you'll need to sign in again next time. Please free up some space.",
  },
  'popup.desc.locationNotPinned': { id: 'Titik lokasi belum ditandai', en: 'Location not pinned' },
  'popup.desc.locationPinned': { id: 'Titik lokasi udah ditandai', en: 'Location pinned' },
  'popup.desc.maxVideo': {
    id: 'Kamu udah mencapai batas kCoin harian dari video. Balik lagi besok, ya!',
    en: "You've reached today's kCoin limit for videos. Come back tomorrow!",
  },
  'popup.desc.mayHaveArrived': {
    id: 'Jawaban dari kami gak sampai ke HP kamu. Bisa jadi kirimanmu sudah masuk, tapi kamu boleh kirim lagi.',
    en: "Our answer didn't reach your phone. We may have what you sent already, but you can send it again.",
  },
  'popup.desc.minimumVoucher': {
    id: 'Voucher ini berlaku buat pembelian minimal Rp {name}, jadi kami lepas dulu dari pesananmu.',
    en: "This voucher needs an order of at least Rp {name}, so we've taken it off for now.",
  },
  'popup.desc.monitorNetwork': {
    id: 'Pantau Jaringan lagi gak bisa diatur. Coba sebentar lagi, ya.',
    en: "Network monitoring isn't responding. Please try again in a moment.",
  },
  'popup.desc.newErrorVoucher': {
    id: 'Voucher ini belum bisa dipakai buat pesananmu. Cek syaratnya atau pilih voucher lain.',
    en: "It can't be applied to your order. Check its terms or choose another voucher.",
  },
  'popup.desc.noCombinationCusNumber': {
    id: 'Coba 4 angka favorit kamu yang lain, yuk.',
    en: 'Try four other digits you like.',
  },
  'popup.desc.noCourier': {
    id: 'Belum ada kurir untuk alamat ini. Cek alamat dan koneksi kamu, ya.',
    en: 'No courier for this address yet. Check the address and your connection.',
  },
  'popup.desc.noDeliverySelected': {
    id: 'Pilih kurir dulu biar SIM Card kamu bisa dikirim.',
    en: 'Choose a courier so we can send your SIM card.',
  },
  'popup.desc.noPickupNear': {
    id: 'Coba cari di area lain, atau pilih dikirim ke alamatmu.',
    en: 'Search another area, or have it delivered instead.',
  },
  'popup.desc.noPickupNearOutlet': {
    id: 'Coba cari di area lain, atau ganti metode pembayaran.',
    en: 'Search another area, or choose another way to pay.',
  },
  'popup.desc.numberKelvoWrong': {
    id: 'Pastiin nomor temanmu benar dan masih aktif, lalu coba lagi.',
    en: "Make sure your friend's number is correct and still active, then try again.",
  },
  'popup.desc.numberSimilar': {
    id: 'Masukkan nomor teman atau keluargamu, ya.',
    en: "Enter a friend's or family member's number instead.",
  },
  'popup.desc.orderTimeout': {
    id: 'Pesanan kamu belum bisa diproses. Tunggu sebentar, lalu coba lagi.',
    en: "We couldn't process your order. Wait a moment, then try again.",
  },
  'popup.desc.leaveGateway': {
    id: 'Kamu gak bisa balik lagi ke sini, dan pembayaranmu mungkin belum selesai.',
    en: "You can't come back here, and your payment may not be finished.",
  },
  'popup.desc.voucherGone': {
    id: 'Pesananmu udah diubah, tapi tanpa potongan dari voucher. Cek totalnya sebelum bayar, ya.',
    en: 'Your order was changed, but without the voucher. Please check the total before you pay.',
  },
  'popup.desc.otherPaymentWaiting': {
    id: 'Selesaikan dulu yang itu, atau tunggu sebentar, lalu coba lagi.',
    en: 'Finish that one first, or wait a moment and try again.',
  },
  'popup.desc.otherWallet': {
    id: 'Pembayaran di dompet yang tadi kamu buka masih bisa jalan. Kalau udah bayar di sana, tunggu sebentar. Kalau belum, tekan bayar lagi, dan yang tadi jangan dilanjutin, ya.',
    en: "The payment in the wallet you opened before can still go through. If you have paid there, wait a moment. If not, press pay again, and don't finish the first one.",
  },
  'popup.desc.otherOwner': {
    id: 'Itu nomor SIM di HP ini. Kalau bukan nomormu, masuk pakai nomor lain, ya.',
    en: "That's the number of the SIM in this phone. If it isn't yours, use another number.",
  },
  'popup.desc.otpAttemptMaxReqMisdn': {
    id: 'Kamu bisa minta kode baru dalam {time}.',
    en: 'You can request a new code in {time}.',
  },
  'popup.desc.otpAttemptReqMisdn': {
    id: 'Kode OTP baru bisa diminta lagi dalam {time}.',
    en: 'You can request another code in {time}.',
  },
  'popup.desc.otpAttemptWrongMisdn': {
    id: 'Demi keamanan akunmu, coba lagi dalam {time}, ya.',
    en: 'To keep your account safe, please try again in {time}.',
  },
  'popup.desc.otpKelvoMisdn': {
    id: 'Matiin Wi-Fi, nyalain data seluler Kelvo, lalu masuk dengan nomor Kelvo.',
    en: 'Turn off Wi-Fi, switch to Kelvo mobile data, then sign in with your Kelvo number.',
  },
  'popup.desc.otpInvalidPhone': {
    id: 'Pastiin nomor HP kamu benar dan masih aktif, ya.',
    en: 'Make sure your phone number is correct and still active.',
  },
  'popup.desc.otpMsisdnAlreadyLinked': {
    id: 'Masuk pakai akun Google, Facebook, atau Apple yang terhubung ke nomor ini.',
    en: 'Sign in with the Google, Facebook or Apple account linked to this number.',
  },
  'popup.desc.otpMsisdnDefaultError': {
    id: 'Lagi ada kendala nih. Coba sebentar lagi, ya.',
    en: 'Something went wrong. Please try again in a moment.',
  },
  'popup.desc.otpAnswerLost': {
    id: 'Kodemu mungkin udah terpakai waktu koneksinya putus. Minta kode baru, ya.',
    en: 'Your code may have been used up when the connection dropped. Please request a new one.',
  },
  'popup.desc.otpTimeoutMisdn': {
    id: 'Minta kode baru, lalu masukkan sebelum waktunya habis.',
    en: 'Request a new code and enter it before the time runs out.',
  },
  'popup.desc.otpWrongMisdn': {
    id: 'Cek lagi 6 digit kode di SMS terbaru dari kami.',
    en: 'Check the 6-digit code in our latest SMS.',
  },
  'popup.desc.outOfStock': { id: 'Pilih tempat ambil yang lain, yuk.', en: 'Please choose another pickup spot.' },
  'popup.desc.paymentTimeUp': {
    id: 'Batas waktu bayarnya udah lewat. Kalau kamu udah transfer, tanya Miora dulu sebelum buat pesanan baru.',
    en: 'The time to pay has run out. If you have already transferred the money, ask Miora before you order again.',
  },
  'popup.desc.paymentUnchecked': {
    id: 'Bisa jadi pesananmu sudah terbayar. Biar kamu gak bayar dua kali, cek koneksimu dulu, lalu coba lagi.',
    en: "Your order may be paid already. So that you don't pay twice, check your connection and try again.",
  },
  'popup.desc.pictureAccess': {
    id: 'Izinkan Kelvo memakai kamera dan foto di pengaturan HP, lalu coba lagi.',
    en: "Allow Kelvo to use your camera and photos in your phone's settings, then try again.",
  },
  'popup.desc.planGone': { id: 'Pilih langganan yang lain, yuk.', en: 'Please choose another subscription.' },
  'popup.desc.pleaseInputAddress': { id: 'Isi alamat lengkap penerima, ya', en: "Enter the recipient's full address" },
  'popup.desc.pleaseInputFeedbackCategory': {
    id: 'Pilih satu kategori biar masukanmu sampai ke tim yang tepat.',
    en: 'Choose one so your feedback reaches the right team.',
  },
  'popup.desc.pleaseInputPhoneNumberOnly': {
    id: 'Isi nomor HP dengan minimal 8 angka, ya',
    en: 'Enter a phone number of at least 8 digits',
  },
  'popup.desc.pleaseInputPostcode': {
    id: 'Pilih kelurahan atau kode pos tujuan pengiriman dulu, ya.',
    en: 'Choose the area or postal code we should deliver to.',
  },
  'popup.desc.pleaseInputRecipient': {
    id: 'Isi nama penerima, pakai huruf aja, ya',
    en: "Enter the recipient's name, using letters only",
  },
  'popup.desc.pleaseSelectAnotherPayment': {
    id: 'Pilih metode pembayaran lain, yuk.',
    en: 'Please choose another way to pay.',
  },
  'popup.desc.pleaseTurnOffWifi': {
    id: 'Kami perlu mengenali nomormu lewat jaringan Kelvo. Pakai data seluler, lalu coba lagi.',
    en: 'We need the Kelvo network to recognize your number. Switch to mobile data and try again.',
  },
  'popup.desc.rating': {
    id: 'Kasih kami bintang, yuk! Penilaianmu bikin Kelvo makin oke.',
    en: 'Leave us a rating! It helps us make Kelvo even better.',
  },
  'popup.desc.referralVoucherValidation': {
    id: 'Bonus referal gak bisa digabung dengan voucher. Kalau lanjut, bonusnya diganti voucher ini.',
    en: "A referral bonus can't be combined with a voucher. If you continue, this voucher replaces the bonus.",
  },
  'popup.desc.reqSimCard': {
    id: 'Isi data penerima dan pilih cara dapetin SIM Card penggantinya, ya.',
    en: "Tell us who it's for and how you'd like to get the replacement.",
  },
  'popup.desc.rewardError': {
    id: 'Reward kamu belum bisa diproses. Cek koneksimu, lalu coba lagi.',
    en: "We couldn't process your reward. Check your connection and try again.",
  },
  'popup.desc.rewardedVideo': {
    id: 'Tonton videonya sampai habis buat dapetin tambahan kCoin.',
    en: 'Watch it to the end to earn extra kCoins.',
  },
  'popup.desc.scanSerialNumberTimeout': {
    id: 'Scan lagi di tempat yang lebih terang, atau ketik nomor serinya.',
    en: 'Scan it again in better light, or type the serial number.',
  },
  'popup.desc.simNotDetected': {
    id: 'Pasang SIM Card Kelvo di HP ini dan pakai buat data seluler, lalu coba lagi.',
    en: 'Put your Kelvo SIM card in this phone, use it for mobile data, then try again.',
  },
  'popup.desc.simPaid': {
    id: 'Jadi pesanan yang ini gak perlu dibayar. Cek SIM Card kamu di beranda, ya.',
    en: "So there's no need to pay for this order. You'll find your SIM card on the home page.",
  },
  'popup.desc.stillChecking': {
    id: 'Bisa jadi permintaanmu sudah berhasil. Cek koneksimu, lalu coba lagi. Kalau sudah berhasil, gak akan diproses dua kali.',
    en: "Your request may have gone through. Check your connection and try again. If it did, it won't be done twice.",
  },
  'popup.desc.successDownload': {
    id: 'Versi terbaru Kelvo udah diunduh. Pasang sekarang?',
    en: 'The latest version of Kelvo has been downloaded. Install it now?',
  },
  'popup.desc.successRedeemAdsora': {
    id: 'Tunjukin layar ini ke kasir dan nikmati reward kamu.',
    en: 'Show this screen to the cashier and enjoy your reward.',
  },
  'popup.desc.suspendReqSim': {
    id: 'Beberapa fitur dijeda dulu sampai SIM Card barumu aktif.',
    en: 'Some features are paused until your new SIM card is active.',
  },
  'popup.desc.timesUp': {
    id: 'Nomor-nomor tadi udah dilepas. Yuk, pilih dari daftar yang baru.',
    en: 'Those numbers have been released. Pick one from a fresh list.',
  },
  'popup.desc.transferCreditMinimum': {
    id: 'Setelah transfer, pulsa kamu harus tersisa minimal Rp {amount}.',
    en: 'You need at least Rp {amount} of credit left after the transfer.',
  },
  'popup.desc.transferCreditNotEnough': {
    id: 'Isi pulsa dulu, atau pilih metode pembayaran lain.',
    en: 'Top up your credit, or choose another way to pay.',
  },
  'popup.desc.unableGetContact': {
    id: 'Izinkan Kelvo mengakses kontak di pengaturan HP, atau ketik nomornya langsung.',
    en: "Allow Kelvo to access your contacts in your phone's settings, or type the number yourself.",
  },
  'popup.desc.unregistrationUnknown': {
    id: 'Bisa jadi nomormu sudah di-unreg, jadi SIM-nya gak tersambung lagi. Sambungkan HP kamu ke Wi-Fi, lalu cek lagi.',
    en: 'Your number may be unregistered already, so its SIM has no connection. Connect to Wi-Fi, then check again.',
  },
  'popup.desc.updateCreate': {
    id: 'Geser buat ubah kuota dan masa aktifnya.',
    en: 'Slide to change the data and validity.',
  },
  'popup.desc.uploadDocument': { id: 'Jangan tutup aplikasinya dulu, ya.', en: 'Please keep the app open.' },
  'popup.desc.urlNotValid': {
    id: 'Link voucher ini gak bisa dibuka. Salin kodenya dan pakai langsung di merchant.',
    en: "This voucher's link won't open. Copy the code and use it with the merchant directly.",
  },
  'popup.desc.orderChanged': {
    id: 'Sekarang totalnya Rp {amount}. Cek dulu, lalu bayar kalau udah sesuai.',
    en: 'It is Rp {amount} now. Take a look, and pay if it is right.',
  },
  'popup.desc.codeWaits': {
    id: 'Pesananmu Rp {amount} belum dibayar. Kode OTP dari SMS tadi masih bisa dipakai.',
    en: 'Your order of Rp {amount} is not paid yet. The code from our text message is still good.',
  },
  'popup.desc.offerElsewhere': {
    id: 'Jadi kami keluarkan dari keranjang kamu.',
    en: "So we've taken it out of your cart.",
  },
  'popup.desc.orderElsewhere': {
    id: '{offers} cuma bisa dipesan di kotanya, dengan lokasi aktif. Di kota lain, ganti atau keluarkan dulu.',
    en: '{offers} can only be ordered in its own city, with your location on. Elsewhere, swap it or take it out.',
  },
  'popup.desc.toppingElsewhere': {
    id: 'Mungkin udah gak dijual, atau cuma dijual di kotanya dengan lokasi aktif. Jadi kami keluarkan dari keranjang kamu.',
    en: "It may be gone, or sold only in its own city with your location on. So we've taken it out of your cart.",
  },
  'popup.desc.packageGone': {
    id: 'Pilih paket lain, atau racik sendiri dengan kuota dan masa aktif lain.',
    en: 'Choose another one, or build your own with other data and days.',
  },
  'popup.desc.priceChanged': {
    id: 'Pilihanmu sekarang Rp {amount}. Kalau masih mau, lanjut pesan lagi, ya.',
    en: 'What you have chosen costs Rp {amount} now. If you still want it, order again.',
  },
  'popup.desc.voucherTakenOff': {
    id: 'Pesananmu dibuat ulang, jadi vouchernya terlepas. Pasang lagi di sini, yuk.',
    en: 'Your order was made anew, so your voucher came off. You can apply it again here.',
  },
  'popup.desc.voucherEmpty': {
    id: 'Tanpa voucher, totalnya Rp {amount}. Lanjut aja, atau pilih voucher lain.',
    en: 'Without it the total is Rp {amount}. Continue, or choose another voucher.',
  },
  'popup.desc.youtubePremium': {
    id: 'Paket YouTube Premium kamu masih aktif. Kamu bisa beli lagi setelah masa aktifnya habis.',
    en: 'Your YouTube Premium package is still active. You can buy another once it ends.',
  },
  'popup.desc.zipCodeNotFound': {
    id: 'Cek lagi ejaan kelurahan atau angka kode posnya, ya.',
    en: 'Check the spelling of the area or the digits of the postal code.',
  },
  'popup.desc.prepaidRegistration.300001': {
    id: 'NIK gak valid. Cocokkan lagi dengan KTP kamu.',
    en: "This NIK isn't valid. Check it against your KTP.",
  },
  'popup.desc.prepaidRegistration.300002': {
    id: 'Cek lagi NIK dan nomor KK kamu, dan pastiin NIK-nya belum dipakai di 3 SIM Card Kelvo/Solvara PraBayar.',
    en: "Check your NIK and KK number, and make sure the NIK isn't already used for 3 Kelvo or Solvara PraBayar SIM cards.",
  },
  'popup.desc.prepaidRegistration.300003': {
    id: 'NIK dan nomor KK kamu belum bisa kami proses. Chat Miora biar dibantu, ya.',
    en: "We couldn't process your NIK and KK number. Chat with Miora for help.",
  },
  'popup.desc.prepaidRegistration.300008': {
    id: 'Pastiin SIM Card, NIK, dan nomor KK kamu udah benar, lalu coba lagi nanti.',
    en: 'Check your SIM card, NIK and KK number, then try again later.',
  },
  'popup.desc.prepaidRegistration.300010': {
    id: 'Pastiin NIK dan nomor KK kamu udah benar. Kalau masih gagal, Miora siap bantu.',
    en: 'Make sure your NIK and KK number are correct. If it still fails, Miora can help.',
  },
  'popup.desc.prepaidRegistration.300029': {
    id: 'Data kamu belum selesai diproses. Coba sekali lagi, ya.',
    en: "We couldn't finish processing your details. Please try once more.",
  },
  'popup.desc.prepaidRegistration.3002': {
    id: 'Cocokkan lagi dengan KTP dan Kartu Keluarga kamu, atau chat Miora buat dibantu.',
    en: 'Check them against your KTP and family card (KK), or chat with Miora for help.',
  },
  'popup.desc.prepaidRegistration.moreTime': {
    id: 'Registrasi kamu masih diproses, dan butuh waktu sedikit lebih lama.',
    en: "We're still working on your registration. It needs a little more time.",
  },
  'popup.desc.prepaidUnRegistration.300001': {
    id: 'Pakai NIK yang sama dengan waktu kamu mendaftarkan nomor ini, ya.',
    en: 'Use the same NIK you registered this number with.',
  },
  'popup.desc.prepaidUnRegistration.300002': {
    id: 'Coba lagi nanti, atau chat Miora biar dibantu cek data registrasimu.',
    en: 'Try again later, or chat with Miora to have your registration checked.',
  },
  'popup.desc.sessionEnded': {
    id: 'Sesimu udah berakhir. Masuk pakai akunmu buat lanjut, ya.',
    en: 'Your session has ended. Sign in to your account to carry on.',
  },
  'popup.desc.tokenLost': {
    id: 'Koneksimu terputus di tengah jalan, jadi kamu perlu masuk lagi.',
    en: 'Your connection dropped halfway, so you need to sign in again.',
  },
  'popup.desc.updateProfile.failed': {
    id: 'Perubahan kamu belum tersimpan. Coba sebentar lagi, ya.',
    en: "Your changes weren't saved. Please try again in a moment.",
  },
  'popup.desc.updateProfile.invalidFormat': {
    id: 'Nama harus diawali huruf atau angka, ya.',
    en: 'Your name must start with a letter or a number.',
  },
  'popup.desc.updateProfile.minimumChar': {
    id: 'Isi nama kamu minimal 2 karakter, ya.',
    en: 'Your name needs at least 2 characters.',
  },
  'popup.desc.updateProfile.partOfDate': {
    id: 'Isi tanggal, bulan, dan tahunnya, atau kosongkan semuanya.',
    en: 'Enter the day, the month and the year, or leave all three empty.',
  },
  'popup.title.alreadyRedeem': { id: 'Voucher ini udah dipakai', en: 'This voucher has already been used' },
  'popup.title.appNotInstalled': { id: 'Aplikasinya belum terpasang', en: "That app isn't installed" },
  'popup.title.changePaymentIndomaret': { id: 'Ganti jadi bayar di Indomaret?', en: 'Pay at Indomaret instead?' },
  'popup.title.chooseVoucher': { id: 'Pilih vouchernya dulu, yuk', en: 'Choose a voucher first' },
  'popup.title.createPackage': { id: 'Racik paket kamu sendiri', en: 'Build your own package' },
  'popup.title.creditNotEnough': { id: 'Metode ini belum bisa dipakai', en: "This method can't be used right now" },
  'popup.title.cutOff': { id: 'Kamu udah masuk lagi', en: "You're signed in again" },
  'popup.title.default': { id: 'Oups, lagi ada kendala', en: 'Oops, something went wrong' },
  'popup.title.deleteVoucher': { id: 'Yakin gak jadi pakai voucher ini?', en: 'Remove this voucher from your order?' },
  'popup.title.deniedLocation': { id: 'Kami butuh akses lokasi kamu', en: 'We need your location' },
  'popup.title.earlierPayment': { id: 'Pembayaranmu sebelumnya sudah masuk', en: 'Your earlier payment has arrived' },
  'popup.title.eligibilityGift': { id: 'Kamu belum bisa kirim hadiah', en: "You can't send a gift right now" },
  'popup.title.errorVoucher': { id: 'Voucher gagal dipakai', en: "We couldn't use this voucher" },
  'popup.title.expiredOrder': { id: 'Pesanan kamu udah kedaluwarsa', en: 'Your order has expired' },
  'popup.title.failedEnrichment': { id: 'SIM Card kamu belum terdeteksi', en: "We can't detect your SIM card" },
  'popup.title.failedUploadDocument': { id: 'Dokumen gagal dikirim', en: "Your documents weren't sent" },
  'popup.title.failedUploadDocumentMaxAttempt': { id: 'Batas percobaan udah habis', en: 'Too many attempts' },
  'popup.title.feeCreditGift': {
    id: 'Kirim pulsa Rp {amount} dengan biaya layanan Rp {fee}?',
    en: 'Send Rp {amount} of credit for a fee of Rp {fee}?',
  },
  'popup.title.generalErrorRereve': { id: 'Unreg belum berhasil', en: "We couldn't unregister your number" },
  'popup.title.giftEmptyPhoneNumber': { id: 'Nomornya belum lengkap', en: 'That number is incomplete' },
  'popup.title.gosendExpiredTime': { id: 'GoSend lagi gak beroperasi', en: 'GoSend is closed right now' },
  'popup.title.gosendInvalidZipCode': { id: 'Pin dan kode pos gak cocok', en: "Your pin and postal code don't match" },
  'popup.title.gosendNotAvailable': { id: 'GoSend belum sampai ke sini', en: "GoSend doesn't deliver here" },
  'popup.title.hasNetflixSubscription': { id: 'Kamu udah langganan Netflix', en: 'You already have Netflix' },
  'popup.title.identityComplete': {
    id: 'NIK dan nomor KK kamu udah lengkap',
    en: 'Your NIK and KK number are complete',
  },
  'popup.title.invalidVoucher': { id: 'Voucher gak valid', en: "This voucher isn't valid" },
  'popup.title.tunevoError': { id: 'Audio gagal diputar', en: "We couldn't play this" },
  'popup.title.latlongNotFound': { id: 'Titik ini gak dikenali', en: "We don't recognize this spot" },
  'popup.title.locationNotFound': { id: 'Lokasi kamu gak ketemu', en: "We can't find your location" },
  'popup.title.loginNotKept': { id: 'Login kamu belum tersimpan', en: "Your sign-in wasn't saved" },
  'popup.title.maxVideo': { id: 'Jatah video hari ini udah habis', en: "That's all the videos for today" },
  'popup.title.mayHaveArrived': { id: 'Kirimanmu mungkin sudah sampai', en: 'It may have reached us' },
  'popup.title.minimumVoucher': { id: 'Belanjaan kamu belum cukup', en: 'Your order is below the minimum' },
  'popup.title.monitorNetwork': { id: 'Pengaturan gagal diubah', en: "We couldn't change this setting" },
  'popup.title.noCombinationCusNumber': { id: 'Kombinasi angka ini gak tersedia', en: 'No number has those digits' },
  'popup.title.noDeliverySelected': { id: 'Kurirnya belum dipilih', en: 'No courier chosen yet' },
  'popup.title.noPickupNear': { id: 'Belum ada tempat ambil di dekatmu', en: 'No pickup spots near you' },
  'popup.title.noPickupNearOutlet': { id: 'Belum ada konter di dekatmu', en: 'No outlets near you' },
  'popup.title.numberKelvoWrong': { id: 'Nomor ini gak bisa dipakai', en: "We can't use this number" },
  'popup.title.numberSimilar': { id: 'Eh, itu nomor kamu sendiri', en: "That's your own number" },
  'popup.title.orderTimeout': { id: 'Antreannya lagi panjang', en: "We're extra busy right now" },
  'popup.title.otherOwner': { id: 'Masuk dengan {phone}?', en: 'Sign in with {phone}?' },
  'popup.title.otherPaymentWaiting': { id: 'Pembayaran lain masih berjalan', en: 'Another payment is still waiting' },
  'popup.title.otpAttemptMaxReqMisdn': {
    id: 'Kamu udah {max_retry}x minta kode OTP',
    en: "You've reached the limit of {max_retry} codes",
  },
  'popup.title.otpAttemptReqMisdn': { id: 'Tunggu sebentar, ya', en: 'Hang on a moment' },
  'popup.title.otpAttemptWrongMisdn': { id: 'Terlalu sering salah kode', en: 'Too many wrong codes' },
  'popup.title.otpKelvoMisdn': { id: 'Ini nomor Kelvo', en: "That's a Kelvo number" },
  'popup.title.otpInvalidPhone': { id: 'Nomor gak ditemukan', en: "We can't find that number" },
  'popup.title.otpMsisdnAlreadyLinked': { id: 'Nomor ini udah terhubung', en: 'This number is already linked' },
  'popup.title.otpMsisdnDefaultError': { id: 'Verifikasi belum berhasil', en: "We couldn't verify your number" },
  'popup.title.otpAnswerLost': { id: 'Koneksimu sempat putus', en: 'Your connection dropped' },
  'popup.title.otpTimeoutMisdn': { id: 'Kode OTP udah kedaluwarsa', en: 'Your code has expired' },
  'popup.title.otpWrongMisdn': { id: 'Kode OTP salah', en: 'Wrong code' },
  'popup.title.outOfStock': { id: 'Stok SIM Card di sini habis', en: 'No SIM cards left here' },
  'popup.title.paymentFailed': { id: 'Pembayaran gagal', en: 'Payment failed' },
  'popup.title.leaveGateway': { id: 'Tinggalkan halaman ini?', en: 'Leave this page?' },
  'popup.title.voucherGone': { id: 'Vouchernya udah gak bisa dipakai', en: 'This voucher can no longer be used' },
  'popup.title.paymentUnchecked': { id: 'Pembayaranmu belum bisa kami cek', en: "We couldn't check your payment" },
  'popup.title.pictureAccess': { id: 'Fotonya belum bisa diambil', en: "We can't get your photo" },
  'popup.title.planGone': { id: 'Langganan ini udah gak ditawarkan', en: 'This subscription is no longer offered' },
  'popup.title.pleaseInputAddress': { id: 'Alamatnya belum lengkap', en: 'Your address is incomplete' },
  'popup.title.pleaseInputKelvoNumber': { id: 'Masukkan nomor Kelvo, ya', en: 'Enter a Kelvo number' },
  'popup.title.pleaseInputFeedbackCategory': { id: 'Kategorinya belum dipilih', en: 'No category chosen yet' },
  'popup.title.pleaseInputPhoneNumberOnly': { id: 'Cek lagi nomor penerima', en: "Check the recipient's number" },
  'popup.title.pleaseInputPostcode': { id: 'Kode posnya belum diisi', en: 'Your postal code is missing' },
  'popup.title.pleaseInputRecipient': { id: 'Cek lagi nama penerima', en: "Check the recipient's name" },
  'popup.title.pleaseTurnOffWifi': { id: 'Matiin Wi-Fi dulu, ya', en: 'Turn off Wi-Fi first' },
  'popup.title.rating': { id: 'Suka pakai Kelvo?', en: 'Enjoying Kelvo?' },
  'popup.title.referralError': { id: 'Kode referal gak bisa dipakai', en: "We can't use this referral code" },
  'popup.title.referralKept': { id: 'Bonusnya kami simpan dulu', en: "We've kept your bonus" },
  'popup.title.referralVoucherValidation': {
    id: 'Yakin mau ganti {name} dengan voucher ini?',
    en: 'Swap {name} for this voucher?',
  },
  'popup.title.reqSimCard': { id: 'Mau minta SIM Card baru?', en: 'Need a new SIM card?' },
  'popup.title.rewardError': { id: 'Reward lagi bermasalah', en: "There's a problem with rewards" },
  'popup.title.rewardedVideo': { id: 'Nonton video, dapet kCoin', en: 'Watch a video, earn kCoins' },
  'popup.title.scanSerialNumberTimeout': { id: 'Barcode belum terbaca', en: "We couldn't read the barcode" },
  'popup.title.simNotDetected': { id: 'SIM Card Kelvo gak terdeteksi', en: 'No Kelvo SIM card detected' },
  'popup.title.simPaid': { id: 'SIM Card kamu udah dibayar', en: 'Your SIM card is already paid' },
  'popup.title.stillChecking': { id: 'Permintaanmu masih kami cek', en: "We're still checking your request" },
  'popup.title.successDownload': { id: 'Update siap dipasang', en: 'Your update is ready' },
  'popup.title.successRedeemAdsora': { id: 'Yeay, voucher berhasil dipakai!', en: 'Yay, voucher redeemed!' },
  'popup.title.suspendReqSim': { id: 'SIM Card kamu lagi proses ganti', en: 'Your SIM card is being replaced' },
  'popup.title.timesUp': { id: 'Yah, waktunya habis', en: "Time's up" },
  'popup.title.titleJustKelvoNumber': { id: 'Khusus nomor Kelvo', en: 'Kelvo numbers only' },
  'popup.title.transferCreditMinimum': { id: 'Sisa pulsa kamu bakal kurang', en: "You'd have too little credit left" },
  'popup.title.transferCreditNotEnough': { id: 'Pulsa kamu gak cukup', en: 'Not enough credit' },
  'popup.title.unableGetContact': { id: 'Kontak gak bisa dibuka', en: "We can't open your contacts" },
  'popup.title.updateCreate': { id: 'Ubah racikan paket kamu', en: 'Change your package' },
  'popup.title.uploadDocument': { id: 'Lagi ngirim dokumen kamu…', en: 'Sending your documents…' },
  'popup.title.orderChanged': { id: 'Pesananmu berubah', en: 'Your order has changed' },
  'popup.title.codeWaits': { id: 'Lanjut bayar pakai pulsa?', en: 'Go on paying with your credit?' },
  'popup.title.offerElsewhere': { id: 'Penawaran tadi gak berlaku di sini', en: "That offer isn't sold here" },
  'popup.title.orderElsewhere': { id: 'Ada penawaran khusus satu kota', en: 'One offer is for one city only' },
  'popup.title.toppingElsewhere': { id: 'Ada topping yang gak bisa dipesan', en: "A topping can't be ordered" },
  'popup.title.packageGone': { id: 'Paket pilihanmu udah gak dijual', en: 'Your package is no longer sold' },
  'popup.title.priceChanged': { id: 'Harganya udah berubah', en: 'The price has changed' },
  'popup.title.voucherTakenOff': { id: 'Vouchermu belum terpasang', en: 'Your voucher came off' },
  'popup.title.voucherEmpty': { id: 'Yah, vouchernya udah gak tersedia', en: 'This voucher is no longer available' },
  'popup.title.youtubePremium': { id: 'Kamu udah langganan YouTube Premium', en: 'You already have YouTube Premium' },
  'popup.title.zipCodeNotFound': { id: 'Kode pos gak ketemu', en: 'Postal code not found' },
  'popup.title.prepaidRegistration.300002': {
    id: 'NIK ini belum bisa didaftarkan',
    en: "We couldn't register this NIK",
  },
  'popup.title.prepaidRegistration.300003': { id: 'Data kamu perlu dicek dulu', en: 'Your details need a closer look' },
  'popup.title.prepaidRegistration.300008': {
    id: 'Nomor ini belum bisa didaftarkan',
    en: "This number can't be registered yet",
  },
  'popup.title.prepaidRegistration.300010': { id: 'Registrasi belum berhasil', en: "Registration didn't go through" },
  'popup.title.prepaidRegistration.300029': { id: 'Registrasi kamu terhenti', en: 'Your registration was interrupted' },
  'popup.title.prepaidRegistration.3002': {
    id: 'Data kamu belum bisa diverifikasi',
    en: "We couldn't verify your details",
  },
  'popup.title.prepaidRegistration.moreTime': { id: 'Sebentar lagi, ya', en: 'This is taking a little longer' },
  'popup.title.prepaidUnRegistration.300001': {
    id: 'NIK kamu belum bisa diverifikasi',
    en: "We couldn't verify your NIK",
  },
  'popup.title.prepaidUnRegistration.300002': {
    id: 'Nomor ini belum bisa di-unreg',
    en: "This number can't be unregistered yet",
  },
  'popup.title.updateProfile.failed': { id: 'Profil gagal diperbarui', en: "We couldn't update your profile" },
  'popup.title.updateProfile.invalidFormat': { id: 'Format nama belum sesuai', en: "That name won't work" },
  'popup.title.updateProfile.minimumChar': { id: 'Namanya kependekan', en: 'That name is too short' },
  'popup.title.updateProfile.partOfDate': { id: 'Tanggal lahirnya belum lengkap', en: "That birthday isn't complete" },
} satisfies TextTable;
