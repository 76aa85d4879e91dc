import { useRef, useState } from 'react';
import { useClosing } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setOrderPayment } from '@/store/slices/order';
import type { PaymentMethod } from '@/store/slices/payment';

const NO_CHOICE = { url: '', type: '' };

/** The methods with their open categories, and the choice among them, which ends with the page. */
export function useMethodChoice() {
  const dispatch = useAppDispatch();
  const data = useAppSelector(state => state.payment.categories);
  const isLoadingPayment = useAppSelector(state => state.payment.isLoading);
  const orderPayment = useAppSelector(state => state.order.draft.payment);
  const [folded, setFolded] = useState({ data, names: [] as string[] });
  const closed = folded.data === data ? folded.names : [];

  // Once: by the time that the page has slid out, the choice is the next page's.
  const isClosed = useRef(false);
  useClosing(() => {
    if (!isClosed.current) dispatch(setOrderPayment(NO_CHOICE));
    isClosed.current = true;
  });

  return {
    data,
    isLoadingPayment,
    orderPayment,
    /** Absent while the list is empty, so that nothing is paid for an order that is not on the screen. */
    chosen: data.flatMap(({ payment }) => payment).find(({ type }) => type === orderPayment?.type),
    expand: Object.fromEntries(data.map(({ category }) => [category, !closed.includes(category)])),
    onPressExpend(name: string) {
      setFolded({ data, names: closed.includes(name) ? closed.filter(other => other !== name) : [...closed, name] });
    },
    onSelectPayment(method?: PaymentMethod) {
      const isNew = method && method.type !== orderPayment?.type;
      dispatch(setOrderPayment(isNew ? { url: method.url, type: method.type } : NO_CHOICE));
    },
  };
}
