/*
 * Holds the podcast shows and expands them, once at load, into albums with numbered episodes that
 * the music service can play. The shows are written in two lists, the top ones and the rest, with
 * just their own texts and cover. Ids, playlist ids, song ids and lengths are all worked out from
 * a show's position in the joined lists. Reordering or inserting shows therefore changes what an
 * id refers to.
 */
import type { Texts } from '../loyalty/members';
import type { Recording } from './songs';

export interface Album {
  /**
   * From 11 to 22 for the twelve shows. Stamps are looked up by it and the record's creation date
   * is derived from it.
   */
  id: number;
  /**
   * Decides which list the app finds the album in, and which mission code its stamp is looked up
   * under.
   */
  isTop: boolean;
  title: Texts;
  artist: string;
  provider: string;
  /**
   * A string, because the music service compares it with a query value as a map key; the album
   * record turns it back into a number.
   */
  playlistId: string;
  isForGuests: boolean;
  /** The name of its picture. */
  cover: string;
  /**
   * In playing order, in the same shape as the songs of the mixtape, so the service treats both
   * alike.
   */
  episodes: Recording[];
}

/**
 * What is written by hand for a show. Episodes are bare title pairs, and leaving out the guest
 * flag means that guests are not admitted.
 */
type Show = Pick<Album, 'title' | 'artist' | 'cover'> & { isForGuests?: boolean; episodes: Texts[] };

/**
 * These come first in the joined list and take ids 11 to 14. A show added here pushes up the id of
 * every show in the second list.
 */
const top: Show[] = [
  {
    title: ['Obrolan Malam', 'Night Talks'],
    artist: 'Dimas & Rara',
    cover: 'night',
    isForGuests: true,
    episodes: [
      ['Kenapa susah tidur?', "Why can't we sleep?"],
      ['Surat buat diri umur 17', 'A letter to me at 17'],
      ['Teman lama, grup baru', 'Old friends, new group'],
      ['Mi instan jam dua pagi', 'Noodles at 2 a.m.'],
      ['Satu hari tanpa HP', 'A day without a phone'],
    ],
  },
  {
    title: ['Dompet Sehat', 'Healthy Wallet'],
    artist: 'Tania Kusuma',
    cover: 'wallet',
    episodes: [
      ['Gaji pertama, ke mana?', 'Where did my first pay go?'],
      ['Dana darurat itu berapa?', 'How big is an emergency fund?'],
      ['Nabung tanpa menderita', 'Saving without suffering'],
    ],
  },
  {
    title: ['Seram Dikit', 'A Little Spooky'],
    artist: 'Bagas Malam',
    cover: 'spooky',
    episodes: [
      ['Lift yang berhenti di lantai 4', 'The lift that stops at 4'],
      ['Suara dari sumur', 'The voice in the well'],
      ['Penumpang terakhir', 'The last passenger'],
    ],
  },
  {
    title: ['Bola Kaki Lima', 'Sidewalk Football'],
    artist: 'Reno & Ucok',
    cover: 'football',
    isForGuests: true,
    episodes: [
      ['Derbi tukang bakso', 'The meatball derby'],
      ['Kiper paling sabar', 'The most patient keeper'],
      ['Sepatu pinjaman', 'Borrowed boots'],
    ],
  },
];

/**
 * Numbered straight after the top shows, from 15 on; adding to the end of this list leaves
 * existing ids alone.
 */
const picks: Show[] = [
  {
    title: ['Anak Rantau', 'Far From Home'],
    artist: 'Wulan Sari',
    cover: 'travel',
    isForGuests: true,
    episodes: [
      ['Minggu pertama di kota orang', 'First week in a new town'],
      ['Kos idaman itu mitos', 'The perfect room is a myth'],
      ['Rindu masakan ibu', "Missing mum's cooking"],
      ['Pulang naik kereta malam', 'Home on the night train'],
    ],
  },
  {
    title: ['Ngopi Dulu', 'Coffee First'],
    artist: 'Bram Wijaya',
    cover: 'coffee',
    isForGuests: true,
    episodes: [
      ['Kopi tubruk dan kakek', 'Grandpa and his black coffee'],
      ['Barista jam enam pagi', 'The 6 a.m. barista'],
      ['Es kopi susu keliling dunia', 'Iced coffee goes abroad'],
    ],
  },
  {
    title: ['Sains di Dapur', 'Kitchen Science'],
    artist: 'Dr. Mira',
    cover: 'science',
    episodes: [
      ['Kenapa bawang bikin nangis?', 'Why do onions make us cry?'],
      ['Rahasia kerupuk renyah', 'The secret of crisp crackers'],
      ['Air mendidih di gunung', 'Boiling water on a mountain'],
    ],
  },
  {
    title: ['Curhat Kantor', 'Office Stories'],
    artist: 'Gita & Yoga',
    cover: 'office',
    episodes: [
      ['Rapat yang bisa jadi chat', 'This meeting was a message'],
      ['Magang hari pertama', 'An intern on day one'],
      ['Pamit baik-baik', 'How to leave well'],
    ],
  },
  {
    title: ['Jalan Hemat', 'Cheap Trips'],
    artist: 'Lintang Ayu',
    cover: 'trip',
    isForGuests: true,
    episodes: [
      ['Jogja dengan 300 ribu', 'Jogja on a shoestring'],
      ['Tidur di stasiun', 'A night at the station'],
      ['Pantai tanpa sinyal', 'A beach with no signal'],
    ],
  },
  {
    title: ['Resep Nenek', "Grandma's Recipes"],
    artist: 'Keluarga Hartono',
    cover: 'recipe',
    episodes: [
      ['Opor yang ditunggu setahun', 'The stew we wait for all year'],
      ['Sambal lima menit', 'Five-minute sambal'],
      ['Kue yang selalu gagal', 'The cake that never works'],
    ],
  },
  {
    title: ['Belajar Santai', 'Easy Learning'],
    artist: 'Kak Putra',
    cover: 'study',
    episodes: [
      ['Ingat lebih lama', 'Remember for longer'],
      ['Fokus 25 menit', 'Focus for 25 minutes'],
      ['Bahasa baru dari lagu', 'A new language through songs'],
    ],
  },
  {
    title: ['Cerita Sebelum Tidur', 'Bedtime Stories'],
    artist: 'Bunda Laras',
    cover: 'bedtime',
    isForGuests: true,
    episodes: [
      ['Kancil belajar antre', 'The mouse-deer learns to queue'],
      ['Kunang-kunang pemalu', 'The shy firefly'],
      ['Perahu dari daun', 'A boat made of a leaf'],
    ],
  },
];

/**
 * Top shows are told apart by object identity, so the joined list must hold the same objects, not
 * copies. Song ids leave a hundred numbers per show: the first show starts at 80101 and the
 * seventh at 80701, and more than 100 episodes would run into the next show's ids. Lengths vary
 * but stay between 36 and 59 seconds: for the second show's third episode, 7 + 22 = 29 leaves 5
 * after 24, so 41 seconds.
 */
export const albums: Album[] = [...top, ...picks].map((show, at) => ({
  id: at + 11,
  isTop: top.includes(show),
  title: show.title,
  artist: show.artist,
  provider: 'Studio Sebelah',
  playlistId: String(9101 + at),
  isForGuests: show.isForGuests ?? false,
  cover: show.cover,
  episodes: show.episodes.map((songName, index) => ({
    songId: String(80_000 + (at + 1) * 100 + index + 1),
    songName,
    albumName: show.title,
    artistName: show.artist,
    seconds: 36 + ((at * 7 + index * 11) % 24),
    mood: 'talk',
  })),
}));
