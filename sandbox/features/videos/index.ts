/*
 * Answers the app's requests for video shelves and serves the web pages those answers link to.
 * Catalogue entries go through toRecord into bilingual records, grouped by shelf, and each record
 * carries a watch and a channel address on the caller's own origin. Those addresses are built from
 * the same two path constants as the page routes below, so following one leads back here, where
 * filmPage turns the film's shots into a playable page.
 */
import type { ServerVideo, ServerVideoSection } from '../../../src/features/entertainment/video/records';
import { html, ok, page, pathOf, type Call, type Feature } from '../../kit';
import type { Words } from '../catalogue/products';
import { mediaPhoto, mediaPicture } from '../media';
import { films } from './films';
import { filmPage } from './player';
import { channels, shelves, tags, videos as demoVideos, type DemoVideo } from './catalogue';

/**
 * Used both for the url in each record and for the route that serves it, so the two change
 * together.
 */
const watchPath = '/watch';
const channelPath = `${pathOf('URL_WEBSITE')}/channel`;

/**
 * Spreads a pair of words over two fields: inBoth('title', ['Halo', 'Hi']) gives title_id 'Halo'
 * and title_en 'Hi'. The pair is ordered Indonesian first. The cast is needed because TypeScript
 * doesn't keep the exact names of computed keys.
 */
const inBoth = <Name extends string>(name: Name, [id, en]: Words) =>
  ({ [`${name}_id`]: id, [`${name}_en`]: en }) as Record<`${Name}_${'id' | 'en'}`, string>;

const toRecord =
  (call: Call) =>
  (video: DemoVideo): ServerVideo => ({
    id: video.id,
    ...inBoth('title', video.title),
    ...inBoth('description', video.description),
    isGuestModeContent: Boolean(video.isForGuests),
    image: mediaPhoto(call, `video-${video.slug}`),
    url: `${call.origin}${watchPath}/${video.slug}?lang=${call.inLanguage('id', 'en')}`,
    authorName: channels[video.channel].name,
    authorImage: mediaPicture(call, `brand-logo-${channels[video.channel].picture}`),
    authorUrl: `${call.origin}${channelPath}/${video.channel}`,
    duration: 1,
    slug: video.slug,
    tags: video.tags.map(name => ({ name, ...tags[name], ...inBoth('title', tags[name].title) })),
  });

/**
 * Both section calls share this, so guests and others get the same shelves. Each slug on a shelf
 * must exist among the demo videos: the "!" only quiets the compiler, and toRecord would throw on
 * a missing one.
 */
function sections(call: Call) {
  const records = shelves.map((shelf, order): ServerVideoSection => ({
    id: order + 1,
    name: shelf.name,
    order,
    isBanner: Boolean(shelf.isBanner),
    isHighlight: Boolean(shelf.isHighlight),
    is_guest_mode_content: true,
    ...inBoth('title', shelf.title),
    videos: shelf.slugs.map(slug => demoVideos.find(video => video.slug === slug)!).map(toRecord(call)),
  }));
  // Sends the last shelf first, while id and order keep the catalogue's numbering: three shelves
  // go out with order 2, 1, 0.
  return ok(records.reverse());
}

export const videos: Feature = {
  guests: { getVideoSection: sections, getVideoSectionGuest: sections },
  pages: {
    [pathOf('NETFLIX_SUBSCRIPTION')]: () =>
      page(
        'Langganan Streaming',
        html`<p>Nonton di HP, tablet, dan TV. Tagihannya masuk ke pulsa Kelvo kamu tiap bulan.</p>
          <ul>
            <li><strong>Ponsel</strong>: satu layar, Rp 54.000 per bulan</li>
            <li><strong>Keluarga</strong>: empat layar, Rp 186.000 per bulan</li>
          </ul>
          <p>Ini halaman demo. Tidak ada yang ditagih.</p>`,
      ),
    [`${watchPath}/:slug`]({ params, query, origin }) {
      const video = demoVideos.find(({ slug }) => slug === params.slug);
      if (!video) return page('Video', html`<p>Video ini sudah tidak ada.</p>`);
      // A missing or unknown lang falls back to Indonesian. The film is looked up by the video's
      // slug, so films needs an entry under that key.
      const language = query.lang === 'en' ? 'en' : 'id';
      return filmPage({ title: video.title[language === 'en' ? 1 : 0], shots: films[video.slug], language, origin });
    },
    [`${channelPath}/:channel`]({ params }) {
      // Searching the entries matches only the object's own keys, so a path like "constructor"
      // finds no channel and gets the fallback title.
      const channel = Object.entries(channels).find(([key]) => key === params.channel)?.[1];
      return page(channel?.name ?? 'Kelvo', html`<p>Video baru tiap Jumat.</p>`);
    },
  },
};
