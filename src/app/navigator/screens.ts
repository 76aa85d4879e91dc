import type { ComponentType } from 'react';
import type { RouteName } from '@/navigation/routes';
import * as screenIndex from '@/indexes/screenIndex';
import { screenNameOf, type ScreenName } from './screenNames';

/** Reading an entry is what runs a screen's code, so ask only when the screen is visited. */
const screenNamed = (name: ScreenName) => screenIndex[name] as ComponentType;

export function screenOfRoute(route: RouteName): ComponentType {
  const name = screenNameOf(route, Object.keys(screenIndex));
  return screenNamed(name as ScreenName);
}
