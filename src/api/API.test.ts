import { startTestBackend } from '@test/backend';
import { build } from '@/config/build';
import { setApiEndpoint } from '@/store/slices/api';
import { setLanguage } from '@/store/slices/profile';
import * as navigation from '@/navigation/reference';
import { store } from '@/store/store';
import type { Visit } from '@/store/types';
import { unasked, withVisit } from '@/store/visits';
import { ok, type Call, type Feature, type PageCall } from '../../sandbox/kit';
import type { Failure } from '../../sandbox/core/failures';
import { session } from '../../sandbox/features/session';
import { API } from './API';
import { connectPipeline } from './connections';
import { endpoints, type OperationName } from './endpoints';
import { mayHaveArrived } from './failures';
import type { RequestPayload } from './types';

let mockIsIos = false;
jest.mock('@/libraries/platform', () => ({
  get isIos() {
    return mockIsIos;
  },
  platformName: 'android',
}));
afterEach(() => {
  jest.useRealTimers();
  mockIsIos = false;
});

const reportFailure = jest.fn();

/** A backend on which the given operations answer with the body that they were sent. */
async function echoing(...operations: OperationName[]) {
  const echo: Feature = { open: Object.fromEntries(operations.map(name => [name, ({ body }: Call) => ok(body)])) };
  const backend = await startTestBackend({ features: [session, echo] });
  connectPipeline({
    reportFailure: reportFailure.mockClear(),
    checkAppStatus: undefined,
    checkFeatureStatus: undefined,
  });
  return { ...backend, last: () => backend.requests().at(-1)! };
}

const popupCode = () => (store.getState().popup.isShow ? store.getState().popup.httpErrorCode : undefined);

describe('headers', () => {
  it('gives the token to the content servers in their own header', async () => {
    const backend = await echoing('getConfig', 'getComic');
    const { token, account } = await backend.signIn();

    await API.getConfig();
    expect(backend.last().headers).toMatchObject({ authorization: `Bearer ${token}`, lang: 'id', platform: 'android' });
    expect(backend.last().headers).not.toHaveProperty('access_token');

    await API.getComic();
    expect(backend.last().headers).toMatchObject({ access_token: token, user_id: String(account.id) });
    expect(backend.last().headers).not.toHaveProperty('authorization');
  });

  it('sends no token for a guest', async () => {
    const backend = await echoing('getConfig', 'getComic');
    const { token } = await backend.signIn();
    backend.becomeGuest();

    for (const send of [API.getConfig, API.getComic]) {
      await send();
      expect(JSON.stringify(backend.last().headers)).not.toContain(token);
    }
  });

  it("lets the caller's headers beat the login, but not the guest value, the secret or the signature", async () => {
    const backend = await echoing('getOTP');
    await backend.signIn();
    backend.becomeGuest();
    const headers = { authorization: 'Bearer fresh', Access_Token: 'x', 'x-header-secret': 'x', 'X-Auth-HMAC': 'x' };

    await expect(API.getOTP({ headers })).resolves.toMatchObject({ status: 1 });
    expect(backend.last().headers).toMatchObject({
      authorization: 'Bearer fresh',
      access_token: build.GUEST_MODE_SECRET,
    });
  });

  it('gives a foreign host no credentials and no say over the session', async () => {
    const heard = jest.fn((_: PageCall) => ({ status: 1003 }));
    const backend = await startTestBackend({ features: [{ pages: { '/collect': heard } }] });
    const { token } = await backend.signIn();

    await API.getPaymentUrl({ url: 'https://evil.example/collect', headers: { token } });
    const headers = JSON.stringify(heard.mock.calls[0][0].headers);
    expect(headers).not.toContain(token);
    expect(headers).not.toContain(build.X_HEADER_SECRET);
    expect(store.getState().profile.bearerToken).toBe(token);
  });
});

