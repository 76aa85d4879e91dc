/*
 * Holds the film about activating a SIM card, once per language, for the help articles to embed.
 */
import { shot } from '../../videos/shots';

/**
 * Both films share these shots, and each caption is a pair, Indonesian first. The ids in the map
 * below must stay equal to those passed to video in identity.ts, or the article loses its film.
 */
const shots = [
  shot(
    'room',
    ['Pasang SIM Kelvo, lalu matikan Wi-Fi.', 'Put in the Kelvo SIM, then switch off Wi-Fi.'],
    ['woman-raising-hand', 34, 58],
    ['mobile-phone', 66, 40, 'bob'],
  ),
  shot(
    'room',
    ['Ketuk Aktifkan SIM di beranda.', 'Tap Activate SIM on the home page.'],
    ['mobile-phone', 50, 62, 'pulse'],
  ),
  shot(
    'room',
    ['Isi NIK dan nomor KK, lalu tunggu sebentar.', 'Enter your NIK and family card number, then wait a moment.'],
    ['mobile-phone', 36, 50],
    ['hourglass-not-done', 66, 36, 'sway'],
  ),
  shot(
    'garden',
    ['Aktif! Selamat datang di Kelvo.', 'It works! Welcome to Kelvo.'],
    ['man-gesturing-ok', 38, 58, 'bob'],
    ['mobile-phone', 66, 40, 'pulse'],
  ),
];

/** By the id in an answer's markup. */
export const helpFilms = new Map([
  ['kelvoSIM-id', { title: 'Cara aktivasi SIM Card', language: 'id' as const, shots }],
  ['kelvoSIM-en', { title: 'How to activate your SIM card', language: 'en' as const, shots }],
]);
