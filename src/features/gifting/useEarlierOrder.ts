import { useState } from 'react';
import { useFocus } from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { setOrderIdSelected } from '@/store/slices/order';
import { store } from '@/store/store';

/** An order that is selected on the pages further on stays so until the user comes back to this one. */
export function useEarlierOrder() {
  const dispatch = useAppDispatch();
  const [earlier] = useState(() => store.getState().order.orderIdSelected);
  useFocus(() => dispatch(setOrderIdSelected(earlier)));
}
