import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILUSAGEPLAN: TabParams<'DETAILDATA' | 'DETAILTOPPING' | 'DETAILVOICE'>;
  }
}

export const DetailUsagePlan = screenStub('DetailUsagePlan');
