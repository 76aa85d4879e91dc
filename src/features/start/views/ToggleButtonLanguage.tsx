/*
 * A switch between Indonesian and English, drawn as a pill whose knob slides behind two labels.
 * The parent holds the state: a press only reports the other language, and the knob moves once
 * isActive comes back changed.
 */
import { Animated } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Text, Theme, useInsets, useTransition } from '@/components';
import type { Language } from '@/languages/types';

interface Props {
  /** True for English. */
  isActive: boolean;
  onPress: (language: Language) => unknown;
}

const KNOB = moderateScale(24);
const RIM = moderateScale(4);

export function ToggleButtonLanguage({ isActive, onPress }: Props) {
  const { top } = useInsets();
  // The knob travels by its own width, which is also a label's width, so it stops exactly behind
  // the chosen one. It moves by a transform because the native driver can't animate left.
  const translateX = useTransition(isActive ? KNOB : 0, { duration: 180, useNativeDriver: true });

  const label = (text: string, isChosen: boolean) => (
    <Text
      caption
      sm
      center
      bold={isChosen}
      translate={false}
      color={isChosen ? Theme.primary(125) : Theme.light}
      style={styles.label}
    >
      {text}
    </Text>
  );

  return (
    <Pressable
      name="LanguageBtnOnboarding"
      role="switch"
      aria-checked={isActive}
      onPress={() => onPress(isActive ? 'id' : 'en')}
      style={[styles.pill, { top: top + METRICS.gutter.s }]}
    >
      <Animated.View style={[styles.knob, { transform: [{ translateX }] }]} />
      {label('ID', !isActive)}
      {label('EN', isActive)}
    </Pressable>
  );
}

/**
 * Before scaling, two labels of 24 and two rims of 4 make a pill of 56 by 32. The knob is
 * absolute, so it adds nothing to that width.
 */
const styles = sheet({
  pill: {
    position: 'absolute',
    right: METRICS.gutter.s,
    flexDirection: 'row',
    alignItems: 'center',
    height: KNOB + 2 * RIM,
    paddingHorizontal: RIM,
    borderRadius: KNOB,
    backgroundColor: Color.transparent25,
    userSelect: 'none',
  },
  knob: {
    position: 'absolute',
    top: RIM,
    left: RIM,
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    backgroundColor: Theme.light,
  },
  label: { width: KNOB },
});
