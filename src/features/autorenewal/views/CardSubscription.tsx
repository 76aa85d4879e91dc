/*
 * Lists the active subscriptions under a section title, each as a card with its payment method and
 * next bill. Placeholders stand in for the rows only while a first load has nothing to show;
 * otherwise the list is drawn, and a running load appears as its refresh indicator. Pressing a
 * card hands the whole subscription to the caller.
 */
import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  List,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  Skeleton,
  Text,
  width,
} from '@/components';
import { CardBundleRoduzSkeleton } from '@/features/catalogue/views/CardBundleRoduzSkeleton';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import type { ActiveSubscription } from '@/store/slices/autorenewal';
import { PREDEFINED_PACKAGE } from '@/utils/constants/orders';
import { nextBill } from '../records';
import { SubscribedItem } from './SubscribedItem';

type Props = {
  sectionTitle: TextKey;
  subscriptionItems: ActiveSubscription[];
  isLoading?: boolean;
  isRefreshing?: boolean;
  onRefresh: () => unknown;
  onPress: (item: ActiveSubscription) => unknown;
};

/**
 * The bill is worked out from the subscription and the language. While there is none, a bar of 0.7
 * times the screen width holds its line, which is 280 on a screen 400 wide, and the rest of the
 * card can be read already.
 */
function Subscription({ item, onPress }: { item: ActiveSubscription; onPress: () => unknown }) {
  const bill = nextBill(item, useLanguage());
  return (
    <Card name={`Subscription${item.bssOrderId}`} onPress={onPress} contentStyle={styles.card}>
      <SubscribedItem
        item={item}
        mark={
          <View style={styles.mark}>
            <Text caption md bold color={Color.limeGreen125} text="autorenewal.active" />
            <Icon name="kv-arrow-right" size={FONTS.size.XL} color={Color.grey75} />
          </View>
        }
      />
      <View style={styles.rule} />
      <Text
        caption
        lg
        color={Color.grey75}
        text="autorenewal.paymentMethod"
        params={{ paymentTitle: item.paymentTitle }}
      />
      {bill ? (
        <Text caption lg text="autorenewal.nextBill" params={bill} />
      ) : (
        <Skeleton width={0.7 * width} height={16} radius={4} />
      )}
    </Card>
  );
}

export function CardSubscription({ sectionTitle, subscriptionItems, onPress, ...props }: Props) {
  // Made once and used by both branches, so the heading stays the same when placeholders give way
  // to rows.
  const title = <Text md bold role="heading" text={sectionTitle} style={styles.title} />;

  // An empty list that is not loading goes on to the list below and shows just the title. Choosing
  // another view for that case is up to the parent.
  if (props.isLoading && subscriptionItems.length === 0) {
    return (
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {title}
        {[0, 1, 2].map(place => (
          <CardBundleRoduzSkeleton key={place} type={PREDEFINED_PACKAGE} />
        ))}
      </ScrollView>
    );
  }
  // Rows are keyed by position, so after one is removed the next subscription takes over its row.
  // Keep no state in a row that belongs to one subscription. Both loading flags feed the
  // indicator, so a reload with rows present is visible too.
  return (
    <List
      testID="Subscriptions"
      data={subscriptionItems}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item }) => <Subscription item={item} onPress={() => onPress(item)} />}
      ListHeaderComponent={title}
      refreshing={props.isRefreshing || props.isLoading}
      onRefresh={props.onRefresh}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Read by the styles while the module loads, so it must stay above them.
 */
const { xxs, xs, s } = METRICS.gutter;

const styles = sheet({
  list: { flex: 1 },
  content: { gap: moderateScale(12), paddingHorizontal: s, paddingVertical: xs },
  title: { marginTop: xxs },
  card: { gap: xxs, padding: s },
  mark: { alignItems: 'flex-end', gap: xxs },
  rule: { height: 1, marginVertical: xxs, backgroundColor: Color.grey15 },
});
