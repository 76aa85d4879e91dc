export interface RemoteValues {
  /** Fetches, unless the last fetch is younger than this, and puts the values in force. */
  refresh: (cacheSeconds: number) => Promise<unknown>;
  /** Nothing for a key that the service has not sent. */
  read: (key: string) => string | undefined;
}

/** Without a service file there is no service. */
export type ConnectRemoteConfig = (serviceFile: string) => RemoteValues | undefined;
