import { build, type BuildKey } from '@/config/build';

type Address = string | null | undefined;

const defaultPorts: Record<string, number> = { http: 80, https: 443 };

// A pattern, since the phones' `URL` is incomplete. It admits only what every parser reads alike: user names,
// backslashes, blanks and escapes in the host are how one host is made to pass for another.
const WEB_ADDRESS = /^(https?):\/\/([a-z0-9_-][a-z0-9._-]*|\[[0-9a-f:]+\])(?::(\d{1,5}))?(?:[/?#]|$)/i;

function parse(address: Address) {
  const match = WEB_ADDRESS.exec(address ?? '');
  if (!match) return undefined;
  const scheme = match[1].toLowerCase();
  const host = match[2].toLowerCase();
  const port = match[3] && Number(match[3]) !== defaultPorts[scheme] ? `:${Number(match[3])}` : '';
  return { host, origin: `${scheme}://${host}${port}` };
}

/** Whether it is an http or https address with a plain host. */
export const isWebAddress = (address: Address) => parse(address) !== undefined;

/** In lower case and without the port; nothing for what is no web address. */
export const hostOf = (address: Address) => parse(address)?.host;

/** Scheme, host and any port that is not the scheme's own; nothing for what is no web address. */
export const originOf = (address: Address) => parse(address)?.origin;

const KEPT_INSIDE = ['javascript', 'data', 'file', 'intent'];

/** Whether the system may open an address that the outside has written: a page, a store, a number or another app. */
export function mayLeaveApp(address: Address): address is string {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(address ?? '')?.[1].toLowerCase();
  return scheme !== undefined && !KEPT_INSIDE.includes(scheme);
}

export const withoutQuery = (address: string) => address.split(/[?#]/)[0];

/** Whether the address lies on the server of `base`: its host over https, or exactly its origin where that is http. */
export function isOnHostOf(address: Address, base: Address) {
  const given = parse(address);
  const trusted = parse(base);
  if (!given || !trusted) return false;
  return given.origin === trusted.origin || given.origin === `https://${trusted.host}`;
}

const operatorBases: BuildKey[] = [
  'URL_API',
  'URL_API_ZDK',
  'URL_CMS',
  'URL_CIAM',
  'URL_ENRICHMENT_API',
  'URL_SUBS_NOTIFICATION',
  'STRAPI_URL',
  'STRAPI_ZDK_URL',
  'STRAPI_GUEST_MODE_URL',
  'TUNEVO_URL',
];

/** Whether a session token or a secret of the app may travel to this address. */
export function mayReceiveToken(address: Address) {
  const paymentPages = build.PAYMENT_PAGE_HOSTS.split(',').map(host => `https://${host.trim()}`);
  return [...operatorBases.map(key => build[key]), ...paymentPages].some(base => isOnHostOf(address, base));
}
