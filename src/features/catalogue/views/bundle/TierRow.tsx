import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { addressOrKey } from '@/features/web/contentPictures';
import type { FormProps } from './forms';

/** With `keepsPlace` a package without the benefit stays as high as its neighbours in a row. */
export function TierRow({
  data,
  vOdazo,
  loyalty,
  loyaltyTieringStatus,
  keepsPlace,
}: FormProps & { keepsPlace?: boolean }) {
  const benefit = loyalty?.benefit?.extra_kuota?.title;
  if (!vOdazo || !loyaltyTieringStatus || !benefit) return null;
  if (data.isTiering === false) return keepsPlace ? <View style={styles.row} /> : null;

  return (
    <View style={[styles.row, styles.chip]}>
      <View style={styles.badge}>
        <Image source={addressOrKey(loyalty.imageLevel)} resizeMode="contain" style={styles.level} />
      </View>
      <Text translate={false} caption sm bold color={Color.grey100}>
        {benefit}
      </Text>
    </View>
  );
}

const styles = sheet({
  row: { minHeight: moderateScale(21), marginVertical: moderateScale(3) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: METRICS.gutter.xxs,
    maxWidth: '100%',
    paddingRight: METRICS.gutter.xs,
    borderRadius: moderateScale(11),
    backgroundColor: Color.grey25,
  },
  badge: {
    padding: moderateScale(2),
    borderRadius: moderateScale(11),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  level: { width: moderateScale(17), height: moderateScale(17) },
});
