import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Fragment, type ComponentType, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { request } from '@/api/ApiRequest';
import * as transports from '@/api/transports';
import { underCover } from '@/api/underCover';
import * as appState from '@/libraries/appState';
import * as back from '@/libraries/back';
import { setLoading } from '@/store/slices/modal';
import { clearPopUp, setDefaultPopup } from '@/store/slices/popup';
import { setCiamAuthId } from '@/store/slices/auth';
import { notePaymentChangeKnown, type PaymentChange } from '@/store/slices/paymentChanges';
import { setIsConnected } from '@/store/slices/setting';
import { doNothing } from '@/store/shapes';
import type { TransactionRecord } from '@/store/slices/transaction';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { inSilence } from '@/store/visits';
import { CALLED_OFF } from '@/utils/constants';
import { resetStore } from '@test/resetStore';
import { showFailure } from './popups';
import { StaysOpen } from './renewal';
import { useBackKey } from './useBackKey';
import { useBlur, useFocus } from './useFocus';
import { useLentStep } from './useLentStep';
import { useLoad } from './useLoad';
import { useOneAtATime } from './useOneAtATime';
import { usePaging } from './usePaging';
import { usePolling } from './usePolling';
import { useScreenCalls } from './useScreenCalls';
import { useTimer } from './useTimer';
import { useUpToDate } from './useUpToDate';

let asked: { what: unknown; resolve(value: unknown): void; reject(failure: unknown): void }[];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  resetStore({});
  asked = [];
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const server = <Answer,>(what?: unknown) =>
  new Promise<Answer>((resolve, reject) => asked.push({ what, resolve, reject }));
const answer = (index: number, value?: unknown) => act(async () => asked[index].resolve(value));
const refuse = (index: number) => act(async () => asked[index].reject('refused'));
const wait = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));
const stored = () => JSON.stringify(store.getState().auth);
const shown = () => ({ cover: store.getState().modal.isShow, popup: store.getState().popup.isShow });

const noteKnown = (change: PaymentChange) =>
  store.dispatch(notePaymentChangeKnown({ change, count: 0, since: Date.now() }));

const storing =
  (what?: unknown): Thunk<string> =>
  async dispatch => {
    dispatch(setLoading(true));
    const value = await server<string>(what);
    dispatch(setCiamAuthId(value));
    return value;
  };

function onScreen<Result, Props>(
  hook: (props: Props) => Result,
  initialProps?: NoInfer<Props>,
  isTab = false,
  Around: ComponentType<PropsWithChildren> = Fragment,
) {
  let isFocused = true;
  const listeners = new Set<{ event: string; listener(): void }>();
  const emit = (event: string) => listeners.forEach(entry => entry.event === event && entry.listener());
  const host = { isFocused: () => true, getParent: () => undefined };
  const navigation = {
    isFocused: () => isFocused,
    getParent: () => (isTab ? host : undefined),
    addListener(event: string, listener: () => void) {
      const entry = { event, listener };
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={navigation as never}>
      <Around>{children}</Around>
    </NavigationContext>
  );
  const focus = (next: boolean) =>
    act(async () => {
      isFocused = next;
      emit(next ? 'focus' : 'blur');
    });
  const close = async () => {
    await act(async () => emit('beforeRemove'));
    await focus(false);
  };
  return { ...renderHook(hook, { wrapper, initialProps }), focus, close };
}

const OpenPage = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <StaysOpen>{children}</StaysOpen>
  </Provider>
);

describe('useLoad', () => {
  it('keeps an overtaken or abandoned answer from the screen and the store', async () => {
    const { result, rerender, close } = onScreen((key: string) => useLoad(storing(key), { key }), 'a');
    rerender('b');
    await answer(1, 'newer');
    await answer(0, 'older');
    expect(result.current).toMatchObject({ data: 'newer', isLoading: false });
    rerender('c');
    expect(result.current).toMatchObject({ data: undefined, isLoading: true });
    await close();
    await answer(2, 'late');
    expect(stored()).toContain('newer');
    expect(shown().cover).toBe(false);
  });

  it('raises no popup over the screen on top', async () => {
    const step =
      (key: string): Thunk =>
      dispatch =>
        dispatch(storing(key)).then(doNothing, () => void dispatch(setDefaultPopup()));
    const { rerender, focus } = onScreen((key: string) => useLoad(step(key), { key }), 'a');
    await focus(false);
    rerender('b');
    await refuse(1);
    expect(shown()).toEqual({ cover: false, popup: false });
  });

  it('keeps its data over a failed refresh, and reloads on a return only', async () => {
    const { result, focus } = onScreen(() => useLoad(() => server<number[]>(), { reloadOnFocus: true }));
    expect(asked).toHaveLength(1);
    await answer(0, [1]);
    act(() => result.current.refresh());
    expect(result.current).toMatchObject({ isRefreshing: true, isLoading: false });
    await refuse(1);
    expect(result.current).toMatchObject({ data: [1], hasFailed: true, isRefreshing: false });
    await focus(false);
    await focus(true);
    await answer(2, []);
    expect(result.current).toMatchObject({ isEmpty: true, hasFailed: false });
  });
});

