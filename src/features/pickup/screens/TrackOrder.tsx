import type { ScreenProps } from '@/navigation/routes';
import { trackGoods } from '../tracking/loading';
import { TrackingPage } from '../tracking/TrackingPage';

declare module '@/navigation/routes' {
  interface RouteParams {
    TRACKORDER: { orderId?: string };
  }
}

export function TrackOrder({ route }: ScreenProps<'TRACKORDER'>) {
  const orderId = String(route.params?.orderId ?? '');
  return (
    <TrackingPage
      key={orderId}
      page="TRACKORDER"
      testID="screen-TrackOrder"
      title="nontelco.title.trackOrder"
      orderLabel="nontelco.title.trackOrder"
      orderId={orderId}
      load={orderId ? trackGoods(orderId) : undefined}
    />
  );
}
