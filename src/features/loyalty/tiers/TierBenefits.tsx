/*
 * Lays the benefit cards of the tiers side by side as screen-wide pages and slides that row with
 * the carousel's shared `offset`. The row is moved by a transform alone, so a drag shifts it
 * without a render, while `index` just decides which page assistive technology may read.
 */
import { Animated, View } from 'react-native';
import { METRICS, sheet, Text, width } from '@/components';
import type { LoyaltyTier } from '@/store/slices/loyalty';
import { CardBenefit } from '../views/CardBenefit';
import { TIER_STEP } from '../views/ProgressTierLoyalty';

type Props = { tiers: LoyaltyTier[]; index: number; unlockedUpTo: number; offset: Animated.Value };

export function TierBenefits({ tiers, index, unlockedUpTo, offset }: Props) {
  // One step of the carousel moves the row by one screen: an offset of 2 * TIER_STEP gives -2 *
  // width. Interpolation extends past its input range, so two points serve any number of tiers.
  const translateX = offset.interpolate({ inputRange: [0, TIER_STEP], outputRange: [0, -width] });
  return (
    <View style={styles.window}>
      <Text md bold role="heading" text="loyalty.text.benefit" style={styles.heading} />
      <Animated.View style={[styles.pages, { width: width * tiers.length, transform: [{ translateX }] }]}>
        {tiers.map((tier, at) => (
          <View key={at} testID={`TierBenefits${tier.level}`} aria-hidden={at !== index} style={styles.page}>
            {tier.benefit.map(({ title, desc, image }, place) => (
              <CardBenefit
                key={place}
                title={title}
                desc={desc}
                icon={image}
                bgColor={tier.backgroundColor}
                isLocked={!(tier.level <= unlockedUpTo)}
              />
            ))}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  window: { overflow: 'hidden' },
  heading: { margin: s, marginTop: xs, marginBottom: xs },
  pages: { flexDirection: 'row' },
  page: { width, gap: xs, paddingHorizontal: s },
});