const complaining =
  (what: string): Thunk<unknown> =>
  dispatch =>
    server(what).catch(failure => {
      dispatch(showFailure(what, failure));
      throw failure;
    });

it('a page that stays open loads again after a while, and what was lost at the next return', async () => {
  function useHome() {
    const quota = useLoad(complaining('quota'));
    const offers = useLoad(complaining('offers'), { enabled: quota.data !== undefined && !quota.isRunning });
    return { quota, offers };
  }
  const { result, focus } = onScreen(useHome, undefined, false, OpenPage);
  const comeBack = async (minutes: number) => {
    await focus(false);
    await wait(minutes * 60_000);
    await focus(true);
  };
  await answer(0, '5 GB');
  await answer(1);
  await comeBack(14);
  expect(asked).toHaveLength(2);

  await comeBack(1);
  expect(result.current.quota).toMatchObject({ data: '5 GB', isLoading: false, isRefreshing: false });
  await refuse(2);
  expect(result.current.quota).toMatchObject({ data: '5 GB', isLost: false });
  await refuse(3);
  expect(shown().popup).toBe(false);
  await comeBack(1);
  await answer(4, '4 GB');
  expect(asked.map(({ what }) => what)).toEqual(['quota', 'offers', 'quota', 'offers', 'quota', 'offers']);
});

