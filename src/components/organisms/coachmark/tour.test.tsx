/*
 * Drives whole tours through the provider, the controller hook and three anchors, then the guide
 * by itself, under fake timers. `startTour` draws a screen, starts its tour and collects button
 * callbacks and "stop" events in one array, so that a test can check their order too. Time must be
 * moved on by hand: an element is found by measuring every 100 ms, and a missing one is given up
 * after 3000 ms.
 */
import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { setLanguage } from '@/store/slices/profile';
import { store } from '@/store/store';
import { Coachmark, CoachmarkProvider, useCoachmarkController } from '.';
import { getLabelsCoachmark, getStepsGuestUpdates, getStepsKStamp } from './coachmarkSteps';
import { createTourGuide } from './tourGuide';

const KEY = 'coachmark_ktainment_kstamp';
const ALL = ['kstamp_amount', 'kstamp_progress', 'card_menu'];

beforeEach(() => {
  jest.useFakeTimers();
  // Stage and elements get the same rectangle, so whatever is drawn counts as in view: its bottom
  // at 600 is within the 900 allowed.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation(report => report(0, 0, 300, 600));
});

/**
 * The async form lets the measuring promises settle between timers.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const counter = () => screen.queryByTestId('tootlipStep')?.props.children;

async function press(label: string) {
  fireEvent.press(screen.getByRole('button', { name: label }));
  await pass(100);
}

async function startTour(drawn: string[]) {
  const events: string[] = [];
  const held = {} as { tour: ReturnType<typeof useCoachmarkController>; draw: (names: string[]) => void };

  function Screen() {
    const [names, draw] = useState(drawn);
    // The steps are built anew on each render, so they are registered each time; the guide drops
    // equal ones.
    const tour = useCoachmarkController(KEY, getStepsKStamp());
    // `void` is needed because an effect may return nothing but a cleanup function, and
    // `Object.assign` returns the object.
    useEffect(() => void Object.assign(held, { tour, draw }), [tour]);
    return ALL.map(name => (
      <Coachmark
        key={name}
        name={name}
        isActive={names.includes(name)}
        onPressNext={() => events.push('next')}
        onPressPrev={() => events.push('prev')}
        onPressStop={() => events.push('finish')}
        onPressClose={() => events.push('close')}
      >
        <View />
      </Coachmark>
    ));
  }

  renderWithStore(
    <CoachmarkProvider>
      <Screen />
    </CoachmarkProvider>,
  );
  act(held.tour.start);
  held.tour.eventEmitter?.on('stop', key => events.push(`stop ${key}`));
  await pass(100);
  return { events, ...held };
}

test('a tour waits for the user, goes both ways and reports each button after it has acted', async () => {
  const { events, tour } = await startTour(ALL);
  act(() => tour.setParamsValue({ maxKStamp: 40 }));
  // Ten seconds is well past the 3000 ms patience, which must not run while a step is on the
  // screen.
  await pass(10_000);
  expect(counter()).toBe('1/3');
  expect(screen.queryByText('Kembali')).toBeNull();

  await press('Lanjut');
  expect(screen.getByTestId('stepDescription')).toHaveTextContent(/maksimal 40\/hari/);
  await press('Lanjut');
  await press('Kembali');
  expect(counter()).toBe('2/3');
  await press('Lanjut');
  await press('Selesai');
  expect(counter()).toBeUndefined();
  // "stop" comes before "finish" because the button's callback runs after the tour has ended.
  expect(events).toEqual(['next', 'next', 'prev', 'next', `stop ${KEY}`, 'finish']);
});

test('closing counts as seen, being hidden does not', async () => {
  const { events, tour } = await startTour(ALL);
  act(tour.hideCoachmark);
  expect(counter()).toBeUndefined();
  act(tour.start);
  await pass(100);
  await press('Tutup');
  await pass(10_000);
  expect(events).toEqual(['stop ', `stop ${KEY}`, 'close']);
});

test('a missing first step is skipped and not offered again; missing last ones end the tour as seen', async () => {
  const { events } = await startTour(['kstamp_progress']);
  // The wait is split so that React can draw the next step before its element is measured.
  await pass(2900);
  await pass(100);
  expect(counter()).toBe('1/2');
  expect(screen.queryByText('Kembali')).toBeNull();
  await press('Lanjut');
  await pass(3000);
  expect(events).toEqual(['next', `stop ${KEY}`]);
});

test('going back to an element that has gone returns to the step that was left', async () => {
  const { events, draw } = await startTour(ALL);
  await press('Lanjut');
  act(() => draw(ALL.slice(1)));
  await press('Kembali');
  // With the 100 ms in `press` this makes 3000. Nothing lies further back, so the guide turns
  // forward again.
  await pass(2900);
  await pass(100);
  expect(counter()).toBe('1/2');
  expect(events).toEqual(['next', 'prev']);
});

test.each([
  ['never come', [], 'stop '],
  ['go while a step shows', ALL, `stop ${KEY}`],
])('the screen is unlocked when the elements %s', async (_, drawn, event) => {
  const { events, draw } = await startTour(drawn);
  act(() => draw([]));
  // Three steps of 3000 ms each have to run out before the tour ends.
  await pass(9000);
  expect(events).toEqual([event]);
});

test('only changed steps tell the anchors, and only its own screen can hide a tour', () => {
  const guide = createTourGuide();
  const tour = guide.openTour(KEY);
  tour.registerAllStep(getStepsKStamp('id'));
  tour.start();
  const listener = jest.fn();
  guide.subscribe(listener);

  // Equal content in new objects must not reach the listeners.
  tour.registerAllStep(getStepsKStamp('id'));
  const neighbour = guide.openTour('coachmark_guest_updates');
  neighbour.registerAllStep(getStepsGuestUpdates());
  neighbour.hideCoachmark();
  expect(listener).not.toHaveBeenCalled();

  tour.registerAllStep({ kstamp_amount: getStepsKStamp().kstamp_amount });
  expect(listener).toHaveBeenCalledTimes(1);
  expect(guide.read()).toMatchObject({ totalStep: 1, isLastStep: true });
});

test('the updates tour has its third step only with a promotion, and labels follow the profile only for null', () => {
  store.dispatch(setLanguage('en'));
  expect([0, 3].map(promos => Object.keys(getStepsGuestUpdates('id', promos)).length)).toEqual([2, 3]);
  // The profile is English here, yet leaving the argument out still gives the Indonesian label.
  expect([getLabelsCoachmark().next, getLabelsCoachmark(null).next]).toEqual(['Lanjut', 'Continue']);
});
