import { useEffect, useRef, useState } from 'react';
import { View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  useClosing,
  useNavBarSize,
  usePaging,
  type ScrollViewHandle,
} from '@/components';
import { StickyFilter } from '@/features/catalogue/views/StickyFilter';
import { AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearKcoinHistory } from '@/store/slices/loyalty';
import { FILTER_BY_EARNED, FILTER_BY_SPENT, VALIDITY_ALL } from '@/utils/constants';
import { useCoins } from '../coins';
import {
  countLine,
  countOf,
  historyFilters,
  loadHistoryPage,
  monthLabel,
  monthsShown,
  type HistoryFilter,
} from '../history/listing';
import { HeaderPointHistory } from '../views/HeaderPointHistory';
import { ListHistoryKcoin } from '../views/ListHistoryKcoin';

const BALANCE_FROM = moderateScale(75);
const STICKY_FROM = moderateScale(110);
const STICKY_HEIGHT = moderateScale(74);

export function KCoinHistory({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const loyalty = useAppSelector(state => state.loyalty.profile);
  const { coins, onRetry } = useCoins();
  const barHeight = useNavBarSize().height;

  const [filter, setFilter] = useState<HistoryFilter>(VALIDITY_ALL);
  const paging = usePaging(page => loadHistoryPage(page, filter), { key: filter, isLast: answer => answer.isLast });
  const months = monthsShown(paging.lastAnswer?.months, filter);
  const count = countOf(months);

  useEffect(() => void Analytic.onLoadHistorykCoin(), []);
  useClosing(() => dispatch(clearKcoinHistory()));

  const scroller = useRef<ScrollViewHandle>(null);
  const monthTops = useRef(new Map<string, number>());
  const [showsBalance, setShowsBalance] = useState(false);
  const [isStuck, setStuck] = useState(false);
  const [monthInView, setMonthInView] = useState<string>();

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    const underBars = y + barHeight + STICKY_HEIGHT;
    setShowsBalance(y > BALANCE_FROM);
    setStuck(y > STICKY_FROM);
    setMonthInView(Object.keys(months).findLast(month => (monthTops.current.get(month) ?? Infinity) <= underBars));
  }

  function choose(next: HistoryFilter) {
    if (next === FILTER_BY_EARNED) Analytic.onClickEarnTabHistorykCoin();
    if (next === FILTER_BY_SPENT) Analytic.onClickSpendTabHistorykCoin();
    if (next !== filter) scroller.current?.scrollTo({ y: 0, animated: false });
    setFilter(next);
  }

  const chips = <StickyFilter listFilter={historyFilters} typeChip={filter} onPressFilter={choose} />;

  return (
    <View style={styles.page}>
      <ScrollView
        ref={scroller}
        testID="KcoinHistory"
        bounces={false}
        onScroll={followScroll}
        onEndReached={paging.loadMore}
        loadingMore={paging.isLoadingMore}
        contentContainerStyle={!loyalty && { paddingTop: barHeight }}
      >
        <HeaderPointHistory loyalty={loyalty} coins={coins} onRetryCoins={onRetry} language={language} />
        <View style={styles.chips}>{chips}</View>
        {count > 0 && (
          <Text testID="KcoinCount" translate={false} caption lg color={Color.grey75} style={styles.count}>
            {countLine(count, language)}
            <Text caption lg bold color={Color.grey100} text="historyKcoin.text.last3Month" />
          </Text>
        )}
        <Loaded
          form="page"
          load={paging}
          placeholder={[0, 1, 2, 3].map(at => (
            <Skeleton key={at} width="100%" height={moderateScale(64)} style={styles.waiting} />
          ))}
        >
          <ListHistoryKcoin
            months={months}
            language={language}
            filter={filter}
            onMonthLayout={(month, top) => void monthTops.current.set(month, top)}
            onPressShop={() => AppRouteNavigate('TOPUPPAGE')}
            onPressRewards={() => AppRouteNavigate('LOYALTYREWARDLIST')}
          />
        </Loaded>
        {paging.hasEnded && count > 0 && (
          <Text caption lg center color={Color.grey75} text="text.noLoadMore" style={styles.end} />
        )}
      </ScrollView>

      <View style={[styles.bar, { height: barHeight }]}>
        <NavBar
          isNavBarKcoin
          kcoin={coins}
          animationKcoin={showsBalance ? 1 : 0}
          onPressLeft={() => navigation.goBack()}
        />
      </View>
      {isStuck && (
        <View testID="KcoinStickyBar" style={[styles.sticky, { top: barHeight }]}>
          {chips}
          <Text testID="KcoinMonth" translate={false} bold>
            {monthInView && monthLabel(monthInView, language)}
          </Text>
        </View>
      )}
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;
const pinned = { position: 'absolute', top: 0, right: 0, left: 0 } as const;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  chips: { padding: s },
  count: { paddingHorizontal: s },
  waiting: { marginHorizontal: s, marginBottom: xs, opacity: 0.5 },
  end: { marginTop: m },
  bar: { ...pinned, backgroundColor: Color.skyBlue125 },
  sticky: {
    ...pinned,
    gap: xs,
    height: STICKY_HEIGHT,
    paddingTop: xs,
    paddingHorizontal: s,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
});
