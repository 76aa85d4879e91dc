/*
 * Draws a bar with a consent text, a link and a button to agree. It keeps no state: presses on the
 * link and the button are handed to the parent, which decides whether the bar stays.
 */
import { View } from 'react-native';
import { Button, Color, Image, METRICS, moderateScale, Pressable, sheet, Text, useInsets } from '@/components';

type Props = { onPressButton?: () => unknown; onPressLink?: () => unknown };

export function PopupUserConsent({ onPressButton, onPressLink }: Props) {
  // The larger of inset and gutter is used, not their sum: with a gutter of 16, an inset of 34
  // gives 34, and an inset of 0 gives 16.
  const { bottom } = useInsets();

  return (
    <View testID="user-consent" style={[styles.bar, { paddingBottom: Math.max(bottom, METRICS.gutter.s) }]}>
      <Image source="kv-info-white" resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text color={Color.white} text="userConsent.sticky.title" />
        <Pressable role="link" onPress={onPressLink} style={styles.link}>
          <Text bold underline color={Color.white} text="userConsent.sticky.link" />
        </Pressable>
      </View>
      <Button
        white
        transparent
        name="user-consent-agree"
        title="userConsent.sticky.button"
        onPress={onPressButton}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The bar's own padding holds for three sides, as the component overrides the bottom. The link's
 * alignSelf keeps its press area as wide as its text, not as the column.
 */
const styles = sheet({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: METRICS.gutter.s,
    backgroundColor: Color.grey100,
  },
  picture: { width: moderateScale(24), height: moderateScale(24) },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
  link: { alignSelf: 'flex-start' },
  button: { width: moderateScale(80), height: moderateScale(40) },
});
