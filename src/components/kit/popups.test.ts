import { paramsOf, recorder, reportAs } from '@test/reports';
import { resetStore } from '@test/resetStore';
import { disownPendingRequests } from '@/api/staleRequests';
import { navigationReference } from '@/navigation/reference';
import { setPopUp, setPopUpErrorHTTP } from '@/store/slices/popup';
import { store } from '@/store/store';
import { startCall } from './calls';
import { showFailure, showingFailure, showPopup } from './popups';

const { dispatch, getState } = store;
const refusal = { status: 0, error_code: 'E7', message: { token: 'secret' }, data: { phone: '62851' } };
const reported = () => recorder.eventNames().length;

beforeEach(() => {
  resetStore();
  reportAs('dev');
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(navigationReference, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationReference, 'getCurrentRoute').mockReturnValue({ key: '1', name: 'CHECKOUT' });
});
afterEach(() => jest.restoreAllMocks());

test('a popup takes over nothing from the one before it', () => {
  dispatch(showPopup({ title: 'Sold out' }));
  const alone = getState().popup;

  dispatch(setPopUpErrorHTTP(503));
  dispatch(
    setPopUp({ isShow: true, customImage: 'cart.png', withIconClose: true, isDescHtml: true, desc: '<b>Buy?</b>' }),
  );
  dispatch(showPopup({ title: 'Sold out' }));
  expect(getState().popup).toEqual(alone);
  expect(reported()).toBe(0);
});

test('a failure is reported with its page and cause, and without what the answer holds of the user', () => {
  dispatch(showPopup({ title: 'Not ordered', cause: 'placing an order', failure: refusal }));
  expect(paramsOf('firebase', 'errorPopup_android')).toMatchObject({
    url: 'CHECKOUT',
    error: 'placing an order: {"status":0,"code":"E7"}',
  });
});

test('the generic popup leaves one that is up, which it does not report', () => {
  dispatch(showPopup({ title: 'Sold out' }));
  dispatch(showFailure('placing an order'));
  expect([getState().popup.title, reported()]).toEqual(['Sold out', 0]);
});

test.each([true, false])('a popup is reported only where the user is there to see it (%s)', async stays => {
  let fail = () => {};
  const step = async (toStep: typeof dispatch) => {
    await new Promise<void>(resolve => (fail = resolve));
    toStep(showFailure('placing an order'));
  };
  await new Promise<void>(resolve => {
    const call = startCall(
      step,
      () => true,
      () => resolve(),
    );
    if (!stays) call.leave();
    fail();
  });
  expect([getState().popup.isShow, reported()]).toEqual([stays, Number(stays)]);
});

test.each([true, false])('a failing step is told of while its session lasts (%s)', async lasts => {
  const step = showingFailure('placing an order', async () => {
    if (!lasts) disownPendingRequests();
    throw refusal;
  });
  await expect(dispatch(step)).rejects.toBe(refusal);
  expect([getState().popup.isShow, reported()]).toEqual([lasts, Number(lasts)]);
});
