import { getValueTrim } from './values';

const ALLOWED_IN_MESSAGE = /^[a-z\d`"“”'‘’!?:\\&/_\-.,\s]+$/i;

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** A placeholder that no parameter names stays in the text. */
export function readStringParams(params?: Readonly<Record<string, unknown>> | null, text: string | null = '') {
  const values = new Map(Object.entries(params ?? {}));
  return (text ?? '').replace(/\{([^{}]+)\}/g, (placeholder, name: string) =>
    values.has(name) ? String(values.get(name) || '') : placeholder,
  );
}

export const helperGetEventName = (text?: string | null) =>
  getValueTrim(text)
    .replace(/[^a-z\d ]/gi, '')
    .replace(/ +/g, '_')
    .toLowerCase();

export function censore(text: string, words?: readonly string[] | null) {
  // The longest first, or a word would hide the phrase that begins with it.
  const listed = (words ?? []).filter(Boolean).sort((a, b) => b.length - a.length);
  if (!text || listed.length === 0) return text;
  const wholeWords = new RegExp(`\\b(?:${listed.map(literally).join('|')})\\b`, 'gi');
  return text.replace(wholeWords, word => word.replace(/[aiueo]/gi, '*'));
}

export const isValidAlphaNumeric = (text: string) => (text === '' || ALLOWED_IN_MESSAGE.test(text) ? text : undefined);
