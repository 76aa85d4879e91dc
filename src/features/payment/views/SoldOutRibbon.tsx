/*
 * Draws the sold-out band over the left edge of a picture, placed absolutely within the parent
 * that holds it.
 */
import { View } from 'react-native';
import { Color, moderateScale, sheet, Text } from '@/components';

export function SoldOutRibbon() {
  return (
    <View style={styles.corner}>
      <View style={styles.band}>
        <Text caption sm bold numberOfLines={1} color={Color.white} text="reward.voucher.empty" />
      </View>
      <View style={styles.fold} />
    </View>
  );
}

/**
 * The fold is a box without content: its grey top border meets a transparent right one along a
 * diagonal, which leaves a triangle below the band's left end.
 */
const FOLD = moderateScale(5);

const styles = sheet({
  corner: { position: 'absolute', top: moderateScale(8), left: 0, alignItems: 'flex-start' },
  band: {
    paddingHorizontal: moderateScale(8),
    paddingVertical: moderateScale(3),
    borderTopRightRadius: moderateScale(10),
    borderBottomRightRadius: moderateScale(10),
    backgroundColor: Color.grey100,
  },
  fold: { borderTopWidth: FOLD, borderRightWidth: FOLD, borderTopColor: '#959595', borderRightColor: 'transparent' },
});
