import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, METRICS, sheet, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';

const Words = ({ children }: { children: ReactNode }) => (
  <Text caption lg translate={false} color={Color.grey75}>
    {children}
  </Text>
);

type Props = { amount: number; isCompleted: boolean };

export function RatingNote({ amount, isCompleted, hasEarned }: Props & { hasEarned: boolean }) {
  if (!(amount > 0)) return null;
  return (
    <View testID="ComicRatingStamps" style={[styles.note, styles.centred]}>
      <Words>{hasEarned ? 'Kamu sudah dapat' : 'Beri rating untuk dapat'}</Words>
      <AmountKstamp kStamp={amount} isExpired={isCompleted || hasEarned} />
      {hasEarned && <Words>karena beri rating komik ini</Words>}
    </View>
  );
}

export function ReadingNote({ amount, isCompleted }: Props) {
  if (!(amount > 0)) return null;
  return (
    <View testID="ComicReadingStamps" style={styles.note}>
      <Words>Baca satu episode dapat</Words>
      <AmountKstamp kStamp={amount} isExpired={isCompleted} />
    </View>
  );
}

const styles = sheet({
  note: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: METRICS.gutter.xxs },
  centred: { justifyContent: 'center' },
});
