/*
 * Draws one entry of the coin history: a picture, the activity with its date, and the signed
 * amount with a coin. The entry's `type` sets the colours, while the sign comes from the number
 * itself.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { KcoinHistoryEntry } from '@/store/slices/loyalty';
import { FILTER_BY_EARNED } from '@/utils/constants';

type Props = { data: KcoinHistoryEntry; language?: Language };

export function CardPointHistory({ data: { activity, date, type, points, image }, language = 'id' }: Props) {
  // Earned entries are green with a coloured coin; any other type is red with a grey coin. The
  // amount's sign plays no part: 50 shows as +50, -50 keeps its own minus, and 0 reads +0.
  const isEarned = type === FILTER_BY_EARNED;
  return (
    <View testID="KcoinEntry" style={styles.card}>
      <Image contentIcon source={image ? { uri: image } : 'kv-point'} style={styles.picture} />
      <View style={styles.lines}>
        <Text translate={false} bold numberOfLines={1}>
          {activity[language]}
        </Text>
        <Text translate={false} caption md color={Color.grey75}>
          {date[language]}
        </Text>
      </View>
      <Text translate={false} bold color={isEarned ? Color.limeGreen100 : Color.red} style={styles.amount}>
        {points < 0 ? points : `+${points}`}
      </Text>
      <Image contentIcon source="kv-point" grayscale={!isEarned} style={styles.coin} />
    </View>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

/**
 * The text column takes the free width and the amount may not shrink, so a long activity name is
 * cut to one line before the figure is.
 */
const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xxxs,
    padding: moderateScale(12),
    borderRadius: moderateScale(12),
    backgroundColor: Color.white,
  },
  picture: { width: moderateScale(40), height: moderateScale(40), borderRadius: xs },
  lines: { flex: 1, gap: xxxs, marginLeft: xs },
  amount: { flexShrink: 0 },
  coin: { width: s, height: s },
});
