import { resetStore } from '@test/resetStore';
import { Analytic } from '@/analytics/Analytic';
import { API } from '@/api/API';
import { asyncStore } from '@/libraries';
import { AppRouteReset } from '@/navigation/reference';
import { INSIGHT, setInsightType, setRegistration, type InsightType } from '@/store/slices/insight';
import { clearPopUp } from '@/store/slices/popup';
import { setProfile } from '@/store/slices/profile';
import { store } from '@/store/store';
import { NETWORK_ERROR } from '@/utils/constants';
import { createActivationWait, type WaitStatus } from './wait';

jest.mock('@/navigation/reference');

const MINUTES_5 = 300_000;
const LEGACY = INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY;

let wait: ReturnType<typeof createActivationWait>;
let status: WaitStatus;
let getProfile: jest.SpyInstance;
let reRegister: jest.SpyInstance;
let completion: jest.SpyInstance;

const lineIs = (account_status: string) => getProfile.mockResolvedValue({ status: 1, data: { id: 7, account_status } });
const refuseWith = (result_code: string) =>
  reRegister.mockResolvedValue({ status: 0, result_code, data: { ticket_id: 9 } });
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const setType = (type: InsightType) => store.dispatch(setInsightType(type));
const type = () => store.getState().insight.type;
const shownPopup = () => (store.getState().popup.isShow ? store.getState().popup.title : undefined);

async function pressPopup() {
  const { onPressLeft } = store.getState().popup;
  store.dispatch(clearPopUp());
  await onPressLeft?.();
}

function open(heldType: InsightType = INSIGHT.DEFAULT) {
  resetStore({ insight: { type: heldType }, profile: { id: '7', phone: '6285100000008', bearerToken: 'token' } });
  wait = createActivationWait(next => (status = next));
  wait.open();
  wait.setFocus(true);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  getProfile = jest.spyOn(API, 'getProfile');
  reRegister = jest.spyOn(API, 'reRegistrationRoduzLegacySim');
  completion = jest.spyOn(Analytic, 'CompleteRegistration');
  lineIs('pending_activation');
});
afterEach(() => {
  wait.close();
  jest.useRealTimers();
});

describe('a new line', () => {
  it('is asked for every five seconds, also under another screen, which stays when it is active', async () => {
    open();
    setType(INSIGHT.PENDING_ACTIVATION);
    wait.resume();
    wait.setFocus(false);
    await pass(10_000);
    expect(getProfile).toHaveBeenCalledTimes(3);

    lineIs('activated');
    await pass(MINUTES_5);
    expect(getProfile).toHaveBeenCalledTimes(4);
    expect(AppRouteReset).not.toHaveBeenCalled();
    wait.setFocus(true);
    expect(AppRouteReset).toHaveBeenCalledWith({ routes: [{ name: 'DASHBOARD' }] });
    expect([type(), completion.mock.calls.length]).toEqual([INSIGHT.DEFAULT, 1]);
  });

  it('takes a link to its home page as soon as it is active', async () => {
    open();
    setType(INSIGHT.PENDING_ACTIVATION);
    wait.setFocus(false);
    await pass(0);
    await wait.goHomeIfActive();
    expect(AppRouteReset).not.toHaveBeenCalled();

    lineIs('activated');
    await pass(5000);
    await wait.goHomeIfActive();
    expect(AppRouteReset).toHaveBeenCalledWith({ routes: [{ name: 'DASHBOARD' }] });
  });

  it('has five minutes, and all five again the next time', async () => {
    lineIs('paid');
    open(INSIGHT.PENDING_ACTIVATION);
    wait.resume();
    for (let round = 0; round < 2; round++) {
      await pass(MINUTES_5 - 1);
      expect(type()).toBe(INSIGHT.PENDING_ACTIVATION);
      await pass(1);
      expect([type(), status.isLate, jest.getTimerCount()]).toEqual([INSIGHT.FAILED_ACTIVATION, false, 0]);
      setType(INSIGHT.PENDING_ACTIVATION);
    }
  });

  it.each([
    ['the network needs longer', () => lineIs('pending_activation')],
    ['nobody can be asked', () => getProfile.mockRejectedValue(NETWORK_ERROR)],
  ])('is late after five minutes, and still so after hours: %s', async (_, answer) => {
    answer();
    open();
    setType(INSIGHT.PENDING_ACTIVATION);
    await pass(MINUTES_5 + 5000);
    expect([type(), status.isLate]).toEqual([INSIGHT.FAILED_ACTIVATION, true]);

    getProfile.mockClear();
    await pass(36 * MINUTES_5);
    expect([type(), status.isLate]).toEqual([INSIGHT.FAILED_ACTIVATION, true]);
    expect(getProfile.mock.calls.length).toBeLessThan(45);
    lineIs('activated');
    wait.setFocus(true);
    await pass(0);
    expect(AppRouteReset).toHaveBeenCalledWith({ routes: [{ name: 'DASHBOARD' }] });
  });

  it('is found active at the return to the app, although it was late', async () => {
    open();
    setType(INSIGHT.PENDING_ACTIVATION);
    await pass(MINUTES_5 + 5000);
    getProfile.mockReturnValueOnce(new Promise(() => {}));
    wait.lookAgain();
    lineIs('activated');
    wait.lookAgain();
    await pass(0);
    expect([type(), completion.mock.calls.length]).toEqual([INSIGHT.DEFAULT, 1]);
    expect(AppRouteReset).toHaveBeenCalledWith({ routes: [{ name: 'DASHBOARD' }] });
  });

  it('asks before it gives up on a phone that has slept for hours', async () => {
    open();
    setType(INSIGHT.PENDING_ACTIVATION);
    await pass(0);
    lineIs('activated');
    jest.setSystemTime(Date.now() + 24 * MINUTES_5);
    jest.runOnlyPendingTimers();
    await pass(0);
    expect(AppRouteReset).toHaveBeenCalledWith({ routes: [{ name: 'DASHBOARD' }] });
  });

  it.each([
    ['the answer was lost, and the account is still only paid', true, 'paid', true],
    ['the answer was lost, but the server knows of it', true, 'pending_activation', false],
    ['the server has answered, and is slow to tell', false, 'paid', false],
  ])('can be registered again after half a minute: %s', async (_, isUnanswered, accountStatus, expected) => {
    open();
    lineIs(accountStatus);
    store.dispatch(setRegistration({ isUnanswered }));
    setType(INSIGHT.PENDING_ACTIVATION);
    await pass(29_000);
    expect(status.canRegisterAgain ?? false).toBe(false);
    await pass(6000);
    expect(status.canRegisterAgain ?? false).toBe(expected);

    await pass(100_000);
    store.dispatch(setRegistration({ isUnanswered }));
    await pass(0);
    expect(status).toEqual({ endsAt: Date.now() + MINUTES_5 });
  });

  it.each([
    ['the start has read', INSIGHT.ACTIVATE_SIM],
    ['the wait for a failed activation has read last', INSIGHT.PENDING_ACTIVATION],
  ])('calls for another card once its status is no longer what %s', async (_, startedOn) => {
    lineIs('paid');
    open(startedOn);
    store.dispatch(setProfile({ accountStatus: startedOn === INSIGHT.ACTIVATE_SIM ? 'paid' : 'pending_activation' }));
    wait.resume();
    if (startedOn === INSIGHT.PENDING_ACTIVATION) {
      expect(await store.dispatch(wait.findNews())).toBe(false);
      await pass(MINUTES_5);
    }
    const looks = [];
    for (const accountStatus of ['paid', 'activated', 'activated']) {
      lineIs(accountStatus);
      store.dispatch(setProfile({ accountStatus }));
      looks.push(await store.dispatch(wait.findNews()));
    }
    expect(looks).toEqual([false, true, false]);
  });

  it('is not followed once the screen has gone', async () => {
    lineIs('activated');
    open();
    setType(INSIGHT.PENDING_ACTIVATION);
    wait.close();
    await pass(MINUTES_5);
    expect(AppRouteReset).not.toHaveBeenCalled();
  });
});

