import { createDecipheriv, createHash } from 'node:crypto';
import { settings } from '../../kit';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Undoes OpenSSL's salted AES under a pass phrase. Throws for any other one. */
export function unseal(sealed: string, passPhrase: string) {
  const bytes = Buffer.from(Buffer.from(sealed, 'base64').toString(), 'base64');
  if (bytes.subarray(0, 8).toString() !== 'Salted__') throw new Error('not sealed');
  let material = Buffer.alloc(0);
  while (material.length < 48) {
    const block = createHash('md5').update(material.subarray(-16)).update(passPhrase).update(bytes.subarray(8, 16));
    material = Buffer.concat([material, block.digest()]);
  }
  const cipher = createDecipheriv('aes-256-cbc', material.subarray(0, 32), material.subarray(32));
  return Buffer.concat([cipher.update(bytes.subarray(16)), cipher.final()]).toString();
}

/** The phrase holds the minute on the phone's clock, whatever zone that keeps. A page may take a minute to open. */
export function unsealFromApp(sealed?: string) {
  if (!sealed) return undefined;
  for (let shift = -DAY / 2; shift <= DAY / 2 + 2 * 60 * MINUTE; shift += 30 * MINUTE) {
    for (const age of [0, MINUTE, 2 * MINUTE]) {
      const minute = new Date(Date.now() + shift - age).toISOString().replace(/\D/g, '').slice(0, 12);
      try {
        const text = unseal(sealed, minute + settings.PARTNER_PASS_PHRASE_SUFFIX);
        if (/^(Bearer |http)/.test(text)) return text;
      } catch {
        // Another minute's.
      }
    }
  }
  return undefined;
}
