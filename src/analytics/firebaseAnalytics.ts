/*
 * Passes events, screens, user properties and purchases on to Firebase. Each call goes through
 * quietly, so its promise resolves even when the report fails, and callers may drop it. The build
 * is not checked here; that is left to the callers.
 */
import { build } from '@/config/build';
import { connectFirebaseAnalytics } from '@/libraries/firebaseAnalytics';
import type { FirebasePurchase } from '@/libraries/firebaseAnalytics/types';
import { isIos } from '@/libraries/platform';
import { onFirstUse, quietly } from './guards';
import { asText, type Params, type Value } from './params';

/**
 * The connection is made by the first report. If it fails it is not tried again, and the optional
 * chaining below turns later calls into nothing.
 */
const firebase = onFirstUse(() =>
  connectFirebaseAnalytics(isIos ? build.FIREBASE_IOS_FILE : build.FIREBASE_ANDROID_FILE),
);

/**
 * The parameters are copied, so the library gets a record of its own rather than the caller's.
 */
export const logEvent = (name = '', params: Params = {}) => quietly(() => firebase()?.logEvent(name, { ...params }));

export const setCurrentScreen = (name: string) => quietly(() => firebase()?.logScreenView(name));

/**
 * Ids may come as other plain values, so they are turned into text first.
 */
export const setUserId = (id: Value) => quietly(() => firebase()?.setUserId(asText(id)));

export const setUserProperty = (name: string, value: Value) =>
  quietly(() => firebase()?.setUserProperty(name, asText(value)));

export const setUserProperties = (properties: Record<string, string>) =>
  quietly(() => firebase()?.setUserProperties(properties));

export const clearUser = (properties: string[]) => quietly(() => firebase()?.clearUser(properties));

export const setPurchase = (purchase: FirebasePurchase) => quietly(() => firebase()?.logPurchase(purchase));

export const setLogLogin = (method: Value) => quietly(() => firebase()?.logLogin(asText(method)));

export const setLogSignup = (method: Value) => quietly(() => firebase()?.logSignUp(asText(method)));

export const setLogOpen = () => quietly(() => firebase()?.logAppOpen());
