import { standInSetting } from '../standIn';
import type { ConnectRemoteConfig } from './types';

type Values = Record<string, string | undefined>;

export const connectRemoteConfig: ConnectRemoteConfig = () => {
  let active: Values = {};
  return {
    async refresh() {
      const service = standInSetting<{ values?: Values; fails?: boolean }>('remoteConfig');
      if (service?.fails) throw new Error('The configuration service does not answer');
      active = service?.values ?? {};
    },
    read: key => active[key],
  };
};
