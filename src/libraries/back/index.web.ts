import type * as Phone from './index';

let handlers: { handler: () => boolean }[] = [];

export const onBack: typeof Phone.onBack = handler => {
  const entry = { handler };
  handlers = [entry, ...handlers];
  return {
    remove() {
      handlers = handlers.filter(other => other !== entry);
    },
  };
};

/** The browser's back button plays the back key: one spare history entry is always there to be taken. */
export const startBack: typeof Phone.startBack = unhandled => {
  const arm = () => history.pushState(null, '');
  const press = () => {
    arm();
    if (!handlers.some(({ handler }) => handler())) unhandled();
  };
  arm();
  addEventListener('popstate', press);
  return () => removeEventListener('popstate', press);
};
