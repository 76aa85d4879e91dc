import { cloneElement, useEffect, useEffectEvent, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View, type RefreshControlProps, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { followPulls } from './followPulls';

const SIZE = 40;
const FULL_PULL = 110;

function Indicator({ refreshing, onRefresh, tintColor, progressViewOffset = 0 }: RefreshControlProps) {
  const anchor = useRef<View>(null);
  const [pull] = useState(() => new Animated.Value(0));
  const [releases, setReleases] = useState(0);

  const onMove = useEffectEvent((distance: number) => {
    if (!refreshing) pull.setValue(distance / FULL_PULL);
  });
  const onEnd = useEffectEvent((distance: number) => {
    setReleases(count => count + 1);
    if (distance >= FULL_PULL && !refreshing) void onRefresh?.();
  });

  useEffect(() => {
    const scroller = (anchor.current as unknown as HTMLElement).parentElement as HTMLElement;
    return followPulls(scroller, { onMove: distance => onMove(distance), onEnd: distance => onEnd(distance) });
  }, []);

  useEffect(() => {
    const settling = Animated.timing(pull, { toValue: refreshing ? 1 : 0, duration: 200, useNativeDriver: false });
    settling.start();
    return () => settling.stop();
  }, [pull, refreshing, releases]);

  const along = (inputRange: number[], outputRange: number[] | string[]) =>
    pull.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const motion = {
    opacity: along([0, 0.4], [0, 1]),
    transform: [{ translateY: along([0, 1, 3], [-SIZE, 16, 56]) }],
  };
  const winding = {
    opacity: along([0.95, 1], [0.4, 1]),
    transform: [{ rotate: along([0, 1, 3], ['-270deg', '0deg', '180deg']) }],
  };

  return (
    <View ref={anchor} testID="pull-to-refresh" aria-hidden={!refreshing} style={[styles.anchor, sticky]}>
      <Animated.View style={[styles.disc, { top: progressViewOffset }, motion]}>
        {refreshing ? (
          <ActivityIndicator testID="refreshing" size={22} color={tintColor} />
        ) : (
          <Animated.View style={winding}>
            <Svg width={24} height={24} fill="none" stroke={tintColor} strokeWidth={2.5} strokeLinecap="round">
              <Path d="M19 15.5A8 8 0 1 1 18.5 7.5L20 9.5M20 4.5V9.5H15" strokeLinejoin="round" />
            </Svg>
          </Animated.View>
        )}
      </Animated.View>
    </View>
  );
}

/** Is handed the scroller to wrap. The indicator goes inside it instead, so that no style applies twice. */
export function RefreshControl({ children, ...props }: RefreshControlProps) {
  const scroller = children as ReactElement<{ children: ReactNode }>;
  return cloneElement(scroller, {}, <Indicator {...props} />, scroller.props.children);
}

const sticky = { position: 'sticky' } as unknown as ViewStyle;

const styles = StyleSheet.create({
  anchor: { top: 0, height: 0, zIndex: 11, alignItems: 'center', pointerEvents: 'none' },
  disc: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(31, 45, 61, 0.25)',
  },
});
