import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Component, type ComponentType, type PropsWithChildren, type ReactElement } from 'react';
import { renderWithStore } from '@test/renderWithStore';
import { isIos } from '@/libraries/platform';
import { AppRouteReset, navigationReference } from '@/navigation/reference';
import { runtimeRoute, stackRoutes } from '@/navigation/routes';
import { tabNavigator } from '@/navigation/tabNavigator';
import { ACC_ACTIVATED } from '@/utils/constants';
import { connectLayers } from '../connectLayers';
import { AppRoute } from './AppRoute';

jest.mock('@/libraries/log');
jest.unmock('@/libraries/smsRetriever');
jest.mock('@/navigation/tabNavigator', () => ({
  tabNavigator: jest.fn(jest.requireActual('@/navigation/tabNavigator').tabNavigator),
}));

const subscriber = { id: '7', name: 'Sari', phone: '085100000001', accountStatus: ACC_ACTIVATED, isActivated: true };

class UnansweredRequest {
  open() {}
  setRequestHeader() {}
  send() {}
  abort() {}
}

/** React logs every error that a boundary catches; one that none catches is thrown by `act`. */
async function caughtWhileDrawing(view: ReactElement, open = () => {}) {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  renderWithStore(view, { profile: subscriber });
  await act(async () => open());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return logged.mock.calls
    .filter(parts => parts.some(part => String(part).includes('The above error occurred')))
    .map(parts => parts.find(part => part instanceof Error));
}

function everyTab() {
  const features = join(__dirname, '../../features');
  for (const file of readdirSync(features, { recursive: true, encoding: 'utf8' })) {
    if (/\btabs\.tsx?$/.test(file)) jest.requireActual(join(features, file));
  }
  const everySwitchOn = new Proxy({}, { get: () => true });
  return jest
    .mocked(tabNavigator)
    .mock.calls.flatMap(([{ tabs }]) => Object.entries(typeof tabs === 'function' ? tabs(everySwitchOn) : tabs));
}

beforeAll(() => {
  expect(isIos).toBe(true);
  Object.assign(globalThis, { XMLHttpRequest: UnansweredRequest, fetch: () => new Promise(() => {}) });
  connectLayers();
  jest.useFakeTimers();
});

afterEach(() => {
  jest.clearAllTimers();
  jest.mocked(console.error).mockRestore();
});

it('sees an error that a boundary hides', async () => {
  class Boundary extends Component<PropsWithChildren> {
    override state = { hasFailed: false };
    static getDerivedStateFromError = () => ({ hasFailed: true });
    override render = () => (this.state.hasFailed ? null : this.props.children);
  }
  const Broken = (): never => {
    throw new Error('broken');
  };
  const view = (
    <Boundary>
      <Broken />
    </Boundary>
  );
  expect(await caughtWhileDrawing(view)).toEqual([new Error('broken')]);
});

it.each(stackRoutes)('draws the route %s', async name => {
  const shown = jest.fn();
  const open = () => AppRouteReset({ routes: [{ name: runtimeRoute(name) }] });
  expect(await caughtWhileDrawing(<AppRoute setCurrentPage={shown} />, open)).toEqual([]);
  expect(shown).toHaveBeenCalledWith(name);
});

// Each stands alone, since a host that waits for an answer draws no tabs.
it.each(everyTab())('draws the tab %s', async (name, screen) => {
  const Stack = createStackNavigator();
  const Host: ComponentType = tabNavigator({ tabs: { [name]: screen }, bar: () => null, barPosition: 'top' });
  const view = (
    <NavigationContainer ref={navigationReference}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="host" component={Host} />
      </Stack.Navigator>
    </NavigationContainer>
  );
  expect(await caughtWhileDrawing(view)).toEqual([]);
});
