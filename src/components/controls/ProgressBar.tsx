import { Text, View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Theme } from '@/components/theme';

interface Props {
  total?: number;
  progress?: number;
  barColor?: string;
  progressBarHeight?: number;
  isShowProgress?: boolean;
  text?: string;
  isCenterText?: boolean;
}

// Multiplied first, since 29 / 100 * 100 is a little under 29.
const percentOf = (progress: number, total: number) =>
  total > 0 && progress > 0 ? Math.floor((progress * 100) / total) : 0;

export function ProgressBar({
  total = 0,
  progress = 0,
  barColor = Color.limeGreen100,
  progressBarHeight = 10,
  isShowProgress = false,
  text = '',
  isCenterText = false,
}: Props) {
  const percent = percentOf(progress, total);
  const shape = { height: progressBarHeight, borderRadius: progressBarHeight / 2 };

  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.min(percent, 100)}
      style={[styles.track, shape]}
    >
      <View
        style={[
          styles.fill,
          shape,
          isCenterText && styles.centred,
          { width: `${percent}%`, backgroundColor: barColor },
        ]}
      >
        {isShowProgress && (
          <Text allowFontScaling={false} numberOfLines={1} style={styles.label}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = sheet({
  track: { width: '100%', marginVertical: METRICS.gutter.xs, overflow: 'hidden', backgroundColor: Theme.grey('25') },
  fill: { justifyContent: 'center', alignItems: 'flex-end' },
  centred: { alignItems: 'center' },
  label: { marginRight: 5, color: Color.white, fontWeight: 'bold', fontSize: moderateScale(6) },
});
