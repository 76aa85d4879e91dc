/*
 * Lists transactions below a heading with a button to see all, or three skeleton rows while
 * loading. Whether a card gets its button depends on the line's state in the store and on the
 * entry points in the props. Presses go to the parent together with the record they belong to.
 * Because of memo, a parent's render with unchanged props is skipped, while a change of the
 * selected store value still renders the list.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ButtonSeeAll, METRICS, sheet, Text } from '@/components';
import { isAutorenewalOffered } from '@/features/history/rules';
import { CardTransactionHistory } from '@/features/history/views/CardTransactionHistory';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import type { Language } from '@/languages/types';
import { useAppSelector } from '@/store/hooks';
import type { EntryPoints } from '@/store/slices/setting';
import type { TransactionRecord } from '@/store/slices/transaction';
import { FaqLastTrxItem } from './FaqLastTrxItem';

type Props = {
  list?: TransactionRecord[];
  lang?: Language;
  isLoading?: boolean;
  autorenewalEntryPoints?: Partial<EntryPoints>;
  onPress?: (record: TransactionRecord) => unknown;
  onPressButtonTrx?: (record: TransactionRecord) => unknown;
  onPressSeeAll?: () => unknown;
};

export const FaqLastTransaction = memo(function FaqLastTransaction(props: Props) {
  const { list = [], lang = 'id', isLoading = false, autorenewalEntryPoints, onPressSeeAll } = props;
  const isSuspended = useAppSelector(isLineSuspended);
  // A suspended line turns the button off on each card. Otherwise only 'autorenewal' orders depend
  // on the entry points.
  const mayRepeat = ({ orderType }: TransactionRecord) =>
    !isSuspended && (orderType !== 'autorenewal' || isAutorenewalOffered(autorenewalEntryPoints));

  // Cards are keyed by position, so after a change of the list a card instance may get another
  // record.
  return (
    <View testID="HelpTransactions" style={styles.block}>
      <View style={styles.header}>
        <Text role="heading" md bold text="text.lastTransaction" />
        <ButtonSeeAll onPress={() => onPressSeeAll?.()} />
      </View>
      {isLoading
        ? [0, 1, 2].map(row => <FaqLastTrxItem key={row} isLoading />)
        : list.map((record, index) => (
            <CardTransactionHistory
              key={index}
              data={record}
              lang={lang}
              statusButton={mayRepeat(record)}
              onPressCard={() => props.onPress?.(record)}
              onPressButton={() => props.onPressButtonTrx?.(record)}
            />
          ))}
    </View>
  );
});

const styles = sheet({
  block: { gap: METRICS.gutter.xs },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
