import { HostStub } from '@/components/stubs';
import { TopUpTabs } from '../tabs';

declare module '@/navigation/routes' {
  interface RouteParams {
    TOPUPPAGE:
      | (TabParams<'VODAZOPACKAGE' | 'VODAZOTOPPING' | 'VODAZOCREDIT'> & { isEdit?: boolean; isFlashSale?: boolean })
      | { screen?: undefined; params: { activeTab: string } };
  }
}

export function VodazoPage() {
  return (
    <HostStub name="VodazoPage">
      <TopUpTabs />
    </HostStub>
  );
}
