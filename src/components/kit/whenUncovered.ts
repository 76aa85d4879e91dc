import { RouteConstant } from '@/navigation/routes';
import { store } from '@/store/store';

/** By the loading cover, or by a page or a popup that stands for it. */
function isCovered(isAwaited: boolean) {
  const { modal, popup } = store.getState();
  const isLoading = modal.isShow && modal.content === RouteConstant.LOADING;
  return isLoading || modal.heldSteps > 0 || (popup.isShow && (isAwaited || popup.type === 'loading'));
}

/**
 * A link may take away the screen that has to finish a login and lift its loading cover, so it waits for that, and then for
 * the user to read in a popup what has come of it.
 */
export const whenUncovered = (isAwaited = false) =>
  new Promise<void>(resolve => {
    if (!isCovered(isAwaited)) return resolve();
    const unsubscribe = store.subscribe(() => {
      if (isCovered(isAwaited)) return;
      unsubscribe();
      // The step that has lifted it may raise the next one, or go on to its own page, in the same breath.
      setTimeout(() => resolve(whenUncovered(true)));
    });
  });
