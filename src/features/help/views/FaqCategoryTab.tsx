/*
 * Draws one tab and keeps track of where it lies in its strip. Each layout is stored and reported
 * through getLayout, and a press hands the stored one to onPress, so the parent need not measure
 * anything itself.
 */
import { useState } from 'react';
import { View, type LayoutRectangle } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Text, Theme } from '@/components';

type Layout = Partial<LayoutRectangle>;

type Props = {
  title?: string;
  active?: boolean;
  /** The tab's place in its strip, which is empty before the first layout. */
  onPress?: (layout: Layout) => unknown;
  getLayout?: (layout: LayoutRectangle) => unknown;
};

export function FaqCategoryTab({ title = '', active = false, onPress, getLayout }: Props) {
  const [layout, setLayout] = useState<Layout>({});
  // The outer view is the one measured because a layout is relative to its parent. Measured on the
  // Pressable inside, x would be 0 for each tab.
  return (
    <View
      style={styles.place}
      onLayout={({ nativeEvent }) => {
        setLayout(nativeEvent.layout);
        getLayout?.(nativeEvent.layout);
      }}
    >
      <Pressable
        role="tab"
        aria-selected={active}
        hitSlop={BESIDE}
        onPress={() => onPress?.(layout)}
        style={styles.tab}
      >
        {active ? (
          <Text translate={false} sm bold>
            {title}
          </Text>
        ) : (
          <Text translate={false} caption lg color={Color.grey75}>
            {title}
          </Text>
        )}
        <View style={[styles.bar, active && styles.marked]} />
      </Pressable>
    </View>
  );
}

// Half the way to the next tab.
const BESIDE = { left: METRICS.gutter.xs, right: METRICS.gutter.xs };

/**
 * The bar takes up its space in an inactive tab too and only gains a colour when active.
 */
const styles = sheet({
  place: { marginRight: METRICS.gutter.s },
  tab: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: { width: moderateScale(20), height: moderateScale(3), marginTop: METRICS.gutter.xxxs, borderRadius: 2 },
  marked: { backgroundColor: Theme.primary() },
});
