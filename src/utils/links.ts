import { build } from '@/config/build';
import { release } from '@/config/release';
import { openLink } from '@/libraries/links';
import { isIos } from '@/libraries/platform';
import { hostOf, isWebAddress, withoutQuery } from './addresses';
import { DL_SLUG } from './constants/links';

export type LinkParams = Record<string, string>;

// These come escaped in full, so they are decoded in full. So is an address whose very scheme is escaped, since no page
// could open it otherwise.
const ESCAPED_WHOLE = ['title', 'desc', 'voucherTitle', 'voucherDate', 'gameUrl'];
const isEscapedAddress = (value: string) => /^https?%3a/i.test(value);

// An escape that is no text stays as it is.
const decodeWith = (decode: (text: string) => string, text: string) =>
  text.replace(/(%[0-9a-f]{2})+/gi, escapes => {
    try {
      return decode(escapes);
    } catch {
      return escapes;
    }
  });

/** For a value that was escaped in full, also one that is none or holds a bare "%". */
export const unescaped = (value: string) => decodeWith(decodeURIComponent, value);

function readQuery(query: string, isInFull: (name: string, value: string) => boolean): LinkParams | null {
  // A link copied out of HTML is separated by "&amp;", but what the app appends to it by "&".
  const pieces = query.includes('&amp;') ? query.split(/&amp;|&(?=\w+=)/) : query.split('#')[0].split('&');
  const pairs = pieces
    .filter(piece => piece.includes('='))
    .map(piece => {
      const [name, ...rest] = piece.split('=');
      const value = rest.join('=');
      return [decodeWith(decodeURI, name), isInFull(name, value) ? unescaped(value) : decodeWith(decodeURI, value)];
    });
  return pairs.length > 0 ? Object.fromEntries(pairs) : null;
}

/** Escapes of the reserved characters ("%26", "%3D") stay in the values. */
export const paramsToObject = (query?: string | null) => readQuery(query ?? '', () => false);

export function getParamsFromLinking(link?: string | null) {
  const { ANDROID_PACKAGE, URL_CIAM } = build;
  const loginCallback = `${ANDROID_PACKAGE}://${hostOf(URL_CIAM)}/android/${ANDROID_PACKAGE}/callback`;
  if (!link?.includes('://') || withoutQuery(link) === loginCallback) return null;
  return readQuery(link.split('?')[1] ?? '', (name, value) => ESCAPED_WHOLE.includes(name) || isEscapedAddress(value));
}

export const opensPage = (link: string) =>
  isWebAddress(link) || withoutQuery(link).includes(DL_SLUG) || Boolean(getParamsFromLinking(link)?.type);

/** A wallet's app comes back by a link as well, which has nothing to open. Cards of the home page also store plain words. */
export const mayBeFromWallet = (link: string) => link.startsWith(`${release.scheme}://`) && !opensPage(link);

/** The address of a page of ours for somebody else's phone: it opens the app there, or the site. */
export const sharedPage = (path: string) =>
  build.DYNAMIC_LINK_HOST ? `https://${build.DYNAMIC_LINK_HOST}${path}` : build.URL_WEBSITE + path;

export const isUrlValid = (text?: string | null) => /\.\S/.test(text ?? '');

export function openSMSApp(number: string | number, body: string) {
  const link = `sms:${number}${isIos ? '&' : '?'}body=${body}`;
  openLink(link).catch(error => console.log('[openSMSApp] error', error));
}
