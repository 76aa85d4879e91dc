/*
 * Asks the member to confirm exchanging coins for a reward, in a sheet that slides up from the
 * bottom. Later, the backdrop, a close request and a long enough downward swipe all end in the
 * same cancel callback. The sheet doesn't hide itself: the parent has to change modalVisible.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import {
  BottomSheet,
  Button,
  Color,
  escapeHtml,
  Html,
  METRICS,
  moderateScale,
  Overlay,
  sheet,
  Text,
} from '@/components';
import { hasNativeDriver } from '@/libraries';

type Props = {
  lang?: string;
  modalVisible?: boolean;
  kCoinAmount?: string | number;
  onConfirmPress?: () => unknown;
  onCancelPress?: () => unknown;
};

/**
 * How far the sheet must be pulled down before letting go cancels.
 */
const DISMISSING_PULL = moderateScale(80);

/**
 * Indonesian for 'id' and English for any other language.
 */
function sentence(lang: string, amount: string | number) {
  // The amount is escaped because it becomes part of the HTML. The non-breaking space keeps the
  // figure and its unit on one line.
  const price = `<b>${escapeHtml(String(amount))}&nbsp;kCoin</b>`;
  return lang === 'id'
    ? `<p>Kamu bisa dapetin reward ini dengan tukar ${price}`
    : `<p>You can get this reward by exchanging ${price}`;
}

export function ModalConfirmationRedeem({ lang = 'id', modalVisible = false, kCoinAmount = 0, ...props }: Props) {
  // Created once through the state initialiser, so a render in the middle of a drag doesn't reset
  // the offset.
  const [pulled] = useState(() => new Animated.Value(0));
  const cancel = () => props.onCancelPress?.();

  // The pan starts only after 10 points downward, which leaves taps to the buttons. The callbacks
  // run on the JS thread because they set an Animated.Value and call props. Negative offsets
  // become 0, so the sheet can't be lifted above its resting place.
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY(10)
    .onUpdate(({ translationY }) => pulled.setValue(Math.max(translationY, 0)))
    .onEnd(({ translationY }) => {
      // The pull must exceed the threshold; one of exactly that length just slides back.
      if (translationY > DISMISSING_PULL) cancel();
      // Runs after a cancel as well, because the value outlives the closing and the next opening
      // would otherwise start with the sheet pulled down.
      Animated.timing(pulled, { toValue: 0, duration: 250, useNativeDriver: hasNativeDriver }).start();
    });

  return (
    <Overlay
      visible={modalVisible}
      placement="bottom"
      animation="slide"
      onRequestClose={cancel}
      onBackdropPress={cancel}
    >
      <GestureDetector gesture={swipe}>
        <Animated.View style={{ transform: [{ translateY: pulled }] }}>
          <BottomSheet testID="RedeemConfirmation" style={styles.sheet}>
            <View style={styles.handle} />
            <Text lg bold center role="heading" text="loyalty.modal.confirmation.title" />
            <Html html={sentence(lang, kCoinAmount)} baseStyle={styles.sentence} />
            <Button name="RedeemNowBtn" title="loyalty.button.exchangeNow" onPress={() => props.onConfirmPress?.()} />
            <Button transparent name="RedeemLaterBtn" title="loyalty.button.exchangeLater" onPress={cancel} />
          </BottomSheet>
        </Animated.View>
      </GestureDetector>
    </Overlay>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  sheet: { gap: xs, paddingHorizontal: m, userSelect: 'none' },
  handle: {
    alignSelf: 'center',
    width: moderateScale(40),
    height: moderateScale(4),
    marginTop: xs,
    marginBottom: s,
    borderRadius: moderateScale(2),
    backgroundColor: Color.grey25,
  },
  sentence: { textAlign: 'center', lineHeight: moderateScale(21) },
});
