import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    VODAZOCHECKOUT: { isEdit?: boolean; isForceDelete?: boolean };
  }
}

export const VodazoCheckOut = screenStub('VodazoCheckOut');
