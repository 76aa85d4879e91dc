import { View } from 'react-native';
import { Color, Image, moderateScale, sheet, Text } from '@/components';
import { formatToRupiah } from '@/utils/numbers';
import { placeName } from '../address/records';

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

const styles = sheet({
  words: { flex: 1, gap: moderateScale(2) },
});
