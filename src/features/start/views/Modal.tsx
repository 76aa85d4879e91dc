import { useEffect } from 'react';
import { BottomSheet, Color, Loading, METRICS, Overlay } from '@/components';
import { SummaryList } from '@/features/orders/views/SummaryList';
import { PopupMissionKstamp } from '@/features/stamps/views/PopupMissionKstamp';
import { isIos } from '@/libraries';
import { RouteConstant } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeModal } from '@/store/slices/modal';

const { LOADING, PAYMENTOVO, POPUP_MISSION, ORDERSUMMARY } = RouteConstant;

const LONGEST_LOADING_MS = 30_000;
const REDEEM_DELAY_MS = 500;

const closeModal = () => changeModal({ isShow: false, content: '' });

function MissionPopup({ onClose }: { onClose: () => void }) {
  const popup = useAppSelector(state => state.kstamp.popup);
  const redeem = () => {
    onClose();
    setTimeout(() => popup.onRedeem?.(), REDEEM_DELAY_MS);
  };
  return <PopupMissionKstamp popup={popup} onPressClose={onClose} onPressRedeem={redeem} />;
}

function OrderSummary() {
  const draft = useAppSelector(state => state.order.draft);
  return (
    <BottomSheet style={{ paddingTop: METRICS.gutter.s }}>
      <SummaryList order={draft} />
    </BottomSheet>
  );
}

export function Modal() {
  const dispatch = useAppDispatch();
  const { isShow, content, requestId, heldSteps } = useAppSelector(state => state.modal);
  const shown = isShow ? content : undefined;

  // A view that is fading out may still ask to be closed, when the slot already holds something else.
  const close = (own: string) =>
    dispatch((_, getState) => {
      const { modal } = getState();
      if (modal.isShow && modal.content === own) dispatch(closeModal());
    });

  // An iPhone has no back key with which to get away from a request that hangs. Held steps keep the user on the page.
  const canLeave = heldSteps === 0;
  useEffect(() => {
    if (!isIos || shown !== LOADING || !canLeave) return;
    const timer = setTimeout(() => dispatch(closeModal()), LONGEST_LOADING_MS);
    return () => clearTimeout(timer);
  }, [dispatch, shown, requestId, canLeave]);

  return (
    <>
      <Overlay
        visible={shown === LOADING || shown === PAYMENTOVO}
        level="loading"
        placement="fill"
        backdropColor={Color.transparent}
      >
        <Loading />
      </Overlay>
      <Overlay
        visible={shown === POPUP_MISSION}
        placement="fill"
        backdropColor={Color.transparent}
        onRequestClose={() => close(POPUP_MISSION)}
      >
        <MissionPopup onClose={() => close(POPUP_MISSION)} />
      </Overlay>
      <Overlay visible={shown === ORDERSUMMARY} onRequestClose={() => close(ORDERSUMMARY)}>
        <OrderSummary />
      </Overlay>
    </>
  );
}
