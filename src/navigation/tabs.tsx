/*
 * Builds the app's tab hosts from small tables that name the tabs, the bar and the swipe
 * behaviour. Each table goes once, at import, through a shared factory that returns a component.
 * At render that component works out the tab list and the swipe setting from its props, then hands
 * the same props to the bar. Two helpers cover the hosts that come in a signed-in and a guest
 * variant, so both variants differ in their routes alone. Navigation inside the hosts follows the
 * shared tab rules.
 */
import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Dimensions } from 'react-native';
import { Components } from '@/components';
import { isAndroid } from '@/libraries/platform';
import { RouteConstant, type RouteName } from './routes';
import { tabRules } from './rules';
import { screenNamed, screenOfRoute, type ScreenName } from './screens';

/**
 * Read once at import, so a later rotation does not change it. It only gives the pager a width to
 * start from before it has been measured.
 */
const initialLayout = { width: Dimensions.get('window').width };
const seeThrough = { backgroundColor: 'transparent' };

interface TabsTable<Props> {
  /**
   * The function form is called on every render of the host, so the list can follow its props. A
   * name serves as both route name and React key and must not occur twice in one list.
   */
  tabs: RouteName[] | ((props: Props) => RouteName[]);
  /** One screen for all tabs; without it each tab shows the screen of its name. */
  screen?: ScreenName;
  /** The tab shown first, and the one the back key returns to. Without it the back key leaves the host. */
  home?: RouteName;
  /**
   * A key rather than a component, which lets the tables be built at import without reading the
   * bar itself.
   */
  bar: keyof typeof Components;
  /** A bar at the bottom is drawn in front of the pages and pins itself over their top edge. */
  barPosition: 'top' | 'bottom';
  /**
   * Left out, swiping is on. A function gets the host's props and decides anew on each render.
   */
  swipe?: boolean | ((props: Props) => boolean);
  isSeeThrough?: boolean;
  /**
   * When true, a tab is mounted at its first visit; otherwise all tabs mount together with the
   * host.
   */
  isLazy?: boolean;
}

/** What the host passes is handed on to the tab bar. */
function tabNavigator<Props extends object = object>(table: TabsTable<Props>) {
  // Created once per table, outside the component. Inside it, each render would make a new
  // navigator type, and React would remount every tab and lose its state.
  const Tab = createMaterialTopTabNavigator();
  const { tabs, screen, home, bar, barPosition, swipe = true, isSeeThrough, isLazy } = table;

  return function Tabs(props: Props) {
    const TabBar = Components[bar] as ComponentType<MaterialTopTabBarProps>;
    const swipeEnabled = typeof swipe === 'function' ? swipe(props) : swipe;
    // The resolved swipeEnabled is spread last so that the bar and the pages agree. If a dashboard
    // host passes none, the bar still receives true rather than undefined.
    return (
      <Tab.Navigator
        UNSTABLE_router={tabRules}
        initialRouteName={home}
        backBehavior={home ? 'initialRoute' : 'none'}
        initialLayout={initialLayout}
        tabBarPosition={barPosition}
        tabBar={barProps => <TabBar {...barProps} {...props} {...{ swipeEnabled }} />}
        screenOptions={{ swipeEnabled, lazy: isLazy, sceneStyle: isSeeThrough ? seeThrough : undefined }}
      >
        {(typeof tabs === 'function' ? tabs(props) : tabs).map(name => (
          <Tab.Screen
            key={name}
            name={name}
            getComponent={() => (screen ? screenNamed(screen) : screenOfRoute(name))}
          />
        ))}
      </Tab.Navigator>
    );
  };
}

/**
 * The middle tab is home: DashboardTabs opens on THELATEST, and the back key returns there from
 * either side.
 */
const dashboard = (tabs: [RouteName, RouteName, RouteName]) =>
  tabNavigator<{ swipeEnabled?: boolean }>({
    tabs,
    home: tabs[1],
    bar: 'NavbarDashboard',
    barPosition: 'bottom',
    // The default applies to undefined only, so a host must pass false to hold the pages still.
    swipe: ({ swipeEnabled = true }) => swipeEnabled,
    isSeeThrough: true,
  });

