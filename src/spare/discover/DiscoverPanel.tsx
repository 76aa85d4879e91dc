/*
 * Shows one partner's feed as a titled, sideways scrolling row of cards. The caller supplies the
 * partner and the function that reads the feed; useLoad runs that function, and its items become
 * the cards. Pressing a card opens the DISCOVER route with the article and its partner, while
 * pressing the author goes to onPressLink. Without a partner the panel draws nothing.
 */
import { View } from 'react-native';
import { METRICS, moderateScale, ScrollView, sheet, Skeleton, Text, useLoad } from '@/components';
import type { Language } from '@/languages/types';
import { AppRouteNavigate } from '@/navigation/reference';
import { runtimeRoute } from '@/navigation/routes';
import { getImagesFromHtmlString } from '@/utils/html';
import { convertSpecialChar } from '../utils/html';
import { CardDiscover } from './CardDiscover';

type FeedItem = Record<'title' | 'description' | 'pubDate', string> & { coverImages?: { image?: string } };
type Feed = { item?: FeedItem[] };
type Partner = Record<'feedUrl' | 'titleId' | 'titleEn' | 'partnerName' | 'partnerLogo' | 'partnerUrl', string>;

type Props = {
  lang?: Language;
  discoverData?: Partner;
  /** Whoever places the panel knows how a feed is read. */
  reqDiscoverFeeds?: (request: { url: string }) => Promise<Feed>;
  onPressLink?: (item: FeedItem & Partner) => unknown;
};

/**
 * An empty cover address counts as missing, and the first image found in the description is used.
 * With neither, the result is undefined and the card shows its grey box.
 */
const thumbnailOf = ({ coverImages, description }: FeedItem) =>
  coverImages?.image || getImagesFromHtmlString(description).at(0);

export function DiscoverPanel({ lang = 'en', discoverData: partner, reqDiscoverFeeds, onPressLink }: Props) {
  // This hook must stay above the early return, since React needs the same hooks on each draw.
  // Until a partner is given, enabled is false. Without reqDiscoverFeeds the result is an empty
  // object, hence no items.
  const feed = useLoad(async () => (await reqDiscoverFeeds?.({ url: partner?.feedUrl ?? '' })) ?? {}, {
    enabled: partner !== undefined,
  });
  if (!partner) return null;

  const items = feed.data?.item ?? [];
  // The route gets everything the article page is to show, including the full item list as
  // relatedArticles, which still contains the opened item itself.
  const open = (item: FeedItem) =>
    AppRouteNavigate(runtimeRoute('DISCOVER'), {
      title: item.title,
      thumbnail: thumbnailOf(item),
      authorUrl: partner.partnerUrl,
      authorName: partner.partnerName,
      authorLogo: partner.partnerLogo,
      htmlContent: item.description,
      pubDate: item.pubDate,
      relatedArticles: items,
      discoverType: partner.partnerName,
    });

  // Three skeletons fill the row whenever there are no items, both before the feed arrives and
  // when it comes back empty.
  return (
    <View>
      <Text md bold role="heading" translate={false} style={styles.title}>
        {convertSpecialChar(lang === 'id' ? partner.titleId : partner.titleEn)}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.length > 0
          ? items.map((item, place) => (
              <CardDiscover
                key={place}
                title={item.title}
                image={thumbnailOf(item)}
                authorName={partner.partnerName}
                authorImage={partner.partnerLogo}
                onPress={() => open(item)}
                onPressAuthor={() => onPressLink?.({ ...item, ...partner })}
              />
            ))
          : [0, 1, 2].map(place => <Skeleton key={place} width={140} height={140} />)}
      </ScrollView>
    </View>
  );
}

const styles = sheet({
  title: { marginHorizontal: moderateScale(24), marginVertical: METRICS.gutter.xs },
  row: { gap: moderateScale(12), paddingLeft: 24, paddingRight: METRICS.gutter.s, paddingBottom: METRICS.gutter.xs },
});
