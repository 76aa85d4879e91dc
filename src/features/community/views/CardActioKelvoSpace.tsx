import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { SpaceBanner } from '@/store/slices/kelvospace';
import type { OnPressItem } from '../hub/items';
import { cardLook } from './cardLook';

type Props = {
  data?: SpaceBanner;
  isLoading?: boolean;
  lang?: Language;
  type?: 'banner' | 'idea-banner';
  onPress?: OnPressItem;
};

const HEIGHT = moderateScale(100);

export function CardActioKelvoSpace({ data, isLoading = false, lang = 'id', type = 'banner', onPress }: Props) {
  if (!data) {
    return (
      isLoading && (
        <View style={[cardLook.card, cardLook.wide, styles.card]}>
          <Skeleton width={HEIGHT} height={HEIGHT} radius={0} />
        </View>
      )
    );
  }
  const ground = { backgroundColor: data.bgColor || Color.skyBlue100 };
  const ink = data.fontColor || Color.white;

  return (
    <Pressable
      name={`Space-${type}`}
      onPress={() => onPress?.(data, type)}
      style={({ pressed }) => [cardLook.card, cardLook.wide, styles.card, ground, pressed && cardLook.pressed]}
    >
      <Image source={{ uri: data.image }} imgHeight={HEIGHT} style={styles.picture} />
      <Text bold translate={false} numberOfLines={2} color={ink} style={styles.title}>
        {data.title[lang]}
      </Text>
      <Icon name="kv-arrow-right" color={ink} />
    </Pressable>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxxs, marginTop: gutter.m, paddingRight: gutter.xs },
  picture: { maxWidth: '45%' },
  title: { flex: 1, fontSize: moderateScale(15), lineHeight: moderateScale(21) },
});
