/*
 * Lays out a page for entering a one-time code: a title bar, an optional picture, a row of
 * circles, a countdown and the buttons. The code itself lives with the caller. DigitsInput lies
 * unseen over the circles, its text is cleaned here and handed up, and the circles are drawn from
 * the `code` that comes back. Local state covers just the look: whether the field has the focus
 * and whether the picture is shown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  FormPage,
  height,
  Image,
  METRICS,
  moderateScale,
  NavigationContainer,
  sheet,
  Text,
  Theme,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { useLanguage } from '@/store/hooks';
import { languageHelper } from '@/languages/languageHelper';
import { DigitsInput } from './DigitsInput';

/**
 * Sets the number of circles, the cut-off for typed text and the length at which the button
 * becomes usable, so the three can't drift apart.
 */
const CODE_LENGTH = 6;

export type CodeViewProps = {
  OTP?: string;
  time?: string;
  onChangeText: (digits: string) => void;
  onPressButton: () => void;
  onPressResend: (isResend: true) => void;
  navigateBack: () => void;
};

type Props = Pick<CodeViewProps, 'onChangeText' | 'onPressButton' | 'navigateBack'> & {
  title: TextKey;
  heading: ReactNode;
  code: string;
  time: string;
  timeColor?: string;
  buttonTitle: TextKey;
  secondButton?: ReactNode;
  /** What stands under the countdown. */
  children: ReactNode;
};

/** What every page that asks for a one-time code looks like. */
export function CodePage(props: Props) {
  const { code, timeColor = Theme.light } = props;
  // Counts characters only, which is enough because onChangeText below hands up nothing but
  // digits. A caller that fills in `code` by another route has to keep to digits too.
  const isComplete = code.length === CODE_LENGTH;
  const language = useLanguage();
  const [isTyping, setIsTyping] = useState(false);
  // Kept apart from isTyping because the two don't change together: gaining the focus hides the
  // picture, but only stopTyping brings it back.
  const [showsPicture, setShowsPicture] = useState(true);

  // Losing the focus alone leaves the picture away: it would push a link from under the pointer that is pressing it.
  function onFocusChange(isFocused: boolean) {
    setIsTyping(isFocused);
    if (isFocused) setShowsPicture(false);
  }

  // The deliberate end of typing, reached by the last digit or by a tap on the circles. Dismissing
  // the keyboard takes the focus from the input, and the blur then clears isTyping through
  // onFocusChange.
  function stopTyping() {
    setShowsPicture(true);
    Keyboard.dismiss();
  }

  function onChangeText(text: string) {
    // Strips first and cuts afterwards, so that separators in a pasted code use up no places: "12
    // 34-567" becomes "1234567" and then "123456". Cutting first would leave "12 34-", which is
    // only four digits.
    const digits = text.replace(/\D/g, '').slice(0, CODE_LENGTH);
    props.onChangeText(digits);
    // Tests the new digits, since props.code still holds the previous value during this call. A
    // full code only puts the keyboard away; sending it still takes a press on the button.
    if (digits.length === CODE_LENGTH) stopTyping();
  }

  const buttons = (
    <>
      <Button
        white
        title={props.buttonTitle}
        disabled={!isComplete}
        onPress={() => props.onPressButton()}
        style={!isComplete && styles.waiting}
        textStyle={!isComplete && styles.waitingTitle}
      />
      {props.secondButton}
    </>
  );

  // With the code "123" the circles 0 to 2 are filled and circle 3 gets the bright border while
  // typing; with six digits no circle is next. The transparent layer drawn after the input exists
  // only while typing, so a tap on the circles then ends the typing instead of reaching the input.
  return (
    <LinearGradient colors={[Color.skyBlue125, Color.skyBlue100]} style={styles.screen}>
      <NavigationContainer white title={props.title} onPressLeft={props.navigateBack}>
        <FormPage buttons={buttons}>
          {showsPicture && <Image source="img-hp-kelvo" resizeMode="contain" style={styles.picture} />}
          <View style={styles.heading}>{props.heading}</View>

          <View style={styles.circles}>
            {Array.from({ length: CODE_LENGTH }, (_, place) => (
              <View
                key={place}
                aria-hidden
                style={[
                  styles.circle,
                  !!code[place] && styles.filled,
                  isTyping && place === code.length && styles.next,
                ]}
              >
                <Text translate={false} h3>
                  {code[place]}
                </Text>
              </View>
            ))}
            <DigitsInput
              testID="CodeInput"
              aria-label={languageHelper.transformText('navbar.verification', language)}
              autoComplete="one-time-code"
              value={code}
              onChangeText={onChangeText}
              onFocusChange={onFocusChange}
            />
            {isTyping && (
              <View
                onStartShouldSetResponder={() => true}
                onResponderGrant={stopTyping}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>

          <Text translate={false} lg bold center role="timer" color={timeColor} style={styles.time}>
            {props.time}
          </Text>
          {props.children}
        </FormPage>
      </NavigationContainer>
    </LinearGradient>
  );
}

/** The regular face is too thin to read in white on blue. */
export const onBlue = { color: Theme.light, fontFamily: FONTS.type.medium };

/**
 * The diameter is shared, because the radius has to stay half of it for the shape to be round.
 */
const CIRCLE = moderateScale(44);

const styles = sheet({
  screen: { flex: 1 },
  picture: { width: '100%', height: Math.round(0.25 * height), marginTop: Math.round(0.02 * height) },
  heading: { marginVertical: METRICS.gutter.s },
  circles: { flexDirection: 'row', alignSelf: 'center', gap: METRICS.gutter.xxs },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: CIRCLE / 2,
    borderColor: Color.transparent25,
    backgroundColor: Color.transparent25,
  },
  filled: { borderColor: Theme.light, backgroundColor: Theme.light },
  next: { borderColor: Theme.light },
  waiting: { backgroundColor: Color.transparent25 },
  waitingTitle: { color: Color.transparent70 },
  time: { marginTop: METRICS.gutter.s, marginBottom: METRICS.gutter.xs, fontVariant: ['tabular-nums'] },
});
