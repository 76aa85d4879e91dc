/*
 * Shows the numbered conditions for removing an account and asks for agreement before the removal
 * can be confirmed. The tick is the only state: it enables the button and is dropped whenever the
 * sheet is hidden, so each opening starts unticked. Closing and confirming are both left to the
 * caller, who also controls the visibility.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  BottomSheet,
  Button,
  Checkbox,
  Color,
  FONTS,
  height,
  Icon,
  METRICS,
  moderateScale,
  Overlay,
  Pressable,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import { Analytic } from '@/analytics/Analytic';

/**
 * Each number is the list key, the printed numeral and the end of a text key: 3 prints "3." and
 * reads ubindAccount.unbindList.desc3. A further condition needs both an entry here and a text
 * with that number. `as const` keeps the literal types, so the built key isn't widened to any
 * number.
 */
const conditions = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

type Props = { visible: boolean; onClose: () => void; onConfirm: () => void };

export function UnbindConditions({ visible, onClose, onConfirm }: Props) {
  const [isAgreed, setIsAgreed] = useState(false);
  // Set during rendering, so React renders again before showing anything, and no ticked box is
  // left over for the next opening. The test for isAgreed is what ends this: on the repeated
  // render it is false and no further update is made.
  if (isAgreed && !visible) setIsAgreed(false);

  function toggleAgreement() {
    // Reads the state before the change, so the event is sent when the box gets ticked and not
    // when the tick is taken away. Ticking it again sends it again.
    if (!isAgreed) Analytic.onClickAcceptTnCDeleteAccount();
    setIsAgreed(!isAgreed);
  }

  // The agreement and the button stand outside the ScrollView, so they stay in view however far
  // the conditions are scrolled.
  return (
    <Overlay visible={visible} placement="bottom" animation="fade" testID="UnbindConditions" onRequestClose={onClose}>
      <BottomSheet>
        <View style={styles.head}>
          <View style={styles.titles}>
            <Text caption md color={Color.grey75} text="ubindAccount.unbindList.removeAccount" />
            <Text lg bold role="heading" text="ubindAccount.unbindList.info" />
          </View>
          <Icon name="kv-close" objectId="CloseConditions" size={FONTS.size.XXL} onPress={onClose} />
        </View>

        <ScrollView style={styles.list} contentContainerStyle={styles.conditions}>
          {conditions.map(number => (
            <View key={number} style={styles.condition}>
              <Text translate={false} bold style={styles.number}>{`${number}.`}</Text>
              <Text color={Color.grey100} text={`ubindAccount.unbindList.desc${number}`} style={styles.wording} />
            </View>
          ))}
        </ScrollView>

        <View style={styles.foot}>
          <Pressable onPress={toggleAgreement} style={styles.agreement}>
            <Checkbox isChecked={isAgreed} />
            <Text text="ubindAccount.unbindList.confirm" />
          </Pressable>
          <Button title="ubindAccount.button.removeAccount" disabled={!isAgreed} onPress={onConfirm} />
        </View>
      </BottomSheet>
    </Overlay>
  );
}

const { gutter } = METRICS;

/**
 * The list takes a fixed share of the window height, for example 432 of 800, and the conditions
 * scroll within it.
 */
const styles = sheet({
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: gutter.s,
    paddingHorizontal: gutter.m,
    paddingVertical: gutter.s,
  },
  titles: { flex: 1, gap: gutter.xxxs },
  list: { height: 0.54 * height, borderTopWidth: 1, borderBottomWidth: 1, borderColor: Color.grey25 },
  conditions: { gap: moderateScale(12), paddingHorizontal: gutter.m, paddingVertical: gutter.s },
  condition: { flexDirection: 'row' },
  number: { width: gutter.m, flexShrink: 0, lineHeight: FONTS.size.XL },
  wording: { flex: 1, lineHeight: FONTS.size.XL },
  foot: { paddingHorizontal: gutter.m },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), paddingVertical: moderateScale(12) },
});
