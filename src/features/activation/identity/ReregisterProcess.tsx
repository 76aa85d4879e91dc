import { useState } from 'react';
import { moderateScale, showPopup, StatusBarInk, Theme, useClosing, useTimeLeft } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import { PendingActivation } from '../insight/cards';

const PATIENCE = 30_000;
const POPUP_TYPE = 'ktp-wait';

const nextDeadline = () => Date.now() + PATIENCE;

function closeOwnPopup() {
  if (store.getState().popup.type === POPUP_TYPE) store.dispatch(clearPopUp());
}

/** Covers the form while the registry is asked. More time only restarts the count: the request runs on. */
export function ReregisterProcess({ name = '' }: { name?: string }) {
  const dispatch = useAppDispatch();
  const [deadline, setDeadline] = useState(nextDeadline);
  const offerMoreTime = () =>
    dispatch(
      showPopup({
        type: POPUP_TYPE,
        imageStyle: { height: moderateScale(178) },
        title: 'popup.title.prepaidRegistration.moreTime',
        desc: 'popup.desc.prepaidRegistration.moreTime',
        leftButtonTitle: 'button.reload',
        onPressLeft: () => setDeadline(nextDeadline()),
      }),
    );
  const seconds = useTimeLeft(deadline, offerMoreTime);
  useClosing(closeOwnPopup);

  return (
    <>
      <StatusBarInk color={Theme.light} />
      <PendingActivation name={name} timer={`00:${String(seconds).padStart(2, '0')}`} />
    </>
  );
}
