import { disownPendingRequests } from '@/api/staleRequests';
import { restoreDeedMarks } from '@/store/slices/api';
import { setLogout } from '@/store/slices/auth';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { NETWORK_ERROR } from '@/utils/constants';
import { resetStore } from '@test/resetStore';
import { once, tellingIfUnanswered, UNSETTLED } from './once';

const REFUSAL = { status: 0, message: 'not enough coins' };

type Line = 'good' | 'lost before' | 'lost after' | 'lost, done late' | 'refused';

let rows: string[];
let sent: number;
let isLineDown: boolean;
let isLookRefused: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  [rows, sent, isLineDown, isLookRefused] = [['last week'], 0, false, false];
});
afterEach(() => jest.useRealTimers());

const act = (line: Line) => async () => {
  sent++;
  if (line === 'refused') throw REFUSAL;
  if (line === 'lost, done late') setTimeout(() => rows.push('done'), 1000);
  if (line === 'good' || line === 'lost after') rows.push('done');
  if (line !== 'good') throw NETWORK_ERROR;
  return 'answered';
};

async function look() {
  if (isLineDown) throw NETWORK_ERROR;
  if (isLookRefused) throw REFUSAL;
  return rows.length;
}

/** Answers what came of it, and the popup that the user reads. */
async function press(line: Line, deed = 'redeem:42', goesUnseen = false) {
  store.dispatch(clearPopUp());
  const resultOf = (before: number, now: number) => (now > before ? 'found' : undefined);
  const step = once({ deed, act: act(line), look, resultOf, history: 'coins', goesUnseen });
  const ending = store.dispatch(step).catch((failure: unknown) => failure);
  await jest.runAllTimersAsync();
  const { popup, modal } = store.getState();
  expect(modal.isShow).toBe(false);
  return [await ending, popup.isShow ? popup.title : ''];
}

it.each<[Line, unknown, number]>([
  ['good', 'answered', 1],
  ['lost after', 'found', 1],
  ['lost, done late', 'found', 1],
  ['lost before', NETWORK_ERROR, 0],
  ['refused', REFUSAL, 0],
])('a press whose line is "%s" ends in %j', async (line, ending, done) => {
  expect(await press(line)).toEqual([ending, '']);
  expect(rows).toHaveLength(1 + done);
  // Whatever came of the last one, the next press is one of its own.
  expect(await press('good')).toEqual(['answered', '']);
  expect(sent).toBe(2);
});

it('sends nothing while nobody can tell, and then takes what it finds for the success', async () => {
  const breakLine = () => (isLineDown = true);
  const dispatching = store.dispatch(
    once({
      deed: 'redeem:42',
      act: () => act('lost after')().finally(breakLine),
      look,
      resultOf: (before, now) => (now > before ? 'found' : undefined),
    }),
  );
  await expect(dispatching).rejects.toBe(UNSETTLED);
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.stillChecking' });

  expect(await press('good')).toEqual([UNSETTLED, 'popup.title.stillChecking']);
  isLineDown = false;
  expect(await press('good')).toEqual(['found', '']);
  expect(sent).toBe(1);
});

it('takes what another deed has brought since for no success of its own', async () => {
  expect(await press('lost before')).toEqual([NETWORK_ERROR, '']);
  expect(await press('good', 'redeem:43')).toEqual(['answered', '']);
  expect(await press('good')).toEqual(['answered', '']);
  expect(sent).toBe(3);
});

it.each<[Line, string, string, number]>([
  ['lost before', 'this', 'answered', 3],
  ['lost before', 'an earlier', 'answered', 3],
  ['lost after', 'this', 'found', 2],
  ['lost after', 'an earlier', 'found', 2],
])('tells what was "%s" in %s run from another deed with the same trace', async (line, run, ending, requests) => {
  const breakLine = () => (isLineDown = true);
  const isNew = (before: number, now: number) => (now > before ? 'found' : undefined);
  const cut = () => act(line)().finally(breakLine);
  const step = once({ deed: 'redeem:42', act: cut, look, resultOf: isNew, history: 'coins' });
  await expect(store.dispatch(step)).rejects.toBe(UNSETTLED);
  isLineDown = false;
  const stored = JSON.stringify(store.getState().api.deedMarks);
  if (run !== 'this') store.dispatch(restoreDeedMarks(JSON.parse(stored)));
  expect(await press('good', 'redeem:43')).toEqual(['answered', '']);
  expect(await press('good')).toEqual([ending, '']);
  expect(sent).toBe(requests);
});

