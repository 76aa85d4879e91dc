import { useEffect } from 'react';
import { useErrand } from '@/components';
import { setUriLiveChat } from '@/features/chat/liveChatActions';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { trackSimCard } from '../tracking/loading';
import { TrackingPage } from '../tracking/TrackingPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    TRACKSIMCARD: { isReqSimActiveUser?: boolean };
  }
}

export function TrackSimCard({ route }: ScreenProps<'TRACKSIMCARD'>) {
  const dispatch = useAppDispatch();
  useErrand(undefined, { isNew: true });
  useEffect(() => void dispatch(setUriLiveChat({ code: '3', payload: { page: 'TRACKSIMCARD' } })), [dispatch]);
  return (
    <TrackingPage
      testID="screen-TrackSimCard"
      title="title.track.trackSimCard"
      orderLabel="paymentConfirmation.label.orderId"
      load={trackSimCard(route.params?.isReqSimActiveUser ?? false)}
    />
  );
}
