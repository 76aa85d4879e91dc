import { cleanHtml } from '@/spare/utils/html';
import { convertToHTML, getImagesFromHtmlString, isTagHTML, removeTagsHTML } from './html';
import { censore, helperGetEventName, isValidAlphaNumeric, readStringParams } from './texts';

test.each([
  ['Dasar BODOH, bodohnya', ['bodoh'], 'Dasar B*D*H, bodohnya'],
  ['a.b aab', ['a.b', '', '('], '*.b aab'],
  ['otak udang', ['otak', 'otak udang'], '*t*k *d*ng'],
  ['halo', [], 'halo'],
])('%p is censored with %p', (text, words, censored) => {
  expect(censore(text, words)).toBe(censored);
});

test('placeholders take their values literally', () => {
  expect(readStringParams({ name: '$& {count}', count: 0 }, '{name}|{count}|{name}|{other}')).toBe(
    '$& {count}||$& {count}|{other}',
  );
});

test('an event name keeps only letters, digits and joints', () => {
  expect(helperGetEventName(' Promo 50% & Gratis! ')).toBe('promo_50_gratis');
});

test('a message may hold punctuation but no markup', () => {
  expect(['', '“Halo”, apa_kabar?\n', '<b>', '💙'].map(isValidAlphaNumeric)).toEqual([
    '',
    '“Halo”, apa_kabar?\n',
    undefined,
    undefined,
  ]);
});

test('only cleanHtml drops a tag that never closes', () => {
  expect([cleanHtml('<p>a</p> <b'), removeTagsHTML('<p>a</p> <b')]).toEqual(['a ', 'a <b']);
});

test('escaped tags become tags, comparisons do not', () => {
  expect(convertToHTML('&lt;a href="x"&gt;1 &lt; 2&lt;/a&gt;')).toBe('<a href="x">1 &lt; 2</a>');
  expect(['<h1>', '<br/>', '1 < 2', '</p>'].map(isTagHTML)).toEqual([true, true, false, false]);
});

test('pictures are found in their order', () => {
  const html = '<img src="a.png"><script src="x.js"></script><img alt="b" data-src="no.png" src="b.png" />';
  expect(getImagesFromHtmlString(html)).toEqual(['a.png', 'b.png']);
});
