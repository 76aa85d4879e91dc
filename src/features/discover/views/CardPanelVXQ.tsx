import { Fragment, memo, useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Icon,
  Lost,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  Text,
  Theme,
  type ScrollViewHandle,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { Language } from '@/languages/types';
import type { Comic } from '@/store/slices/comic';
import type { DiscoverArticle, DiscoverSection } from '@/store/slices/news';
import { APP_CODE_ARTICLE_READ, APP_CODE_COMIC_RATING } from '@/utils/constants';
import { CardComicVariant } from './CardComicVariant';
import { CardVXQVariant } from './CardVXQVariant';

type Props = {
  articles?: readonly DiscoverArticle[];
  comics?: readonly Comic[];
  /** The section that the articles stand in. */
  contentPanel?: Partial<DiscoverSection>;
  lang?: Language;
  kStampArticle?: number;
  kStampComic?: number;
  isCompletedMission?: boolean;
  isLoadingArticles?: boolean;
  /** Given while they could not be loaded. */
  onRetryArticles?: () => unknown;
  onRetryComics?: () => unknown;
  onPress?: (article: DiscoverArticle) => unknown;
  onPressBrand?: (article: DiscoverArticle) => unknown;
  onPressComic?: (comic: Comic) => unknown;
  onPressComicCompany?: (comic: Comic) => unknown;
  onPressAllArticle?: () => unknown;
  onPressAllComic?: () => unknown;
};

const SHOWN = 2;
const pages = ['article', 'comic'] as const;

function SeeOther({ kind, onPress }: { kind: (typeof pages)[number]; onPress?: () => unknown }) {
  return (
    <Pressable name={`DiscoverSeeOther-${kind}`} onPress={() => onPress?.()} style={styles.seeOther}>
      <Text bold color={Theme.primary()} text={`${kind}.button.seeOther`} />
      <Icon name="kv-forward" size={moderateScale(16)} color={Theme.primary()} />
    </Pressable>
  );
}

export const CardPanelVXQ = memo(function CardPanelVXQ(props: Props) {
  const { articles, comics, contentPanel, lang = 'en', isCompletedMission = false } = props;
  const [shown, setShown] = useState(0);
  const pager = useRef<ScrollViewHandle>(null);
  if (!articles && !comics) return null;

  function show(page: number) {
    Analytic.onPressTabHeadlineDiscover(pages[page]);
    pager.current?.scrollTo({ x: page * WIDTH, animated: true });
    setShown(page);
  }

  const highlights = (articles ?? []).slice(0, SHOWN).filter(({ isHighlight }) => isHighlight);
  return (
    <Card style={styles.panel}>
      <View role="tablist" style={styles.tabs}>
        {pages.map((kind, page) => (
          <Pressable
            key={kind}
            name={`DiscoverPanelTab-${kind}`}
            role="tab"
            hitSlop={0}
            aria-selected={page === shown}
            disabled={page === shown}
            onPress={() => show(page)}
            style={[styles.tab, page === shown && styles.shownTab]}
          >
            <Text bold={page === shown} color={page === shown ? Theme.dark : Color.grey75} text={`${kind}.navbar`} />
          </Pressable>
        ))}
      </View>
      <ScrollView ref={pager} horizontal bounces={false} scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        <View style={styles.page}>
          {highlights.map((article, place) => (
            <CardVXQVariant
              key={article.id}
              isDiscover
              variant={place === 0 ? 'full_secondary' : 'row_secondary'}
              data={article}
              lang={lang}
              kStamp={props.kStampArticle}
              isCompletedMission={isCompletedMission || article.isHasSubmitMission[APP_CODE_ARTICLE_READ]}
              onPress={pressed => props.onPress?.({ ...pressed, type: contentPanel?.type ?? '' })}
              onPressBrand={props.onPressBrand}
            />
          ))}
          {highlights.length === 0 && props.isLoadingArticles && (
            <>
              <CardVXQVariant isDiscover variant="full_secondary" />
              <CardVXQVariant variant="row_secondary" style={styles.waitingRow} />
            </>
          )}
          {highlights.length === 0 && props.onRetryArticles && <Lost onRetry={props.onRetryArticles} />}
          <SeeOther kind="article" onPress={props.onPressAllArticle} />
        </View>
        <View style={styles.page}>
          {(comics ?? []).slice(0, SHOWN).map((comic, place) => (
            <Fragment key={`${place}-comic-panel`}>
              <CardComicVariant
                variant="default_secondary"
                data={comic}
                lang={lang}
                kStamp={props.kStampComic}
                isCompletedMission={isCompletedMission || comic.isHasSubmitMission[APP_CODE_COMIC_RATING]}
                testId={`Discovercomic-${place}`}
                onPress={props.onPressComic}
                onPressCompany={props.onPressComicCompany}
                style={styles.comic}
              />
              {place === 0 && <View style={styles.divider} />}
            </Fragment>
          ))}
          {props.onRetryComics && <Lost onRetry={props.onRetryComics} />}
          <SeeOther kind="comic" onPress={props.onPressAllComic} />
        </View>
      </ScrollView>
    </Card>
  );
});

const { xs, s, m } = METRICS.gutter;
const WIDTH = METRICS.window.width - 2 * m;
const CORNER = moderateScale(10);

const styles = sheet({
  panel: { width: WIDTH, marginHorizontal: m, marginVertical: xs },
  tabs: { flexDirection: 'row', backgroundColor: Color.grey25 },
  tab: { width: WIDTH / 2, alignItems: 'center', paddingVertical: moderateScale(12) },
  shownTab: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER, backgroundColor: Color.white },
  page: { width: WIDTH, gap: moderateScale(12), padding: s },
  // As high as with the stamps, which take a line of their own.
  waitingRow: { minHeight: moderateScale(110) },
  comic: { width: WIDTH - 2 * s },
  divider: { width: WIDTH - moderateScale(32), height: 1, backgroundColor: Color.grey25 },
  seeOther: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    marginTop: 'auto',
    paddingVertical: xs,
    paddingHorizontal: s,
    borderWidth: 1,
    borderColor: Theme.primary(),
    borderRadius: moderateScale(32),
  },
});
