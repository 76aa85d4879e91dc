/*
 * Provides the Indonesian and English wording from checkout through payment result to e-wallet
 * linking. `newCheckout.` covers the order summary and the step before paying,
 * `paymentConfirmation.` the states after an order is placed, `changePaymentMethod.` the switch to
 * another method, and `linkPayment.` the connecting, relinking and unlinking of wallets. Popups
 * are split into separate title, description and button entries, so a change of meaning in one
 * usually touches its siblings. Like the other tables, it reaches `texts` through a spread in
 * index.ts, where full keys must be unique across tables for every entry to survive.
 */
import type { TextTable } from '../entry';

export const paymentTexts = {
  'newCheckout.title': { id: 'Checkout', en: 'Checkout' },
  'newCheckout.summary': { id: 'Pesanan Kamu', en: 'Your Order' },
  'newCheckout.saveOrder': { id: 'Simpan', en: 'Save' },
  'newCheckout.changeOrder': { id: 'Ubah', en: 'Edit' },
  'newCheckout.collapsOrder': { id: 'Tampilkan lebih sedikit', en: 'Show less' },
  'newCheckout.expandOrder': { id: '+{length} item lainnya', en: '+{length} other items' },
  'newCheckout.package': { id: 'Paket Data', en: 'Data Package' },
  'newCheckout.addon': { id: 'Topping', en: 'Topping' },
  'newCheckout.credit': { id: 'Pulsa', en: 'Credit' },
  'newCheckout.nontelco': { id: 'Barang', en: 'Merchandise' },
  'newCheckout.toastDelete': { id: '{length} item telah dihapus', en: '{length} item is deleted' },
  'newCheckout.toastCancel': { id: 'Batalkan', en: 'Undo' },
  'newCheckout.popupDelete': { id: 'Yakin mau hapus item pembelian ini?', en: 'Do you want to delete this item?' },
  'newCheckout.popupConfirmOk': { id: 'Ya, Hapus', en: 'Yes, Delete' },
  'newCheckout.popupConfirmCancel': { id: 'Batalkan', en: 'Cancel' },
  'newCheckout.summaryList': { id: 'Ringkasan Pembayaran', en: 'Payment Summary' },
  'newCheckout.summaryTotal': { id: 'Total Harga ({length} Item)', en: 'Total Price ({length} item)' },
  'newCheckout.summaryTotalMany': { id: 'Total Harga ({length} Item)', en: 'Total Price ({length} items)' },
  'newCheckout.shippingFee': { id: 'Ongkos Kirim', en: 'Shipping Fee' },
  'newCheckout.discount': { id: 'Diskon', en: 'Discount' },
  'newCheckout.total': { id: 'Total Bayar', en: 'Total to Pay' },
  'newCheckout.ppn': { id: 'Harga udah termasuk PPN', en: 'Prices include VAT' },
  'newCheckout.saving': {
    id: 'Yeay, hemat <b>{amount}</b> untuk pembelian ini',
    en: 'Yeay, you save <b>{amount}</b> for this purchase',
  },
  'newCheckout.potensi': { id: 'Kamu dapet', en: "You'll get" },
  'newCheckout.insufficent': { id: 'Saldo tidak mencukupi', en: 'Insufficient balance' },
  'newCheckout.change': { id: 'Ganti', en: 'Change' },
  'newCheckout.pay': { id: 'Bayar', en: 'Pay' },
  'newCheckout.lacksAddress': {
    id: 'Isi alamat dulu buat kirim barangnya.',
    en: 'Add an address for your merchandise.',
  },
  'newCheckout.lacksCourier': {
    id: 'Pilih kurir dulu buat kirim barangnya.',
    en: 'Choose a courier for your merchandise.',
  },
  'newCheckout.leaveOutGoods': { id: 'Tanpa Barang', en: 'Leave It Out' },
  'newCheckout.titleInfoCredit': {
    id: 'Pembayaran dengan pulsa gak dapet kCoin',
    en: 'Payment with credit won’t get kCoin',
  },
  'newCheckout.descInfoCredit': {
    id: 'Pilih metode lain untuk dapetin kCoin',
    en: 'Choose another method to get kCoin',
  },
  'newCheckout.popupTitleBalance': {
    id: 'Kamu yakin mau melakukan pembelian ini?',
    en: 'Are you sure you want to make this purchase?',
  },
  'newCheckout.popupDescBalance': {
    id: 'Kamu akan membayar transaksi ini dengan saldo {payment_method} mu',
    en: 'You will pay this transaction using your {payment_method} balance',
  },
  'newCheckout.popupLeftButtonBalance': { id: 'Iya', en: 'Yes' },
  'newCheckout.popupRightButtonBalance': { id: 'Batal', en: 'Cancel' },

  'paymentConfirmation.expired.jenius': {
    id: 'Waktu buat bayar di Jenius udah habis',
    en: 'The time to pay in Jenius has run out',
  },
  'paymentConfirmation.expired.title': { id: 'Maaf, ya', en: 'Sorry' },
  'paymentConfirmation.failed.desc': {
    id: 'Pembayaran ini belum bisa kami selesaikan',
    en: "We couldn't complete this payment",
  },
  'paymentConfirmation.failed.title': { id: 'Pembayaran Gagal', en: 'Payment Failed' },
  'paymentConfirmation.indomaretMaintenance.desc': {
    id: 'Bayar dengan cara lain dulu, ya',
    en: 'Please choose another way to pay',
  },
  'paymentConfirmation.indomaretMaintenance.title': {
    id: 'Pembayaran di Indomaret lagi gangguan',
    en: 'Indomaret payments are down right now',
  },
  'paymentConfirmation.label.address': { id: 'Alamat', en: 'Address' },
  'paymentConfirmation.label.orderId': { id: 'ID Pesanan', en: 'Order ID' },
  'paymentConfirmation.label.paymentCode': { id: 'Kode Pembayaran', en: 'Payment Code' },
  'paymentConfirmation.label.paymentId': { id: 'ID Pembayaran', en: 'Payment ID' },
  'paymentConfirmation.label.phoneNumber': { id: 'Nomor HP', en: 'Phone Number' },
  'paymentConfirmation.label.pickUpCode': { id: 'Kode Pengambilan', en: 'Pickup Code' },
  'paymentConfirmation.label.requestGift': { id: 'Rikues Hadiah', en: 'Gift Request' },
  'paymentConfirmation.label.successCreateOrder': { id: 'Pesanan Berhasil Dibuat', en: 'Order Placed' },
  'paymentConfirmation.notArrived.changeMethod': {
    id: 'Udah bayar? Tunggu sebentar, ya. Kalau belum, ganti metode pembayarannya, dan pembayaran yang ini jangan dilanjutin.',
    en: "Have you paid? Then wait a moment. If not, change the payment method, and don't finish this payment.",
  },
  'paymentConfirmation.notArrived.orderAgain': {
    id: 'Udah bayar? Tunggu sebentar, ya. Kalau belum, kamu bisa pesan lagi, dan pembayaran yang ini jangan dilanjutin.',
    en: "Have you paid? Then wait a moment. If not, you can order again, and don't finish this payment.",
  },
  'paymentConfirmation.notArrived.title': { id: 'Pembayaran Belum Masuk', en: 'No Payment Yet' },
  'paymentConfirmation.processing.change': {
    id: 'Kalau pembayaran ini masih jalan, kamu bisa kena tagih dua kali. Ganti cuma kalau kamu yakin belum bayar.',
    en: 'If this payment is still on its way, you may be charged twice. Change it only if you are sure you have not paid.',
  },
  'paymentConfirmation.processing.changeTitle': { id: 'Udah sempat bayar?', en: 'Have you paid already?' },
  'paymentConfirmation.processing.desc': {
    id: 'Pembayaranmu lagi diproses. Kami kabari begitu selesai.',
    en: 'Your payment is being processed. We will let you know once it is done.',
  },
  'paymentConfirmation.processing.title': { id: 'Pembayaran Lagi Diproses', en: 'Payment in Progress' },
  'paymentConfirmation.status.failed': { id: 'Gagal', en: 'Failed' },
  'paymentConfirmation.status.pending': { id: 'Menunggu', en: 'Pending' },
  'paymentConfirmation.status.success': { id: 'Berhasil', en: 'Successful' },
  'paymentConfirmation.success.changeSim': { id: 'Permintaan Ganti SIM Berhasil', en: 'SIM Replacement Confirmed' },
  'paymentConfirmation.success.gift': {
    id: 'Aku baru aja kirim hadiah lewat Kelvo!',
    en: 'I just sent a gift with Kelvo!',
  },
  'paymentConfirmation.success.roduz': {
    id: 'Makasih, {name}! Pembayaran berhasil dan SIM Card kamu segera dikirim.',
    en: "Thanks, {name}! We've got your payment and will send your SIM card soon.",
  },
  'paymentConfirmation.success.monthversary': {
    id: 'Reward monthversary kamu berhasil ditukar. Selamat menikmati!',
    en: 'Your monthversary reward has been redeemed. Enjoy!',
  },
  'paymentConfirmation.success.pickupGuide': { id: 'Cara Ambil SIM Card', en: 'How to Pick Up Your SIM Card' },
  'paymentConfirmation.success.pickupGuideAlfamart': {
    id: 'Lihat cara ambil di Alfamart',
    en: 'How to pick up at Alfamart',
  },
  'paymentConfirmation.success.pickupGuideIndomaret': {
    id: 'Lihat cara ambil di Indomaret',
    en: 'How to pick up at Indomaret',
  },
  'paymentConfirmation.success.pickupGuideSimCard': { id: 'Panduan Pengiriman', en: 'Delivery Guide' },
  'paymentConfirmation.success.receiveGift': {
    id: 'Aku baru aja dapet hadiah lewat Kelvo!',
    en: 'I just got a gift with Kelvo!',
  },
  'paymentConfirmation.success.title': { id: 'Pembayaran Berhasil', en: 'Payment Successful' },
  'paymentConfirmation.success.pendingDana.credit': {
    id: 'Pembayaran DANA kamu lagi diproses. Pulsanya masuk begitu selesai.',
    en: "We're processing your DANA payment. Your credit will arrive once it clears.",
  },
  'paymentConfirmation.success.pendingDana.goods': {
    id: 'Pembayaran DANA kamu lagi diproses. Barangnya kami kirim begitu selesai.',
    en: "We're processing your DANA payment. We'll send your items once it clears.",
  },
  'paymentConfirmation.success.pendingDana.package': {
    id: 'Pembayaran DANA kamu lagi diproses. Paketnya aktif begitu selesai.',
    en: "We're processing your DANA payment. Your package will start once it clears.",
  },
  'paymentConfirmation.success.pendingDana.reqSim': {
    id: 'Pembayaran DANA kamu lagi diproses. SIM Card barumu kami siapkan begitu selesai.',
    en: "We're processing your DANA payment. We'll prepare your new SIM card once it clears.",
  },
  'paymentConfirmation.success.pickupBoothAlfamart.title': {
    id: 'Tunjukin kode pengambilan ke kasir Alfamart',
    en: 'Show your pickup code to the Alfamart cashier',
  },
  'paymentConfirmation.success.pickupBoothIndomaret.title': { id: 'Lokasi Pengambilan', en: 'Pickup Spot' },
  'paymentConfirmation.success.renewal.credit': {
    id: 'Pulsa kamu segera masuk. Makasih, ya!',
    en: 'Your credit is on its way. Thank you!',
  },
  'paymentConfirmation.success.renewal.goods': {
    id: 'Barang kamu lagi kami kemas dan segera dikirim.',
    en: "We're packing your items and will send them soon.",
  },
  'paymentConfirmation.success.renewal.package': {
    id: 'Paket kamu segera aktif. Selamat menikmati!',
    en: 'Your package will be active shortly. Enjoy!',
  },
  'paymentConfirmation.text.alfamartAdminFee': {
    id: 'Pembayaran di Alfamart kena biaya admin Rp\u00a0{fee}.',
    en: 'An admin fee of Rp\u00a0{fee} applies at Alfamart.',
  },
  'paymentConfirmation.text.expiredWarning': {
    id: 'Selesaikan pembayaran sebelum',
    en: 'Complete your payment before',
  },
  'paymentConfirmation.text.greeting': { id: 'Hai, {name}!', en: 'Hi, {name}!' },
  'paymentConfirmation.text.indomaretAdminFee': {
    id: 'Pembayaran di Indomaret kena biaya admin Rp\u00a0{fee}.',
    en: 'An admin fee of Rp\u00a0{fee} applies at Indomaret.',
  },
  'paymentConfirmation.text.outletAdminFee': {
    id: 'Pembayaran di konter kena biaya admin Rp\u00a0{fee}.',
    en: 'An admin fee of Rp\u00a0{fee} applies at the outlet.',
  },
  'paymentConfirmation.text.paymentStatus': { id: 'Status pembayaran: ', en: 'Payment status: ' },
  'paymentConfirmation.text.pickupBooth': {
    id: 'SIM Card kamu bisa diambil di booth yang kamu pilih.',
    en: 'You can pick up your SIM card at the booth you chose.',
  },
  'paymentConfirmation.text.pickupBoothDesc': {
    id: 'Datang ke booth, tunjukin kode QR ini, lalu bayar dan ambil SIM Card kamu di sana.',
    en: 'Go to the booth, show this QR code, then pay and collect your SIM card there.',
  },
  'paymentConfirmation.text.pickupIndomaret': {
    id: 'Ambil SIM Card kamu di Indomaret dengan kode pengambilan di bawah.',
    en: 'Pick up your SIM card at Indomaret with the code below.',
  },
  'paymentConfirmation.text.quotaValidityInfo': {
    id: 'Setelah SIM Card kamu aktif, masa aktif kuotanya bisa dicek di K-Plan.',
    en: "Once your SIM card is active, you can check your quota's validity in K-Plan.",
  },
  'paymentConfirmation.text.requestStatus': { id: 'Status: ', en: 'Status: ' },
  'paymentConfirmation.text.willSendSIM': {
    id: 'SIM Card kamu segera kami kirim. Ditunggu, ya!',
    en: "We'll send your SIM card soon. Keep an eye out!",
  },

  'changePaymentMethod.button': { id: 'Ganti Metode Pembayaran', en: 'Change Payment Method' },
  'changePaymentMethod.text.desc': {
    id: 'Jangan bayar pakai kode yang lama setelah ini, ya.',
    en: "Please don't pay with the old code afterward.",
  },
  'changePaymentMethod.text.title': { id: 'Mau ganti metode pembayaran?', en: 'Change your payment method?' },

  'linkPayment.button.defaultPayment': { id: 'Jadikan Metode Utama', en: 'Set as Main Method' },
  'linkPayment.button.unlinkPayment': { id: 'Putuskan Akun', en: 'Unlink' },
  'linkPayment.item.connected': { id: 'Terhubung', en: 'Linked' },
  'linkPayment.item.needVerification': { id: 'Belum terhubung', en: 'Not linked yet' },
  'linkPayment.page.description': {
    id: 'Hubungkan sekali aja, biar pembayaran berikutnya lebih praktis.',
    en: 'Link once to make your next payments easier.',
  },
  'linkPayment.page.title': { id: 'Hubungkan e-wallet kamu', en: 'Link your e-wallets' },
  'linkPayment.popup.bindingDana.title': {
    id: 'Hubungkan akun DANA kamu dulu, yuk',
    en: 'Link your DANA account first',
  },
  'linkPayment.popup.changeDefaultPayment.button.later': { id: 'Nanti Aja', en: 'Later' },
  'linkPayment.popup.changeDefaultPayment.button.ok': { id: 'Ya, Ganti', en: 'Yes, Switch' },
  'linkPayment.popup.changeDefaultPayment.desc': {
    id: '{paymentName} bakal jadi pilihan pertama setiap kamu bayar.',
    en: '{paymentName} will be your first choice whenever you pay.',
  },
  'linkPayment.popup.changeDefaultPayment.title': {
    id: 'Jadikan {paymentName} metode utama?',
    en: 'Make {paymentName} your main method?',
  },
  'linkPayment.popup.notEnoughBalance.button.ok': { id: 'Oke', en: 'OK' },
  'linkPayment.popup.notEnoughBalance.description': {
    id: 'Isi saldo e-wallet kamu dulu, atau pilih metode pembayaran lain.',
    en: 'Top up your e-wallet, or choose another way to pay.',
  },
  'linkPayment.popup.notEnoughBalance.title': { id: 'Saldo kamu gak cukup', en: 'Not enough balance' },
  'linkPayment.popup.onboarding.button.later': { id: 'Nanti Aja', en: 'Later' },
  'linkPayment.popup.onboarding.button.setting': { id: 'Hubungkan', en: 'Link Now' },
  'linkPayment.popup.onboarding.description': {
    id: 'Hubungkan e-wallet kamu sekali aja, biar pembayaran berikutnya lebih praktis.',
    en: 'Link your e-wallet once to make your next payments easier.',
  },
  'linkPayment.popup.onboarding.title': { id: 'Mau bayar lebih cepat?', en: 'Want to pay faster?' },
  'linkPayment.popup.relinkEwalletEntryPoint.button.otherOption': { id: 'Metode Lain', en: 'Other Methods' },
  'linkPayment.popup.relinkEwalletEntryPoint.button.relink': { id: 'Hubungkan Ulang', en: 'Relink' },
  'linkPayment.popup.relinkEwalletEntryPoint.description': {
    id: 'Masuk lagi ke akun Kelvo kamu biar {ewallet} bisa dipakai lagi.',
    en: 'Sign in to Kelvo again to keep paying with {ewallet}.',
  },
  'linkPayment.popup.relinkEwalletEntryPoint.title': {
    id: '{ewallet} perlu dihubungkan ulang',
    en: '{ewallet} needs relinking',
  },
  'linkPayment.popup.relinkEwalletSuccess.button.ok': { id: 'Oke', en: 'OK' },
  'linkPayment.popup.relinkEwalletSuccess.description': {
    id: 'E-wallet kamu udah bisa dipakai buat bayar lagi.',
    en: 'You can pay with your e-wallet again.',
  },
  'linkPayment.popup.relinkEwalletSuccess.title': {
    id: '{ewallet} udah terhubung lagi!',
    en: '{ewallet} is linked again!',
  },
  'linkPayment.popup.successBindingDana.desc': {
    id: 'Sekarang kamu bisa bayar langsung pakai saldo DANA.',
    en: 'You can now pay straight from your DANA balance.',
  },
  'linkPayment.popup.successBindingDana.title': { id: 'Yeay, DANA berhasil terhubung!', en: 'Yay, DANA is linked!' },
  'linkPayment.popup.unlinkPayment.button.no': { id: 'Batal', en: 'Cancel' },
  'linkPayment.popup.unlinkPayment.button.yes': { id: 'Ya, Putuskan', en: 'Yes, Unlink' },
  'linkPayment.popup.unlinkPayment.description': {
    id: 'Kamu harus menghubungkannya lagi kalau mau bayar pakai e-wallet ini.',
    en: "You'll need to link it again before you can pay with it.",
  },
  'linkPayment.popup.unlinkPayment.title': {
    id: 'Putuskan akun {paymentName} dari Kelvo?',
    en: 'Unlink {paymentName} from Kelvo?',
  },
  'linkPayment.popup.unlinkPaymentSuccess.button.ok': { id: 'Oke', en: 'OK' },
  'linkPayment.popup.unlinkPaymentSuccess.description': {
    id: 'Kamu bisa menghubungkan {paymentName} lagi kapan aja.',
    en: 'You can link {paymentName} again any time.',
  },
  'linkPayment.popup.unlinkPaymentSuccess.title': {
    id: '{paymentName} udah gak terhubung',
    en: '{paymentName} has been unlinked',
  },
  'linkPayment.popup.verificationFailed.button.tryAgain': { id: 'Coba Lagi', en: 'Try Again' },
  'linkPayment.popup.verificationFailed.description': {
    id: 'Verifikasinya belum berhasil. Coba hubungkan sekali lagi, ya.',
    en: "The verification didn't go through. Please try linking it again.",
  },
  'linkPayment.popup.verificationFailed.title': {
    id: 'E-wallet gagal terhubung',
    en: "We couldn't link your e-wallet",
  },
  'linkPayment.popup.verificationFailedRelog.button.tryAgain': { id: 'Masuk Lagi', en: 'Sign In Again' },
  'linkPayment.popup.verificationFailedRelog.description': {
    id: 'Masuk lagi ke akunmu, lalu hubungkan e-wallet kamu.',
    en: 'Sign in again, then link your e-wallet.',
  },
  'linkPayment.popup.verificationFailedRelog.title': { id: 'Sesi kamu udah habis', en: 'Your session has ended' },
  'linkPayment.popup.verificationSuccess.button.ok': { id: 'Oke', en: 'OK' },
  'linkPayment.popup.verificationSuccess.description': {
    id: 'Sekarang kamu bisa bayar langsung pakai {paymentType}.',
    en: 'You can now pay straight from {paymentType}.',
  },
  'linkPayment.popup.verificationSuccess.title': {
    id: 'Yeay, {paymentType} berhasil terhubung!',
    en: 'Yay, {paymentType} is linked!',
  },
  'linkPayment.popup.verificationSuccessAddMore.button.later': { id: 'Nanti Aja', en: 'Later' },
  'linkPayment.popup.verificationSuccessAddMore.button.ok': { id: 'Tambah Lagi', en: 'Link Another' },
  'linkPayment.popup.verificationSuccessAddMore.description': {
    id: 'Mau hubungkan e-wallet lain sekalian?',
    en: "Want to link another e-wallet while you're here?",
  },
  'linkPayment.popup.verificationSuccessAddMore.title': {
    id: 'Yeay, {paymentType} berhasil terhubung!',
    en: 'Yay, {paymentType} is linked!',
  },
  'linkPayment.primaryPaymentLabel': { id: 'Metode pembayaran utama', en: 'Main payment method' },
  'linkPayment.shortDesc.refresh': { id: 'Perlu dihubungkan ulang', en: 'Needs relinking' },
} satisfies TextTable;
