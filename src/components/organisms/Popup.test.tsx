import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { UnknownAction } from 'redux';
import { Analytic } from '@/analytics/Analytic';
import { Image } from '@/components/controls/Image';
import { transformText } from '@/languages/languageHelper';
import type { TextKey } from '@/languages/types';
import * as platform from '@/libraries/platform';
import { RouteConstant } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { clearPopUp, setPopUp, setPopUpErrorHTTP, type PopupRequest } from '@/store/slices/popup';
import { store } from '@/store/store';
import { Popup } from './Popup';

jest.mock('@/libraries/platform', () => ({ __esModule: true, isIos: false, isAndroid: true }));

const reports = [
  'onLoadErrorHTTPCode429',
  'onLoadErrorHTTPCode500',
  'onClickConfirm',
  'onClickClose500',
  'onClickHyperlink429',
  'onClickHyperlink500',
  'onClickRefresh',
] as const;

let steps: string[];
const step = (name: string) => () => void steps.push(name);
const words = (key: TextKey) => transformText(key, 'id');
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function Root({ currentPage }: { currentPage?: string }) {
  async function clear() {
    await Promise.resolve();
    store.dispatch(clearPopUp());
    steps.push('cleared');
  }
  return (
    <Popup
      popup={useAppSelector(state => state.popup)}
      currentPage={currentPage}
      onPressDefault={clear}
      handleGoBack={step('back')}
      handleToggleLiveChat={step('chat')}
    />
  );
}

async function show(action: UnknownAction, currentPage?: string) {
  renderWithStore(<Root currentPage={currentPage} />);
  act(() => void store.dispatch(action));
  await pass(0);
}

async function press(label: string) {
  fireEvent.press(screen.queryByText(label) ?? screen.getByLabelText(label));
  await pass(500);
}

const request = (fields: PopupRequest) => setPopUp({ isShow: true, ...fields });
const question: PopupRequest = {
  leftButtonTitle: 'Yes',
  leftButtonTitleTransparent: false,
  rightButtonTitle: 'No',
  rightButtonTitleTransparent: false,
  onPressLeft: step('left'),
  onPressRight: step('right'),
};

beforeEach(() => {
  steps = [];
  jest.useFakeTimers();
  for (const name of reports) jest.spyOn(Analytic, name).mockImplementation(async () => step(name)());
});
afterEach(() => jest.restoreAllMocks());

test.each<[PopupRequest, unknown]>([
  [{ type: 'constructor' }, 'img-popup-technic'],
  [{ variant: 2 }, 'img-popup-technic-v2'],
  [{ variant: 2, httpErrorCode: 404 }, 'img-popup-technic'],
  [{ type: 'voucher' }, 'img-popup-hore'],
  [{ type: 'voucher', imageType: 'img-promo' }, { key: 'img-promo' }],
  [{ imageType: 'img-promo', customImage: 'https://a.test/a.png' }, { uri: 'https://a.test/a.png' }],
  [{ customImage: 'https://a.test/a.png', httpErrorCode: 403 }, 'img-error-500'],
  [{ imageType: 'img-promo', httpErrorCode: 429 }, 'img-error-429'],
  [{ isHideImage: true }, undefined],
  [{ isHideImage: undefined }, undefined],
])('the picture of %j is %j', async (fields, source) => {
  await show(request(fields));
  expect(screen.UNSAFE_queryByType(Image)?.props.source).toEqual(source);
});

test.each<[string, PopupRequest, string[]]>([
  ['Yes', {}, ['cleared', 'left']],
  ['No', {}, ['cleared', 'right']],
  ['Yes', { alwaysShow: true, variant: 2 }, ['left']],
  ['No', { alwaysShow: true, variant: 2 }, ['cleared', 'right']],
])('"%s" on %j leads to %j', async (label, fields, expected) => {
  await show(request({ ...question, ...fields }));
  await press(label);
  expect(steps).toEqual(expected);
});

