import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    FAQDETAIL: { alias?: string };
  }
}

export const FaqDetail = screenStub('FaqDetail');
