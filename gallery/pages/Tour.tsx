/*
 * Runs guided tours over elements on this page and reports how the last one stopped. Each
 * controller pairs a tour key with a list of steps, and the Coachmark wrappers register elements
 * under names that the steps can refer to. Three triggers start the tours: one with its targets
 * here, one with a target missing and one with none. Stop events from all three emitters end up in
 * the same outcome text.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Image } from '@/components/controls/Image';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { Coachmark, CoachmarkPosition, useCoachmarkController } from '@/components/organisms/coachmark';
import * as steps from '@/components/organisms/coachmark/coachmarkSteps';
import { Color, sheet } from '@/components/theme';
import { useLanguage } from '@/store/hooks';
import { Specimen } from '../Specimen';
import { Triggers } from '../Triggers';

/**
 * Takes a single string, so a number has to be converted by the caller, as the stamp count is.
 */
function Words({ children, color }: { children: string; color?: string }) {
  return (
    <Text translate={false} bold color={color}>
      {children}
    </Text>
  );
}

/**
 * The names given to the Coachmarks must match those in the step lists; renaming one here turns
 * its step into a missing one.
 */
export function Tour() {
  const language = useLanguage();
  const [outcome, setOutcome] = useState('none yet');
  const [stamps, setStamps] = useState(120);
  const updates = useCoachmarkController('coachmark_guest_updates', steps.getStepsGuestUpdates(language, 1));
  const stamp = useCoachmarkController('coachmark_ktainment_kstamp', steps.getStepsKStamp(language));
  const absent = useCoachmarkController('coachmark_guest_ktainment', steps.getStepsGuestKtainment(language));

  // Subscribes to the three emitters and removes the listeners when one of them changes or the
  // page goes away. Without the cleanup, each new subscription would add another report per stop.
  useEffect(() => {
    const emitters = [updates.eventEmitter, stamp.eventEmitter, absent.eventEmitter];
    // A stop normally carries the tour's key, so the title reads "Last stop:
    // coachmark_guest_updates"; an empty key reads "not seen". The function is created once per
    // effect run because off must receive the same reference that on was given.
    const report = (tourKey: string) => setOutcome(tourKey || 'not seen');
    emitters.forEach(emitter => emitter?.on('stop', report));
    return () => emitters.forEach(emitter => emitter?.off('stop', report));
  }, [updates.eventEmitter, stamp.eventEmitter, absent.eventEmitter]);

  // The promo element sits in two nested Coachmarks and so answers to two step names. The stamp
  // row remains a working button, and its count shows whether a press reached it while a tour was
  // running.
  return (
    <>
      <View style={styles.header}>
        <Coachmark name="guest_updates_welcome" contentContainerStyle={styles.welcome}>
          <View testID="welcome">
            <Words color={Color.white}>Halo, Tamu</Words>
            <Text translate={false} caption md underline color={Color.white}>
              Daftar sekarang
            </Text>
          </View>
        </Coachmark>
        <Coachmark name="guest_updates_menu">
          <View testID="menu" style={styles.tabs}>
            {['K-plan', 'Updates', 'K-tainment'].map(title => (
              <Words key={title} color={Color.white}>
                {title}
              </Words>
            ))}
          </View>
        </Coachmark>
      </View>
      <Triggers
        title={`Last stop: ${outcome}`}
        actions={{ updates: updates.start, 'missing step': stamp.start, 'all missing': absent.start }}
      />
      <Coachmark
        name="guest_updates_promo"
        toolTipPosition={CoachmarkPosition.BOTTOM}
        contentContainerStyle={styles.inset}
      >
        <Coachmark name="card_menu">
          <View testID="promo" style={styles.promo}>
            <Image source="img-send-gift" imgHeight={96} />
            <Words>Kirim kado kuota</Words>
          </View>
        </Coachmark>
      </Coachmark>
      <Specimen title="The second step of this tour has no element">
        <Coachmark name="kstamp_amount">
          <Pressable name="stamps" onPress={() => setStamps(stamps + 1)} style={styles.stamps}>
            <Words>kStamp</Words>
            <Words>{String(stamps)}</Words>
          </Pressable>
        </Coachmark>
      </Specimen>
      <View style={styles.roomToScroll} />
    </>
  );
}

/**
 * The empty block at the end makes the page long enough to scroll, so a target can be brought into
 * place.
 */
const styles = sheet({
  header: { gap: 20, marginTop: -16, paddingVertical: 16, backgroundColor: Color.skyBlue100 },
  welcome: { alignSelf: 'flex-start', marginLeft: 24 },
  tabs: { flexDirection: 'row', justifyContent: 'space-around' },
  inset: { marginHorizontal: 16 },
  promo: { alignItems: 'center', gap: 8, padding: 12, borderRadius: 12, backgroundColor: Color.white },
  stamps: { flexDirection: 'row', justifyContent: 'space-between' },
  roomToScroll: { height: 400 },
});
