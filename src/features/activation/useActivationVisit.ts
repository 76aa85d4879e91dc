import { useEffect } from 'react';
import type { PageAction } from '@/analytics/monitoring/rows';
import { setUriLiveChat } from '@/features/chat/liveChatActions';
import { useAppDispatch } from '@/store/hooks';

/** Holds the page's monitoring action, and names the page to whoever answers the chat. */
export function useActivationVisit(
  page: 'ACTIVATESIMCARD' | 'IDENTITYREGISTRATION',
  enter: () => PageAction | undefined,
) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const visit = enter();
    void dispatch(setUriLiveChat({ code: '3', payload: { page } }));
    return () => void visit?.leaveAction();
  }, [dispatch, enter, page]);
}
