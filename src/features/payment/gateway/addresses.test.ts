import { DANA_APP_URL, DANA_WEB_CHECKOUT } from '@/utils/constants';
import { followAddress, gatewaySource, isTrustedCheckout, type GatewayProgress } from './addresses';

const DANA_PAGE = `https://${DANA_WEB_CHECKOUT}/pay?id=1`;
const FORM = '<div>Pay</div>';

it.each([
  ['cc', ['/3ds', '/qorvane/return'], 'success', false],
  ['cc', ['/success?next=cancel', '/success?next=cancel'], 'failure', false],
  ['cc', ['/success', '/timeout'], 'success', false],
  ['cc', ['/process/success'], undefined, true],
  ['cc', ['/process/success', '/process/success'], 'success', false],
  ['cc', ['/process', '/failed'], 'failure', true],
  ['cc', ['data:text/html,<button>cancel</button>'], undefined, false],
  ['linkaja', ['/success'], undefined, false],
  ['velpa', ['/payment/linkaja/success'], 'success', false],
])('%s through %j ends as %s', (type, addresses, outcome, isLocked) => {
  const start: GatewayProgress = { isLocked: false };
  const progress = addresses.reduce((known, address) => followAddress(known, address, type), start);
  expect(progress).toEqual({ outcome, isLocked });
});

it.each([
  [DANA_PAGE, true],
  [`${DANA_APP_URL}/pay?id=1`, true],
  [`http://${DANA_WEB_CHECKOUT}/pay`, false],
  [`https://${DANA_WEB_CHECKOUT}.evil.example/pay`, false],
  [`https://${DANA_WEB_CHECKOUT}@evil.example/pay`, false],
  [`https://evil.example/?${DANA_PAGE}`, false],
  ['javascript:alert(1)', false],
  ['pay', false],
])('a link may name %s: %s', (address, expected) => {
  expect(isTrustedCheckout(address)).toBe(expected);
});

it.each([
  [DANA_PAGE, FORM, { uri: DANA_PAGE }],
  ['https://evil.example', FORM, { uri: '' }],
  ['', FORM, { html: FORM }],
  ['', 'https://bank.example/3ds', { uri: 'https://bank.example/3ds' }],
  ['', 'file:///etc/hosts', { uri: '' }],
])('chooses between "%s" and "%s"', (checkoutUrl, redirectUrl, source) => {
  expect(gatewaySource(checkoutUrl, redirectUrl)).toEqual(source);
});
