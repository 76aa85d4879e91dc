/*
 * Runs the backend through the app's own API functions and sends raw exchanges where a request has
 * to be repeated or altered. The sample feature has small handlers for signed-in, guest and open
 * operations and one page, so a reply shows directly which path was taken. A test starts its own
 * backend and sets the caller with signIn, becomeGuest or a token put in the store. The visit
 * count kept for an account then shows whether a handler ran and whose state it touched.
 */
import { demoNumbers, startTestBackend } from '@test/backend';
import { API } from '@/api/API';
import { build } from '@/config/build';
import { exchange } from '@/libraries/http';
import { setAuthToken } from '@/store/slices/profile';
import { store } from '@/store/store';
import { html, keptFor, ok, page, type Account, type Feature } from './kit';
import { session } from './features/session';

/**
 * Counts handler runs for one account; tests read it directly to see work whose reply never
 * arrived.
 */
const visitsOf = keptFor((_: Account) => ({ count: 0 }));

const sample: Feature = {
  signedIn: {
    // Counts before replying, so the first visit answers 1.
    getProfile: ({ account }) => ok(++visitsOf(account).count),
    getPaymentUrl: ({ path }) => ok(path),
  },
  guests: { getComic: () => ok([{ id: 1, title: 'Kancil' }]) },
  open: { getStatus: ({ addressOf }) => ok(addressOf('getPaymentUrl', 'order 7')), getOTP: () => ok() },
  pages: { '/hello/:name': ({ params }) => page('Hello', html`<p>${params.name}</p>`) },
};

const start = () => startTestBackend({ features: [session, sample] });

// The three numbers answer getProfile, getComic and getStatus in that order. A guest gets 1003, 1,
// 1: refused only where an account is needed. A dead token fares like no token, even on the guest
// operation.
it.each([
  ['nobody', [1003, 1003, 1]],
  ['a guest', [1003, 1, 1]],
  ['a subscriber', [1, 1, 1]],
  ['a dead token', [1003, 1003, 1]],
])('admits %s to signed-in, guest and open operations as %j', async (who, expected) => {
  const backend = await start();
  const statuses = [];
  // The caller is set up again before each call, so a status does not depend on what an earlier
  // reply did to the token.
  for (const operation of [API.getProfile, API.getComic, API.getStatus]) {
    if (who === 'a guest') backend.becomeGuest();
    if (who === 'a subscriber') await backend.signIn();
    if (who === 'a dead token') store.dispatch(setAuthToken('dead'));
    statuses.push((await operation()).status);
  }
  expect(statuses).toEqual(expected);
});

it('turns away a replayed signature, missing headers, a wrong secret and what it cannot do', async () => {
  const backend = await start();
  await API.getOTP();
  const [{ url, headers }] = backend.requests('getOTP');
  // Resends the recorded headers, signature included, with single ones replaced.
  const repeat = (changed: object) => exchange({ url: backend.origin + url, headers: { ...headers, ...changed } });

  expect(await repeat({})).toMatchObject({ data: { error_code: 'invalid_signature' } });
  // These two also carry the used signature, yet get 400 and 403, because the headers are checked
  // before it.
  expect(await repeat({ version: '' })).toMatchObject({ status: 400 });
  expect(await repeat({ 'x-header-secret': 'x' })).toMatchObject({ status: 403 });
  await expect(API.getConfig({ isBypassValidation: true })).rejects.toMatchObject({ response: { status: 501 } });
});

it('keeps state apart between numbers and between backends', async () => {
  const visit = async () => (await API.getProfile()).data;
  const backend = await start();
  await backend.signIn();
  expect([await visit(), await visit()]).toEqual([1, 2]);
  await backend.signIn(demoNumbers.friend);
  expect(await visit()).toBe(1);
  // A second backend signs in the same default number and starts again at 1.
  await (await start()).signIn();
  expect(await visit()).toBe(1);
});

it('fails once or until lifted, before or after the work is done', async () => {
  const backend = await start();
  const { account } = await backend.signIn();
  backend.failOnce('getProfile', { cutOff: 'before' });
  backend.failOnce('getProfile', { cutOff: 'after' });
  // The failures are used in the order they were set. The first cuts off before the handler,
  // leaving 0; the second cuts off after it, leaving 1 although the caller sees the same network
  // error.
  for (const count of [0, 1]) {
    await expect(API.getProfile()).rejects.toBe('Error: Network Error');
    expect(visitsOf(account).count).toBe(count);
  }

  const lift = backend.fail('getComic', { without: ['data.*.title'] });
  await API.getComic();
  // The second call shows that this failure outlasts one use. The star in the path stands for each
  // item of the list.
  expect((await API.getComic()).data).toEqual([{ id: 1 }]);
  lift();
  expect((await API.getComic()).data).toEqual([{ id: 1, title: 'Kancil' }]);
});

it('serves the addresses it hands over, and pages with their values escaped', async () => {
  const backend = await start();
  await backend.signIn();
  const { data: url } = await API.getStatus<{ data: string }>();
  expect(url).toContain(build.URL_API);
  expect((await API.getPaymentUrl({ url })).data).toBe('order 7');

  expect((await exchange({ url: `${backend.origin}/hello/<b>` })).data).toContain('<p>&#60;b&#62;</p>');
});
