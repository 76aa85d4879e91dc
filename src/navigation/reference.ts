import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';
import { isFlag, type OpenRoute, type RouteEntry, type RouteName, type RouteStack } from './routes';

export const navigationReference = createNavigationContainerRef<ParamListBase>();

function dispatch(action: Parameters<typeof navigationReference.dispatch>[0]) {
  if (navigationReference.isReady()) navigationReference.dispatch(action);
}

/** Returns to the route when it is open already, merging the parameters; else opens it. */
export const AppRouteNavigate: OpenRoute = (name: string, params: object = {}) =>
  dispatch(CommonActions.navigate(name, params));

export const AppRoutePush: OpenRoute = (name: string, params: object = {}) => dispatch(StackActions.push(name, params));

export const AppRouteReplace: OpenRoute = (name: string, params: object = {}) =>
  dispatch(StackActions.replace(name, params));

/** The last route is the one shown, whatever the index says. */
export const AppRouteReset = ({ routes }: RouteStack) =>
  dispatch(CommonActions.reset({ index: routes.length - 1, routes }));

let openings = 0;

/** A page that is open already gives way to a new one. A host of tabs stays, and is told by a number that changes. */
function openAnew({ name, params = {} }: RouteEntry) {
  const routes = (navigationReference.isReady() && navigationReference.getRootState()?.routes) || [];
  const at = routes.findLastIndex(route => route.name === name);
  if (at < 0) dispatch(CommonActions.navigate(name, params));
  else if (routes[at].state) dispatch(CommonActions.navigate(name, { ...params, opening: ++openings }));
  else AppRouteReset({ routes: [...(routes.slice(0, at) as RouteEntry[]), { name, params } as RouteEntry] });
}

/** A link can only write texts. What is a yes or no arrives as a boolean, also on a host's tab. */
const readFlags = (params: object): object =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => {
      if (name === 'params' && value && typeof value === 'object') return [name, readFlags(value)];
      return [name, isFlag(name) && (value === 'true' || value === 'false') ? value === 'true' : value];
    }),
  );

/** How links open pages: each in turn, and the last one anew. */
export function AppRoutePushStack(entries: RouteEntry[]) {
  const pages = entries.map(({ name, params = {} }) => ({ name, params: readFlags(params) }) as RouteEntry);
  pages.slice(0, -1).forEach(({ name, params }) => dispatch(CommonActions.navigate(name, params)));
  pages.slice(-1).forEach(openAnew);
}

export function AppGoBack() {
  if (navigationReference.isReady() && navigationReference.canGoBack()) navigationReference.goBack();
}

/** Tells pages apart, also two of one name. Another tab is still the same page. */
export function getPageInFront() {
  const stack = navigationReference.current?.getRootState();
  return stack?.routes[stack.index].key;
}

/** Whatever tab it shows. */
export function isInFront(...names: RouteName[]) {
  const stack = navigationReference.current?.getRootState();
  const page = stack?.routes[stack.index].name;
  return names.some(name => name === page);
}

export const isRouteOpen = (name: RouteName) =>
  navigationReference.isReady() && !!navigationReference.getRootState()?.routes.some(route => route.name === name);

/** Under the page in front. */
export function isBeneath(...names: RouteName[]) {
  const stack = navigationReference.current?.getRootState();
  return !!stack?.routes.slice(0, -1).some(route => names.some(name => name === route.name));
}

/** The focused tab's name where the route on top has tabs. */
export const AppGetCurrentPage = () =>
  navigationReference.isReady() ? (navigationReference.getCurrentRoute()?.name as RouteName | undefined) : undefined;
