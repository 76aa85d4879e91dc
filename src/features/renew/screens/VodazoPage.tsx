import { HostStub } from '@/components/stubs';
import { TopUpTabs } from '../tabs';

export function VodazoPage() {
  return (
    <HostStub name="VodazoPage">
      <TopUpTabs />
    </HostStub>
  );
}
