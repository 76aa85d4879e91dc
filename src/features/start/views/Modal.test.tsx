import { renderWithStore } from '@test/renderWithStore';
import { act, screen } from '@testing-library/react-native';
import type { UnknownAction } from 'redux';
import { PopupMissionKstamp } from '@/features/stamps/views/PopupMissionKstamp';
import * as platform from '@/libraries/platform';
import { setPopupKstampMission } from '@/store/slices/kstamp';
import { changeModalOVO, holdStep, setLoading, setModalMission } from '@/store/slices/modal';
import { store } from '@/store/store';
import { Modal } from './Modal';

jest.mock('@/libraries/platform', () => ({ __esModule: true, isIos: false, isAndroid: true }));
jest.mock('@/features/stamps/views/PopupMissionKstamp', () => ({ PopupMissionKstamp: () => null }));

const send = (action: UnknownAction) => act(() => void store.dispatch(action));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const mission = () => screen.UNSAFE_getByType(PopupMissionKstamp).props;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

// Each request is followed by 20 seconds.
test.each([
  ['a loading that hangs on iOS', true, [setLoading(true), undefined], false],
  ['a loading that hangs on Android', false, [setLoading(true), undefined], true],
  ['a loading whose page is held', true, [setLoading(true), holdStep(), undefined], true],
  ['a second loading', true, [setLoading(true), setLoading(true)], true],
  ['a wallet payment', true, [setLoading(true), changeModalOVO(true), undefined], true],
  ['a mission popup after a loading', true, [setLoading(true), setModalMission(true), undefined], true],
])('the safety timer and %s', (_, isIos, requests, stays) => {
  jest.replaceProperty(platform, 'isIos', isIos);
  renderWithStore(<Modal />);
  for (const request of requests) {
    if (request) send(request);
    pass(20_000);
  }
  expect(store.getState().modal.isShow).toBe(stays);
});

test('redeeming closes the mission popup and goes on half a second later', () => {
  const onRedeem = jest.fn();
  renderWithStore(<Modal />);
  send(setModalMission(true));
  send(setPopupKstampMission({ onRedeem }));

  act(() => mission().onPressRedeem());
  pass(499);
  expect(store.getState().modal.isShow).toBe(false);
  expect(onRedeem).not.toHaveBeenCalled();
  pass(1);
  expect(onRedeem).toHaveBeenCalledTimes(1);
});

test('a mission popup that ends late does not take the cover from a payment', () => {
  renderWithStore(<Modal />);
  send(setModalMission(true));
  const { onPressClose } = mission();
  send(changeModalOVO(true));
  act(() => void onPressClose());
  screen.getByTestId('Loading');
});
