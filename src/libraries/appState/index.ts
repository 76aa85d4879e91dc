/*
 * Exposes React Native's app state as a direct read and a removable subscription.
 */
import { AppState, type AppStateStatus } from 'react-native';

export const getAppState = (): AppStateStatus => AppState.currentState;

export const onAppStateChange = (handler: (state: AppStateStatus) => void): { remove(): void } =>
  AppState.addEventListener('change', handler);
