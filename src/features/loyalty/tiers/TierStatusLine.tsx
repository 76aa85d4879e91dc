import { View } from 'react-native';
import { Image, moderateScale, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { LoyaltyProfile, LoyaltyTier } from '@/store/slices/loyalty';
import { tierStatus } from './rules';

type Props = { member: LoyaltyProfile; tier: LoyaltyTier; language: Language };

export function TierStatusLine({ member, tier, language }: Props) {
  const status = tierStatus(member, tier);
  if (status.missing === undefined) return <Text center text={status.text} />;
  return (
    <Text translate={false} center style={styles.line}>
      <Text text="perkora.text.earn" />
      <View style={styles.lowered}>
        <Image contentIcon source="kv-point" style={styles.coin} />
      </View>
      <Text translate={false} bold>{` ${status.missing} kCoin`}</Text>
      <Text text={status.text} params={{ title: tier.title[language] ?? '' }} />
    </Text>
  );
}

const coin = { width: moderateScale(14), height: moderateScale(14) };

const styles = sheet({
  line: { lineHeight: moderateScale(20) },
  lowered: { ...coin, transform: [{ translateY: moderateScale(2) }] },
  coin,
});
