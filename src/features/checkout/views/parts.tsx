import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text, useDebouncedPress } from '@/components';
import type { TextKey } from '@/languages/types';

export function OrderHeader({ children }: { children: ReactNode }) {
  return (
    <View style={styles.header}>
      <Image source="img-new-checkout-bg-save" resizeMode="cover" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

interface PillProps {
  testID: string;
  title: TextKey;
  isFilled?: boolean;
  disabled?: boolean;
  onPress: () => unknown;
}

export function Pill({ testID, title, isFilled, disabled, onPress }: PillProps) {
  const press = useDebouncedPress(() => onPress());
  const color = disabled ? Color.grey50 : isFilled ? Color.white : Color.skyBlue125;
  return (
    <Pressable
      testID={testID}
      disabled={disabled}
      onPress={press}
      style={[styles.pill, disabled ? styles.off : isFilled && styles.filled]}
    >
      <Text caption lg bold color={color} text={title} />
    </Pressable>
  );
}

const { gutter } = METRICS;

export const layout = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: gutter.xs },
  words: { flex: 1, gap: 2 },
  section: { gap: moderateScale(10), padding: gutter.s },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  rule: { height: 1, backgroundColor: Color.grey25 },
  fixed: { flexShrink: 0 },
  method: { paddingHorizontal: gutter.s, paddingVertical: gutter.xs, borderBottomWidth: 1, borderColor: Color.grey15 },
});

const styles = sheet({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: moderateScale(52),
    overflow: 'hidden',
    paddingHorizontal: gutter.s,
    backgroundColor: Color.skyBlue25,
  },
  pill: {
    minWidth: moderateScale(68),
    height: moderateScale(30),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderColor: Color.skyBlue100,
    borderRadius: moderateScale(15),
    backgroundColor: Color.white,
  },
  filled: { backgroundColor: Color.skyBlue100 },
  off: { borderColor: Color.grey50 },
});
