const MAX_DIGITS = 12;

/** What follows "+62", or the "0" in its place, in a typed or pasted text. */
export const nationalNumberOf = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^(62)?0*/, '')
    .slice(0, MAX_DIGITS);

export const inGroups = (number: string) =>
  [number.slice(0, 3), number.slice(3, 7), number.slice(7)].filter(Boolean).join(' ');

export const isOwnNetwork = (number: string) => number.startsWith('851');

export const withLeadingZero = (phone: string) => phone.replace(/^62/, '0');
