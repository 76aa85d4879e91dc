import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Color, METRICS, moderateScale, NavBar, Pressable, sheet, Text, Theme } from '@/components';
import type { TextKey } from '@/languages/types';
import { AppGoBack, AppRouteNavigate } from '@/navigation/reference';
import { ValidityChips } from './ValidityChips';

export interface ShopBarProps {
  scrollOffset: Animated.Value;
  /** The offset beyond which the filter shows under the tabs. */
  stickyFrom: () => number;
  validity: string;
  onPressFilter: (validity: string) => void;
  onTabChanged: (tab: string) => void;
}

export const SHOP_TABS_HEIGHT = moderateScale(44);

const FILLED_AT = 80;

const words: Record<string, { title: TextKey; label: TextKey }> = {
  VODAZOPACKAGE: { title: 'navbar.selectPackage', label: 'title.package' },
  VODAZOTOPPING: { title: 'navbar.selectToping', label: 'title.topping' },
  VODAZOCREDIT: { title: 'navbar.selectCredit', label: 'title.credits' },
};

function useIsBeyond(offset: Animated.Value, threshold: () => number) {
  const [isBeyond, setIsBeyond] = useState(false);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => setIsBeyond(value > threshold()));
    return () => offset.removeListener(listener);
  }, [offset, threshold]);
  return isBeyond;
}

export function NavbarVodazo({ state, navigation, scrollOffset, ...props }: MaterialTopTabBarProps & ShopBarProps) {
  const current = state.routes[state.index];
  const isFilterStuck = useIsBeyond(scrollOffset, props.stickyFrom);
  const opacity = scrollOffset.interpolate({ inputRange: [0, FILLED_AT], outputRange: [0, 1], extrapolate: 'clamp' });

  function goBack() {
    if (navigation.canGoBack()) AppGoBack();
    else AppRouteNavigate('DASHBOARD');
  }

  function select({ key, name }: typeof current) {
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (key !== current.key && !press.defaultPrevented) {
      navigation.navigate(name, state.routes.findLast(route => route.params)?.params ?? {});
    }
    props.onTabChanged(name);
  }

  return (
    <View style={styles.bar}>
      <View>
        <Animated.View style={[styles.fill, { opacity }]} />
        <NavBar white title={words[current.name].title} onPressLeft={goBack} />
        <View role="tablist" style={styles.tabs}>
          {state.routes.map(route => (
            <Pressable
              key={route.key}
              role="tab"
              testID={`ShopTab-${route.name}`}
              aria-selected={route === current}
              hitSlop={0}
              onPress={() => select(route)}
              style={styles.tab}
            >
              <Text md bold={route === current} color={Theme.light} text={words[route.name].label} />
              {route === current && <View style={styles.underline} />}
            </Pressable>
          ))}
        </View>
      </View>
      {isFilterStuck && current.name === 'VODAZOPACKAGE' && (
        <View testID="StickyFilter" style={styles.filter}>
          <ValidityChips validity={props.validity} onPress={props.onPressFilter} />
        </View>
      )}
    </View>
  );
}

const styles = sheet({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  fill: { ...StyleSheet.absoluteFill, backgroundColor: Theme.primary() },
  tabs: { flexDirection: 'row', height: SHOP_TABS_HEIGHT },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: {
    position: 'absolute',
    bottom: METRICS.gutter.xxxs,
    width: moderateScale(32),
    height: 2,
    borderRadius: 1,
    backgroundColor: Theme.light,
  },
  filter: { ...METRICS.dynamicShadow(2), backgroundColor: Color.grey15 },
});
