/*
 * Lists the sign-in buttons for a given mode, once as the full menu and once as the remaining
 * choices inside a popup. Both read the feature switches from the store through the same hook, so
 * they follow a change of the switches and agree on order and labels. The popup variant leaves out
 * what is off and closes the popup before it passes a choice on.
 */
import { View } from 'react-native';
import { Button, METRICS, moderateScale, sheet } from '@/components';
import { clearPopUp } from '@/store/slices/popup';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { waysInFor, type LoginMode, type OfferedWay } from '../waysIn';
import { WayInButton } from './WayInButton';

interface Props {
  mode: LoginMode;
  onPress: (way: OfferedWay) => void;
}

function useWaysIn(mode: LoginMode) {
  const switches = useAppSelector(state => state.setting.featureStatus);
  return waysInFor(mode, switches);
}

export function WaysInList({ mode, onPress }: Props) {
  return (
    <View style={styles.list}>
      {useWaysIn(mode).map(way => (
        <WayInButton key={way.source} way={way} onPress={onPress} />
      ))}
    </View>
  );
}

/** What is left to try, inside the popup that says a way in is restricted. */
export function OtherWaysIn({ mode, onPress }: Props) {
  const dispatch = useAppDispatch();
  const ways = useWaysIn(mode).filter(({ isOn }) => isOn);
  const close = () => dispatch(clearPopUp());

  // The popup is cleared first. In the other order, a popup opened by onPress would be cleared
  // straight away.
  function choose(way: OfferedWay) {
    close();
    onPress(way);
  }

  return (
    <View style={[styles.list, styles.inPopup]}>
      {ways.map(way => (
        <WayInButton key={way.source} way={way} onPress={choose} />
      ))}
      {ways.length === 0 && <Button small title="authMenu.popupButtonTryAgain" onPress={close} />}
    </View>
  );
}

const styles = sheet({
  list: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: moderateScale(METRICS.isLow ? 8 : 12) },
  inPopup: { marginTop: METRICS.gutter.s },
});
