import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export interface Connection {
  /** "wifi", "cellular", "none", "unknown" or another kind that the platform names. */
  type: string;
  /** Null, like `isInternetReachable`, until the platform knows. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  details: {
    cellularGeneration?: string | null;
    carrier?: string | null;
    ssid?: string | null;
    bssid?: string | null;
    subnet?: string | null;
    frequency?: number | null;
    /** The phones tell it on Wi-Fi only. */
    ipAddress?: string | null;
    /** The phones do not tell it. */
    gateway?: string | null;
  };
}

const toConnection = ({ type, isConnected, isInternetReachable, details }: NetInfoState): Connection => ({
  type,
  isConnected,
  isInternetReachable,
  details: { ...details } as Connection['details'],
});

export const getConnection = async () => toConnection(await NetInfo.fetch());

/** The handler also hears the present state. Answers the function that ends the subscription. */
export const onConnectionChange = (handler: (connection: Connection) => void): (() => void) =>
  NetInfo.addEventListener(state => handler(toConnection(state)));
