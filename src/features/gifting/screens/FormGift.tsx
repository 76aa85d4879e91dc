import { screenStub } from '@/components/stubs';

declare module '@/navigation/routes' {
  interface RouteParams {
    FORMGIFT: { isFromNotif?: boolean };
  }
}

export const FormGift = screenStub('FormGift');
