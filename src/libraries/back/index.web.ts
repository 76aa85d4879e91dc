import { isOtherAppShown, leaveOtherApp } from '../standIn/otherApp';
import type * as Phone from './index';

let handlers: { handler: () => boolean }[] = [];
let first: (() => boolean) | undefined;

export const onBack: typeof Phone.onBack = handler => {
  const entry = { handler };
  handlers = [entry, ...handlers];
  return {
    remove() {
      handlers = handlers.filter(other => other !== entry);
    },
  };
};

export const onBackFirst: typeof Phone.onBackFirst = handler => {
  const escape = ({ key, repeat }: KeyboardEvent) => key === 'Escape' && !repeat && handler();
  first = handler;
  // Captured, because a text field stops its key events.
  addEventListener('keydown', escape, true);
  return () => {
    if (first === handler) first = undefined;
    removeEventListener('keydown', escape, true);
  };
};

/** The browser's back button plays the back key: one spare history entry is always there to be taken. */
export const startBack: typeof Phone.startBack = unhandled => {
  const arm = () => history.pushState(null, '');
  const press = () => {
    arm();
    if (isOtherAppShown()) leaveOtherApp();
    else if (!first?.() && !handlers.some(({ handler }) => handler())) unhandled();
  };
  arm();
  addEventListener('popstate', press);
  return () => removeEventListener('popstate', press);
};

/** A page cannot close itself. */
export const exitApp: typeof Phone.exitApp = () => {};
