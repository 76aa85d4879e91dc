/*
 * Holds two playlists, side A and side B, with the details of their recordings. A helper turns
 * short rows into full Recording objects while the module loads, so each side states its album
 * name and mood once. There is no sound here: render in the synth module makes it from a
 * recording's songId, seconds and mood.
 */
import type { Texts } from '../loyalty/members';

export interface Recording {
  /** A whole number, as the music service gives. */
  songId: string;
  songName: Texts;
  albumName: Texts;
  artistName: string;
  seconds: number;
  mood: 'lively' | 'calm' | 'talk';
}

export interface Side {
  id: string;
  side: 'A' | 'B';
  title: Texts;
  subtitle: Texts;
  playlistId: string;
  code: 'M01' | 'M02';
  isForGuests: boolean;
  songs: Recording[];
}

type Row = [name: string, artist: string, seconds: number];

/**
 * Ids count up from `first` in row order: 70101 with five rows gives 70101 to 70105. Inserting or
 * moving a row shifts the ids after it, and with them the tunes, since render takes its seed from
 * the id.
 */
const songs = (first: number, albumName: Texts, mood: Recording['mood'], rows: Row[]) =>
  rows.map(([name, artistName, seconds], at): Recording => ({
    songId: String(first + at),
    songName: [name, name],
    albumName,
    artistName,
    seconds,
    mood,
  }));

const rushHour: Texts = ['Teman Macet', 'Rush Hour Mix'];
const slowNight: Texts = ['Malam Santai', 'Slow Night'];

export const sides: Side[] = [
  {
    id: '301',
    side: 'A',
    title: rushHour,
    subtitle: ['Lagu buat jalan pulang', 'Songs for the ride home'],
    playlistId: '9001',
    code: 'M01',
    isForGuests: true,
    songs: songs(70101, rushHour, 'lively', [
      ['Lampu Merah Lagi', 'Rombongan Sore', 32],
      ['Jalan Tikus', 'Kaca Film', 28],
      ['Senja di Spion', 'Naya Laut', 36],
      ['Klakson Kecil', 'Trio Trotoar', 30],
      ['Pulang Duluan', 'Rombongan Sore', 40],
    ]),
  },
  {
    id: '302',
    side: 'B',
    title: slowNight,
    subtitle: ['Buat rebahan habis mandi', 'For the end of a long day'],
    playlistId: '9002',
    code: 'M02',
    isForGuests: false,
    songs: songs(70201, slowNight, 'calm', [
      ['Teh Hangat', 'Danu Pagi', 36],
      ['Hujan di Atap Seng', 'Naya Laut', 40],
      ['Lima Menit Lagi', 'Kamar Atas', 32],
      ['Bulan Separuh', 'Danu Pagi', 44],
    ]),
  },
];
