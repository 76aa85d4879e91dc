import { logFailure } from '@/components';
import { isInFront } from '@/navigation/reference';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';

export const isHomeInFront = () => isInFront('DASHBOARD', 'DASHBOARDIJOIN', 'DASHBOARDGUEST');

function isHomeFree() {
  const { popup, modal } = store.getState();
  // That a download runs is no news any more once it has ended.
  const hasPopup = popup.isShow && popup.type !== 'updateOnProgress';
  return isHomeInFront() && !hasPopup && !modal.isShow;
}

/** The store also changes with the page in front. */
const whenHomeIsFree = () =>
  new Promise<void>(resolve => {
    if (isHomeFree()) return resolve();
    const unsubscribe = store.subscribe(() => {
      if (!isHomeFree()) return;
      unsubscribe();
      // What has closed one popup may raise the next in the same breath.
      setTimeout(() => resolve(whenHomeIsFree()));
    });
  });

type Topic = 'update' | 'rating' | 'account' | 'storage' | 'code';

const waiting = new Map<Topic, () => Promise<unknown>>();
let isWatching = false;

/** For a popup that may neither take another's place nor lie over a payment. A later one replaces one of its topic that still waits. */
export const showAtHome =
  (topic: Topic, step: Thunk): Thunk =>
  async dispatch => {
    waiting.set(topic, () => dispatch(step));
    if (isWatching) return;
    isWatching = true;
    while (waiting.size > 0) {
      await whenHomeIsFree();
      const [[next, show]] = waiting;
      waiting.delete(next);
      await show().catch(logFailure);
    }
    isWatching = false;
  };
