/*
 * Shows the topping categories as a grid of tiles from which one is chosen. An empty list that is
 * not loading gives way to a notice, while loading and filled grids share one scroll view, so the
 * frame stays put when the categories arrive. The caller holds the data and receives the chosen
 * group.
 */
import { View } from 'react-native';
import { Color, METRICS, moderateScale, ScrollView, sheet, Skeleton, useInsets } from '@/components';
import { CardToppingGroup, TILE } from '@/features/catalogue/views/CardToppingGroup';
import type { ToppingGroupSelection } from '@/features/catalogue/views/parts/toppingSelection';
import { CategoryGrid, GRID_COLUMNS, times } from '@/features/renew/toppings/CategoryGrid';
import type { AutorenewalToppingCategory } from '@/store/slices/autorenewal';
import { TABS_HEIGHT } from './NavbarAutorenewal';
import { NothingListed } from './NothingListed';

type Props = {
  toppingPreferences: AutorenewalToppingCategory[];
  isLoading?: boolean;
  isRefreshing?: boolean;
  /**
   * Passed to the notice only, so a failed reload leaves categories that are already there on the
   * screen.
   */
  isLost?: boolean;
  onRefresh: () => unknown;
  onRetry: () => unknown;
  onSelectToppingGroup: (group: ToppingGroupSelection) => unknown;
};

export function AutorenewalToppingGroupList({ toppingPreferences: categories, ...props }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  // Leaves two cases for the code below: some categories, or none with a load under way. That is
  // why the grid can take an empty list to mean loading.
  if (categories.length === 0 && !props.isLoading) {
    return <NothingListed isLost={props.isLost} top={TABS_HEIGHT} onRetry={props.onRetry} />;
  }

  // Placeholders fill two rows whatever the number of columns: with three columns 2 * 3 gives six
  // tiles. They have the size of the real tiles, so little moves when those replace them. Names
  // serve as keys and must be unique among the categories.
  return (
    <ScrollView
      refreshing={props.isRefreshing}
      onRefresh={props.onRefresh}
      progressViewOffset={TABS_HEIGHT}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom }]}
    >
      <View style={styles.panel}>
        {categories.length === 0 ? (
          <CategoryGrid testID="AutorenewalCategoriesLoading">
            {times(2 * GRID_COLUMNS).map(place => (
              <Skeleton key={place} width={TILE} height={TILE} style={styles.waiting} />
            ))}
          </CategoryGrid>
        ) : (
          <CategoryGrid testID="AutorenewalCategories">
            {categories.map(({ name, title, image }) => (
              <CardToppingGroup
                key={name}
                name={name}
                title={title}
                imageUri={image}
                onPress={props.onSelectToppingGroup}
              />
            ))}
          </CategoryGrid>
        )}
      </View>
    </ScrollView>
  );
}

/**
 * With flexGrow the content is at least as tall as the page even when the grid is short.
 */
const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { flexGrow: 1, paddingTop: TABS_HEIGHT },
  panel: { paddingHorizontal: moderateScale(6) },
  waiting: { paddingTop: moderateScale(7) },
});
