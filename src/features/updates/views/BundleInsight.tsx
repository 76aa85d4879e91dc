import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { BundleMap } from '@/store/catalogueRecords';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import { CardInsightLatest } from './CardInsightLatest';

type Props = {
  insightLatest?: readonly InsightLatestItem[];
  packagePromo?: BundleMap | null;
  containerStyle?: StyleProp<ViewStyle>;
  onPressCard?: (item: InsightLatestItem) => unknown;
};

export const BundleInsight = memo(function BundleInsight({ insightLatest = [], onPressCard, ...shared }: Props) {
  const cards = [...insightLatest].sort((a, b) => Number(a.order) - Number(b.order) || 0);
  return (
    <View>
      {cards.map((item, place) => (
        <CardInsightLatest
          key={item.id}
          {...shared}
          item={item}
          isLast={place === cards.length - 1}
          onPress={onPressCard}
        />
      ))}
    </View>
  );
});
