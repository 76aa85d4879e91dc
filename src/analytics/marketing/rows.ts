import { inProduction } from '../guards';
import { asNumber, asText, type Fields, type Params, type Value } from '../params';
import { marketing } from './service';

/** The service types each parameter: all go as texts, except those named in `numbers`. */
export function tag(name: string, params: Params = {}, numbers: readonly string[] = []) {
  const typed = Object.entries(params).map(([key, value]) => [
    key,
    numbers.includes(key) ? asNumber(value) : asText(value),
  ]);
  marketing()?.tagEvent(name, Object.fromEntries(typed));
}

export const pick = <Key extends string>(record: Partial<Record<Key, Value>> | undefined, keys: readonly Key[]) =>
  Object.fromEntries(keys.map(key => [key, record?.[key]]));

export const tagged = (name: string) => inProduction(() => tag(name));

/** The one argument goes under `key`. */
export const taggedValue = (name: string, key: string) => inProduction((value: Value) => tag(name, { [key]: value }));

/** The named fields of the caller's record go under their own names. */
export const taggedFields = <Key extends string>(name: string, ...keys: Key[]) =>
  inProduction((record: Fields<never, Key>) => tag(name, pick(record, keys)));

/** `sources` says for each parameter which field of the caller's record holds it. */
export const taggedFrom = <Field extends string>(
  name: string,
  sources: Record<string, Field>,
  numbers?: readonly string[],
) =>
  inProduction((record: Fields<Field>) => {
    const params = Object.entries(sources).map(([key, field]) => [key, record[field]]);
    tag(name, Object.fromEntries(params), numbers);
  });

export const taggedPackage = (name: string) =>
  taggedFrom(name, { package_price: 'price', package_name: 'name', package_id: 'id' }, ['package_price', 'package_id']);
