import { getRandomValues } from 'expo-crypto';

/** Fit for keys. (`getRandomBytes` of the same package falls back to `Math.random` under a debugger.) */
export const randomBytes = (length: number) => getRandomValues(new Uint8Array(length));
