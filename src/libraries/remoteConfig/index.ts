import type { ConnectRemoteConfig } from './types';

export const connectRemoteConfig: ConnectRemoteConfig = serviceFile => {
  if (!serviceFile) return undefined;
  const sdk: typeof import('@react-native-firebase/remote-config') = require('@react-native-firebase/remote-config');
  const config = sdk.getRemoteConfig();

  return {
    refresh(cacheSeconds) {
      config.settings = { ...config.settings, minimumFetchIntervalMillis: cacheSeconds * 1000 };
      return sdk.fetchAndActivate(config);
    },
    read(key) {
      const value = sdk.getValue(config, key);
      return value.getSource() === 'remote' ? value.asString() : undefined;
    },
  };
};
