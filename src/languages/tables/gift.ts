/*
 * Holds the wording for sending and requesting gifts: the form, the credit transfer popups, the
 * request limits, the status pages and the history rows. The texts state limits and fees, but
 * nothing here enforces or calculates them, so they must be kept in step with the rules applied
 * elsewhere. Amounts that may vary, such as admin_fee and min_balance, are slots to be filled in,
 * while the daily limits are written out in the sentences. Some strings hold HTML tags or line
 * breaks, so the place that shows them has to handle both.
 */
import type { TextTable } from '../entry';

/**
 * The numbered inputKelvoNumber pieces form one sentence and must be joined in order without extra
 * spaces: they give "Enter your Kelvo or Solvara PraBayar number here". Piece 4 has no trailing
 * space because piece 5 starts with one. successRequest.desc likewise ends in a space for
 * successRequest.time. maxNote takes its limit as number, but errorMaxNote spells out 40, so a new
 * limit means editing that text too. Three request limits have separate popups:
 * HaveRequestThisNumber for repeating a number, MaxRequest for a sender who reached 10 in a day,
 * and UserAMaxReceived for a recipient who already got 10.
 */
export const giftTexts = {
  'gift.button.sendGift': { id: 'Kirim\nHadiah', en: 'Send\nGift' },
  'gift.button.requestGift': { id: 'Rikues\nHadiah', en: 'Request\nGift' },
  'gift.text.share': { id: 'Bagikan Ke Social Media', en: 'Share To Social Media' },
  'gift.form.descRequestGift': {
    id: '<p>Kamu cuma bisa rikues ke nomor yang sama <b>1x</b> dalam <b>24 jam</b></p>',
    en: '<p>You can only request gift for <b>once</b> in <b>24 hours</b> to one phone number</p>',
  },
  'gift.form.pleaseInputKelvoNumber': {
    id: 'Nomor yang kamu masukkan gak valid',
    en: 'The number you entered is invalid',
  },
  'gift.form.inputKelvoNumber1': { id: 'Masukkan nomor ', en: 'Enter your ' },
  'gift.form.inputKelvoNumber2': { id: 'Kelvo ', en: 'Kelvo ' },
  'gift.form.inputKelvoNumber3': { id: 'atau ', en: 'or ' },
  'gift.form.inputKelvoNumber4': { id: 'Solvara PraBayar', en: 'Solvara PraBayar' },
  'gift.form.inputKelvoNumber5': { id: ' disini', en: ' number here' },
  'gift.form.maxNote': { id: 'Max {number} karakter', en: 'Max. {number} Characters' },
  'gift.form.errorMaxNote': { id: 'Pesan kamu lebih dari 40 karakter', en: 'Your message is more than 40 characters' },
  'gift.successRequest.title': {
    id: 'Yeay, rikues hadiah kamu udah berhasil dikirim!',
    en: 'Yeay, your gift request has been sent!',
  },
  'gift.successRequest.desc': {
    id: 'Rikuesmu akan dibatalkan otomatis jika tidak mendapat respon dalam ',
    en: "Your request will be canceled automatically if you don't get a response within ",
  },
  'gift.successRequest.time': { id: '1x24 jam', en: '1x24 hours' },
  'gift.popup.toastDisableCredit': {
    id: 'Pastikan pulsa kamu cukup untuk melakukan transfer (termasuk biaya layanan {admin_fee})',
    en: 'Make sure you have enough credit balance (including the {admin_fee} fee) to transfer credits',
  },
  'gift.popup.titleErrorBalanceNotEnough': {
    id: 'Kamu belum bisa transfer pulsa!',
    en: "You can't transfer your credit yet!",
  },
  'gift.popup.desc1ErrorBalanceNotEnough': { id: 'Total pulsa yang dibutuhkan', en: 'Total credit needed' },
  'gift.popup.desc2ErrorBalanceNotEnough': {
    id: '(termasuk biaya layanan sebesar [{admin_fee}] dan sisa pulsa minimal {min_balance} setelah melakukan transfer)',
    en: '(including service fee of [{admin_fee}] and remaining credit of at least {min_balance} after transfer)',
  },
  'gift.popup.titleMinBalance': { id: 'Oups, pulsa kamu saat ini tidak cukup', en: 'Oups, your credit is not enough' },
  'gift.popup.descMinBalance': {
    id: 'Pastikan kamu memiliki pulsa untuk mengirim hadiah (minimal {min_balance})',
    en: 'Make sure you have credit to send the gift (at least {min_balance})',
  },
  'gift.popup.titleMaxBalance': {
    id: 'Oups, nomor yang kamu tuju belum bisa menerima pulsa',
    en: "Oups, your destination number can't receive credit yet",
  },
  'gift.popup.descMaxBalance': {
    id: 'Nomor tujuan sudah mencapai jumlah pulsa maksimal',
    en: 'The destination number has reached the maximum credit amount',
  },
  'gift.popup.titleMaxTry': {
    id: 'Oups, kamu udah gak bisa transfer pulsa hari ini',
    en: 'Oups, you can not transfer anymore credits for today',
  },
  'gift.popup.descMaxTry': {
    id: 'Kamu udah melewati batas maksimal transaksi 250 kali atau Rp 1.000.000 dalam 1 hari',
    en: 'You have exceeded the maximum transaction limit of 250 times or Rp 1.000.000 in 1 day',
  },
  'gift.popup.titleRejectRequest': {
    id: 'Kamu yakin mau tolak rikues ini?',
    en: 'Do you want to reject this request?',
  },
  'gift.popup.descRejectRequest': {
    id: 'Kamu akan menolak rikues kirim hadiah ke temen kamu',
    en: 'You will reject the request to send a gift to your friend',
  },
  'gift.popup.titleRejectCreditNotEnough': {
    id: 'Oups, pulsa kamu saat ini tidak cukup',
    en: 'Oups, you have insufficient balance',
  },
  'gift.popup.descRejectCreditNotEnough': {
    id: 'Pastikan kamu memiliki pulsa untuk transfer pulsa',
    en: 'Make sure you have enough credit balance to make credit transfer',
  },
  'gift.popup.titleRejectPostPaidSolvara': {
    id: 'Oups, nomor Solvara yang kamu masukkan tidak sesuai',
    en: 'Oups, you enter wrong Solvara number',
  },
  'gift.popup.descRejectPostPaidSolvara': {
    id: 'Pastikan kamu memasukkan nomor Solvara Prabayar',
    en: 'Make sure you enter a Solvara PraBayar number',
  },
  'gift.popup.confirmTitleCreditTransfer': { id: 'Kamu akan transfer pulsa ke', en: 'Credit Transfer To' },
  'gift.popup.confirmAdminFee': {
    id: '(Termasuk biaya layanan sebesar {admin_fee})',
    en: '(Including the {admin_fee} fee)',
  },
  'gift.popup.confirmNote': {
    id: 'Pulsa kamu bakal otomatis berkurang setelah kamu sukses melakukan transaksi ini',
    en: 'Your credit will be automatically deducted when this transaction is successful',
  },
  'gift.popup.titleJustKelvoNumber': {
    id: 'Oups, ada yang salah nih sama nomor yang kamu pilih',
    en: 'Oups, something went wrong with number you chose',
  },
  'gift.popup.descJustKelvoNumber': {
    id: 'Pastiin kamu memasukan nomor Kelvo yang udah aktif ya, yuk coba lagi',
    en: 'Make sure you input an active Kelvo number, Please try again!',
  },
  'gift.popup.titleRequestGiftEmptyPhone': {
    id: 'Oups, Data penerima rikues hadiah kamu belum bener nih',
    en: 'Oups, your gift request recipient is still not right',
  },
  'gift.popup.descRequestGiftEmptyPhone': {
    id: 'Yuk, masukin dulu data penerima rikues hadiahnya dengan benar',
    en: 'Please input the request gift recipient data correctly',
  },
  'gift.popup.titleHaveRequestThisNumber': {
    id: 'Oups, kamu gak bisa rikues hadiah lagi ke nomor ini..',
    en: 'Oups, you can not request another gift to this number..',
  },
  'gift.popup.descHaveRequestThisNumber': {
    id: 'Kamu udah gak bisa rikues hadiah ke nomor ini lagi hari ini',
    en: 'You are not able to request gift from this number for today',
  },
  'gift.popup.titleMaxRequest': {
    id: 'Oups, kamu gak bisa rikues hadiah lagi hari ini..',
    en: 'Oups, you can not request another gift for today..',
  },
  'gift.popup.descMaxRequest': {
    id: 'Kamu udah gak bisa rikues hadiah lagi karena sudah mencapai batas harian maksimal 10x',
    en: 'You can no longer request gift as you have reached the maximum daily limit of 10x',
  },
  'gift.popup.titleUserAMaxReceived': {
    id: 'Oups, nomor ini udah terima 10 rikues hadiah dalam sehari',
    en: 'Oups, this number has received 10 gift requests in a day',
  },
  'gift.popup.descUserAMaxReceived': {
    id: 'Coba rikues lagi besok ya! Atau coba rikues lagi ke nomor lain',
    en: 'Try to send the request tomorrow or send the request to other number',
  },
  'gift.statusPage.expired': { id: 'Rikues Expired!', en: 'Request Expired!' },
  'gift.statusPage.gotRequestGift.title': { id: 'Ada rikues hadiah dari temenmu', en: 'You get a gift request' },
  'gift.statusPage.gotRequestGift.desc': {
    id: '<p>Kamu bisa menyetujui/menolak rikues ini dalam waktu <b>1x24 jam</b> sebelum rikues ini dibatalkan secara otomatis </p>',
    en: '<p>You can approve/reject this request within <b>1x24 hours</b> before this request is automatically cancelled</p>',
  },
  'gift.statusPage.reject.user': { id: 'Rikues hadiah kamu ditolak', en: 'Your gift request is rejected' },
  'gift.statusPage.reject.system': {
    id: 'Huhu, rikues hadiah kamu dibatalin oleh sistem',
    en: 'Huhu, your gift request has been cancelled by system',
  },
  'gift.history.destination': { id: 'Tujuan: <b>{number}</b>', en: 'To: <b>{number}</b>' },
  'gift.history.message': { id: 'Pesan: {message}', en: 'Message: {message}' },
} satisfies TextTable;
