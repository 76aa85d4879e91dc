import { useErrand } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { trackSimCard } from '../tracking/loading';
import { TrackingPage } from '../tracking/TrackingPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    TRACKSIMCARD: { isReqSimActiveUser?: boolean };
  }
}

export function TrackSimCard({ route }: ScreenProps<'TRACKSIMCARD'>) {
  useErrand(undefined, { isNew: true });
  return (
    <TrackingPage
      page="TRACKSIMCARD"
      testID="screen-TrackSimCard"
      title="title.track.trackSimCard"
      orderLabel="paymentConfirmation.label.orderId"
      load={trackSimCard(route.params?.isReqSimActiveUser ?? false)}
    />
  );
}
