import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import { toppingQuotaText, toppingValidityText } from '@/features/catalogue/displayTexts';
import { Card } from '@/features/catalogue/views/parts/Card';
import { layout } from '@/features/catalogue/views/parts/layout';
import { SelectMark } from '@/features/catalogue/views/parts/marks';
import { Price } from '@/features/catalogue/views/parts/Price';
import { hasArrived, type Awaiting } from '@/features/catalogue/views/parts/records';
import { Blurb } from '@/features/catalogue/views/parts/words';
import type { Language } from '@/languages/types';
import type { ProductId, ToppingItem } from '@/store/catalogueRecords';

type Props = {
  item?: Awaiting<ToppingItem>;
  lang?: Language;
  isSelected?: boolean;
  isDisable?: boolean;
  onPress?: (id: ProductId) => unknown;
};

export const CardAddonRoduz = memo(function CardAddonRoduz({
  item,
  lang = 'id',
  isSelected,
  isDisable,
  onPress,
}: Props) {
  const ground = {
    isPatterned: !isDisable,
    color: isDisable ? Color.grey15 : Color.white,
    style: styles.card,
    contentStyle: styles.content,
  };

  if (!hasArrived(item)) {
    return (
      <Card {...ground}>
        <Skeleton width="100%" height={PICTURE} style={styles.picture} />
        <Skeleton width={100} height={16} />
        <Skeleton width={70} height={14} />
        <View style={layout.footer}>
          <Skeleton width={70} height={18} />
          <Skeleton circle width={24} />
        </View>
      </Card>
    );
  }

  return (
    <Card
      {...ground}
      name={`RoduzToppingBtn${item.id}`}
      onPress={() => onPress?.(item.id)}
      disabled={isDisable}
      isSelected={isSelected && !isDisable}
    >
      <View style={styles.picture}>
        <Image source={{ uri: item.extraImage }} grayscale={isDisable} style={styles.art} />
        <Text translate={false} md bold center numberOfLines={1} color={Color.white} style={styles.quota}>
          {toppingQuotaText(item, lang)}
        </Text>
      </View>
      <Text translate={false} bold numberOfLines={1}>
        {item.title?.[lang]}
      </Text>
      <Blurb>{toppingValidityText(item, lang)}</Blurb>
      <View style={layout.footer}>
        <Price value={item.price} color={isDisable ? Color.grey75 : Color.black} />
        <SelectMark size={24} isSelected={isSelected} isDisabled={isDisable} />
      </View>
    </Card>
  );
});

const PICTURE = moderateScale(128);
const { xs, xxxs } = METRICS.gutter;

const styles = sheet({
  card: { width: PICTURE + 2 * xs, marginRight: xs },
  content: { gap: moderateScale(2), padding: xs },
  picture: { marginBottom: xxxs },
  art: { width: PICTURE, height: PICTURE, borderRadius: xs },
  quota: { position: 'absolute', left: xxxs, right: xxxs, bottom: xs },
});
