import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator, TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useRef, type ComponentType } from 'react';
import { setCurrentScreen } from '@/analytics/firebaseAnalytics';
import { StaysOpen } from '@/components/kit/renewal';
import { ScreenBoundary } from '@/components/kit/ScreenBoundary';
import { Color } from '@/components/theme';
import { startBack } from '@/libraries/back';
import { isIos } from '@/libraries/platform';
import { useReducedMotion } from '@/libraries/reducedMotion';
import { useAppDispatch } from '@/store/hooks';
import { setModalNavigation } from '@/store/slices/popup';
import { offerNavigationControls } from './journeyControls';
import { AppGetCurrentPage, AppGoBack, navigationReference } from '@/navigation/reference';
import { stackRoutes, type RouteName, type StackRouteName } from '@/navigation/routes';
import { stackRules } from '@/navigation/rules';
import { ScreenFrameContext, screenLayout } from '@/navigation/screenFrame';
import { screenOfRoute } from './screens';
import { screenViewNames } from './screenViews';
import { DiscoverAllTab } from '@/features/discover/tabs';
import { loadLostSettingsOfPages } from '@/features/startSettings/startSettings';
import { DetailUsageTabs, LastActivityTab } from '@/features/usage/tabs';

const Stack = createStackNavigator();

/** What a page without a ground of its own stands on. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Color.grey15 } };

const commonOptions: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  headerShown: false,
  animation: 'slide_from_right',
  // Without it a browser lets the page grow with its content, and no list scrolls.
  cardStyle: { flex: 1 },
};

// Without an animation the stack would also switch off the swipe back.
const stillOptions: StackNavigationOptions = { ...commonOptions, animation: 'none', gestureEnabled: isIos };

const ownOptions: Partial<Record<StackRouteName, StackNavigationOptions>> = {
  VOUCHERPAYMENTMENU: { gestureEnabled: false },
  VOUCHERPAYMAENTIJOIN: { gestureEnabled: false },
};

const tabScreens: Partial<Record<StackRouteName, () => ComponentType>> = {
  DETAILUSAGEPLAN: () => DetailUsageTabs,
  DISCOVERALL: () => DiscoverAllTab,
  LASTACTIVITY: () => LastActivityTab,
};

const pageLayout = (props: Parameters<typeof screenLayout>[0]) => <StaysOpen>{screenLayout(props)}</StaysOpen>;

const documentTitle = { enabled: false };
const ignoreUnknownRoute = () => {};

export function AppRoute({ setCurrentPage }: { setCurrentPage: (name: StackRouteName) => void }) {
  const dispatch = useAppDispatch();
  const isStill = useReducedMotion();
  const lastFocused = useRef<RouteName>(undefined);

  useEffect(() => startBack(AppGoBack), []);
  useEffect(offerNavigationControls, []);

  const onStateChange = (stack?: NavigationState) => {
    if (!stack) return;
    setCurrentPage(stack.routes[stack.index].name as StackRouteName);

    const focused = AppGetCurrentPage();
    if (!focused || focused === lastFocused.current) return;
    lastFocused.current = focused;
    dispatch(setModalNavigation(stack.routes));
    void dispatch(loadLostSettingsOfPages());
    const screenView = screenViewNames[focused];
    if (screenView) void setCurrentScreen(screenView);
  };

  return (
    <NavigationContainer
      ref={navigationReference}
      theme={theme}
      documentTitle={documentTitle}
      onStateChange={onStateChange}
      onUnhandledAction={ignoreUnknownRoute}
    >
      <ScreenFrameContext value={ScreenBoundary}>
        <Stack.Navigator
          screenLayout={pageLayout}
          UNSTABLE_router={stackRules}
          initialRouteName="SPLASHSCREEN"
          screenOptions={isStill ? stillOptions : commonOptions}
        >
          {stackRoutes.map(name => (
            <Stack.Screen
              key={name}
              name={name}
              options={ownOptions[name]}
              getComponent={tabScreens[name] ?? (() => screenOfRoute(name))}
            />
          ))}
        </Stack.Navigator>
      </ScreenFrameContext>
    </NavigationContainer>
  );
}
