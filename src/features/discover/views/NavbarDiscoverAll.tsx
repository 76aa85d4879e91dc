import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { memo, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { Color, METRICS, moderateScale, NavBar, Pressable, RuntimeText, sheet, Theme } from '@/components';
import { hasNativeDriver } from '@/libraries';

type Props = Partial<Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'>>;

const titles: Record<string, string | undefined> = {
  DISCOVERALLNEWS: 'article.navbar',
  COMICLIST: 'comic.navbar',
};

export const NavbarDiscoverAll = memo(function NavbarDiscoverAll({ state, descriptors, navigation }: Props) {
  const index = state?.index ?? 0;
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Analytic.onPressTabDiscoverAll(index === 1 ? 'comic' : 'article');
    Animated.spring(offset, { toValue: (index * LINE_WIDTH) / 2, useNativeDriver: hasNativeDriver }).start();
  }, [index, offset]);

  function press(route: { key: string; name: string }, isShown: boolean) {
    const event = navigation?.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isShown && !event?.defaultPrevented) navigation?.navigate(route.name);
  }

  return (
    <View style={styles.bar}>
      <NavBar white title="navbar.kelvoDiscover" onPressLeft={() => navigation?.goBack()} style={styles.navBar} />
      <View role="tablist" style={styles.tabs}>
        {descriptors &&
          state?.routes.map((route, place) => {
            const { tabBarLabel, title } = descriptors[route.key].options;
            const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
            const isShown = place === index;
            return (
              <Pressable
                key={route.key}
                name="KelvoDiscoverComicBtn"
                role="tab"
                aria-selected={isShown}
                hitSlop={0}
                onPress={() => press(route, isShown)}
                style={styles.tab}
              >
                <RuntimeText bold={isShown} translate={label in titles}>
                  {titles[label] ?? label}
                </RuntimeText>
              </Pressable>
            );
          })}
      </View>
      <Animated.View style={[styles.line, { transform: [{ translateX: offset }] }]} />
    </View>
  );
});

const { s } = METRICS.gutter;
const LINE_WIDTH = METRICS.window.width - 2 * s;

const styles = sheet({
  bar: { backgroundColor: Color.white },
  navBar: { backgroundColor: Theme.secondary.orange() },
  tabs: { flexDirection: 'row', marginHorizontal: s },
  tab: { flex: 1, alignItems: 'center', paddingVertical: moderateScale(14) },
  line: {
    width: LINE_WIDTH / 2,
    height: moderateScale(3),
    marginLeft: s,
    borderRadius: moderateScale(2),
    backgroundColor: Theme.primary(),
  },
});
