/*
 * Celebrates a finished mission. Nothing is drawn until the sound is ready; then an animation
 * plays over a veil, and after it the popup either closes or, if missionCardOf gave a card, shows
 * that card with the total and two buttons. phase moves one way, from lottie through ended to
 * completed. The player's own end and a timer both lead to endAnimation, so the popup goes on even
 * if the player stays silent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, ScrollView, sheet, Text, useTimeout, width } from '@/components';
import { OneShotAnimation, useReducedMotion } from '@/libraries';
import type { MissionPopup } from '@/store/slices/kstamp';
import { CATEGORY_MISSION_MIXTAPE } from '@/utils/constants';
import { numberWithSeparator } from '@/utils/numbers';
import { lottieAnimations } from '../missionMedia';
import { missionCardOf } from '../rules';
import { useMissionSound } from '../useMissionSound';
import { AmountKstamp } from './AmountKstamp';

type Props = { popup: MissionPopup; onPressClose: () => unknown; onPressRedeem: () => unknown };

/**
 * Used in place of the longest play when motion is reduced.
 */
const STILL_MS = 1500;
/** For a player that never reports its end. */
const LONGEST_PLAY_MS = 4000;
/**
 * The animation's last picture stays this long before the card replaces it.
 */
const CARD_DELAY_MS = 500;

/**
 * The pictures and texts are looked up by the card's name, so a new kind of card needs an image
 * and a title and desc text under that name. "complete" is the exception and has an image name of
 * its own.
 */
function MissionDone({ card, popup, ...props }: Props & { card: NonNullable<ReturnType<typeof missionCardOf>> }) {
  return (
    <View style={styles.dimmed}>
      <View testID="MissionDone" style={styles.card}>
        <ScrollView bounces={false}>
          <Image source="img-kstamp-bg-mission" style={styles.ground} />
          <Image
            source={card === 'complete' ? 'img-kstamp-all-mission' : `img-kstamp-${card}-mission`}
            resizeMode="contain"
            style={styles.badge}
          />
          <View style={styles.words}>
            <Text md bold center role="heading" text={`kStamp.popup_mission.${card}.title`} />
            <Text caption lg center color={Color.grey75} text={`kStamp.popup_mission.${card}.desc`} />
            <View style={styles.total}>
              <Text bold text="kStamp.popup_mission.total_kstamp" />
              <AmountKstamp isTotal kStamp={numberWithSeparator(popup.totalStamp ?? 0)} />
            </View>
          </View>
        </ScrollView>
        <View style={styles.words}>
          <Button
            small
            name="MissionRedeemBtn"
            title="kStamp.popup_mission.button.redeem"
            onPress={() => props.onPressRedeem()}
          />
          <Button
            small
            transparent
            name="MissionCloseBtn"
            title="kStamp.popup_mission.button.close"
            onPress={() => props.onPressClose()}
          />
        </View>
      </View>
    </View>
  );
}

export function PopupMissionKstamp(props: Props) {
  const { popup } = props;
  const card = missionCardOf(popup);
  // The mixtape category goes without sound. A popup without a selected mission is not mixtape and
  // so asks for it.
  const soundReady = useMissionSound(popup.selectedMission?.category !== CATEGORY_MISSION_MIXTAPE);
  const [phase, setPhase] = useState<'lottie' | 'ended' | 'completed'>('lottie');

  function endAnimation() {
    // Player and timer may both report the end. The later one stops here; otherwise it would close
    // the popup twice or send a card already on show back to ended.
    if (phase !== 'lottie') return;
    setPhase('ended');
    if (!card) props.onPressClose();
  }
  // The clock starts once the sound is ready, so time spent loading does not shorten the play.
  useTimeout(endAnimation, useReducedMotion() ? STILL_MS : LONGEST_PLAY_MS, { enabled: soundReady });
  // With a card, the slowest path is 4000 + 500 = 4500 ms from the sound being ready.
  useTimeout(() => setPhase('completed'), CARD_DELAY_MS, { enabled: phase === 'ended' });

  // Has to stay below the hooks, which must run in the same order on each render.
  if (!soundReady) return null;
  if (card && phase === 'completed') return <MissionDone card={card} {...props} />;
  return (
    <View testID="MissionAnimation" accessible aria-label={`+${popup.amountStamp ?? 10} kStamp`} style={styles.veil}>
      <OneShotAnimation
        animation={lottieAnimations[popup.amountStamp === 20 ? 'lottie-kstamp-20' : 'lottie-kstamp-10']}
        onEnd={endAnimation}
        style={styles.animation}
      />
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;
const CARD_WIDTH = width - 2 * m;
/**
 * The badge is pulled up by 0.88 of its height: of 200, 176 lie over the ground picture and 24
 * hang below it.
 */
const BADGE = moderateScale(200);

/**
 * The animation is upright 9 to 16: a width of 360 gives a height of 640.
 */
const styles = sheet({
  veil: { flex: 1, justifyContent: 'flex-end', backgroundColor: Color.transparent70, pointerEvents: 'auto' },
  animation: { width, height: width / 0.5625 },
  dimmed: {
    flex: 1,
    justifyContent: 'center',
    padding: m,
    backgroundColor: Color.darkTransparent50,
    pointerEvents: 'auto',
  },
  card: { flexShrink: 1, paddingBottom: s, overflow: 'hidden', borderRadius: s, backgroundColor: Color.white },
  ground: { width: CARD_WIDTH, height: CARD_WIDTH / 1.5 },
  badge: { alignSelf: 'center', width: BADGE, height: BADGE, marginTop: -0.88 * BADGE },
  words: { gap: xs, paddingTop: xs, paddingHorizontal: s },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: xs, marginVertical: xs },
});
