import { memo } from 'react';
import { View } from 'react-native';
import { Icon, Image, METRICS, moderateScale, sheet, Skeleton, Text, Theme } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { Language } from '@/languages/types';
import type { CampaignItem } from '@/store/slices/campaign';

type Props = {
  lang?: Language;
  data?: CampaignItem | null;
  isLoading?: boolean;
  onPress?: (campaign: CampaignItem) => unknown;
};

export const CardCampaignList = memo(function CardCampaignList({ lang = 'id', data, isLoading, onPress }: Props) {
  if (!data || isLoading) return <Skeleton width={WIDTH} height={moderateScale(96)} />;

  const color = data.contentColor ?? Theme.dark;
  return (
    <Card
      name={`Campaign-${data.analyticEvent}`}
      color={data.backgroundColor ?? Theme.light}
      onPress={() => onPress?.(data)}
      contentStyle={styles.row}
    >
      <Image source={data.imageThumbnail} style={styles.picture} />
      <View style={styles.words}>
        <Text bold translate={false} numberOfLines={2} color={color}>
          {data.name[lang]}
        </Text>
        <Text caption lg translate={false} numberOfLines={2} color={color}>
          {data.subtitle[lang]}
        </Text>
      </View>
      <Icon name="kv-arrow-right" size={moderateScale(20)} color={color} />
    </Card>
  );
});

const HEIGHT = moderateScale(103);
const { xxxs, s, m } = METRICS.gutter;
const WIDTH = METRICS.screen.width - 2 * m;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), paddingRight: s },
  picture: { width: HEIGHT, height: HEIGHT },
  words: { flex: 1, gap: xxxs },
});
