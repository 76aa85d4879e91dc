import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    NONTELCOSHOP: { isEdit?: boolean };
  }
}

export const NonTelco = screenStub('NonTelco');
