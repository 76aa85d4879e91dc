import { isInsiderMessage } from '@/analytics/marketing/service';
import { type LocalNotification, type PushMessage } from '@/libraries';

export type PushNotificationPayload = PushMessage & LocalNotification & { payload?: Pick<PushMessage, 'data'> };

export const linkText = (value: unknown) => (typeof value === 'string' ? value : '');

// `getParamsFromLinking` undoes this.
const escaped = (text?: string) => (text ?? '').replace(/[%&=?#\\\r\n\u2028\u2029]/g, encodeURIComponent);

/** The link that opening the message leads to; empty when there is none. */
export function linkOfMessage({ data, payload, title, body, message }: PushNotificationPayload) {
  if (isInsiderMessage(data)) return linkText(data?.ins_dl_url_scheme);
  const link = linkText((payload ? payload.data : data)?.deepLink);
  const text = body || message;
  return link && (title || text) ? `${link}&title=${escaped(title)}&desc=${escaped(text)}` : '';
}
