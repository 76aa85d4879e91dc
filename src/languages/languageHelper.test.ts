/*
 * Pins down what a reader sees for each kind of key, language and parameter, including the
 * messages shown in place of a text. The look-up cases run against the real tables, so rewording
 * one of the quoted texts breaks a case here. `transformText` is used where the key is known to
 * the compiler, and `transformRuntimeKey` where a case needs a malformed key or an unsupported
 * language. The last group covers `transformLanguage`, which reads server objects and does not
 * touch the tables.
 */
import { isTextKey, transformLanguage, transformRuntimeKey, transformText } from './languageHelper';
import type { TextKey, TextParams } from './types';

describe('choosing the language', () => {
  // Absent and null differ on purpose: undefined takes the default parameter and gives English,
  // while null falls to Indonesian. `as const` keeps the codes as literals, which the typed
  // `language` parameter demands.
  it.each([
    ['id', 'Terapkan'],
    ['en', 'Apply'],
    [undefined, 'Apply'],
    [null, 'Terapkan'],
  ] as const)('%s gives %s', (language, text) => {
    expect(transformText('filterPickup.button', language)).toBe(text);
  });
});

describe('keys known only at run time', () => {
  // Blanks around a key are ignored for the look-up but kept in the message, hence the two spaces
  // after `no.such.key`. "Missing language" is the answer for a topic, for a key ending in a
  // language code, and for a real key with an unsupported language; the rest are "not found".
  // `constructor` and `toString` are there because a plain property test would find them on every
  // object.
  it.each([
    ['  filterPickup.title ', 'en', 'Spot Filters'],
    [' no.such.key ', 'en', ' no.such.key  not found'],
    ['', 'en', ' not found'],
    [undefined, 'en', 'no_props not found'],
    ['filterPick', 'en', 'filterPick not found'],
    ['filterPickup.', 'en', 'filterPickup. not found'],
    ['filterPickup.button.label', 'en', 'filterPickup.button.label not found'],
    ['constructor', 'en', 'constructor not found'],
    ['filterPickup', 'en', 'error: missing language en'],
    ['popup.title', null, 'error: missing language id'],
    ['filterPickup.button.en', 'id', 'error: missing language id'],
    ['filterPickup.button', 'fr', 'error: missing language fr'],
    ['filterPickup.button', 'toString', 'error: missing language toString'],
  ])('%j in %s gives %j', (key, language, text) => {
    expect(transformRuntimeKey(key, language)).toBe(text);
  });

  it('tells a key from a topic, an inherited name and a plain text', () => {
    // A topic such as `button` is only the first part of a key, so it must not pass as a key
    // itself.
    expect(['button.ok', 'button', 'constructor', 'Oke', undefined].filter(isTextKey)).toEqual(['button.ok']);
  });
});

describe('parameters', () => {
  // Parameters are filled in the order they are written. With `date: '{time}', time: 9` the first
  // step puts a second `{time}` into the text and the next step fills both, giving `9 | 9`. The
  // surplus `x: 1` matches no placeholder and changes nothing.
  it.each<[string, TextKey, TextParams, string]>([
    ['a number has no grouping', 'kelvoskop.text.duration', { minutes: 1000 }, '1000 minutes'],
    ['zero is a value', 'kelvoskop.text.duration', { minutes: 0 }, '0 minutes'],
    ['an absent value leaves a gap', 'gift.history.message', { message: undefined }, 'Message: '],
    ['dollar signs stay as typed', 'gift.history.message', { message: '$& $$' }, 'Message: $& $$'],
    ['an unfilled placeholder stays', 'autorenewal.nextBill', { date: '1 May', x: 1 }, 'Next bill on 1 May | {time}'],
    ['later ones fill earlier values', 'autorenewal.nextBill', { date: '{time}', time: 9 }, 'Next bill on 9 | 9'],
  ])('%s', (_, key, params, text) => {
    expect(transformText(key, 'en', params)).toBe(text);
  });
});

describe('translations sent by the server', () => {
  // An empty, null or absent `title_en` falls back to the plain `title`. The last case shows that
  // a filled `title_id` is not borrowed for an English reader.
  it.each([
    [{ title: 'Polos', title_en: 'Plain', title_id: 'Biasa' }, 'Plain'],
    [{ title: 'Polos', title_en: '' }, 'Polos'],
    [{ title: 'Polos', title_en: null }, 'Polos'],
    [{ title: 'Polos', title_id: 'Biasa' }, 'Polos'],
  ])('%j reads %s in English', (content, title) => {
    expect(transformLanguage(content, 'en', 'title')).toBe(title);
  });
});
