import { View } from 'react-native';
import { List, METRICS, moderateScale, sheet, Skeleton, ViewSection } from '@/components';
import type { Language } from '@/languages/types';
import type { VideoItem } from '@/store/slices/video';
import { CARD_WIDTH, CardVideo } from '../video/CardVideo';

type Props = {
  lang?: Language;
  videos?: VideoItem[] | null;
  /** Shown as it is. */
  title?: string;
  route?: string;
  prefix?: string;
  showAction?: boolean;
  actionTitle?: string;
  isRNGH?: boolean;
  loading?: boolean;
  onPressAction?: (sectionRoute: string, sectionPrefix: string, subSectionPrefix: string) => unknown;
  onPressVideo?: (video: VideoItem) => unknown;
  onPressVideoAuthor?: (video: VideoItem) => unknown;
};

export function VideoSection({ lang = 'id', videos, title, loading, ...props }: Props) {
  if (loading) {
    return (
      <View testID="VideoSectionPlaceholder" style={styles.placeholder}>
        <Skeleton width="50%" height={moderateScale(24)} radius={6} />
        <Skeleton width="100%" height={moderateScale(324)} radius={moderateScale(16)} />
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <ViewSection
        title={title}
        isShowAction={props.showAction}
        actionTitle={props.actionTitle}
        sectionRoute={props.route}
        sectionPrefix={props.prefix}
        onPress={props.onPressAction}
      />
      <List
        horizontal
        removeClippedSubviews
        initialNumToRender={2}
        windowSize={5}
        showsHorizontalScrollIndicator={false}
        snapToInterval={CARD_WIDTH + GAP}
        decelerationRate="fast"
        data={videos ?? []}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.row}
        renderItem={({ item, index }) => (
          <CardVideo
            lang={lang}
            testId={`contVideoKTainment-${index}`}
            title={item.title[lang]}
            description={item.description[lang]}
            tags={item.tags}
            image={item.image}
            duration={item.duration}
            authorName={item.authorName}
            authorImage={item.authorImage}
            onPressVideo={() => props.onPressVideo?.(item)}
            onPressVideoAuthor={() => props.onPressVideoAuthor?.(item)}
          />
        )}
      />
    </View>
  );
}

const { gutter } = METRICS;
const GAP = moderateScale(12);

const styles = sheet({
  placeholder: { gap: gutter.s, paddingHorizontal: gutter.m, paddingVertical: gutter.s },
  section: { paddingVertical: gutter.xs },
  row: { gap: GAP, paddingHorizontal: gutter.m, paddingVertical: gutter.xxxs },
});
