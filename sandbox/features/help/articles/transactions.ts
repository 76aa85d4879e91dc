import { inCategory } from './types';

/** What is asked about one transaction. */
export const transactionHelps = inCategory('transaction-helps', 901, [
  {
    alias: 'sudah-bayar-kuota-belum-masuk',
    question: ['Udah bayar, tapi kuota belum masuk', 'I paid, but my data has not arrived'],
    answer: [
      '<p>Kuota biasanya masuk beberapa menit setelah pembayaran diterima. Sambil menunggu, coba ini:</p><ol><li>Buka beranda, lalu tarik ke bawah untuk memuat ulang.</li><li>Nyalakan mode pesawat sebentar, lalu matikan lagi.</li></ol><p>Masih belum masuk setelah 15 menit? <b>Jangan bayar lagi.</b> Chat Miora biar kami cek.</p>',
      '<p>Data usually arrives a few minutes after we receive your payment. While you wait, try this:</p><ol><li>Open the home page and pull down to refresh it.</li><li>Switch flight mode on for a moment, then off again.</li></ol><p>Still nothing after 15 minutes? <b>Do not pay again.</b> Chat with Miora and we will look into it.</p>',
    ],
    offersChat: true,
  },
  {
    alias: 'transaksi-gagal-saldo-terpotong',
    question: ['Transaksi gagal, tapi saldo terpotong', 'It failed, but I was charged'],
    answer: [
      '<p>Tenang, uangmu aman. Dana dari transaksi yang gagal dikembalikan ke metode pembayaran yang kamu pakai.</p><ul><li>Pulsa dan dompet digital: paling lama 1 hari.</li><li>Transfer bank dan kartu: paling lama 14 hari kerja.</li></ul><p>Kalau lewat dari itu, siapkan bukti bayarmu dan chat Miora.</p>',
      '<p>Your money is safe. A failed transaction is refunded to the method that you paid with.</p><ul><li>Credit and e-wallets: within 1 day.</li><li>Bank transfers and cards: within 14 working days.</li></ul><p>If it takes longer, have your proof of payment ready and chat with Miora.</p>',
    ],
    offersChat: true,
  },
  {
    alias: 'status-masih-menunggu',
    question: ['Statusnya masih menunggu', 'It is still pending'],
    answer: [
      '<p>Artinya pembayaranmu belum sampai ke kami. Selesaikan sebelum batas waktunya, ya.</p><p>Pesanan yang gak dibayar batal dengan sendirinya, dan kamu gak dikenai biaya apa pun.</p>',
      '<p>That means your payment has not reached us yet. Finish it before its time runs out.</p><p>An order that is not paid cancels itself, and costs you nothing.</p>',
    ],
  },
  {
    alias: 'terbayar-dua-kali',
    question: ['Aku bayar dua kali', 'I paid twice'],
    answer: [
      '<p>Lihat dulu riwayat transaksimu. Kalau ada dua transaksi berhasil, kuota dari keduanya udah masuk.</p><p>Kalau cuma ada satu, chat Miora dan kirim kedua bukti bayarnya. Kelebihannya kami kembalikan.</p>',
      '<p>Look at your history first. If it shows two successful transactions, you have the data of both.</p><p>If it shows only one, chat with Miora and send both receipts. We will refund the second payment.</p>',
    ],
    offersChat: true,
  },
  {
    alias: 'salah-beli-paket',
    question: ['Aku salah beli paket', 'I bought the wrong package'],
    answer: [
      '<p>Paket yang udah aktif gak bisa dibatalkan atau ditukar, tapi tetap bisa kamu pakai sampai masa aktifnya habis.</p><p>Paket lain bisa kamu beli kapan aja, dan keduanya jalan bareng.</p>',
      '<p>A package that is active cannot be cancelled or swapped, but it stays yours to use until it ends.</p><p>You can buy another one at any time, and the two run side by side.</p>',
    ],
  },
  {
    alias: 'barang-belum-sampai',
    question: ['Barangku belum sampai', 'My goods have not arrived'],
    answer: [
      '<p>Nomor resi muncul di detail transaksi begitu paketmu diserahkan ke kurir. Dari situ kamu bisa melacaknya.</p><p>Kalau gak ada kabar selama 3 hari kerja, chat Miora biar kami tanyakan ke kurirnya.</p>',
      '<p>The tracking number appears in the transaction details once the courier has your parcel. You can follow it from there.</p><p>If nothing moves for 3 working days, chat with Miora and we will ask the courier.</p>',
    ],
    offersChat: true,
  },
  {
    alias: 'transaksi-saya-bermasalah',
    question: ['Kendala lainnya', 'Something else'],
    answer: [
      '<p>Ceritakan ke Miora, ya. Detail transaksi ini ikut terkirim, jadi kamu gak perlu mengetiknya lagi.</p><p>Kelvo gak pernah minta kode OTP, PIN, atau kata sandimu.</p>',
      '<p>Tell Miora about it. The details of this transaction go along, so you need not type them.</p><p>Kelvo never asks for your one-time code, PIN or password.</p>',
    ],
    offersChat: true,
  },
]);
