import { render, type RenderOptions } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import './patience';
import { resetStore, type StatePatch } from './resetStore';

export { resetStore, type StatePatch };

export function StoreWrapper({ children }: PropsWithChildren) {
  return <Provider store={store}>{children}</Provider>;
}

/** Draws over the app's own store, started afresh with `state` laid over its slices. */
export function renderWithStore(view: ReactElement, state: StatePatch = {}, options: RenderOptions = {}) {
  resetStore(state);
  return { store, ...render(view, { wrapper: StoreWrapper, ...options }) };
}