describe('a legacy line', () => {
  async function refused(code: string) {
    refuseWith(code);
    open();
    setType(LEGACY);
    await pass(5000);
  }

  it.each([
    ['300002', 'popup.title.prepaidRegistration.300002'],
    ['ERRLG005', 'roduz.legacy.expiredToken.title'],
    ['ERRLG023', 'roduz.legacy.expiredToken.title'],
    ['ERRLG021', 'roduz.legacy.ktpError.title'],
    ['ERRLG025', 'roduz.legacy.failedSim.title'],
    ['ERRLG030', 'roduz.legacy.failedActivation.title'],
    ['ERRLG031', 'roduz.legacy.expiredSim.title'],
    ['ERRLG036', 'roduz.legacy.checkTicketStatus.title'],
  ])('stops at %s, which is never reported as completed', async (code, title) => {
    await refused(code);
    expect([shownPopup(), status.endedWith]).toEqual([title, expect.any(String)]);
    const { withIconClose, onPressLeft } = store.getState().popup;
    expect(withIconClose || !onPressLeft).toBe(true);
    await pressPopup();
    await pass(MINUTES_5);
    expect(reRegister).toHaveBeenCalledTimes(1);
    expect(completion).not.toHaveBeenCalled();
  });

  it('tries on without a known code, and then offers another five minutes', async () => {
    await refused('ERRLG099');
    reRegister.mockRejectedValue(NETWORK_ERROR);
    await pass(MINUTES_5);
    expect(reRegister).toHaveBeenCalledTimes(60);
    expect(shownPopup()).toBe('roduz.legacy.refreshActivation.title');

    await pressPopup();
    expect(status).toEqual({ endsAt: Date.now() + MINUTES_5 });
  });

  it('keeps its popup for the focus, and brings the ticket back without a new wait', async () => {
    refuseWith('ERRLG036');
    open();
    wait.setFocus(false);
    setType(LEGACY);
    await pass(5000);
    expect(shownPopup()).toBeUndefined();
    wait.setFocus(true);
    expect([shownPopup(), store.getState().ticket.selected?.id]).toEqual(['roduz.legacy.checkTicketStatus.title', '9']);

    await pressPopup();
    wait.setFocus(false);
    setType(INSIGHT.CHECK_TICKET_DETAIL_RODUZ_LEGACY);
    expect(shownPopup()).toBeUndefined();
    wait.setFocus(true);
    await pressPopup();
    await pass(MINUTES_5);
    expect([type(), reRegister.mock.calls.length]).toEqual([LEGACY, 1]);

    lineIs('activated');
    wait.setFocus(true);
    expect(await store.dispatch(wait.findNews())).toBe(true);
    expect(shownPopup()).toBeUndefined();
  });

  it('forgets the user whose session is over', async () => {
    jest.spyOn(API, 'getStatus').mockResolvedValue({ status: 0 });
    await asyncStore.set('accountStatus', 'legacy_paid');
    await refused('ERRLG005');
    await pressPopup();
    expect(store.getState().profile.bearerToken).toBeFalsy();
    expect(AppRouteReset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'ONBOARDING' }] });
    expect(await asyncStore.get('accountStatus')).toBeFalsy();
  });
});
