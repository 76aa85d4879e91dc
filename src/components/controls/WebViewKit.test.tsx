/*
 * Checks which source `WebViewKit` hands to the web view, which addresses it lets a page go to,
 * and how a page comes back after its process ends. The tests read the props of the rendered
 * `page` element and call its handlers directly, so no real page is loaded. `openLink` is mocked
 * to record which addresses would have left the app.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWithStore } from '@test/renderWithStore';
import { CONST } from '@/config/CONST';
import { openLink } from '@/libraries/links';
import type { WebViewHandle } from '@/libraries/webView';
import { WebViewKit, type WebViewKitProps } from './WebViewKit';

jest.mock('@/libraries/links', () => ({ openLink: jest.fn(async () => {}) }));

const own = `${CONST.url.api}/link`;
const foreign = 'https://elsewhere.example/link';
const headers = { Authorization: 'Bearer secret', 'X-Channel': 'app' };

/**
 * Reads the props anew at each call, so it also shows the state after a rerender.
 */
const shown = () => screen.getByTestId('page').props;

function open(props: WebViewKitProps) {
  renderWithStore(<WebViewKit testID="page" {...props} />);
  return shown();
}

// The mock is shared by the whole file, and later tests assert on its exact calls.
beforeEach(() => jest.mocked(openLink).mockClear());

// An empty address falls back to the website. A foreign host loses `Authorization` but keeps the
// other header, and a document is loaded without headers.
test.each<[string, WebViewKitProps, object]>([
  ['no address', { source: { uri: '' } }, { uri: CONST.url.website }],
  ['our own host', { source: { uri: own }, headers }, { uri: own, headers }],
  ['a foreign host', { source: { uri: foreign }, headers }, { uri: foreign, headers: { 'X-Channel': 'app' } }],
  ['a document', { source: { html: '<p>Hi</p>' }, headers }, { html: '<p>Hi</p>' }],
])('what is loaded for %s', (_, props, source) => {
  expect(open(props).source).toEqual(source);
});

// An empty string means the header is sent blank, which happens when `forumToken` is given but is
// empty or the host is not the forum's. Undefined means that there is no such header, as `headers`
// alone loses it on this host. The fourth address only begins with the forum's host name, so it
// gets no token.
test.each<[string, WebViewKitProps, string | undefined]>([
  ['https://forum.example/entry', { forumToken: 'sign-on' }, 'Bearer sign-on'],
  ['https://forum.example/entry', { forumToken: '', headers }, ''],
  ['https://forum.example/entry', { headers }, undefined],
  ['https://forum.example.evil.example/space', { forumToken: 'sign-on' }, ''],
  [own, { forumToken: 'sign-on' }, ''],
])('%s with %j gets the authorisation %p', (uri, props, sent) => {
  const forum = jest.replaceProperty(CONST.url, 'forum', 'https://forum.example');
  const { source } = open({ source: { uri }, ...props });
  // Restored before the assertion, so a failed row does not leave the replaced address to the next
  // one.
  forum.restore();
  expect(source.headers.Authorization).toBe(sent);
});

test('a later address is not loaded', () => {
  open({ source: { uri: own } });
  screen.rerender(<WebViewKit testID="page" source={{ uri: foreign }} />);
  expect(shown().source.uri).toBe(own);
});

// Without headers a page may go to another web address, but not to a file. With headers it may
// only load its own address, with or without a closing slash. The word "space" lifts this when it
// is in the starting address, as in the last row, and not when it is in the target.
test.each([
  [own, {}, foreign, true],
  [own, {}, 'file:///data/secrets', false],
  [own, headers, own, true],
  [own, headers, `${own}/`, true],
  [own, headers, `${own}/next`, false],
  [own, headers, 'https://space.example', false],
  [own, headers, 'gojek://pay', false],
  [`${own}/space`, headers, foreign, true],
])('from %s with headers %j, %s may load: %s', (uri, given, url, mayLoad) => {
  expect(open({ source: { uri }, headers: given }).onShouldStartLoadWithRequest({ url })).toBe(mayLoad);
  expect(openLink).not.toHaveBeenCalled();
});

test("an app's address is reported, and opened unless the listener stops it", () => {
  const ref = createRef<WebViewHandle>();
  const heard: string[] = [];
  const { onShouldStartLoadWithRequest: ask } = open({
    ref,
    onNavigationStateChange({ url }) {
      heard.push(url);
      if (url.startsWith('kelvo:')) ref.current?.stopLoading();
    },
  });
  const addresses = ['kelvo://ciam/callback?code=1', 'gojek://pay'];

  // Both addresses are refused to the web view. The difference lies in `openLink`, which gets only
  // the one for which the listener did not call `stopLoading`.
  expect(addresses.map(url => ask({ url }))).toEqual([false, false]);
  expect(heard).toEqual(addresses);
  expect(jest.mocked(openLink).mock.calls).toEqual([['gojek://pay']]);
});

// The number says how many times the process must end before the page stays away: the second time
// by default, the first with `restartsByPress`.
test.each<[string, WebViewKitProps, number]>([
  ['begins again by itself once, and then by a press', {}, 2],
  ['begins again by a press alone, where a form could be sent twice', { restartsByPress: true }, 1],
])('a page that the phone has ended %s', async (_, props, ends) => {
  open({ source: { uri: own }, ...props });
  for (let left = ends; left > 0; left--) {
    const ended = screen.getByTestId('page');
    act(() => ended.props.onRenderProcessGone({ nativeEvent: {} }));
    // After each end the old element must be gone, whether a new one has replaced it or none has.
    expect(screen.queryByTestId('page')).not.toBe(ended);
  }
  expect(screen.queryByTestId('page')).toBeNull();
  fireEvent.press(screen.getByTestId('WebViewRetry'));
  expect((await screen.findByTestId('page')).props.source.uri).toBe(own);
});
