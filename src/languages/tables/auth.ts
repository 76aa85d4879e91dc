import type { TextTable } from '../entry';

export const authTexts = {
  'auth.popup.errEmail.title': {
    id: 'Oops... Email kamu tidak ditemukan',
    en: 'Oops... We unable to identify your email',
  },
  'auth.popup.errEmail.desc': {
    id: 'Pastikan akun socmed kamu ada emailnya ya dan mengizinkan Kelvo untuk dapat mengakses email kamu ya',
    en: 'Please make sure your socmed account has an email and allow Kelvo to access your email',
  },
  'auth.OTP.notReceive': { id: 'Belum terima kode OTP? ', en: 'Didn’t receive OTP code? ' },
  'auth.OTP.sendAgain': { id: 'Kirim lagi', en: 'Resend now' },

  'authMenu.button.text.msisdn': { id: 'Nomor HP (Semua Operator)', en: 'Phone number (All Provider)' },
  'authMenu.button.text.kelvo': { id: 'Masuk dengan nomor Kelvo', en: 'Sign In with Kelvo number' },
  'authMenu.tnc.agreement1': {
    id: 'Dengan menekan salah satu opsi berarti kamu setuju dengan ',
    en: 'By clicking one of the options you agree to ',
  },
  'authMenu.tnc.termsOfServices': { id: 'Ketentuan Layanan', en: 'Terms of Service' },
  'authMenu.tnc.agreement2': { id: ' dan ', en: ' and ' },
  'authMenu.tnc.privacyPolicy': { id: 'Kebijakan Privasi ', en: 'Privacy Policy ' },
  'authMenu.login.popupDisableTitle': { id: 'Metode Login Lagi Dibatasin', en: 'Login Method is Restricted' },
  'authMenu.login.popupDisableDesc': {
    id: 'Huhu maaf ya. Metode login ini lagi dibatasi. Coba dengan cara lain yuk?',
    en: 'Sorry, this login method is restricted. Try with another method :)',
  },
  'authMenu.signup.popupDisableTitle': { id: 'Metode Pendaftaran Lagi Dibatasin', en: 'Sign Up Method is Restricted' },
  'authMenu.popupButtonTryAgain': { id: 'Coba Lagi Nanti', en: 'Try Again Later' },

  'msisdnAuth.desc': {
    id: 'Masukin <b>nomor HP Kelvo</b> ataupun <b>operator lainnya</b> yang <b>masih aktif</b>.',
    en: 'Enter your <b>Kelvo number</b> or <b>other operator number</b> that <b>still active</b>.',
  },
  'msisdnAuth.label.default': {
    id: 'Pastiin nomor HP kamu benar dan masih aktif ya',
    en: 'Make sure your number is correct and still active',
  },
  'msisdnAuth.label.invalid': {
    id: 'Nomor tidak valid, coba cek lagi.',
    en: 'The number is invalid, please check again.',
  },

  'guestMode.youAreGuest': { id: 'Kamu lagi di mode tamu', en: 'You are in guest mode' },
  'guestMode.modal.title': { id: 'Oups, kamu belum bisa akses..', en: "Oops, you can't access yet.." },
  'guestMode.popup.title': { id: 'Oups, kamu belum bisa akses..', en: "Oups, you can't access yet.." },
  'guestMode.popup.desc': {
    id: 'Konten ini cuma bisa diakses oleh pelanggan Kelvo terdaftar',
    en: 'This content can only be accessed by registered Kelvo subscribers',
  },
  'guestMode.button.join': { id: 'Pesan SIM Card & Daftar', en: 'Order SIM Card & Register' },
  'guestMode.button.login': { id: 'Masuk', en: 'Login' },
  'guestMode.button.try': { id: 'Lihat-Lihat Dulu', en: 'Try Guest Mode' },

  'socialMediaBinding.popup.errorEmail.title': {
    id: 'Oops... Email kamu tidak bisa digunakan',
    en: 'Oops... We cannot use your email',
  },
  'socialMediaBinding.popup.errorEmail.desc': {
    id: 'Pastikan akun socmed kamu ada emailnya ya dan belum terdaftar di Kelvo',
    en: 'Please make sure your socmed account has an email and never registered in Kelvo',
  },

  'ubindAccount.unbindList.desc': {
    id: 'Kamu bisa hapus email dari akun Kelvo kamu. Selanjutnya kamu cuma bisa login/masuk ke aplikasi Kelvo pake nomor Kelvo selama HP kamu terhubung ke jaringan Kelvo ya!',
    en: 'You can delete email from your Kelvo account. Then you can only login to Kelvo apps using Kelvo number while your phone is connected to Kelvo network',
  },
  'ubindAccount.unbindList.confirm': { id: 'Saya telah membaca dan setuju', en: 'I have read and agree' },
  'ubindAccount.unbindList.desc1': {
    id: 'Akun Kelvo kamu akan tetap aktif, tapi kamu cuma bisa masuk ke dalam aplikasi jika gadget/HP kamu terhubung jaringan Kelvo dengan metode login menggunakan nomor Kelvo',
    en: 'Your Kelvo account will remain active, but you can only login to the apps while your gadget is connected to the Kelvo network by logging in using Kelvo number',
  },
  'ubindAccount.unbindList.desc2': {
    id: 'Jika kamu menghapus email dari akun Kelvo kamu dan login pake nomor Kelvo, kamu gak bisa lagi menambahkan email ke akun Kelvo kamu',
    en: 'If you delete your email from your Kelvo account and log in with your Kelvo number, you will no longer be able to add emails to your Kelvo account',
  },
  'ubindAccount.unbindList.desc3': {
    id: 'Jika kamu menghapus email dari akun Kelvo kamu, maka email kamu akan diperlakukan seperti akun baru',
    en: 'If you delete your email from your Kelvo account, your email will be treated like a new account',
  },
  'ubindAccount.unbindList.desc4': {
    id: 'Jika kamu menghapus email dari akun Kelvo, kamu gak bisa lagi melakukan ganti SIM Card jika ada kerusakan fisik di SIM Card Kelvo kamu',
    en: 'If you delete your email from your Kelvo account, you can no longer replace your SIM card if there is physical damage to your Kelvo SIM Card',
  },
  'ubindAccount.unbindList.desc5': {
    id: 'Jika kamu menghapus email dari akun Kelvo, kamu gak bisa lagi mengakses fitur Kelvo space',
    en: 'If you delete your email from your Kelvo account, you will no longer be able to access the Kelvo space feature',
  },
  'ubindAccount.unbindList.desc6': {
    id: 'Jika kamu menghapus email dari akun Kelvo setelah kamu melakukan transaksi, kamu tidak akan mendapatkan konfirmasi pembayaran melalui email lagi.',
    en: 'If you delete your email from your Kelvo account after you make a transaction, you will no longer get payment confirmation via email',
  },
  'ubindAccount.unbindList.desc7': {
    id: 'Jika kamu menghapus email dari akun Kelvo, kamu gak akan mendapatkan campaign promosi melalui email lagi',
    en: 'If you delete your email from your Kelvo account, you will no longer get promotional campaigns via email anymore',
  },
  'ubindAccount.unbindList.desc8': {
    id: 'Jika kamu menghapus email dari akun Kelvo, kamu gak akan mendapatkan notifikasi apapun di email kamu.',
    en: 'If you delete your email from your Kelvo account, you will no longer get any notification in your email',
  },
  'ubindAccount.unbindList.desc9': {
    id: 'Kalo kamu sudah menyetujui semua syarat untuk melakukan hapus akun, maka permintaan hapus akun tidak dapat dibatalkan',
    en: 'If you have agreed to all the conditions for deleting an account, then the request to delete an account cannot be canceled',
  },
  'ubindAccount.unbindSuccess.title': {
    id: 'Email kamu udah berhasil dihapus',
    en: 'Your email has been successfully deleted',
  },
  'ubindAccount.unbindSuccess.desc': {
    id: 'Email kamu sudah berhasil dihapus dari akun kamu. Selanjutnya, pastiin kamu terhubung ke jaringan Kelvo ya waktu login!',
    en: 'Your email has been successfully deleted from your account. Make sure you are connected to Kelvo network to log in!',
  },
  'ubindAccount.unbindOtp.title': {
    id: '<p>Ketik 6 digit kode OTP yang sudah dikirimkan ke nomor <b>{number}</b> </p>',
    en: '<p>Enter the 6-digit OTP code that has been sent to your number <b>{number}</b> </p>',
  },
  'ubindAccount.unbindOtp.desc': {
    id: 'Kode OTP telah dikirim. Tunggu untuk kirim ulang kode OTP',
    en: 'The OTP code has been sent. Please wait for resend',
  },
  'ubindAccount.popup.titleConfirm': {
    id: 'Udah yakin kamu mau hapus email kamu?',
    en: 'Are you sure to delete your email?',
  },
  'ubindAccount.popup.descConfirm': {
    id: 'Dengan hapus email kamu bakal kehilangan info & promo menarik loh :(',
    en: 'By deleting your email you will lose important & interesting promo :(',
  },
  'ubindAccount.button.sure': { id: 'Yakin', en: 'Sure' },
  'ubindAccount.button.cancel': { id: 'Ga Jadi', en: 'Cancel' },
} satisfies TextTable;
