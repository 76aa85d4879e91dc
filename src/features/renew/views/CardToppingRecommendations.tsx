import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text, width } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { ToppingGroupSelection } from '@/features/catalogue/views/parts/toppingSelection';
import type { Language } from '@/languages/types';
import type { ToppingRecommendation } from '@/store/catalogueRecords';

type Props = {
  data?: ToppingRecommendation | null;
  activeLanguage?: Language;
  onSelect?: (selection: ToppingGroupSelection) => unknown;
};

export const CardToppingRecommendations = memo(function CardToppingRecommendations(props: Props) {
  const { data, activeLanguage = 'id', onSelect } = props;
  if (!data) return null;

  const { category, toppingName, toppingIcon } = data;
  return (
    <Card
      name={`ToppingRecommended${data.id}`}
      onPress={() => onSelect?.({ name: category, title: toppingName, image: toppingIcon, isRecommendation: true })}
      color={data.backgroundColor || Color.skyBlue125}
      radius={moderateScale(7)}
      style={styles.chip}
      contentStyle={styles.content}
    >
      <Image source={{ uri: data.image }} resizeMode="contain" style={styles.picture} />
      <Text translate={false} bold color={Color.white}>
        {data.title?.[activeLanguage]}
      </Text>
      <Text translate={false} caption md bold color={Color.transparent75}>
        {data.hastag}
      </Text>
      <View style={styles.topping}>
        <Image source={{ uri: toppingIcon }} style={styles.icon} />
        <Text translate={false} caption lg bold numberOfLines={1} color={Color.white}>
          {toppingName}
        </Text>
      </View>
    </Card>
  );
});

const { xxs, xxxs } = METRICS.gutter;

const styles = sheet({
  chip: { width: 0.41 * width, minHeight: 0.41 * width },
  content: { gap: moderateScale(2), padding: moderateScale(10) },
  // Above the topping's name, which would otherwise run across it.
  picture: { position: 'absolute', right: 0, bottom: moderateScale(28), width: 0.3 * width, height: 0.155 * width },
  topping: { flexDirection: 'row', alignItems: 'center', gap: xxs, marginTop: 'auto', paddingTop: 0.12 * width },
  icon: { width: moderateScale(20), height: moderateScale(20), borderRadius: xxxs },
});
