import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button, Color, FailureNotice, METRICS, ScrollView, sheet, useBottomClearance } from '@/components';

type Props = { name: string; load: { hasFailed: boolean; data?: unknown; reload: () => void }; children: ReactNode };

/** The frame of a tab of the gift catalogue. */
export function GiftTab({ name, load, children }: Props) {
  const paddingBottom = useBottomClearance(10) + METRICS.gutter.m;
  return (
    <View testID={`screen-${name}`} style={styles.page}>
      {load.hasFailed && load.data === undefined ? (
        <FailureNotice testID="GiftsFailed">
          <Button title="popup.button.tryAgain" onPress={load.reload} />
        </FailureNotice>
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.list, { paddingBottom }]}>
          {children}
        </ScrollView>
      )}
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  list: { padding: METRICS.gutter.s },
});
