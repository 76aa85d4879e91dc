import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, sheet, useBottomClearance } from '@/components';

export function PageFooter({ children }: { children: ReactNode }) {
  const paddingBottom = useBottomClearance(10) + METRICS.gutter.s;
  return <View style={[styles.footer, { paddingBottom }]}>{children}</View>;
}

const styles = sheet({
  footer: { padding: METRICS.gutter.s, borderTopWidth: 1, borderTopColor: Color.grey15, backgroundColor: Color.white },
});
