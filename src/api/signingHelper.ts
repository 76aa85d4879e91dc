import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, utf8ToBytes } from '@noble/ciphers/utils.js';
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { randomBytes } from '@/libraries/random';

/** Handed out by the server for one call. */
export type Formula = Record<'sin' | 'cos' | 'tan' | 'sec', string>;

const signature = (key: string, text: string) => bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)));

/** Signs the endpoint path `exam` and the present time; false when that fails. */
export async function calculateHash({ exam, cos, sin, sec }: Omit<Formula, 'tan'> & { exam?: string }) {
  try {
    const resultFormula = String(Date.now());
    return { resultFormula, resultHash: signature(`${sin}:${cos}:${sec}`, `${exam}\n${resultFormula}`) };
  } catch {
    return false;
  }
}

/** Seals the JSON text of a body and signs the result; false when that fails. */
export async function calculate({ payload, tan, sec }: Pick<Formula, 'tan' | 'sec'> & { payload: string }) {
  // Without them the key would be one that anybody can work out.
  if (!tan || !sec) return false;
  try {
    const nonce = randomBytes(12);
    const cipher = gcm(sha256(utf8ToBytes(`${tan}:${sec}`)), nonce);
    const data = bytesToHex(nonce) + bytesToHex(cipher.encrypt(utf8ToBytes(payload)));
    return { data, quotation: signature(tan, data) };
  } catch {
    return false;
  }
}
