/*
 * Holds portraits of readers as static bilingual data for the section that is marked as new. The
 * stories are told through quotes and small facts, and each fact is written out separately in the
 * two language versions, with no shared value behind them. The section table takes the array as it
 * is, and the flat list then adds section and order to copies, so the entries here need neither.
 * Only the first story is flagged for guests; the others leave the flag out instead of setting it
 * to false.
 */
import type { Article } from '../types';

/**
 * Bodies are template literals because they span lines and mix apostrophes with double quotes, as
 * in the quoted speech of 1501. Line breaks and indentation become part of the string, which HTML
 * folds into single spaces. A backtick or a dollar sign followed by a brace would need escaping;
 * an apostrophe needs it only in the single-quoted titles. Keep counts in step across languages:
 * 1503 has 240 books and 31 lost ones in both, while 1502 spells its eleven mechanics as a word in
 * each, so a search for digits misses it.
 */
export const peopleArticles: Article[] = [
  {
    id: '1501',
    picture: 'article-barista',
    author: 'Maya Anggraini',
    minutes: 4,
    daysAgo: 4,
    reads: 7_720,
    isForGuests: true,
    title: ['Putri meracik kopi siang, kuliah malam', 'Putri makes coffee by day and studies by night'],
    content: [
      `<p>Jam empat sore, Putri melepas celemeknya. Jam lima, ia duduk di barisan depan kelas akuntansi.</p>
      <p>"Orang bilang pilih satu," katanya. "Tapi kedai ini yang membayar kuliahku, dan kuliahku yang suatu hari akan membuka kedaiku sendiri."</p>
      <h3>Belajar di antara pesanan</h3>
      <p>Putri merekam kuliahnya, lalu mendengarkannya lagi sambil mencuci gelas. Catatannya ditempel di balik pintu kulkas.</p>
      <h3>Satu aturan</h3>
      <p>Hari Minggu gak ada kopi dan gak ada buku. "Cuma aku, sepeda, dan ibu yang cerewet di telepon."</p>
      <p><em>Punya cerita seperti Putri? Ceritakan di KelvoSpace.</em></p>`,
      `<p>At four in the afternoon Putri takes off her apron. At five she sits in the front row of an accounting class.</p>
      <p>"People tell me to choose," she says. "But this café pays for my studies, and one day my studies will open a café of my own."</p>
      <h3>Learning between orders</h3>
      <p>Putri records her lectures and plays them again while she washes glasses. Her notes hang behind the door of the fridge.</p>
      <h3>One rule</h3>
      <p>No coffee and no books on Sundays. "Just me, my bicycle, and my mother talking on the phone."</p>
      <p><em>Have a story like Putri's? Tell it on KelvoSpace.</em></p>`,
    ],
  },
  {
    id: '1502',
    picture: 'article-bicycles',
    author: 'Maya Anggraini',
    minutes: 3,
    daysAgo: 15,
    reads: 4_960,
    title: ['Bengkel sepeda yang gak pernah menolak', 'The bicycle workshop that never says no'],
    content: [
      `<p>Di ujung gang, ada bengkel tanpa papan nama. Semua orang tahu tempatnya, karena anak-anak selalu antre di depannya.</p>
      <p>Arif, 22 tahun, memperbaiki sepeda mereka gratis. Bayarannya? "Mereka harus membantu memperbaiki sepeda berikutnya."</p>
      <h3>Dari satu rantai</h3>
      <p>Semuanya mulai dari rantai putus milik tetangga. Sekarang ada sebelas "montir", yang termuda sembilan tahun.</p>
      <p>Suku cadangnya datang dari sepeda tua yang disumbangkan warga. Bulan lalu, mereka merakit satu sepeda utuh dari enam yang rusak.</p>`,
      `<p>At the end of the alley there is a workshop without a sign. Everybody knows it by the queue of children in front.</p>
      <p>Arif, 22, repairs their bicycles for free. His price? "They have to help with the next one."</p>
      <h3>It began with a chain</h3>
      <p>A neighbour's chain had snapped. Today there are eleven "mechanics", the youngest of them nine years old.</p>
      <p>The spare parts come from old bicycles that people give away. Last month they built a whole one out of six wrecks.</p>`,
    ],
  },
  {
    id: '1503',
    picture: 'article-library',
    author: 'Farhan Aditya',
    minutes: 3,
    daysAgo: 22,
    reads: 5_430,
    title: ['Dua saudara dan perpustakaan beroda', 'Two brothers and a library on wheels'],
    content: [
      `<p>Tiap Sabtu, gerobak biru itu berhenti di tiga kampung. Isinya 240 buku, dua kursi lipat, dan Wira serta Bayu.</p>
      <p>Peminjam gak perlu kartu. Cukup menulis nama dan satu kalimat tentang buku yang terakhir dibaca.</p>
      <h3>Buku yang hilang</h3>
      <p>"Ada 31 yang gak kembali," kata Bayu. "Berarti ada 31 rumah yang sekarang punya buku."</p>
      <p>Yang paling sering dipinjam? Komik. Yang paling sering dikembalikan dengan catatan kecil di dalamnya? Puisi.</p>`,
      `<p>Each Saturday the blue cart stops in three villages. It carries 240 books, two folding chairs, and Wira and Bayu.</p>
      <p>You need no card to borrow. Write down your name, and a sentence about the last book you read.</p>
      <h3>Lost books</h3>
      <p>"31 never came back," says Bayu. "So 31 homes have a book now."</p>
      <p>What is borrowed most? Comics. What comes back with a little note inside? Poems.</p>`,
    ],
  },
  {
    id: '1504',
    picture: 'article-running',
    author: 'Farhan Aditya',
    minutes: 2,
    daysAgo: 27,
    reads: 6_010,
    title: ['Klub lari yang pelan', 'A running club for slow people'],
    content: [
      `<p>Syarat masuknya cuma satu: kamu harus bisa ngobrol sambil lari. Kalau ngos-ngosan, semua ikut jalan kaki.</p>
      <p>Klub ini lahir dari kekesalan Citra, 27 tahun. "Di klub lain aku selalu sampai paling akhir, dan gorengannya sudah habis."</p>
      <h3>Lima kilo, satu jam</h3>
      <p>Mereka berkumpul jam lima pagi di taman kota. Gak ada medali dan gak ada aplikasi. Ada termos teh.</p>
      <p>Setahun kemudian, anggotanya 140 orang. Catatan waktunya? Gak ada yang tahu.</p>`,
      `<p>There is one condition for joining: you must be able to chat while you run. If anybody is out of breath, everybody walks.</p>
      <p>The club was born of frustration. "In other clubs I always came last, and the snacks were gone," says Citra, 27.</p>
      <h3>Five kilometres, one hour</h3>
      <p>They meet in the city park at five in the morning. There are no medals and no apps. There is a flask of tea.</p>
      <p>A year later the club has 140 members. Their best time? Nobody knows.</p>`,
    ],
  },
];
