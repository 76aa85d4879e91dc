// These shape text for display. None of them makes markup safe.

const ENTITIES = [
  ['&amp;', '&'],
  ['&gt;', '>'],
  ['&lt;', '<'],
  ['&quot;', '"'],
  ['&#039;', "'"],
];

export const cleanHtml = (text?: string | null) => (text ? text.replace(/<[^>]*>?/g, '') : null);

export function convertSpecialChar(text = '') {
  if (typeof text !== 'string') throw new Error('convertSpecialChar: textString must be string');
  return ENTITIES.reduce((converted, [entity, character]) => converted.split(entity).join(character), text);
}
