import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useInsets } from '../controls/useInsets';
import { ScrollView } from '../kit/ScrollView';
import { METRICS, sheet } from '../theme';

/** Content with its buttons at the lower edge. They scroll along once the keyboard leaves too little room for both. */
export function FormPage({ children, buttons }: { children: ReactNode; buttons: ReactNode }) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom }]}>
      <View style={styles.content}>{children}</View>
      <View style={styles.buttons}>{buttons}</View>
    </ScrollView>
  );
}

const styles = sheet({
  page: { flexGrow: 1, paddingHorizontal: METRICS.gutter.m },
  content: { flexGrow: 1 },
  buttons: { gap: METRICS.gutter.xs, marginTop: METRICS.gutter.s },
});
