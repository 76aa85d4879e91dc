/*
 * Draws an on/off switch: a track with a round knob that slides across it. The state belongs to
 * the parent. A press only calls `onPress`, and the knob moves once a changed `isActive` comes
 * back. In the language form a flag fills the track in place of the check glyph.
 */
import { Animated, View } from 'react-native';
import { moderateScale, sheet, Theme } from '@/components/theme';
import { Icon } from './Icon';
import { Image } from './Image';
import { Pressable } from './Pressable';
import { useTransition } from './useTransition';

interface Props {
  /** In the language form, true is English. */
  isActive?: boolean | null;
  isLanguage?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
}

export function ToggleButton({ isActive, isLanguage = false, onPress, accessibilityLabel }: Props) {
  // Null and undefined count as off, so `aria-checked` gets a plain boolean.
  const isOn = !!isActive;
  // The native driver can animate a transform but not a layout property such as `left`, so the
  // knob is moved by `translateX`.
  const slide = useTransition(isOn, { duration: 100, useNativeDriver: true, from: 0 });
  // Before scaling, the track's 56 less 4 of padding on each side leaves 48, which is two knobs of
  // 24. A shift of one knob width therefore ends at the right padding.
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [0, knobSize] });

  return (
    <Pressable role="switch" aria-checked={isOn} accessibilityLabel={accessibilityLabel} onPress={() => onPress?.()}>
      <View style={[styles.track, isOn && styles.on]}>
        {isLanguage ? (
          <Image source={isOn ? 'flagEnglish' : 'flagIndonesia'} style={styles.flag} />
        ) : (
          <Icon name="kv-check" color={Theme.light} style={styles.check} />
        )}
        <Animated.View style={[styles.knob, isLanguage && styles.outlined, { transform: [{ translateX }] }]} />
      </View>
    </Pressable>
  );
}

/**
 * `styles` reads this while the module loads, so it must stay above that call.
 */
const knobSize = moderateScale(24);
const trackShape = { width: moderateScale(56), height: moderateScale(32), borderRadius: moderateScale(15) };

const styles = sheet({
  track: { ...trackShape, justifyContent: 'center', padding: moderateScale(4), backgroundColor: Theme.grey() },
  on: { backgroundColor: Theme.primary() },
  flag: { ...trackShape, position: 'absolute', top: 0, left: 0 },
  check: { position: 'absolute', left: moderateScale(4), width: knobSize, textAlign: 'center' },
  knob: { width: knobSize, height: knobSize, borderRadius: moderateScale(32), backgroundColor: Theme.light },
  // Both flags are partly as white as the knob.
  outlined: { borderWidth: 1, borderColor: Theme.grey() },
});
