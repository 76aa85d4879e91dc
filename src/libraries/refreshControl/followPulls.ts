const SLOP = 8;

interface Pulling {
  onMove(distance: number): void;
  /** 0 for a pull that was called off. */
  onEnd(distance: number): void;
}

type Start = MouseEvent | TouchEvent;

/** The presses that a list has taken. The lists around it leave them alone. */
const taken = new WeakSet<Event>();

const pointOf = (event: Start) => ('touches' in event ? event.touches[0] : event);

function isAtTop(target: Element | null): boolean {
  return !target || (target.scrollTop <= 0 && isAtTop(target.parentElement));
}

function follow(start: Start, pulling: Pulling, ended: AbortSignal) {
  const from = pointOf(start);
  const listening = new AbortController();
  const options = { capture: true, passive: false, signal: listening.signal };
  ended.addEventListener('abort', () => listening.abort(), options);
  let distance: number | undefined;

  const move = (event: Start) => {
    const down = pointOf(event).clientY - from.clientY;
    const aside = Math.abs(pointOf(event).clientX - from.clientX);
    if (distance === undefined) {
      if (Math.max(aside, Math.abs(down)) < SLOP) return;
      if (down <= aside) return listening.abort();
    }
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    distance = Math.max(0, down);
    pulling.onMove(distance);
  };

  const release = (event: Event) => {
    // The click that follows a pull is still to come.
    setTimeout(() => listening.abort());
    if (distance !== undefined) pulling.onEnd(event.type === 'touchcancel' ? 0 : distance);
  };

  const swallowAfterPull = (event: Event) => {
    if (distance === undefined) return;
    event.stopPropagation();
    event.preventDefault();
  };

  if ('touches' in start) {
    // A finger's events stay with the element it came down on, even once that has left the page.
    const touched = start.target as HTMLElement;
    touched.addEventListener('touchmove', move, options);
    touched.addEventListener('touchend', release, options);
    touched.addEventListener('touchcancel', release, options);
  } else {
    addEventListener('mousemove', move, options);
    addEventListener('mouseup', release, options);
    addEventListener('dragstart', event => event.preventDefault(), options);
  }
  addEventListener('click', swallowAfterPull, options);
}

export function followPulls(scroller: HTMLElement, pulling: Pulling) {
  const listening = new AbortController();
  const { signal } = listening;

  const begin = (event: Start) => {
    const target = event.target as Element;
    const isPlain =
      'touches' in event ? event.touches.length === 1 : event.button === 0 && !target.closest('input, textarea');
    if (!isPlain || taken.has(event) || !isAtTop(target)) return;
    taken.add(event);
    follow(event, pulling, signal);
  };

  scroller.addEventListener('mousedown', begin, { signal });
  scroller.addEventListener('touchstart', begin, { signal, passive: true });
  // A browser lets a touch be held back from scrolling only where such a listener stood before it began.
  scroller.addEventListener('touchmove', () => {}, { signal, passive: false });
  return () => listening.abort();
}
