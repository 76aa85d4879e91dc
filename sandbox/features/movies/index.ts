/*
 * Serves a small cinema programme: a list of films, the headings around it, and the web pages on
 * which a film plays. Each screening is stored in two languages with a day relative to now, and
 * becomes a server record in the caller's language when the list is asked for. The record's stream
 * address leads back to the film page here, which finds the screening by its slug and plays its
 * shots if there are any. The slug therefore ties together the record, the page address, the
 * pictures and the shots.
 */
import type { ServerMovie, ServerMovieSection } from '../../../src/features/entertainment/movies/records';
import { html, ok, page, serverTime, type Call, type Feature } from '../../kit';
import type { Words } from '../catalogue/products';
import { DAY } from '../line/state';
import { films } from '../videos/films';
import { filmPage } from '../videos/player';

interface Screening {
  /** Also names its pictures. */
  slug: string;
  title: Words;
  genre: Words;
  /**
   * Holds HTML markup, one paragraph per language, and goes out in the record as it stands.
   */
  summary: Words;
  minutes: number;
  /**
   * Days from now, not a date, so the programme never goes stale: -2 is a film that opened two
   * days ago, 5 one that opens in five days. A negative value also opens the film to guests.
   */
  inDays: number;
}

/**
 * The order matters, because a record's id is its position plus one: inserting a film at the front
 * would renumber all the others.
 */
const screenings: Screening[] = [
  {
    slug: 'pulang',
    title: ['Pulang Sebelum Subuh', 'Home Before Dawn'],
    genre: ['Keluarga', 'Family'],
    summary: [
      '<p>Kereta malam terakhir sudah berangkat, dan Gilang tidak ada di dalamnya. Ia punya <strong>satu malam</strong>, satu sepeda pinjaman, dan janji kepada ibunya.</p>',
      '<p>The last night train has left without Gilang. He has <strong>one night</strong>, a borrowed bicycle and a promise to his mother.</p>',
    ],
    minutes: 2,
    inDays: -2,
  },
  {
    slug: 'ombak',
    title: ['Ombak Kesembilan', 'The Ninth Wave'],
    genre: ['Petualangan', 'Adventure'],
    summary: [
      '<p>Kata kakek, ombak kesembilan selalu membawa sesuatu pulang. Kali ini ia membawa <strong>sebuah perahu</strong> tanpa awak.</p>',
      '<p>Grandfather says the ninth wave always brings something home. This time it brings <strong>a boat</strong> with nobody on board.</p>',
    ],
    minutes: 94,
    inDays: 5,
  },
  {
    slug: 'koper',
    title: ['Dua Koper Merah', 'Two Red Suitcases'],
    genre: ['Komedi', 'Comedy'],
    summary: [
      '<p>Dua koper yang sama, satu bandara, dan satu kue pengantin yang <strong>tidak boleh miring</strong>.</p>',
      '<p>Two identical suitcases, one airport, and a wedding cake that <strong>must not tilt</strong>.</p>',
    ],
    minutes: 101,
    inDays: 12,
  },
  {
    slug: 'listrik',
    title: ['Malam Tanpa Listrik', 'The Night the Lights Went Out'],
    genre: ['Misteri', 'Mystery'],
    summary: [
      '<p>Seluruh kota padam, kecuali <strong>satu jendela</strong> di lantai sebelas.</p>',
      '<p>The whole city goes dark, except for <strong>one window</strong> on the eleventh floor.</p>',
    ],
    minutes: 88,
    inDays: 19,
  },
];

/**
 * Shared by the addresses in the records and by the page routes, so that the links lead to pages
 * that exist.
 */
const screenPath = '/cinema';

/**
 * Takes the call first and returns the mapper, so that map can supply the screening and its index.
 * The language also goes into the stream address, because the film page chooses its language from
 * the query alone. A film with shots gets a cover from the video pictures, any other one from the
 * movie pictures.
 */
const toRecord =
  (call: Call) =>
  ({ slug, title, genre, summary, minutes, inDays }: Screening, at: number): ServerMovie => ({
    id: at + 1,
    title: call.inLanguage(...title),
    genre: call.inLanguage(...genre),
    start: '19:00',
    summary: call.inLanguage(...summary),
    duration: minutes,
    show_date: serverTime(Date.now() + inDays * DAY).slice(0, 10),
    stream_url: `${call.origin}${screenPath}/${slug}?lang=${call.inLanguage('id', 'en')}`,
    movie_cover: `/media/movie-${slug}.webp`,
    movie_cover_first: `/media/${slug in films ? 'video' : 'movie'}-${slug}.webp`,
    company_url: `${call.origin}${screenPath}`,
    company_name: 'Layar Lebar',
    company_icon: '/media/brand-logo-layar-lebar.png',
    is_guest_mode_content: inDays < 0,
  });

const playlist = (call: Call) => ok(screenings.map(toRecord(call)));

const section = (call: Call) =>
  ok({
    title: call.inLanguage('Nonton Kelvoskop', 'Watch Kelvoskop'),
    subtitle: call.inLanguage('Film pilihan, dari mana pun kamu rebahan', 'Hand-picked films, from wherever you lie'),
    now_playing_text: call.inLanguage('Lagi Tayang', 'Now Playing'),
    coming_soon_text: call.inLanguage('Segera Tayang', 'Coming Soon'),
  } satisfies ServerMovieSection);

export const movies: Feature = {
  guests: {
    moviePlayList: playlist,
    moviePlayListGuestMode: playlist,
    movieSection: section,
    movieSectionGuestMode: section,
  },
  pages: {
    [screenPath]: () => page('Layar Lebar', html`<p>Bioskop dengan kursi empuk dan popcorn hangat di 30 kota.</p>`),
    [`${screenPath}/:slug`]({ params, query, origin }) {
      const film = screenings.find(({ slug }) => slug === params.slug);
      const shots = film && films[film.slug];
      // Covers two cases: a known film without shots is named by its Indonesian title, and an
      // unknown slug leaves the name empty.
      if (!shots) return page('Layar Lebar', html`<p>${film?.title[0] ?? ''} belum tayang.</p>`);
      // Anything but "en", a missing value included, falls back to Indonesian.
      const language = query.lang === 'en' ? 'en' : 'id';
      return filmPage({ title: film.title[language === 'en' ? 1 : 0], shots, language, origin });
    },
  },
};
