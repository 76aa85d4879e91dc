import { sendTelegramReport } from '@/analytics/errorLog';
import { summariseFailure } from '@/analytics/failure';
import { platformName } from '@/libraries';

export const reportProgress = (tag: string, status?: string | number) =>
  void sendTelegramReport({ name: tag + platformName, msg: status });

/** Only the message leaves the phone: a failed request carries its headers, and so tokens and codes. */
export const reportFailure = (tag: string, error: unknown) =>
  reportProgress(tag, typeof error === 'string' ? error : summariseFailure(error).message);
