import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import type { LbpCampaign, LbpCampaignGroup } from '@/store/slices/lbo';
import { CardLBP } from './CardLBP';

type Props = { data?: readonly LbpCampaignGroup[]; onPress?: (campaign: LbpCampaign) => unknown };

export const LBPPackageList = memo(function LBPPackageList({ data = [], onPress }: Props) {
  if (data.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text md bold role="heading" text="lbp.text.promoInYourCity" />
      <View style={styles.note}>
        <Image source="kv-info-circle" style={styles.icon} />
        <Text caption lg text="lbp.text.canBuyInCity" style={styles.words} />
      </View>
      {data.map(({ location, campaignList }, place) => (
        <CardLBP
          key={place}
          isMultiple
          name={`LbpPromotions-${place}`}
          location={location}
          dataList={campaignList}
          onPress={onPress}
        />
      ))}
    </View>
  );
});

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  section: { gap: moderateScale(12), marginTop: m },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: xs,
    padding: xs,
    paddingRight: s,
    borderRadius: moderateScale(10),
    backgroundColor: Color.skyBlue25,
  },
  icon: { width: moderateScale(30), height: moderateScale(30) },
  words: { flex: 1 },
});
