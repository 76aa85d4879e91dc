import { CALLED_OFF } from './constants/failures';

export function isEmpty(value: unknown) {
  if (!value || value === '0') return true;
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export const getValueTrim = (text?: string | null) => (text && !isEmpty(text) ? text.trim() : '');

export function isCanParseJson(text: unknown) {
  try {
    JSON.parse(String(text));
    return true;
  } catch {
    return false;
  }
}

export const getBooleanValue = (value: unknown) => value === 1 || value === '1' || value === 'true' || value === true;

export const getIsTrue = (value: unknown) => Number(value) === 1;

type Settled<T> = [T, undefined] | [undefined, unknown];

async function settle<T>(pending: T | PromiseLike<T>): Promise<Settled<T>> {
  try {
    return [await pending, undefined];
  } catch (error) {
    if (error === CALLED_OFF) throw error;
    return [undefined, error];
  }
}

/** Answers the failure instead of throwing it. Only a step that was called off ends here. */
export function handleAsync<T>(pending: T | PromiseLike<T>) {
  const settled = settle(pending);
  // Not everybody awaits it.
  settled.catch(() => {});
  return settled;
}

/** What has come of it after so many milliseconds at the latest, or else `otherwise`. */
export const orAfter = <T>(wait: number, otherwise: T, pending: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(resolve, wait, otherwise);
    void pending.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** For a key that comes from outside: "constructor" is no record. */
export const ownEntry = <Entry>(records: Record<string, Entry> | null | undefined, key: string | number | undefined) =>
  records && key !== undefined && Object.hasOwn(records, key) ? records[key] : undefined;
