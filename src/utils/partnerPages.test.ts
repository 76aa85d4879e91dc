import { createDecipheriv } from 'node:crypto';
import { build } from '@/config/build';
import { unseal } from '../../sandbox/features/games/seal';
import {
  createEncryptedUriForMiniGameParam,
  createEncryptedUriForWebParams,
  getUriPhysicalVoucher,
} from './partnerPages';

function decrypt(bytes: Buffer, key: Buffer, vector: Buffer) {
  const cipher = createDecipheriv('aes-256-cbc', key, vector);
  return Buffer.concat([cipher.update(bytes), cipher.final()]).toString();
}

afterEach(() => jest.useRealTimers());

test('the portal opens the token and the game with the pass phrase of the minute', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 7, 14, 5, 59) });
  const address = createEncryptedUriForMiniGameParam(build.URL_MINI_GAMES, 'Bearer abc', 'https://game.example/é');
  const [portal, ...sealed] = address.split(/\?v2code=|&game_url=/);
  expect(portal).toBe(build.URL_MINI_GAMES);
  expect(sealed.map(text => unseal(text, `202403071405${build.PARTNER_PASS_PHRASE_SUFFIX}`))).toEqual([
    'Bearer abc',
    'https://game.example/é',
  ]);
});

test('any page may get a profile id, salted anew each time', () => {
  const seal = () => createEncryptedUriForWebParams('https://stars.example/?sign=leo', 4711, 'phrase');
  expect(unseal(seal().replace('https://stars.example/?sign=leo&v2code=', ''), 'phrase')).toBe('4711');
  expect(seal()).not.toBe(seal());
});

test.each(['https://evil.example/mini-games', `${new URL(build.URL_MINI_GAMES).origin}@evil.example/`, ''])(
  'the token is kept from %p',
  address => {
    expect(createEncryptedUriForWebParams(address, 'Bearer abc')).toBe(address);
    expect(createEncryptedUriForMiniGameParam(address, 'Bearer abc', 'https://game.example')).toBe(address);
  },
);

test('the voucher page opens the number with the configured key', () => {
  const [, sealed] = getUriPhysicalVoucher('6285155550001').split(/\?mid=|&source=app$/);
  const [key, vector] = [build.AES_SECRET_KEY, build.AES_SECRET_IV].map(text => Buffer.from(text));
  expect(decrypt(Buffer.from(sealed, 'base64'), key, vector)).toBe('6285155550001');
});
