import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import type { TextKey, TextParams } from '@/languages/types';
import { AppGoBack } from '@/navigation/reference';
import { Pressable } from '../controls/Pressable';
import { Text } from '../controls/Text';
import { Color, moderateScale, sheet, Theme } from '../theme';
import { NavBar } from './NavBar';

const PAGE_TABS_HEIGHT = moderateScale(44);

type Props = Pick<MaterialTopTabBarProps, 'state' | 'navigation'> & {
  title: TextKey;
  tabs: Record<string, { label: TextKey; name: string; params?: TextParams }>;
  /** White words, over a banner. */
  isLight?: boolean;
  onPressTab?: (route: string) => unknown;
};

/** The navigation bar and the row of tabs of a page that is a tab navigator. */
export function PageTabs({ state, navigation, title, tabs, isLight, onPressTab }: Props) {
  const current = state.routes[state.index];

  function select({ key, name }: typeof current) {
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    onPressTab?.(name);
    if (key !== current.key && !press.defaultPrevented) navigation.navigate(name);
  }

  return (
    <View style={isLight ? styles.overBanner : styles.onWhite}>
      <NavBar white={isLight} title={title} onPressLeft={AppGoBack} />
      <View role="tablist" style={styles.tabs}>
        {state.routes.map(route => {
          const isCurrent = route === current;
          const [ink, line] = isCurrent ? [Theme.dark, Theme.primary()] : [Color.grey75, Color.grey25];
          return (
            <Pressable
              key={route.key}
              role="tab"
              name={tabs[route.name].name}
              aria-selected={isCurrent}
              hitSlop={0}
              onPress={() => select(route)}
              style={[styles.tab, !isLight && { borderBottomWidth: 2, borderBottomColor: line }]}
            >
              <Text
                md
                bold={isCurrent}
                color={isLight ? Theme.light : ink}
                text={tabs[route.name].label}
                params={tabs[route.name].params}
              />
              {isLight && isCurrent && <View style={styles.underline} />}
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = sheet({
  overBanner: { position: 'absolute', top: 0, left: 0, right: 0 },
  onWhite: { backgroundColor: Theme.light },
  tabs: { flexDirection: 'row', height: PAGE_TABS_HEIGHT },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: {
    position: 'absolute',
    bottom: moderateScale(4),
    width: moderateScale(32),
    height: 2,
    borderRadius: 1,
    backgroundColor: Theme.light,
  },
});
