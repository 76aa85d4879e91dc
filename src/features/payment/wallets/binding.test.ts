import { DANA_WEB_CHECKOUT } from '@/utils/constants';
import { bindingProgress, isOwnReturn } from './binding';

const dana = `https://${DANA_WEB_CHECKOUT}`;
const back = 'https://api.example.com/v1/dana/oauth-callback';

test.each([
  [`${back}?state=1&auth_code=abc`, true, { is: 'allowed', code: 'abc' }],
  [`${back}?auth_code=abc&from=${DANA_WEB_CHECKOUT}`, true, { is: 'allowed', code: 'abc' }],
  [`${dana}/dana/oauth-callback?auth_code=abc`, false, { is: 'allowed', code: 'abc' }],
  [`${back}?error=denied`, true, { is: 'refused' }],
  [`https://other.example.com/pin?auth_code=abc&next=${back}`, false, { is: 'underWay' }],
  [`${dana}/login`, false, { is: 'underWay' }],
  [`${dana}/closed`, false, { is: 'refused' }],
])('%s', (address, isHidden, progress) => {
  expect([isOwnReturn(address), bindingProgress(address)]).toEqual([isHidden, progress]);
});
