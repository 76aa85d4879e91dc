import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, List, Loaded, Lost, METRICS, sheet, Text, useFocus, useInsets, useLoad } from '@/components';
import { useStampMissions } from '@/features/stamps/useStampMissions';
import { openWebsite } from '@/features/web/outsideLinks';
import type { ScreenProps } from '@/navigation/routes';
import { store } from '@/store/store';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { DiscoverArticle } from '@/store/slices/news';
import { APP_CODE_ARTICLE_READ } from '@/utils/constants';
import { allArticles, type ArticleCategory, type ArticleSort } from '../articles/listAddress';
import { ListHeader } from '../articles/ListHeader';
import { articleReport, openArticle } from '../articles/opening';
import { useArticleList } from '../articles/useArticleList';
import { loadArticles } from '../feed/loadFeed';
import { useMission } from '../missions';
import { useGuestMode } from '../useGuestMode';
import { CardVXQVariant } from '../views/CardVXQVariant';

declare module '@/navigation/routes' {
  interface RouteParams {
    DISCOVERALLNEWS: { isGuestMode?: boolean };
  }
}

function chosenCategory(): ArticleCategory {
  const { discoverSectionFilter, selectedNewsPartner } = store.getState().news;
  return discoverSectionFilter.find(({ id }) => id === selectedNewsPartner) ?? allArticles;
}

export function DiscoverAllNews({ route: { params } }: ScreenProps<'DISCOVERALLNEWS'>) {
  const lang = useLanguage();
  const isGuest = useGuestMode(params);
  const [category, setCategory] = useState(chosenCategory);
  const [sort, setSort] = useState<ArticleSort>('new');
  const hasSections = useAppSelector(state => state.news.discoverSectionFilter.length > 0);
  const { amount, isCompleted } = useMission(APP_CODE_ARTICLE_READ);
  const list = useArticleList(category, sort);
  const hasOpenedArticle = useRef(false);
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  const hasNews = useAppSelector(state => state.news.listNewsFiltered.length > 0);

  const sections = useLoad(loadArticles(isGuest), { isGiven: hasSections, hasContent: hasSections });
  useStampMissions(isGuest);
  useEffect(() => void Analytic.onLoadDiscoverAll(), []);
  useFocus(() => {
    // Reading may have earned stamps, and has added a view.
    if (hasOpenedArticle.current && list.articles.length > 0) list.reload();
    hasOpenedArticle.current = false;
  });

  function refresh() {
    list.refresh();
    if (!hasSections) sections.reload();
  }

  function open(article: DiscoverArticle) {
    if (!openArticle(article, { source: 'all_news', isGuest })) return;
    Analytic.onPressItemAllContent('article', articleReport(article));
    hasOpenedArticle.current = true;
  }

  function visitProvider(article: DiscoverArticle) {
    if (!article.website) return;
    Analytic.onPressAuthorAllContent('article', articleReport(article));
    void openWebsite(article.website);
  }

  const isEmpty = list.articles.length === 0;
  const footer = list.hasEnded ? 'text.noLoadMore' : list.isRefreshing ? 'text.loading' : 'text.loadMore';

  return (
    <View testID="screen-DiscoverAllNews" style={styles.page}>
      <ListHeader isGuest={isGuest} category={category} sort={sort} onCategory={setCategory} onSort={setSort} />
      <Loaded form="page" load={list}>
        {isWaiting => (
          <List
            key={`${category.id} ${sort}`}
            testID="ArticleList"
            data={isWaiting ? [{}, {}, {}] : list.articles}
            keyExtractor={(article, place) => `${'id' in article ? article.id : ''}${place}-list`}
            renderItem={({ item }: { item: DiscoverArticle | Record<string, never> }) => (
              <CardVXQVariant
                variant="full_primary"
                data={item}
                lang={lang}
                kStamp={amount}
                isCompletedMission={isCompleted || item.isHasSubmitMission?.[APP_CODE_ARTICLE_READ]}
                onPress={open}
                onPressBrand={visitProvider}
              />
            )}
            refreshing={list.isRefreshing}
            onRefresh={refresh}
            onEndReached={isWaiting ? undefined : list.loadMore}
            loadingMore={list.isLoadingMore}
            ListEmptyComponent={<Text center text="article.text.empty_news" style={styles.note} />}
            ListFooterComponent={
              <>
                {list.retryPortal && <Lost onRetry={list.retryPortal} />}
                {hasNews && !isEmpty && !list.retryPortal && (
                  <Text caption lg center color={Color.grey75} text={footer} style={styles.note} />
                )}
              </>
            }
            contentContainerStyle={{ paddingBottom }}
          />
        )}
      </Loaded>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  note: { margin: METRICS.gutter.m },
});
