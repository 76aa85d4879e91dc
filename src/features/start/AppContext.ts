import { createContext } from 'react';
import { AppRoutePushStack, AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, type RouteStack } from '@/navigation/routes';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import { store } from '@/store/store';

const noRoutes: RouteStack = { index: 0, routes: [] };

export const appContextValue = {
  setDeeplinkUrl: (url: string) => void store.dispatch(setDeeplinkUrl(url)),

  handleNavigation({ routes } = noRoutes) {
    AppRoutePushStack(routes.slice(0, 1));
  },

  /** The index counts the dashboard, which goes beneath the given routes. */
  resetNavigationToDashboard({ index, routes } = noRoutes) {
    AppRouteReset({ index, routes: [{ name: homeRouteOf(store.getState().profile) }, ...routes] });
  },
};

export const AppContext = createContext(appContextValue);
