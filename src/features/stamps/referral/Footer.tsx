import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, useInsets } from '@/components';

/** The white card that holds a page's buttons in view. */
export function Footer({ children }: { children: ReactNode }) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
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
