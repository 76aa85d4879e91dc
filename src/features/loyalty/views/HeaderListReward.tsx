/*
 * Puts the coin balance and a button to the coin history side by side, above a list of rewards. It
 * holds no state and passes the balance, its validity and the retry callback on to CoinBalance.
 */
import { View } from 'react-native';
import { Button, FONTS, METRICS, moderateScale, sheet } from '@/components';
import { CoinBalance } from './CoinBalance';

type Props = {
  kcoin?: number | null;
  /**
   * Give this only while the balance has failed to load, since CoinBalance hides the figure
   * whenever it is set.
   */
  onRetryCoins?: () => unknown;
  time?: string;
  onPressKcoinHistory?: () => unknown;
};

export function HeaderListReward({ kcoin, onRetryCoins, time, onPressKcoinHistory }: Props) {
  return (
    <View style={styles.row}>
      <CoinBalance kcoin={kcoin} validUntil={time} onRetry={onRetryCoins} />
      <Button
        small
        white
        transparent
        name="KcoinHistoryBtn"
        title="perkora.button.checkHistory"
        onPress={() => onPressKcoinHistory?.()}
        style={styles.button}
        textStyle={styles.label}
      />
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs, padding: s },
  button: { height: moderateScale(32), paddingHorizontal: moderateScale(12) },
  label: { fontSize: FONTS.size.XS },
});
