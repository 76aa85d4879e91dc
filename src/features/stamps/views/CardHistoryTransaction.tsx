import { View } from 'react-native';
import {
  Button,
  Color,
  Image,
  List,
  Lost,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  type PagingState,
} from '@/components';
import type { Language } from '@/languages/types';
import type { KstampHistoryEntry, KstampHistoryGroup } from '@/store/slices/kstamp';
import { formatTime } from '@/utils/time';
import { iconOfCategory } from '../rules';
import { Mark } from './parts';

export type CardHistoryTransactionProps = {
  lang: Language;
  dataTransaction: KstampHistoryGroup[];
  paging: PagingState;
  navigateToMission: () => unknown;
  navigateToTrade: () => unknown;
};

function Entry({ entry, lang }: { entry: KstampHistoryEntry; lang: Language }) {
  const isTrade = entry.type === 'redeem';
  return (
    <View testID="KstampEntry" style={styles.card}>
      <View style={styles.badge}>
        <Mark name={iconOfCategory(entry.category) ?? 'kv-stamp'} size={30} />
      </View>
      <View style={styles.words}>
        <View style={styles.row}>
          <Text translate={false} bold numberOfLines={1} style={styles.name}>
            {entry.name[lang] || ' '}
          </Text>
          <Text translate={false} bold color={isTrade ? Color.red : Color.limeGreen125}>
            {`${isTrade ? '-' : '+'} ${entry.amount ?? 0}`}
          </Text>
          <Mark name="kv-stamp" size={20} />
        </View>
        <Text translate={false} caption md color={Color.grey75}>
          {entry.transactionDate}
        </Text>
      </View>
    </View>
  );
}

export function CardHistoryTransaction({ lang, dataTransaction, paging, ...props }: CardHistoryTransactionProps) {
  if (paging.isLoading) {
    return (
      <View style={[styles.sheet, styles.month]}>
        <Skeleton width={moderateScale(140)} height={moderateScale(20)} />
        {[0, 1, 2, 3, 4].map(at => (
          <View key={at} style={styles.card}>
            <Skeleton circle width={moderateScale(44)} />
            <View style={styles.words}>
              <Skeleton width="100%" height={moderateScale(18)} />
              <Skeleton width="40%" height={moderateScale(14)} />
            </View>
          </View>
        ))}
      </View>
    );
  }

  if (paging.isLost) {
    return (
      <View style={styles.sheet}>
        <Lost form="page" onRetry={paging.reload} />
      </View>
    );
  }

  if (dataTransaction.length === 0) {
    return (
      <ScrollView testID="KstampHistoryEmpty" style={styles.sheet} contentContainerStyle={styles.empty}>
        <Image source="img-handed-kstamp" resizeMode="contain" style={styles.picture} />
        <Text center color={Color.grey75} text="kStamp.emptyState" style={styles.reason} />
        <Button
          name="ToMissionsBtn"
          title="kStamp.doubleTab.mission"
          onPress={() => props.navigateToMission()}
          style={styles.button}
        />
        <Button
          transparent
          name="ToTradeBtn"
          title="kStamp.doubleTab.trade"
          onPress={() => props.navigateToTrade()}
          style={styles.button}
        />
      </ScrollView>
    );
  }

  return (
    <List
      testID="KstampHistory"
      style={styles.sheet}
      data={dataTransaction}
      keyExtractor={({ group }) => group}
      showsVerticalScrollIndicator={false}
      onEndReached={paging.loadMore}
      onEndReachedThreshold={0.1}
      loadingMore={paging.isLoadingMore}
      renderItem={({ item }) => (
        <View style={styles.month}>
          <Text translate={false} md bold role="heading">
            {formatTime(item.group, 'MMMM YYYY', lang) || item.group}
          </Text>
          {item.dataGroup.map((entry, at) => (
            <Entry key={`${entry.categoryItemId} ${at}`} entry={entry} lang={lang} />
          ))}
        </View>
      )}
      ListFooterComponent={
        <Pressable
          testID="KstampHistoryFooter"
          disabled={paging.hasEnded}
          onPress={paging.pressMore}
          style={styles.footer}
        >
          <Text
            caption
            lg
            center
            bold={!paging.hasEnded}
            color={paging.hasEnded ? Color.grey75 : Color.skyBlue125}
            text={paging.hasEnded ? 'kStamp.endText' : 'kStamp.loadMore'}
          />
        </Pressable>
      }
    />
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;
const gap = moderateScale(12);
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const outlined = { borderWidth: 1, borderColor: Color.grey25 };

const styles = sheet({
  sheet: { flex: 1, borderTopLeftRadius: s, borderTopRightRadius: s, backgroundColor: Color.white },
  month: { gap: xs, paddingTop: moderateScale(20), paddingHorizontal: s },
  card: { ...row, ...outlined, gap, padding: gap, borderRadius: gap },
  badge: { ...outlined, padding: moderateScale(6), borderRadius: m },
  words: { flex: 1, gap: xxxs },
  row: { ...row, gap: xxxs },
  name: { flex: 1 },
  footer: { padding: s },
  empty: { flexGrow: 1, justifyContent: 'center', gap: xs, padding: m },
  picture: { alignSelf: 'center', width: moderateScale(170), height: moderateScale(148) },
  reason: { alignSelf: 'center', maxWidth: moderateScale(279), marginBottom: xs, lineHeight: moderateScale(21) },
  button: { height: moderateScale(48) },
});
