/*
 * Tells how many coins separate the member from the tier in view, or shows a plain sentence when
 * `tierStatus` returns no `missing`.
 */
import { View } from 'react-native';
import { Image, moderateScale, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { LoyaltyProfile, LoyaltyTier } from '@/store/slices/loyalty';
import { tierStatus } from './rules';

type Props = { member: LoyaltyProfile; tier: LoyaltyTier; language: Language };

export function TierStatusLine({ member, tier, language }: Props) {
  const status = tierStatus(member, tier);
  // Compare with undefined, not for falsiness: a tier above the member's level can have `missing`
  // 0 and still needs the row. With exp 300 and a tier starting at 1000, the row reads 700 kCoin.
  if (status.missing === undefined) return <Text center text={status.text} />;
  return (
    <View style={styles.line}>
      <Text text="perkora.text.earn" />
      <Image contentIcon source="kv-point" style={styles.coin} />
      <Text translate={false} bold>{` ${status.missing} kCoin`}</Text>
      <Text center text={status.text} params={{ title: tier.title[language] ?? '' }} />
    </View>
  );
}

const styles = sheet({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', rowGap: 2 },
  coin: { width: moderateScale(16), height: moderateScale(16) },
});
