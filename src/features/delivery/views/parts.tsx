import { View, type ViewProps } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { TextKey, TextParams } from '@/languages/types';
import { formatToRupiah } from '@/utils/numbers';
import { placeName } from '../address/records';

export function Panel({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.panel, style]} />;
}

export function Badge({ text, params, isWarm }: { text: TextKey; params?: TextParams; isWarm?: boolean }) {
  return (
    <View style={styles.badgeLine}>
      <View style={[styles.badge, isWarm && styles.warm]}>
        <Text caption sm bold color={Color.white} text={text} params={params} />
      </View>
    </View>
  );
}

export function CourierLogo({ icon, size = 40 }: { icon?: string; size?: number }) {
  const side = moderateScale(size);
  const style = { width: side, height: side };
  return icon ? (
    <Image source={{ uri: icon }} resizeMode="contain" style={style} />
  ) : (
    <Image contentIcon source="kv-courier" style={style} />
  );
}

type Offer = { title?: string; deliveryCost?: number; duration?: string };

export function CourierWords({ title, deliveryCost, duration }: Offer) {
  return (
    <View style={styles.words}>
      <Text translate={false}>
        <Text translate={false} bold>
          {title}
        </Text>
        {` (${formatToRupiah(deliveryCost ?? 0)})`}
      </Text>
      <Text translate={false} caption lg color={Color.grey75}>
        {duration}
      </Text>
    </View>
  );
}

export function PlaceWords({ address, lines }: { address: string; lines?: number }) {
  return (
    <View style={styles.words}>
      <Text translate={false} bold numberOfLines={lines}>
        {placeName(address)}
      </Text>
      <Text translate={false} caption lg color={Color.grey75} numberOfLines={lines}>
        {address}
      </Text>
    </View>
  );
}

/** The rounded ground of a search field. */
export function SearchPill({ style, ...props }: ViewProps) {
  return <Panel {...props} style={[styles.pill, style]} />;
}

const styles = sheet({
  panel: { borderRadius: moderateScale(12), backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  badgeLine: { flexDirection: 'row' },
  badge: {
    paddingVertical: moderateScale(3),
    paddingHorizontal: METRICS.gutter.xs,
    borderRadius: moderateScale(4),
    backgroundColor: Color.forestGreen100,
  },
  warm: { backgroundColor: Color.freshOrange100 },
  pill: {
    justifyContent: 'center',
    minHeight: moderateScale(48),
    paddingLeft: moderateScale(20),
    paddingRight: moderateScale(12),
    borderRadius: moderateScale(24),
  },
  words: { flex: 1, gap: moderateScale(2) },
});
