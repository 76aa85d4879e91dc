import { HostStub } from '@/components/stubs';
import { TopUpTabs } from '@/constantsIndex';

export function VodazoPage() {
  return (
    <HostStub name="VodazoPage">
      <TopUpTabs />
    </HostStub>
  );
}
