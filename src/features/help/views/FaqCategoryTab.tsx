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
  return (
    <View
      onLayout={({ nativeEvent }) => {
        setLayout(nativeEvent.layout);
        getLayout?.(nativeEvent.layout);
      }}
    >
      <Pressable role="tab" aria-selected={active} hitSlop={0} onPress={() => onPress?.(layout)} style={styles.tab}>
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

const styles = sheet({
  tab: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: METRICS.gutter.xs,
  },
  bar: { width: moderateScale(20), height: moderateScale(3), marginTop: METRICS.gutter.xxxs, borderRadius: 2 },
  marked: { backgroundColor: Theme.primary() },
});
