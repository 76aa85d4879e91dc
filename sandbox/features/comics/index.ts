/*
 * Answers the calls about comics and serves a small web page for each studio. The fixed figures of
 * the catalogue are joined, at every answer, with two stores in memory: one by account for stars
 * and liked chapters, one by world for counts of reads and likes. The handlers that write touch
 * these stores and not the catalogue, so the next list or chapter that is asked for shows the
 * change.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { ServerComic, ServerComicChapter } from '../../../src/features/discover/comics/records';
import { html, keptFor, ok, page, pathOf, refuse, serverTime, type Account, type Call, type Feature } from '../../kit';
import { DAY } from '../line/state';
import { mediaPhoto } from '../media';
import { hasEarned } from '../stamps/ledger';
import { catalogue, genres, studios, type CatalogueComic, type Chapter } from './catalogue';

type Genre = keyof typeof genres;

/** What a member has done with the comics: stars by comic, and the chapters that they like. */
export const readerOf = keptFor((_: Account) => ({ stars: {} as Record<number, number>, liked: new Set<number>() }));

/** Reads and likes since the backend started. `pages` takes the place of a chapter's own pictures. */
export const comicsOf = keptFor((_: Call['world']) => ({
  reads: {} as Record<number, number>,
  likes: {} as Record<number, number>,
  pages: {} as Record<number, string[] | undefined>,
}));

/**
 * Read once on load, so a picture that is added later shows up after a restart.
 */
const drawn = readdirSync(path.join(__dirname, '../../media')).filter(name => name.startsWith('comic-'));

/**
 * Compares as text, because an id may come as text from a path or as a number from a body: 3 and
 * "3" find the same comic. A missing id finds none.
 */
const comicWith = (id: unknown) => catalogue.find(comic => String(comic.id) === String(id));
const studioPath = `${pathOf('URL_WEBSITE')}/studio`;
const dayText = (daysAgo: number) => serverTime(Date.now() - daysAgo * DAY).slice(0, 10);

const chapterName = (call: Call, { number, name }: Chapter) => `Eps ${number}: ${call.inLanguage(...name)}`;

/**
 * A guest gets `undefined` instead of a list of zeros.
 */
const earned = (account: Account | undefined, itemId: number, codes: string[]) =>
  account
    ? codes.map(code => ({ app_code: code, mission_status: Number(hasEarned(account, code, itemId)) }))
    : undefined;

const labels = (call: Call, comic: CatalogueComic) =>
  comic.genres.map(genre => ({ title: call.inLanguage(...genres[genre].title), color: genres[genre].color }));

function toRecord(call: Call, comic: CatalogueComic): ServerComic {
  const { figures, id, slug, studio } = comic;
  const { reads, likes } = comicsOf(call.world);
  const stars = call.account && readerOf(call.account).stars[id];
  // The caller's own stars count as one more rating. There is one value by comic, so rating again
  // replaces it and the count stays the same.
  const count = figures.ratings + Number(stars !== undefined);
  // One star on a comic with 98 ratings of 4.3 gives (421.4 + 1) / 99 = 4.27, which is rounded to
  // 4.3 below.
  const average = (figures.rating * figures.ratings + (stars ?? 0)) / count;
  return {
    id,
    title: call.inLanguage(...comic.title),
    image: mediaPhoto(call, `comic-${slug}`),
    thumbnail: mediaPhoto(call, `comic-${slug}-round`),
    desc: call.inLanguage(...comic.desc),
    tags: labels(call, comic),
    latest_chapter: `Eps ${comic.chapters.length}`,
    rating: Math.round(average * 10) / 10,
    total_rating: count,
    total_view: figures.views + (reads[id] ?? 0),
    total_like: figures.likes + comic.chapters.reduce((sum, chapter) => sum + (likes[chapter.id] ?? 0), 0),
    is_rating: Number(stars !== undefined),
    user_rating: stars ?? 0,
    published_date: dayText(comic.updatedDaysAgo),
    is_guest_mode_content: Boolean(comic.isForGuests),
    company_icon: mediaPhoto(call, `comic-studio-${studio}`),
    company_name: studios[studio].name,
    company_url: `${call.origin}${studioPath}/${studio}`,
    kstamp_mission_flag: earned(call.account, id, ['C01']),
  };
}

/**
 * Lower ranks come first. Likes are negated to put the most liked on top; days ago already put the
 * newest first.
 */
const sorting: Record<string, (comic: CatalogueComic, record: ServerComic) => number> = {
  'total_like:DESC': (_, record) => -Number(record.total_like),
  'updatedAt:DESC': comic => comic.updatedDaysAgo,
  'createdAt:DESC': comic => comic.createdDaysAgo,
};

