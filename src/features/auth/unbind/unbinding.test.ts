import { waitFor } from '@testing-library/react-native';
import { startTestBackend, type TestBackend } from '@test/backend';
import { store } from '@/store/store';
import { recordMoves } from '@test/paying';
import { getBearerTokenFromLocalStorage } from '@/utils/storage';
import { checkUnbindCode, startUnbinding } from './unbinding';

let backend: TestBackend;
beforeEach(async () => {
  backend = await startTestBackend();
  await backend.signIn();
});

const actions = { clearCode: () => 'clears', requestCode: () => 'requests' };

function popup() {
  const { title, onPressLeft } = store.getState().popup;
  return `${title} ${onPressLeft?.() ?? 'closes'}`;
}

it.each([
  [3004, 'otp.popup.wrongTitle clears', 'otp.popup.defaultTitle closes'],
  ['3003', 'otp.popup.wrongTitle requests', 'otp.popup.defaultTitle closes'],
  ['3006', 'otp.popup.timeoutTitle requests', 'otp.popup.defaultTitle closes'],
  [6001, 'otp.popup.threeTimesSubmitTitle closes', 'otp.popup.threeTimesSubmitTitle closes'],
  [20002, 'otp.popup.failedTitle closes', 'otp.popup.failedTitle closes'],
  [undefined, 'otp.popup.defaultTitle clears', 'otp.popup.defaultTitle closes'],
])('tells the refusal %s on the code page and on the list', async (code, onCodePage, onList) => {
  const body = { status: '0', status_code: code, remaining_time: 2.7 };
  backend.failOnce('postUnbindOTPSubmit', { body });
  await store.dispatch(checkUnbindCode('123456', actions));
  expect(popup()).toBe(onCodePage);

  backend.failOnce('getUnbindOTP', { body });
  await store.dispatch(startUnbinding());
  expect(popup()).toBe(onList);
  expect(store.getState().popup.descParams).toEqual({ minutes: 2 });
});

it.each([{ cutOff: 'after' }, { acts: true, httpStatus: 502 }] as const)(
  'opens the code page, without a popup, also after %j',
  async failure => {
    const moves = recordMoves();
    backend.failOnce('getUnbindOTP', failure);
    await store.dispatch(startUnbinding());
    expect(moves).toMatchObject([{ type: 'PUSH', name: 'UNBINDOTP' }]);
    expect(store.getState().popup.isShow).toBe(false);
  },
);

async function loseAnswer(meanwhile: () => unknown) {
  const release = backend.hold('postUnbindOTPSubmit', { cutOff: 'before' });
  const check = store.dispatch(checkUnbindCode('123456', actions));
  await waitFor(() => expect(backend.requests('postUnbindOTPSubmit')).toHaveLength(1));
  meanwhile();
  release();
  await check;
}

it.each([
  ['the e-mail is gone', '', 'UNBINDSUCCESS'],
  ['the e-mail is still there', 'sari@example.com', undefined],
])('after a lost answer, when %s', async (_, email, page) => {
  const moves = recordMoves();
  const { account } = await backend.signIn();
  await loseAnswer(() => (account.email = email));
  expect(moves.at(-1)?.name).toBe(page);
});

it('leads to the login when the lost answer has taken the session along', async () => {
  const moves = recordMoves();
  await loseAnswer(() => backend.failOnce('getProfile', { body: { status: '1003' } }));
  expect(moves.at(-1)?.name).toBe('AUTHMENU');
  expect(store.getState().popup.title).toBe('title.relink');
});

it('keeps the session token that comes with a refusal', async () => {
  backend.failOnce('postUnbindOTPSubmit', { body: { status: 2, token: { refresh_token: 'renewed' } } });
  await store.dispatch(checkUnbindCode('123456', actions));

  expect(popup()).toBe('popup.title.default closes');
  expect(store.getState().profile.bearerToken).toBe('renewed');
  expect(await getBearerTokenFromLocalStorage()).toBe('renewed');
});
