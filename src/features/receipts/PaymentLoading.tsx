/*
 * Holds the place of an order page while the order is on its way, or offers another try when it
 * did not come. The two actions are independent: `onRetry` decides what fills the middle,
 * `onPress` what stands in the footer.
 */
import { View } from 'react-native';
import { Color, Lost, METRICS, moderateScale, sheet, Skeleton, StatusBarInk, useInsets } from '@/components';
import { BUTTON_HEIGHT, PageButton } from './buttons';
import type { Action } from './pageProps';

type Props = {
  /** Puts a way back to the dashboard in the place of the last bar. */
  onPress?: Action;
  /** The order did not come. */
  onRetry?: Action;
};

/**
 * With `onRetry` the dashboard button is outlined, so that it stands behind the retry; without it
 * `look` is undefined and `PageButton` falls back to its filled form. With no `onPress` a bar of
 * the button's exact height and rounding keeps the footer the same size.
 */
export function PaymentLoading({ onPress, onRetry }: Props) {
  const { top, bottom } = useInsets();
  return (
    <View testID="PaymentLoading" style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <StatusBarInk color={Color.black} />
      {onRetry ? (
        <Lost form="page" onRetry={onRetry} />
      ) : (
        <View style={styles.blocks}>
          <Skeleton circle width={100} style={styles.centred} />
          <Skeleton width={125} height={20} style={styles.centred} />
          <Skeleton width={150} height={20} style={styles.centred} />
          <Skeleton width="100%" height={100} />
          <Skeleton width="100%" height={20} />
        </View>
      )}
      <View style={styles.footer}>
        {onPress ? (
          <PageButton title="button.backToDashboard" look={onRetry && 'outlined'} onPress={onPress} />
        ) : (
          <Skeleton width="100%" height={BUTTON_HEIGHT} radius={BUTTON_HEIGHT / 2} />
        )}
      </View>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  blocks: { flex: 1, gap: 10, paddingTop: moderateScale(95), paddingHorizontal: METRICS.gutter.m },
  centred: { alignSelf: 'center' },
  footer: { paddingVertical: moderateScale(12), paddingHorizontal: METRICS.gutter.m },
});
