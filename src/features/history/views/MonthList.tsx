import { memo } from 'react';
import { View } from 'react-native';
import { Color, List, METRICS, moderateScale, sheet, Text, type ListProps } from '@/components';
import type { TransactionHistory, TransactionRecord } from '@/store/slices/transaction';
import { monthHeading } from '../rules';
import { CardTransactionHistory } from './CardTransactionHistory';

type Row = { key: string; month: string; record?: TransactionRecord };

type CardActions = {
  lang: 'id' | 'en';
  onSelect?: (record: TransactionRecord) => unknown;
  onRepeat?: (record: TransactionRecord) => unknown;
};

type Frame =
  'testID' | 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent' | 'onEndReached' | 'loadingMore';

type Props = CardActions &
  Pick<ListProps<Row>, Frame> & {
    months: Pick<TransactionHistory, 'key' | 'data'>;
    mayRepeat?: (record: TransactionRecord) => boolean;
  };

// A share of the list's height: some 50 points.
const NEAR_THE_END = 0.08;

// The server's ids repeat; a place in its month does not change while pages are added.
const rowsOf = ({ key, data }: Props['months']) =>
  key.flatMap((month): Row[] => [
    { key: month, month },
    ...(data[month] ?? []).map((entry, index) => ({ key: `${month}/${index}`, month, record: entry.data })),
  ]);

const CardRow = memo(function CardRow(props: CardActions & { record: TransactionRecord; statusButton: boolean }) {
  const { record, lang, statusButton, onSelect, onRepeat } = props;
  return (
    <View style={styles.card}>
      <CardTransactionHistory
        data={record}
        lang={lang}
        statusButton={statusButton}
        onPressCard={() => onSelect?.(record)}
        onPressButton={() => onRepeat?.(record)}
      />
    </View>
  );
});

/** Headings and cards are rows of one list, so that a long month is not drawn whole. */
export function MonthList({ months, lang, mayRepeat, onSelect, onRepeat, ...frame }: Props) {
  return (
    <List
      {...frame}
      data={rowsOf(months)}
      initialNumToRender={8}
      windowSize={9}
      onEndReachedThreshold={NEAR_THE_END}
      contentContainerStyle={styles.content}
      renderItem={({ item: { month, record } }) =>
        record ? (
          <CardRow {...{ record, lang, onSelect, onRepeat }} statusButton={mayRepeat?.(record) ?? true} />
        ) : (
          <Text translate={false} role="heading" md bold color={Color.grey100} style={styles.month}>
            {monthHeading(month, lang)}
          </Text>
        )
      }
    />
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  content: { flexGrow: 1, paddingTop: s },
  month: { paddingHorizontal: s, paddingTop: xs, paddingBottom: moderateScale(12) },
  card: { paddingHorizontal: s, paddingBottom: moderateScale(12) },
});
