import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';
import type { OpenRoute, RouteEntry, RouteName, RouteStack } from './routes';

export const navigationReference = createNavigationContainerRef<ParamListBase>();

function dispatch(action: Parameters<typeof navigationReference.dispatch>[0]) {
  if (navigationReference.isReady()) navigationReference.dispatch(action);
}

/** Returns to the route when it is open already, merging the parameters; else opens it. */
export const AppRouteNavigate: OpenRoute = (name: string, params: object = {}) =>
  dispatch(CommonActions.navigate(name, params));

export const AppRoutePush: OpenRoute = (name: string, params: object = {}) => dispatch(StackActions.push(name, params));

export const AppRoutePushStack = (entries: RouteEntry[]) =>
  entries.forEach(({ name, params }) => dispatch(CommonActions.navigate(name, params ?? {})));

export const AppRouteReplace: OpenRoute = (name: string, params: object = {}) =>
  dispatch(StackActions.replace(name, params));

/** The last route is the one shown, whatever the index says. */
export const AppRouteReset = ({ routes }: RouteStack) =>
  dispatch(CommonActions.reset({ index: routes.length - 1, routes }));

export function AppGoBack() {
  if (navigationReference.isReady() && navigationReference.canGoBack()) navigationReference.goBack();
}

/** Tells pages apart, also two of one name. Another tab is still the same page. */
export function getPageInFront() {
  const stack = navigationReference.current?.getRootState();
  return stack?.routes[stack.index].key;
}

/** The focused tab's name where the route on top has tabs. */
export const AppGetCurrentPage = () =>
  navigationReference.isReady() ? (navigationReference.getCurrentRoute()?.name as RouteName | undefined) : undefined;
