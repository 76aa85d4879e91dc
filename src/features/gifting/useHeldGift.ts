import { useState } from 'react';
import { useFocus } from '@/components';
import { isGiftOrRequestId } from '@/features/paymentStatus/result/orderQuery';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setDetailGift, setOrderIdSelected, setPartyProfileID } from '@/store/slices/order';
import { store } from '@/store/store';

// A link may open the shop on top of a gift page, which forgets the gift and selects orders of its own.

/** Holds on to whom the gift is for. Answers the number. */
export function useRecipient() {
  const dispatch = useAppDispatch();
  const [{ phone, note, profileID }] = useState(() => store.getState().order.giftDetail);
  useFocus(() => {
    if (store.getState().order.giftDetail.phone === phone) return;
    dispatch(setDetailGift({ phone, note }));
    dispatch(setPartyProfileID(profileID));
  });
  return phone;
}

/** Holds on to the gift that is to be paid. */
export function useSelectedGift() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(state => state.order.orderIdSelected);
  const [own, setOwn] = useState(selected);
  if (selected && selected !== own && isGiftOrRequestId(selected)) setOwn(selected);
  useFocus(() => dispatch(setOrderIdSelected(own)));
}
