import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Loaded, METRICS, moderateScale, sheet, type LoadState } from '@/components';
import { CardItemKelvoSpace } from '@/features/community/views/CardItemKelvoSpace';
import { CardComicVariant } from '@/features/discover/views/CardComicVariant';
import { CardVXQVariant } from '@/features/discover/views/CardVXQVariant';
import { toCard } from '@/features/music/podcast/albums';
import { CardTopPodcast } from '@/features/music/views/CardTopPodcast';
import type { Language } from '@/languages/types';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { VisitLoads } from '../useVisitLoads';
import { CardItemMiniGames } from '../views/CardItemMiniGames';
import { CardItemVideo } from '../views/CardItemVideo';
import { HubRow } from '../views/HubRow';
import type { HubPresses } from './presses';
import { hubArticles } from './rules';

export type PageProps = { presses: HubPresses; load: VisitLoads };

type ShelfProps<Item> = {
  load: LoadState;
  items: readonly Item[];
  /** How many items are shown, and how many placeholders before there are any. */
  most: number;
  placeholders: number;
  draw: (item: Item | undefined, at: number, isLast: boolean) => ReactNode;
};

function shelfOf<Item>({ items, most, placeholders, draw }: ShelfProps<Item>) {
  const shown: (Item | undefined)[] = items.length > 0 ? items.slice(0, most) : Array.from({ length: placeholders });
  return shown.map((item, at) => draw(item, at, at === shown.length - 1));
}

/** For what draws its own placeholders. */
export const Shelf = ({ load, children }: { load: LoadState; children: ReactNode }) => (
  <Loaded load={load} placeholder={children}>
    {children}
  </Loaded>
);

const Row = <Item,>(props: ShelfProps<Item>) => (
  <Shelf load={props.load}>
    <HubRow>{shelfOf(props)}</HubRow>
  </Shelf>
);

const Column = <Item,>(props: ShelfProps<Item>) => (
  <Shelf load={props.load}>
    <View style={styles.column}>{shelfOf(props)}</View>
  </Shelf>
);

export function PodcastPage({ presses, load }: PageProps) {
  const albums = useAppSelector(state => state.podcast.topPodcast);
  return (
    <Column
      load={load.of('toppodcast', albums.length > 0)}
      items={albums}
      most={4}
      placeholders={3}
      draw={(album, at) => (
        <CardTopPodcast
          key={album?.id ?? at}
          {...(album && toCard(album))}
          onPress={() => album && presses.onPressPlayPodcast(album)}
        />
      )}
    />
  );
}

export function GamesPage({ presses, load }: PageProps) {
  const games = useAppSelector(state => state.game.list);
  return (
    <Row
      load={load.of('games', games.length > 0)}
      items={games}
      most={5}
      placeholders={5}
      draw={(game, at) => (
        <CardItemMiniGames
          key={game?.id ?? at}
          testID={`Game-${game?.id}`}
          isLoading={!game}
          title={game?.title}
          image={game?.thumbnailImg}
          category={game?.tag.title}
          rate={String(game?.totalRating ?? 0)}
          onPress={() => game && presses.onPressGames(game)}
        />
      )}
    />
  );
}

export function ComicPage({ presses, load }: PageProps) {
  const lang = useLanguage();
  const comics = useAppSelector(state => state.comic.lists);
  return (
    <Column
      load={load.of('comic', comics.length > 0)}
      items={comics}
      most={2}
      placeholders={2}
      draw={(comic, at, isLast) => (
        <View key={comic?.id ?? at} style={[styles.comic, !isLast && styles.divided]}>
          <CardComicVariant
            variant="default_secondary"
            testId={`KtaimeComic-${at}`}
            lang={lang}
            data={comic}
            style={styles.comicRow}
            styleImage={styles.comicPicture}
            onPress={presses.onPressComic}
            onPressCompany={presses.onPressComicCompany}
          />
        </View>
      )}
    />
  );
}

export function ArticlePage({ presses, load }: PageProps) {
  const lang = useLanguage();
  const feed = useAppSelector(state => state.news.discoverSection);
  const isFeedLost = feed.some(section => section.isLost);
  // A later section's articles may belong before those of the first, and would push them away under the finger.
  const isIncomplete = load.isAwaited('article') && feed.some(section => section.isAwaited);
  const articles = isIncomplete ? [] : hubArticles(feed);
  return (
    <Column
      load={load.of('article', articles.length > 0, isFeedLost)}
      items={articles}
      most={3}
      placeholders={3}
      draw={(article, at) => (
        <CardVXQVariant
          key={article?.id ?? at}
          variant="row_secondary"
          lang={lang}
          data={article}
          styleImage={styles.articlePicture}
          onPress={presses.onPressNews}
          onPressBrand={presses.onPressBrand}
        />
      )}
    />
  );
}

export function VideoPage({ presses, load, lang }: PageProps & { lang: Language }) {
  const videos = useAppSelector(state => state.video.highlight);
  return (
    <Row
      load={load.of('video', videos.length > 0)}
      items={videos}
      most={5}
      placeholders={3}
      draw={(video, at) => (
        <CardItemVideo
          isLast
          key={video?.id ?? at}
          isLoading={!video}
          title={video?.title[lang]}
          image={video?.image}
          companyName={video?.authorName}
          companyIcon={video?.authorImage}
          onPress={() => video && presses.onPressVideo(video)}
          onPressCompany={() => video && presses.onPressVideoAuthor(video)}
        />
      )}
    />
  );
}

export function SpacePage({ presses, load }: PageProps) {
  const threads = useAppSelector(state => state.kelvospace.threadTrending);
  return (
    <Row
      load={load.of('space', threads.length > 0)}
      items={threads}
      most={5}
      placeholders={5}
      draw={(thread, at) => (
        <CardItemKelvoSpace
          isLast
          key={thread?.discussionID || at}
          data={thread}
          onPress={item => presses.onPressKelvoSpace(item)}
        />
      )}
    />
  );
}

const { xs } = METRICS.gutter;

const styles = sheet({
  column: { gap: xs },
  comic: { paddingBottom: xs },
  divided: { borderBottomWidth: 1, borderColor: Color.grey25 },
  comicRow: { width: '100%' },
  comicPicture: { width: moderateScale(104), height: moderateScale(130), borderRadius: moderateScale(12) },
  articlePicture: { width: moderateScale(80), height: moderateScale(80) },
});
