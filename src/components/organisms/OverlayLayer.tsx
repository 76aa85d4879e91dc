import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, KeyboardAvoidingView, Pressable, useWindowDimensions, View } from 'react-native';
import { UnderBarsContext, useWindowInsets } from '@/components/controls/useInsets';
import { Color, sheet } from '@/components/theme';
import { holdFocus, leaveFocus, unfocusable } from '@/libraries/focus';
import { hasNativeDriver } from '@/libraries/nativeDriver';
import { useReducedMotion } from '@/libraries/reducedMotion';
import { takesFocus, type OverlayEntry } from './overlayStack';

type Props = { entry: OverlayEntry; isCovered: boolean; isOutOfFocus: boolean; onGone: () => void };

const ENTER = { toValue: 1, duration: 260, easing: Easing.out(Easing.cubic) };
const LEAVE = { toValue: 0, duration: 180, easing: Easing.in(Easing.quad) };

function usePresence({ state, animation, onShown }: OverlayEntry, onGone: () => void) {
  const isStill = useReducedMotion() || animation === 'none';
  const [presence] = useState(() => new Animated.Value(isStill ? 1 : 0));
  const arrive = useEffectEvent(() => (state === 'open' ? onShown?.() : onGone()));

  useEffect(() => {
    const isOpen = state === 'open';
    if (isStill) {
      presence.setValue(Number(isOpen));
      arrive();
      return;
    }
    const move = Animated.timing(presence, { ...(isOpen ? ENTER : LEAVE), useNativeDriver: hasNativeDriver });
    move.start(({ finished }) => finished && arrive());
    return move.stop;
  }, [presence, state, isStill]);

  return presence;
}

function useFocusInside(wantsFocus: boolean, isOutOfFocus: boolean) {
  const view = useRef<View>(null);
  const giveBack = useRef<() => void>(undefined);

  // Noted before the browser drops the focus of what has become inert, given back once that is inert no more.
  useLayoutEffect(() => {
    if (wantsFocus) giveBack.current = leaveFocus();
  }, [wantsFocus]);
  useEffect(() => (wantsFocus ? () => giveBack.current?.() : undefined), [wantsFocus]);
  useEffect(
    () => (wantsFocus && !isOutOfFocus && view.current ? holdFocus(view.current) : undefined),
    [wantsFocus, isOutOfFocus],
  );

  return view;
}

export function OverlayLayer({ entry, isCovered, isOutOfFocus, onGone }: Props) {
  const { level = 'sheet', placement = 'bottom', backdropColor = Color.darkTransparent50 } = entry;
  const animation = entry.animation ?? (placement === 'bottom' ? 'slide' : 'fade');
  const isOpen = entry.state === 'open';
  const isNotice = level === 'notice';
  const isDialog = takesFocus(entry);
  const presence = usePresence(entry, onGone);
  const view = useFocusInside(isDialog, isOutOfFocus);
  const insets = useWindowInsets();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);

  const motion =
    animation === 'slide'
      ? { transform: [{ translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] }
      : { opacity: presence };
  const clearance = {
    paddingTop: placement === 'fill' ? 0 : insets.top,
    paddingBottom: placement === 'center' ? insets.bottom : 0,
  };

  return (
    <View
      collapsable={false}
      aria-hidden={isCovered || !isOpen}
      onAccessibilityEscape={entry.onRequestClose}
      style={[styles.layer, isNotice && styles.passThrough, entry.state === 'away' && styles.away]}
    >
      {!isNotice && (
        <Animated.View style={[styles.layer, { backgroundColor: backdropColor, opacity: presence }]}>
          <Pressable
            testID={entry.backdropTestID}
            accessible={false}
            tabIndex={-1}
            onPress={() => isOpen && entry.onBackdropPress?.()}
            style={styles.backdrop}
          />
        </Animated.View>
      )}
      <KeyboardAvoidingView behavior="padding" style={[styles.fill, styles.passThrough]}>
        <View
          {...((isOutOfFocus || !isOpen) && unfocusable)}
          style={[styles.fill, styles.passThrough, positions[placement], clearance]}
        >
          <Animated.View
            ref={view}
            testID={entry.testID}
            role={isDialog ? 'dialog' : undefined}
            aria-label={entry.label}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
            style={[
              placement === 'fill' ? styles.fill : styles.fit,
              isOpen ? styles.passThrough : styles.untouchable,
              entry.style,
              motion,
            ]}
          >
            <UnderBarsContext value>{entry.children}</UnderBarsContext>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

const positions = sheet({ bottom: { justifyContent: 'flex-end' }, center: { justifyContent: 'center' }, fill: {} });

const styles = sheet({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
  backdrop: { flex: 1, cursor: 'auto' },
  away: { display: 'none' },
  fill: { flex: 1 },
  fit: { flexShrink: 1 },
  passThrough: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
