import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { build } from '@/config/build';
import { deviceKey } from '@/libraries/keyStore';
import { randomBytes } from '@/libraries/random';

interface Stamped {
  value?: string | null;
  stamp?: string | number | null;
}

const NONCE_LENGTH = 12;

function split(sealed: string) {
  const bytes = hexToBytes(sealed);
  return [bytes.slice(0, NONCE_LENGTH), bytes.slice(NONCE_LENGTH)];
}

/** Seals a value with this device's key. The empty text means that it could not be sealed. */
export async function calculateLocal({ value, stamp }: Stamped): Promise<string> {
  if (!value || !stamp) return '';
  try {
    const nonce = randomBytes(NONCE_LENGTH);
    const key = await deviceKey();
    return bytesToHex(nonce) + bytesToHex(await key.encrypt(nonce, utf8ToBytes(JSON.stringify({ value, stamp }))));
  } catch {
    return '';
  }
}

export async function decalculateLocal(sealed?: string | null): Promise<string> {
  if (!sealed) return '';
  try {
    const [nonce, content] = split(sealed);
    const key = await deviceKey();
    return JSON.parse(bytesToUtf8(await key.decrypt(nonce, content))).value;
  } catch {
    return '';
  }
}

/** Opens the login record that the enrichment server sealed with the build's key and the stamp. */
export async function extractLogin({ value, stamp }: Stamped): Promise<string> {
  if (!value || !stamp) return '';
  try {
    const [nonce, content] = split(value.replaceAll('\n', ''));
    const key = sha256(utf8ToBytes(`${build.LOGIN_SEAL_KEY}:${stamp}`));
    return bytesToUtf8(gcm(key, nonce).decrypt(content)).replaceAll('\n', '');
  } catch {
    return '';
  }
}
