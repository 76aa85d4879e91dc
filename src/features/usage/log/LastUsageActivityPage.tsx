import { useState } from 'react';
import { View } from 'react-native';
import {
  Color,
  Image,
  List,
  Loaded,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  useInsets,
  type PagingState,
} from '@/components';
import type { Language } from '@/languages/types';
import type { LastUsageRecord } from '@/store/slices/lastusage';
import { formatTime } from '@/utils/time';
import { CardLastUsageActivity } from './CardLastUsageActivity';

type Props = {
  language: Language;
  listLastUsage: LastUsageRecord[];
  /** Absent until the log has first come. */
  lastUpdate?: number;
  paging: PagingState;
  onPressMore: () => unknown;
};

const PLACEHOLDERS = [1, 2, 3, 4, 5];

function EmptyState() {
  return (
    <View testID="UsageEmpty" style={styles.empty}>
      <Image source="img-unknown" imgWidth={moderateScale(180)} />
      <Text md bold center text="lastUsageActivity.emptyState.title" style={styles.emptyTitle} />
      <Text center color={Color.grey75} text="lastUsageActivity.emptyState.subtitle" />
    </View>
  );
}

export function LastUsageActivityPage(props: Props) {
  const { language, listLastUsage, lastUpdate, paging } = props;
  const [openedAt] = useState(Date.now);
  const { bottom: clearance } = useInsets();
  const footer = (
    <Pressable
      testID="UsageFooter"
      disabled={paging.hasEnded}
      onPress={() => props.onPressMore()}
      style={styles.footer}
    >
      <Text caption lg color={Color.grey75} text={paging.hasEnded ? 'text.noLoadMore' : 'text.loadMore'} />
    </Pressable>
  );

  return (
    <View style={styles.page}>
      <View style={styles.heading}>
        <Text lg bold role="heading" translate={false}>
          {formatTime(lastUpdate ?? openedAt, 'MMMM YYYY', language)}
        </Text>
        <Text
          caption
          md
          color={Color.grey75}
          text="lastUsageActivity.text.lastUpdate"
          params={{ date: lastUpdate ? formatTime(lastUpdate, 'DD MMMM YYYY - HH.mm', language) : '-' }}
        />
      </View>
      <List
        testID="UsageLog"
        data={listLastUsage}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <CardLastUsageActivity data={item} lang={language} />}
        refreshing={paging.isRefreshing}
        onRefresh={() => paging.isLoadingMore || paging.refresh()}
        onEndReached={paging.loadMore}
        onScrollEndDrag={paging.loadMore}
        loadingMore={paging.isLoadingMore}
        ListEmptyComponent={
          <Loaded
            form="page"
            load={paging}
            placeholder={PLACEHOLDERS.map(key => (
              <CardLastUsageActivity loading key={key} />
            ))}
            empty={<EmptyState />}
          />
        }
        ListFooterComponent={listLastUsage.length > 0 ? footer : null}
        contentContainerStyle={[styles.rows, { paddingBottom: clearance }]}
      />
    </View>
  );
}

const { xxxs, xs, s, l } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  heading: { gap: xxxs, padding: s, backgroundColor: Color.grey15 },
  rows: { flexGrow: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: xs, padding: l },
  emptyTitle: { marginTop: xs, lineHeight: moderateScale(23) },
  footer: { alignItems: 'center', padding: s },
});
