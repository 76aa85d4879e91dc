import { NativeModules } from 'react-native';

/** Those of all requests, and on Android of the web views too, which share them. */
export const clearCookies = (): void => NativeModules.Networking.clearCookies(() => {});
