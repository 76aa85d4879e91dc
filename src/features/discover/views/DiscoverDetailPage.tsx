import { memo, useLayoutEffect, useRef } from 'react';
import { Animated, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import {
  Color,
  FadingBar,
  heightThumbnail,
  Icon,
  Image,
  Lost,
  METRICS,
  moderateScale,
  Pressable,
  scale,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  Theme,
  useInsets,
  useIsPast,
  useScrolled,
  type ScrollViewHandle,
} from '@/components';
import type { Language } from '@/languages/types';
import type { ContentId, DiscoverArticle } from '@/store/slices/news';
import { ArticleBody } from '../articles/ArticleBody';
import { ArticleHead, ArticleSkeleton } from '../articles/ArticleHead';
import { CardVXQVariant } from './CardVXQVariant';

type Props = {
  lang: Language;
  /** What reading to the end pays. */
  kStamp: number;
  article?: DiscoverArticle;
  newsList: DiscoverArticle[];
  isLoading: boolean;
  /** When there is no article, since it did not load. */
  onRetry?: () => unknown;
  isCompletedMission: boolean;
  onPressBack: () => void;
  onPressShare: () => void;
  onPressLink: (address: string) => unknown;
  onPressNews: (article: DiscoverArticle) => unknown;
  onPressScrollToTop: () => unknown;
  /** Each time that the article's end comes into view. */
  onCounterReadingView: (article: DiscoverArticle) => unknown;
};

const RELATED = 10;

function useReadingEnd({ article, onCounterReadingView }: Pick<Props, 'article' | 'onCounterReadingView'>) {
  const measured = useRef<{ id: ContentId; end: number }>(undefined);
  const isAtEnd = useRef(false);
  const id = article?.id;
  useLayoutEffect(() => void (isAtEnd.current = false), [id]);

  return {
    measure: (measuredId: ContentId, height: number) =>
      void (measured.current = { id: measuredId, end: height + scale(200) }),
    follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (!article || measured.current?.id !== article.id) return;
      const wasAtEnd = isAtEnd.current;
      isAtEnd.current = nativeEvent.contentOffset.y >= measured.current.end - METRICS.window.height;
      if (isAtEnd.current && !wasAtEnd) onCounterReadingView(article);
    },
  };
}

export const DiscoverDetailPage = memo(function DiscoverDetailPage(props: Props) {
  const { lang, article, isLoading, onPressLink, onPressNews } = props;
  const scroller = useRef<ScrollViewHandle>(null);
  const bottom = METRICS.gutter.l + useInsets().bottom;
  const { measure, follow } = useReadingEnd(props);
  const { scrolled, onScroll } = useScrolled(follow);
  const isPastPicture = useIsPast(scrolled, heightThumbnail / 2);
  const id = article?.id;
  // Before the new article is drawn, or its first offset would be the old one's.
  useLayoutEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [id]);

  const toTop = () => scroller.current?.scrollTo({ y: 0, animated: true });
  const buttonOpacity = scrolled.interpolate({
    inputRange: [heightThumbnail / 2, heightThumbnail],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const related = props.newsList.filter(other => other.id !== id).slice(0, RELATED);

  return (
    <View testID="screen-DiscoverDetail" style={styles.page}>
      <ScrollView ref={scroller} testID="ArticlePage" onScroll={onScroll}>
        <View style={styles.picture}>
          {isLoading || !article ? (
            <Skeleton width="100%" height={PICTURE_HEIGHT} radius={0} />
          ) : (
            !!article.image && <Image source={{ uri: article.image }} style={styles.picture} />
          )}
        </View>
        <View style={styles.sheet}>
          {!article && props.onRetry && <Lost onRetry={props.onRetry} />}
          {!article && !props.onRetry && <ArticleSkeleton />}
          {article && (
            <View key={article.id} onLayout={({ nativeEvent }) => measure(article.id, nativeEvent.layout.height)}>
              <ArticleHead {...props} article={article} />
              <ArticleBody html={article.content[lang]} onPressLink={onPressLink} />
            </View>
          )}
          {article && related.length > 0 && (
            <View testID="ArticleRelated" style={styles.related}>
              <Text lg bold role="heading" text="article.text.related_news" />
              {related.map(other => (
                <CardVXQVariant
                  key={other.id}
                  variant="row_primary"
                  data={other}
                  lang={lang}
                  onPressBrand={({ website }) => onPressLink(website)}
                  onPress={pressed => {
                    toTop();
                    onPressNews(pressed);
                  }}
                />
              ))}
            </View>
          )}
        </View>
      </ScrollView>
      <FadingBar
        scrolled={scrolled}
        title={
          article &&
          (color => (
            <View style={styles.title}>
              {!!article.logo && <Image source={{ uri: article.logo }} style={styles.logo} />}
              <Text bold translate={false} numberOfLines={1} color={color} style={styles.shrinking}>
                {article.title[lang]}
              </Text>
            </View>
          ))
        }
        onBack={props.onPressBack}
        onShare={props.onPressShare}
      />
      <Animated.View
        aria-hidden={!isPastPicture}
        style={[styles.toTop, { bottom, opacity: buttonOpacity, pointerEvents: isPastPicture ? 'auto' : 'none' }]}
      >
        <Pressable
          name="ArticleToTop"
          spoken="spoken.toTop"
          disabled={!isPastPicture}
          onPress={() => {
            toTop();
            props.onPressScrollToTop();
          }}
          style={styles.toTopButton}
        >
          <Icon name="kv-arrow-up" size={moderateScale(32)} color={Color.white} />
        </Pressable>
      </Animated.View>
    </View>
  );
});

const inset = METRICS.paddingStatusBar();
const PICTURE_HEIGHT = moderateScale(200 + inset);
const BUTTON = moderateScale(56);
const { xs, s, m, l } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  picture: { width: '100%', height: PICTURE_HEIGHT, backgroundColor: Color.grey25 },
  sheet: {
    // Even a short article can be scrolled: that is what tells that it has been read.
    minHeight: METRICS.window.height,
    marginTop: -moderateScale(30),
    padding: m,
    paddingBottom: l + BUTTON,
    borderTopLeftRadius: moderateScale(20),
    borderTopRightRadius: moderateScale(20),
    backgroundColor: Color.white,
  },
  related: { marginTop: m, paddingTop: s, borderTopWidth: 1, borderColor: Color.grey25 },
  title: { flexDirection: 'row', alignItems: 'center', gap: xs, paddingHorizontal: xs },
  logo: { width: moderateScale(24), height: moderateScale(24), borderRadius: moderateScale(12) },
  shrinking: { flexShrink: 1 },
  toTop: { position: 'absolute', right: s },
  toTopButton: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON / 2,
    backgroundColor: Theme.primary(),
  },
});
