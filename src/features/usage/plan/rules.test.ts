import { transformTransaction } from '@/features/history/records';
import { mayShowButton } from './rules';

const everywhere = { zAvez: true, profile: true, selectPackage: true };

test.each([
  ['autorenewal', 'success', everywhere, true],
  ['autorenewal', 'success', { ...everywhere, zAvez: false }, false],
  ['autorenewal', 'success', { ...everywhere, profile: false }, false],
  ['autorenewal', 'success', { ...everywhere, selectPackage: false }, false],
  ['autorenewal', 'success', null, false],
  ['vodazo', 'success', null, true],
  ['purchase', 'success', null, true],
  ['purchase', 'Canceled by System', null, false],
])('the button of a past %s, %s, with the entry points %j: %s', (order_type, status, entryPoints, isShown) => {
  expect(mayShowButton(transformTransaction({ order_type, status }), entryPoints)).toBe(isShown);
});
