import { View } from 'react-native';
import { Button, Color, METRICS, NavBar, PageFooter, ScrollView, sheet, useInsets } from '@/components';
import type { TransactionRecord } from '@/store/slices/transaction';
import { PAYMENT_FAILED } from '@/utils/constants';
import { footerTitle } from '../rules';
import { CardNoTransaction } from './CardNoTransaction';
import type { DetailActions } from './TransactionDetailForm';
import { TransactionDetailPrintOut } from './TransactionDetailPrintOut';

type Props = DetailActions & {
  selectedTransaction: TransactionRecord | null;
  lang: 'id' | 'en';
  statusButton?: boolean;
  goBack?: () => void;
  onPressButton?: () => unknown;
};

export function TransactionDetailView(props: Props) {
  const { selectedTransaction: record, lang, statusButton = true, goBack, onPressButton, ...actions } = props;
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  const isOutlined = record?.status === PAYMENT_FAILED;

  return (
    <View testID="screen-TransactionDetail" style={styles.page}>
      <NavBar title="history.navbar.detailTrx" onPressLeft={goBack} />
      {record ? (
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
          <TransactionDetailPrintOut data={record} lang={lang} {...actions} />
        </ScrollView>
      ) : (
        <CardNoTransaction text="text.noTransactionVodazo" />
      )}
      {!!record && statusButton && !record.isNonTelco && (
        <PageFooter>
          <Button
            name="TransactionAction"
            title={footerTitle(record)}
            onPress={() => onPressButton?.()}
            style={isOutlined && styles.outlined}
            textStyle={isOutlined && styles.outlinedText}
          />
        </PageFooter>
      )}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
  content: { paddingHorizontal: METRICS.gutter.s, paddingTop: METRICS.gutter.xs },
  outlined: { borderWidth: 1, borderColor: Color.skyBlue100, backgroundColor: Color.white },
  outlinedText: { color: Color.skyBlue100 },
});