const beyondTelco = (tabs: [RouteName, RouteName], community: RouteName) =>
  tabNavigator<{ featureKelvoSpace?: boolean; isVOdazoMaintenance?: boolean }>({
    // The community tab is appended to a copy, leaving the shared array as it was. With the flag
    // set, BeyondTelcoTabs shows ENTERTAINMENT, DISCOVER and KELVOSPACE, without it the first two;
    // home is in both lists, so it stays valid when the flag changes.
    tabs: ({ featureKelvoSpace }) => (featureKelvoSpace ? [...tabs, community] : tabs),
    home: tabs[0],
    bar: 'NavbarBeyondTelco',
    barPosition: 'top',
    swipe: false,
  });

interface ShopBarProps {
  onTabChanged?: (tab: RouteName) => void;
  navBarTransparent?: boolean;
}

export const DashboardTabs = dashboard(['USAGEPLAN', 'THELATEST', 'KTAINMENT']);
export const DashboardGuestTabs = dashboard(['USAGEPLANGUEST', 'THELATESTGUEST', 'KTAINMENTGUEST']);
export const BeyondTelcoTabs = beyondTelco(['ENTERTAINMENT', 'DISCOVER'], 'KELVOSPACE');
export const BeyondTelcoTabsGuest = beyondTelco(['ENTERTAINMENTGUEST', 'DISCOVERGUEST'], 'KELVOSPACEGUEST');

/**
 * All three tabs mount the same screen, so the route name is what sets one instance apart from
 * another.
 */
export const DetailUsageTabs = tabNavigator({
  tabs: ['DETAILDATA', 'DETAILTOPPING', 'DETAILVOICE'],
  screen: 'DetailUsagePlan',
  bar: 'NavbarDetailUsage',
  barPosition: 'bottom',
});

export const GiftingTabs = tabNavigator<{ giftType?: string }>({
  tabs: ['LISTPACKAGESGIFT', 'LISTTOPPINGSGIFT', 'LISTCREDITSGIFT'],
  bar: 'NavbarPackageGift',
  barPosition: 'bottom',
});

export const TopUpTabs = tabNavigator<
  ShopBarProps & {
    validity?: unknown;
    stickyFilter?: boolean;
    /**
     * Parameters typed never let a host pass a handler with any parameter list.
     */
    onPressFilter?: (...choice: never[]) => void;
    listFilterPackages?: unknown[];
  }
>({
  tabs: ['VODAZOPACKAGE', 'VODAZOTOPPING', 'VODAZOCREDIT'],
  bar: 'NavbarVodazo',
  barPosition: 'bottom',
});

export const NotificationTab = tabNavigator({
  tabs: ['NOTIFICATIONUPDATE', 'NOTIFICATIONTRANSACTION'],
  bar: 'NavbarNotification',
  barPosition: 'bottom',
});

export const LastActivityTab = tabNavigator({
  tabs: ['TRANSACTIONLIST', 'LASTUSAGEACTIVITY'],
  bar: 'NavbarActivity',
  barPosition: 'top',
});

export const AutorenewalTabs = tabNavigator<ShopBarProps>({
  tabs: [RouteConstant.AUTORENEWALSELECTDATA, 'AUTORENEWALSELECTTOPPING'],
  bar: 'NavbarAutorenewal',
  barPosition: 'bottom',
  isLazy: isAndroid,
});

export const DiscoverAllTab = tabNavigator({
  tabs: ['DISCOVERALLNEWS', 'COMICLIST'],
  bar: 'NavbarDiscoverAll',
  barPosition: 'top',
});

export const RewardListTab = tabNavigator({
  tabs: ['BRANDLIST', 'VOUCHERLIST'],
  bar: 'NavbarRewardList',
  barPosition: 'top',
});

/**
 * These props go to the bar alone; neither flag changes the two tabs listed here.
 */
export const KstampTab = tabNavigator<{
  kCoin?: number;
  todayStamp?: number;
  totalStamp?: number;
  featureKstamp?: boolean;
  featureKstampRedeem?: boolean;
}>({
  tabs: ['REDEEMKSTAMP', 'DAILYMISSION'],
  bar: 'NavbarKStamp',
  barPosition: 'top',
});
