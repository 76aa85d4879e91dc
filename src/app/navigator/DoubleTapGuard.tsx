import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { useInsets, useWindowInsets } from '@/components/controls/useInsets';
import { useTimer } from '@/components/kit/useTimer';
import { sheet } from '@/components/theme';
import { getPageInFront, navigationReference } from '@/navigation/reference';

const DOUBLE_TAP_TIME = 450;
const FINGER = 48;

type Touch = { x: number; y: number; time: number };

/**
 * The next page often has its arrow or its button in the same spot, and without a slide it is there at once.
 * So when a tap changes the page, that spot stays covered until a double tap would be over.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const lastTouch = useRef<Touch>(undefined);
  const shownRoute = useRef<string>(undefined);
  const [covered, setCovered] = useState<Touch>();
  const lifting = useTimer(() => setCovered(undefined));

  const onNavigation = useEffectEvent(() => {
    const key = getPageInFront();
    if (key === shownRoute.current) return;
    shownRoute.current = key;

    const touch = lastTouch.current;
    const timeLeft = touch ? touch.time + DOUBLE_TAP_TIME - performance.now() : 0;
    if (timeLeft <= 0) return;
    setCovered(touch);
    lifting.start(timeLeft);
  });
  useEffect(() => navigationReference.addListener('state', () => onNavigation()), []);

  // A touch counts from the window's edge.
  const begin = useWindowInsets().top - useInsets().top;
  const noteTouch = ({ nativeEvent }: GestureResponderEvent) => {
    lastTouch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, time: performance.now() };
    return false;
  };

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTouch}>
      {children}
      {covered && <View collapsable={false} style={[styles.patch, { left: covered.x, top: covered.y - begin }]} />}
    </View>
  );
}

const styles = sheet({
  fill: { flex: 1, overflow: 'hidden' },
  patch: { position: 'absolute', width: FINGER, height: FINGER, marginLeft: -FINGER / 2, marginTop: -FINGER / 2 },
});
