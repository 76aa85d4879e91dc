/*
 * Holds the Indonesian and English wording for getting into an account and managing it: signing in
 * and up, guest mode, adding or deleting an email, and confirming purchases with a code. The part
 * of a key before its first dot is its topic, and a table test fails if another file uses the same
 * topic, so new `otp` or `guestMode` texts belong here. Names in braces, such as `{provider}` or
 * `{number}`, are filled by the look-up from the caller's parameters and must be the same in both
 * languages.
 */
import type { TextTable } from '../entry';

/**
 * Several entries are pieces of one sentence, so blanks at their ends matter:
 * `authMenu.tnc.agreement1` ends in one and `authMenu.tnc.agreement2` has one on each side, or the
 * words would run together. `msisdnAuth.desc` and `ubindAccount.unbindOtp.title` carry `<b>` and
 * `<p>` tags that a plain text view would show literally. With `{ minutes: 5 }`,
 * `otp.popup.threeTimesSubmitDesc` ends in "try again in 5 min." Use keys as spelt, `ubindAccount`
 * included, because look-ups match exactly. `satisfies` checks that each entry has both languages
 * yet keeps the literal keys in the type.
 */
export const authTexts = {
  'auth.popup.errEmail.title': {
    id: 'Oops... Email kamu tidak ditemukan',
    en: 'Oops... We unable to identify your email',
  },
  'auth.popup.errEmail.desc': {
    id: 'Pastikan akun socmed kamu ada emailnya ya dan mengizinkan Kelvo untuk dapat mengakses email kamu ya',
    en: 'Please make sure your socmed account has an email and allow Kelvo to access your email',
  },
  'auth.popup.noNumber.title': {
    id: 'Akun {provider} ini belum punya nomor Kelvo',
    en: 'This {provider} account has no Kelvo number yet',
  },
  'auth.popup.noNumber.desc': {
    id: 'Udah punya nomor Kelvo? Masuk pakai nomor itu buat lihat kuota dan pulsamu, ya.',
    en: 'Already have a Kelvo number? Sign in with it to see your quota and credit.',
  },
  'auth.popup.noNumber.button': { id: 'Masuk Cara Lain', en: 'Sign In Another Way' },
  'auth.input.label': { id: 'Nomor HP', en: 'Phone Number' },
  'auth.input.note': { id: 'Kode OTP bakal dikirim ke nomor ini', en: "We'll send a code to this number" },
  'auth.button.help': { id: 'Butuh Bantuan?', en: 'Need Help?' },
  'auth.OTP.desc': {
    id: 'Masukkan 6 digit kode OTP yang kami kirim lewat SMS',
    en: 'Enter the 6-digit code we sent you by SMS',
  },
  'auth.OTP.descEmail': {
    id: 'Masukkan 6 digit kode OTP yang kami kirim ke email kamu',
    en: 'Enter the 6-digit code we sent to your email',
  },
  'auth.OTP.notReceive': { id: 'Belum terima kode OTP? ', en: 'Didn’t receive OTP code? ' },
  'auth.OTP.sendAgain': { id: 'Kirim lagi', en: 'Resend now' },

  'authMenu.button.text.google': { id: 'Lanjut dengan Gmail', en: 'Continue with Gmail' },
  'authMenu.button.text.facebook': { id: 'Masuk dengan Facebook', en: 'Sign In with Facebook' },
  'authMenu.button.text.apple': { id: 'Masuk dengan Apple', en: 'Sign in with Apple' },
  'authMenu.button.text.msisdn': { id: 'Nomor HP (Semua Operator)', en: 'Phone number (All Provider)' },
  'authMenu.button.text.kelvo': { id: 'Masuk dengan nomor Kelvo', en: 'Sign In with Kelvo number' },
  'authMenu.button.register.google': { id: 'Daftar dengan Gmail', en: 'Sign Up with Gmail' },
  'authMenu.button.register.facebook': { id: 'Daftar dengan Facebook', en: 'Sign Up with Facebook' },
  'authMenu.button.register.apple': { id: 'Daftar dengan Apple', en: 'Sign up with Apple' },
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
  'authMenu.signup.popupDisableDesc': {
    id: 'Maaf ya, metode pendaftaran ini lagi dibatasi. Coba dengan cara lain, yuk.',
    en: 'Sorry, this way of signing up is unavailable right now. Please try another.',
  },
  'authMenu.popupButtonTryAgain': { id: 'Coba Lagi Nanti', en: 'Try Again Later' },

  'msisdnAuth.navbar': { id: 'Masuk', en: 'Sign In' },
  'msisdnAuth.input': { id: 'Berapa nomor HP kamu?', en: "What's your phone number?" },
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

  'footer.onboarding.agreement1': {
    id: 'Dengan memakai {product}, kamu menyetujui ',
    en: 'By using {product}, you agree to the ',
  },
  'footer.onboarding.agreement2': { id: ' dan ', en: ' and ' },
  'footer.onboarding.agreement3': { id: ' dari ', en: ' of ' },
  'footer.onboarding.privacyPolicy': { id: 'Kebijakan Privasi', en: 'Privacy Policy' },
  'footer.onboarding.termsOfServices': { id: 'Ketentuan Layanan', en: 'Terms of Service' },

  'welcome.button.buy': { id: 'Beli SIM Kelvo', en: 'Get a Kelvo SIM' },
  'welcome.button.login': { id: 'Masuk', en: 'Sign In' },
  'welcome.failed.title': { id: 'Selamat datang di Kelvo', en: 'Welcome to Kelvo' },
  'welcome.failed.desc': {
    id: 'Halaman ini belum termuat semua. Cek koneksi kamu, lalu coba lagi.',
    en: "Part of this page didn't load. Check your connection and try again.",
  },
  'welcome.accountLost.title': { id: 'Akunmu belum bisa dimuat', en: "We couldn't load your account" },
  'welcome.accountLost.desc': {
    id: 'Kamu gak perlu masuk lagi. Cek koneksi kamu, lalu coba lagi.',
    en: "You don't need to sign in again. Check your connection and try again.",
  },

  'tab.createAccount': { id: 'Buat Akun', en: 'Create Account' },

  'guestMode.name': { id: 'Hai, Tamu!', en: 'Hi, Guest!' },
  'guestMode.youAreGuest': { id: 'Kamu lagi di mode tamu', en: 'You are in guest mode' },
  'guestMode.notJoined': { id: 'Kamu belum jadi Anak Kelvo', en: "You haven't joined Kelvo yet" },
  'guestMode.registerGuest': { id: 'Daftar atau Masuk', en: 'Sign Up or Sign In' },
  'guestMode.text.or': { id: 'atau', en: 'or' },
  'guestMode.modal.title': { id: 'Oups, kamu belum bisa akses..', en: "Oops, you can't access yet.." },
  'guestMode.modal.subtitle': {
    id: 'Gabung jadi Anak Kelvo atau masuk dulu buat nikmatin semua fiturnya.',
    en: 'Join Kelvo or sign in to enjoy every feature.',
  },
  'guestMode.modal.orderButton': { id: 'Pesan SIM Card & Daftar', en: 'Order SIM Card & Register' },
  'guestMode.modal.loginButton': { id: 'Masuk', en: 'Login' },
  'guestMode.popup.title': { id: 'Oups, kamu belum bisa akses..', en: "Oups, you can't access yet.." },
  'guestMode.popup.desc': {
    id: 'Konten ini cuma bisa diakses oleh pelanggan Kelvo terdaftar',
    en: 'This content can only be accessed by registered Kelvo subscribers',
  },
  'guestMode.popup.noLine': {
    id: 'Konten ini bisa kamu buka begitu nomor Kelvo kamu aktif',
    en: 'You can open this content as soon as your Kelvo number is active',
  },
  'guestMode.button.join': { id: 'Pesan SIM Card & Daftar', en: 'Order SIM Card & Register' },
  'guestMode.button.signUp': { id: 'Daftar Sekarang', en: 'Sign Up Now' },
  'guestMode.button.login': { id: 'Masuk', en: 'Login' },
  'guestMode.button.try': { id: 'Lihat-Lihat Dulu', en: 'Try Guest Mode' },
  'guestMode.button.buySimCard': { id: 'Beli SIM Card', en: 'Buy a SIM Card' },

  'socialMediaBinding.title': { id: 'Lengkapi akunmu dengan email, yuk!', en: 'Add an email to your account!' },
  'socialMediaBinding.subtitle': {
    id: 'Cukup hubungkan akun Google kamu, gak perlu bikin password baru.',
    en: 'Just connect your Google account. No new password needed.',
  },
  'socialMediaBinding.requestSIM.title': {
    id: 'Lengkapi email kamu dulu buat ganti SIM Card',
    en: 'Add your email to replace your SIM card',
  },
  'socialMediaBinding.kelvospace.title': {
    id: 'Lengkapi data email kamu buat nikmatin KelvoSpace!',
    en: 'Complete your email data to enjoy KelvoSpace!',
  },
  'socialMediaBinding.profile.title': { id: 'Lengkapi profilmu dengan email', en: 'Add an email to your profile' },
  'socialMediaBinding.mixtape.title': {
    id: 'Lengkapi email kamu buat dengerin Mixtape!',
    en: 'Add your email to listen to Mixtape!',
  },
  'socialMediaBinding.discover.title': {
    id: 'Lengkapi email kamu buat baca Discover!',
    en: 'Add your email to read Discover!',
  },
  'socialMediaBinding.button.google': { id: 'Hubungkan dengan Google', en: 'Connect with Google' },
  'socialMediaBinding.button.facebook': { id: 'Hubungkan dengan Facebook', en: 'Connect with Facebook' },
  'socialMediaBinding.popup.errorEmail.title': {
    id: 'Oops... Email kamu tidak bisa digunakan',
    en: 'Oops... We cannot use your email',
  },
  'socialMediaBinding.popup.errorEmail.desc': {
    id: 'Pastikan akun socmed kamu ada emailnya ya dan belum terdaftar di Kelvo',
    en: 'Please make sure your socmed account has an email and never registered in Kelvo',
  },

  'otp.description': {
    id: 'Kalau aktif, pembelian pakai pulsa perlu kamu konfirmasi dengan kode OTP yang kami kirim lewat SMS, biar pulsamu lebih aman.',
    en: 'When this is on, you confirm purchases paid with credit using a code we send by SMS. It helps keep your credit safe.',
  },
  'otp.toggleText': { id: 'Konfirmasi dengan OTP', en: 'Confirm with an SMS code' },
  'otp.popup.defaultBtn': { id: 'Coba Lagi', en: 'Try Again' },
  'otp.popup.defaultDesc': {
    id: 'Lagi ada kendala nih. Coba sekali lagi, ya.',
    en: 'Something went wrong. Please try once more.',
  },
  'otp.popup.defaultTitle': { id: 'Verifikasi belum berhasil', en: "We couldn't verify your code" },
  'otp.popup.failedBtn': { id: 'Oke', en: 'OK' },
  'otp.popup.failedDesc': {
    id: 'Lagi ada kendala nih. Tunggu sebentar, lalu coba lagi.',
    en: 'Something went wrong. Wait a moment, then try again.',
  },
  'otp.popup.failedTitle': { id: 'Permintaan kamu belum berhasil', en: "That didn't go through" },
  'otp.popup.failedWithin3MinutesTitle': {
    id: 'Kode baru bisa diminta tiap 3 menit',
    en: 'You can request a code every 3 minutes',
  },
  'otp.popup.failedWithinMinutesBtn': { id: 'Oke', en: 'OK' },
  'otp.popup.failedWithinMinutesDesc': {
    id: 'Tunggu beberapa menit sebelum minta kode baru, ya.',
    en: 'Please wait a few minutes before requesting a new one.',
  },
  'otp.popup.failedWithinMinutesTitle': { id: 'Kamu baru aja minta kode OTP', en: "You've just requested a code" },
  'otp.popup.threeTimesSubmitBtn': { id: 'Mengerti', en: 'Got It' },
  'otp.popup.threeTimesSubmitDesc': {
    id: 'Demi keamanan akunmu, coba lagi dalam {minutes} menit, ya.',
    en: 'To keep your account safe, please try again in {minutes} min.',
  },
  'otp.popup.threeTimesSubmitTitle': { id: 'Terlalu banyak percobaan', en: 'Too many attempts' },
  'otp.popup.timeOutBtn': { id: 'Kirim Ulang', en: 'Send New Code' },
  'otp.popup.timeoutDesc': {
    id: 'Minta kode baru, lalu masukkan sebelum waktunya habis.',
    en: 'Request a new code and enter it before the time runs out.',
  },
  'otp.popup.timeoutTitle': { id: 'Kode OTP udah kedaluwarsa', en: 'Your code has expired' },
  'otp.popup.wrongBtn': { id: 'Ketik Ulang', en: 'Try Again' },
  'otp.popup.wrongDesc': {
    id: 'Pastiin kamu pakai 6 digit kode terbaru dari kami.',
    en: 'Make sure you use the latest 6-digit code we sent you.',
  },
  'otp.popup.wrongTitle': { id: 'Kode OTP salah', en: 'Wrong code' },
  'otp.popup.wrongTryAgainBtn': { id: 'Kirim Ulang', en: 'Send New Code' },
  'otp.welcomeModal.btnLater': { id: 'Nanti Aja', en: 'Later' },
  'otp.welcomeModal.btnSetting': { id: 'Buka Pengaturan', en: 'Open Settings' },
  'otp.welcomeModal.desc': {
    id: 'Kamu bisa atur apakah pembelian pakai pulsa perlu dikonfirmasi dengan kode OTP.',
    en: 'You can choose whether purchases paid with credit need an SMS code.',
  },
  'otp.welcomeModal.title': { id: 'Jaga pulsamu dengan OTP', en: 'Protect your credit with a code' },

  'ubindAccount.unbindList.navbar': { id: 'Pengaturan Akun', en: 'Account Settings' },
  'ubindAccount.unbindList.appleID': { id: 'Apple ID', en: 'Apple ID' },
  'ubindAccount.unbindList.google': { id: 'Google', en: 'Google' },
  'ubindAccount.unbindList.facebook': { id: 'Facebook', en: 'Facebook' },
  'ubindAccount.unbindList.title': { id: 'Akun yang terhubung', en: 'Linked account' },
  'ubindAccount.unbindList.desc': {
    id: 'Kamu bisa hapus email dari akun Kelvo kamu. Selanjutnya kamu cuma bisa login/masuk ke aplikasi Kelvo pake nomor Kelvo selama HP kamu terhubung ke jaringan Kelvo ya!',
    en: 'You can delete email from your Kelvo account. Then you can only login to Kelvo apps using Kelvo number while your phone is connected to Kelvo network',
  },
  'ubindAccount.unbindList.remove': { id: 'Hapus', en: 'Delete' },
  'ubindAccount.unbindList.removeAccount': { id: 'Hapus Email', en: 'Delete Email' },
  'ubindAccount.unbindList.confirm': { id: 'Saya telah membaca dan setuju', en: 'I have read and agree' },
  'ubindAccount.unbindList.info': {
    id: 'Baca ini dulu sebelum hapus email, ya',
    en: 'Read this before you delete your email',
  },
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
  'ubindAccount.unbindOtp.otp': { id: 'Kirim ulang kode OTP', en: 'Resend code' },
  'ubindAccount.unbindOtp.navbar': { id: 'Hapus Email', en: 'Delete Email' },
  'ubindAccount.popup.titleConfirm': {
    id: 'Udah yakin kamu mau hapus email kamu?',
    en: 'Are you sure to delete your email?',
  },
  'ubindAccount.popup.descConfirm': {
    id: 'Dengan hapus email kamu bakal kehilangan info & promo menarik loh :(',
    en: 'By deleting your email you will lose important & interesting promo :(',
  },
  'ubindAccount.button.sure': { id: 'Yakin', en: 'Sure' },
  'ubindAccount.button.ok': { id: 'Oke', en: 'OK' },
  'ubindAccount.button.cancel': { id: 'Ga Jadi', en: 'Cancel' },
  'ubindAccount.button.cancelAccount': { id: 'Batalkan', en: 'Cancel' },
  'ubindAccount.button.removeAccount': { id: 'Hapus Email', en: 'Delete Email' },
} satisfies TextTable;
