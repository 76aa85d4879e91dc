/** Each answers the function that stops it. */
export interface Clock {
  every: (milliseconds: number, run: () => void) => () => void;
  after: (milliseconds: number, run: () => void) => () => void;
}

export const systemClock: Clock = {
  every(milliseconds, run) {
    const timer = setInterval(run, milliseconds);
    return () => clearInterval(timer);
  },
  after(milliseconds, run) {
    const timer = setTimeout(run, milliseconds);
    return () => clearTimeout(timer);
  },
};
