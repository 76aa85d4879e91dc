import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { build } from '@/config/build';
import { CONST } from '@/config/CONST';
import { randomBytes } from '@/libraries/random';
import { isOnHostOf } from './addresses';
import { dayjs } from './time';

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));

const passPhraseOfThisMinute = () => dayjs().format('YYYYMMDDHHmm') + build.PARTNER_PASS_PHRASE_SUFFIX;

// OpenSSL's derivation from a pass phrase, which is what the partners' pages undo.
function deriveKey(passPhrase: string, salt: Uint8Array) {
  const seed = concatBytes(utf8ToBytes(passPhrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  return { key: concatBytes(first, second), vector: md5(concatBytes(second, seed)) };
}

const mustStayBare = (address: string, value: string) =>
  value.startsWith('Bearer ') && !isOnHostOf(address, CONST.minigames.url);

export function encryptUriWebParam(text: string, passPhrase?: string | null) {
  const salt = randomBytes(8);
  const { key, vector } = deriveKey(passPhrase || passPhraseOfThisMinute(), salt);
  const salted = concatBytes(utf8ToBytes('Salted__'), salt, cbc(key, vector).encrypt(utf8ToBytes(text)));
  return btoa(toBase64(salted));
}

/** A session token is added for the games portal only. */
export function createEncryptedUriForWebParams(address = '', value: string | number = '', passPhrase?: string | null) {
  const text = String(value);
  if (mustStayBare(address, text)) return address;
  return `${address}${address.includes('?') ? '&' : '?'}v2code=${encryptUriWebParam(text, passPhrase)}`;
}

export function createEncryptedUriForMiniGameParam(portal = '', value = '', gameAddress?: string | null) {
  if (mustStayBare(portal, value)) return portal;
  const passPhrase = passPhraseOfThisMinute();
  const address = createEncryptedUriForWebParams(portal, value, passPhrase);
  return gameAddress ? `${address}&game_url=${encryptUriWebParam(gameAddress, passPhrase)}` : address;
}

export const createAESEncryption = (text: string, key = CONST.AES.SECRET_KEY, vector = CONST.AES.SECRET_IV) =>
  toBase64(cbc(utf8ToBytes(key), utf8ToBytes(vector)).encrypt(utf8ToBytes(text)));

export const getUriPhysicalVoucher = (phone: string) =>
  `${CONST.url.physicalVoucher}?mid=${createAESEncryption(phone)}&source=app`;