describe('a return after a while', () => {
  const dayAway = async (focus: (next: boolean) => Promise<void>) => {
    await focus(false);
    await wait(24 * 60 * 60_000);
    await focus(true);
  };

  it('leaves alone what may not be repeated, and covers nothing', async () => {
    const steps = [storing('once'), storing('list')];
    const { focus } = onScreen(
      () => [useLoad(steps[0], { renews: false }), useLoad(steps[1])],
      undefined,
      false,
      OpenPage,
    );
    await answer(0);
    await answer(1);
    await dayAway(focus);
    expect(asked.map(({ what }) => what)).toEqual(['once', 'list', 'list']);
    expect(shown().cover).toBe(false);
  });

  it('brings what the page before had loaded, and nothing sooner', async () => {
    const { result, focus } = onScreen(() => useLoad(() => server(), { isGiven: true }), undefined, false, OpenPage);
    await focus(false);
    await focus(true);
    expect([asked.length, result.current.isRunning]).toEqual([0, false]);
    await dayAway(focus);
    await answer(0, 'new');
    expect(result.current.data).toBe('new');
  });

  it('renews a list as far as it was scrolled on, all at once, and gives way to the next page', async () => {
    const { result, focus } = onScreen(() => usePaging(storing, { isLast: () => false }), undefined, false, OpenPage);
    const more = () => act(() => result.current.loadMore());
    await answer(0, 'first');
    more();
    await answer(1, 'second');
    await dayAway(focus);
    await answer(2, 'new first');
    expect(stored()).toContain('second');
    await answer(3, 'new second');
    expect(stored()).toContain('new second');

    await dayAway(focus);
    more();
    await answer(4, 'late');
    await answer(5, 'third');
    expect(stored()).toContain('third');
    for (const index of [6, 7, 8]) await answer(index, 'of today');
    expect(stored()).toContain('of today');
    expect(asked.map(({ what }) => what)).toEqual([1, 2, 1, 2, 1, 3, 1, 2, 3]);
  });

  it.each([
    ['brings what is of yesterday', (index: number) => answer(index, 'yesterday')],
    ['is lost', refuse],
  ])('asks once more where a load of before it %s', async (_, end) => {
    const { result, focus } = onScreen(() => useLoad(() => server()), undefined, false, OpenPage);
    await dayAway(focus);
    expect(asked).toHaveLength(1);
    await end(0);
    await answer(1, 'today');
    expect(result.current).toMatchObject({ data: 'today', isRunning: false });

    await dayAway(focus);
    await refuse(2);
    expect([asked.length, result.current.isRunning]).toEqual([3, false]);
  });

  it.each([false, true])('asks once more when the line is back, also with reloadOnFocus: %p', async reloadOnFocus => {
    const useList = () => useLoad(() => server(), { reloadOnFocus });
    const { result, focus } = onScreen(useList, undefined, false, OpenPage);
    await answer(0, 'yesterday');
    await act(async () => void store.dispatch(setIsConnected(false)));
    await dayAway(focus);
    for (let index = 1; index < asked.length; index += 1) await refuse(index);
    await wait(60_000);
    await act(async () => void store.dispatch(setIsConnected(true)));
    await answer(asked.length - 1, 'today');
    expect(result.current).toMatchObject({ data: 'today', isRunning: false });
  });

  it('asks only once, though the phone has set its clock back since', async () => {
    const { result, focus } = onScreen(() => useLoad(() => server()), undefined, false, OpenPage);
    await answer(0);
    await dayAway(focus);
    await answer(1);
    jest.setSystemTime(Date.now() - 60 * 60_000);
    act(() => result.current.reload());
    await answer(2);
    expect([asked.length, result.current.isRunning]).toEqual([3, false]);
  });

  it.each([
    ['tells what it has found', answer, true],
    ['says nothing of a refusal', refuse, false],
  ])('%s', async (_, end, isTold) => {
    const step: Thunk<unknown> = dispatch => server().finally(() => void dispatch(setDefaultPopup()));
    const { focus } = onScreen(() => useLoad(step), undefined, false, OpenPage);
    await answer(0);
    store.dispatch(clearPopUp());
    await dayAway(focus);
    await end(1);
    expect(shown().popup).toBe(isTold);
  });

  it('tells once that a first load is lost, after another try', async () => {
    const { focus } = onScreen(() => useLoad(complaining('quota')), undefined, false, OpenPage);
    await dayAway(focus);
    await refuse(0);
    expect(shown().popup).toBe(false);
    await refuse(1);
    expect(shown().popup).toBe(true);
    store.dispatch(clearPopUp());
    await dayAway(focus);
    await refuse(2);
    expect([asked.length, shown().popup]).toEqual([3, false]);
  });

  it('asks once for a list that is also kept up to date, as long as a payment is awaited', async () => {
    const listen = jest.spyOn(appState, 'onAppStateChange');
    resetStore({ transaction: { lastThree: [{ orderId: 'A', status: 'pending' } as TransactionRecord] } });
    function useInbox() {
      const list = usePaging(() => () => server<string[]>('list'), { isLast: () => true });
      useUpToDate('messages', () => server('kept'), {
        enabled: list.hasFirstPage && !list.isRunning,
        hasContent: true,
      });
    }
    noteKnown('messages');
    onScreen(useInbox, undefined, false, OpenPage);
    await answer(0, ['a']);
    await act(async () => {
      jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
      for (const state of ['background', 'active'] as const) listen.mock.calls.forEach(([tell]) => tell(state));
    });
    expect(asked.map(({ what }) => what)).toEqual(['list', 'list']);
  });

  it.each([
    ['there is nothing', answer, { isEmpty: true, isLost: false }],
    ['it was lost', refuse, { isEmpty: false, isLost: true }],
  ])('goes on saying that %s until there is something', async (_, end, word) => {
    const { result, rerender, focus } = onScreen(
      (hasContent: boolean) => useLoad(() => server(), { hasContent }),
      false,
      false,
      OpenPage,
    );
    await end(0);
    for (const day of [1, 2]) {
      await dayAway(focus);
      expect(result.current).toMatchObject({ isRunning: true, isLoading: false, ...word });
      if (day === 1) await refuse(1);
      expect(result.current).toMatchObject({ isLoading: false, ...word });
    }
    rerender(true);
    await answer(2);
    expect(result.current).toMatchObject({ isEmpty: false, isLost: false });
  });
});

it('a page that opens asks for what a payment changes only if that is of yesterday', async () => {
  const open = () =>
    onScreen(() => useUpToDate('quota', () => server(), { hasContent: true }), undefined, false, OpenPage);
  noteKnown('quota');
  open();
  expect(asked).toHaveLength(0);
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  open();
  expect(asked).toHaveLength(1);
});

