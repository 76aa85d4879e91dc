import { NativeModules } from 'react-native';

export interface NetworkMeter {
  isSdkEnabled(): Promise<{ enabled?: boolean; connected?: boolean } | undefined>;
  startSDK(): Promise<{ isConnected: boolean }>;
  enableSdk(isOn: boolean): Promise<{ success: boolean }>;
}

/** Nothing in a build without the native module. */
export const networkMeter = (): NetworkMeter | undefined => NativeModules.RNNativeVeverEreLibrary ?? undefined;
