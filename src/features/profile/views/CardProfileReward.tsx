import { View } from 'react-native';
import { Color, FONTS, Icon, Image, METRICS, scaledSize, sheet, Text, type GlyphName } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

type Props = {
  kCoin?: number;
  title?: string;
  level?: number;
  /** An address; for a guest the key of a picture. */
  badgePict?: string;
  /** Whether the card leads on. */
  isEnabled?: boolean;
  iconRight?: GlyphName;
  isGuest?: boolean;
  onPress?: (kCoin: number, title: string) => unknown;
};

export function CardProfileReward({ kCoin, title = '', level = 0, badgePict = '', isGuest, ...props }: Props) {
  const { isEnabled = true, iconRight = 'kv-arrow-right', onPress } = props;
  return (
    <Card name={`TearingImg${level}`} onPress={() => onPress?.(kCoin ?? 0, title)} contentStyle={styles.card}>
      <Image source={isGuest ? { key: badgePict } : { uri: badgePict }} resizeMode="contain" style={styles.badge} />
      <View style={styles.words}>
        {isGuest ? (
          <Text caption lg translate={false} color={Color.grey75}>
            Status K
          </Text>
        ) : (
          <Text caption lg color={Color.grey75} text="loyalty.header.member" />
        )}
        <Text translate={false} md bold>
          {title}
        </Text>
        <View style={styles.balance}>
          <Image contentIcon source="kv-point" style={styles.coin} />
          <Text translate={false} bold>
            {kCoin ?? '-'}
          </Text>
        </View>
      </View>
      {isEnabled && <Icon name={iconRight} size={FONTS.size.XXL} color={Color.grey75} />}
    </Card>
  );
}

const { xxxs, xs, s } = METRICS.gutter;

const styles = sheet({
  card: { flexDirection: 'row', alignItems: 'center', gap: s, paddingVertical: xs, paddingHorizontal: s },
  badge: scaledSize(73),
  words: { flex: 1, gap: xxxs },
  balance: { flexDirection: 'row', alignItems: 'center', gap: xxxs },
  coin: scaledSize(18),
});
