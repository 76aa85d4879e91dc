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
