import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCurrentScreen } from '@/analytics/firebaseAnalytics';
import { store } from '@/store/store';
import { AppRoute } from './AppRoute';
import {
  AppGetCurrentPage,
  AppGoBack,
  AppRouteNavigate,
  AppRoutePush,
  AppRoutePushStack,
  AppRouteReplace,
  AppRouteReset,
  navigationReference,
} from '@/navigation/reference';
import {
  RouteConstant,
  runtimeRoute,
  type RouteName,
  type ScreenNavigation,
  type ScreenProps,
} from '@/navigation/routes';

const mockHandles = {} as Record<RouteName, ScreenNavigation>;

// Blank screens that give away their navigation handles, so that the rules are tested and not the features.
const mockHosts: Record<string, string> = {
  DASHBOARD: 'DashboardTabs',
  TOPUPPAGE: 'TopUpTabs',
  KTAINMENTDETAIL: 'BeyondTelcoTabs',
  AUTORENEWALPACKAGES: 'AutorenewalTabs',
};

function MockScreen({ navigation, route }: ScreenProps) {
  Object.assign(mockHandles, { [route.name]: navigation });
  const Tabs = jest.requireActual('@/indexes/constantsIndex')[mockHosts[route.name]];
  return Tabs ? <Tabs /> : null;
}

jest.mock('./screens', () => ({ screenOfRoute: () => MockScreen }));
jest.mock('@/navigation/tabNavigator', () => {
  const { tabNavigator } = jest.requireActual('@/navigation/tabNavigator');
  const blank = (tabs: object) => Object.fromEntries(Object.keys(tabs).map(name => [name, () => MockScreen]));
  return {
    tabNavigator: ({ tabs, ...table }: { tabs: object }) =>
      tabNavigator({
        ...table,
        bar: () => null,
        tabs: (props: object) => blank(typeof tabs === 'function' ? tabs(props) : tabs),
      }),
  };
});
jest.mock('@/analytics/firebaseAnalytics', () => ({ setCurrentScreen: jest.fn() }));

const to =
  (...names: RouteName[]) =>
  () =>
    AppRouteReset({ index: 0, routes: names.map(name => ({ name: runtimeRoute(name) })) });
const stack = () => navigationReference.getRootState()?.routes.map(route => route.name);

async function walk(steps: (() => void)[], setCurrentPage = () => {}) {
  render(
    <Provider store={store}>
      <AppRoute setCurrentPage={setCurrentPage} />
    </Provider>,
  );
  for (const step of steps) await act(async () => step());
}

beforeEach(() => jest.useFakeTimers().clearAllMocks());
afterEach(() => jest.useRealTimers());

it('does nothing before the navigator is there', () => {
  AppRouteNavigate('FAQ');
  to('FAQ')();
  AppGoBack();
  expect(AppGetCurrentPage()).toBeUndefined();
});

interface Case {
  steps: (() => void)[];
  open: RouteName[];
  tab?: RouteName;
  params?: object;
}

