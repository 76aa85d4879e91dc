import type { ReactElement } from 'react';
import { View } from 'react-native';
import {
  Color,
  List,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  useInsets,
  usePaging,
} from '@/components';
import type { Language, TextKey } from '@/languages/types';
import type { RewardBrand, RewardItem } from '@/store/rewardRecords';
import { doNothing } from '@/store/shapes';
import type { Thunk } from '@/store/types';
import { brandPicture } from '../pictures';
import { CardBrand } from '../views/CardBrand';
import { CardLoyaltyReward } from '../views/CardLoyaltyReward';
import type { GridPage } from './pages';
import { BrandSkeleton, CARD_GAP, gridCard, RewardSkeleton } from './shelves';

export function useGridPages<Row>(
  request: (page: number) => Thunk<GridPage<Row>>,
  options: { key?: unknown; enabled?: boolean } = {},
) {
  return usePaging(request, { ...options, rowsOf: page => page.rows, isLast: page => page.isLast });
}

type Paging = Pick<
  ReturnType<typeof useGridPages>,
  'isLoading' | 'isLoadingMore' | 'hasEnded' | 'hasFailed' | 'isLost' | 'loadMore' | 'pressMore' | 'reload'
>;

type GridProps<Row> = {
  rows: Row[];
  /** Absent for a list that is whole from the start. */
  paging?: Paging;
  loadsOnScroll?: boolean;
  header?: ReactElement;
  bottomRoom?: number;
  onPress: (row: Row) => unknown;
};

type Look<Row> = {
  testID: string;
  columns: number;
  endText: TextKey;
  card: (row: Row) => ReactElement;
  skeleton: ReactElement;
  blank: ReactElement;
};

function Footer({ paging, endText }: { paging: Paging; endText: TextKey }) {
  if (paging.hasEnded) return <Text caption lg center color={Color.grey75} text={endText} style={styles.end} />;
  return (
    <Pressable testID="ShowMore" onPress={paging.pressMore} style={styles.end}>
      <Text bold center color={Color.skyBlue125} text="button.showMore" />
    </Pressable>
  );
}

const whole = { isLoading: false, isLost: false, reload: doNothing };

function Grid<Row>({
  rows,
  paging,
  loadsOnScroll = true,
  bottomRoom = 0,
  columns,
  ...props
}: GridProps<Row> & Look<Row>) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s + bottomRoom;
  const isBusy = !!paging && (paging.isLoading || paging.isLoadingMore);

  const places = (Math.ceil(rows.length / columns) + (isBusy ? 2 : 0)) * columns;
  const filler = isBusy ? props.skeleton : props.blank;
  // The skeletons come and go, and each change of length counts as a new end: a failed page waits for the footer.
  const loadMore = () => loadsOnScroll && !paging?.hasFailed && paging?.loadMore();

  return (
    <List
      testID={props.testID}
      data={Array.from({ length: places }, (_, at) => rows.at(at))}
      numColumns={columns}
      keyExtractor={(_, at) => String(at)}
      renderItem={({ item }) => (item ? props.card(item) : filler)}
      ListHeaderComponent={props.header}
      ListEmptyComponent={<Loaded form="page" load={{ ...whole, ...paging, isEmpty: true }} />}
      ListFooterComponent={
        paging && !isBusy && rows.length > 0 ? <Footer paging={paging} endText={props.endText} /> : null
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      columnWrapperStyle={[styles.row, columns > 2 && styles.spread]}
      contentContainerStyle={[styles.content, { paddingBottom }]}
      style={styles.page}
    />
  );
}

export function RewardGrid({ language, ...props }: GridProps<RewardItem> & { language: Language }) {
  return (
    <Grid
      {...props}
      testID="RewardGrid"
      columns={2}
      endText="text.noLoadMore"
      card={reward => <CardLoyaltyReward data={reward} language={language} style={gridCard} onPress={props.onPress} />}
      skeleton={<RewardSkeleton />}
      blank={<View style={gridCard} />}
    />
  );
}

export function BrandGrid(props: GridProps<RewardBrand>) {
  return (
    <Grid
      {...props}
      testID="BrandGrid"
      columns={3}
      endText="kStamp.endText"
      card={brand => (
        <CardBrand isBrandList data={brand} urlImage={brandPicture(brand.logo)} onPress={() => props.onPress(brand)} />
      )}
      skeleton={<BrandSkeleton />}
      blank={<View style={styles.noBrand} />}
    />
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  content: { flexGrow: 1, paddingTop: xs },
  row: { justifyContent: 'space-between', paddingHorizontal: s, paddingVertical: CARD_GAP / 2 },
  spread: { justifyContent: 'space-evenly', paddingHorizontal: 0 },
  noBrand: { width: moderateScale(96) },
  end: { marginTop: xs, padding: CARD_GAP },
});
