import { HostStub } from '@/components/stubs';
import type { TabParams } from '@/navigation/routes';
import { KstampTab } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    KSTAMP: (TabParams<'REDEEMKSTAMP' | 'DAILYMISSION'> & { isDeeplink?: boolean | string }) | undefined;
  }
}

export function KStamp() {
  return (
    <HostStub name="KStamp">
      <KstampTab />
    </HostStub>
  );
}
