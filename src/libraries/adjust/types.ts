/**
 * Describes what callers hand to the Adjust service and get back, shared by the phone and browser
 * versions; callback values may be numbers or false, which the phone version turns into text.
 */
export interface AdjustEvent {
  token: string;
  callbackParameters: Record<string, string | number | false>;
  transactionId?: string;
  revenue?: { amount: number; currency: string };
}

export interface Attribution {
  adid?: string;
  trackerToken?: string;
  trackerName?: string;
}

export interface AdjustService {
  start(): void;
  stop(): void;
  setPushToken(token: string): void;
  trackEvent(event: AdjustEvent): void;
  getAttribution(): Promise<Attribution | null>;
  getAdvertisingId(): Promise<string | null>;
}

/**
 * Undefined means there is no service, so callers must check before using it.
 */
export type ConnectAdjust = (appToken: string) => AdjustService | undefined;
