import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet } from '@/components';

/** Lies under a tab's content and scrolls along, so that no heading comes to lie on the dashboard's picture. */
export const TabGround = ({ top = 72 }) => <View style={[styles.ground, { top: moderateScale(top) }]} />;

const { m } = METRICS.gutter;

const styles = sheet({
  ground: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: m,
    borderTopRightRadius: m,
    backgroundColor: Color.grey15,
  },
});
