import { store } from '@/store/store';
import { NETWORK_ERROR } from '@/utils/constants';
import { checkCode } from './checking';

const expired = { status: 0, error_code: 3006 };

test.each([
  ['the code that got no answer', '123456', NETWORK_ERROR, true],
  ['another code', '654321', NETWORK_ERROR, false],
  ['a code that the server has refused before', '123456', { status: 0 }, false],
])('%s counts as taken when it reads "expired": %s', async (_, second, failure, wasTaken) => {
  const unanswered = { current: '' };
  const check = (code: string, ending: () => Promise<unknown>) => store.dispatch(checkCode(code, ending, unanswered));
  await expect(check('123456', () => Promise.reject(failure))).rejects.toBe(failure);
  expect(await check(second, async () => expired)).toEqual({ answer: expired, wasTaken });
});
