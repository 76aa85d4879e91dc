import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    TRACKORDER: { orderId?: string };
  }
}

export const TrackOrder = screenStub('TrackOrder');
