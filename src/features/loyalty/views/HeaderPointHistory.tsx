/*
 * Heads the coin history with the remaining coins and their expiry date over a banner as wide as
 * the screen.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, sheet, Text, useNavBarSize, width } from '@/components';
import type { Language } from '@/languages/types';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import { formatTime } from '@/utils/time';
import { CoinBalance } from './CoinBalance';

type Props = {
  loyalty?: LoyaltyProfile | null;
  /**
   * The balance comes separately from the profile, which supplies only the expiry date here.
   */
  coins?: number | null;
  onRetryCoins?: () => unknown;
  language?: Language;
};

export function HeaderPointHistory({ loyalty, coins, onRetryCoins, language = 'id' }: Props) {
  // The hook has to run before the early return, since hooks must be called in the same order on
  // every render. The sum replaces the style's own top padding.
  const paddingTop = useNavBarSize().height + METRICS.gutter.s;
  if (!loyalty) return null;
  return (
    <View style={[styles.header, { paddingTop }]}>
      <Image source="img-banner-point-history" imgWidth={width} style={styles.banner} />
      <Text bold color={Color.white} text="historyKcoin.text.remainingKcoin" />
      <CoinBalance
        isLarge
        kcoin={coins}
        onRetry={onRetryCoins}
        validUntil={formatTime(loyalty.expiredPoin, 'DD MMM YYYY', language, 'DD/MM/YYYY')}
      />
    </View>
  );
}

/**
 * The banner is anchored to the bottom and out of the layout, so it adds no height; the blue shows
 * wherever it doesn't reach.
 */
const styles = sheet({
  header: { gap: METRICS.gutter.xxxs, padding: METRICS.gutter.m, backgroundColor: Color.skyBlue125 },
  banner: { position: 'absolute', bottom: 0, left: 0 },
});
