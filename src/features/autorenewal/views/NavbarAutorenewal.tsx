import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { Color, moderateScale, Pressable, RuntimeText, sheet, Theme } from '@/components';
import { RouteConstant } from '@/navigation/routes';

/** The tabs begin below it: the bar lies over them. */
export const TABS_HEIGHT = moderateScale(64);

const labels: Record<string, string | undefined> = {
  [RouteConstant.AUTORENEWALSELECTDATA]: 'title.package',
  AUTORENEWALSELECTTOPPING: 'title.topping',
};

export function NavbarAutorenewal({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const current = state.routes[state.index];

  function labelOf({ key, name }: typeof current) {
    const { tabBarLabel, title } = descriptors[key].options;
    const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name);
    return labels[label] ?? label;
  }

  function select({ key, name }: typeof current) {
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (key !== current.key && !press.defaultPrevented) navigation.navigate(name);
  }

  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map(route => (
        <Pressable
          key={route.key}
          role="tab"
          testID={`AutorenewalTab-${route.name}`}
          aria-selected={route === current}
          hitSlop={0}
          onPress={() => select(route)}
          style={styles.tab}
        >
          <RuntimeText
            md
            bold={route === current}
            color={route === current ? Color.grey100 : Color.grey75}
            text={labelOf(route)}
          />
          {route === current && <View style={styles.underline} />}
        </Pressable>
      ))}
    </View>
  );
}

const styles = sheet({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    height: moderateScale(48),
    backgroundColor: Theme.light,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: moderateScale(48),
    height: 2,
    borderRadius: 1,
    backgroundColor: Theme.primary(),
  },
});
