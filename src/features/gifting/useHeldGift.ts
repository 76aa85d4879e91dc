import { useState } from 'react';
import { useFocus } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { setDetailGift, setPartyProfileID } from '@/store/slices/order';
import { store } from '@/store/store';

/** Holds on to whom the gift is for: a link may open the shop on top, which forgets it. Answers the number. */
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
