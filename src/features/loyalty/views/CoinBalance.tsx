/*
 * Shows a coin balance beside the coin icon, with an optional line below it for how long the coins
 * are valid.
 */
import { View } from 'react-native';
import { Color, FONTS, Image, Lost, METRICS, moderateScale, sheet, Text } from '@/components';

/**
 * Passing onRetry is what marks the balance as failed: the retry view then replaces the figure,
 * even if kcoin holds a number.
 */
type Props = { kcoin?: number | null; validUntil?: string; isLarge?: boolean; onRetry?: () => unknown };

/** In white, for a coloured header. */
export function CoinBalance({ kcoin, validUntil, isLarge, onRetry }: Props) {
  // A balance of 0 is shown as 0; only null or undefined becomes a dash.
  return (
    <View style={styles.column}>
      <View style={[styles.row, isLarge && styles.large]}>
        <Image contentIcon source="kv-point" imgWidth={moderateScale(isLarge ? 30 : 28)} />
        {onRetry ? (
          <Lost white form="figure" onRetry={onRetry} />
        ) : (
          <Text testID="KcoinBalance" translate={false} h1={isLarge} h2={!isLarge} color={Color.white}>
            {kcoin ?? '-'}
          </Text>
        )}
      </View>
      {!!validUntil && (
        <Text translate={false} caption lg color={Color.white}>
          <Text caption lg color={Color.white} text="loyalty.desc.validityPointParam" />
          <Text translate={false} caption lg bold color={Color.white}>
            {validUntil}
          </Text>
        </Text>
      )}
    </View>
  );
}

/**
 * The minimum height keeps the large row from collapsing when the retry view stands in for the big
 * figure.
 */
const styles = sheet({
  column: { flexShrink: 1, gap: METRICS.gutter.xxxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs },
  large: { minHeight: 1.25 * FONTS.size.XXXL },
});
