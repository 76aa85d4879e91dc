import { View } from 'react-native';
import { Color, Icon, List, Lost, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { ComicChapterItem, SelectedComic } from '@/store/slices/comic';
import { ComicIntro, IntroSkeleton } from './ComicIntro';

interface Props {
  /** Nothing while it loads. */
  comic?: SelectedComic;
  /** After a load that has failed. */
  onRetry?: () => unknown;
  isGuest: boolean;
  onPressRating: () => unknown;
  onPressCompany: () => unknown;
  onContinue: () => unknown;
  onPressChapter: (chapter: ComicChapterItem) => unknown;
}

export function ViewComicPreview({ comic, onPressChapter, ...presses }: Props) {
  if (!comic && presses.onRetry) return <Lost form="page" onRetry={presses.onRetry} />;
  return (
    <List
      testID="ComicChapters"
      data={comic?.chapters ?? []}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      ListHeaderComponent={comic ? <ComicIntro {...presses} comic={comic} /> : <IntroSkeleton />}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <Pressable
          name={`itemEpisodePreview--${index}`}
          hitSlop={0}
          onPress={() => onPressChapter(item)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <View style={styles.name}>
            <Text translate={false} numberOfLines={2}>
              {item.name}
            </Text>
            {!!item.is_new && (
              <View style={styles.tag}>
                <Text caption sm bold color={Color.white} text="comic.tag_new" />
              </View>
            )}
          </View>
          <Icon name="kv-arrow-right" size={moderateScale(24)} color={Color.grey50} />
        </Pressable>
      )}
    />
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { paddingBottom: gutter.l },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter.xs,
    marginHorizontal: gutter.s,
    marginBottom: gutter.xs,
    paddingVertical: moderateScale(12),
    paddingHorizontal: gutter.s,
    borderRadius: moderateScale(12),
    backgroundColor: Color.white,
  },
  pressed: { opacity: 0.8 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  tag: {
    paddingVertical: moderateScale(2),
    paddingHorizontal: gutter.xxs,
    borderRadius: gutter.xxxs,
    backgroundColor: Color.forestGreen100,
  },
});
