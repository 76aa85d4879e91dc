import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    FORMGIFT: { isFromNotif?: boolean; selectedHistoryGifting?: { msisdn: string; note: string } };
  }
}

export const FormGift = screenStub('FormGift');
