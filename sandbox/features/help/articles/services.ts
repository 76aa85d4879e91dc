/*
 * Supplies the help articles on paying, delivery, rewards and entertainment as one flat list.
 * Every question and answer is an Indonesian and English pair in that order, which callers spread
 * into `inLanguage(id, en)`, so swapping the two would show readers the wrong language. The
 * answers are HTML strings, put together by joining the results of `text`, `steps` and `points`
 * with a plus sign. Each group passes through `inCategory`, which adds the category and the
 * number, and the spread then drops the group boundaries, so afterwards only an article's
 * `category` tells where it belongs.
 */
import { inCategory, points, steps, text } from './types';

/**
 * An article's id is the group's first number plus its position: `pengembalian-dana` is third in a
 * group that starts at 501, so it gets 503. Inserting or moving an entry renumbers those after it,
 * and ratings are stored under that id, so new entries belong at the end of their group. The
 * starts lie 100 apart, so a 101st entry under 501 would also get 601. An alias has to be unique,
 * since details are looked up by alias and the first match wins. Both languages should state the
 * same limits, such as 3 hours or 14 working days.
 */
export const serviceArticles = [
  ...inCategory('pembayaran', 501, [
    {
      alias: 'pilihan-cara-bayar',
      question: ['Bisa bayar pakai apa aja?', 'How can I pay?'],
      answer: [
        points(
          'Pulsa Kelvo',
          'Dompet digital: GoPay, OVO, DANA, ShopeePay, LinkAja',
          'Transfer bank dan kartu',
          'Tunai di Indomaret dan Alfamart',
        ),
        points(
          'Kelvo credit',
          'E-wallets: GoPay, OVO, DANA, ShopeePay, LinkAja',
          'Bank transfer and cards',
          'Cash at Indomaret and Alfamart',
        ),
      ],
      tags: ['bayar'],
    },
    {
      alias: 'batas-waktu-bayar',
      question: ['Berapa lama batas waktu bayarnya?', 'How long do I have to pay?'],
      answer: [
        text('Pesanan berlaku 3 jam. Setelah itu pesanan batal sendiri, dan kamu bisa pesan lagi kapan aja.'),
        text('An order stays open for 3 hours. Then it cancels itself, and you can order again at any time.'),
      ],
      tags: ['bayar'],
    },
    {
      alias: 'pengembalian-dana',
      question: ['Kapan uangku kembali?', 'When do I get my money back?'],
      answer: [
        text('Transaksi yang gagal dikembalikan ke tempat asalnya:') +
          points('pulsa dan dompet digital: paling lama 1 hari', 'bank dan kartu: paling lama 14 hari kerja') +
          text('Lewat dari itu, siapkan bukti bayarmu dan chat Miora.'),
        text('We refund a failed transaction to where it came from:') +
          points('credit and e-wallets: within 1 day', 'bank transfers and cards: within 14 working days') +
          text('If it takes longer, have your proof of payment ready and chat with Miora.'),
      ],
      tags: ['bayar'],
      offersChat: true,
      isPopular: true,
    },
    {
      alias: 'cara-pakai-voucher',
      question: ['Cara pakai voucher', 'How do I use a voucher?'],
      answer: [
        steps(
          'Pilih paketmu dan lanjut ke pembayaran.',
          'Ketuk <b>Pakai Voucher</b>.',
          'Pilih vouchermu, atau ketik kodenya.',
        ) + text('Satu pesanan cuma bisa pakai satu voucher.'),
        steps('Choose your package and go on to pay.', 'Tap <b>Use a Voucher</b>.', 'Choose yours, or type its code.') +
          text('An order takes one voucher.'),
      ],
      tags: ['panduan', 'bayar', 'promo'],
    },
  ]),

  ...inCategory('pengiriman', 601, [
    {
      alias: 'lacak-kiriman',
      question: ['SIM Card-ku udah sampai mana?', 'Where is my SIM card?'],
      answer: [
        text('Ketuk <b>Lacak SIM Card</b> di beranda. Nomor resinya muncul begitu kurir menerima paketmu.') +
          text('Gak ada kabar selama 3 hari kerja? Chat Miora, nanti kami tanyakan ke kurirnya.'),
        text(
          'Tap <b>Track SIM Card</b> on the home page. The tracking number appears once the courier has your parcel.',
        ) + text('No news for 3 working days? Chat with Miora and we will ask the courier.'),
      ],
      tags: ['panduan'],
      offersChat: true,
    },
    {
      alias: 'ambil-sim-sendiri',
      question: ['Bisa ambil SIM Card sendiri?', 'Can I pick up my SIM card myself?'],
      answer: [
        text('Bisa, di booth Kelvo, Indomaret, atau Alfamart. Pilih tempatnya waktu memesan.') +
          steps('Tunggu sampai pesananmu siap diambil.', 'Datang dan tunjukkan kode dari aplikasi.'),
        text('Yes, at a Kelvo booth, Indomaret or Alfamart. Choose the place when you order.') +
          steps('Wait until your order is ready.', 'Go there and show the code in the app.'),
      ],
      tags: ['panduan'],
    },
    {
      alias: 'salah-alamat',
      question: ['Aku salah isi alamat pengiriman', 'I entered the wrong address'],
      answer: [
        text('Kalau belum dibayar, buka pesananmu dan ubah alamatnya.') +
          text('Kalau udah dibayar, segera chat Miora sebelum paketmu diserahkan ke kurir.'),
        text('If you have not paid yet, open your order and change the address.') +
          text('If you have, chat with Miora quickly, before the courier takes your parcel.'),
      ],
      offersChat: true,
    },
  ]),

  ...inCategory('reward', 701, [
    {
      alias: 'cara-dapat-kcoin',
      question: ['Cara dapat kCoin', 'How do I earn kCoin?'],
      answer: [
        text('Setiap belanja Rp 1.000 dapat 1 kCoin, kecuali kalau kamu bayar pakai pulsa.') +
          text('Tukar kCoin dengan kuota, voucher, atau jajanan di menu Reward.'),
        text('You earn 1 kCoin for every Rp 1.000 you spend, unless you pay with credit.') +
          text('Trade kCoin for data, vouchers or treats under Reward.'),
      ],
      tags: ['promo'],
      isPopular: true,
    },
    {
      alias: 'naik-level',
      question: ['Gimana cara naik level?', 'How do I reach the next level?'],
      answer: [
        text('Kumpulkan kCoin. Makin tinggi levelmu, makin banyak bonusnya.'),
        text('Collect kCoin. The higher your level, the more you get.'),
      ],
      tags: ['promo'],
    },
    {
      alias: 'undang-teman',
      question: ['Undang teman dapat apa?', 'What do I get for inviting friends?'],
      answer: [
        steps(
          'Bagikan kode undanganmu dari profil.',
          'Temanmu memesan SIM Kelvo pakai kode itu.',
          'Begitu SIM-nya aktif, kalian berdua dapat bonus.',
        ),
        steps(
          'Share your invitation code from your profile.',
          'Your friend orders a Kelvo SIM with it.',
          'Once that SIM is active, you both get a bonus.',
        ),
      ],
      tags: ['panduan', 'promo'],
    },
  ]),

  ...inCategory('hiburan', 801, [
    {
      alias: 'apa-itu-kstamp',
      question: ['Apa itu kStamp?', 'What are kStamps?'],
      answer: [
        text('Stempel yang kamu kumpulkan dari baca komik, dengar podcast, dan misi lain di menu Hiburan.') +
          text('Tukar kStamp dengan merchandise Kelvo.'),
        text(
          'Stamps that you collect by reading comics, listening to podcasts and doing other missions under Entertainment.',
        ) + text('Trade them for Kelvo merchandise.'),
      ],
      tags: ['promo'],
    },
    {
      alias: 'kstamp-belum-masuk',
      question: ['kStamp-ku belum masuk', 'My kStamp is missing'],
      answer: [
        text('Satu komik atau episode cuma dihitung sekali, dan ada batas kStamp per hari.') +
          text('Besok coba lagi dengan judul baru, ya!'),
        text('A comic or an episode counts once, and there is a limit for each day.') +
          text('Try again tomorrow with something new!'),
      ],
      offersChat: true,
    },
  ]),
];
