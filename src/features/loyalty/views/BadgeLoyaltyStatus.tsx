/*
 * Shows the member's coin balance with its expiry date, above a button that opens the coin
 * history. The balance has three faces: a figure, a dash while it is unknown, and a retry control
 * when the caller passes `onRetryCoins`. The component keeps no state, so the parent decides which
 * one appears.
 */
import { View } from 'react-native';
import { Color, FONTS, Icon, Image, Lost, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { formatTime } from '@/utils/time';

type Props = {
  loyalty: LoyaltyProfile | null;
  /**
   * Null or undefined shows a dash, while 0 is a real balance and shows as 0.
   */
  coins?: number | null;
  /**
   * Its presence is the failure signal: pass it only while the balance could not be loaded,
   * because it hides `coins` even when they are set.
   */
  onRetryCoins?: () => unknown;
  language?: Language;
  navigateToPointHistory?: () => unknown;
};

export function BadgeLoyaltyStatus({ loyalty, coins, language = 'id', ...props }: Props) {
  // A null profile passes undefined as the time. The expiry line is left out whenever the result
  // is empty.
  const date = formatTime(loyalty?.expiredPoin, 'LL', language, 'DD/MM/YYYY');
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <Image contentIcon source="kv-point" style={styles.coin} />
        <View style={styles.fill}>
          <Text caption lg color={Color.grey100} text="perkora.text.kcoin" />
          <View style={styles.balance}>
            {props.onRetryCoins ? (
              <Lost form="figure" onRetry={props.onRetryCoins} />
            ) : (
              <Text testID="KcoinBalance" translate={false} h1>
                {coins ?? '-'}
              </Text>
            )}
          </View>
          {!!date && <Text caption md bold color={Color.grey75} params={{ date }} text="perkora.text.redeemBefore" />}
        </View>
      </View>
      <Pressable
        testID="KcoinHistoryBtn"
        onPress={() => props.navigateToPointHistory?.()}
        style={({ pressed }) => [styles.row, styles.history, pressed && styles.pressed]}
      >
        <Image source="img-history-kcoin" resizeMode="contain" style={styles.receipt} />
        <Text bold text="perkora.button.seeYourKcoinHistory" style={styles.fill} />
        <Icon name="kv-arrow-right" size={moderateScale(20)} />
      </Pressable>
    </View>
  );
}

const { s } = METRICS.gutter;

/**
 * `balance` reserves 1.25 times the largest figure size, so swapping the number for the retry
 * control does not let the row collapse below that height.
 */
const styles = sheet({
  panel: { borderRadius: s, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), padding: s },
  fill: { flex: 1 },
  balance: { justifyContent: 'center', minHeight: 1.25 * FONTS.size.XXXL },
  coin: { width: moderateScale(50), height: moderateScale(50) },
  history: { paddingVertical: moderateScale(10), borderTopWidth: 1, borderTopColor: Color.grey25 },
  receipt: { width: moderateScale(30), height: moderateScale(30) },
  pressed: { opacity: 0.7 },
});
