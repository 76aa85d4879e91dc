import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Color,
  Loaded,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Skeleton,
  Text,
  useFocus,
  usePaging,
  useScreenCalls,
  useUpToDate,
} from '@/components';
import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';
import { setSelectedTransaction, type TransactionHistory, type TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { PAYMENT_PENDING } from '@/utils/constants';
import { getLastThreeTransaction, HISTORY_UNREADABLE } from '../actions';
import { onPressButtonLastTransaction } from '../buyAgain';
import { loadTransactionPage } from '../paging';
import { recordsOf } from '../records';
import { transactionReport } from '../reports';
import { isAutorenewalOffered, summaryOf } from '../rules';
import { useSeenPurchases } from '../seenPurchases';
import { CardNoTransaction } from '../views/CardNoTransaction';
import { CardTransactionHistory } from '../views/CardTransactionHistory';
import { MonthList } from '../views/MonthList';

declare module '@/navigation/routes' {
  interface RouteParams {
    TRANSACTIONLIST: { withNavbar?: boolean };
  }
}

const openDetail =
  (record: TransactionRecord): Thunk =>
  async dispatch => {
    Analytic.onClickCardTrx(transactionReport(record));
    dispatch(setSelectedTransaction(record));
    AppRouteNavigate('TRANSACTIONDETAIL');
  };

function Placeholders() {
  return (
    <View style={styles.placeholders}>
      <Skeleton width={150} height={24} radius={30} />
      <Skeleton width={200} height={24} radius={30} />
      {[0, 1, 2].map(place => (
        <CardTransactionHistory key={place} />
      ))}
    </View>
  );
}

type Presses = Record<'onSelect' | 'onRepeat', (record: TransactionRecord) => unknown>;

type MonthsProps = Presses & {
  history: TransactionHistory;
  hasEnded: boolean;
  loadingMore: boolean;
  onEndReached: () => unknown;
};

function Months({ history, hasEnded, loadingMore, onEndReached, onSelect, onRepeat }: MonthsProps) {
  const language = useLanguage();
  const hasAutorenewal = useAppSelector(({ setting }) =>
    isAutorenewalOffered(setting.globalConfigs?.autorenewalEntryPoints),
  );
  const isShopClosed = useAppSelector(isBuyingStopped);
  // Each page tells only how many it holds itself.
  const { count, span } = summaryOf(history.total, history.key.length, language);
  const strong = { translate: false, bold: true, color: Color.grey100 } as const;

  return (
    <MonthList
      testID="TransactionMonths"
      months={history}
      lang={language}
      mayRepeat={({ orderType }) => !isShopClosed && (orderType !== 'autorenewal' || hasAutorenewal)}
      onSelect={onSelect}
      onRepeat={onRepeat}
      loadingMore={loadingMore}
      onEndReached={onEndReached}
      ListHeaderComponent={
        <Text testID="TransactionSummary" translate={false} style={styles.summary}>
          {hasEnded ? (
            <>
              <Text {...strong}>{count}</Text>
              <Text color={Color.grey75} text="history.text.in" />
              <Text {...strong}>{span}</Text>
            </>
          ) : (
            <Text bold color={Color.grey100} text="usagePlan.lastTransaction" />
          )}
        </Text>
      }
      ListEmptyComponent={<CardNoTransaction text="text.noTransactionVodazo" />}
      ListFooterComponent={
        hasEnded && history.total !== 0 ? (
          <Text center color={Color.grey75} text="text.noLoadMore" style={styles.end} />
        ) : null
      }
    />
  );
}

function History(presses: Presses) {
  const history = useAppSelector(state => state.transaction.history);
  // The months of an earlier visit lack what was just bought, and somebody might buy it again.
  const paging = usePaging(loadTransactionPage, { isLast: isLast => isLast });
  const purchases = history ? recordsOf(history) : [];
  const awaitsPayment = purchases.some(({ status }) => status === PAYMENT_PENDING);
  useUpToDate('lastPurchases', getLastThreeTransaction(), { enabled: awaitsPayment, hasContent: true });
  useSeenPurchases(purchases);
  const isLost = paging.isLost && (paging.failure === HISTORY_UNREADABLE || history !== null);

  return (
    <Loaded form="page" load={{ ...paging, isLost }} placeholder={<Placeholders />}>
      {history ? (
        <Months
          {...presses}
          history={history}
          hasEnded={paging.hasEnded}
          loadingMore={paging.isLoadingMore}
          onEndReached={paging.loadMore}
        />
      ) : (
        <CardNoTransaction text="text.noTransactionVodazo" />
      )}
    </Loaded>
  );
}

export function TransactionList({ route }: ScreenProps<'TRANSACTIONLIST'>) {
  const { ask, send } = useScreenCalls();

  useEffect(() => void Analytic.onLoadedHistoryTrx({ user_id: store.getState().profile.id }), []);
  useFocus(() => Analytic.onLoadLastActivity());

  return (
    <View testID="screen-TransactionList" style={styles.page}>
      {route.params?.withNavbar && <NavBar title="history.navbar.listTrx" onPressLeft={AppGoBack} style={styles.bar} />}
      <History
        onSelect={record => ask(openDetail(record))}
        onRepeat={record => send(onPressButtonLastTransaction(record, 'HISTORY'))}
      />
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Color.white },
  placeholders: { gap: moderateScale(12), padding: s },
  summary: { paddingHorizontal: s, paddingBottom: xs },
  end: { paddingTop: s },
});
