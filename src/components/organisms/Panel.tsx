import { View, type ViewProps } from 'react-native';
import { Color, METRICS, moderateScale, sheet } from '../theme';

export function Panel({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.panel, style]} />;
}

/** The rounded ground of a search field. */
export function SearchPill({ style, ...props }: ViewProps) {
  return <Panel {...props} style={[styles.pill, style]} />;
}

const styles = sheet({
  panel: { borderRadius: moderateScale(12), backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  pill: {
    justifyContent: 'center',
    minHeight: moderateScale(48),
    paddingLeft: moderateScale(20),
    paddingRight: moderateScale(12),
    borderRadius: moderateScale(24),
  },
});
