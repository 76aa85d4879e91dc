/*
 * Holds the help articles on the network, packages, credit and roaming, built the same way as
 * those in identity.ts. Each answer is written twice, in Indonesian and then in English, as one
 * string put together from text, steps, points and picture. Nothing is worked out when the app
 * runs beyond this joining, so amounts, menu names and waiting times are simply part of the
 * wording. index.ts places these articles first in the help centre's list.
 */
import { inCategory, picture, points, steps, text } from './types';

/**
 * The groups carry the numbers 101, 201, 301 and 401, which differ from each other and from those
 * in identity.ts; a new group needs one of its own. Its alias must also exist among the
 * categories. Tags, offersChat and isPopular can be left out, as the article on roaming countries
 * does with all three. The article on sending credit says that Rp 5.000 must remain, which repeats
 * LEAST_CREDIT in gifts/fees.ts, so whoever changes that amount has to edit both languages here
 * too. Page and button names in bold should be kept in line with the app.
 */
export const lineArticles = [
  ...inCategory('cek-jaringan', 101, [
    {
      alias: 'internet-lambat',
      question: ['Internetku lambat, harus gimana?', 'My internet is slow. What can I do?'],
      answer: [
        text('Coba langkah ini dulu, biasanya langsung beres:') +
          steps(
            'Nyalakan mode pesawat selama 10 detik, lalu matikan lagi.',
            'Cek sisa kuotamu di beranda.',
            'Pindah ke dekat jendela atau ke luar ruangan.',
            'Ukur kecepatannya lewat <b>Cek Jaringan</b> di halaman Bantuan.',
          ) +
          picture('help-signal', 'Sinyal penuh di ponsel') +
          text('Masih lambat? Kirim hasil pengukurannya ke Miora, biar tim kami bisa mengecek daerahmu.'),
        text('Try this first. It usually does the trick:') +
          steps(
            'Switch flight mode on for 10 seconds, then off again.',
            'Check how much data you have left on the home page.',
            'Move near a window, or step outside.',
            'Measure your speed with <b>Check Network</b> on the Help page.',
          ) +
          picture('help-signal', 'A phone with full signal') +
          text('Still slow? Send the result to Miora, so that our team can look into your area.'),
      ],
      tags: ['panduan', 'kuota'],
      offersChat: true,
      isPopular: true,
    },
    {
      alias: 'tidak-ada-sinyal',
      question: ['Kenapa gak ada sinyal sama sekali?', 'Why do I have no signal at all?'],
      answer: [
        steps(
          'Matikan ponsel, keluarkan SIM Card, lalu pasang lagi.',
          'Pastikan SIM Kelvo aktif di pengaturan ponselmu.',
          'Coba SIM Card ini di ponsel lain.',
        ) +
          text(
            'Kalau di ponsel lain juga kosong, kartunya mungkin rusak. Kamu bisa menggantinya dari halaman Bantuan.',
          ),
        steps(
          'Switch the phone off, take the SIM card out and put it back.',
          "Make sure that the Kelvo SIM is switched on in your phone's settings.",
          'Try the SIM card in another phone.',
        ) + text('No signal there either? The card may be damaged. You can replace it from the Help page.'),
      ],
      tags: ['panduan'],
      offersChat: true,
    },
    {
      alias: 'pengaturan-apn',
      question: ['Cara mengatur APN Kelvo', 'How do I set the Kelvo APN?'],
      answer: [
        text('Ponselmu biasanya mengaturnya sendiri. Kalau internet gak jalan, isi manual:') +
          points('Nama: <b>Kelvo</b>', 'APN: <b>kelvo</b>', 'Nama pengguna dan kata sandi: kosongkan') +
          text('Simpan, lalu nyalakan ulang ponselmu.'),
        text('Your phone usually does this by itself. If you get no internet, enter it by hand:') +
          points('Name: <b>Kelvo</b>', 'APN: <b>kelvo</b>', 'User name and password: leave empty') +
          text('Save it, then restart your phone.'),
      ],
      tags: ['panduan'],
    },
  ]),

  ...inCategory('paket-kuota', 201, [
    {
      alias: 'cara-beli-paket',
      question: ['Cara beli paket', 'How do I buy a package?'],
      answer: [
        steps(
          'Ketuk <b>Beli Data</b> di beranda.',
          'Pilih paket, lalu tambah topping kalau perlu.',
          'Pilih cara bayar. Paketmu aktif begitu pembayaran masuk.',
        ) + text('Belum ketemu yang pas? Racik sendiri kuota dan masa aktifnya.'),
        steps(
          'Tap <b>Buy Data</b> on the home page.',
          'Choose a package, and add toppings if you like.',
          'Choose how to pay. Your package starts once we have the payment.',
        ) + text('Nothing that fits? Build your own, with as much data and as many days as you need.'),
      ],
      tags: ['panduan', 'kuota'],
      isPopular: true,
    },
    {
      alias: 'kuota-cepat-habis',
      question: ['Kok kuotaku cepat habis?', 'Why does my data run out so fast?'],
      answer: [
        text('Yang paling banyak memakai kuota biasanya:') +
          points('video dengan kualitas HD', 'pembaruan aplikasi dan cadangan foto', 'hotspot ke laptop') +
          text('Batasi lewat pengaturan ponselmu, atau ambil topping video biar kuota utamamu awet.'),
        text('These usually take the most:') +
          points('videos in HD', 'app updates and photo backups', 'a hotspot for your laptop') +
          text("Limit them in your phone's settings, or add a video topping so that your main data lasts longer."),
      ],
      tags: ['kuota'],
    },
    {
      alias: 'batas-pemakaian-wajar',
      question: ['Apa itu batas pemakaian wajar?', 'What is the fair-use limit?'],
      answer: [
        text(
          'Paket tanpa batas gak pernah habis. Setelah batas pemakaian wajar tercapai, kecepatannya turun sampai masa aktif paket berakhir.',
        ),
        text(
          'An unlimited package never runs out. Once you reach its fair-use limit, it slows down until the package ends.',
        ),
      ],
      tags: ['kuota'],
    },
    {
      alias: 'langganan-paket-otomatis',
      question: ['Cara langganan paket otomatis', 'How does auto-renewal work?'],
      answer: [
        text('Paketmu diperpanjang sendiri sebelum habis, dibayar pakai pulsa atau dompet digitalmu.') +
          steps('Buka profil, lalu pilih <b>Langganan</b>.', 'Pilih paket dan cara bayarnya.', 'Selesai!') +
          text('Kamu bisa berhenti kapan aja, tanpa biaya.'),
        text('Your package renews by itself before it ends, paid with your credit or e-wallet.') +
          steps('Open your profile and choose <b>Subscriptions</b>.', 'Choose a package and how to pay.', 'Done!') +
          text('You can stop at any time, free of charge.'),
      ],
      tags: ['panduan', 'kuota', 'bayar'],
    },
  ]),

  ...inCategory('pulsa', 301, [
    {
      alias: 'cara-isi-pulsa',
      question: ['Cara isi pulsa', 'How do I top up credit?'],
      answer: [
        steps('Ketuk <b>Beli Pulsa</b> di beranda.', 'Pilih nominal.', 'Bayar dengan cara yang kamu suka.') +
          text('Pulsa masuk dalam beberapa menit. Pulsa juga bisa dibeli di minimarket dengan nomor Kelvo-mu.'),
        steps('Tap <b>Buy Credit</b> on the home page.', 'Choose an amount.', 'Pay whichever way you like.') +
          text('Your credit arrives within minutes. Minimarkets sell it too; just give them your Kelvo number.'),
      ],
      tags: ['panduan', 'isi-pulsa'],
      isPopular: true,
    },
    {
      alias: 'cek-sisa-pulsa-dan-kuota',
      question: ['Cek sisa pulsa dan kuota di mana?', 'Where can I see my credit and data?'],
      answer: [
        text('Semuanya ada di beranda: pulsa di atas, kuota di bawahnya. Ketuk kuotanya untuk melihat rinciannya.') +
          text('Angkanya belum berubah? Tarik layar ke bawah untuk memuat ulang.'),
        text('Both are on your home page: credit on top, data below. Tap your data for the details.') +
          text('Do the numbers look old? Pull the page down to refresh them.'),
      ],
      tags: ['isi-pulsa', 'kuota'],
      isPopular: true,
    },
    {
      alias: 'kirim-pulsa',
      question: ['Bisa kirim pulsa ke teman?', 'Can I send credit to a friend?'],
      answer: [
        text('Bisa! Buka <b>Kirim/Rikues Hadiah</b> di beranda, pilih pulsa, lalu isi nomor temanmu.') +
          points('Sisa pulsamu setelah mengirim minimal Rp 5.000.', 'Pulsa yang udah terkirim gak bisa ditarik lagi.'),
        text("You can! Open <b>Send/Request Gift</b> on the home page, choose credit and enter your friend's number.") +
          points('Keep at least Rp 5.000 for yourself.', 'Credit that has been sent cannot be taken back.'),
      ],
      tags: ['panduan', 'isi-pulsa'],
    },
    {
      alias: 'pulsa-berkurang-sendiri',
      question: ['Pulsaku berkurang sendiri', 'My credit goes down by itself'],
      answer: [
        text('Ini penyebab yang paling sering:') +
          points(
            'kuota habis, jadi internet memakai pulsa',
            'paket langganan diperpanjang',
            'SMS ke layanan berbayar',
          ) +
          text('Lihat riwayat transaksimu dulu. Kalau ada yang gak kamu kenal, chat Miora.'),
        text('These are the usual reasons:') +
          points(
            'your data ran out, so the internet uses credit',
            'a subscription renewed',
            'a text to a paid service',
          ) +
          text("Look at your history first. If it shows something you don't know, chat with Miora."),
      ],
      tags: ['isi-pulsa', 'aman'],
      offersChat: true,
    },
  ]),

  ...inCategory('roaming', 401, [
    {
      alias: 'cara-pakai-roaming',
      question: ['Cara pakai Kelvo di luar negeri', 'How do I use Kelvo abroad?'],
      answer: [
        steps(
          'Beli topping Roaming sebelum berangkat.',
          'Sampai di tujuan, nyalakan <b>Data roaming</b> di ponselmu.',
          'Tunggu sebentar sampai ponsel menemukan jaringan.',
        ) + text('Masa aktifnya mulai saat kamu pertama kali terhubung di sana.'),
        steps(
          'Buy a Roaming topping before you leave.',
          'Once you arrive, switch on <b>Data roaming</b> on your phone.',
          'Give the phone a moment to find a network.',
        ) + text('Its days start counting when you first connect there.'),
      ],
      tags: ['panduan', 'kuota'],
    },
    {
      alias: 'negara-roaming',
      question: ['Roaming Kelvo berlaku di negara mana aja?', 'Which countries does roaming cover?'],
      answer: [
        points('Singapura', 'Malaysia', 'Thailand', 'Jepang') +
          text('Negara lain menyusul. Cek harganya di menu topping.'),
        points('Singapore', 'Malaysia', 'Thailand', 'Japan') +
          text('More will follow. You can see the prices among the toppings.'),
      ],
    },
  ]),
];
