import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Text } from '@/components/controls/Text';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import { openNetworkSetting } from '@/utils/networkInfo';
import { useBottomClearance } from './useBottomClearance';

type Props = { isShow?: boolean; isConnected?: boolean; type?: string };

/** Not an overlay: it can stay for long, and must not cover the buttons of a sheet or a popup. */
export function ToastConnection({ isShow, isConnected, type }: Props) {
  const clearance = useBottomClearance(15);
  // On Android the root already keeps the system's bar clear.
  const paddingBottom = METRICS.gutter.xs + (isIos ? clearance : 0);
  if (!isShow) return null;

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

const styles = sheet({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    paddingTop: METRICS.gutter.xs,
    paddingHorizontal: METRICS.gutter.s,
    borderRadius: moderateScale(5),
    backgroundColor: Color.grey100,
  },
  connected: { backgroundColor: Color.darkishGreen100 },
  message: { flex: 1, marginVertical: METRICS.gutter.xxs },
  button: { height: moderateScale(32), paddingHorizontal: moderateScale(12) },
  buttonLabel: { fontSize: FONTS.size.XS },
});
