/*
 * Draws a horizontal bar filled to the share that progress has of total, with an optional label.
 * The whole percentage decides the width of the fill, the value read aloud and the place of the
 * label.
 */
import { Text, View } from 'react-native';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';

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

/**
 * In percent. Below this the label would not fit in the fill, so it stands after it on the track.
 */
const NARROWEST_LABELLED_FILL = 15;

export function ProgressBar({
  total = 0,
  progress = 0,
  barColor = Color.limeGreen100,
  progressBarHeight = 10,
  isShowProgress = false,
  text = '',
  isCenterText = false,
}: Props) {
  // Rounded down: 2 of 3 gives 66. A total or progress of 0 or less gives 0. Progress above total
  // gives more than 100; the track clips the wider fill, and the value read aloud stops at 100.
  const percent = percentOf(progress, total);
  const shape = { height: progressBarHeight, borderRadius: progressBarHeight / 2 };
  const isInside = percent >= NARROWEST_LABELLED_FILL;
  // The label is drawn once, either in the fill or beside it, in grey there because white is meant
  // for the coloured fill.
  const label = isShowProgress && (
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, { fontSize: moderateScale(0.6 * progressBarHeight) }, !isInside && styles.beside]}
    >
      {text}
    </Text>
  );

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
        {isInside && label}
      </View>
      {!isInside && label}
    </View>
  );
}

const styles = sheet({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    marginVertical: METRICS.gutter.xs,
    overflow: 'hidden',
    backgroundColor: Theme.grey('25'),
  },
  fill: { justifyContent: 'center', alignItems: 'flex-end' },
  centred: { alignItems: 'center' },
  label: { marginHorizontal: 5, color: Color.white, fontFamily: FONTS.type.bold },
  beside: { color: Color.grey100 },
});