test('a popup that stays takes a double tap as one, and a later tap again', async () => {
  await show(request({ ...question, alwaysShow: true }));
  fireEvent.press(screen.getByText('Yes'));
  await pass(200);
  await press('Yes');
  expect(steps).toEqual(['left']);
  await press('Yes');
  expect(steps).toEqual(['left', 'left']);
});

test('a link in an HTML description closes the popup and hands over its address', async () => {
  const onPressLink = jest.fn();
  await show(request({ isDescHtml: true, desc: '<p>See <a href="https://a.test/terms">terms</a></p>', onPressLink }));
  await press('terms');
  expect(onPressLink.mock.calls).toEqual([['https://a.test/terms']]);
  expect(store.getState().popup.isShow).toBe(false);
});

test('without buttons and description, the centred layout still draws the views it was given', async () => {
  const views = { _renderer: () => <Text>body</Text>, footerView: () => <Text>foot</Text> };
  await show(request({ variant: 2, isHideLeftButton: true, hideDesc: true, desc: '', ...views }));
  expect(screen.getAllByText(/^(body|foot)$/)).toHaveLength(2);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each<[number, string, TextKey, TextKey[], string]>([
  [
    429,
    RouteConstant.THELATEST,
    'errorHTTP.error429.title',
    ['errorHTTP.error429.button', 'errorHTTP.error429.stay'],
    'link',
  ],
  [
    429,
    RouteConstant.PROFILE,
    'errorHTTP.error429.title',
    ['errorHTTP.error429.back', 'errorHTTP.error429.stay'],
    'link',
  ],
  [500, '', 'errorHTTP.error500.title', ['button.close', 'button.ok'], 'link'],
  [502, '', 'errorHTTP.error500.title', ['button.ok'], 'link'],
  [403, '', 'errorHTTP.error500.title', ['button.close', 'button.ok'], 'no link'],
  [404, '', 'popup.title.default', ['button.ok'], 'no link'],
])('status %i on "%s" shows %s with %j and %s', async (status, page, title, buttons, link) => {
  await show(setPopUpErrorHTTP(status), page);
  screen.getByText(words(title));
  expect(screen.getAllByRole('button')).toEqual(buttons.map(key => screen.getByRole('button', { name: words(key) })));
  expect(screen.queryByRole('link') ? 'link' : 'no link').toBe(link);
});

test.each<[number | undefined, TextKey, string[]]>([
  [429, 'errorHTTP.error429.back', ['onLoadErrorHTTPCode429', 'onClickRefresh', 'back']],
  [429, 'errorHTTP.error429.stay', ['onLoadErrorHTTPCode429', 'cleared']],
  [429, 'errorHTTP.error429.buttonHere', ['onLoadErrorHTTPCode429', 'onClickHyperlink429', 'chat']],
  [502, 'errorHTTP.error429.buttonHere', ['onLoadErrorHTTPCode500', 'onClickHyperlink500', 'chat']],
  [502, 'button.ok', ['onLoadErrorHTTPCode500', 'cleared']],
  [500, 'button.ok', ['onLoadErrorHTTPCode500', 'cleared', 'onClickConfirm']],
  [403, 'button.close', ['onLoadErrorHTTPCode500', 'onClickClose500', 'cleared']],
  [undefined, 'button.ok', ['cleared']],
])('status %s, then %s: %j', async (status, label, expected) => {
  await show(setPopUpErrorHTTP(status));
  await press(words(label));
  expect(steps).toEqual(expected);
});

test('on iOS each popup waits half a second, so one that is withdrawn at once never shows', async () => {
  jest.replaceProperty(platform, 'isIos', true);
  await show(request({}));
  await pass(400);
  act(() => void store.dispatch(clearPopUp()));
  await pass(200);
  act(() => void store.dispatch(request({})));
  await pass(400);
  expect(screen.queryByTestId('popup')).toBeNull();
  await pass(100);
  screen.getByTestId('popup');
});
