/*
 * Stacks the history page: the kStamp header, the navigation bar and the list of transactions. The
 * page reads what the header and bar need and gathers the remaining props into list, which goes on
 * whole; lang stays in it, as header and list both use it.
 */
import { View } from 'react-native';
import { NavBar, sheet, type LoadState } from '@/components';
import type { KstampProfile } from '@/store/slices/kstamp';
import { CardHistoryTransaction, type CardHistoryTransactionProps } from './CardHistoryTransaction';
import { HeaderKStamp, STAMP_GROUND } from './HeaderKStamp';

type Props = CardHistoryTransactionProps & {
  balance: LoadState;
  profileKstamp: KstampProfile;
  kCoinBalance: number | null;
  onPressBack: () => void;
};

export function HistoryKStamp({ balance, profileKstamp, kCoinBalance, onPressBack, ...list }: Props) {
  return (
    <View style={styles.page}>
      <HeaderKStamp type="history" load={balance} profileKstamp={profileKstamp} kCoin={kCoinBalance} lang={list.lang} />
      <NavBar vodazo white absolute title="kStamp.navbarHistory" onPressLeft={onPressBack} />
      <CardHistoryTransaction {...list} />
    </View>
  );
}

/**
 * Taken from the header's module, so page and header change colour together.
 */
const styles = sheet({ page: { flex: 1, backgroundColor: STAMP_GROUND } });
