import { View } from 'react-native';
import { Color, METRICS, moderateScale, sheet, Text } from '@/components';
import { RewardFact, RewardPicture, Rule } from '@/features/loyalty/rewardPage/parts';

type Props = { title?: string; validity?: string; image?: string; usedAt?: string };

export function CardRewardAdsora({ title = '', validity = '', image = '', usedAt }: Props) {
  return (
    <View testID="CardRewardAdsora" style={styles.card}>
      <RewardPicture image={image} isGrey={!!usedAt} note="myReward.title.redeemed" style={styles.picture} />
      {/* iOS dashes a border only when it runs all the way round. */}
      <View style={styles.tear}>
        <View style={styles.dashes} />
      </View>
      <Text translate={false} md bold>
        {title}
      </Text>
      <Rule />
      <RewardFact label="loyalty.adsora.validity">{validity}</RewardFact>
      {!!usedAt && <Text bold text="reward.voucher.redeemed" params={{ expiredDate: usedAt }} />}
    </View>
  );
}

const { s } = METRICS.gutter;

const styles = sheet({
  card: {
    gap: moderateScale(12),
    padding: s,
    borderRadius: s,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(4),
  },
  picture: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: moderateScale(310),
    aspectRatio: 310 / 270,
    borderRadius: 10,
  },
  tear: { height: 1, marginHorizontal: -s, overflow: 'hidden' },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: Color.grey50 },
});
