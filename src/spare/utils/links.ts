import { typeOf } from './values';

export function objectToParams(record: object = {}) {
  if (typeOf(record) !== 'object') throw new Error('data must be object');
  const pairs = Object.entries(record).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}