it.each([
  ['nothing in the store', false, { isLost: true }, { isEmpty: true }],
  ['rows in the store', true, { isLoading: false, isLost: false }, { isEmpty: false }],
])('a load with %s is lost or empty only when there is nothing to show', async (_, hasContent, failed, answered) => {
  const { result } = onScreen(() => useLoad(() => server(), { hasContent }));
  await refuse(0);
  expect(result.current).toMatchObject({ hasFailed: true, ...failed });
  act(() => result.current.reload());
  expect(result.current).toMatchObject({ isLost: false, isLoading: !hasContent });
  await answer(1);
  expect(result.current).toMatchObject({ isLost: false, ...answered });
});

describe('usePaging', () => {
  it('asks for one page at a time, repeats a failed one and ends at an empty one', async () => {
    const { result } = onScreen(() => usePaging(page => () => server<string[]>(page)));
    const more = () => act(() => [1, 2].forEach(result.current.loadMore));
    more();
    await answer(0, ['a']);
    more();
    await refuse(1);
    more();
    await answer(2, ['b']);
    more();
    await answer(3, []);
    more();
    expect(asked.map(({ what }) => what)).toEqual([1, 2, 2, 3]);
    expect(result.current).toMatchObject({ rows: ['a', 'b'], hasEnded: true, isEmpty: false });
  });

  it('tells once of a next page that the list has asked for in vain, and at each press', async () => {
    const { result } = onScreen(() => usePaging(page => () => server<string[]>(page)));
    await answer(0, ['a']);
    const told: number[] = [];
    for (const [at, ask] of (['loadMore', 'loadMore', 'pressMore', 'pressMore', 'loadMore'] as const).entries()) {
      act(() => result.current[ask]());
      await refuse(at + 1);
      told.push(store.getState().toast.requestId);
    }
    expect(told).toEqual([1, 1, 2, 3, 3]);
  });

  it('lets a refresh overtake a page that the store would gather', async () => {
    const { result } = onScreen(() => usePaging(storing, { isLast: (_, page) => page === 2 }));
    await answer(0, 'first');
    act(() => result.current.loadMore());
    act(() => result.current.refresh());
    await answer(2, 'fresh');
    await answer(1, 'stale');
    act(() => result.current.loadMore());
    expect(stored()).toContain('fresh');
    expect(asked.map(({ what }) => what)).toEqual([1, 2, 1, 2]);
  });
});

describe('useScreenCalls', () => {
  it.each([
    ['send', 'stays', { isStored: true, moves: 2, popup: true }],
    ['send', 'closes', { isStored: true, moves: 0, popup: false }],
    ['send', 'is covered', { isStored: true, moves: 0, popup: false }],
    ['ask', 'closes', { isStored: false, moves: 0, popup: false }],
    ['send', 'is a tab that gives way', { isStored: true, moves: 0, popup: false }],
    ['ask', 'is a tab that gives way', { isStored: false, moves: 0, popup: false }],
  ] as const)('%s, when the screen %s', async (kind, fate, expected) => {
    const move = jest.fn();
    const step: Thunk = async (dispatch, _, visit) => {
      await dispatch(storing());
      dispatch(setDefaultPopup());
      if (visit.isHere()) move();
    };
    const { result, close, focus } = onScreen(useScreenCalls, undefined, fate === 'is a tab that gives way');
    [1, 2].forEach(() => result.current[kind](step, { onDone: move }));
    if (fate === 'closes') await close();
    if (fate === 'is covered' || fate === 'is a tab that gives way') await focus(false);
    expect(shown().cover).toBe(fate === 'stays' || fate === 'is covered');
    await answer(0, 'order-1');
    expect(asked).toHaveLength(1);
    expect({ isStored: stored().includes('order-1'), moves: move.mock.calls.length, ...shown() }).toEqual({
      ...expected,
      cover: false,
    });
  });

  it.each(['ask', 'send', 'commit'] as const)('tells of a failed %s and takes the next press', async kind => {
    const { result } = onScreen(useScreenCalls);
    result.current[kind](storing());
    await refuse(0);
    expect(shown()).toEqual({ cover: false, popup: true });
    result.current[kind](storing());
    expect(asked).toHaveLength(2);
  });

  it.each([true, false])(
    "leaves another step's cover alone, and mutes the pipeline once left (left: %s)",
    async hasLeft => {
      jest.spyOn(transports, 'transportFor').mockReturnValue(() => server());
      const { result, close } = onScreen(useScreenCalls);
      const order: Thunk<unknown> = () => request('GET', 'https://example.test/order');
      result.current.send(async dispatch => {
        dispatch(setLoading(true));
        await dispatch(order);
        await dispatch(order);
        dispatch(setLoading(false));
      });
      await wait(0);
      if (hasLeft) await close();
      store.dispatch(setLoading(true));
      await answer(0, { status: 200, data: '' });
      await answer(1, { status: 202, data: '' });
      expect(shown()).toEqual({ cover: true, popup: !hasLeft });
    },
  );

  it('covers the page until all that it does under a cover has ended, also in a step that was lent to it', async () => {
    const covered = underCover(() => server());
    const { result } = onScreen(() => ({ calls: useScreenCalls(), lent: useLentStep(() => covered) }));
    const { calls, lent } = result.current;
    calls.send(underCover(dispatch => Promise.all([dispatch(covered), dispatch(covered), lent.run()])));
    for (const index of [1, 2]) {
      await answer(index);
      expect(shown().cover).toBe(true);
    }
    await answer(0);
    expect(shown().cover).toBe(false);
  });

  it.each([
    ['a step', (step: Thunk) => step],
    ['a silent step', inSilence],
  ])('ends %s that was called off, which stores nothing on its way out', async (_, kindOfStep) => {
    const { result, close } = onScreen(useScreenCalls);
    const [ended, began] = [jest.fn(), jest.fn()];
    const step: Thunk = async dispatch => {
      void dispatch(storing());
      try {
        await dispatch(storing());
      } catch (failure) {
        ended(failure);
        dispatch(setCiamAuthId('none'));
        await dispatch(async () => began());
      } finally {
        ended('finally');
      }
    };
    result.current.ask(kindOfStep(step));
    await close();
    await answer(0, 'late');
    await answer(1, 'late');
    expect(ended.mock.calls).toEqual([[CALLED_OFF], ['finally']]);
    expect(stored()).not.toMatch(/late|none/);
    expect(began).not.toHaveBeenCalled();
  });
});

