import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import { MonthList } from '@/features/history/views/MonthList';
import type { TransactionHistory, TransactionRecord } from '@/store/slices/transaction';

type Props = {
  historyTransactionState: { totalTransaction: number; data?: Partial<Pick<TransactionHistory, 'key' | 'data'>> };
  lang: 'id' | 'en';
  onItemTrxSelect?: (record: TransactionRecord) => unknown;
};

export function TransactionHistoryList({ historyTransactionState, lang, onItemTrxSelect }: Props) {
  const { totalTransaction, data: months } = historyTransactionState;
  return (
    <View style={styles.page}>
      <Text
        color={Color.grey75}
        text="text.transactionWithNumber"
        params={{ number: String(totalTransaction) }}
        style={styles.header}
      />
      {!!months?.data && (
        <MonthList
          months={{ key: months.key ?? [], data: months.data }}
          lang={lang}
          onSelect={onItemTrxSelect}
          ListFooterComponent={<View style={styles.end} />}
        />
      )}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  header: { flexShrink: 0, paddingHorizontal: METRICS.gutter.s, paddingTop: METRICS.gutter.s },
  end: { height: 200 },
});
