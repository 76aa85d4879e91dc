import type { ReactNode } from 'react';
import { View } from 'react-native';
import { METRICS, moderateScale, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

type Props = { testID: string; title: TextKey; action?: ReactNode; children: ReactNode };

export function Section({ testID, title, action, children }: Props) {
  return (
    <View testID={testID} style={styles.section}>
      <View style={styles.header}>
        <Text md bold role="heading" text={title} />
        {action}
      </View>
      {children}
    </View>
  );
}

const styles = sheet({
  section: { gap: moderateScale(12) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: METRICS.gutter.xs },
});
