import { CALLED_OFF } from './constants/account';

export function isEmpty(value: unknown) {
  if (!value || value === '0') return true;
  return typeof value === 'object' && Object.keys(value).length === 0;
}

export const isGet = <T extends object, K extends keyof T>(record: T | null | undefined, key: K): T[K] | '' =>
  record && !isEmpty(record) ? record[key] : '';

export const getValueTrim = (text?: string | null) => (text && !isEmpty(text) ? text.trim() : '');

export const nullValidator = <T>(value: T) => value || null;

export function typeOf(value: unknown) {
  if (value === null) return null;
  return Array.isArray(value) ? 'array' : typeof value;
}

export function isCanParseJson(text: unknown) {
  try {
    JSON.parse(String(text));
    return true;
  } catch {
    return false;
  }
}

export function isCanStringifyJson(value: unknown) {
  try {
    JSON.stringify(value);
    return true;
  } catch {
    return false;
  }
}

export const getBooleanValue = (value: unknown) => value === 1 || value === '1' || value === 'true' || value === true;

export const getIsTrue = (value: unknown) => Number(value) === 1;

export function isValueEmptyAndHash(value: unknown = '') {
  if (typeof value === 'string') return value === '' || value === '-';
  return typeof value !== 'object' || isEmpty(value);
}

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

/** For a key that comes from outside: "constructor" is no record. */
export const ownEntry = <Entry>(records: Record<string, Entry> | null | undefined, key: string | number | undefined) =>
  records && key !== undefined && Object.hasOwn(records, key) ? records[key] : undefined;
