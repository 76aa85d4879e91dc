import { markSession } from '@/api/staleRequests';
import { getPageInFront, navigationReference } from '@/navigation/reference';
import { store } from '@/store/store';
import type { Thunk } from '@/store/types';
import { EXPIRED_ORDER, NO_TRANSACTION } from '@/utils/constants/orders';
import { startCall } from './calls';
import { showFailure, showPopup } from './popups';

const tell = (failure: unknown) =>
  store.dispatch(
    failure === EXPIRED_ORDER || failure === NO_TRANSACTION
      ? showPopup({ type: 'unknown', title: 'popup.title.expiredOrder', desc: 'popup.desc.expiredOrder' })
      : showFailure('a link', failure),
  );

/**
 * Runs a step that no screen owns. It is called off as soon as another page lies on top, be it the one that it has opened
 * itself. Resolves in every case.
 */
export const whilePageStays = (step: Thunk<unknown>) =>
  new Promise<void>(resolve => {
    const page = getPageInFront();
    const isStillOnTop = () => getPageInFront() === page;
    const hasSessionEnded = markSession();

    const call = startCall(step, isStillOnTop, outcome => {
      if (!outcome.isDone && isStillOnTop() && !hasSessionEnded()) tell(outcome.failure);
      end();
    });
    navigationReference.addListener('state', leave);

    function leave() {
      if (isStillOnTop()) return;
      call.callOff();
      end();
    }
    function end() {
      navigationReference.removeListener('state', leave);
      resolve();
    }
  });
