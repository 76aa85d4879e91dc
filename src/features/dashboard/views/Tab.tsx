import { Animated, View } from 'react-native';
import { METRICS, moderateScale, Pressable, sheet, Text, useTransition } from '@/components';
import { TAB_STRIP_HEIGHT } from '@/features/hosts/barHeight';
import type { TextKey } from '@/languages/types';
import { TourStep } from './TourStep';

type Props = {
  state?: { routes?: readonly unknown[] };
  titleTab?: readonly TextKey[];
  focusPage?: number;
  darkMode?: boolean;
  isGuestMode?: boolean;
  onPress?: (title: TextKey) => void;
};

const LABELS = ['ZavezId', 'UpdatesId', 'KtainmentId'];
const NO_TITLES: TextKey[] = [];

export function Tab({ state, titleTab = NO_TITLES, focusPage = 0, darkMode, isGuestMode = false, onPress }: Props) {
  const position = useTransition(focusPage, { duration: 250, useNativeDriver: true });
  if ((state?.routes?.length ?? 0) < 2) return null;
  const ink = darkMode ? '#000' : '#fff';
  const shareAt = (index: number) =>
    position.interpolate({ inputRange: [index - 1, index, index + 1], outputRange: [0, 1, 0], extrapolate: 'clamp' });

  return (
    <TourStep name="guest_updates_menu" order={2} isActive={isGuestMode}>
      <View role="tablist" style={styles.strip}>
        {titleTab.map((title, index) => (
          <Pressable
            key={title}
            name={LABELS[index]}
            role="tab"
            aria-selected={index === focusPage}
            hitSlop={0}
            onPress={() => onPress?.(title)}
            style={styles.cell}
          >
            <Text md center numberOfLines={2} bold={index === focusPage} color={ink} text={title} />
            <Animated.View
              style={[styles.underline, { backgroundColor: ink, transform: [{ scaleX: shareAt(index) }] }]}
            />
          </Pressable>
        ))}
      </View>
    </TourStep>
  );
}

const styles = sheet({
  strip: { flexDirection: 'row', height: TAB_STRIP_HEIGHT, paddingHorizontal: METRICS.gutter.s },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(5), userSelect: 'none' },
  underline: { width: 30, height: moderateScale(1.5), borderRadius: moderateScale(1) },
});
