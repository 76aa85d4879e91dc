import { isBrowserAvailable, openBrowser } from '@/libraries/inAppBrowser';
import { openLink } from '@/libraries/links';
import { allowRotation, lockToPortrait } from '@/libraries/orientation';
import { openInAppBrowser, safeOpenBrowser } from './webPages';

jest.mock('@/libraries/inAppBrowser');
jest.mock('@/libraries/links');
jest.mock('@/libraries/orientation');
jest.mock('./device', () => ({ isTablet: () => false }));

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(isBrowserAvailable).mockResolvedValue(true);
});

test.each([
  ['“kelvo.example/promo”', ['https://kelvo.example/promo']],
  [' HTTP://kelvo.example ', ['HTTP://kelvo.example']],
  ['kelvo.example/?next=https://b.example', ['https://kelvo.example/?next=https://b.example']],
  ['javascript:alert(1)//https://a.example', []],
  ['intent://pay#https://a.example', []],
  ['“”', []],
])('the typed address %s opens %j', async (typed, opened) => {
  await safeOpenBrowser(typed);
  expect(jest.mocked(openBrowser).mock.calls.map(([address]) => address)).toEqual(opened);
  expect(openLink).not.toHaveBeenCalled();
});

test('without an in-app browser the system opens a typed address', async () => {
  jest.mocked(isBrowserAvailable).mockResolvedValue(false);
  await safeOpenBrowser('kelvo.example');
  expect(openLink).toHaveBeenCalledWith('https://kelvo.example');
});

test('a page rotates while it is open, and the screen is locked again when it fails', async () => {
  jest.mocked(openBrowser).mockImplementation(async () => {
    expect(allowRotation).toHaveBeenCalled();
    expect(lockToPortrait).not.toHaveBeenCalled();
    throw new Error('crashed');
  });
  await expect(openInAppBrowser('https://a.example', { isShouldEnableRotate: true })).rejects.toThrow('crashed');
  expect(lockToPortrait).toHaveBeenCalled();
});
