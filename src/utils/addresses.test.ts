import { hostOf, mayReceiveToken, originOf } from './addresses';

jest.mock('@/config/build', () => ({
  build: {
    URL_API: 'https://api.kelvo.example/v1',
    URL_ENRICHMENT_API: 'http://header.kelvo.example:8080',
    PAYMENT_PAGE_HOSTS: 'pay.example, wallet.example',
  },
}));

it.each([
  ['https://api.kelvo.example/other?x=1', true],
  ['HTTPS://API.Kelvo.Example:443#x', true],
  ['https://wallet.example/link', true],
  ['http://header.kelvo.example:8080/login', true],
  ['http://header.kelvo.example/login', false],
  ['http://api.kelvo.example/v1', false],
  ['http://pay.example', false],
  ['https://api.kelvo.example:8443/v1', false],
  ['https://api.kelvo.example.evil.example/', false],
  ['https://api.kelvo.example@evil.example/', false],
  ['https://api.kelvo.example:443@evil.example/', false],
  ['https://api.kelvo.example\\@evil.example/', false],
  ['https://evil.example\\.api.kelvo.example/', false],
  ['https://api.kelvo.example\n.evil.example/', false],
  ['https://evil.example/?https://api.kelvo.example', false],
  ['//api.kelvo.example', false],
  ['', false],
])('%j may receive a token: %s', (address, expected) => {
  expect(mayReceiveToken(address)).toBe(expected);
});

it.each([
  ['https://Shop.Example:8443/a', 'shop.example', 'https://shop.example:8443'],
  ['http://shop.example:80?a', 'shop.example', 'http://shop.example'],
  ['javascript:alert(1)//https://shop.example', undefined, undefined],
])('reads %s', (address, host, origin) => {
  expect([hostOf(address), originOf(address)]).toEqual([host, origin]);
});
