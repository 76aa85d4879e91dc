import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text, width } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { TextKey } from '@/languages/types';

type Props = { text?: TextKey | ''; card?: boolean };

export const CardNoTransaction = memo(function CardNoTransaction({ text = '', card }: Props) {
  if (card) {
    return (
      <Card radius={moderateScale(8)} contentStyle={styles.card}>
        <Image source="noTransactionIllustration" resizeMode="contain" style={styles.corner} />
        <Text bold center text={text} style={styles.cardText} />
      </Card>
    );
  }
  return (
    <View testID="NoTransaction" style={styles.block}>
      <Image source="noTransactionBg" imgWidth={width / 2} />
      <Text h3 center text="text.noTransactionTitle" style={styles.title} />
      <Text p center color={Color.grey75} text={text} />
    </View>
  );
});

const { xs, s, l, xl } = METRICS.gutter;
const SIDE = width * 0.4;

const styles = sheet({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: xs, padding: l },
  title: { marginTop: s },
  card: { minHeight: SIDE, justifyContent: 'center' },
  cardText: { width: '75%', padding: s, paddingRight: xl },
  corner: { position: 'absolute', right: -moderateScale(40), bottom: 0, width: SIDE, height: SIDE },
});
