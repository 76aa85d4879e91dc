import { openLink } from '@/libraries';
import { isWebAddress } from '@/utils/addresses';

const REFUSED_SCHEMES = ['javascript', 'data', 'file', 'intent'];

// Parsers of addresses drop blanks and control characters, so they cannot hide a scheme here either.
const schemeOf = (address: string) =>
  /^([a-z][a-z\d+.-]*):/i.exec(address.replace(/[^\x21-\x7e]/g, ''))?.[1].toLowerCase();

/** Opens a server's address in the browser or in the app that it names. Answers whether anything took it. */
export async function openOutside(address: string) {
  const scheme = schemeOf(address);
  if (!scheme || REFUSED_SCHEMES.includes(scheme)) return false;
  try {
    await openLink(address.trim());
    return true;
  } catch {
    return false;
  }
}

/** A provider's site, in the phone's own browser. */
export const openWebsite = async (address: string | undefined) => isWebAddress(address) && openOutside(address ?? '');
