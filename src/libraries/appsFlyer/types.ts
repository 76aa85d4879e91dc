/**
 * Sets the contract that the phone and browser versions of the AppsFlyer service both fulfil, with
 * undefined for an unknown device id.
 */
export interface AppsFlyerService {
  start(): Promise<unknown>;
  onLink(listener: (url: string) => void): void;
  logEvent(name: string, values: object): unknown;
  setUserId(id: string): void;
  setUninstallToken(pushToken: string): Promise<void>;
  getDeviceId(): Promise<string | undefined>;
}

export type ConnectAppsFlyer = (settings: {
  devKey: string;
  appId: string;
  isDebug: boolean;
}) => AppsFlyerService | undefined;
