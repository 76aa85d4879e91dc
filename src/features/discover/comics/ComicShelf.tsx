/*
 * Draws comics in one column or two and ties the list to the paging state in `pages`, which drives
 * pull-to-refresh, loading at the end and the `Loaded` frame around it. `Loaded` is handed `shelf`
 * as a function, which puts either empty records or the real comics through the same list and
 * card. The mission hook gives every card its stamp amount and part of its completed mark.
 */
import { List, Loaded, METRICS, moderateScale, sheet, Text } from '@/components';
import { useLanguage } from '@/store/hooks';
import type { Comic } from '@/store/slices/comic';
import { APP_CODE_COMIC_RATING } from '@/utils/constants';
import { useMission } from '../missions';
import { CardComicVariant } from '../views/CardComicVariant';
import type { ComicPages } from './useComicList';

interface Props {
  comics: Comic[];
  pages: ComicPages;
  isGrid: boolean;
  onPress: (comic: Comic) => unknown;
  onPressCompany: (comic: Comic) => unknown;
}

/**
 * Having no `id`, these empty records get the keys `placeholder-0`, `placeholder-1` and so on.
 */
const placeholders = (count: number): Partial<Comic>[] => Array.from({ length: count }, () => ({}));

/** Give it a new `key` with another layout: a list cannot change its columns. */
export function ComicShelf({ comics, pages, isGrid, onPress, onPressCompany }: Props) {
  const language = useLanguage();
  const mission = useMission(APP_CODE_COMIC_RATING);

  // Six placeholders in two columns or three in one both make three rows. The index in the key
  // keeps keys distinct should a comic be listed twice. `extraData` makes the rows redraw when the
  // mission is completed, as `data` itself does not change then.
  const shelf = (isWaiting: boolean) => (
    <List<Partial<Comic>>
      testID="ComicShelf"
      data={isWaiting ? placeholders(isGrid ? 6 : 3) : comics}
      keyExtractor={({ id }, index) => `${id ?? 'placeholder'}-${index}`}
      extraData={mission.isCompleted}
      numColumns={isGrid ? 2 : 1}
      columnWrapperStyle={isGrid && styles.columns}
      contentContainerStyle={styles.content}
      initialNumToRender={5}
      windowSize={5}
      onEndReachedThreshold={0.1}
      refreshing={pages.isRefreshing}
      onRefresh={pages.refresh}
      loadingMore={pages.isLoadingMore}
      onEndReached={pages.loadMore}
      ListEmptyComponent={<Text center text="comic.empty" style={styles.empty} />}
      renderItem={({ item, index }) => (
        <CardComicVariant
          data={item}
          lang={language}
          variant={isGrid ? 'thumbnail' : 'default'}
          kStamp={mission.amount}
          isCompletedMission={mission.isCompleted || item.isHasSubmitMission?.[APP_CODE_COMIC_RATING]}
          testId={`contKomik-${index}-${isGrid ? 'grid' : 'list'}`}
          onPress={onPress}
          onPressCompany={onPressCompany}
        />
      )}
    />
  );
  return (
    <Loaded form="page" load={pages}>
      {shelf}
    </Loaded>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  content: { gap: moderateScale(12), paddingVertical: gutter.s },
  columns: { justifyContent: 'center', gap: moderateScale(12) },
  empty: { margin: gutter.xl },
});
