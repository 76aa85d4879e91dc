/*
 * Lays out a form page with the caller's field card on top, a numbered list of instructions below
 * it and a send button. It holds no state: the caller owns the field, decides through `canSend`
 * when the button works, and does the sending in `onSend`.
 */
import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  FormPage,
  METRICS,
  moderateScale,
  NavigationContainer,
  sheet,
  Text,
  Theme,
} from '@/components';
import type { TextKey } from '@/languages/types';

type Props = {
  /** The card with the field. */
  children: ReactNode;
  /**
   * Shown in this order and numbered from 1. The text key also serves as the React key, so a key
   * must not occur twice in the list.
   */
  steps: TextKey[];
  canSend: boolean;
  onSend: () => void;
  onBack: () => void;
};

/** The page of a channel that asks for the payer's account before it sends them a request. */
export function ChannelForm({ children, steps, canSend, onSend, onBack }: Props) {
  // The keyboard is dismissed first, so it does not stay open over whatever `onSend` brings up.
  function send() {
    Keyboard.dismiss();
    onSend();
  }

  return (
    <NavigationContainer onPressLeft={onBack} containerStyle={styles.screen}>
      <FormPage buttons={<Button title="button.send" disabled={!canSend} onPress={send} />}>
        {children}
        <View style={styles.steps}>
          {steps.map((step, index) => (
            <View key={step} style={styles.step}>
              <View style={styles.badge}>
                <Text translate={false} caption lg bold>
                  {index + 1}
                </Text>
              </View>
              <Text text={step} style={styles.words} />
            </View>
          ))}
        </View>
      </FormPage>
    </NavigationContainer>
  );
}

/**
 * Half of this is the corner radius, which makes the badge a circle.
 */
const BADGE = moderateScale(24);

const styles = sheet({
  screen: { backgroundColor: Theme.light },
  steps: { gap: METRICS.gutter.s, marginTop: METRICS.gutter.m },
  step: { flexDirection: 'row', gap: moderateScale(12) },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: Color.grey15,
  },
  words: { flex: 1, marginTop: moderateScale(2), lineHeight: FONTS.size.XL },
});
