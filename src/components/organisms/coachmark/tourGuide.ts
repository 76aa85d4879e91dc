import type { CoachmarkLabels, CoachmarkStep, CoachmarkSteps, TourParams } from './types';

/** How long a step waits for its element before it is skipped. */
const PATIENCE = 3000;

/** Gets the tour's key when the user has seen the tour, and an empty one when it ended in any other way. */
type StopHandler = (tourKey: string) => unknown;

type Tour = { key: string; steps: CoachmarkStep[]; stopHandlers: Set<StopHandler> };
type Direction = 'forward' | 'back';
type Run = { tour: Tour; order: number; direction: Direction; skipped: Set<string>; wasShown: boolean };

export type TourState = {
  visible: boolean;
  /** The user has seen a step of it. Until then the page is theirs. */
  isShown: boolean;
  currentStep?: CoachmarkStep;
  isFirstStep: boolean;
  isLastStep: boolean;
  /** The counter leaves skipped steps out, so that it never jumps. */
  totalStep: number;
  skippedBefore: number;
  labels?: CoachmarkLabels;
  paramsValue?: TourParams;
};

const stepsLeft = ({ tour, skipped }: Run) => tour.steps.filter(step => !skipped.has(step.name));
const currentOf = (run: Run) => stepsLeft(run).find(step => step.order === run.order);

const neighbour = (run: Run, direction: Direction) =>
  direction === 'forward'
    ? stepsLeft(run).find(step => step.order > run.order)
    : stepsLeft(run).findLast(step => step.order < run.order);

const describe = (run?: Run) => ({
  visible: !!run,
  isShown: !!run?.wasShown,
  currentStep: run && currentOf(run),
  isFirstStep: !!run && !neighbour(run, 'back'),
  isLastStep: !!run && !neighbour(run, 'forward'),
  totalStep: run ? stepsLeft(run).length : 0,
  skippedBefore: run?.tour.steps.filter(step => step.order < run.order && run.skipped.has(step.name)).length ?? 0,
});

/** Runs one tour at a time. Every run ends with "stop", since that is what unlocks the screen. */
export function createTourGuide() {
  let run: Run | undefined;
  let state: TourState = describe();
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const listeners = new Set<() => void>();

  function publish(changes?: Pick<TourState, 'labels' | 'paramsValue'>) {
    const next = { ...state, ...describe(run), ...changes };
    // Screens hand in equal steps, labels and parameters again and again.
    if (JSON.stringify(next) === JSON.stringify(state)) return;
    state = next;
    listeners.forEach(listener => listener());
  }

  function end(isSeen: boolean) {
    if (!run) return;
    const { tour } = run;
    run = undefined;
    clearTimeout(waiting);
    publish();
    [...tour.stopHandlers].forEach(handler => handler(isSeen ? tour.key : ''));
  }

  function waitForElement() {
    clearTimeout(waiting);
    waiting = setTimeout(skip, PATIENCE);
  }

  function move(direction: Direction) {
    const step = run && neighbour(run, direction);
    if (!run || !step) return false;
    run.order = step.order;
    run.direction = direction;
    waitForElement();
    publish();
    return true;
  }

  function skip() {
    if (!run) return;
    if (state.currentStep) run.skipped.add(state.currentStep.name);
    if (!move(run.direction) && !move('forward')) end(run.wasShown);
  }

  function openTour(key: string) {
    const tour: Tour = { key, steps: [], stopHandlers: new Set() };
    const endOwn = (isSeen: boolean) => {
      if (run?.tour === tour) end(isSeen);
    };
    return {
      eventEmitter: {
        on: (_event: 'stop', handler: StopHandler) => void tour.stopHandlers.add(handler),
        off: (_event: 'stop', handler: StopHandler) => void tour.stopHandlers.delete(handler),
      },
      registerAllStep(steps: CoachmarkSteps) {
        tour.steps = Object.values(steps).sort((a, b) => a.order - b.order);
        publish();
      },
      start() {
        if (run?.tour === tour) return;
        end(false);
        run = { tour, order: tour.steps.at(0)?.order ?? 0, direction: 'forward', skipped: new Set(), wasShown: false };
        // A tour without steps waits too: its screen listens for "stop" only after it has started it.
        waitForElement();
        publish();
      },
      stop: () => endOwn(true),
      hideCoachmark: () => endOwn(false),
    };
  }

  return {
    read: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    openTour,
    setLabels: (labels: CoachmarkLabels) => publish({ labels }),
    setParamsValue: (paramsValue: TourParams) => publish({ paramsValue }),
    goToNext: () => void move('forward'),
    goToPrev: () => void move('back'),
    stop: () => end(true),
    unregisterStep(tourKey: string | undefined, name: string) {
      if (!run || run.tour.key !== tourKey) return;
      if (state.currentStep?.name === name) return skip();
      run.skipped.add(name);
      publish();
    },
    /** The current step is on the screen until the answer is called. */
    holdStep() {
      const held = run;
      if (!held) return () => {};
      const { order } = held;
      held.wasShown = true;
      clearTimeout(waiting);
      publish();
      return () => {
        if (run === held && held.order === order) waitForElement();
      };
    },
  };
}

export type TourGuide = ReturnType<typeof createTourGuide>;
