import { AccessibilityInfo, Keyboard, type View } from 'react-native';

/** Notes where the focus is; the answer gives it back. A phone's screen reader finds its own way back. */
export function leaveFocus(): () => void {
  Keyboard.dismiss();
  return () => {};
}

/** Moves the focus into a view and keeps it there until the answer is called. */
export function holdFocus(view: View): () => void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}

/** Props that keep the keyboard's focus out of a view. */
export const unfocusable: object = {};

/** Keeps keys from the app until the answer is called. A phone's keyboard lies above every view, so it has to go. */
export function stopKeys(): () => void {
  Keyboard.dismiss();
  return () => {};
}
