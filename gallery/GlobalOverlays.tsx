import { Modal } from '@/features/start/views/Modal';
import { Popup } from '@/components/organisms/Popup';
import { Toast } from '@/components/organisms/Toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';

/** What the app's root draws from the store. */
export function GlobalOverlays() {
  const dispatch = useAppDispatch();
  const popup = useAppSelector(state => state.popup);
  const clear = () => dispatch(clearPopUp());

  return (
    <>
      <Toast />
      <Modal />
      <Popup
        popup={popup}
        applicationName="Kelvo"
        onPressDefault={clear}
        handleGoBack={clear}
        handleToggleLiveChat={clear}
      />
    </>
  );
}
