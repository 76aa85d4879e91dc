/*
 * Wraps one tab's content in a vertical scroll pane as wide as the screen.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from '@/components/kit/ScrollView';
import { METRICS, sheet } from '@/components/theme';

export interface DoubleTabContentProps {
  children?: ReactNode;
  onScroll?: ScrollViewProps['onScroll'];
  scrollProps?: ScrollViewProps;
}

/**
 * scrollProps is spread last, so an onScroll or a style in it replaces the one set here instead of
 * joining it.
 */
export function DoubleTabContent({ children, onScroll, scrollProps }: DoubleTabContentProps) {
  return (
    <ScrollView
      style={styles.pane}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      {...scrollProps}
    >
      {children}
    </ScrollView>
  );
}

const styles = sheet({
  pane: { width: METRICS.screen.width, height: '100%' },
  content: { flexGrow: 1, paddingBottom: METRICS.screen.height / 10 },
});
