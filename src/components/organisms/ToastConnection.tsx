/*
 * Shows a bar with the state of the connection and, in some cases, a button to the network
 * settings. `isConnected` picks the wording and the colour, and together with `type` it decides on
 * the button. The component keeps no state and starts no timer, so its parent decides when it
 * appears and goes.
 */
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { useInsets } from '@/components/controls/useInsets';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { openNetworkSetting } from '@/utils/networkInfo';

type Props = { isShow?: boolean; isConnected?: boolean; type?: string };

/** Takes room of its own under the screens: it can stay for long, and must cover nobody's button. */
export function ToastConnection({ isShow, isConnected, type }: Props) {
  // The inset is read before the early return, because a hook must run on every render, hidden or
  // not.
  const paddingBottom = METRICS.gutter.xs + useInsets().bottom;
  if (!isShow) return null;

  // A missing `isConnected` counts as not connected. `{ type: 'none' }` gives true, hence a button
  // beside the text; 'no-inet' gives false, and the text stands alone in the centre.
  const hasNoNetwork = !isConnected && type !== 'no-inet';
  return (
    <View
      testID="connection-bar"
      role="alert"
      aria-live="polite"
      style={[styles.bar, isConnected && styles.connected, { paddingBottom }]}
    >
      <Text
        md
        text={isConnected ? 'connection.connected' : 'connection.lost'}
        center={!hasNoNetwork}
        color={Theme.light}
        style={styles.message}
      />
      {hasNoNetwork && (
        <Button
          small
          white
          transparent
          title="connection.button"
          onPress={openNetworkSetting}
          style={styles.button}
          textStyle={styles.buttonLabel}
        />
      )}
    </View>
  );
}

/**
 * Serves as both the corner radius and the overlap with what lies above, so the two change
 * together.
 */
const RADIUS = moderateScale(5);

const styles = sheet({
  bar: {
    // Its round corners show the screen, not the root's black.
    marginTop: -RADIUS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    paddingTop: METRICS.gutter.xs,
    paddingHorizontal: METRICS.gutter.s,
    borderRadius: RADIUS,
    backgroundColor: Color.grey100,
  },
  connected: { backgroundColor: Color.darkishGreen100 },
  message: { flex: 1, marginVertical: METRICS.gutter.xxs },
  button: { height: moderateScale(32), paddingHorizontal: moderateScale(12) },
  buttonLabel: { fontSize: FONTS.size.XS },
});
