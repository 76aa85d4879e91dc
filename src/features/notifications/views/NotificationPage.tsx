import { Fragment, type ReactElement } from 'react';
import { View } from 'react-native';
import {
  Color,
  List,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Skeleton,
  Text,
  useNotRenewed,
  useReturnTime,
  width,
  type PagingState,
} from '@/components';
import type { TextKey } from '@/languages/types';

type Props<Entry> = {
  testID: string;
  data: Entry[];
  paging: PagingState;
  emptyText: TextKey;
  renderItem: (entry: Entry) => ReactElement;
};

function Waiting() {
  return [0, 1, 2].map(at => (
    <View key={at} style={styles.waiting}>
      <Skeleton width={moderateScale(80)} height={moderateScale(80)} radius={10} />
      <View style={styles.bars}>
        <Skeleton width={width * 0.6} height={18} radius={10} />
        <Skeleton width={width * 0.4} height={14} radius={10} />
      </View>
    </View>
  ));
}

function Ending({ paging }: { paging: PagingState }) {
  const { hasFirstPage, hasEnded, isLoadingMore } = paging;
  if (!hasFirstPage) return null;
  return (
    <Pressable
      name="InboxMore"
      disabled={hasEnded || isLoadingMore}
      onPress={paging.pressMore}
      // Its room stays: a list that changes its length would ask for a failed page again and again.
      style={[styles.more, isLoadingMore && styles.unseen]}
    >
      <Text
        caption
        lg
        center
        underline={!hasEnded}
        color={Color.grey75}
        text={hasEnded ? 'text.noLoadMore' : 'text.loadMore'}
      />
    </Pressable>
  );
}

/** One list of the inbox, with what stands in its place or under it. */
export function NotificationPage<Entry extends { id: string | number }>(props: Props<Entry>) {
  const { testID, data, paging, emptyText, renderItem } = props;
  const old = useNotRenewed(paging);
  const returnedAt = useReturnTime();
  const isOfEarlierVisit = data.length > 0 && !paging.hasFirstPage;
  return (
    <List
      testID={testID}
      data={data}
      keyExtractor={({ id }) => String(id)}
      // How long ago it came is told anew by a new row alone.
      renderItem={({ item }) => <Fragment key={returnedAt}>{renderItem(item)}</Fragment>}
      ListHeaderComponent={old && isOfEarlierVisit ? <Loaded load={old} /> : null}
      ListEmptyComponent={<Loaded form="page" load={paging} placeholder={<Waiting />} empty={emptyText} />}
      ListFooterComponent={data.length > 0 ? <Ending paging={paging} /> : null}
      refreshing={paging.isRefreshing}
      onRefresh={paging.refresh}
      onEndReached={paging.loadMore}
      loadingMore={paging.isLoadingMore}
      contentContainerStyle={styles.content}
    />
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  content: { flexGrow: 1, paddingBottom: moderateScale(48) },
  waiting: { flexDirection: 'row', gap: s, padding: m },
  bars: { flexShrink: 1, justifyContent: 'center', gap: xs },
  more: { padding: m },
  unseen: { opacity: 0 },
});
