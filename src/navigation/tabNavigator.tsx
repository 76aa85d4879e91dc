import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useDeferredValue, type ComponentType, type ReactElement } from 'react';
import { Dimensions } from 'react-native';
import { useReducedMotion } from '@/libraries/reducedMotion';
import type { RouteName } from './routes';
import { tabRules } from './rules';
import { screenLayout } from './screenFrame';

const initialLayout = { width: Dimensions.get('window').width };
const seeThrough = { backgroundColor: 'transparent' };

/** Each screen stands behind a function, so that its code runs at its first visit. */
export type Tabs = { [Name in RouteName]?: () => ComponentType<never> };

interface TabsTable<Props> {
  tabs: Tabs | ((props: Props) => Tabs);
  /** The tab shown first, and the one the back key returns to. Without it the back key leaves the host. */
  home?: RouteName;
  bar: ComponentType<MaterialTopTabBarProps & Props & { swipeEnabled: boolean }>;
  /** A bar at the bottom is drawn in front of the pages and pins itself over their top edge. */
  barPosition: 'top' | 'bottom';
  swipe?: boolean | ((props: Props) => boolean);
  isSeeThrough?: boolean;
  isLazy?: boolean;
}

type LayoutProps = { navigation: { isFocused: () => boolean }; children: ReactElement };

/** The tab in view is drawn first; the others follow by themselves. */
function TabInTurn({ navigation, children }: LayoutProps) {
  return useDeferredValue(true, navigation.isFocused()) ? screenLayout({ children }) : null;
}

const tabLayout = (props: LayoutProps) => <TabInTurn {...props} />;

/** What the host passes is handed on to the tab bar. */
export function tabNavigator<Props extends object = object>(table: TabsTable<Props>) {
  const Tab = createMaterialTopTabNavigator();
  const { tabs, home, bar: TabBar, barPosition, swipe = true, isSeeThrough, isLazy } = table;

  return function TabNavigator(props: Props) {
    const animationEnabled = !useReducedMotion();
    const swipeEnabled = typeof swipe === 'function' ? swipe(props) : swipe;
    return (
      <Tab.Navigator
        UNSTABLE_router={tabRules}
        initialRouteName={home}
        backBehavior={home ? 'initialRoute' : 'none'}
        initialLayout={initialLayout}
        tabBarPosition={barPosition}
        tabBar={barProps => <TabBar {...props} {...barProps} swipeEnabled={swipeEnabled} />}
        screenLayout={tabLayout}
        screenOptions={{
          animationEnabled,
          swipeEnabled,
          lazy: isLazy,
          sceneStyle: isSeeThrough ? seeThrough : undefined,
        }}
      >
        {Object.entries(typeof tabs === 'function' ? tabs(props) : tabs).map(([name, screen]) => (
          <Tab.Screen key={name} name={name} getComponent={screen as () => ComponentType} />
        ))}
      </Tab.Navigator>
    );
  };
}
