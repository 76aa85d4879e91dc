/*
 * Holds the articles about saving and spending as static data that the section table picks up by
 * reference. Each entry keeps its figures inside prose and markup, so nothing computes or checks
 * them: a sum has to be right in the text itself, and in both languages. The two versions of a
 * body follow the same sequence of headings, lists and tables, which makes it easy to compare them
 * block by block after an edit. Array position decides the order number that an article gets in
 * the flat list.
 */
import type { Article } from '../types';

/**
 * Several texts depend on figures that must agree. In 1204 the prices add up to the promised
 * total: 28 + 29 + 18 + 22 + 38 + 15 = 150 thousand, in both tables. In 1201 the shares make 100
 * percent and are repeated in the picture's alt text. Its weekly ration is refilled on Mondays, so
 * money gone by Thursday leaves Friday to Sunday, the three days it mentions. Number style differs
 * by language in 1203, with 17.500 and 17,500. The image source there is a picture name behind
 * "@", the same in both versions; only the alt text is translated.
 */
export const moneyArticles: Article[] = [
  {
    id: '1201',
    picture: 'article-payday',
    author: 'Yudha Prakoso',
    minutes: 3,
    daysAgo: 3,
    reads: 14_820,
    isForGuests: true,
    title: ['Gajian di awal, tenang sampai akhir', 'Make payday last all month'],
    content: [
      `<p>Kalau uangmu selalu habis di tanggal 20, masalahnya mungkin bukan jumlahnya. Semuanya cuma tercampur di satu tempat.</p>
      <img src="@article-three-jars" alt="Tiga stoples: 50 persen untuk hidup, 30 persen untuk senang-senang, 20 persen untuk nanti">
      <h3>Bagi di hari pertama</h3>
      <p>Begitu gaji masuk, pisahkan jadi tiga: <strong>50% untuk hidup, 30% untuk senang-senang, 20% untuk nanti.</strong> Pakai rekening atau kantong digital yang berbeda.</p>
      <h3>Beri jatah mingguan</h3>
      <p>Bagi uang harianmu dengan empat. Tiap Senin, pindahkan satu bagian. Kalau habis di hari Kamis, kamu cuma perlu bertahan tiga hari, bukan dua minggu.</p>
      <h3>Bayar dirimu dulu</h3>
      <p>Yang 20% itu bukan sisa. Pindahkan paling awal, sebelum kamu sempat melihatnya.</p>`,
      `<p>If your money always runs out on the 20th, the problem may not be how much there is. It is just all in one place.</p>
      <img src="@article-three-jars" alt="Three jars: 50 percent for living, 30 percent for fun, 20 percent for later">
      <h3>Split it on day one</h3>
      <p>When your salary arrives, part it into three: <strong>50% for living, 30% for fun, 20% for later.</strong> Use separate accounts or digital pockets.</p>
      <h3>Give yourself a weekly ration</h3>
      <p>Divide your spending money by four and move one part each Monday. If it is gone by Thursday you have to hold out for three days, not for two weeks.</p>
      <h3>Pay yourself first</h3>
      <p>Those 20% are not what is left over. Move them before anything else, before you have had the time to see them.</p>`,
    ],
  },
  {
    id: '1202',
    picture: 'article-split',
    author: 'Keisha Maharani',
    minutes: 2,
    daysAgo: 7,
    reads: 8_930,
    isForGuests: true,
    title: ['Patungan tanpa canggung', 'Split the bill and stay friends'],
    content: [
      `<p>Makannya seru, nagihnya bikin gak enak. Padahal semua orang lega kalau hitungannya jelas.</p>
      <h3>Sepakati sebelum pesan</h3>
      <p>Cukup satu kalimat: "Bayar masing-masing, ya?" Yang lagi hemat bakal berterima kasih dalam hati.</p>
      <h3>Kirim rinciannya malam itu juga</h3>
      <p>Foto struknya, tulis nama dan jumlahnya. Makin lama ditunda, makin berat rasanya.</p>
      <h3>Ingatkan sekali, dengan ringan</h3>
      <p>"Eh, yang kemarin 42 ribu ya, biar aku bisa jajan lagi." Kalau masih lupa, ikhlaskan. Lain kali, dia yang bayar duluan.</p>`,
      `<p>Dinner was fun, asking for the money is not. Yet everybody is relieved when the sums are clear.</p>
      <h3>Agree before you order</h3>
      <p>One sentence will do: "Shall we each pay our own?" Whoever is short this month will silently thank you.</p>
      <h3>Send the details the same night</h3>
      <p>Take a photo of the receipt and write down names and amounts. The longer it waits, the heavier it gets.</p>
      <h3>Remind once, and lightly</h3>
      <p>"Yesterday was 42 thousand, so that I can afford snacks again." Still forgotten? Let it go. Next time they pay first.</p>`,
    ],
  },
  {
    id: '1203',
    picture: 'article-coins',
    author: 'Yudha Prakoso',
    minutes: 3,
    daysAgo: 11,
    reads: 11_270,
    title: ['Dana darurat dari uang receh', 'An emergency fund made of small change'],
    content: [
      `<p>Ban bocor, HP jatuh, kucing sakit. Kejutan datang tanpa undangan. Kabar baiknya: <strong>satu juta pertama</strong> sudah menyelesaikan kebanyakan dari mereka.</p>
      <h3>Mulai dari 5 ribu</h3>
      <p>Simpan semua uang lima ribuan yang kamu terima. Rata-rata orang mengumpulkan 90 ribu sebulan tanpa terasa.</p>
      <h3>Bulatkan ke atas</h3>
      <p>Belanja 17.500? Anggap 20.000, dan simpan selisihnya. Banyak bank punya fitur yang melakukannya sendiri.</p>
      <h3>Taruh di tempat yang sedikit merepotkan</h3>
      <p>Cukup mudah diambil saat perlu, cukup jauh dari tombol checkout jam sebelas malam.</p>`,
      `<p>A flat tyre, a dropped phone, a sick cat. Surprises come uninvited. The good news: <strong>the first million rupiah</strong> takes care of most of them.</p>
      <h3>Start with 5 thousand</h3>
      <p>Put aside every five-thousand note that you are handed. Most people gather some 90 thousand a month and never notice.</p>
      <h3>Round up</h3>
      <p>Spent 17,500? Call it 20,000 and save the difference. Many banks can do it for you.</p>
      <h3>Keep it slightly out of reach</h3>
      <p>Close enough when you need it, far enough from the checkout button at eleven at night.</p>`,
    ],
  },
  {
    id: '1204',
    picture: 'article-groceries',
    author: 'Keisha Maharani',
    minutes: 3,
    daysAgo: 16,
    reads: 9_410,
    title: ['Belanja seminggu, 150 ribu aja', 'A week of groceries for 150 thousand'],
    content: [
      `<p>Kami belanja di pasar pagi dengan satu lembar seratus dan satu lembar lima puluh. Hasilnya: makan siang dan malam untuk tujuh hari.</p>
      <table><tr><th>Barang</th><th>Harga</th></tr><tr><td>Beras 2 kg</td><td>Rp 28.000</td></tr><tr><td>Telur 1 kg</td><td>Rp 29.000</td></tr><tr><td>Tempe dan tahu</td><td>Rp 18.000</td></tr><tr><td>Ayam setengah ekor</td><td>Rp 22.000</td></tr><tr><td>Sayur dan bumbu</td><td>Rp 38.000</td></tr><tr><td>Pisang</td><td>Rp 15.000</td></tr></table>
      <h3>Triknya</h3>
      <ul><li>Tulis menunya dulu, baru daftar belanjanya.</li><li>Datang jam sembilan. Harga turun, pilihan masih ada.</li><li>Masak dua kali seminggu, bukan tujuh kali.</li></ul>`,
      `<p>We went to the morning market with a single hundred and a single fifty. We came back with lunch and dinner for seven days.</p>
      <table><tr><th>Item</th><th>Price</th></tr><tr><td>Rice, 2 kg</td><td>Rp 28.000</td></tr><tr><td>Eggs, 1 kg</td><td>Rp 29.000</td></tr><tr><td>Tempeh and tofu</td><td>Rp 18.000</td></tr><tr><td>Half a chicken</td><td>Rp 22.000</td></tr><tr><td>Vegetables and spices</td><td>Rp 38.000</td></tr><tr><td>Bananas</td><td>Rp 15.000</td></tr></table>
      <h3>How it works</h3>
      <ul><li>Write the menu first, the shopping list second.</li><li>Come at nine. Prices have dropped and there is still a choice.</li><li>Cook twice a week, not seven times.</li></ul>`,
    ],
  },
  {
    id: '1205',
    picture: 'article-secondhand',
    author: 'Yudha Prakoso',
    minutes: 2,
    daysAgo: 24,
    reads: 5_080,
    title: ['Jual barang bekas, laku dalam sehari', 'Sell your old things within a day'],
    content: [
      `<p>Sepatu yang gak pernah kamu pakai itu dicari seseorang. Tinggal bikin dia yakin.</p>
      <ol><li><strong>Empat foto.</strong> Depan, belakang, merek, dan bagian yang cacat. Jujur justru bikin cepat laku.</li><li><strong>Judul yang bisa dicari.</strong> Merek, jenis, ukuran. Lupakan "murah banget gan".</li><li><strong>Harga dengan ruang.</strong> Pasang 10% di atas yang kamu mau. Orang senang menawar.</li><li><strong>Balas cepat.</strong> Pembeli menghubungi tiga penjual sekaligus. Yang pertama membalas biasanya menang.</li></ol>
      <p>Ketemu langsung? Pilih tempat ramai di siang hari.</p>`,
      `<p>Somebody is looking for the shoes that you never wear. All you have to do is convince them.</p>
      <ol><li><strong>Four photos.</strong> Front, back, label, and the part that is worn. Honesty sells faster.</li><li><strong>A title people search for.</strong> Brand, kind, size. Forget "super cheap".</li><li><strong>A price with some room.</strong> Ask 10% more than you want. People love to haggle.</li><li><strong>A quick answer.</strong> Buyers write to three sellers at once. The first to reply usually wins.</li></ol>
      <p>Meeting in person? Choose a busy place, in daylight.</p>`,
    ],
  },
];
