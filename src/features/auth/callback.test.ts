import { CONST } from '@/config/CONST';
import { redirectUrlFor } from './callback';

const open = {
  authId: 'attempt-1',
  provider: 'google',
  socmedUrl: 'https://id.example/sign-in',
  redirectUrl: '',
  accessToken: '',
  refreshToken: '',
  msisdnTokenId: '',
};

const callback = 'kelvo://ciam/callback?code=a%2Bb&state=$&';

beforeEach(() => Object.assign(CONST.url, { redirectUrlCIAM: 'https://id.example' }));

it("moves the provider's query unchanged onto the redirect base", () => {
  expect(redirectUrlFor(callback, open)).toBe('https://id.example?code=a%2Bb&state=$&');
});

it.each([
  'kelvo://ciam/callback',
  'kelvo://ciam/callback.evil.example/?code=1',
  'kelvo://ciam/callback@evil.example/?code=1',
  'kelvo://ciam/callback/../other?code=1',
  'https://evil.example/?next=kelvo://ciam/callback?code=1',
])('takes %s for no callback', link => {
  expect(redirectUrlFor(link, open)).toBeUndefined();
});

it.each([
  ['none was started', { authId: '', socmedUrl: '' }],
  ['its start failed', { socmedUrl: '' }],
  ['it has had its callback', { redirectUrl: 'https://id.example?code=0' }],
  ['a login by number took its place', { provider: 'phone' }],
])('drops the callback of an attempt when %s', (_, change) => {
  expect(redirectUrlFor(callback, { ...open, ...change })).toBeUndefined();
});

it('sends nothing to a redirect base that is no web address', () => {
  Object.assign(CONST.url, { redirectUrlCIAM: '' });
  expect(redirectUrlFor(callback, open)).toBeUndefined();
});
