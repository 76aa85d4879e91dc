import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator, TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, type ComponentType } from 'react';
import { startBack } from '@/libraries/back';
import { offerNavigationControls } from './controls';
import { AppGoBack, navigationReference } from './reference';
import { stackRoutes, type StackRouteName } from './routes';
import { stackRules } from './rules';
import { screenOfRoute } from './screens';
import { DetailUsageTabs, DiscoverAllTab, LastActivityTab } from './tabs';

const Stack = createStackNavigator();

const commonOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerShown: false,
  animation: 'slide_from_right',
  // Without it a browser lets the page grow with its content, and no list scrolls.
  cardStyle: { flex: 1 },
};

const ownOptions: Partial<Record<StackRouteName, StackNavigationOptions>> = {
  VOUCHERPAYMENTMENU: { gestureEnabled: false },
  VOUCHERPAYMAENTIJOIN: { gestureEnabled: false },
};

const tabScreens: Partial<Record<StackRouteName, () => ComponentType>> = {
  DETAILUSAGEPLAN: () => DetailUsageTabs,
  DISCOVERALL: () => DiscoverAllTab,
  LASTACTIVITY: () => LastActivityTab,
};

const documentTitle = { enabled: false };
const ignoreUnknownRoute = () => {};

export function AppRoute({ setCurrentPage }: { setCurrentPage: (name: StackRouteName) => void }) {
  useEffect(() => startBack(AppGoBack), []);
  useEffect(offerNavigationControls, []);

  const onStateChange = (stack?: NavigationState) => {
    if (stack) setCurrentPage(stack.routes[stack.index].name as StackRouteName);
  };

  return (
    <NavigationContainer
      ref={navigationReference}
      documentTitle={documentTitle}
      onStateChange={onStateChange}
      onUnhandledAction={ignoreUnknownRoute}
    >
      <Stack.Navigator UNSTABLE_router={stackRules} initialRouteName="SPLASHSCREEN" screenOptions={commonOptions}>
        {stackRoutes.map(name => (
          <Stack.Screen
            key={name}
            name={name}
            options={ownOptions[name]}
            getComponent={tabScreens[name] ?? (() => screenOfRoute(name))}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
