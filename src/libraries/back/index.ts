import { BackHandler } from 'react-native';

let first: (() => boolean) | undefined;

/** The handler added last is asked first; answering true keeps the key from the others. */
export const onBack = (handler: () => boolean): { remove(): void } =>
  BackHandler.addEventListener('hardwareBackPress', () => first?.() || handler());

/** For what lies over the screens: asked before every other handler, also one that is added later. */
export function onBackFirst(handler: () => boolean): () => void {
  first = handler;
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => {
    if (first === handler) first = undefined;
    subscription.remove();
  };
}

/** On a phone the navigator listens for the key itself. */
export const startBack =
  (_unhandled: () => void): (() => void) =>
  () => {};

export const exitApp = () => BackHandler.exitApp();
