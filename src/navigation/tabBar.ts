import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

/** The entries of a tab bar. A press can be stopped by whoever listens to "tabPress". */
export function tabsOf({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  return state.routes.map(({ key, name }, index) => {
    const { tabBarLabel, title } = descriptors?.[key]?.options ?? {};
    const isActive = index === state.index;
    return {
      key,
      name,
      isActive,
      label: typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name),
      select() {
        const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
        if (!isActive && !press.defaultPrevented) navigation.navigate(name);
      },
    };
  });
}
