import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Loaded, METRICS, ScrollView, sheet, useInsets, type LoadState } from '@/components';

type Props = { name: string; load: LoadState; children: ReactNode };

/** The frame of a tab of the gift catalogue. */
export function GiftTab({ name, load, children }: Props) {
  const paddingBottom = useInsets().bottom + METRICS.gutter.m;
  return (
    <View testID={`screen-${name}`} style={styles.page}>
      <Loaded form="page" load={load}>
        {load.isEmpty
          ? undefined
          : () => (
              <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.list, { paddingBottom }]}>
                {children}
              </ScrollView>
            )}
      </Loaded>
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  list: { padding: METRICS.gutter.s },
});
