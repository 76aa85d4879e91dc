import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, useBottomClearance } from '@/components';

/** The white card that holds a page's buttons in view. */
export function Footer({ children }: { children: ReactNode }) {
  const paddingBottom = useBottomClearance(20) + METRICS.gutter.s;
  return <View style={[styles.card, { paddingBottom }]}>{children}</View>;
}

const { s, m } = METRICS.gutter;

const styles = sheet({
  card: {
    gap: moderateScale(12),
    paddingTop: s,
    paddingHorizontal: m,
    borderTopLeftRadius: m,
    borderTopRightRadius: m,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(8),
  },
});
