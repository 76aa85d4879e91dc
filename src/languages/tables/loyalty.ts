/*
 * Carries the Indonesian and English wording for kCoin redemption, membership levels, the user's
 * own rewards and voucher states. Four key prefixes, `loyalty.`, `perkora.`, `myReward.` and
 * `reward.`, share this one table, and index.ts merges them all into the flat `texts` object. Some
 * entries are whole sentences with placeholders, others are fragments whose leading or trailing
 * spaces let them join a number, a link or another fragment. A few contain HTML tags and show as
 * intended only where the result is rendered as markup; as plain text, the `<p>` and `<b>` would
 * be visible.
 */
import type { TextTable } from '../entry';

/**
 * Fragments fit together by their spaces: `perkora.text.earn`, `earnMoreCoin` with coin 50 and
 * `nextLevel` with title Gold give "Kumpulkan 50 kCoin lagi untuk meningkatkan ke level Gold", and
 * `toStay` replaces the last part when the level is to be kept. Trimming any of them would run
 * words together. Placeholder names don't always tell the value: `{name}` is a kCoin amount in
 * `loyalty.desc.remainingNextLevel` but a status in `loyalty.text.nextLevel`, and `{expiredDate}`
 * is the day of use in `reward.voucher.redeemed`. `perkora.popup.resetDesc` needs `{level}`,
 * `{period}` and `{year}`, its title only `{period}`.
 */
