import { numberWithSeparator } from '@/utils/numbers';
import { isEmpty } from '@/utils/values';

type Amount = number | string | null | undefined;
type Keyed<Value> = Readonly<Record<string, Value>>;

export const wrapToArray = <Value>(value: Value) => [value];

export const numberWithCommas = numberWithSeparator;

export const getPercentage = (part: Amount = 0, whole: Amount = 0) =>
  Number(part) && Number(whole) ? (Number(part) * 100) / Number(whole) : 0;

export const randomNumberGenerator = () => String(100_000 + Math.floor(Math.random() * 900_000));

export const objectToArray = <Value extends object>(record?: Keyed<Value> | null) =>
  Object.entries(record ?? {}).map(([key, value]) => ({ ...value, key }));

export const getObjectValuesAsArray = <Value>(record?: Keyed<Value> | null) => Object.values(record ?? {});

export function transformObjectKey<Value extends object>(request: {
  data?: Keyed<Value> | readonly Value[] | null;
  newKey?: keyof Value;
}): Record<string, Value> {
  const { data, newKey } = request;
  return Object.fromEntries(Object.values(data ?? {}).map(value => [newKey && value[newKey], value]));
}

export const getPackageRecommendation = (packages?: Keyed<{ isRecommendation?: unknown }> | null) =>
  getObjectValuesAsArray(packages).some(item => item?.isRecommendation);

export const replaceAll = <Value>(value: Value, pattern: string, replacement: string) =>
  typeof value === 'string' ? value.replace(new RegExp(pattern, 'g'), replacement) : value;

export const isGet = <T extends object, K extends keyof T>(record: T | null | undefined, key: K): T[K] | '' =>
  record && !isEmpty(record) ? record[key] : '';

export const nullValidator = <T>(value: T) => value || null;

export function typeOf(value: unknown) {
  if (value === null) return null;
  return Array.isArray(value) ? 'array' : typeof value;
}

export function isCanStringifyJson(value: unknown) {
  try {
    JSON.stringify(value);
    return true;
  } catch {
    return false;
  }
}

export function isValueEmptyAndHash(value: unknown = '') {
  if (typeof value === 'string') return value === '' || value === '-';
  return typeof value !== 'object' || isEmpty(value);
}
