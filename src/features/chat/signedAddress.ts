import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

export type FieldValue = string | number | null | undefined;

type SignedPage = {
  /** The address up to the time stamp. */
  page: string;
  key: string;
  /** Stand in the address; empty ones are left out. */
  open: Record<string, FieldValue>;
  /** Never leave in the clear, but are always part of the signature. */
  hidden: Record<string, FieldValue>;
};

// The services read values as they are, so only what would end or change one is escaped.
const inQuery = (name: string, value: string) =>
  value.replace(name.startsWith('kv-plan') ? /[%&#|]/g : /[%&#]/g, encodeURIComponent);

// The address writes any run of blanks as one, so the service could not check a signature made over more.
const openText = (value: FieldValue) => String(value ?? '').replace(/\s+/g, ' ');

/** An address by which an outside page recognises the user, good for the moment of its making. */
export function signedAddress({ page, key, open, hidden }: SignedPage) {
  const timestamp = Date.now();
  const signedOnly: typeof hidden = { ...hidden, timestamp };
  const fields = Object.keys({ ...open, ...signedOnly })
    .sort()
    .map(name => ({
      name,
      isOpen: name in open,
      value: name in open ? openText(open[name]) : String(signedOnly[name] ?? ''),
    }))
    .filter(({ isOpen, value }) => value || !isOpen);

  const message = fields.map(({ value }) => value.toUpperCase()).join('|');
  const signature = bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(message)));
  const query = fields.filter(({ isOpen }) => isOpen).map(({ name, value }) => `${name}=${inQuery(name, value)}`);
  return `${page}/${timestamp}?${query.join('&')}&signature=${signature}`.replaceAll(' ', '%20');
}
