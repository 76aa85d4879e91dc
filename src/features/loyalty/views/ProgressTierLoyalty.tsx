/*
 * Draws a track with one marker per tier, filled up to the member's progress and hatched up to the
 * goal, with a bubble that tells how many coins are still to earn. Positions along the track are
 * in units of TIER_STEP, and the caller moves the whole track through position, in step with its
 * carousel. The window around it clips whatever lies outside.
 */
import { Animated, View } from 'react-native';
import { BubbleChat, Color, moderateScale, sheet, Text, width } from '@/components';
import type { LoyaltyTier } from '@/store/slices/loyalty';

type Props = {
  listTier: LoyaltyTier[];
  exp?: number;
  level?: number;
  /** The experience that the bubble counts towards. */
  endExp?: number;
  /** The fill and the hatched stretch, in percent of the track. */
  progress?: number;
  goal?: number;
  /**
   * Puts the bubble right at the goal instead of halfway towards it.
   */
  isExpReseted?: boolean;
  baseColorBar?: string;
  position: Animated.AnimatedInterpolation<number>;
  isGuestMode?: boolean;
};

/** From one marker to the next, and from one badge of the carousel to the next. */
export const TIER_STEP = moderateScale(150);

/**
 * The width of one stripe, which also sets how many are drawn.
 */
const STRIPE = moderateScale(9);
/**
 * Room kept between the bubble's centre and the screen's edge.
 */
const BUBBLE_ROOM = moderateScale(62);

export function ProgressTierLoyalty(props: Props) {
  const { listTier, exp = 0, level = 0, endExp = 0, progress = 0, goal = 25, baseColorBar = Color.grey25 } = props;
  // Four tiers make three steps; with one tier or none the length is 0.
  const length = TIER_STEP * Math.max(0, listTier.length - 1);
  // With steps of 150 and four tiers the track is 450 long, so a progress of 50 fills 225.
  const filled = (length * progress) / 100;
  const hatched = (length * goal) / 100;
  // The goal may lie beyond the screen's edge while the member's own level stands in its middle.
  const edge = TIER_STEP * Math.max(0, (level || 1) - 1) + width / 2 - BUBBLE_ROOM;
  // The bubble stands midway between the fill and the goal: a fill of 150 and a goal of 300 give
  // 225. A fill beyond the goal counts as the goal. The edge is the upper limit: at level 2, on a
  // screen 390 wide with steps of 150 and a room of 62, it is 150 + 195 - 62 = 283.
  const bubbleCentre = Math.min(edge, props.isExpReseted ? hatched : (Math.min(filled, hatched) + hatched) / 2);
  // Being at the last level isn't enough; the experience must also have reached that tier's
  // startCoin.
  const isAtTop = level >= listTier.length && exp >= (listTier.at(-1)?.startCoin ?? 0);

  // The fill is drawn over the hatching, so stripes show only between progress and goal. Two spare
  // stripes make up for their slant. A marker is coloured when the level is above its index, so
  // level 2 colours the first two. The coins in the bubble never drop below 0.
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.track, { width: length, transform: [{ translateX: props.position }] }]}>
        <View style={[styles.stretch, styles.hatching, { width: hatched }]}>
          {Array.from({ length: Math.round(hatched / STRIPE + 2) }, (_, at) => (
            <View key={at} style={[styles.stripe, at % 2 === 1 && styles.darkStripe]} />
          ))}
        </View>
        <View style={[styles.stretch, { width: filled, backgroundColor: baseColorBar }]} />
        {!props.isGuestMode && (
          <View testID="TierBubble" style={[styles.anchored, styles.bubble, { left: bubbleCentre }]}>
            {isAtTop ? (
              <BubbleChat isShowImage text="perkora.text.inMaxLv" />
            ) : (
              <BubbleChat text="perkora.text.earnMoreCoin" params={{ coin: Math.max(0, endExp - exp) }} />
            )}
          </View>
        )}
        {listTier.map((tier, at) => (
          <View key={at} style={[styles.anchored, styles.marker, { left: at * TIER_STEP }]}>
            <View style={styles.rim}>
              <View style={[styles.disc, level > at && { backgroundColor: baseColorBar }]}>
                <View style={styles.core} />
              </View>
            </View>
            <Text translate={false} caption sm color={Color.grey75}>{`Level ${tier.level}`}</Text>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const THICKNESS = moderateScale(10);
/**
 * An anchored box has this fixed width and is shifted left by half of it, so its left value means
 * its centre: at 300, a box 220 wide spans 190 to 410.
 */
const ANCHOR_ROOM = moderateScale(220);

/**
 * A radius as large as the diameter is more than a circle needs, and it keeps the shape round at
 * any scale.
 */
const circle = (diameter: number, backgroundColor: string) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(diameter),
    height: moderateScale(diameter),
    borderRadius: moderateScale(diameter),
    backgroundColor,
  }) as const;

/**
 * The window's paddings hold the bubble above the track and the labels below it; with less room,
 * its hidden overflow would cut them off.
 */
const styles = sheet({
  window: { overflow: 'hidden', paddingTop: moderateScale(40), paddingBottom: moderateScale(32) },
  track: { height: THICKNESS, borderRadius: THICKNESS / 2, backgroundColor: Color.grey20 },
  stretch: { position: 'absolute', height: THICKNESS, borderRadius: THICKNESS / 2 },
  hatching: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', backgroundColor: Color.grey75 },
  stripe: { width: STRIPE, height: moderateScale(30), backgroundColor: Color.grey75, transform: [{ rotate: '30deg' }] },
  darkStripe: { backgroundColor: Color.grey100 },
  anchored: { position: 'absolute', alignItems: 'center', width: ANCHOR_ROOM, marginLeft: -ANCHOR_ROOM / 2 },
  bubble: { bottom: moderateScale(20) },
  marker: { top: -moderateScale(7), gap: moderateScale(6) },
  rim: circle(24, Color.grey20),
  disc: circle(17, Color.grey17),
  core: circle(10, Color.white),
});
