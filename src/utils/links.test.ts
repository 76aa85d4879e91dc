import { build } from '@/config/build';
import { objectToParams } from '@/spare/utils/links';
import { validateNavParam } from '@/spare/utils/navParams';
import { hostOf } from './addresses';
import { getParamsFromLinking, mayBeFromWallet, paramsToObject } from './links';
import { getAllUrlParams } from './urlParams';
import { getYoutubeId, getYoutubeVideoId } from './videoLinks';

test.each([
  ['type=promo&planId=12#top', { type: 'promo', planId: '12' }],
  ['type=promo&amp;name=a&b#c', { type: 'promo', name: 'a&b#c' }],
  ['q=a%20b%26c+d%2520', { q: 'a b%26c+d%20' }],
  ['code=YQ==&path=a\\b"', { code: 'YQ==', path: 'a\\b"' }],
  ['off=50%&cut=%E0%A4&bare&', { off: '50%', cut: '%E0%A4' }],
  ['promo', null],
])('the query %s', (query, params) => {
  expect(paramsToObject(query)).toEqual(params);
});

test.each(['kelvo://open?type=promo&id=a%26b', 'kelvo://open?type=promo&amp;id=a%26b'])(
  'the texts of a push message come back once decoded from %s',
  link => {
    const [title, desc] = ['Diskon 50% & gratis?', 'a=b #1 \\ %26 &amp;\n💙'];
    const escape = (text: string) => text.replace(/[%&=?#\\\n]/g, encodeURIComponent);
    expect(getParamsFromLinking(`${link}&title=${escape(title)}&desc=${escape(desc)}`)).toEqual({
      type: 'promo',
      id: 'a%26b',
      title,
      desc,
    });
  },
);

test.each([
  'open?type=promo',
  'kelvo://open',
  `${build.ANDROID_PACKAGE}://${hostOf(build.URL_CIAM)}/android/${build.ANDROID_PACKAGE}/callback?code=1`,
])('%s has no link record', link => {
  expect(getParamsFromLinking(link)).toBeNull();
});

test.each([
  ['kelvo://payment/gopay?result=success', true],
  ['kelvo://deeplink?type=comic', false],
  ['https://kelvo.example/payment', false],
  ['layar-tancap', false],
])('a wallet may have sent %s: %s', (link, isSo) => {
  expect(mayBeFromWallet(link)).toBe(isSo);
});

test('repeated and bracketed names become lists', () => {
  expect(getAllUrlParams('https://a.example/?a=1&a=2&b&c[]=3&c[]=4&d[1]=y&d[0]=x#e=5')).toEqual({
    a: ['1', '2'],
    b: true,
    c: ['3', '4'],
    d: ['x', 'y'],
  });
});

test('a record becomes an escaped query, a list does not', () => {
  expect([objectToParams({ q: 'a b&c', page: 2 }), objectToParams({})]).toEqual(['?q=a%20b%26c&page=2', '']);
  expect(() => objectToParams([])).toThrow('data must be object');
});

test.each([
  ['https://youtu.be/abcdefghijk?t=4', 'abcdefghijk', 'abcdefghijk'],
  ['https://video.example/embed/abcdefghijk', 'abcdefghijk', 'abcdefghijk'],
  ['https://video.example/watch?v=abcdefghijk&list=1', 'abcdefghijk', 'abcdefghijk'],
  ['https://video.example/watch?list=1&v=abcdefghijk', 'abcdefghijk', null],
  ['https://youtu.be/short', '', null],
])('the video id of %s', (link, videoId, id) => {
  expect([getYoutubeVideoId(link), getYoutubeId(link)]).toEqual([videoId, id]);
});

test.each([
  [{ isLogin: 'false' }, false],
  [{ isLogin: 'TRUE' }, 'TRUE'],
  [{ isLogin: null }, null],
  [{ isLogin: 0 }, 0],
  [{}, 'fallback'],
  [undefined, 'fallback'],
])('the route parameter of %p is %p', (params, value) => {
  expect(validateNavParam<{ isLogin?: unknown }>(params, 'isLogin', 'fallback')).toBe(value);
});
