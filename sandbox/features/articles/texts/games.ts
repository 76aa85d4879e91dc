/*
 * Supplies the portal's articles as plain strings where the other text lists use language pairs.
 * That difference keeps them out of the section table, whose lists take the bilingual type, so the
 * portal's section has an empty list there and these entries do not reach the flat list built from
 * it. Code that wants them has to import this array directly, and gets them without a section or
 * an order number. They run from newest to oldest, from 1 to 17 days ago, and nothing here sorts
 * them.
 */
import type { Article } from '../types';

/**
 * Takes over the shared article fields but swaps the types of title and content. Omit has to drop
 * the two first: intersecting them directly would demand a value that is a string and a language
 * pair at once, which no plain string satisfies. Fields added to the shared type later arrive here
 * by themselves. Code written for pairs must not be handed these entries, because index 0 of a
 * string is its first letter: the title of 1601 would shrink to "L". The optional guest flag is
 * still allowed, and is set on 1601 and 1602 only.
 */
type PortalArticle = Omit<Article, 'title' | 'content'> & { title: string; content: string };

/** The portal writes in Indonesian only. */
export const portalArticles: PortalArticle[] = [
  {
    id: '1601',
    picture: 'article-star-hopper',
    author: 'Dion Saputra',
    minutes: 3,
    daysAgo: 1,
    reads: 9_120,
    isForGuests: true,
    title: 'Lompat Bintang: tembus level 40 tanpa beli nyawa',
    content: `<p>Level 40 terkenal kejam. Tiga meteor, satu pijakan, dan musik yang bikin panik. Matikan musiknya. Serius.</p>
      <h3>Lompat pendek, bukan jauh</h3><p>Ketuk cepat dua kali. Lompatan kedua lebih rendah dan memberi waktu untuk melihat meteor berikutnya.</p>
      <h3>Simpan perisai</h3><p>Jangan dipakai sebelum bintang kesepuluh. Setelah itu, semuanya datang sekaligus.</p>`,
  },
  {
    id: '1602',
    picture: 'article-puzzle',
    author: 'Sekar Melati',
    minutes: 2,
    daysAgo: 5,
    reads: 6_480,
    isForGuests: true,
    title: 'Lima game teka-teki buat nunggu antrean',
    content: `<p>Antrean bank 40 menit? Pas buat dua babak. Semuanya bisa dimainkan dengan satu tangan, dan tanpa suara.</p>
      <ul><li><strong>Kotak Kata</strong>: susun huruf sebelum airnya naik.</li><li><strong>Lorong</strong>: labirin yang berubah tiap kamu menoleh.</li><li><strong>Sembilan</strong>: hitungan kecil yang bikin nagih.</li><li><strong>Pipa Pagi</strong>: alirkan kopi ke cangkir yang benar.</li><li><strong>Origami</strong>: lipat layarnya sampai gambarnya cocok.</li></ul>`,
  },
  {
    id: '1603',
    picture: 'article-tournament',
    author: 'Dion Saputra',
    minutes: 3,
    daysAgo: 9,
    reads: 8_050,
    title: 'Dari warnet ke panggung: cerita tim Lima Jari',
    content: `<p>Mereka berlatih dengan satu kipas angin dan kuota patungan. Sabtu lalu, tim Lima Jari mengangkat piala liga kota.</p>
      <h3>Kuncinya: ngobrol</h3><p>"Kami kalah skill, tapi menang komunikasi," kata kaptennya, Rani. Setiap ronde dimulai dengan satu kalimat rencana. Gak lebih.</p>`,
  },
  {
    id: '1604',
    picture: 'article-retro',
    author: 'Sekar Melati',
    minutes: 2,
    daysAgo: 17,
    reads: 4_370,
    title: 'Kenapa game piksel gak pernah tua',
    content: `<p>Enam belas warna, dua tombol, dan kita masih main sampai subuh. Game piksel menyisakan ruang buat imajinasi.</p>
      <p>Grafisnya sederhana, jadi idenya harus kuat. Itu juga alasan kenapa ukurannya kecil: rata-rata cuma 40 MB, lebih hemat dari satu video pendek.</p>`,
  },
];
