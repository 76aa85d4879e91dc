import { useEffect } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { changeModalOVO } from '@/store/slices/modal';

export function useOvoCover(isCovered: boolean) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!isCovered) return;
    dispatch(changeModalOVO(true));
    return () => {
      // By now the slot may hold the next page's cover.
      dispatch((_, getState) => {
        if (getState().modal.content === 'PAYMENTOVO') dispatch(changeModalOVO(false));
      });
    };
  }, [dispatch, isCovered]);
}
