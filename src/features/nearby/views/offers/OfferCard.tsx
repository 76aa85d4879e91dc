import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { PillMark, SelectMark } from '@/features/catalogue/views/parts/marks';
import type { LboCampaign } from '@/store/catalogueRecords';
import { PlaceLine } from './PlaceLine';

type Props = {
  name: string;
  offer: LboCampaign;
  control?: 'toggle' | 'choose';
  controlName?: string;
  isSelected?: boolean;
  onPress: () => unknown;
};

export function OfferCard({ name, offer, control, controlName, isSelected, onPress }: Props) {
  return (
    <Card name={name} isSelected={isSelected} onPress={onPress} style={styles.card}>
      <Image source={{ uri: offer.campaignImage }} style={styles.picture} />
      <View style={styles.body}>
        <View style={styles.words}>
          <Text bold md translate={false} numberOfLines={1}>
            {offer.campaignName}
          </Text>
          <PlaceLine icon="kv-pin-alt" place={offer.campaignLocation ?? ''} />
          <Text caption lg translate={false} numberOfLines={1} color={Color.grey75}>
            {offer.campaignDescription}
          </Text>
        </View>
        {control && (
          <View testID={controlName}>
            {control === 'toggle' ? (
              <SelectMark size={32} isSelected={isSelected} />
            ) : (
              <PillMark title="button.choose" />
            )}
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = sheet({
  card: { width: METRICS.screen.width - METRICS.gutter.xxl - moderateScale(2) },
  picture: { width: '100%', aspectRatio: 109 / 49, backgroundColor: Color.grey25 },
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: METRICS.gutter.xs, padding: moderateScale(12) },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
});
