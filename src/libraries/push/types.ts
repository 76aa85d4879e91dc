export type MessageData = Record<string, unknown>;

export interface PushMessage {
  title?: string;
  body?: string;
  data?: MessageData;
}

type Handler = (message: PushMessage) => void;

export interface PushService {
  /** A Firebase token on both platforms, so the server needs one way to send. */
  getToken(): Promise<string>;
  getLaunchMessage(): Promise<PushMessage | null>;
  /** These two answer the function that ends the subscription. */
  onForegroundMessage(handler: Handler): () => void;
  onOpenedMessage(handler: Handler): () => void;
  /** Must be set while the script loads: the phone may start the script for nothing else. */
  setBackgroundHandler(handler: Handler): void;
}

export type ConnectPush = (serviceFile: string) => PushService | undefined;