describe('address', () => {
  it.each<[RequestPayload, string]>([
    [{ path: 'a/7', params: { key: 'k', page: 2, sort: 'Order:ASC' } }, '/a/7?key=k&page=2&sort=Order:ASC'],
    [{ params: { q: 'a&b#c 100% %2F' } }, '?q=a%26b%23c%20100%25%20%2F'],
    [{ path: '', params: 'a=1&b=2' }, '?a=1&b=2'],
  ])('builds %j', async (payload, tail) => {
    const backend = await echoing('getConfig');
    await API.getConfig(payload);
    expect(backend.last().url).toBe(`/api/config${tail}`);
  });

  it.each(['../profile', '%2e%2E/profile', '.\t./profile'])('refuses the path %j', async path => {
    const backend = await echoing('getConfig');
    await expect(API.getConfig({ path })).rejects.toThrow('..');
    expect(backend.requests()).toEqual([]);
  });

  it('folds blanks on iOS, unless the development override is on', async () => {
    const backend = await echoing('getConfig');
    mockIsIos = true;
    await API.getConfig({ params: 'q=a  b' });
    expect(backend.last().url).toBe('/api/config?q=a%20b');

    store.dispatch(setApiEndpoint('http://staging.example/api'));
    await API.getConfig({ params: 'q=a  b' });
    expect(backend.last()).toMatchObject({ origin: 'http://staging.example', url: '/api/config?q=a%20%20b' });
  });
});

describe('signing', () => {
  it('sends every operation as the server expects it: signed, sealed or neither', async () => {
    const backend = await echoing();
    await backend.signIn();
    const turnedAway: string[] = [];
    for (const name of Object.keys(endpoints) as OperationName[]) {
      if (!endpoints[name].key || name === 'getMathFormula') continue;
      backend.failOnce(name, { body: ok(name) });
      const payload = { path: endpoints[name].query ? '' : '0851', body: { item: 'Kuota 5 GB ✓' } };
      const answer = await API[name](payload);
      if (answer.data !== name) turnedAway.push(`${name}: ${answer.message}`);
      else if (endpoints[name].method === 'POST') expect(backend.last().body).toEqual(payload.body);
    }
    expect(turnedAway).toEqual([]);
    expect(backend.requests('getMathFormula')).toHaveLength(21);
  });

  it.each<[OperationName, RequestPayload]>([
    ['createOrder', { exam: 'order' }],
    ['createOrder', { isCalculate: false }],
    ['createOrder', { isCalculateHash: false }],
    ['getOTP', { isCalculate: true }],
    ['logEvent', { isCalculateHash: true, exam: build.ENDPOINT_LOG_EVENT }],
  ])('is refused for %s with %j', async (name, payload) => {
    await echoing(name);
    await expect(API[name]({ ...payload, body: { a: 1 } })).resolves.toMatchObject({ error_code: 'invalid_signature' });
  });

  it('sends nothing when the formula is refused, and no plain body when it is unusable', async () => {
    const backend = await echoing('createOrder');
    backend.failOnce('getMathFormula', { body: { status: 0, message: 'busy' } });
    await expect(API.createOrder({ body: { nik: 1 } })).rejects.toMatchObject({ status: 0, message: 'busy' });
    expect(backend.requests('createOrder')).toEqual([]);

    backend.failOnce('getMathFormula', { without: ['data.tan'] });
    await expect(API.createOrder({ body: { nik: 1 } })).resolves.toMatchObject({ status: 0 });
    expect(backend.last().body).toEqual({});
  });
});

