import { release } from '@/config/release';
import type { TextParams } from '@/languages/types';

const words = (list: string) => list.split(' ');

const ALLOWED_TAGS = words(
  'html body div section article p span br hr a img figure figcaption blockquote pre code ' +
    'h1 h2 h3 h4 h5 h6 b strong i em u s del small sub sup mark ul ol li table thead tbody tfoot tr th td',
);
const OTHER_BLOCK_TAGS = words(
  'address aside caption center dd details dialog dir dl dt fieldset footer form header hgroup legend main menu nav ' +
    'search summary',
);
const ALLOWED_ATTRIBUTES = words('href src alt width height class style start');
const LINK_SCHEMES = ['http', 'https', 'mailto', 'tel', 'sms', 'whatsapp', release.scheme];

/** What stands inside these is not meant to be read, so it goes with them. */
export const DROPPED_TAGS = words(
  'head title script style noscript template iframe object embed svg math audio video select textarea',
);

const schemeOf = (address: string) => /^([^/?#]*?):/.exec(address)?.[1].toLowerCase();

const isSafeLink = (address: string) => LINK_SCHEMES.includes(schemeOf(address) ?? '');

/** An address without a scheme stays, for the renderer that knows its server. */
const isSafeSource = (address: string) =>
  ['http', 'https', undefined].includes(schemeOf(address)) || /^data:image\/(png|jpeg|gif|webp);/i.test(address);

/** Turns a tag that is not allowed into a plain block or run, and takes from any tag what it must not carry. */
export function tameElement(element: { name: string; attribs: Record<string, string> }, customTags: string[]) {
  if (!ALLOWED_TAGS.includes(element.name) && !customTags.includes(element.name)) {
    element.name = OTHER_BLOCK_TAGS.includes(element.name) ? 'div' : 'span';
  }

  const kept = Object.entries(element.attribs)
    .map(([name, value]) => [name, value.trim()])
    .filter(([name, value]) => {
      if (name === 'href') return isSafeLink(value);
      if (name === 'src') return isSafeSource(value);
      return ALLOWED_ATTRIBUTES.includes(name);
    });
  element.attribs = Object.fromEntries(kept);
  if (element.name === 'a' && !element.attribs.href) element.name = 'span';
}

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

export const escapeParams = (params: TextParams): TextParams =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, escapeHtml(String(value ?? ''))]));
