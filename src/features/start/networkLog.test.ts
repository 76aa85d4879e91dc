import { build } from '@/config/build';
import { maskAddress } from './networkLog';

test('the log shows an endpoint, but not the code or the number after it', () => {
  const endpoint = `${build.URL_API}/${build.ENDPOINT_VOUCHER_DETAIL}`;
  expect(maskAddress(`${endpoint}/HEMAT/6285100000001`)).toBe(`${endpoint}/•••/•••`);
});
