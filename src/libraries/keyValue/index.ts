/*
 * Wraps AsyncStorage so that callers need no error handling. Reads go through `orFalse`, and
 * writes through `succeeds`, which builds on it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

export type KeyAndText = readonly [key: string, text: string];

async function orFalse<T>(read: () => Promise<T | null>): Promise<T | false> {
  try {
    // Only null and undefined turn into false. An empty text comes back as it is, so callers
    // should compare with false and not test for truth.
    return (await read()) ?? false;
  } catch {
    return false;
  }
}

/**
 * A write resolves to nothing useful, which `orFalse` could take for a failure, hence the explicit
 * true.
 */
const succeeds = (write: () => Promise<unknown>) => orFalse(() => write().then(() => true));

/** The phone's key-value store. It never rejects: what is absent or fails is false. */
export const asyncStore = {
  get: (key: string) => orFalse(() => AsyncStorage.getItem(key)),
  set: (key: string, text: string) => succeeds(() => AsyncStorage.setItem(key, text)),
  clear: (key: string) => succeeds(() => AsyncStorage.removeItem(key)),
  clearAll: () => succeeds(() => AsyncStorage.clear()),
  getAllKeys: () => orFalse(() => AsyncStorage.getAllKeys()),
  getMultiple: (keys: readonly string[]) => orFalse(() => AsyncStorage.multiGet(keys)),
  setMultiple: (pairs: readonly KeyAndText[]) =>
    succeeds(() => AsyncStorage.multiSet(pairs.map(([key, text]) => [key, text]))),
  clearMultiple: (keys: readonly string[]) => succeeds(() => AsyncStorage.multiRemove(keys)),
};
