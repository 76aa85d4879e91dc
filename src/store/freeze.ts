import { isValidElement } from 'react';

const visited = new WeakSet<object>();

// Views and class instances (animated values, files) change themselves, so they are left alone.
function isData(value: unknown): value is object {
  if (typeof value !== 'object' || value === null || isValidElement(value)) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}

export function deepFreeze<Value>(value: Value): Value {
  if (!isData(value) || visited.has(value)) return value;
  visited.add(value);
  Object.values(value).forEach(deepFreeze);
  return Object.freeze(value);
}
