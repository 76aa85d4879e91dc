// These shape text for display. None of them makes markup safe.

const ESCAPED_TAG = /&lt;\/?[a-z].*?&gt;/gi;

export const removeTagsHTML = (value: unknown) => String(value ?? '').replace(/<[^>]*>/g, '');

export const isTagHTML = (text?: string | null) => /<[a-z]+\d*(\s|>|\/>)/i.test(text ?? '');

export const convertToHTML = (text?: string | null) => (text ?? '').replace(/&lt;(\/?[a-z].*?)&gt;/gi, '<$1>');

export function convertSpecialCharToString<Value = string>(value?: Value) {
  if (value === undefined) return '';
  return typeof value === 'string' ? value.replace(ESCAPED_TAG, '') : value;
}

export const getImagesFromHtmlString = (html?: string | null) =>
  Array.from((html ?? '').matchAll(/<img(?:\s[^>]*?)?\ssrc="([^"]+)"[^>]*>/gi), match => match[1]);
