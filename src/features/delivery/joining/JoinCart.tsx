import { useState } from 'react';
import { useLoad } from '@/components';
import { getOrderDetail } from '@/features/orders/actions';
import { FooterCartRoduz } from '@/features/orders/views/FooterCartRoduz';
import { ModalCartRoduz } from '@/features/orders/views/ModalCartRoduz';
import { useAppSelector } from '@/store/hooks';

interface Props {
  isDisabled: boolean;
  onContinue: () => unknown;
  onAdd: () => unknown;
}

export function JoinCart({ isDisabled, onContinue, onAdd }: Props) {
  const orderDetail = useAppSelector(state => state.order.detail);
  const orderVoucher = useAppSelector(state => state.voucher.selectedVoucherPaymentDraft);
  const [isOpen, setOpen] = useState(false);
  const order = useLoad(getOrderDetail(), { enabled: !orderDetail });

  function leaveFor(next?: () => unknown) {
    setOpen(false);
    next?.();
  }

  return (
    <>
      <FooterCartRoduz
        isDelivery
        orderDetail={orderDetail}
        isDisabled={isDisabled}
        onPress={onContinue}
        onRetry={order.isLost ? order.reload : undefined}
        onPressCart={() => (order.isLost ? order.reload() : setOpen(!!orderDetail))}
      />
      <ModalCartRoduz
        visible={isOpen}
        isVOdazo={false}
        orderDetail={orderDetail}
        orderVoucher={orderVoucher}
        onPress={() => leaveFor(isDisabled ? undefined : onContinue)}
        onPressAdd={() => leaveFor(onAdd)}
        onPressClose={() => leaveFor()}
      />
    </>
  );
}
