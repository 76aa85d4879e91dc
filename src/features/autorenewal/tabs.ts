/*
 * Joins the choice of data packages and that of toppings into one tab navigator with its own bar.
 * Screens are given as functions, so each is fetched when asked for, and lazy tabs are limited to
 * Android.
 */
import { isAndroid } from '@/libraries';
import { RouteConstant, type RouteName } from '@/navigation/routes';
import { tabNavigator } from '@/navigation/tabNavigator';
import { AutorenewalSelectData } from './screens/AutorenewalSelectData';
import { AutorenewalSelectTopping } from './screens/AutorenewalSelectTopping';
import { NavbarAutorenewal } from './views/NavbarAutorenewal';

export const AutorenewalTabs = tabNavigator<{ onTabChanged?: (tab: RouteName) => void; navBarTransparent?: boolean }>({
  tabs: {
    [RouteConstant.AUTORENEWALSELECTDATA]: () => AutorenewalSelectData,
    AUTORENEWALSELECTTOPPING: () => AutorenewalSelectTopping,
  },
  bar: NavbarAutorenewal,
  barPosition: 'bottom',
  isLazy: isAndroid,
});
