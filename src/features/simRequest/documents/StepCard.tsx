import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Text, Theme } from '@/components';
import type { TextKey } from '@/languages/types';

type Props = { title: TextKey; step?: string; isComplete?: boolean; children: ReactNode };

export function StepCard({ title, step, isComplete, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        {!!step && (
          <View style={[styles.step, isComplete && styles.complete]}>
            <Text translate={false} caption lg bold color={isComplete ? Theme.light : Color.grey75}>
              {step}
            </Text>
          </View>
        )}
        <Text md bold role="heading" text={title} style={styles.title} />
      </View>
      {children}
    </View>
  );
}

const STEP = moderateScale(26);

const styles = sheet({
  card: {
    gap: moderateScale(12),
    padding: METRICS.gutter.s,
    borderRadius: moderateScale(16),
    backgroundColor: Theme.light,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  title: { flex: 1 },
  step: {
    width: STEP,
    height: STEP,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: STEP / 2,
    borderColor: Color.grey50,
  },
  complete: { borderColor: Theme.primary(), backgroundColor: Theme.primary() },
});
