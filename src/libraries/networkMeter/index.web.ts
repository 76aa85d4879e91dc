// A service that measures nothing, and is stopped at every start.
import type * as Phone from './index';

const service = { enabled: false, connected: false };

export const networkMeter: typeof Phone.networkMeter = () => ({
  isSdkEnabled: async () => ({ ...service }),
  async startSDK() {
    service.connected = true;
    return { isConnected: true };
  },
  async enableSdk(isOn) {
    service.enabled = isOn;
    return { success: true };
  },
});