it('useOneAtATime survives a step that throws', async () => {
  const { result } = onScreen(useOneAtATime);
  const step = jest.fn(() => {
    throw 'refused';
  });
  await act(async () => [step, step].forEach(result.current));
  await act(async () => result.current(step));
  expect(step).toHaveBeenCalledTimes(2);
});

it('usePolling awaits each round, rests out of view, gives up and restarts', async () => {
  const [onDone, onGiveUp] = [jest.fn(), jest.fn()];
  const { result, focus } = onScreen(() =>
    usePolling(() => server<boolean>(), { every: 1000, rounds: 2, until: isPaid => isPaid, onDone, onGiveUp }),
  );
  await wait(5000);
  await answer(0, false);
  await focus(false);
  await wait(5000);
  expect(asked).toHaveLength(1);
  await focus(true);
  await refuse(1);
  await wait(1000);
  await answer(2, false);
  await focus(false);
  await focus(true);
  expect([asked.length, onGiveUp.mock.calls.length]).toEqual([3, 1]);
  act(() => result.current.restart());
  await answer(3, true);
  await wait(5000);
  expect([asked.length, onDone.mock.calls]).toEqual([4, [[true]]]);
});

it('tells of each focus and blur once, with the current handler', async () => {
  const heard: string[] = [];
  const { rerender, focus, unmount } = onScreen((name: string) => {
    useFocus(() => heard.push(`focus ${name}`));
    useBlur(() => heard.push(`blur ${name}`));
  }, 'a');
  await focus(true);
  rerender('b');
  await focus(false);
  await focus(true);
  unmount();
  expect(heard).toEqual(['focus a', 'blur b', 'focus b', 'blur b']);
});

it.each([false, true])('useBackKey under another route (whileCovered: %s)', async whileCovered => {
  const remove = jest.fn();
  const onBack = jest.spyOn(back, 'onBack').mockReturnValue({ remove });
  const { focus, close } = onScreen(() => useBackKey(() => {}, { whileCovered }));
  const [[press]] = onBack.mock.calls;
  expect(press()).toBe(true);
  await focus(false);
  expect(press()).toBe(whileCovered);
  await close();
  expect(remove).toHaveBeenCalled();
});

it('useTimer fires its last start only, and never after closing', async () => {
  const handler = jest.fn();
  const { result, close } = onScreen(() => useTimer(handler));
  [100, 200].forEach(result.current.start);
  await wait(200);
  result.current.start(100);
  await close();
  await wait(100);
  result.current.start(100);
  await wait(100);
  expect(handler).toHaveBeenCalledTimes(1);
});
