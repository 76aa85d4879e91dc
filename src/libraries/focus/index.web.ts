import type * as Phone from './index';

export const leaveFocus: typeof Phone.leaveFocus = () => {
  const left = document.activeElement;
  return () => {
    const isLost = document.activeElement === document.body || !!document.activeElement?.closest('[inert]');
    if (isLost && left instanceof HTMLElement) left.focus({ preventScroll: true });
  };
};

export const holdFocus: typeof Phone.holdFocus = view => {
  if (!(view instanceof HTMLElement)) return () => {};

  const wrapAround = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const stops = [...view.querySelectorAll<HTMLElement>('*')].filter(
      element => element.tabIndex >= 0 && !element.matches(':disabled') && element.offsetParent,
    );
    if (event.shiftKey) stops.reverse();
    const isAtEdge = document.activeElement === stops.at(-1) || document.activeElement === view;
    if (!isAtEdge && view.contains(document.activeElement)) return;
    event.preventDefault();
    stops.at(0)?.focus();
  };

  view.tabIndex = -1;
  view.style.outline = 'none';
  if (!view.contains(document.activeElement)) view.focus({ preventScroll: true });
  addEventListener('keydown', wrapAround, true);
  return () => removeEventListener('keydown', wrapAround, true);
};

export const unfocusable: typeof Phone.unfocusable = { inert: true };

const isBrowserShortcut = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent) =>
  /^F\d+$/.test(key) || ((ctrlKey || metaKey || altKey) && key !== 'Enter' && key !== ' ');

// The focus stays where it is, so that typing goes on afterwards. A key's release passes, or its button stays pressed.
export const stopKeys: typeof Phone.stopKeys = () => {
  const stop = (event: Event) => {
    event.stopPropagation();
    if (!(event instanceof KeyboardEvent && isBrowserShortcut(event))) event.preventDefault();
  };
  const kinds = ['keydown', 'paste', 'cut'];
  kinds.forEach(kind => addEventListener(kind, stop, true));
  return () => kinds.forEach(kind => removeEventListener(kind, stop, true));
};
