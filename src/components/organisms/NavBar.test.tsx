/*
 * Checks the navigation bar alone, inside a screen's frame, in a real stack navigator and in an
 * overlay. The cases cover which buttons appear, when a failed picture is retried, where the back
 * arrow leads, and which bar sets the status bar's style and keeps clear of it. Most look at the
 * rendered tree by component type or test id, so renaming an id such as `ArrowBackBtn` breaks
 * them.
 */
import { createNavigationContainerRef, NavigationContainer as Navigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { renderWithStore } from '@test/renderWithStore';
import { Image } from '@/components/controls/Image';
import { UnderBarsContext } from '@/components/controls/useInsets';
import { FullPageModal } from './FullPageModal';
import { NavBar } from './NavBar';
import { NavigationContainer } from './NavigationContainer';

// Jest lifts this call above the imports, so the bar's module already sees Android when it builds
// its styles. The padding of 24 expected in the last test depends on it, as iOS would scale the
// inset.
jest.mock('@/libraries/platform', () => ({ __esModule: true, isIos: false, isAndroid: true }));

/**
 * The bar decides by the presence of a handler, so one that does nothing is enough to bring up a
 * button.
 */
const press = () => {};

// Each row gives a label, a function that builds the bar, and the test ids expected from left to
// right. The first row also passes a red dot and a bonus name of "0", and expects neither to bring
// a button. The frame's rows show that `disableRightNavigation` alone leaves the right button in
// place.
test.each([
  ['no handlers', () => <NavBar isRightRedDot bonusName="0" />, []],
  ['a disabled left side', () => <NavBar onPressLeft={press} disableLeftNavigation />, []],
  [
    'a dashboard',
    () => <NavBar dashboard onPressLeft={press} onPressRight={press} />,
    ['AvatarProfile', 'Notificationid'],
  ],
  [
    'a frame',
    () => <NavigationContainer disableRightNavigation onPressRight={press} />,
    ['ArrowBackBtn', 'Notificationid'],
  ],
  [
    'a frame without sides',
    () => <NavigationContainer disableLeftNavigation disableRightNavigation onPressRight={press} />,
    [],
  ],
])('the buttons of %s', (_, bar, names) => {
  renderWithStore(bar());
  expect(screen.queryAllByRole('button').map(button => button.props.testID)).toEqual(names);
});

test('a picture that failed is tried again only when its address changes', () => {
  // Each call builds a new source object, so the second render proves that the failure is tied to
  // the address and not to the object.
  const bar = (uri: string) => <NavBar dashboard onPressLeft={press} imgSource={{ uri }} />;
  // Null here means that the fallback icon has taken the picture's place.
  const picture = () => screen.UNSAFE_queryByType(Image);

  renderWithStore(bar('https://a.example/1.png'));
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  screen.rerender(bar('https://a.example/1.png'));
  expect(picture()).toBeNull();

  screen.rerender(bar('https://a.example/2.png'));
  expect(picture()?.props.source).toEqual({ uri: 'https://a.example/2.png' });
});

test("a frame's arrow goes back, unless the screen has a handler of its own", () => {
  const [goBack, onPressLeft] = [jest.fn(), jest.fn()];
  renderWithStore(<NavigationContainer navigation={{ goBack }} />);
  fireEvent.press(screen.getByTestId('ArrowBackBtn'));
  screen.rerender(<NavigationContainer navigation={{ goBack }} onPressLeft={onPressLeft} />);
  fireEvent.press(screen.getByTestId('ArrowBackBtn'));

  // Each mock is called once: the first press reaches `goBack`, and the second reaches the
  // screen's handler without going back as well.
  expect([goBack.mock.calls.length, onPressLeft.mock.calls.length]).toEqual([1, 1]);
});

test('a second tap on the arrow, while the page slides out, leaves the next page open', () => {
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<Record<'first' | 'second' | 'third', undefined>>();
  renderWithStore(
    <Navigation ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="second">{() => null}</Stack.Screen>
        <Stack.Screen name="third">{() => <NavBar onPressLeft={() => navigation.goBack()} />}</Stack.Screen>
      </Stack.Navigator>
    </Navigation>,
  );
  // Separate `act` calls let each page settle in the tree before the next opens, giving a stack of
  // first, second, third.
  act(() => navigation.navigate('second'));
  act(() => navigation.navigate('third'));

  // Looked up once, before the first press, so that both presses hit the arrow of the page that is
  // leaving. If both counted, the second would go back from "second" to "first".
  const arrow = screen.getByTestId('ArrowBackBtn');
  fireEvent.press(arrow);
  fireEvent.press(arrow);
  expect(navigation.getCurrentRoute()?.name).toBe('second');
});

// Each expected list holds three readings: on the white page, on the blue one, and after going
// back. An empty reading means that no `StatusBar` is rendered.
test.each([
  ['follows the bar of the screen in front', true, [['dark'], ['light'], ['dark']]],
  ['is left alone by a screen that begins under it', false, [[], [], []]],
])('the status bar %s', (_, isUnderBars, expected) => {
  // Keeps transitions from running on by themselves, so each reading is taken right after its
  // navigation. One style per reading then shows that the page behind adds none.
  jest.useFakeTimers();
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ blue: undefined }>();
  const styles = () => screen.UNSAFE_queryAllByType(StatusBar).map(bar => bar.props.style);

  renderWithStore(
    <UnderBarsContext value={isUnderBars}>
      <Navigation ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="white">{() => <NavBar />}</Stack.Screen>
          <Stack.Screen name="blue">{() => <NavBar color="#fff" />}</Stack.Screen>
        </Stack.Navigator>
      </Navigation>
    </UnderBarsContext>,
  );
  // `styles` reads the live tree, so each result has to be stored before the next navigation
  // changes it.
  const seen = [styles()];
  act(() => navigation.navigate('blue'));
  seen.push(styles());
  act(() => navigation.goBack());
  expect([...seen, styles()]).toEqual(expected);
});

test("on Android an overlay's bar keeps the status bar clear and inks it, a screen's does neither", () => {
  // The top inset is the figure under test: 24 has to come back as the overlay bar's padding.
  const insets = { top: 24, right: 0, bottom: 48, left: 0 };
  renderWithStore(
    <SafeAreaInsetsContext value={insets}>
      <NavBar onPressLeft={press} />
      <FullPageModal visible onClose={press}>
        {null}
      </FullPageModal>
    </SafeAreaInsetsContext>,
  );
  // `findByType` stops at the outermost `View` of each bar, the one that carries the size. The
  // screen's bar comes first in the tree, hence the order 0, 24.
  const bars = screen.UNSAFE_getAllByType(NavBar).map(bar => bar.findByType(View));
  expect(bars.map(bar => StyleSheet.flatten(bar.props.style).paddingTop)).toEqual([0, 24]);
  expect(screen.UNSAFE_queryAllByType(StatusBar).map(bar => bar.props.style)).toEqual(['dark']);
});
