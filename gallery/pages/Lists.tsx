/*
 * Exercises the list and the scroll view with the same fake feed, so the two can be compared under
 * refresh, end-of-list loading, row presses and scrolling. Each component gets its own feed, whose
 * handlers update counters and a busy flag and, after a delay, the number of pages. Scrolling goes
 * another way: it drives an animated value that moves a small mark without a render. The counters
 * and the mark sit above each window, where they can be read while it scrolls.
 */
import { useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { List, type ListHandle } from '@/components/kit/List';
import { ScrollView, type ScrollViewHandle } from '@/components/kit/ScrollView';
import { Color, sheet } from '@/components/theme';
import { hasNativeDriver } from '@/libraries/nativeDriver';
import { Specimen } from '../Specimen';

const PAGE = 10;
const ANSWER_MS = 1200;

/** Has two pages; every call for a third brings nothing, as a failed one would. */
function useFeed(name: string) {
  // Rows are derived from this number: 1 page gives rows 1 to 10, 2 pages give rows 1 to 20.
  const [pages, setPages] = useState(1);
  const [busy, setBusy] = useState<'refresh' | 'more'>();
  const [counts, setCounts] = useState({ refresh: 0, more: 0, press: 0 });
  // The initializer function makes one animated value for the life of the component. The setter is
  // dropped because the value changes in place.
  const [offset] = useState(() => new Animated.Value(0));
  // Updates from the previous state, so two events before the next render are both counted.
  const count = (kind: keyof typeof counts) => setCounts(old => ({ ...old, [kind]: old[kind] + 1 }));

  // Counts the call at once, before the answer arrives. The page number is set and not added to,
  // so a repeated "more" stays at 20 rows, and a refresh goes back to 10.
  function load(kind: 'refresh' | 'more') {
    count(kind);
    setBusy(kind);
    setTimeout(() => {
      setPages(kind === 'more' ? 2 : 1);
      setBusy(undefined);
    }, ANSWER_MS);
  }

  // Scales scroll distance to mark movement by a third: 360 gives 120. Clamping holds the mark at
  // 240 beyond 720 and at 0 when the content is pulled below its top.
  const travel = offset.interpolate({ inputRange: [0, 720], outputRange: [0, 240], extrapolate: 'clamp' });
  return {
    rows: Array.from({ length: pages * PAGE }, (_, index) => index + 1),
    // The key matters where the scroll view maps over the rows directly. That map also passes an
    // index, which is ignored here.
    drawRow: (row: number) => (
      <Pressable key={row} name={`${name}-row-${row}`} onPress={() => count('press')} style={styles.row}>
        <Text translate={false}>{`Row ${row}`}</Text>
      </Pressable>
    ),
    status: (
      <View style={styles.status}>
        <Text translate={false} testID={`${name}-counts`}>
          {`refreshes ${counts.refresh}, ends ${counts.more}, presses ${counts.press}`}
        </Text>
        <Animated.View testID={`${name}-mark`} style={[styles.mark, { transform: [{ translateX: travel }] }]} />
      </View>
    ),
    scrolling: {
      testID: name,
      style: styles.window,
      refreshing: busy === 'refresh',
      onRefresh: () => load('refresh'),
      loadingMore: busy === 'more',
      onEndReached: () => load('more'),
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: hasNativeDriver,
      }),
    },
  };
}

const ToTop = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Button name={`${name}-top`} small transparent translate={false} title="To the top" onPress={onPress} />
);

export function Lists() {
  const list = useRef<ListHandle<number>>(null);
  const scroller = useRef<ScrollViewHandle>(null);
  const listed = useFeed('list');
  const scrolled = useFeed('scroller');

  return (
    <>
      <Specimen title="List">
        {listed.status}
        <List ref={list} {...listed.scrolling} data={listed.rows} renderItem={({ item }) => listed.drawRow(item)} />
        <ToTop name="list" onPress={() => list.current?.scrollToOffset({ offset: 0 })} />
      </Specimen>
      <Specimen title="Scroll view">
        {scrolled.status}
        <ScrollView ref={scroller} {...scrolled.scrolling}>
          {scrolled.rows.map(scrolled.drawRow)}
        </ScrollView>
        <ToTop name="scroller" onPress={() => scroller.current?.scrollTo({ y: 0 })} />
      </Specimen>
    </>
  );
}

/**
 * A scroll view grows by default, so flexGrow 0 is what keeps the window at 200 and leaves its
 * 50-high rows something to scroll.
 */
const styles = sheet({
  window: { height: 200, flexGrow: 0 },
  status: { gap: 6 },
  mark: { width: 40, height: 4, borderRadius: 2, backgroundColor: Color.skyBlue100 },
  row: { height: 50, justifyContent: 'center', borderBottomWidth: 1, borderColor: Color.grey25 },
});
