import { Animated, View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text, width } from '@/components';
import { addressOrKey } from '@/features/web/contentPictures';
import type { Language } from '@/languages/types';
import type { LoyaltyTier } from '@/store/slices/loyalty';
import { TIER_STEP } from '../views/ProgressTierLoyalty';

type Props = {
  tiers: LoyaltyTier[];
  ownLevel: number;
  index: number;
  selected?: LoyaltyTier;
  language: Language;
  offset: Animated.Value;
  onChoose: (index: number) => unknown;
};

function lookAt(offset: Animated.Value, at: number) {
  const inputRange = [at - 1, at, at + 1].map(place => place * TIER_STEP);
  const between = (aside: number, inFocus: number) =>
    offset.interpolate({ inputRange, outputRange: [aside, inFocus, aside], extrapolate: 'clamp' });
  return {
    opacity: between(0.5, 1),
    transform: [{ translateY: between(-moderateScale(14), 0) }, { scale: between(72 / 96, 1) }],
  };
}

function Arrow({ side, onPress }: { side: 'left' | 'right'; onPress?: () => unknown }) {
  if (!onPress) return <View style={styles.arrow} />;
  return (
    <Pressable
      name={side === 'left' ? 'TierPrev' : 'TierNext'}
      spoken={side === 'left' ? 'spoken.previous' : 'spoken.next'}
      onPress={onPress}
    >
      <Image source={`img-arrow-${side}-tier`} resizeMode="contain" style={styles.arrow} />
    </Pressable>
  );
}

export function TierBadges({ tiers, ownLevel, index, selected, language, offset, onChoose }: Props) {
  const start = (width - TIER_STEP) / 2;
  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: [start, start - 1] });

  return (
    <>
      {tiers.length === 0 ? (
        <View style={[styles.row, styles.waiting]}>
          {[0, 1, 2].map(at => (
            <Skeleton key={at} width={moderateScale(87)} height={moderateScale(100)} />
          ))}
        </View>
      ) : (
        <Animated.View style={[styles.row, { width: tiers.length * TIER_STEP, transform: [{ translateX }] }]}>
          {tiers.map((tier, at) => (
            <Pressable
              key={at}
              testID={`TierBadge${tier.level}`}
              accessibilityLabel={tier.title[language]}
              aria-selected={tier === selected}
              // A browser would scroll the clipped row to a focused badge. The arrows serve the keyboard.
              tabIndex={-1}
              hitSlop={0}
              onPress={() => onChoose(at)}
              style={styles.slot}
            >
              <Animated.View style={lookAt(offset, at)}>
                <Image
                  source={addressOrKey(tier.level <= ownLevel ? tier.imageFullcolor : tier.imageGreyscale)}
                  resizeMode="contain"
                  style={styles.badge}
                />
              </Animated.View>
            </Pressable>
          ))}
        </Animated.View>
      )}
      <View style={styles.header}>
        <Arrow side="left" onPress={index > 0 && tiers.length > 0 ? () => onChoose(index - 1) : undefined} />
        {selected && (
          <View style={[styles.name, { backgroundColor: selected.progressBarColor }]}>
            <Text testID="TierTitle" translate={false} md bold center role="heading" color={Color.white}>
              {selected.title[language]}
            </Text>
          </View>
        )}
        <Arrow side="right" onPress={index < tiers.length - 1 ? () => onChoose(index + 1) : undefined} />
      </View>
    </>
  );
}

const { xs, s } = METRICS.gutter;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', height: moderateScale(120) },
  waiting: { justifyContent: 'space-evenly', opacity: 0.5 },
  slot: { alignItems: 'center', width: TIER_STEP },
  badge: { width: moderateScale(96), height: moderateScale(96) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: xs,
    minHeight: moderateScale(40),
    marginHorizontal: s,
    marginBottom: s,
  },
  arrow: { width: moderateScale(32), height: moderateScale(32) },
  name: { flexShrink: 1, paddingHorizontal: s, paddingVertical: xs, borderRadius: moderateScale(20) },
});
