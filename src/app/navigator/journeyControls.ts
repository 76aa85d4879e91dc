import { offerControls } from '@/libraries/standIn';
import * as reference from '@/navigation/reference';

const { navigationReference, ...functions } = reference;

const openRoutes = () => (navigationReference.isReady() && navigationReference.getRootState()?.routes) || [];

export function offerNavigationControls() {
  offerControls('navigation', {
    ...functions,
    stack: () => openRoutes().map(route => route.name),
    params: () => navigationReference.getCurrentRoute()?.params,
  });
}
