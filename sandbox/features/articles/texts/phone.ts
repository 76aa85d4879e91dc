/*
 * Holds the phone tips as static bilingual data for the first section of the table, so these
 * entries also open the flat article list, at indexes 0 to 6. Visibility hints travel with each
 * entry as optional flags, and the section adds nothing to them. The bodies are HTML written by
 * hand, with Indonesian first and English second. Most of the care goes into keeping the two
 * versions and the numbers in their titles consistent, because the types check only the shape of
 * an entry and not what it says.
 */
import type { Article } from '../types';

/**
 * The two flags are independent: 1101 and 1102 have both, 1103 is for guests only, and 1106 is a
 * highlight that guests are not marked for. Numbers in titles are promises: the four steps of 1105
 * take 8 + 5 + 4 + 3 = 20 minutes, and 1102 has four numbered headings. Article 1107 is
 * deliberately not a literal translation. Its sample sentences are English in the Indonesian text
 * and Indonesian in the English one, and its last tip points to the other language each time;
 * aligning them would spoil the lesson.
 */
export const phoneArticles: Article[] = [
  {
    id: '1101',
    picture: 'article-photo',
    author: 'Raditya Kusuma',
    minutes: 3,
    daysAgo: 1,
    reads: 18_240,
    isHighlight: true,
    isForGuests: true,
    title: ['Foto bagus, cuma dari HP', 'Better photos with the phone you have'],
    content: [
      `<p>Kamera mahal gak bikin foto jadi bagus. <strong>Cahaya yang bikin.</strong> Sebelum memotret, cari dulu dari mana terangnya datang.</p>
      <h3>Dekati jendela</h3>
      <p>Cahaya dari samping bikin wajah dan makanan terlihat hidup. Matikan lampu kamar, lalu geser objeknya ke dekat jendela.</p>
      <img src="@article-photo-grid" alt="Bingkai foto dengan garis bantu; bunganya di titik potong kanan">
      <h3>Nyalakan garis bantu</h3>
      <p>Garis bantu membagi layar jadi sembilan kotak. Taruh yang penting di titik potongnya, bukan di tengah.</p>
      <h3>Tiga kebiasaan kecil</h3>
      <ol><li>Lap lensanya dulu. Kantong celana itu berdebu.</li><li>Maju dua langkah, jangan di-zoom.</li><li>Ambil lima, simpan satu.</li></ol>
      <p>Coba sore ini, sekitar jam lima. Cahayanya lagi lembut-lembutnya.</p>`,
      `<p>An expensive camera does not make a good photo. <strong>Light does.</strong> Before you shoot, find out where it comes from.</p>
      <h3>Go to the window</h3>
      <p>Light from the side brings faces and food to life. Switch off the ceiling lamp and move your subject close to the window.</p>
      <img src="@article-photo-grid" alt="A photo frame with grid lines; the flower stands where two of them cross">
      <h3>Turn on the grid</h3>
      <p>The grid cuts the screen into nine boxes. Put what matters where two lines cross, not in the middle.</p>
      <h3>Three small habits</h3>
      <ol><li>Wipe the lens first. Pockets are dusty places.</li><li>Take two steps forward instead of zooming.</li><li>Take five, keep one.</li></ol>
      <p>Try it today, around five in the afternoon. The light is at its softest then.</p>`,
    ],
  },
  {
    id: '1102',
    picture: 'article-scam',
    author: 'Nadia Paramita',
    minutes: 4,
    daysAgo: 2,
    reads: 26_410,
    isHighlight: true,
    isForGuests: true,
    title: ['Pesan ini penipuan? Cek empat tandanya', 'Is this message a scam? Four ways to tell'],
    content: [
      `<p>Penipu jarang meretas HP kamu. Mereka lebih suka <em>kamu yang membukakan pintunya</em>. Untungnya, triknya itu-itu aja.</p>
      <h3>1. Kamu disuruh buru-buru</h3>
      <p>"Akun diblokir dalam 10 menit!" Bank dan operator gak bekerja begitu. Tarik napas, tutup pesannya, lalu cek lewat aplikasi resmi.</p>
      <h3>2. Mereka minta kode</h3>
      <p>Kode OTP itu kunci rumahmu. <strong>Gak ada petugas yang boleh memintanya</strong>, termasuk yang mengaku dari Kelvo.</p>
      <h3>3. Alamat link-nya aneh</h3>
      <p>Baca alamatnya dari belakang. Yang penting adalah nama tepat sebelum garis miring pertama.</p>
      <h3>4. Ada file untuk dipasang</h3>
      <p>Undangan nikah atau resi paket gak pernah berbentuk aplikasi. Jangan dibuka.</p>
      <p>Terlanjur mengirim kode? Segera ganti kata sandi, lalu hubungi bankmu. Makin cepat, makin besar peluang uangmu kembali.</p>`,
      `<p>Scammers rarely hack your phone. They would rather have <em>you open the door</em>. Luckily, the tricks are always the same.</p>
      <h3>1. You are told to hurry</h3>
      <p>"Your account closes in 10 minutes!" No bank or operator works like that. Take a breath, close the message and check in the official app.</p>
      <h3>2. They ask for a code</h3>
      <p>A one-time code is the key to your house. <strong>Nobody is allowed to ask for it</strong>, not even somebody who says they are from Kelvo.</p>
      <h3>3. The link looks odd</h3>
      <p>Read the address backwards. What counts is the name right before the first slash.</p>
      <h3>4. There is a file to install</h3>
      <p>A wedding invitation or a parcel receipt is never an app. Leave it closed.</p>
      <p>Already sent a code? Change your password and call your bank. The sooner you do, the better the odds of getting your money back.</p>`,
    ],
  },
  {
    id: '1103',
    picture: 'article-signal',
    author: 'Bagas Wirawan',
    minutes: 3,
    daysAgo: 4,
    reads: 9_870,
    isForGuests: true,
    title: ['Sinyal lemah di rumah? Coba ini dulu', 'Weak signal at home? Try this first'],
    content: [
      `<p>Sinyal itu seperti cahaya: makin banyak yang menghalangi, makin redup. Sebelum beli alat apa pun, keliling rumah dulu.</p>
      <h3>Cari titik terbaik</h3>
      <p>Buka uji kecepatan, lalu coba di tiga tempat: dekat jendela, di tengah ruangan, dan di lantai atas. Selisihnya bisa dua kali lipat.</p>
      <h3>Jauhkan dari logam</h3>
      <p>Kulkas, rak besi, dan cermin besar memantulkan sinyal. Geser HP atau modem kamu satu meter aja, lalu uji lagi.</p>
      <h3>Mulai dari nol</h3>
      <p>Nyalakan mode pesawat selama sepuluh detik, lalu matikan. HP kamu akan mencari menara yang paling dekat, bukan yang terakhir dipakai.</p>
      <p>Masih lemah di seluruh rumah? Laporkan dari menu Bantuan, biar tim jaringan kami cek lokasimu.</p>`,
      `<p>Signal is like light: the more stands in its way, the dimmer it gets. Before you buy anything, take a walk through your home.</p>
      <h3>Find the best spot</h3>
      <p>Run a speed test in three places: by the window, in the middle of the room and upstairs. One can be twice as fast as another.</p>
      <h3>Keep away from metal</h3>
      <p>Fridges, steel shelves and large mirrors throw the signal back. Move your phone or modem by a metre and test again.</p>
      <h3>Start afresh</h3>
      <p>Switch on flight mode for ten seconds, then off. Your phone will look for the closest tower, not for the one it used last.</p>
      <p>Still weak all over the house? Report it from the Help menu and our network team will look at your area.</p>`,
    ],
  },
  {
    id: '1104',
    picture: 'article-battery',
    author: 'Raditya Kusuma',
    minutes: 2,
    daysAgo: 6,
    reads: 12_050,
    title: ['Baterai awet sampai malam', 'Make your battery last till night'],
    content: [
      `<p>Yang paling boros di HP kamu bukan game. Itu layarnya.</p>
      <ul><li><strong>Redupkan layar.</strong> Turun dari penuh ke setengah bisa menambah satu jam pemakaian.</li><li><strong>Pakai mode gelap.</strong> Di layar OLED, warna hitam berarti piksel yang mati.</li><li><strong>Cek aplikasi di latar belakang.</strong> Buka pengaturan baterai, lalu batasi tiga yang teratas.</li></ul>
      <h3>Soal mengisi daya</h3>
      <p>Baterai paling betah di antara 20 dan 80 persen. Gak usah menunggu habis, dan gak harus selalu penuh. Yang bikin cepat rusak adalah panas, jadi jangan mengisi daya di bawah bantal.</p>`,
      `<p>The greediest thing on your phone is not a game. It is the screen.</p>
      <ul><li><strong>Dim it.</strong> Going from full to half can add an hour of use.</li><li><strong>Use dark mode.</strong> On an OLED screen, black means a pixel that is off.</li><li><strong>Check what runs in the background.</strong> Open the battery settings and restrict the top three apps.</li></ul>
      <h3>About charging</h3>
      <p>A battery is happiest between 20 and 80 percent. There is no need to run it down, nor to fill it up each time. Heat is what wears it out, so never charge it under your pillow.</p>`,
    ],
  },
  {
    id: '1105',
    picture: 'article-tidy',
    author: 'Nadia Paramita',
    minutes: 3,
    daysAgo: 9,
    reads: 7_340,
    title: ['Rapikan HP kamu dalam 20 menit', 'Tidy your phone in 20 minutes'],
    content: [
      `<p>Memori penuh lagi? Pasang timer 20 menit dan ikuti urutan ini. Yang paling besar duluan.</p>
      <ol><li><strong>Video (8 menit).</strong> Urutkan galeri dari ukuran terbesar. Sepuluh video teratas biasanya sudah cukup.</li><li><strong>Grup chat (5 menit).</strong> Buka penyimpanan aplikasi chat, lalu hapus media dari grup yang paling ramai.</li><li><strong>Aplikasi (4 menit).</strong> Gak dibuka tiga bulan? Hapus. Bisa dipasang lagi kapan aja.</li><li><strong>Layar utama (3 menit).</strong> Sisakan satu halaman. Lainnya cukup dicari.</li></ol>
      <p>Ulangi tiap awal bulan, sambil menunggu kopi.</p>`,
      `<p>Storage full again? Set a timer for 20 minutes and work in this order. The big things come first.</p>
      <ol><li><strong>Videos (8 minutes).</strong> Sort your gallery by size. The top ten are usually enough.</li><li><strong>Group chats (5 minutes).</strong> Open the storage page of your chat app and delete the media of the busiest groups.</li><li><strong>Apps (4 minutes).</strong> Not opened for three months? Delete it. You can always install it again.</li><li><strong>Home screen (3 minutes).</strong> Keep a single page. Search finds the rest.</li></ol>
      <p>Do it again at the start of each month, while the coffee brews.</p>`,
    ],
  },
  {
    id: '1106',
    picture: 'article-sleep',
    author: 'Laras Ayuningtyas',
    minutes: 3,
    daysAgo: 13,
    reads: 15_660,
    isHighlight: true,
    title: ['Tidur lebih nyenyak, HP di luar kamar', 'Sleep better with your phone outside'],
    content: [
      `<p>Kami meminta dua belas pembaca menaruh HP di luar kamar selama seminggu. Sembilan orang gak mau kembali ke kebiasaan lama.</p>
      <h3>Malam pertama paling susah</h3>
      <p>"Tanganku mencari-cari," kata Dimas, 24 tahun. Di malam ketiga, ia sudah membaca empat puluh halaman novel yang setahun nganggur di rak.</p>
      <h3>Cara memulainya</h3>
      <ul><li>Beli jam weker. Yang paling murah pun bunyi.</li><li>Isi daya HP di ruang tamu, selalu di tempat yang sama.</li><li>Beri tahu keluarga, biar mereka menelepon dua kali kalau darurat. Panggilan kedua bisa diatur tetap berdering.</li></ul>
      <p>Gak perlu sempurna. Empat malam dari tujuh sudah terasa bedanya.</p>`,
      `<p>We asked twelve readers to leave their phones outside the bedroom for a week. Nine of them do not want to go back.</p>
      <h3>The first night is the hardest</h3>
      <p>"My hand kept looking for it," says Dimas, 24. By the third night he had read forty pages of a novel that had sat on his shelf for a year.</p>
      <h3>How to start</h3>
      <ul><li>Buy an alarm clock. Even the cheapest one rings.</li><li>Charge your phone in the living room, always in the same spot.</li><li>Tell your family to call twice in an emergency. You can set your phone to ring at the second call.</li></ul>
      <p>It need not be perfect. Four nights out of seven already make a difference.</p>`,
    ],
  },
  {
    id: '1107',
    picture: 'article-language',
    author: 'Laras Ayuningtyas',
    minutes: 2,
    daysAgo: 18,
    reads: 6_190,
    title: ['Belajar bahasa, sepuluh menit sehari', 'Learn a language in ten minutes a day'],
    content: [
      `<p>Satu jam tiap Minggu kalah dari sepuluh menit tiap hari. Otak kita menyimpan apa yang sering muncul.</p>
      <h3>Tempelkan ke kebiasaan lain</h3>
      <p>Pilih satu momen yang pasti terjadi: menunggu nasi matang, atau duduk di kereta. Itu jam belajarmu.</p>
      <h3>Ngomong, walau sendirian</h3>
      <p>Ceritakan apa yang kamu lihat. <em>This is a cup. The cup is hot.</em> Terdengar konyol, tapi mulutmu ikut belajar.</p>
      <h3>Ganti bahasa di HP</h3>
      <p>Di Kelvo, kamu bisa pindah ke bahasa Inggris dari halaman Profil. Menu yang sudah kamu hafal adalah kamus terbaik.</p>`,
      `<p>An hour each Sunday is no match for ten minutes each day. The brain keeps what it meets often.</p>
      <h3>Tie it to something you do anyway</h3>
      <p>Choose a moment that never fails to come: waiting for the rice, or sitting on the train. That is your lesson.</p>
      <h3>Speak, even when alone</h3>
      <p>Say what you see. <em>Ini cangkir. Cangkirnya panas.</em> It sounds silly, but your mouth is learning too.</p>
      <h3>Switch your phone's language</h3>
      <p>Kelvo can speak Indonesian to you; you will find the switch on your Profile page. Menus that you know by heart are the best dictionary.</p>`,
    ],
  },
];
