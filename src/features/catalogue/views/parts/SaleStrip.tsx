import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { FlashSaleClock } from '../../flashSale/FlashSaleClock';

type Props = {
  sale: FlashSaleBanner;
  hasOpened: boolean;
  isSoldOut?: boolean;
  /** On white; otherwise on a dark ground. */
  isRed?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function SaleStrip({ sale, hasOpened, isSoldOut, isRed, style }: Props) {
  const ink = isRed ? Color.grey100 : Color.white;
  return (
    <View style={[styles.strip, style]}>
      {!!sale.imgFlashSale && <Image source={{ uri: sale.imgFlashSale }} resizeMode="contain" style={styles.logo} />}
      {isSoldOut ? (
        <Text bold color={ink} text="flashsale.soldOut" style={styles.title} />
      ) : (
        <>
          <Text translate={false} caption sm numberOfLines={1} color={ink} style={styles.title}>
            {hasOpened ? sale.titleCountdown.endsIn : sale.titleCountdown.startedIn}
          </Text>
          <FlashSaleClock sale={sale} isRed={isRed} darkMode={!!isRed} />
        </>
      )}
    </View>
  );
}

export const STRIP_HEIGHT = moderateScale(40);

const styles = sheet({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xxs,
    height: STRIP_HEIGHT,
    paddingHorizontal: moderateScale(12),
  },
  logo: { width: moderateScale(75), height: moderateScale(15) },
  title: { flex: 1, textAlign: 'right' },
});
