import { NativeModules } from 'react-native';

/** Clears the cookies of all requests. On Android the web views share them. */
export const clearCookies = (): void => NativeModules.Networking.clearCookies(() => {});
