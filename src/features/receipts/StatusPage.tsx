import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Color,
  METRICS,
  moderateScale,
  ScrollView,
  sheet,
  StatusBarInk,
  useInsets,
  type ScrollViewProps,
} from '@/components';

type Props = {
  name: string;
  /** The ground of a page that has no header to reach under the status bar. */
  color?: string;
  footer: ReactNode;
  onScroll?: ScrollViewProps['onScroll'];
  children: ReactNode;
};

export const PAGE_MARGIN = moderateScale(20);

/** Below this a full header pushes a code, which is to be shown at a counter, under the buttons. */
export const isShortScreen = METRICS.window.height < moderateScale(740);

/** What scrolls, over the buttons that stay. */
export function StatusPage({ name, color, footer, onScroll, children }: Props) {
  const { top, bottom } = useInsets();
  return (
    <View
      testID={name}
      style={[
        styles.page,
        { backgroundColor: color ?? Color.white },
        { paddingTop: color ? top : 0, paddingBottom: bottom },
      ]}
    >
      {!!color && <StatusBarInk color={Color.white} />}
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <View style={[styles.footer, !color && styles.ruled]}>{footer}</View>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  footer: { gap: METRICS.gutter.xs, paddingHorizontal: PAGE_MARGIN, paddingVertical: moderateScale(12) },
  ruled: { borderTopWidth: 1, borderTopColor: Color.grey15 },
});