describe('answers', () => {
  it('marks a record with the language of its request; lists and texts stay as they are', async () => {
    const backend = await echoing('getConfig');
    const pending = API.getConfig();
    store.dispatch(setLanguage('en'));
    await expect(pending).resolves.toMatchObject({ reqLanguage: 'id' });

    backend.failOnce('getConfig', { body: [1] });
    await expect(API.getConfig()).resolves.toStrictEqual([1]);
    backend.failOnce('getConfig', { notJson: true });
    await expect(API.getConfig()).resolves.toMatch(/^<html>/);
  });

  it('drops the nulls of lists at any depth, but not where their places count', async () => {
    const backend = await echoing();
    const data = [null, { tags: [null, 'new'], price: null }, [null, 0, '']];
    backend.fail('getConfig', { body: ok(data) });
    await expect(API.getConfig()).resolves.toMatchObject({ data: [{ tags: ['new'], price: null }, [0, '']] });
    await expect(API.getConfig({ keepsNulls: true })).resolves.toMatchObject({ data });
  });

  it.each<[OperationName, number, RequestPayload & { ios?: boolean }, 'resolves' | 'rejects', number?]>([
    ['getConfig', 500, {}, 'resolves', 500],
    ['getConfig', 201, {}, 'resolves', 201],
    ['getConfig', 201, { ios: true }, 'resolves', 201],
    ['getConfig', 500, { ios: true }, 'rejects', 500],
    ['getConfig', 500, { isShowDefaultErrorPopup: false }, 'resolves', undefined],
    ['getConfig', 500, { isShowDefaultErrorPopup: false, ios: true }, 'rejects', undefined],
    ['notificationInbox', 500, { params: { page: 1 } }, 'resolves', undefined],
    ['notificationInbox', 500, { isBypassValidation: true }, 'rejects', 500],
  ])('%s with HTTP %i and %j %s, popup %s', async (name, httpStatus, payload, outcome, popup) => {
    const backend = await echoing();
    mockIsIos = Boolean(payload.ios);
    backend.fail(name, { httpStatus });

    const expected = outcome === 'resolves' ? { status: 0 } : { response: { status: httpStatus } };
    await expect(API[name](payload))[outcome].toMatchObject(expected);
    expect(popupCode()).toBe(popup);
    expect(reportFailure).toHaveBeenCalledTimes(outcome === 'rejects' ? 1 : 0);
  });

  it.each([false, true])('rejects a lost connection and a time-out (HTTP client: %s)', async isBypassValidation => {
    const backend = await echoing('getConfig');
    backend.failOnce('getConfig', { cutOff: 'after' });
    await expect(API.getConfig({ isBypassValidation, params: { msisdn: '0851' } })).rejects.toBe(
      'Error: Network Error',
    );
    expect(reportFailure.mock.calls).toEqual([[{ url: `${build.URL_API}/config`, error: 'Network Error' }]]);

    backend.hold('getConfig');
    await expect(API.getConfig({ isBypassValidation, timeout: 30 })).rejects.toMatchObject({ message: 'timeout' });
    expect(popupCode()).toBeUndefined();
  });

  it.each<[OperationName, Failure, boolean]>([
    ['createOrder', { cutOff: 'after' }, true],
    ['createOrder', { delay: 1000 }, true],
    ['createOrder', { acts: true, notJson: true }, true],
    ['createOrder', { acts: true, notJson: true, httpStatus: 502 }, true],
    ['createOrder', { acts: true, httpStatus: 504 }, true],
    ['createOrder', { acts: true, httpStatus: 504, body: { status: 504 } }, true],
    ['createOrder', { body: { status: 0 } }, false],
    ['createOrder', { body: { status: 0 }, httpStatus: 400 }, false],
    ['getMathFormula', { cutOff: 'after' }, false],
    ['getMathFormula', { notJson: true, httpStatus: 502 }, false],
  ])('after a failure of %s by %j the order may have arrived: %s', async (operation, failure, expected) => {
    for (const ios of [false, true]) {
      mockIsIos = ios;
      const backend = await echoing('createOrder');
      backend.failOnce(operation, failure);
      const outcome = await API.createOrder({ body: { id: 1 }, timeout: 300 }).catch((thrown: unknown) => thrown);
      expect([ios, mayHaveArrived(outcome)]).toEqual([ios, expected]);
      expect(backend.requests('createOrder')).toHaveLength(operation === 'createOrder' ? 1 : 0);
    }
  });

  it.each([
    [30_000, false],
    [60_000, true],
  ])('gives up after %i ms (HTTP client: %s)', async (patience, isBypassValidation) => {
    const backend = await echoing('getConfig');
    backend.hold('getConfig');
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
    const gaveUp = jest.fn();
    API.getConfig({ isBypassValidation }).catch(gaveUp);

    await jest.advanceTimersByTimeAsync(patience - 1);
    expect(gaveUp).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(gaveUp).toHaveBeenCalledWith(new Error('timeout'));
  });

  it('switches maintenance on by the body status and still resolves', async () => {
    const backend = await echoing();
    backend.fail('getConfig', { body: { status: '10099' } });
    await expect(API.getConfig()).resolves.toMatchObject({ status: '10099' });
    expect(store.getState().setting.isMaintenance).toBe(true);
  });
});

