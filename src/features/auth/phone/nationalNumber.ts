const MAX_DIGITS = 12;

/** What follows "+62" in a typed or pasted text. Nothing for a text that the field does not take. */
export function nationalNumberOf(text: string) {
  const digits = text.replace(/\D/g, '').replace(/^62/, '');
  return digits.startsWith('0') ? undefined : digits.slice(0, MAX_DIGITS);
}

export const inGroups = (number: string) =>
  [number.slice(0, 3), number.slice(3, 7), number.slice(7)].filter(Boolean).join(' ');

export const isOwnNetwork = (number: string) => number.startsWith('851');

export const withLeadingZero = (phone: string) => phone.replace(/^62/, '0');