const cases: Record<string, Case> = {
  'navigate returns to the topmost open route and merges its parameters': {
    steps: [
      to('FAQ'),
      () => AppRoutePush(runtimeRoute('FAQ'), { a: 1, b: 1 }),
      () => AppRouteNavigate('TOPIC'),
      () => AppRouteNavigate(runtimeRoute('FAQ'), { b: 2 }),
    ],
    open: ['FAQ', 'FAQ'],
    params: { a: 1, b: 2 },
  },
  "so does a screen's own handle": {
    steps: [
      to('PROFILE'),
      () => AppRoutePush(runtimeRoute('FAQ'), { a: 1 }),
      () => AppRoutePush('TOPIC'),
      () => mockHandles.TOPIC.navigate(runtimeRoute('FAQ'), { b: 2 }),
    ],
    open: ['PROFILE', 'FAQ'],
    params: { a: 1, b: 2 },
  },
  'replace keeps the routes beneath, also from a tab': {
    steps: [to('PROFILE', 'TOPUPPAGE'), () => AppRouteReplace(runtimeRoute('FAQ'), { a: 1 })],
    open: ['PROFILE', 'FAQ'],
    params: { a: 1 },
  },
  'a list of routes returns to its first and opens the rest': {
    steps: [
      to('PROFILE', 'FAQ'),
      () => AppRoutePushStack([{ name: 'PROFILE' }, { name: runtimeRoute('WEBVIEWPAGE'), params: { a: 1 } }]),
    ],
    open: ['PROFILE', 'WEBVIEWPAGE'],
    params: { a: 1 },
  },
  'the yes and no of a link arrive as booleans, also on a tab': {
    steps: [
      () =>
        AppRoutePushStack([
          {
            name: runtimeRoute('TOPUPPAGE'),
            params: { screen: 'VODAZOTOPPING', params: { isEdit: 'true', autoEdit: 'false', title: 'true' } },
          },
        ]),
    ],
    open: ['SPLASHSCREEN', 'TOPUPPAGE'],
    tab: 'VODAZOTOPPING',
    params: { isEdit: true, autoEdit: false, title: 'true' },
  },
  'a reset shows its last route whatever the index, on the tab asked for': {
    steps: [
      () =>
        AppRouteReset({
          index: 0,
          routes: [
            { name: 'DASHBOARD' },
            { name: 'TOPUPPAGE', params: { screen: runtimeRoute('VODAZOTOPPING'), params: { planId: '7' } } },
          ],
        }),
    ],
    open: ['DASHBOARD', 'TOPUPPAGE'],
    tab: 'VODAZOTOPPING',
    params: { planId: '7' },
  },
  "a reset through a tab's handle replaces the stack, not the tabs": {
    steps: [
      to('PROFILE', 'DASHBOARD'),
      () => mockHandles.THELATEST.reset({ index: 2, routes: [{ name: 'KTAINMENT' }] }),
    ],
    open: ['KTAINMENT'],
  },
  'a tab of the focused screen is selected, though the stack knows the name too': {
    steps: [to('DASHBOARD'), () => AppRouteNavigate('KTAINMENT')],
    open: ['DASHBOARD'],
    tab: 'KTAINMENT',
  },
  'a tab keeps its parameters': {
    steps: [
      to('DASHBOARD'),
      () => AppRouteNavigate(runtimeRoute('USAGEPLAN'), { a: 1 }),
      AppGoBack,
      () => AppRouteNavigate(runtimeRoute('USAGEPLAN'), { b: 2 }),
    ],
    open: ['DASHBOARD'],
    tab: 'USAGEPLAN',
    params: { a: 1, b: 2 },
  },
  'a host selects one of its own tabs': {
    steps: [to('DASHBOARD'), () => mockHandles.DASHBOARD.navigate('USAGEPLAN')],
    open: ['DASHBOARD'],
    tab: 'USAGEPLAN',
  },
  'the tabs of a covered screen are never reached into': {
    steps: [
      to('DASHBOARD'),
      () => AppRoutePush('FAQ'),
      () => AppRouteNavigate('USAGEPLAN'),
      () => mockHandles.THELATEST.navigate('USAGEPLAN'),
      AppGoBack,
    ],
    open: ['DASHBOARD'],
    tab: 'THELATEST',
  },
  'returning to a host leaves it on the tab the user chose': {
    steps: [
      () => AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOTOPPING' }),
      () => AppRouteNavigate('VODAZOCREDIT'),
      () => AppRoutePush('FAQ'),
      () => AppRouteNavigate('TOPUPPAGE'),
    ],
    open: ['SPLASHSCREEN', 'TOPUPPAGE'],
    tab: 'VODAZOCREDIT',
  },
  'returning to a host can ask for the same tab again': {
    steps: [
      () => AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOTOPPING' }),
      () => AppRouteNavigate('VODAZOCREDIT'),
      () => AppRoutePush('FAQ'),
      () => AppRouteNavigate('TOPUPPAGE', { screen: 'VODAZOTOPPING' }),
    ],
    open: ['SPLASHSCREEN', 'TOPUPPAGE'],
    tab: 'VODAZOTOPPING',
  },
  'back on the dashboard selects its first-shown tab, and never closes the last route': {
    steps: [to('DASHBOARD'), () => AppRouteNavigate('USAGEPLAN'), AppGoBack, AppGoBack],
    open: ['DASHBOARD'],
    tab: 'THELATEST',
  },
  'back in the shop leaves it from any tab': {
    steps: [to('PROFILE', 'TOPUPPAGE'), () => AppRouteNavigate('VODAZOTOPPING'), AppGoBack],
    open: ['PROFILE'],
  },
  'without the community switch its name is the stack route': {
    steps: [to('KTAINMENTDETAIL'), () => AppRouteNavigate('KELVOSPACE')],
    open: ['KTAINMENTDETAIL', 'KELVOSPACE'],
  },
  'the misspelt tab is reached through its member': {
    steps: [
      () => AppRouteNavigate('AUTORENEWALPACKAGES', { screen: 'AUTORENEWALSELECTTOPPING' }),
      () => AppRouteNavigate(RouteConstant.AUTORENEWALSELECTDATA),
    ],
    open: ['SPLASHSCREEN', 'AUTORENEWALPACKAGES'],
    tab: 'AUTOREENEWALSELECTDATA',
  },
  'a name that no navigator has changes nothing': {
    steps: [
      to('FAQ'),
      () => AppRouteNavigate('SPACE'),
      () => AppRoutePush('SPACE'),
      () => AppRouteReplace('SPACE'),
      to('PROFILE', 'SPACE'),
    ],
    open: ['FAQ'],
  },
};

it.each(Object.entries(cases))('%s', async (_, { steps, open, tab, params }) => {
  await walk(steps);
  expect(stack()).toEqual(open);
  expect(AppGetCurrentPage()).toBe(tab ?? open.at(-1));
  if (params) expect(navigationReference.getCurrentRoute()?.params).toEqual(params);
});

it('tells the root of every change, but reports and stores only a change of focus', async () => {
  const setCurrentPage = jest.fn();
  await walk(
    [
      to('CHOOSEPACKAGE'),
      () => AppRouteNavigate(runtimeRoute('CHOOSEPACKAGE'), { a: 1 }),
      () => AppRoutePush('CHOOSEPACKAGE'),
    ],
    setCurrentPage,
  );
  expect(setCurrentPage).toHaveBeenCalledTimes(3);
  expect(jest.mocked(setCurrentScreen).mock.calls).toEqual([['Choose Package rOduz']]);
  expect(store.getState().popup.navigation).toHaveLength(1);

  await act(async () => AppRouteNavigate('DASHBOARD', { screen: 'USAGEPLAN' }));
  expect(setCurrentPage).toHaveBeenLastCalledWith('DASHBOARD');
  expect(store.getState().popup.navigation).toHaveLength(3);
});
