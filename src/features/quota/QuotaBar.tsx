import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { Color, moderateScale, sheet, Theme } from '@/components';
import { remainingPercent, type Quota } from './rules';

const BAR_HEIGHT = moderateScale(8);

const GRADIENT = ['#008eb5', Theme.primary(), '#00b3e4'] as const;

/** Without a colour the fill is the brand's gradient. */
export function QuotaBar({ quota, color }: { quota: Quota; color?: string }) {
  const percent = remainingPercent(quota);
  const fill = [styles.fill, { width: `${percent}%` as const }];
  return (
    <View role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={percent} style={styles.track}>
      {color ? (
        <View style={[fill, { backgroundColor: color }]} />
      ) : (
        <LinearGradient colors={GRADIENT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={fill} />
      )}
    </View>
  );
}

const styles = sheet({
  track: { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2, overflow: 'hidden', backgroundColor: Color.grey25 },
  fill: { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2 },
});