function list(call: Call) {
  const { _id, _sort, _start = '0', _limit = '100', _is_highlight: highlight } = call.query;
  const genre = call.query['comic_tags.title_contains'];
  // An unknown sorting ranks all comics the same, and since the sort is stable they keep the order
  // of the catalogue.
  const rank = sorting[_sort] ?? (() => 0);
  // A highlight of "1" keeps the highlighted comics, another non-empty value keeps the rest. The
  // genre is matched against titles in the caller's language, and capitals matter.
  const found = catalogue
    .filter(comic => !_id || comic === comicWith(_id))
    .filter(comic => !highlight || Boolean(comic.isHighlight) === (highlight === '1'))
    .filter(comic => !genre || labels(call, comic).some(({ title }) => title.includes(genre)))
    .map(comic => ({ comic, record: toRecord(call, comic) }))
    .sort((one, other) => rank(one.comic, one.record) - rank(other.comic, other.record));
  // Later pages are asked for by the number of their first comic, counted from 1.
  const first = Math.max(Number(_start) - 1, 0);
  // A start of 0 or 1 begins at the first comic. A start of 11 with a limit of 10 slices from 10
  // to 20, which leaves the last two of twelve.
  return ok(found.slice(first, first + Number(_limit)).map(({ record }) => record));
}

function chapterDetail(call: Call) {
  const comic = comicWith(call.path);
  const wanted = call.query.chapter_id;
  // Chapters are stored oldest first, so without a chapter id the last one, the newest, is opened.
  const chapter = wanted ? comic?.chapters.find(({ id }) => String(id) === wanted) : comic?.chapters.at(-1);
  if (!comic || !chapter) return refuse('no such chapter');

  const { likes, pages } = comicsOf(call.world);
  // Page 1 of the second chapter in Indonesian is `comic-anak-kos-2-1-id.webp`. The hyphens around
  // the chapter number keep chapter 1 from matching the pages of chapter 11.
  const isPage = new RegExp(`^comic-${comic.slug}-${chapter.number}-\\d+-${call.inLanguage('id', 'en')}\\.webp$`);
  const answer: ServerComicChapter = {
    chapter_id: chapter.id,
    chapter_name: chapterName(call, chapter),
    pages: pages[chapter.id] ?? drawn.filter(name => isPage.test(name)).map(name => `${call.origin}/media/${name}`),
    is_like: Number(Boolean(call.account && readerOf(call.account).liked.has(chapter.id))),
    total_like: Math.round(comic.figures.likes / comic.chapters.length) + (likes[chapter.id] ?? 0),
    kstamp_mission_flag: earned(call.account, chapter.id, ['C02', 'C03']),
  };
  return ok(answer);
}

export const comics: Feature = {
  guests: {
    getComicV3: list,
    getComicV3GuestMode: list,
    getComicListTag: call =>
      ok((Object.keys(genres) as Genre[]).map(id => ({ id, title: call.inLanguage(...genres[id].title) }))),
    getComic(call) {
      const comic = comicWith(call.path);
      if (!comic) return refuse('no such comic');
      // Chapter numbers count from 1, so 0 marks no chapter as new.
      const newest = comic.updatedDaysAgo <= 7 ? comic.chapters.length : 0;
      // Newest first. `map` has made a new array, so `reverse` leaves the shared catalogue as it
      // was.
      return ok(
        comic.chapters
          .map(chapter => ({ id: chapter.id, name: chapterName(call, chapter), is_new: chapter.number === newest }))
          .reverse(),
      );
    },
    getDetailChapter: chapterDetail,
    getComicRead({ path: id, world }) {
      const comic = comicWith(id);
      if (!comic) return refuse('no such comic');
      const { reads } = comicsOf(world);
      reads[comic.id] = (reads[comic.id] ?? 0) + 1;
      return ok();
    },
  },
  signedIn: {
    postLikeComic({ body, world, account }) {
      // The comic's id may be text or a number, but the chapter's id is compared strictly and must
      // be a number.
      const chapter = comicWith(body.comic_id)?.chapters.find(({ id }) => id === body.chapter_id);
      if (!chapter) return refuse('no such chapter');
      const { liked } = readerOf(account);
      const { likes } = comicsOf(world);
      // Works as a switch: `delete` tells whether the like was there. A first call adds 1 to the
      // shared count, a second takes it off again.
      const wasLiked = liked.delete(chapter.id);
      if (!wasLiked) liked.add(chapter.id);
      likes[chapter.id] = (likes[chapter.id] ?? 0) + (wasLiked ? -1 : 1);
      return ok();
    },
    postRatingComic({ body, account }) {
      const comic = comicWith(body.comic_id);
      const stars = Number(body.rating);
      // Whole stars from 1 to 5; 4.5, 0 and text that isn't a number are refused before anything
      // is stored.
      if (!comic || !Number.isInteger(stars) || stars < 1 || stars > 5) return refuse('no such rating');
      readerOf(account).stars[comic.id] = stars;
      return ok();
    },
  },
  pages: {
    [`${studioPath}/:studio`]({ params }) {
      // Looks through the studio's own keys, so an inherited name such as "constructor" finds
      // nothing. An unknown studio gets a page with an empty text.
      const studio = Object.entries(studios).find(([key]) => key === params.studio)?.[1];
      return page(studio?.name ?? 'Kelvo', html`<p>${studio?.about[0] ?? ''}</p>`);
    },
  },
};
