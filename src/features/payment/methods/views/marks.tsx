import { View } from 'react-native';
import { Color, FONTS, Icon, Image, moderateScale, sheet, Text } from '@/components';
import type { PaymentMethod } from '@/store/slices/payment';

export const CheckCircle = () => (
  <View style={styles.circle}>
    <Icon name="kv-check" size={moderateScale(16)} color={Color.white} />
  </View>
);

export function PromoPill({ method }: { method: PaymentMethod }) {
  if (!method.is_promo) return null;
  return (
    <View style={[styles.pill, { backgroundColor: method.promo_banner_color || Color.skyBlue100 }]}>
      <Image contentIcon source="kv-box-gift-white" style={styles.gift} />
      <Text translate={false} caption md bold numberOfLines={1} color={Color.white}>
        Promo
      </Text>
    </View>
  );
}

export const PromoTag = () => (
  <View style={[styles.pill, styles.tag]}>
    <Text caption sm bold color={Color.white} text="roduz.payment.promo" />
  </View>
);

/** Lies across the top-left corner of a parent that clips it. */
export function PromoSash({ method }: { method: PaymentMethod }) {
  if (!method.is_promo) return null;
  return (
    <View style={[styles.sash, { backgroundColor: method.promo_banner_color || Color.skyBlue75 }]}>
      <Text translate={false} bold center numberOfLines={1} color={Color.white} style={styles.sashText}>
        {method.promo_text || '-'}
      </Text>
    </View>
  );
}

const styles = sheet({
  circle: {
    width: moderateScale(24),
    height: moderateScale(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
    backgroundColor: Color.skyBlue100,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: moderateScale(22),
    paddingHorizontal: moderateScale(8),
    borderRadius: moderateScale(11),
  },
  tag: { height: moderateScale(18), backgroundColor: Color.skyBlue125 },
  gift: { width: moderateScale(14), height: moderateScale(14) },
  sash: {
    position: 'absolute',
    top: moderateScale(8),
    left: -moderateScale(20),
    width: moderateScale(68),
    paddingHorizontal: moderateScale(16),
    transform: [{ rotate: '-45deg' }],
  },
  sashText: { fontSize: FONTS.size.XXXXS, lineHeight: moderateScale(13) },
});
