/*
 * Draws one round key that reports its own value when pressed. A local flag, set on press in and
 * cleared on press out, swaps the raised look for a thin ring. The platform decides how the raised
 * look is built.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, sheet, Text, Theme } from '@/components';
import { isIos } from '@/libraries';
import { elevation } from '@/libraries/elevation';
import { TouchableWithoutFeedback } from './TouchableWithoutFeedback';

export function NumericKeycap({ value, onPress }: { value: string; onPress: (value: string) => void }) {
  const [isPressed, setPressed] = useState(false);

  // The raised style carries the grey background as well as the shadow, so a held key loses both.
  return (
    <View style={styles.cell}>
      <TouchableWithoutFeedback
        accessibilityLabel={value}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        onPress={() => onPress(value)}
      >
        <View style={[styles.outer, !isPressed && styles.raised]}>
          <View style={[styles.inner, isPressed && styles.ring]}>
            <Text translate={false} bold lg color={Theme.light} style={styles.label}>
              {value}
            </Text>
          </View>
        </View>
      </TouchableWithoutFeedback>
    </View>
  );
}

/**
 * A radius of 50 exceeds half of either size used here, 24 and 20, so both boxes come out as
 * circles. It has to be defined above styles, which calls it while the module loads.
 */
const disc = (size: number) =>
  ({
    width: moderateScale(size),
    height: moderateScale(size),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(50),
  }) as const;

/**
 * Used on iOS only; elsewhere elevation(5) takes the place of these properties.
 */
const raisedOnIos = {
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: Theme.dark,
  shadowColor: Theme.dark,
  shadowOpacity: 1,
  shadowRadius: 1,
  shadowOffset: { width: 0, height: 3 },
};

const styles = sheet({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  outer: { ...disc(48), margin: 7, padding: 7 },
  raised: { backgroundColor: Theme.grey('100'), ...(isIos ? raisedOnIos : elevation(5)) },
  inner: disc(40),
  ring: { borderWidth: 1, borderColor: Theme.transparent('10') },
  label: { paddingTop: isIos ? moderateScale(5) : 0 },
});
