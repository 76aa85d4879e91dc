/*
 * Four travel articles, kept as plain data with no functions and no state. Every title and content
 * is a pair with the Indonesian text first and the English text second, and readers pick a side by
 * position, so swapping the two would show the wrong language without any type error. The content
 * strings are HTML, with their own headings, lists and embedded video. The two halves of a pair
 * match section by section, so a change to one usually needs the same change in the other.
 */
import type { Article } from '../types';

/**
 * The entries run from newest to oldest: daysAgo climbs 2, 8, 12, 19, while reads falls from
 * 13,560 to 6,750. Ages are stored in days, not as dates, so nothing here has to be moved forward
 * as time passes. Only 1301 and 1302 set isForGuests; the other two leave it undefined, which is
 * falsy. The first article embeds a different video address per language, inside each half of its
 * content. In 1302 the 5-4-3-2-1 formula is spelled out by the five list items below it, so the
 * two have to change together.
 */
export const tripArticles: Article[] = [
  {
    id: '1301',
    picture: 'article-train',
    author: 'Galih Nugroho',
    minutes: 4,
    daysAgo: 2,
    reads: 13_560,
    isForGuests: true,
    title: ['Sehari di Bandung, naik kereta', 'A day in Bandung, by train'],
    content: [
      `<p>Berangkat subuh, pulang malam, gak perlu hotel. Bandung cukup dekat untuk jadi rencana hari Sabtu.</p>
      <iframe src="https://www.youtube.com/embed/kelvoKRL-id" title="Pemandangan dari jendela kereta"></iframe>
      <h3>06.00: pilih kursi kiri</h3>
      <p>Dari Jakarta, pemandangan terbaik ada di sisi kiri: lembah, sawah, dan jembatan tinggi menjelang Padalarang.</p>
      <h3>09.30: sarapan kedua</h3>
      <p>Jalan kaki dari stasiun, cari gerobak yang antre. Kupat tahu dan kopi tubruk, 25 ribu sudah kembalian.</p>
      <h3>11.00: naik ke Dago</h3>
      <p>Udaranya turun beberapa derajat. Jalan setapak di taman hutannya teduh dan bisa dilalui dengan sepatu biasa.</p>
      <h3>17.00: kembali ke stasiun</h3>
      <p>Datang lebih awal. Oleh-oleh di sekitar stasiun sama enaknya, dan kamu gak perlu lari.</p>
      <p><strong>Total: sekitar 350 ribu,</strong> termasuk tiket pulang-pergi.</p>`,
      `<p>Leave at dawn, be back at night, no hotel needed. Bandung is close enough to be a plan for Saturday.</p>
      <iframe src="https://www.youtube.com/embed/kelvoKRL-en" title="The view from the train"></iframe>
      <h3>06:00: sit on the left</h3>
      <p>Coming from Jakarta, the best views are on the left: valleys, rice fields and the high bridges before Padalarang.</p>
      <h3>09:30: a second breakfast</h3>
      <p>Walk out of the station and look for the cart with a queue. Rice cakes with tofu and a strong coffee leave you change from 25 thousand.</p>
      <h3>11:00: up to Dago</h3>
      <p>The air is a few degrees cooler here. The paths in the forest park are shady, and ordinary shoes will do.</p>
      <h3>17:00: back to the station</h3>
      <p>Come early. The treats sold around the station are just as good, and you need not run.</p>
      <p><strong>All in all: some 350 thousand,</strong> return ticket included.</p>`,
    ],
  },
  {
    id: '1302',
    picture: 'article-packing',
    author: 'Tara Wulandari',
    minutes: 3,
    daysAgo: 8,
    reads: 10_940,
    isForGuests: true,
    title: ['Seminggu jalan, satu ransel cukup', 'One week away, one backpack'],
    content: [
      `<p>Tas yang ringan bikin semuanya lebih mudah: naik bus, pindah penginapan, bahkan bangun pagi. Rumusnya <strong>5-4-3-2-1</strong>.</p>
      <ul><li>5 pasang kaus kaki dan pakaian dalam</li><li>4 atasan</li><li>3 bawahan, termasuk yang kamu pakai</li><li>2 pasang alas kaki</li><li>1 jaket yang bisa dilipat</li></ul>
      <h3>Gulung, jangan dilipat</h3>
      <p>Baju yang digulung lebih padat dan lebih sedikit kusutnya. Taruh yang berat di dekat punggung.</p>
      <h3>Yang sering terlupa</h3>
      <p>Kepala charger, obat pribadi, dan satu kantong plastik untuk baju kotor. Ke luar negeri? Beli topping Roaming sebelum berangkat, biar langsung online saat mendarat.</p>`,
      `<p>A light bag makes everything easier: catching a bus, changing places, even getting up. The formula is <strong>5-4-3-2-1</strong>.</p>
      <ul><li>5 pairs of socks and underwear</li><li>4 tops</li><li>3 bottoms, counting the one you wear</li><li>2 pairs of shoes</li><li>1 jacket that folds up small</li></ul>
      <h3>Roll, do not fold</h3>
      <p>Rolled clothes take less room and crease less. Pack heavy things close to your back.</p>
      <h3>What people forget</h3>
      <p>The plug of the charger, their own medicine, and a plastic bag for the laundry. Going abroad? Buy a Roaming topping before you leave and be online when you land.</p>`,
    ],
  },
  {
    id: '1303',
    picture: 'article-temple',
    author: 'Galih Nugroho',
    minutes: 3,
    daysAgo: 12,
    reads: 8_220,
    title: ['Yogyakarta, sebelum semua orang bangun', 'Yogyakarta, before everyone wakes up'],
    content: [
      `<p>Jam lima pagi, Malioboro milik para penyapu jalan dan kamu. Ini kota yang sama, tapi dengan volume yang dikecilkan.</p>
      <h3>Mulai dari Tugu</h3>
      <p>Sewa sepeda sehari sebelumnya. Dari Tugu ke Keraton jalannya lurus dan nyaris kosong sampai jam tujuh.</p>
      <h3>Gudeg buat sarapan</h3>
      <p>Warung gudeg terbaik justru buka sebelum matahari terbit, dan tutup waktu turis baru datang.</p>
      <h3>Candi saat kabut turun</h3>
      <p>Naik bus pertama ke Prambanan. Batu yang basah berwarna lebih gelap, dan foto kamu gak butuh filter.</p>`,
      `<p>At five in the morning Malioboro belongs to the street sweepers and you. It is the same city with the volume turned down.</p>
      <h3>Start at the Tugu</h3>
      <p>Rent a bicycle the day before. From the monument to the palace the road is straight, and all but empty until seven.</p>
      <h3>Gudeg for breakfast</h3>
      <p>The best stalls for jackfruit stew open before sunrise, and close when the tourists arrive.</p>
      <h3>Temples in the mist</h3>
      <p>Take the first bus to Prambanan. Wet stone is darker, and your photos will not need a filter.</p>`,
    ],
  },
  {
    id: '1304',
    picture: 'article-camping',
    author: 'Tara Wulandari',
    minutes: 3,
    daysAgo: 19,
    reads: 6_750,
    title: ['Kemah pertama: bawa ini, tinggalkan itu', 'First time camping? Take this, leave that'],
    content: [
      `<p>Kemah pertamaku gagal karena aku membawa panci, bukan senter. Belajarlah dari situ.</p>
      <h3>Bawa</h3>
      <ul><li>Senter kepala, biar dua tanganmu bebas</li><li>Alas tidur. Dingin datangnya dari tanah</li><li>Air dua kali lipat dari perkiraanmu</li><li>Power bank yang penuh, dan peta yang sudah diunduh</li></ul>
      <h3>Tinggalkan</h3>
      <ul><li>Jeans. Sekali basah, basah sampai pulang</li><li>Pengeras suara. Jangkrik lebih merdu</li><li>Sampah. Bawa turun semuanya</li></ul>
      <p>Tidur pertama mungkin gak nyenyak. Lalu kamu membuka tenda, dan ada lautan awan di depannya.</p>`,
      `<p>My first camping trip failed because I packed a saucepan and no torch. Learn from it.</p>
      <h3>Take</h3>
      <ul><li>A headlamp, so that both hands are free</li><li>A sleeping mat. The cold comes from the ground</li><li>Twice the water you think you need</li><li>A full power bank, and a map that is already downloaded</li></ul>
      <h3>Leave</h3>
      <ul><li>Jeans. Once wet, they stay wet until you are home</li><li>Speakers. Crickets sound better</li><li>Your rubbish. Carry all of it down</li></ul>
      <p>You may not sleep well the first night. Then you open the tent, and there is a sea of clouds in front of it.</p>`,
    ],
  },
];
