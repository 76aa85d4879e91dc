/*
 * Holds the help articles on SIM cards, accounts and safety as plain data. Each inCategory call
 * takes the alias of a category, a number of its own and the articles that belong there. Questions
 * and answers are pairs, Indonesian first and English second, and an answer is one string of
 * markup joined from the helpers in types.ts. The finished list goes to index.ts, which puts it
 * after the line and service articles.
 */
import { inCategory, picture, points, steps, text, video } from './types';

/**
 * Opens the unregistration guide inside the app. Both languages of the article on unregistering
 * use it, so a change here reaches the two links at once.
 */
const unregistration = 'kelvo://deeplink?type=navigate&page=unregguide';

/**
 * The aliases sim-card, akun and keamanan have to match those in the categories of index.ts. The
 * joined helpers appear in the order they are written, so a picture or video can stand between two
 * paragraphs; steps is for things done in order, points for loose ones. Change both languages
 * together: the picture name is shared, while the video id ends on the language. Bold text and
 * links are written as tags inside the strings. Times such as the 5 minutes of a one-time code are
 * typed into the text and follow no setting.
 */
export const identityArticles = [
  ...inCategory('sim-card', 1001, [
    {
      alias: 'cara-aktivasi-sim',
      question: ['Cara aktivasi SIM Card', 'How do I activate my SIM card?'],
      answer: [
        text('Siapkan KTP dan Kartu Keluarga, lalu:') +
          steps(
            'Pasang SIM Kelvo di ponselmu.',
            'Ketuk <b>Aktifkan SIM</b> di beranda.',
            'Isi NIK dan nomor KK. NIK juga bisa difoto.',
            'Tunggu sebentar. Begitu aktif, kami kabari.',
          ) +
          picture('help-activation', 'SIM Card, KTP, dan ponsel') +
          text('Lebih suka menonton? Ini videonya:') +
          video('kelvoSIM-id'),
        text('Have your KTP and family card ready, then:') +
          steps(
            'Put the Kelvo SIM into your phone.',
            'Tap <b>Activate SIM</b> on the home page.',
            'Enter your NIK and family card number. You can take a photo of the NIK too.',
            'Wait a moment. We will tell you once it is active.',
          ) +
          picture('help-activation', 'A SIM card, an ID card and a phone') +
          text('Rather watch it? Here is the video:') +
          video('kelvoSIM-en'),
      ],
      tags: ['panduan', 'aktivasi'],
      offersChat: true,
      isPopular: true,
    },
    {
      alias: 'luar-cakupan-area-aktivasi',
      question: ['Kenapa aktivasiku di luar area?', 'Why am I outside the activation area?'],
      answer: [
        text('SIM Card dengan promo lokasi cuma bisa diaktifkan di kota promonya.') +
          points('Nyalakan GPS, lalu coba lagi dari luar ruangan.', 'Di luar kota? Aktifkan setelah kamu kembali.') +
          text('Setelah aktif, SIM-nya bisa dipakai di mana aja.'),
        text('A SIM card from a location offer can only be activated in the city of that offer.') +
          points('Switch on GPS and try again outdoors.', 'Out of town? Activate it once you are back.') +
          text('After that you can use it anywhere.'),
      ],
      tags: ['aktivasi'],
      offersChat: true,
    },
    {
      alias: 'gangguan-dukcapil',
      question: ['Aktivasi tertunda karena Dukcapil', 'Activation is waiting for Dukcapil'],
      answer: [
        text(
          'Data setiap nomor dicocokkan dengan Dukcapil. Kalau sistem mereka sedang diperbaiki, aktivasi ikut menunggu.',
        ) + text('Datamu aman dan gak perlu diisi ulang. Coba lagi beberapa jam lagi, ya.'),
        text(
          'Every number is checked against the records of Dukcapil. While their system is down, activation has to wait.',
        ) + text('Your details are safe. Please try again in a few hours.'),
      ],
      tags: ['aktivasi'],
    },
    {
      alias: 'ganti-sim-card',
      question: ['SIM Card-ku hilang atau rusak', 'My SIM card is lost or damaged'],
      answer: [
        text('Nomormu tetap bisa dipakai dengan kartu baru.') +
          steps(
            'Buka profil, lalu pilih <b>SIM Card</b>.',
            'Unggah foto KTP dan selfie.',
            'Masukkan kode yang kami kirim ke e-mailmu.',
            'Setelah disetujui, ambil kartunya atau minta dikirim.',
          ) +
          text('Kartu baru gratis di booth Kelvo.'),
        text('You keep your number; only the card is new.') +
          steps(
            'Open your profile and choose <b>SIM Card</b>.',
            'Upload a photo of your KTP and a selfie.',
            'Enter the code that we send to your e-mail.',
            'Once approved, pick up the card or have it delivered.',
          ) +
          text('The new card is free at a Kelvo booth.'),
      ],
      tags: ['panduan'],
      offersChat: true,
    },
    {
      alias: 'cara-unreg-SIM-Card',
      question: ['Cara unreg SIM Card', 'How do I unregister my SIM card?'],
      answer: [
        text(
          'Unreg melepas NIK-mu dari nomor ini. <b>Nomornya gak bisa dipakai lagi</b>, dan sisa pulsa, kuota, serta kCoin hangus.',
        ) +
          steps(
            'Pakai data seluler dari SIM yang mau di-unreg.',
            'Ketuk tautan di bawah, lalu ikuti panduannya.',
            'Isi NIK dan alasanmu.',
          ) +
          text(`<a href="${unregistration}">Buka panduan unreg</a>`),
        text(
          'This takes your NIK off the number. <b>The number stops working</b>, and you lose what is left of your credit, data and kCoin.',
        ) +
          steps(
            'Use the mobile data of that SIM.',
            'Tap the link below and follow the guide.',
            'Enter your NIK and your reason.',
          ) +
          text(`<a href="${unregistration}">Open the guide</a>`),
      ],
      tags: ['panduan', 'aman'],
    },
  ]),

  ...inCategory('akun', 1101, [
    {
      alias: 'kode-otp-belum-masuk',
      question: ['Kode OTP-ku belum masuk', 'My one-time code has not arrived'],
      answer: [
        points(
          'Tunggu 1 menit, lalu minta kode baru.',
          'Kode berlaku 5 menit. Pakai yang paling baru.',
          'Tiga kali salah? Nomormu dikunci 15 menit.',
        ),
        points(
          'Wait a minute, then ask for a new code.',
          'A code is good for 5 minutes. Use the latest one.',
          'Three wrong tries lock your number for 15 minutes.',
        ),
      ],
      tags: ['aman'],
      offersChat: true,
      isPopular: true,
    },
    {
      alias: 'ubah-data-profil',
      question: ['Cara ubah nama dan foto profil', 'How do I change my name and picture?'],
      answer: [
        text('Buka profil, lalu ketuk namamu. Jangan lupa simpan.'),
        text("Open your profile and tap your name. Don't forget to save."),
      ],
      tags: ['panduan'],
    },
    {
      alias: 'hubungkan-akun-google',
      question: ['Buat apa menghubungkan akun Google?', 'Why link my Google account?'],
      answer: [
        text('Kamu bisa masuk tanpa kode OTP, dan kami bisa mengirim kode ke e-mailmu saat SIM Card hilang.'),
        text('You can log in without a one-time code, and we can reach you by e-mail if your SIM card gets lost.'),
      ],
      tags: ['aman'],
    },
    {
      alias: 'ganti-bahasa',
      question: ['Cara ganti bahasa aplikasi', 'How do I change the language?'],
      answer: [text('Buka profil, lalu pilih ID atau EN.'), text('Open your profile and choose ID or EN.')],
      tags: ['panduan'],
    },
  ]),

  ...inCategory('keamanan', 1201, [
    {
      alias: 'waspada-penipuan',
      question: ['Ada yang mengaku dari Kelvo, asli gak?', 'Somebody says they are from Kelvo. Is it true?'],
      answer: [
        text('Kelvo <b>gak pernah</b> meminta kode OTP, PIN, atau kata sandimu.') +
          points(
            'Jangan buka tautan dari nomor asing.',
            'Jangan transfer ke rekening pribadi.',
            'Ragu? Tutup teleponnya, lalu tanya Miora.',
          ),
        text('Kelvo <b>never</b> asks for your one-time code, PIN or password.') +
          points(
            "Don't open links from strangers.",
            'Never transfer money to a private account.',
            'Not sure? Hang up and ask Miora.',
          ),
      ],
      tags: ['aman'],
      offersChat: true,
    },
    {
      alias: 'ponsel-hilang',
      question: ['Ponselku hilang', 'I have lost my phone'],
      answer: [
        steps(
          'Masuk ke Kelvo dari ponsel lain.',
          'Minta SIM Card pengganti dari profilmu.',
          'Ganti kata sandi dompet digital dan e-mailmu.',
        ),
        steps(
          'Log in to Kelvo on another phone.',
          'Ask for a new SIM card in your profile.',
          'Change the passwords of your e-wallets and e-mail.',
        ),
      ],
      tags: ['panduan', 'aman'],
      offersChat: true,
    },
  ]),
];
