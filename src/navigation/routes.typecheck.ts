// Never run: `npm run types` fails when one of the marked lines compiles.
import { AppRouteNavigate, AppRoutePush, AppRoutePushStack, AppRouteReplace, AppRouteReset } from './reference';
import { runtimeRoute, type ScreenProps } from './routes';

export function accepted({ navigation }: ScreenProps<'WEBVIEWPAGE'>, fromLink: string) {
  AppRouteNavigate('AUTHMENU');
  AppRoutePush('DASHBOARD', { screen: 'USAGEPLAN' });
  AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'WEBVIEWPAGE', params: { uri: '' } }] });
  AppRouteReplace(runtimeRoute(fromLink), { any: 1 });
  navigation.setParams({ isWhite: true });
}

export function refused({ navigation, route }: ScreenProps<'WEBVIEWPAGE'>, either: 'SPLASHSCREEN' | 'WEBVIEWPAGE') {
  // @ts-expect-error misspelt
  AppRoutePush('WEBVIEWPAGE', { uri: '', isWite: true });
  // @ts-expect-error of the wrong type
  AppRouteReplace('WEBVIEWPAGE', { uri: 5 });
  // @ts-expect-error missing
  AppRouteNavigate('WEBVIEWPAGE');
  // @ts-expect-error missing for one of the two
  AppRouteNavigate(either);
  // @ts-expect-error the route takes none
  AppRouteNavigate('SPLASHSCREEN', { uri: '' });
  // @ts-expect-error another host's tab
  AppRouteNavigate('DASHBOARD', { screen: 'VODAZOCREDIT' });
  // @ts-expect-error not the tab's
  AppRouteNavigate('DASHBOARD', { screen: 'USAGEPLAN', params: { uri: '' } });
  // @ts-expect-error missing in an entry
  AppRoutePushStack([{ name: 'WEBVIEWPAGE' }]);
  // @ts-expect-error another route's in an entry
  AppRouteReset({ routes: [{ name: 'AUTHMENU', params: { isLogin: true, uri: '' } }] });
  // @ts-expect-error missing
  navigation.push('WEBVIEWPAGE');
  // @ts-expect-error misspelt
  navigation.setParams({ url: '' });
  // @ts-expect-error misspelt
  return route.params?.url;
}