export const loyaltyTexts = {
  'loyalty.sme.title': {
    id: 'Yeay! Kamu berhasil tukerin {coin} kCoin kamu buat {name}',
    en: 'Yeay! You have sucessfully redeemed {coin} kCoin for {name}',
  },
  'loyalty.sme.descNew': { id: 'Reward {name} siap digunakan.', en: '{name} reward is ready to used' },
  'loyalty.adsora.greating': { id: 'Haloo {name}! \nSelamat Menikmati', en: 'Hi {name}! \nEnjoy' },
  'loyalty.adsora.modal.errorTitle': { id: 'Oups, ada sedikit kendala..', en: 'Oups, something went wrong' },
  'loyalty.adsora.modal.errorDesc': {
    id: 'Eits, tenang. yuk coba lagi \n masukkin kode merchant-nya',
    en: 'Please re-enter the merchant code to use the voucher',
  },
  'loyalty.title.successRedeem': {
    id: 'Yeay! Kamu berhasil tukerin {coin} kCoins kamu buat {name}',
    en: 'Yay! You have succesfully redeemed {coin} kCoins to get {name}',
  },
  'loyalty.title.expiredVoucherCode': { id: 'KEDALUWARSA', en: 'EXPIRED' },
  'loyalty.desc.validityPoint': { id: 'Berlaku sampai: ', en: 'Valid until: ' },
  'loyalty.desc.remainingNextLevel': {
    id: 'Kumpulin {name} kCoin buat naik status',
    en: 'Collect {name} kCoin to level up status',
  },
  'loyalty.desc.successRedeem': {
    id: 'Reward {name} sudah aktif. Enjoy! ',
    en: 'Your {name} is already activated. Enjoy!',
  },
  'loyalty.desc.infoRewardTelco1': {
    id: 'Paket kamu sudah aktif, untuk info sisa kuota dan masa berlaku dapat dilihat di ',
    en: 'Your package is already active, for information on remaining quota and validity period, please see ',
  },
  'loyalty.desc.infoRewardTelco2': { id: 'K-Plan > Detail pemakaian.', en: 'K-Plan > Usage details.' },
  'loyalty.text.clickHere': { id: 'klik disini ', en: 'click here ' },
  'loyalty.text.nextLevel': { id: ' kCoin lagi buat jadi {name}', en: ' more kCoin to get {name} status' },
  'loyalty.text.lastLevel': {
    id: '{coin} poin lagi agar kita bisa langgeng',
    en: 'need another {coin} more kCoin so we can last long',
  },
  'loyalty.text.limitRedeemValue': { id: '1x penukaran / orang', en: '1x redemption / person' },
  'loyalty.button.isNotEnough': { id: 'kCoin gak cukup', en: 'Not enough kCoin' },
  'loyalty.button.rewardEmpty': { id: 'Oops, hadiahnya sudah habis', en: 'Oups, the reward is out of stock' },
  'loyalty.modal.confirmation.title': {
    id: 'Mau tukar kCoin dengan reward ini?',
    en: 'Do you want to redeem for this reward?',
  },
  'loyalty.modal.confirmation.desc': {
    id: 'Kamu bisa dapetin reward ini dengan tukar {amount} kCoin',
    en: 'You can get this reward by exchanging {amount} kCoin',
  },
  'loyalty.modal.redeemNonTelco.desc': {
    id: '<p>Cek SMS/email kamu buat nemuin kode voucher <b>{voucherName}</b>. Kalo belum ada, bisa langsung chat di Live Chat ya!</p>',
    en: '<p>Check your SMS/email inbox to find the voucher code of <b>{voucherName}</b>. If you can’t find one, ask at Live Chat!</p>',
  },
  'loyalty.modal.rewardNotFoundLBO.title': {
    id: 'Oups, reward ini cuma tersedia di {location}',
    en: 'Oups, this reward is only available at {location}',
  },
  'loyalty.modal.redeemBuyPackagesFirst.title': {
    id: 'Oups.. penukaran kamu belum berhasil :(',
    en: "Oops... your exchange hasn't been successful :(",
  },
  'loyalty.modal.redeemBuyPackagesFirst.desc': {
    id: 'Kamu harus memiliki paket aktif untuk menukarkan reward, yuk beli paket kuota/topping dulu!',
    en: "You must have an active package to exchange rewards, let's buy an quota/topping packages package first!",
  },
  'loyalty.modal.rewardNotFound.title': { id: 'Oups.. reward tidak ditemukan :(', en: 'Oops.. reward not found :(' },

  'perkora.register': { id: ' Daftar Sekarang', en: ' Sign Up now' },
  'perkora.desc.getMoreKcoin': {
    id: '<p>Kumpulin {kcoin} kCoin lagi sebelum <b>{expired}</b> buat naik level ke {title}</p>',
    en: '<p>Collect another {kcoin} kCoins before <b>{expired}</b> to get {title} level</p>',
  },
  'perkora.desc.toKeepLv': {
    id: '<p>Kumpulin {kcoin} kCoin lagi sebelum <b>{expired}</b> biar tetap di level {title}</p>',
    en: '<p>Collect another {kcoin} kCoins before <b>{expired}</b> to stay at {title} level</p>',
  },
  'perkora.text.onlyIn': { id: 'Hanya di ', en: 'Only in ' },
  'perkora.text.exchange': { id: 'Tukar sebelum {expired}', en: 'Swap before {expired}' },
  'perkora.text.nextLevel': { id: ' untuk meningkatkan ke level {title}', en: ' to upgrade to {title}' },
  'perkora.text.lastLevel': { id: 'Level kamu diperiode {date}', en: 'Your level in the period {date}' },
  'perkora.text.earnMoreCoin': { id: '{coin} kCoin lagi', en: '{coin} kCoin again' },
  'perkora.text.earn': { id: 'Kumpulkan ', en: 'Collect ' },
  'perkora.text.toStay': { id: ' untuk mempertahankan di level {title}', en: ' to stay at {title}' },
  'perkora.text.moreInfo': { id: 'Info Selengkapnya ', en: 'More Information ' },
  'perkora.text.validUntil': { id: 'Berlaku sampai: ', en: 'Valid until: ' },
  'perkora.text.youWillGet': { id: 'Kamu bakal dapet ', en: 'You will get ' },
  'perkora.text.fromThisTrx': { id: ' kCoin dari transaksi ini', en: ' kCoin from this transaction' },
  'perkora.text.redeemBefore': { id: 'Tukar sebelum {date}', en: 'Redeem before {date}' },
  'perkora.popup.welcomeTitle': { id: 'Selamat datang Anak Kelvo', en: 'Welcome Anak Kelvo' },
  'perkora.popup.welcomeDesc': {
    id: 'Hai, selamat datang di perkora, saat ini kamu berada di level {level}. Yuk cek perkora kamu!',
    en: "Hi, welcome to perkora, you are currently at {level} level. Let's check your perkora!",
  },
  'perkora.popup.levelUpTitle': { id: 'Yeay, kamu naik level!', en: 'Level Up!' },
  'perkora.popup.levelUpDesc': {
    id: 'Kamu berhasil naik ke level {level}. Tingkatkan lagi transaksi kamu buat naik ke level selanjutnya!',
    en: 'You have leveled up to {level} level. Make more transactions again to go to the next level!',
  },
  'perkora.popup.resetTitle': {
    id: 'Yeay, level kamu di periode {period} adalah...',
    en: 'Yeay, your level in period {period} is…',
  },
  'perkora.popup.resetDesc': {
    id: 'Kamu berada di level {level} karena telah mengumpulkan kCoin pada periode {period} tahun {year}. Yuk kumpulin lagi kCoinnya!',
    en: "You are at {level} level because you have accumulated kCoins in the period {period} years {year}. Let's collect the kCoins again!",
  },

  'myReward.navbar.reward': { id: 'Reward', en: 'Reward' },
  'myReward.navbar.rewardFirstTab': { id: 'Tersedia', en: 'Available' },
  'myReward.navbar.rewardSecondTab': { id: 'Udah Dipakai', en: 'Used' },
  'myReward.card.until': { id: 'Hingga {expiredDate}', en: 'Until {expiredDate}' },
  'myReward.card.redeemed': { id: 'Ditukar pada {expiredDate}', en: 'Redeemed by {expiredDate}' },
  'myReward.empty.noRewards': { id: 'Kamu tidak punya rewards saat ini', en: "You don't have any rewards" },
  'myReward.empty.noHistoryRewards': {
    id: 'Kamu tidak punya rewards sebelumnya',
    en: "You don't have any past rewards",
  },
  'myReward.title.howToUse': { id: 'Cara Pakai', en: 'How to Use' },
  'myReward.title.redeemWith': { id: 'Tukar dengan', en: 'Redeem with' },
  'myReward.title.rewardRedeemed': { id: 'Reward udah ditukar', en: 'Reward already redeemed' },
  'myReward.title.rewardExpired': { id: 'Reward Expired', en: 'Reward Expired' },
  'myReward.title.redeemed': { id: 'Redeemed', en: 'Redeemed' },
  'myReward.title.expired': { id: 'Expired', en: 'Expired' },
  'myReward.title.notFound': { id: 'Reward Tidak Ditemukan', en: 'Reward Not Found' },
  'myReward.title.notFoundDesc': {
    id: 'Halaman reward yang kamu tuju tidak ditemukan nih. Yuk balik ke beranda',
    en: "The reward page you are looking for is not found. Let's go back to dashboard",
  },
  'myReward.button.redeem': { id: 'Tukar', en: 'Redeem' },
  'myReward.button.back': { id: 'Kembali ke Beranda', en: 'Back to Home' },

  'reward.voucher.empty': { id: 'Habis', en: 'Sold Out' },
  'reward.voucher.expired': { id: 'Berlaku sampai {expiredDate}', en: 'Valid until {expiredDate}' },
  'reward.voucher.redeemed': { id: 'Dipakai pada {expiredDate}', en: 'Used on {expiredDate}' },
} satisfies TextTable;
