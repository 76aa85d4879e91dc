import { View } from 'react-native';
import { Loaded, METRICS, moderateScale, sheet, type LoadState } from '@/components';
import { CardTransactionHistory } from '@/features/history/views/CardTransactionHistory';
import { sectionOf } from '@/features/hosts/content/pages';
import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { SettingPage } from '@/store/slices/dashboard';
import type { TransactionRecord } from '@/store/slices/transaction';
import { SectionHeader } from './Recommendations';
import { HISTORY_SECTION, mayShowButton } from './rules';

type Props = {
  page?: SettingPage;
  load: LoadState & { failure?: unknown };
  onPressSeeAll: () => unknown;
  onPressCard: (record: TransactionRecord) => unknown;
  onPressButton: (record: TransactionRecord) => unknown;
};

export function LastTransactions({ page, load, onPressSeeAll, onPressCard, onPressButton }: Props) {
  const language = useLanguage();
  const records = useAppSelector(state => state.transaction.lastThree);
  const entryPoints = useAppSelector(state => state.setting.globalConfigs?.autorenewalEntryPoints);
  const isBarred = useAppSelector(isBuyingStopped);
  const section = sectionOf(page, HISTORY_SECTION);
  if (!page || (section && !section.isShowSection)) return null;
  // Without a section nothing is asked for, and the server may refuse the list of somebody who has never bought anything.
  const isRefused = load.isLost && load.failure === undefined;
  if (isRefused || load.isEmpty || (load.isLoading && !section)) return null;

  return (
    <View testID="LastTransactions" style={!section?.sectionTitle[language] && styles.untitled}>
      <SectionHeader section={section} language={language} onPress={onPressSeeAll} />
      <Loaded load={load}>
        <View style={styles.cards}>
          {records.map((record, index) => (
            <CardTransactionHistory
              key={index}
              data={record}
              lang={language}
              statusButton={!isBarred && mayShowButton(record, entryPoints)}
              onPressCard={() => onPressCard(record)}
              onPressButton={() => onPressButton(record)}
            />
          ))}
        </View>
      </Loaded>
    </View>
  );
}

const styles = sheet({
  untitled: { marginTop: METRICS.gutter.m },
  cards: { gap: moderateScale(12), marginHorizontal: METRICS.gutter.s },
});
