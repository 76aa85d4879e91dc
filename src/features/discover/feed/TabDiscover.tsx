import { useContext, useRef, useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Skeleton,
  Theme,
  useFocus,
  useLoad,
  type LoadState,
  type ScrollViewHandle,
} from '@/components';
import { KTainmentDetailContext } from '@/features/hosts/detailPage';
import { discoverSetting, type FeedSection } from '@/features/hosts/sections';
import { useSectionScroll } from '@/features/hosts/useSectionScroll';
import { loadStamps } from '@/features/stamps/loadStamps';
import { AppGoBack } from '@/navigation/reference';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { unasked } from '@/store/visits';
import {
  APP_CODE_ARTICLE_READ,
  APP_CODE_COMIC_RATING,
  DISCOVER_TYPE_COMIC,
  DISCOVER_TYPE_TRENDING,
} from '@/utils/constants';
import { useMission } from '../missions';
import { CardPanelVXQ } from '../views/CardPanelVXQ';
import { CardVXQVariant } from '../views/CardVXQVariant';
import { loadArticles, loadPopularComics } from './loadFeed';
import type { FeedPresses } from './presses';
import { ArticleRow, ComicRow, type FeedLoad } from './rows';

type Props = { testID: string; isGuest?: boolean; presses: FeedPresses };

function Headlines({ presses, load, comicLoad }: Pick<SectionProps, 'presses' | 'load' | 'comicLoad'>) {
  const language = useLanguage();
  const comics = useAppSelector(state => state.comic.comic_discover.highlight);
  const articles = useAppSelector(state => state.news.newsHighlight);
  const trending = useAppSelector(state =>
    state.news.discoverSection.find(({ discoverType }) => discoverType === DISCOVER_TYPE_TRENDING),
  );
  const reading = useMission(APP_CODE_ARTICLE_READ);
  const rating = useMission(APP_CODE_COMIC_RATING);
  return (
    <CardPanelVXQ
      articles={articles}
      comics={comics}
      contentPanel={trending}
      lang={language}
      kStampArticle={reading.amount}
      kStampComic={rating.amount}
      isCompletedMission={reading.isCompleted || rating.isCompleted}
      isLoadingArticles={trending && load.isRunning && trending.hasLostHighlights === undefined}
      onRetryArticles={trending?.hasLostHighlights ? load.reload : undefined}
      onRetryComics={comicLoad.isLost ? comicLoad.reload : undefined}
      onPress={presses.onPressArticleHeadline}
      onPressBrand={presses.onPressBrandHeadline}
      onPressComic={presses.onPressComicHeadline}
      onPressComicCompany={presses.onPressComicCompanyHeadline}
      onPressAllArticle={presses.onPressAllArticle}
      onPressAllComic={presses.onPressAllComic}
    />
  );
}

type SectionProps = Pick<Props, 'presses'> & {
  section: FeedSection;
  position: number;
  load: FeedLoad;
  comicLoad: LoadState;
};

function Section({ load, comicLoad, ...props }: SectionProps) {
  if (props.section.discoverType === 'tab_panel') {
    return <Headlines presses={props.presses} load={load} comicLoad={comicLoad} />;
  }
  if (props.section.discoverType === DISCOVER_TYPE_COMIC) return <ComicRow {...props} load={comicLoad} />;
  return <ArticleRow {...props} load={load} />;
}

const Placeholder = () => (
  <View testID="DiscoverLoading">
    <CardVXQVariant variant="full_primary" />
    <Skeleton width="50%" height={moderateScale(20)} style={styles.heading} />
    <View style={styles.row}>
      <CardVXQVariant />
      <CardVXQVariant />
      <CardVXQVariant />
    </View>
  </View>
);

export function TabDiscover({ testID, isGuest = false, presses }: Props) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const host = useContext(KTainmentDetailContext);
  const feed = useAppSelector(state => state.news.discoverSection);
  const [isVisited, setVisited] = useState(false);
  const scroller = useRef<ScrollViewHandle>(null);
  const measureSection = useSectionScroll('discover', scroller);
  // All tabs are mounted together, and only the one in view may load.
  const { sections } = host?.settingDiscover ?? discoverSetting(feed, language);
  const hasContent = sections.length > 0;
  const visits = { enabled: isVisited, reloadOnFocus: true };
  const load = useLoad(loadArticles(isGuest), { ...visits, hasContent });
  const comicLoad = useLoad(loadPopularComics(isGuest), {
    ...visits,
    hasContent: useAppSelector(state => state.comic.comic_discover.list.length > 0),
  });

  function refresh() {
    load.refresh();
    comicLoad.refresh();
  }

  useFocus(() => {
    setVisited(true);
    void (host ? host.getDataKstamp() : dispatch(unasked(loadStamps(isGuest))));
  });

  return (
    <View testID={testID} style={styles.page}>
      {!host && <NavBar white title="navbar.kelvoDiscover" style={styles.bar} onPressLeft={AppGoBack} />}
      <Loaded form="page" load={load} placeholder={<Placeholder />} empty="article.text.empty_news">
        <ScrollView
          ref={scroller}
          testID="DiscoverSections"
          refreshing={load.isRefreshing || comicLoad.isRefreshing}
          onRefresh={refresh}
          contentContainerStyle={styles.content}
        >
          {sections.map((section, position) => (
            <View key={section.id} onLayout={event => measureSection(position, event)}>
              <Section section={section} position={position} load={load} comicLoad={comicLoad} presses={presses} />
            </View>
          ))}
        </ScrollView>
      </Loaded>
    </View>
  );
}

const { xs, s, m, xl } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  content: { paddingTop: xs, paddingBottom: xl },
  heading: { marginTop: s, marginHorizontal: m, marginBottom: s },
  row: { flexDirection: 'row', gap: moderateScale(12), marginLeft: m },
});