it('sends nothing on a line that is down from the start, and says nothing of a check', async () => {
  isLineDown = true;
  expect(await press('good')).toEqual(['request_not_sent', '']);
  expect(sent).toBe(0);
});

it('goes out unseen where the server refuses the look, but never again after a lost answer', async () => {
  const pressUnseen = (line: Line, deed?: string) => press(line, deed, true);
  isLookRefused = true;
  expect(await press('good')).toEqual([REFUSAL, '']);
  expect(await pressUnseen('good')).toEqual(['answered', '']);
  expect(await pressUnseen('lost after')).toEqual([UNSETTLED, 'popup.title.stillChecking']);
  expect(await pressUnseen('good', 'redeem:43')).toEqual(['answered', '']);
  for (const isRefused of [true, false]) {
    isLookRefused = isRefused;
    expect(await pressUnseen('good')).toEqual([UNSETTLED, 'popup.title.stillChecking']);
  }
  expect(await press('good', 'redeem:43')).toEqual(['answered', '']);
  expect(sent).toBe(4);
});

it('does not go out unseen where a deed that was lost would take its trace for its own', async () => {
  expect(await press('lost before')).toEqual([NETWORK_ERROR, '']);
  isLookRefused = true;
  expect(await press('good', 'redeem:43', true)).toEqual([REFUSAL, '']);
  isLookRefused = false;
  expect(await press('good')).toEqual(['answered', '']);
  expect(sent).toBe(2);
});

it('sends one of two presses at the same time, as after leaving the page and coming back', async () => {
  const [first, second] = await Promise.all([press('lost, done late'), press('good')]);
  expect(first[0]).toBe('found');
  expect(second[0]).toBe(UNSETTLED);
  expect(sent).toBe(1);
});

it('leaves the wait to a page that has its own, and offers its ways out', async () => {
  const covers: boolean[] = [];
  const unsubscribe = store.subscribe(() => covers.push(store.getState().modal.isShow));
  const cut = () => act('lost after')().finally(() => (isLineDown = true));
  const waysOut = { leftButtonTitle: 'button.checkAgain' };
  const step = once({ deed: 'leave', act: cut, look, resultOf: () => undefined, hasOwnWait: true, waysOut });
  await expect(store.dispatch(step)).rejects.toBe(UNSETTLED);
  unsubscribe();
  expect(covers).not.toContain(true);
  expect(store.getState().popup).toMatchObject({ title: 'popup.title.stillChecking', ...waysOut });
});

it('leaves nothing of it to the next user', async () => {
  const leave = () => {
    disownPendingRequests();
    store.dispatch(setLogout());
    throw 'error';
  };
  const step = once({ deed: 'redeem:42', act: async () => leave(), look, resultOf: () => 'found' });
  await expect(store.dispatch(step)).rejects.toBe('error');
  expect(store.getState().popup.isShow).toBe(false);
  expect(await press('good')).toEqual(['answered', '']);
});

it('does not go out unseen once the refusal has ended the session', async () => {
  const endSession = async () => {
    disownPendingRequests();
    throw REFUSAL;
  };
  const step = once({
    deed: 'redeem:42',
    act: act('good'),
    look: endSession,
    resultOf: () => 'found',
    goesUnseen: true,
  });
  await expect(store.dispatch(step)).rejects.toBe(REFUSAL);
  expect(sent).toBe(0);
});

it('tells about what cannot be looked up that it may have arrived, but not after a refusal', async () => {
  const send = (line: Line) => store.dispatch(tellingIfUnanswered(act(line)));
  await expect(send('refused')).rejects.toBe(REFUSAL);
  expect(store.getState().popup.isShow).toBe(false);
  await expect(send('lost after')).rejects.toBe(UNSETTLED);
  expect(store.getState().popup).toMatchObject({ isShow: true, title: 'popup.title.mayHaveArrived' });
});
