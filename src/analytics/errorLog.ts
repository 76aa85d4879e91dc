/*
 * Sends a one-line description of a failure, with environment, platform and app version, to a
 * Telegram chat through its bot interface. The promise resolves even when the request fails, so
 * callers may ignore it.
 */
import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { exchange } from '@/libraries/http';
import { platformName } from '@/libraries/platform';
import { reportableFailure } from './failure';
import { quietly } from './guards';

export const sendTelegramReport = ({ name, msg = '' }: { name: string; msg?: unknown }) =>
  quietly(() => {
    const { URL_TELEGRAM: base, TELEGRAM_BOT_TOKEN: token, TELEGRAM_CHAT_ID: chat } = build;
    // The switch and all three settings are checked before any text is built.
    if (CONST.isDisableTokenNotificationLog || !base || !token || !chat) return;

    const text = [
      `ENV: ${CONST.activeConfig}`,
      `OS: ${platformName}`,
      `Version: ${CONST.appVersion}(${CONST.appVersionCode})`,
      `Date: ${new Date()}`,
      `Tag: ${name}`,
      `Message: ${JSON.stringify(reportableFailure(msg))}`,
    ].join(' | ');
    // Encoding keeps a message such as 'a & b #1' whole; a bare & or # would end the text
    // parameter early.
    const query = `chat_id=${encodeURIComponent(chat)}&text=${encodeURIComponent(text)}`;
    return exchange({ url: `${base}/bot${token}/sendMessage?${query}` });
  });
