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

export async function handleAsync<T>(pending: T | PromiseLike<T>): Promise<[T, undefined] | [undefined, unknown]> {
  try {
    return [await pending, undefined];
  } catch (error) {
    return [undefined, error];
  }
}

/** For a key that comes from outside: "constructor" is no record. */
export const ownEntry = <Entry>(records: Record<string, Entry> | null | undefined, key: string | number | undefined) =>
  records && key !== undefined && Object.hasOwn(records, key) ? records[key] : undefined;