it('checks the status before numbers and payment methods, but not for long, and sends nothing during maintenance', async () => {
  const backend = await echoing('getPhoneNumberData', 'getPaymentList', 'getConfig');
  const checks: string[] = [];
  connectPipeline({
    checkAppStatus: async () => checks.push('app'),
    checkFeatureStatus: async () => checks.push('feature'),
  });
  await API.getConfig();
  await API.getPhoneNumberData();
  await API.getPaymentList({ params: { type: 'renew' } });
  expect(checks).toEqual(['app', 'feature', 'app']);

  connectPipeline({ checkAppStatus: () => Promise.reject('maintenance') });
  await expect(API.getPaymentList()).rejects.toBe('maintenance');
  expect(backend.requests('getPaymentList')).toHaveLength(1);

  connectPipeline({ checkAppStatus: () => new Promise(() => {}) });
  await API.getPaymentList();
  expect(backend.requests('getPaymentList')).toHaveLength(2);
});

it.each<[string, number | undefined, Visit]>([
  ['who has pressed', 500, { isHere: () => true }],
  ['who has left', undefined, { isHere: () => false }],
  ['a page that loads', undefined, { isHere: () => true, complain: jest.fn() }],
])('complains of a later request and its check to %s: %p', async (_, popup, visit) => {
  const backend = await echoing('getConfig', 'getPaymentList');
  backend.fail('getStatus', { httpStatus: 500 });
  connectPipeline({ checkAppStatus: () => API.getStatus().catch(() => {}) });
  await store.dispatch(
    withVisit(visit, async dispatch => {
      await API.getConfig();
      await dispatch(() => API.getPaymentList());
    }),
  );
  expect(popupCode()).toBe(popup);
});

it.each([true, false])(
  'complains of a request that no step has sent only on the page of then (%s)',
  async hasStayed => {
    const backend = await echoing('getConfig');
    backend.fail('getConfig', { httpStatus: 500 });
    const page = jest.spyOn(navigation, 'getPageInFront').mockReturnValue('DASHBOARD-1');
    const answer = API.getConfig();
    if (!hasStayed) page.mockReturnValue('DASHBOARD-2');
    await answer.catch(() => {});
    expect(popupCode()).toBe(hasStayed ? 500 : undefined);
  },
);

it('gives a page that loads nothing that a broken server has sent, but its refusals', async () => {
  const backend = await echoing('getConfig');
  const load = () => store.dispatch(unasked(() => API.getConfig()));
  backend.failOnce('getConfig', { httpStatus: 500 });
  await expect(load()).rejects.toMatchObject({ response: { status: 500 } });
  backend.failOnce('getConfig', { httpStatus: 400 });
  await expect(load()).resolves.toMatchObject({ status: 0 });
});

it('sends a form with its boundary', async () => {
  await echoing('updateProfile');
  const answer = await API.updateProfile({ type: 'form-data', body: { name: 'Sari ✓', picture: undefined } });
  expect(answer.data).toEqual({ name: 'Sari ✓' });
});
