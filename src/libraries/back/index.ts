import { BackHandler } from 'react-native';

/** The handler added last is asked first; answering true keeps the key from the others. */
export const onBack = (handler: () => boolean): { remove(): void } =>
  BackHandler.addEventListener('hardwareBackPress', handler);

/** On a phone the navigator listens for the key itself. */
export const startBack =
  (_unhandled: () => void): (() => void) =>
  () => {};
