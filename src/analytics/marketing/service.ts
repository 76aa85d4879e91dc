/*
 * Holds the connection to Insider and passes push messages to it. Event code calls marketing and
 * must allow for an undefined result.
 */
import { build } from '@/config/build';
import { connectInsider } from '@/libraries/insider';
import type { InsiderNotification } from '@/libraries/insider/types';
import { inEveryBuild, isProduction, onFirstUse, quietly } from '../guards';

/**
 * Connecting waits for the first call, so importing this module does not connect yet.
 */
export const marketing = onFirstUse(() =>
  connectInsider({ partnerName: build.INSIDER_PARTNER_NAME, appGroup: build.INSIDER_APP_GROUP }),
);

export const startInsider = (onNotificationOpen: (notification: InsiderNotification) => unknown) =>
  quietly(() => isProduction() && marketing()?.start(inEveryBuild(onNotificationOpen)), 'InitInsiderError');

type MessageData = Record<string, unknown> | null | undefined;

/**
 * Ignores case, so 'Insider' matches; missing data becomes the text 'undefined' and does not.
 */
export const isInsiderMessage = (data: MessageData) => String(data?.source).toLowerCase() === 'insider';

export const handOverToInsider = inEveryBuild((data: MessageData) => data && marketing()?.handleNotification(data));

/**
 * Messages from other sources are left alone.
 */
export function onBackgroundMessage(data: MessageData) {
  if (isInsiderMessage(data)) handOverToInsider(data);
}
